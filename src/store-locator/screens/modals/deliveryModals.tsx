/*
 * Holds the two modals of the delivery path: one in which the guest picks an address, and one that
 * tells them no restaurant delivers there and offers ways on. The buttons of the second come from
 * a table built once when the module loads, with the entries that are switched off already
 * removed. Pressing one logs its event and replaces the modal with its route, while dismissing
 * either modal goes back.
 */
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { CustomEventNames, useMParticleContext } from '@/core/analytics/analyticsContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { DeliveryAddressContainer } from '@/restaurants/delivery/components/DeliveryAddressContainer';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { EmptyCup } from '@/ui/empty-state/EmptyCup';
import Styles from '@/ui/legacy-styles/styles';
import { Modal } from '@/ui/modal/Modal';
import { Box, Header, Text, VStack } from '@/universal-components';
import { ItemsUnavailableDialog } from '../../components/ItemsUnavailableDialog';

/**
 * The height comes from a hook, so the modal keeps filling the window when the device is rotated
 * or the window is resized.
 */
export function DeliveryAddressModal() {
  const { goBack } = useNavigation();
  return (
    <Modal
      height={useWindowDimensions().height}
      backgroundColor={Styles.color.background}
      onDismiss={goBack}
      mParticleEventData={{ modalAppearanceEventMessage: 'Select your delivery address' }}
      skipLoggingHeaderAndMessage
    >
      <Box flex={1} testID="delivery-modal">
        <DeliveryAddressContainer />
      </Box>
      <ItemsUnavailableDialog />
    </Modal>
  );
}

/**
 * Annotated as `boolean` so that the type is not narrowed to the literal `false`, which would let
 * the compiler treat the other case as impossible.
 */
export const hasShowMeDealsButton: boolean = false;
/**
 * Governs the `useDifferentAddress` button, whatever the name suggests.
 */
export const hasDeliveryPartnersButton: boolean = true;
export const DELIVERY_IS_UNAVAILABLE = 'deliveryIsUnavailable.vq';
export const NO_RESTAURANT_DELIVERY_CTA = 'noRestaurantDeliveryCta.vq';

const { OUTLINE, PRIMARY } = ActionButtonVariants;

/**
 * The order here is the order of the buttons. With the present constants the second entry is
 * filtered out, which leaves the restaurant search as the primary button and the change of address
 * as the outlined one. `as const` keeps ids and routes as literal types. The `id` is both message
 * id and React key, so it must be unique.
 */
const waysOn = (
  [
    {
      id: NO_RESTAURANT_DELIVERY_CTA,
      to: routes.storeLocator,
      event: CustomEventNames.BUTTON_CLICK_NO_DELIVERY_OFFER_FIND_RESTAURANTS,
      variant: PRIMARY,
      isShown: true,
    },
    {
      id: 'showMeDeals',
      to: routes.offers,
      event: CustomEventNames.BUTTON_CLICK_NO_DELIVERY_OFFER_SHOW_DEALS,
      variant: PRIMARY,
      isShown: hasShowMeDealsButton,
    },
    {
      id: 'useDifferentAddress',
      to: routes.address,
      event: CustomEventNames.BUTTON_CLICK_CHANGE_DELIVERY_ADDRESS,
      variant: OUTLINE,
      isShown: hasDeliveryPartnersButton,
    },
  ] as const
).filter(({ isShown }) => isShown);

export function NoStoresDeliveryModal() {
  const { formatMessage } = useIntl();
  const { goBack, navigate } = useNavigation();
  const { logNavigationClick } = useMParticleContext();
  // Used for the visible text and for the modal's event data, so what is logged is what the guest
  // read, in their own language.
  const message = formatMessage({ id: DELIVERY_IS_UNAVAILABLE });
  return (
    <Modal
      onDismiss={goBack}
      mParticleEventData={{
        modalAppearanceEventMessage: 'Delivery not available in your area',
        modalMessage: message,
      }}
    >
      <VStack
        space="3"
        width="full"
        maxWidth={{ base: 280, md: 500 }}
        alignSelf="center"
        alignItems="center"
        pb="6"
        testID="no-delivery-stores"
      >
        <EmptyCup />
        <Header variant="headerTwo" m="0" textAlign="center" testID="modal-heading">
          {formatMessage({ id: 'itsUsNotYou' })}
        </Header>
        <Text textAlign="center" mb="3">
          {message}
        </Text>
        {waysOn.map(({ id, to, event, variant }) => (
          <ActionButton
            key={id}
            fullWidth
            variant={variant}
            onPress={() => {
              // Logged first, while the modal is still mounted.
              logNavigationClick(event);
              // Replaces the modal's entry, so that going back from the new screen does not land
              // on this message again.
              navigate(to, { replace: true });
            }}
          >
            {formatMessage({ id })}
          </ActionButton>
        ))}
      </VStack>
    </Modal>
  );
}
