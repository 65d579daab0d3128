import { useTotalTipCalculations } from '@/cart/accessors/useTotalTipCalculations';
import { useOrderContext } from '@/cart/orderContext';

export type PricedOrder = Parameters<typeof useTotalTipCalculations>[0];

/** The order's totals with the currently chosen tip instead of the one with which it was priced. */
export function useOrderTotal(order: PricedOrder) {
  const totals = useTotalTipCalculations(order);
  const { tipAmount } = useOrderContext();
  const hasTip = totals.isDeliveryOrder && !totals.hideTipAmount;
  const tipCents = hasTip ? tipAmount : 0;
  const totalCents = totals.cart ? (totals.cart.totalCents ?? 0) - totals.serverOrderTip + tipCents : 0;
  return { ...totals, hasTip, tipCents, totalCents };
}
