import { useTotalTipCalculations } from '@/cart/accessors/useTotalTipCalculations';
import { useOrderContext } from '@/cart/orderContext';

export type PricedOrder = Parameters<typeof useTotalTipCalculations>[0];

/** The order's figures, with the tip that counts now in place of the one that it was priced with. */
export function useOrderTotal(order: PricedOrder) {
  const totals = useTotalTipCalculations(order);
  const { tipAmount } = useOrderContext();
  const hasTip = totals.isDeliveryOrder && !totals.hideTipAmount;
  const tipCents = hasTip ? tipAmount : 0;
  const totalCents = totals.cart ? (totals.cart.totalCents ?? 0) - totals.serverOrderTip + tipCents : 0;
  return { ...totals, hasTip, tipCents, totalCents };
}
