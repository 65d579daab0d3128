import { useState } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { useStableCallback } from '@/core/utils/useStableCallback';
import type { AuthContextValue, UpdateOptions } from '@/identity/authContext';
import { createTurns } from '@/platform/takeTurns';
import { getPaymentMethodsState } from '../model/methodList';
import {
  applePayCardDetails,
  CASH_PAYMENT_METHOD,
  findMethod,
  googlePayCardDetails,
  isOfKnownKind,
  type PaymentMethod,
} from '../model/paymentMethod';

type Purpose = 'checkout' | 'reload';
type Ids = Partial<Record<Purpose, string>>;

const PROFILE_FIELDS = {
  checkout: 'defaultCheckoutPaymentMethodId',
  reload: 'defaultReloadPaymentMethodId',
} as const;

interface Sources extends Pick<AuthContextValue, 'user' | 'updateUserInfo'> {
  /** Nothing while they aren't known. */
  accounts: readonly PaymentMethod[] | undefined;
  canUseApplePay: boolean;
  canUseGooglePay: boolean;
}

/** The list of methods, and which of them pays for what: by default, and just now. */
export function useMethodChoices({
  accounts,
  user,
  updateUserInfo,
  canUseApplePay,
  canUseGooglePay,
}: Sources) {
  const enableCashPayment = useFlag(LaunchDarklyFlag.ENABLE_CASH_PAYMENT);
  const enableVqDirectPayApplePay = useFlag(LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY_APPLE_PAY);
  const enableVqDirectPayGooglePay = useFlag(LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY_GOOGLE_PAY);
  const [chosen, setChosen] = useState<Ids>({});
  // New defaults that are still being saved. They apply at once, and are dropped if saving fails.
  const [beingSaved, setBeingSaved] = useState<Ids>({});
  const [typedCardType, setTypedCardType] = useState<string>();
  const [inTurn] = useState(createTurns);
  useSignOutTask(() => {
    setChosen({});
    setBeingSaved({});
  });

  const savedCheckoutId = user?.details.defaultAccountIdentifier || user?.details.defaultFdAccountId;
  const isKnown = accounts !== undefined;
  const state = getPaymentMethodsState({
    accounts: [...(accounts ?? []), ...(isKnown && enableCashPayment ? [CASH_PAYMENT_METHOD] : [])],
    paymentMethodId: beingSaved.checkout ?? savedCheckoutId,
    prepaidPaymentMethodId: beingSaved.reload ?? user?.details.defaultPaymentAccountId,
    canUseApplePay: isKnown && canUseApplePay,
    canUseGooglePay: isKnown && canUseGooglePay,
    applePayCardDetails,
    googlePayCardDetails,
    enableCashPayment,
    enableVqDirectPayApplePay,
    enableVqDirectPayGooglePay,
  });
  const paymentMethods = state.availablePaymentMethodList;

  // A choice stands even if its method isn't in the list: another one must not pay in its place. An empty one means
  // that the guest has chosen no stored method.
  const checkoutPaymentMethodId = chosen.checkout ?? state.validCheckoutPaymentMethodId;

  const checkoutPaymentMethod = findMethod(paymentMethods, checkoutPaymentMethodId);
  const typedCard = typedCardType === undefined ? undefined : { credit: { cardType: typedCardType } };

  const choose = (purpose: Purpose, id?: string) => setChosen((ids) => ({ ...ids, [purpose]: id }));

  async function saveDefault(purpose: Purpose, id: string, options?: UpdateOptions) {
    setBeingSaved((ids) => ({ ...ids, [purpose]: id }));
    const changes = { [PROFILE_FIELDS[purpose]]: id };
    await inTurn(() => updateUserInfo(changes, options));
    setBeingSaved((ids) => (ids[purpose] === id ? { ...ids, [purpose]: undefined } : ids));
  }

  /** A default that the guest sets also pays now. */
  function setDefault(purpose: Purpose, id: string) {
    setChosen((ids) => (ids[purpose] === id ? ids : { ...ids, [purpose]: undefined }));
    return saveDefault(purpose, id);
  }

  function makeFirstDefault(id: string) {
    if (!id || !accounts || state.validCheckoutPaymentMethodId) return;
    // A default that only a newer version can use stays for that one.
    const saved = findMethod(accounts, savedCheckoutId);
    if (saved && !isOfKnownKind(saved)) return;
    if (!checkoutPaymentMethod) choose('checkout', undefined);
    void saveDefault('checkout', id, { shouldMuteUserInfoErrors: true });
  }

  return {
    paymentMethods,
    checkoutPaymentMethodId,
    checkoutPaymentMethod,
    methodForOffers: checkoutPaymentMethod ?? typedCard,
    setTypedCardType,
    prepaidReloadPaymentMethodId: chosen.reload ?? state.validReloadPaymentMethodId,
    defaultPaymentMethodId: state.validDefaultPaymentMethodId,
    defaultReloadPaymentMethodId: state.validDefaultReloadPaymentMethodId,
    setCheckoutPaymentMethodId: useStableCallback((id: string) => choose('checkout', id)),
    setPrepaidReloadPaymentMethodId: useStableCallback((id: string) => choose('reload', id)),
    setDefaultPaymentMethodId: useStableCallback((id: string) => setDefault('checkout', id)),
    setDefaultReloadPaymentMethodId: useStableCallback((id: string) => setDefault('reload', id)),
    /**
     * A guest who has no default gets this one. Without it, nothing would be chosen for their next order. What they have
     * chosen for this one stays.
     */
    makeFirstDefault: useStableCallback(makeFirstDefault),
    forgetChoices: () => setChosen({}),
    forgetMethod: (id: string) =>
      setChosen(({ checkout, reload }) => ({
        checkout: checkout === id ? undefined : checkout,
        reload: reload === id ? undefined : reload,
      })),
  };
}
