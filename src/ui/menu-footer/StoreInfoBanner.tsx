/*
 * Draws a banner with the service mode and the address that belongs to it, and opens the store
 * locator when pressed. The mode decides the icon, the label and whether the address is the
 * guest's or the store's. Without an address the banner asks the guest to choose a location.
 */
import { useIntl } from 'react-intl';
import { useOrderContext } from '@/cart/orderContext';
import { emitEvent } from '@/core/events/eventBus';
import { EventName } from '@/core/events/eventNames';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getTestID } from '@/core/utils/general';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { Icons, Pressable, Row, Text } from '@/vq-design-system/src';

/**
 * Both contexts are read whatever the mode, since hooks can't be called conditionally.
 * `deliveryAddress` has to be an object even for pickup, because it is destructured first;
 * `physicalAddress` may be missing.
 */
function useAddress(isDelivery: boolean) {
  const { deliveryAddress } = useOrderContext();
  const { store } = useStoreContext();
  const { addressLine1, city, state, zip } = deliveryAddress;
  const { physicalAddress } = store;
  const parts = isDelivery
    ? [addressLine1, city, state, zip]
    : [
        physicalAddress?.address1,
        physicalAddress?.city,
        physicalAddress?.stateProvince,
        physicalAddress?.postalCode,
      ];
  // Empty and null parts drop out with their commas: '1 Main St', 'Guelph', 'ON' and null give '1
  // Main St, Guelph, ON'. If nothing is left the result is an empty string, which brings up the
  // prompt in the banner.
  return parts.filter(Boolean).join(', ');
}

/** Says how and where the order reaches the guest; a press changes that. */
export function StoreInfoBanner() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { isDelivery, isCatering } = useServiceModeContext();
  // Used only if the order isn't a delivery, so delivery wins when both flags are set.
  const pickupId = isCatering ? 'catering' : 'storePickup';
  const address = useAddress(isDelivery);
  const Icon = isDelivery ? Icons.Delivery : Icons.Store;

  const press = () => {
    emitEvent(EventName.STORE_BANNER_PRESSED);
    navigate(ROUTES.STORE_LOCATOR.ROOT);
  };

  return (
    <Pressable
      flexDirection="row"
      alignItems="center"
      p="4"
      backgroundColor="base.frenchVanilla"
      shadow="stickyCTA"
      testID={getTestID('sticky-store-address-info')}
      onPress={press}
    >
      <Row flex={1} alignItems="center" space="3">
        <Row alignItems="center" space="2">
          <Icon variant="regular" />
          <Text variant="labelS">{formatMessage({ id: isDelivery ? 'delivery' : pickupId })}</Text>
        </Row>
        <Text variant="bodyS" flex={1} isTruncated>
          {address || formatMessage({ id: 'chooseALocation' })}
        </Text>
        <Icons.ChevronRight />
      </Row>
    </Pressable>
  );
}
