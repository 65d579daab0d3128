/*
 * Follows the order named in the route and decides what the guest sees of it. The polled status
 * drives everything: a failed insert replaces the page with an error and a way back, while other
 * states go to the confirmation page and its content. Alongside, a status that counts as gone
 * through makes the loyalty points, the offers and the latest order load again. A missing order
 * leads to the not-found page or to a message, depending on when it turns out to be missing.
 */
import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useOrderPlacement } from '@/cart/checkout/placementContext';
import { CartError, SelectNewRestaurantActionButton } from '@/cart/components/errors/CartError';
import { OrderSuccessFailureStatuses } from '@/cart/model/order/pollOutcomes';
import { OrderStatus } from '@/core/constants/ordering';
import { logFailure } from '@/core/logging/logFailure';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useLoyaltyContext } from '@/loyalty/loyaltyContext';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { useIsLoyaltyEnabled } from '@/loyalty/useIsLoyaltyEnabled';
import ActionButton from '@/ui/buttons/ActionButton';
import { LoadFailure } from '@/ui/empty-state/LoadFailure';
import { CardColumn } from '../../components/cardParts';
import { InOrderCurrency } from '../../components/InOrderCurrency';
import {
  BSM_GET_USER_ORDER_STATUSES,
  useRefetchUserOrder,
} from '../../service-card/useBottomServiceModeDetails';
import { useOrderStatus } from '../../status/useOrderStatus';
import { OrderConfirmationPage } from './OrderConfirmationPage';
import { OrderConfirmationPageContent } from './OrderConfirmationPageContent';

/**
 * With these statuses FailedInsert takes the place of the whole confirmation page. A status added
 * here needs a fitting branch there, or it gets the choice of a new restaurant.
 */
const FAILED_INSERTS: readonly OrderStatus[] = [
  OrderStatus.PAYMENT_ERROR,
  OrderStatus.CATERING_ERROR,
  OrderStatus.INSERT_ERROR,
  OrderStatus.VALIDATION_ERROR,
];

/**
 * A component of its own, so its effect runs only once an insert has failed. It picks the error by
 * status, and where money is still on the card, says so in each of the three variants.
 */
function FailedInsert({ orderStatus, orxOrderId }: { orderStatus: OrderStatus; orxOrderId?: string }) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { watch, isMoneyOnKelmCard } = useOrderPlacement();
  // Has the sent order forgotten while its page is open. Else the guest would be led back here.
  useEffect(() => void watch(), [watch]);
  const additionalLoggingContext = { orderStatus, insertFailed: true };
  // The card may have been reloaded for this order.
  const balance = isMoneyOnKelmCard(orxOrderId) ? formatMessage({ id: 'moneyOnKelmCard' }) : undefined;
  // Replaces the route, so going back doesn't open the failed order again.
  const backToCart = () => navigate(routes.cart, { replace: true });
  // The note about the card's balance takes the place of the usual disclaimer, as there is room
  // for one. Dismissing leads to the menu here, not to the cart.
  if (orderStatus === OrderStatus.PAYMENT_ERROR) {
    return (
      <CartError
        additionalLoggingContext={additionalLoggingContext}
        body={formatMessage({ id: 'paymentDeclined' })}
        disclaimer={balance ?? formatMessage({ id: 'paymentDeclinedDisclaimer' })}
        onDismiss={() => navigate(routes.menu, { replace: true })}
        title={formatMessage({ id: 'paymentDeclinedHeading' })}
      />
    );
  }
  // The button and dismissing both lead to the cart, where the order can be changed.
  if (orderStatus === OrderStatus.VALIDATION_ERROR) {
    return (
      <CartError
        actionButtons={
          <ActionButton fullWidth onPress={backToCart}>
            {formatMessage({ id: 'backToCart' })}
          </ActionButton>
        }
        additionalLoggingContext={additionalLoggingContext}
        body={formatMessage({ id: 'orderNotPossibleAtThatTime' })}
        disclaimer={balance}
        onDismiss={backToCart}
        title={formatMessage({ id: 'uhoh' })}
      />
    );
  }
  // Left for CATERING_ERROR and INSERT_ERROR, which offer another restaurant.
  return (
    <CartError
      actionButtons={<SelectNewRestaurantActionButton />}
      additionalLoggingContext={additionalLoggingContext}
      disclaimer={balance}
      onDismiss={backToCart}
    />
  );
}

/** An order that has gone through changes the guest's points, offers and latest order. */
function useRefreshAfterOrder(orderStatus: OrderStatus | undefined, loyaltyEnabled: boolean) {
  const { refetchLoyaltyUser } = useLoyaltyContext();
  const { refetchOffersList } = useOffersContext();
  const refetchUserOrder = useRefetchUserOrder();
  // An effect event sees the latest refetch functions without making them dependencies, so a new
  // function identity doesn't load everything again.
  const refresh = useEffectEvent((withLoyalty: boolean) => {
    // With loyalty off the first entry is just false, which Promise.all accepts as done. One
    // rejection is logged as a warning and doesn't stop the other requests.
    Promise.all([withLoyalty && refetchLoyaltyUser?.(), refetchOffersList(), refetchUserOrder()]).catch(
      logFailure('Points and offers could not be read after an order', 'warn'),
    );
  });
  // Runs again with each change of status, so going from one listed status to another refreshes
  // once more.
  useEffect(() => {
    if (orderStatus && BSM_GET_USER_ORDER_STATUSES.includes(orderStatus)) refresh(loyaltyEnabled);
  }, [orderStatus, loyaltyEnabled]);
}

/** Follows the order that the route names. */
export default function OrderConfirmation() {
  const { orxOrderId } = useScreenParams(routes.orderConfirmation);
  const { navigate } = useNavigation();
  const loyaltyEnabled = useIsLoyaltyEnabled();
  const { serverOrder, loading, orderStatus, error, isUnknown } = useOrderStatus({
    orxOrderId,
    successStatuses: OrderSuccessFailureStatuses.success,
    failureStatuses: OrderSuccessFailureStatuses.failures,
  });
  // Has to stay above the early return below, since hooks must run in the same order on each
  // render.
  useRefreshAfterOrder(orderStatus, loyaltyEnabled);

  // Looks only at the state right after mounting: nothing loading and no order means there is
  // nothing to follow. If loading fails later, the guest stays here and sees the LoadFailure
  // message.
  const leaveWithoutOrder = useEffectEvent(() => {
    if (!loading && !serverOrder) navigate(routes.notFound404, { replace: true });
  });
  useEffect(() => leaveWithoutOrder(), []);

  if (orderStatus && FAILED_INSERTS.includes(orderStatus)) {
    return <FailedInsert orderStatus={orderStatus} orxOrderId={orxOrderId} />;
  }
  // An error is shown only while there is no order, so a failed poll doesn't hide one that was
  // already read. Without an order or an unknown result, the content still renders and shows its
  // fallback.
  return (
    <OrderConfirmationPage
      loyaltyEnabled={loyaltyEnabled}
      serverOrder={serverOrder}
      serviceMode={serverOrder?.cart.serviceMode}
    >
      {error && !serverOrder && (
        <CardColumn>
          <LoadFailure messageId={isUnknown ? 'orderUnknown' : 'orderStillLoading'} />
        </CardColumn>
      )}
      {!isUnknown && (
        <InOrderCurrency order={serverOrder}>
          <OrderConfirmationPageContent loading={loading} serverOrder={serverOrder} />
        </InOrderCurrency>
      )}
    </OrderConfirmationPage>
  );
}
