/*
 * Turns the payment details kept from checkout into the input that commits a priced order, and
 * sends it. handleCommitOrder picks one of four shapes, in the order cash, Adyen, VR Payment and
 * general, and passes the result to the given commit function. The kept details are cleared only
 * after that function has resolved, so they are still there for another try after a failure. An
 * error that asks for a step of three-domain secure can be passed on with handleThreeDSError,
 * which is meant to be used inside onError.
 */
import type { CommitOrderInput } from '@/api/main/generated/schema';
import type { ServiceMode } from '@/core/constants/ordering';
import { CardTypes } from '@/core/errors/cardTypes';
import { logFailure } from '@/core/logging/logFailure';
import { splitExpiry } from '@/payments/model/cards/cardRules';
import type { PaymentDetails, VrPaymentState } from '@/payments/model/paymentDetails';
import { CASH_ACCOUNT_IDENTIFIER } from '@/payments/model/paymentMethod';
import { getThreeDSError, type ThreeDSStep } from '@/payments/model/threeDS';

/** `orxOrderId` is added by the function that commits. */
export type PickupCommitInput = Omit<CommitOrderInput, 'orxOrderId'>;

/**
 * saleId is sent beside the other answers, not among them, so toGeneralInput takes it out. A field
 * added here ends up in threeDSOptions by itself.
 */
interface ThreeDSAnswer {
  saleId?: string;
  challengeResponse?: string;
  transactionId?: string;
}

export interface PickupPayment {
  paymentDetails: PaymentDetails;
  clearPaymentDetails: () => void;
  /**
   * If both flags are set, Adyen wins, except for Apple Pay and Google Pay details, which then go
   * on to the VR Payment branch.
   */
  isAdyen?: boolean;
  isVrPayment?: boolean;
  /** Only after a step of three-domain secure. */
  threeDS?: ThreeDSAnswer;
}

/**
 * Builds the input from either a card or PayPal, and throws if the state has neither. A card wins
 * when both are present.
 */
export function createCommitInputFromVrPaymentState({
  creditType,
  serviceMode,
  skipCoolingPeriod,
  vrPaymentState: state,
}: {
  creditType?: string;
  serviceMode: ServiceMode;
  skipCoolingPeriod: boolean;
  vrPaymentState: VrPaymentState;
}): PickupCommitInput {
  const { card, merchantAccount, nameOnCard: fullName } = state;
  const common = { creditType, order: { serviceMode }, skipCoolingPeriod };
  // An empty card number becomes undefined, so no blank id is sent as the stored payment method.
  const account = { merchantAccount, storedPaymentMethodId: state.cardNumber || undefined };
  if (card) {
    const { bin: ccBin, expiryMonth: ccExpiryMonth, expiryYear: ccExpiryYear, last4: ccLast4 } = card;
    const vrPaymentInput = {
      ...account,
      pspReference: state.pspReference,
      storePaymentMethod: state.saveCard,
    };
    return {
      ...common,
      payment: { fullName, ccMetadata: { ccBin, ccExpiryMonth, ccExpiryYear, ccLast4 }, vrPaymentInput },
    };
  }
  if (!state.paypal) throw new Error('VR payments missing card and paypal');
  const vrPaymentInput = { ...account, pspReference: '', storePaymentMethod: false };
  // creditType comes after the spread on purpose: a kept 'VISA' would otherwise be sent with a
  // PayPal payment.
  return { ...common, creditType: CardTypes.PAYPAL, payment: { fullName, vrPaymentInput } };
}

function toAdyenPayment({ accountIdentifier, fraudPreventionValues, saveCard, ...details }: PaymentDetails) {
  const { fullName, billingAddress } = fraudPreventionValues ?? {};
  // A stored account is enough by itself, so neither encrypted fields nor a billing address go
  // with it.
  if (accountIdentifier) return { fullName, adyenInput: { accountIdentifier } };
  const { encryptedCN = '', encryptedEM = '', encryptedEY = '', encryptedSC = '' } = details;
  const encryptedPayload = { encryptedCN, encryptedEM, encryptedEY, encryptedSC };
  return { fullName, billingAddress, adyenInput: { encryptedPayload, savePaymentMethod: saveCard } };
}

