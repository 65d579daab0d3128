import { useState } from 'react';
import { getBalanceFromPaymentMethods, type PaymentMethod } from '@/payments/model/paymentMethod';
import { getWalletTotal, type PricedOrder } from '@/payments/model/wallets/applePayCart';
import { calculateReloadAmount } from '../model/reloadAmount';

interface ReloadQuestion {
  user?: { details?: { defaultReloadAmt?: number | null } | null } | null;
  prepaidCard?: PaymentMethod;
  serverOrder?: PricedOrder | null;
  order: { tipAmount?: number };
}

/**
 * How much the KelmCard must be reloaded with before it can pay. While order or guest are missing, the last amount
 * stays.
 */
export function useRewards({ user, prepaidCard, serverOrder, order }: ReloadQuestion) {
  const [lastAmount, setLastAmount] = useState(0);
  if (!user || !serverOrder?.cart) return { reloadAmount: lastAmount };
  const reloadAmount = calculateReloadAmount({
    totalCents: getWalletTotal(serverOrder, order.tipAmount),
    currentPrepaidBalance: getBalanceFromPaymentMethods(prepaidCard),
    defaultReloadAmt: user.details?.defaultReloadAmt,
  });
  if (reloadAmount !== lastAmount) setLastAmount(reloadAmount);
  return { reloadAmount };
}
