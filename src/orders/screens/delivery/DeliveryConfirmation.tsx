/*
 * Lays out the tracking of a delivery: a map on top and, inside a modal or on a narrow screen, the
 * details and the help block below. The map and the details are siblings that share the courier's
 * tracking ids through the delivery context. DeliveryDetails puts them there once it knows them,
 * and this component reads them and hands them to the map.
 */
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { OrderIssues } from '@/cart/components/errors/OrderIssues';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { useFeatureDisclaimers } from '@/content/useFeatureDisclaimers';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import type { TrackingIds } from '@/platform/services/courierTracking';
import { useStoreContext } from '@/restaurants/storeContext';
import { useIsMobileBp } from '@/ui/breakpoints/breakpoints';
import Picture from '@/ui/picture/Picture';
import { Box, Text, VStack } from '@/universal-components';
import { CardColumn, PAGE_BACKGROUND } from '../../components/cardParts';
import { useDeliveryConfirmationContext } from '../../deliveryConfirmationContext';
import { DeliveryDetails } from './DeliveryDetails';
import { useDriverLocation } from './useDriverLocation';

/** Below this the pins leave no room for the way between them. */
const MIN_MAP_HEIGHT = 240;

/**
 * Grows to fill its parent, so the page background also covers the space below short content.
 */
const DeliveryConfirmationRoot = Box.withConfig({ width: 'full', flexGrow: 1, bg: PAGE_BACKGROUND });

/**
 * Draws only what useDriverLocation returns. Without ids the default is a new empty object at each
 * render, which does no harm because the hook's effects depend on the two id strings and not on
 * the object.
 */
function DeliveryMap({
  bringgUuids = {},
  serverOrder,
}: {
  bringgUuids?: Partial<TrackingIds>;
  serverOrder: ServerOrder;
}) {
  const { store } = useStoreContext();
  const enableDriverLocation = useFlag(LaunchDarklyFlag.ENABLE_DELIVERY_WATCH_DRIVER_LOCATION);
  return useDriverLocation({ bringgUuids, enableDriverLocation, serverOrder, store });
}

export function DeliveryDisclaimer() {
  const { formatMessage } = useIntl();
  // The disclaimers may not be loaded yet; the empty object lets both fields read as undefined.
  const { deliveryDisclaimer, deliveryLogo } = useFeatureDisclaimers().featureDisclaimers ?? {};
  // A text of nothing but spaces counts as missing, and the logo is then left out with it.
  if (!deliveryDisclaimer?.locale?.trim()) return null;
  return (
    <VStack alignItems="center" mt="4" space="2">
      <Text textAlign="center" variant="formUtility">
        {deliveryDisclaimer.locale}
      </Text>
      {deliveryLogo?.locale && (
        <Box width="$40">
          <Picture
            alt={formatMessage({ id: 'deliveryLogoAlt' })}
            image={deliveryLogo.locale}
            objectFitContain
          />
        </Box>
      )}
    </VStack>
  );
}

interface DeliveryConfirmationProps {
  serverOrder: ServerOrder;
  /**
   * Shows the details at any width; without it a wide screen gets the map alone.
   */
  isInsideModal?: boolean;
}

export function DeliveryConfirmation({ serverOrder, isInsideModal = false }: DeliveryConfirmationProps) {
  const { bringgUuids } = useDeliveryConfirmationContext();
  const showsHelp = useFlag(LaunchDarklyFlag.SHOW_ORDERING_ISSUE);
  const isMobile = useIsMobileBp();
  // The map takes a fifth of the window but at least MIN_MAP_HEIGHT: a height of 1000 gives 200
  // and so 240, a height of 1500 gives 300.
  const { height } = useWindowDimensions();
  // May be missing, and the details are then left out. They are keyed by the order's id, so
  // another order starts with fresh state instead of the last one's polled delivery.
  const { delivery } = serverOrder;
  return (
    <DeliveryConfirmationRoot testID="delivery-confirmation">
      <Box height={Math.max(height / 5, MIN_MAP_HEIGHT)} width="full">
        <DeliveryMap bringgUuids={bringgUuids} serverOrder={serverOrder} />
      </Box>
      {(isInsideModal || isMobile) && (
        <CardColumn pb="8">
          {delivery && (
            <DeliveryDetails key={serverOrder.orxOrderId} serverOrder={{ ...serverOrder, delivery }} />
          )}
          {showsHelp && (
            <OrderIssues>
              <DeliveryDisclaimer />
            </OrderIssues>
          )}
        </CardColumn>
      )}
    </DeliveryConfirmationRoot>
  );
}
