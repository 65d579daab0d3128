/*
 * Gathers into one object what is known about an order at render time: its price, the reload it
 * needs, and the methods that pay for each. The amounts are worked out by `useAmountsDue`, the
 * methods come from the payment hooks.
 */
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useAuthContext } from '@/identity/authContext';
import { usePrepaidsPaymentMethods } from '@/payments/hooks/usePrepaidsPaymentMethods';
import { usePaymentContext } from '@/payments/paymentContext';
import type { ServerOrder } from '../../model/order/serverOrder';
import type { SeenOrder } from '../model/placeOrder';
import { useAmountsDue } from './useAmountsDue';

/** What the guest sees before the tap: the price, what pays, and what is put on the KelmCard for that. */
export function useSeenOrder(serverOrder: Partial<ServerOrder>): SeenOrder {
  // Undefined while there is no user.
  const defaultReloadAmt = useAuthContext().user?.details.defaultReloadAmt;
  const { checkoutPaymentMethod, checkoutPaymentMethodId } = usePaymentContext();
  const { selectedReloadPaymentMethod } = usePrepaidsPaymentMethods();
  // A flag without a value counts as off, so direct pay has to be allowed explicitly.
  const isDirectPayAllowed = Boolean(useFlag(LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY));
  const { total, reloadAmount } = useAmountsDue(serverOrder);
  return {
    serverOrder: serverOrder as ServerOrder,
    total,
    reloadAmount,
    defaultReloadAmt,
    checkoutPaymentMethod,
    checkoutPaymentMethodId,
    selectedReloadPaymentMethod,
    isDirectPayAllowed,
  };
}
