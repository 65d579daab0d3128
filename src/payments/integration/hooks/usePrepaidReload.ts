import { useEffect, useState } from 'react';
import { useAmountsDue } from '@/cart/checkout/hooks/useAmountsDue';
import { calculateReloadAmount } from '@/cart/checkout/model/reloadAmount';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { useAuthContext } from '@/identity/authContext';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { addedCardId } from '../../model/handOver';
import type { CreditCardFormValues } from '../model/cardForm';
import {
  addCreditCardDetails,
  isAllowedReloadMethod,
  isGiftCardMethod,
  type PaymentMethod,
} from '../model/methods';
import { usePaymentContext } from '../paymentContext';

interface ReloadOptions {
  serverOrder: Partial<ServerOrder>;
  paymentMethods: readonly PaymentMethod[];
  selectedPaymentMethod: PaymentMethod | undefined;
}

/** What must go onto the chosen gift card before it can pay, and what pays for that. */
export function usePrepaidReload({ serverOrder, paymentMethods, selectedPaymentMethod }: ReloadOptions) {
  const { formatCurrencyForUser } = useUIContext();
  const { setSelectedPaymentMethod } = usePaymentContext();
  const { total: totalCents } = useAmountsDue(serverOrder);
  const defaultReloadAmt = useAuthContext().user?.details.defaultReloadAmt;
  const [chosenId, setChosenId] = useState<string>();
  const [creditCardReloadFormValues, setCreditCardReloadFormValues] = useState<CreditCardFormValues>();

  useEffect(() => addedCardId.subscribe(() => setChosenId(addedCardId.get())), []);

  const getReloadAmount = (currentPrepaidBalance: number) =>
    calculateReloadAmount({ totalCents, currentPrepaidBalance, defaultReloadAmt });
  const reloadAmount = isGiftCardMethod(selectedPaymentMethod)
    ? getReloadAmount(selectedPaymentMethod.balance)
    : 0;
  const reloadPaymentMethods = paymentMethods.filter(isAllowedReloadMethod);

  return {
    totalCents,
    needsReload: reloadAmount > 0,
    reloadAmount,
    formattedReloadAmount: formatCurrencyForUser(reloadAmount),
    getReloadAmount,
    reloadPaymentMethods,
    // If the chosen one isn't in the list, no other method pays in its place.
    selectedReloadPaymentMethod: chosenId
      ? reloadPaymentMethods.find(({ id }) => id === chosenId)
      : reloadPaymentMethods.at(0),
    setSelectedReloadPaymentMethod: (method?: PaymentMethod) => setChosenId(method?.id),
    /** From the press on, what is in sight counts as chosen: no method that turns up later pays in its place. */
    holdReloadPaymentMethod: () =>
      setChosenId((id) => id || (reloadPaymentMethods.at(0) ?? addCreditCardDetails).id),
    /** Before a card is added to reload from. It may become the guest's default, and isn't to pay for this order. */
    keepGiftCard: () => setSelectedPaymentMethod(selectedPaymentMethod),
    creditCardReloadFormValues,
    setCreditCardReloadFormValues,
  };
}

export type ReloadState = ReturnType<typeof usePrepaidReload>;
