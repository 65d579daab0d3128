/*
 * Shows the place of the order at the top of the cart page, with a row for changing it, and under
 * that whatever the service mode calls for. A pickup order, or one with no mode yet, gets a choice
 * of modes once a restaurant is selected; a catering order with a date gets its time card; both
 * kinds of delivery get the delivery form, whose validity passes straight up to the parent. The
 * mode that decides this comes from the order context, while the mode list reads and changes it
 * through the cart context.
 */
import type { PropsWithChildren } from 'react';
import { useIntl } from 'react-intl';
import type { ServiceMode } from '@/core/constants/ordering';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES, routes } from '@/core/navigation/routes';
import { useToggleState } from '@/core/utils/useToggleState';
import { getLocalizedServiceMode } from '@/restaurants/model/serviceModeMessages';
import { isCatering, isCateringDelivery, isDelivery, isPickup } from '@/restaurants/model/serviceModes';
import { useStoreContext } from '@/restaurants/storeContext';
import { useCartContext } from '../../cartContext';
import { DisclosureRow } from '../../components/DisclosureRow';
import { FutureOrderTimeCard } from '../../components/FutureOrderTimeCard';
import { getServiceModeHeaderText } from '../../model/cartPage';
import { getLocalizedDeliveryAddress, getLocalizedStoreAddress } from '../../model/delivery/addresses';
import { serviceModeList } from '../../model/serviceModeList';
import { useOrderContext } from '../../orderContext';
import { Section, SectionTitle } from '../cart-page/cartPageParts';
import { DeliveryDetailsForm } from './DeliveryDetailsForm';
import { Container, PickupServiceModeOption } from './PickupServiceModeOption';

/**
 * Also fixes which modes have a text: the lookups below index it with the entries of
 * `serviceModeList`, so a mode added to that list needs an entry here too.
 */
const descriptionIds = {
  DRIVE_THRU: 'cartModeDriveThru',
  TAKEOUT: 'cartModeTakeout',
  CURBSIDE: 'cartModeCurbside',
  EAT_IN: 'cartModeEatIn',
} as const;

function ServiceModeChoice() {
  const { formatMessage } = useIntl();
  const { serviceModeStatus } = useStoreContext();
  const { serviceMode, selectServiceMode } = useCartContext();
  const [isOpen, toggle, close] = useToggleState();
  // Stays undefined when no mode is chosen, or when the chosen one isn't in the list. There is
  // then no row to unfold, so the options are shown at once, whatever `isOpen` says.
  const current = serviceModeList.find((mode) => mode === serviceMode);

  const choose = (mode: ServiceMode) => {
    close();
    // Pressing the mode that is already chosen only folds the list up and leaves the cart alone.
    if (mode !== serviceMode) selectServiceMode(mode);
  };
  return (
    <>
      {current && (
        <DisclosureRow
          detail={formatMessage({ id: descriptionIds[current] })}
          icon="vqOrderFilled"
          isExpanded={isOpen}
          onPress={toggle}
          testID="cart-service-mode"
          title={getLocalizedServiceMode(current, formatMessage)}
        />
      )}
      {(isOpen || !current) && (
        <Container
          accessibilityLabel={formatMessage({ id: 'howWouldYouLikeToReceiveThisOrder' })}
          role="radiogroup"
        >
          {serviceModeList.map((mode) => (
            <PickupServiceModeOption
              description={formatMessage({ id: descriptionIds[mode] })}
              header={getLocalizedServiceMode(mode, formatMessage)}
              hidden={!serviceModeStatus[mode]?.available}
              isSelected={mode === serviceMode}
              key={mode}
              onSelect={() => choose(mode)}
              serviceMode={mode}
              unavailable={serviceModeStatus[mode]?.disabled}
            />
          ))}
        </Container>
      )}
    </>
  );
}

/** Where the order goes, or where it is picked up, and how. */
export function CartDetails({
  onDeliveryValidity,
  children,
}: PropsWithChildren<{ onDeliveryValidity: (isValid: boolean) => void }>) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { setStoreLocatorCallbackUrl } = useLocationContext();
  const { store, noStoreSelected } = useStoreContext();
  const { serviceMode, deliveryAddress, cateringPickupDateTime } = useOrderContext();
  // Catering delivery counts as delivery for the address and the form, but not in `changePlace`,
  // which asks for plain delivery alone.
  const isDelivered = isDelivery(serviceMode) || isCateringDelivery(serviceMode);

  const address = isDelivered
    ? getLocalizedDeliveryAddress(deliveryAddress, formatMessage)
    : getLocalizedStoreAddress(store, formatMessage);
  // The first line becomes the title and the second the detail, so "12 Elm St\nSpringfield" gives
  // "12 Elm St" and "Springfield", and a third line would be dropped. Without a store the array
  // has one entry, which leaves `town` undefined and the row without a detail.
  const [street = '', town] = noStoreSelected
    ? [formatMessage({ id: 'cartChooseRestaurant' })]
    : address.split('\n');
  // The callback address is set before leaving, so that the store locator has the cart to come
  // back to. Catering delivery goes to the general locator, like pickup.
  const changePlace = () => {
    setStoreLocatorCallbackUrl(routes.cart);
    navigate(isDelivery(serviceMode) ? ROUTES.STORE_LOCATOR.DELIVERY : routes.storeLocator);
  };

  return (
    <Section>
      {serviceMode && (
        <SectionTitle mb="1">{getServiceModeHeaderText(formatMessage)[serviceMode]}</SectionTitle>
      )}
      <DisclosureRow
        action={formatMessage({ id: 'change' })}
        detail={town}
        icon="location"
        onPress={changePlace}
        testID="cart-place"
        title={street.trim()}
      />
      {!noStoreSelected && (!serviceMode || isPickup(serviceMode)) && <ServiceModeChoice />}
      {isCatering(serviceMode) && cateringPickupDateTime && (
        <FutureOrderTimeCard dateString={cateringPickupDateTime.toISOString()} />
      )}
      {isDelivered && <DeliveryDetailsForm onValidity={onDeliveryValidity} />}
      {children}
    </Section>
  );
}
