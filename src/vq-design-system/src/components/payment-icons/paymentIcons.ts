/*
 * Turns each payment drawing into its component when the module loads, so a new drawing needs no
 * entry here.
 */
import { createPaymentIcon } from './createPaymentIcon';
import { paymentDrawings } from './paymentDrawings';

export type PaymentIconKey = keyof typeof paymentDrawings;

export const PaymentIcons = Object.fromEntries(
  Object.entries(paymentDrawings).map(([key, shapes]) => [key, createPaymentIcon(key, shapes)]),
) as Record<PaymentIconKey, ReturnType<typeof createPaymentIcon>>;
