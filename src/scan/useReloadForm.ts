import { useState } from 'react';
import { useIntl } from 'react-intl';
import type { FormatMessage } from '@/core/locale/messageId';
import { pause } from '@/core/utils/general';
import { useAuthContext } from '@/identity/authContext';
import { usePrepaidFunding } from '@/payments/hooks/usePrepaidFunding';
import { usePrepaidsPaymentMethods } from '@/payments/hooks/usePrepaidsPaymentMethods';
import { useWalletNotice } from '@/payments/hooks/wallets/useWalletNotice';
import { findMethod, type PaymentMethod } from '@/payments/model/paymentMethod';
import { DEFAULT_RELOAD_AMOUNT } from '@/payments/model/reload';
import { usePaymentContext } from '@/payments/paymentContext';
import { useReloadKelmCard } from './useReloadKelmCard';

/**
 * The button stays busy for this long after the answer. Otherwise the second half of a double tap could reload again.
 */
const REST_MS = 1000;

function describeChoice({ credit, prepaid }: PaymentMethod, formatMessage: FormatMessage) {
  if (credit?.alias) return `${credit.cardType} * ${credit.alias}`;
  if (prepaid?.alias) return `${formatMessage({ id: 'payWithKelmsGiftCard' })} * ${prepaid.alias}`;
  return credit?.cardType ?? '';
}

interface Listeners {
  /** Gets the method as analytics name it. */
  onChosen: (description: string) => void;
  /** Gets the new balance in cents. A failure has been told to the guest, and isn't reported here. */
  onReloaded: (balance: number) => void;
}

/** The form that reloads the KelmCard: an amount, a method and the request. */
export function useReloadForm({ onChosen, onReloaded }: Listeners) {
  const { formatMessage } = useIntl();
  const { user } = useAuthContext();
  const payments = usePaymentContext();
  const methods = usePrepaidsPaymentMethods();
  const notice = useWalletNotice(methods);
  const { reloadGiftCard } = useReloadKelmCard();
  const [chosenAmount, setAmount] = useState<number>();
  const amount = chosenAmount ?? (user?.details.defaultReloadAmt || DEFAULT_RELOAD_AMOUNT);
  const balance = payments.getBalanceFromPaymentMethods(payments.getPrepaidPaymentMethod());

  const [reload, isReloading] = usePrepaidFunding(
    payments.prepaidReloadPaymentMethodId,
    amount,
    async (walletRecord) => {
      const newBalance = await reloadGiftCard(amount, balance, walletRecord);
      if (newBalance === undefined) return;
      onReloaded(newBalance);
      await pause(REST_MS);
    },
  );

  function chooseMethod(id: string) {
    onChosen(describeChoice(findMethod(methods.reloadPaymentMethods, id) ?? {}, formatMessage));
    payments.setPrepaidReloadPaymentMethodId(id);
  }

  return { amount, setAmount, balance, methods, notice, chooseMethod, reload, isReloading };
}
