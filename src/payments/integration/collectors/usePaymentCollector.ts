import { useEffect, useEffectEvent, useState } from 'react';
import { CartPaymentCardType } from '@/api/gateway/enums';
import { useCartContext } from '@/cart/cartContext';
import { useAmountsDue } from '@/cart/checkout/hooks/useAmountsDue';
import { getOrderFailureMessageKey } from '@/cart/checkout/model/commitErrors';
import { OrderFailedError, OrderUnknownError } from '@/cart/checkout/placement/orderFate';
import { useLocale } from '@/core/locale/intlContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { isCatering, isDelivery } from '@/restaurants/model/serviceModes';
import { usePaymentFieldVariations } from '../../hooks/usePaymentFieldVariations';
import { useVerificationGate } from '../../hooks/useVerificationGate';
import { useWalletSettings } from '../../hooks/wallets/useWalletSettings';
import { usePaymentContext as useMainPaymentContext } from '../../paymentContext';
import type { OneTimePayment, VaultedPayment } from '../hooks/cardPayments';
import { useAddCreditCardFormInputs } from '../hooks/useAddCreditCardFormInputs';
import { useApplePay } from '../hooks/useApplePay';
import { useCommitOrder } from '../hooks/useCommitOrder';
import { useGooglePay } from '../hooks/useGooglePay';
import { usePaymentMethodsAdapter } from '../hooks/usePaymentMethodsAdapter';
import { type CreditCardFormValues, toCardType } from '../model/cardForm';
import type { OrderInformation } from '../model/commitPayload';
import {
  addCreditCardDetails,
  addGiftCardDetails,
  applePayCardDetails,
  type CreditCardMethod,
  cashDetails,
  googlePayCardDetails,
  isCreditCardMethod,
  isGiftCardMethod,
  type PaymentMethod,
} from '../model/methods';
import { forgetOrderChoice, getMainId } from '../model/orderChoice';
import { CommitError, PaymentError } from '../model/paymentError';
import { usePaymentContext } from '../paymentContext';
import type { Pay, PaymentAttempt } from './collectorProps';

/** What differs from one processor to the next. */
interface Processor {
  storeCard: (values: CreditCardFormValues) => Promise<CreditCardMethod>;
  payOnce: (payment: OneTimePayment) => Promise<unknown>;
  payWithStored: (payment: VaultedPayment) => Promise<unknown>;
}

/**
 * Storing or checking a card takes a while. Nobody is charged who has left the page meanwhile. Once the servers have the
 * order, the guest chooses anew for the next one.
 */
function onlyWhileWanted({ orderInformation, isStillWanted }: PaymentAttempt): OrderInformation {
  const { runCommit } = orderInformation;
  return {
    ...orderInformation,
    runCommit:
      runCommit &&
      (async (id, send) =>
        isStillWanted() ? runCommit(id, send).then(() => forgetOrderChoice()) : undefined),
  };
}

const isCommitFailure = (error: unknown) =>
  [CommitError, OrderFailedError, OrderUnknownError].some((kind) => error instanceof kind);

/** The methods that can pay for this order, and the one that does. */
function useMethodChoice() {
  const { navigate } = useNavigation();
  const { serviceMode } = useCartContext();
  const { selectedPaymentMethod: chosen, setSelectedPaymentMethod } = usePaymentContext();
  const { availablePaymentMethods, defaultPaymentMethod, ...state } = usePaymentMethodsAdapter();
  const unfit = isCatering(serviceMode)
    ? [cashDetails, googlePayCardDetails]
    : isDelivery(serviceMode)
      ? [cashDetails]
      : [];
  const methods = availablePaymentMethods.filter((method) => !unfit.includes(method));

  // The guest adds a gift card to pay with it, on a page of its own. They had none before.
  const [awaitsGiftCard, setAwaitsGiftCard] = useState(false);
  const hasAddedGiftCard = awaitsGiftCard && methods.some(isGiftCardMethod);
  const chooseGiftCard = useEffectEvent(() => {
    setAwaitsGiftCard(false);
    setSelectedPaymentMethod(methods.find(isGiftCardMethod));
  });
  useEffect(() => {
    if (hasAddedGiftCard) chooseGiftCard();
  }, [hasAddedGiftCard]);

  return {
    ...state,
    methods,
    selected:
      // Taken from the current list, because the balance in `chosen` may be old. If it isn't there, no other method
      // pays in its place.
      (chosen
        ? methods.find(({ id }) => id === chosen.id)
        : (defaultPaymentMethod ?? methods.find((method) => method !== cashDetails))) ?? addCreditCardDetails,
    choose: (method: PaymentMethod) => {
      const addsGiftCard = method === addGiftCardDetails;
      setAwaitsGiftCard(addsGiftCard);
      if (addsGiftCard) navigate(routes.addGiftCard);
      else setSelectedPaymentMethod(method);
    },
  };
}

