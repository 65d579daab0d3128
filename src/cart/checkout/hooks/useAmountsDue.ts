/*
 * Works out the tip, the total and the reload of an order from the server's price and the guest's
 * choices. The tip is settled first, because the total and the reload both build on it.
 */
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useAuthContext } from '@/identity/authContext';
import { getBalanceFromPaymentMethods } from '@/payments/model/paymentMethod';
import { getWalletTotal } from '@/payments/model/wallets/applePayCart';
import { usePaymentContext } from '@/payments/paymentContext';
import type { ServerOrder } from '../../model/order/serverOrder';
import { useOrderContext } from '../../orderContext';
import { exceedsKelmCard } from '../model/reloadAmount';
import { useRewards } from './useRewards';

/** The one source of the cents that are shown, asked for on a wallet's sheet, reloaded and committed. */
export function useAmountsDue(serverOrder: Partial<ServerOrder>) {
  const { user } = useAuthContext();
  const { isDelivery, tipAmount: chosenTip } = useOrderContext();
  // This is whichever method is chosen, despite its name, so the results below test `prepaid`
  // before they use a balance or a reload.
  const { checkoutPaymentMethod: prepaidCard } = usePaymentContext();
  const hidesTip = useFlag(LaunchDarklyFlag.HIDE_TIP_AMOUNT_CHECKOUT);
  const tipAmount = isDelivery && !hidesTip ? chosenTip : 0;
  const { reloadAmount } = useRewards({ user, prepaidCard, serverOrder, order: { tipAmount } });
  const total = getWalletTotal(serverOrder, tipAmount);
  // `isTipUnpriced` compares with the tip in the server's price, where a missing one counts as 0:
  // 300 against 200 is true, 0 against none is false.
  return {
    tipAmount,
    total,
    exceedsKelmCard:
      Boolean(prepaidCard?.prepaid) && exceedsKelmCard(total, getBalanceFromPaymentMethods(prepaidCard)),
    reloadAmount: prepaidCard?.prepaid ? reloadAmount : 0,
    isTipUnpriced: tipAmount !== (serverOrder.delivery?.tipCents ?? 0),
  };
}