function toGeneralInput(details: PaymentDetails, threeDS?: ThreeDSAnswer): PickupCommitInput {
  const { accountIdentifier, fdAccessToken, fdNonce, applePayDetails, googlePayDetails, creditType } =
    details;
  const { fullName, billingAddress, ccBin, ccLast4, expiry = '' } = details.fraudPreventionValues ?? {};
  const { expiryMonth, expiryYear } = splitExpiry(expiry);
  // For example, { saleId: 's', transactionId: 't' } gives saleId 's' and threeDSOptions {
  // transactionId: 't' }.
  const { saleId, ...threeDSOptions } = threeDS ?? {};
  return {
    applePayDetails,
    googlePayDetails,
    creditType,
    fdAccountId: accountIdentifier,
    fullName,
    payment: {
      billingAddress,
      ccMetadata: {
        ccBin,
        ccExpiryMonth: expiryMonth || undefined,
        ccExpiryYear: expiryYear || undefined,
        ccLast4,
      },
      firstDataInput: { accountIdentifier, fdAccessToken, fdNonce },
      fullName,
    },
    // After the bank's check the same order is committed again, which the servers would otherwise refuse as a second
    // order.
    ...(threeDS && { threeDSDetails: { saleId, threeDSOptions }, skipCoolingPeriod: true }),
  };
}

/** Commits a priced order with the payment that was kept at checkout, which a success clears. */
export function handleCommitOrder(
  commit: (input: PickupCommitInput) => Promise<unknown>,
  onError: (error: unknown) => void,
  { paymentDetails: details, clearPaymentDetails, isAdyen, isVrPayment, threeDS }: PickupPayment,
  serviceMode: ServiceMode,
  skipCoolingPeriod: boolean,
): Promise<void> {
  // Shared by the four routes. The input is spread last, so its own skipCoolingPeriod or order
  // replaces the default. If the commit rejects, the clearing below is not reached. Starting the
  // clearing inside a promise chain catches both a synchronous throw and a rejection.
  const send = async (input: PickupCommitInput) => {
    await commit({ order: { serviceMode }, skipCoolingPeriod, ...input });
    // The order is paid, so a failure here is only logged.
    await Promise.resolve()
      .then(clearPaymentDetails)
      .catch(logFailure('The payment details could not be cleared'));
  };

  // Checked first, so cash is sent as cash even where isAdyen or isVrPayment is set.
  if (details.accountIdentifier === CASH_ACCOUNT_IDENTIFIER) {
    const payment = { cashPayment: true, fullName: details.fraudPreventionValues?.fullName };
    return send({ creditType: CASH_ACCOUNT_IDENTIFIER, payment });
  }
  if (isAdyen && !details.applePayDetails && !details.googlePayDetails) {
    return send({ payment: toAdyenPayment(details) });
  }
  if (isVrPayment) {
    const { creditType, state: vrPaymentState } = details;
    // This throws before a promise exists, so a caller must be ready for a synchronous error as
    // well as a rejection.
    if (!vrPaymentState)
      throw new Error('State missing from payment values, cannot process VR Payments sale');
    return send(
      createCommitInputFromVrPaymentState({ creditType, serviceMode, skipCoolingPeriod, vrPaymentState }),
    );
  }
  // The one route whose rejection goes to onError. The returned promise resolves unless onError
  // itself throws; the routes above reject to the caller.
  return send(toGeneralInput(details, threeDS)).catch(onError);
}

/** If the error asks for a step of three-domain secure, passes that on. Throws any other error. */
export function handleThreeDSError(error: unknown, setPendingStep: (step: ThreeDSStep | undefined) => void) {
  const step = getThreeDSError(error);
  // Runs for other errors too, with undefined, so a step left from an earlier attempt is unset
  // before the error is thrown.
  setPendingStep(step ?? undefined);
  if (!step) throw error;
}
