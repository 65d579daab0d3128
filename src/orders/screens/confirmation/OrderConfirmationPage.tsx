/*
 * Draws the frame of the confirmation screen: a header whose title fits the service mode, and a
 * scrolling body for the children. It also tells the guest about earned points, once the order
 * counts as placed and the route asks for it. On leaving, it may reset the chosen store, if the
 * flag allows that.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type PropsWithChildren, useCallback, useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { FullPageScreen, FullPageScreenHeader } from '@/cart/components/FullPageScreen';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { OrderStatus, type ServiceMode } from '@/core/constants/ordering';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { routes } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useRumPageView } from '@/core/performance/useRumPageView';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { isCatering, isDelivery } from '@/restaurants/model/serviceModes';
import { useStoreContext } from '@/restaurants/storeContext';
import { useToast } from '@/ui/toasts/toastContext';
import { PAGE_BACKGROUND } from '../../components/cardParts';
import { getOutcome } from '../../model/orderStatus';
import { getRewardsAndPointsMessage } from '../../model/rewardsMessage';
import { BEFORE_INSERT } from './OrderConfirmationPageContent';

interface OrderConfirmationPageProps extends PropsWithChildren {
  /**
   * Undefined until the order has been read, as is the case on a first load.
   */
  serviceMode?: ServiceMode;
  serverOrder: ServerOrder | null;
  loyaltyEnabled: boolean;
}

/**
 * flexGrow lets short content fill the height of the screen while longer content still scrolls.
 */
const scrollView = { bg: PAGE_BACKGROUND, contentContainerStyle: { flexGrow: 1 } };

/**
 * Clears the chosen store when the guest leaves the page. That may happen by closing it or by opening another screen.
 */
function useResetStoreOnLeaving() {
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_CLEAR_STORE_AFTER_ORDER);
  const { resetStore } = useStoreContext();
  const leave = useStableCallback(() => {
    if (isEnabled) resetStore();
  });
  // The effect does nothing on focus and returns `leave` as its clean-up, which runs on blur or
  // unmount. The callback must keep its identity: a new one would run the clean-up during a render
  // and reset the store while the page is still open.
  useFocusEffect(useCallback(() => leave, [leave]));
}

/**
 * The `in` test for the status looks at the keys of OrderStatus, so it works only for statuses
 * whose key is spelt like the value. An order whose outcome has `money` doesn't count as placed
 * either.
 */
export function OrderConfirmationPage({
  serviceMode,
  serverOrder,
  loyaltyEnabled,
  children,
}: OrderConfirmationPageProps) {
  const { formatMessage } = useIntl();
  const { showToast } = useScreenParams(routes.orderConfirmation);
  const { toast } = useToast();
  useRumPageView('order-confirmation', 'Order Confirmation');
  useResetStoreOnLeaving();

  // Until the store has the order it may refuse it. In a state that this version doesn't know, that is open too.
  const isPlaced = Boolean(
    serverOrder &&
      serverOrder.status in OrderStatus &&
      !BEFORE_INSERT.includes(serverOrder.status) &&
      !getOutcome(serverOrder)?.money,
  );
  // Accepts the boolean from navigation in the app and the text from a link's query.
  const showsPoints = isPlaced && (showToast === true || showToast === 'true');
  const loyaltyTransaction = showsPoints ? serverOrder?.loyaltyTransaction : null;
  const pointsText = getRewardsAndPointsMessage({ loyaltyTransaction, formatMessage, loyaltyEnabled });
  // Keeps the toast object out of the effect's dependencies, so a change of it can't announce the
  // points twice.
  const announce = useEffectEvent((text: string) => toast.issueSuccess(text));
  // Depends on the text alone: when INSERT_SUCCESSFUL turns into UPDATE_SUCCESSFUL with the same
  // 17 points, the text is equal and no second toast follows.
  useEffect(() => {
    if (pointsText) announce(pointsText);
  }, [pointsText]);

  const otherHeading = isCatering(serviceMode) ? 'myCateringOrder' : 'myOrder';
  // Delivery is tested first, so its heading wins if a mode counts as catering too.
  const headingText = formatMessage({ id: isDelivery(serviceMode) ? 'deliveryOrder' : otherHeading });
  return (
    <>
      {/* The screen has no navigation header, so the page draws one. */}
      <FullPageScreenHeader closeHref={routes.base} heading={headingText} />
      <FullPageScreen disableClose styleOverrides={{ scrollView }} testID="order-confirmation">
        {children}
      </FullPageScreen>
    </>
  );
}