/** The cart's price and its offers go by what the main layer knows of the way to pay. */
function useTellMainLayer({ id, typedCardType }: { id?: string; typedCardType?: string }) {
  const { checkoutPaymentMethodId, setCheckoutPaymentMethodId, setTypedCardType } = useMainPaymentContext();
  useEffect(() => {
    if (id !== undefined && id !== checkoutPaymentMethodId) setCheckoutPaymentMethodId(id);
  }, [id, checkoutPaymentMethodId, setCheckoutPaymentMethodId]);
  useEffect(() => {
    setTypedCardType(typedCardType);
    return () => setTypedCardType(undefined);
  }, [typedCardType, setTypedCardType]);
}

/** What both collectors have: the choice of a method, the form for a new card, and a payment with each. */
export function usePaymentCollector({ storeCard, payOnce, payWithStored }: Processor) {
  const { feCountryCode: billingCountry } = useLocale();
  const { serverOrder } = useCartContext();
  const { setSelectedPaymentMethod, setCreditCardFormValues, setOrderInformation } = usePaymentContext();
  const { migrationEnabled } = useWalletSettings();
  const canSaveCard = !useVerificationGate().hasToVerify;
  const { total } = useAmountsDue(serverOrder);
  const orxOrderId = serverOrder.orxOrderId ?? '';
  const { handleCommitOrder } = useCommitOrder(orxOrderId);
  const { requestApplePayPayment } = useApplePay(orxOrderId);
  const { requestGooglePayPayment } = useGooglePay(orxOrderId);
  const form = useAddCreditCardFormInputs({
    billingCountry,
    paymentFieldVariations: usePaymentFieldVariations(),
  });
  const choice = useMethodChoice();
  const { selected } = choice;
  const isNewCard = selected === addCreditCardDetails;
  const typedCardType = isNewCard ? toCardType(form.creditCardFormValues.cardBrand) : undefined;
  const payer = { id: getMainId(selected), typedCardType };
  useTellMainLayer(choice.isFirstLoad ? {} : payer);

  async function payWithNewCard(orderInformation: OrderInformation) {
    const creditCardFormValues = form.creditCardFormValues;
    setCreditCardFormValues(creditCardFormValues);
    if (!creditCardFormValues.saveCard || !canSaveCard)
      return payOnce({ creditCardFormValues, orderInformation });
    const card = await storeCard(creditCardFormValues);
    // Selects the stored card, so that another try doesn't store it again.
    setSelectedPaymentMethod(card);
    return payWithStored({ accountIdentifier: card.id, cardBrand: card.brand, orderInformation });
  }

  function payWithWallet({ orderInformation, enter }: PaymentAttempt) {
    const request = selected === applePayCardDetails ? requestApplePayPayment : requestGooglePayPayment;
    const charge = { total, billingCountry, migrationEnabled, orderInformation };
    enter('sheetOpen');
    return request(charge).catch((cause) => {
      if (isCommitFailure(cause)) throw cause;
      throw new PaymentError('The wallet has failed', getOrderFailureMessageKey(selected.type), { cause });
    });
  }

  function payWithSelected(attempt: PaymentAttempt) {
    const { orderInformation } = attempt;
    if (isNewCard) return payWithNewCard(orderInformation);
    if (selected === applePayCardDetails || selected === googlePayCardDetails) return payWithWallet(attempt);
    if (selected === cashDetails) {
      const payment = { cashPayment: true, fullName: '' };
      return handleCommitOrder({ cardBrand: CartPaymentCardType.CASH, orderInformation, payment });
    }
    const cardBrand = isCreditCardMethod(selected) ? selected.brand : selected.type;
    return payWithStored({ accountIdentifier: selected.id, cardBrand, orderInformation });
  }

  function preparePayment(): Pay | undefined {
    if (choice.isFirstLoad || choice.hasFailed) return undefined;
    // From the press on it counts as chosen: if it is gone by the confirmation, no other one pays in its place.
    choice.choose(selected);
    // Nor does a card that was typed before, whose form then opens again.
    if (!isNewCard) form.handleCreditCardFormChanges('cardNumber', '');
    else if (!form.validateCreditCardFormOnSubmit()) return undefined;
    return async (attempt) => {
      const orderInformation = onlyWhileWanted(attempt);
      setOrderInformation(orderInformation);
      await payWithSelected({ ...attempt, orderInformation });
      return undefined;
    };
  }

  return { ...choice, form, isNewCard, canSaveCard, preparePayment };
}

export type PaymentCollector = ReturnType<typeof usePaymentCollector>;
