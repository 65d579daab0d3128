/*
 * Chooses what to show for an order from its loading state, service mode and status. The checks
 * run from the top and the first match wins, so their order matters. The flag decides which of two
 * components does the check-in.
 */
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { OrderStatus } from '@/core/constants/ordering';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { ConfirmPickupEntryPoint } from '@/payments/integration/entry-points/ConfirmPickupEntryPoint';
import { isDelivery } from '@/restaurants/model/serviceModes';
import { Fallback } from '../../components/BrandIcon';
import { ConfirmPickup } from '../../pickup/ConfirmPickup';
import { DeliveryConfirmation } from '../delivery/DeliveryConfirmation';
import PickupConfirmed from '../pickup/PickupConfirmed';
import { OrderOverview } from './OrderOverview';

/**
 * The page uses this list too, to hold back the points, so a status added here changes both.
 */
export const BEFORE_INSERT: readonly OrderStatus[] = [
  OrderStatus.INSERT_REQUESTED,
  OrderStatus.PAYMENT_REQUESTED,
  OrderStatus.PAYMENT_REQUIRED,
  OrderStatus.PAYMENT_SUCCESSFUL,
  OrderStatus.PRICE_SUCCESSFUL,
];

/**
 * UPDATE_ERROR belongs here: a pickup order whose update failed is still shown as confirmed.
 */
const AFTER_INSERT: readonly OrderStatus[] = [
  OrderStatus.INSERT_SUCCESSFUL,
  OrderStatus.UPDATE_REQUESTED,
  OrderStatus.UPDATE_ERROR,
  OrderStatus.UPDATE_SUCCESSFUL,
];

interface ContentProps {
  loading: boolean;
  serverOrder: ServerOrder | null;
}

export function OrderConfirmationPageContent({ loading, serverOrder }: ContentProps) {
  const hasNewPayments = useFlag(LaunchDarklyFlag.ENABLE_NEW_PAYMENTS_FRONTEND);
  if (!serverOrder) return <Fallback />;

  const CheckIn = hasNewPayments ? ConfirmPickupEntryPoint : ConfirmPickup;
  // Comes before the other checks, so an order that is still loading gets the check-in whatever
  // its status. If loading ends in a status before the insert, the same component stays in place
  // and keeps its state.
  if (loading) return <CheckIn serverOrder={serverOrder} />;
  if (isDelivery(serverOrder.cart.serviceMode)) return <DeliveryConfirmation serverOrder={serverOrder} />;
  if (BEFORE_INSERT.includes(serverOrder.status)) return <CheckIn serverOrder={serverOrder} />;
  // The overview takes what is in neither list, including a status that the app doesn't know.
  return AFTER_INSERT.includes(serverOrder.status) ? (
    <PickupConfirmed serverOrder={serverOrder} />
  ) : (
    <OrderOverview serverOrder={serverOrder} />
  );
}
