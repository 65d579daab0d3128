import { useEffect } from 'react';
import type { PaymentProcessor } from '@/api/main/generated/schema';
import noop, { asyncNoop } from '@/core/utils/noop';
import { createQuietContext } from '@/core/utils/quietContext';
import type { CardRecord, TypedCard } from './model/cards/cardRecord';
import type { EncryptionDetails } from './model/cards/cardVault';
import type { OrbitalEncryptionResult } from './model/cards/safetech';
import type { PaymentDetails } from './model/paymentDetails';
import type { PaymentMethod } from './model/paymentMethod';
import type { MergeInput, ReloadInput } from './model/reload';
import type { ThreeDSType } from './model/threeDS';

interface ThreeDSState {
  activeFlow: ThreeDSType | null;
  transactionId: string | null;
  iframeContent: string | null;
  acsUrl: string | null;
  challengeRequest: string | null;
  isChallengeRequest: () => boolean;
  isThreeDSMethodFlow: () => boolean;
  threeDSChallengeTokenResponse: string | null;
  setThreeDSChallengeTokenResponse: (answer: string | null) => void;
}

export interface PaymentContextValue {
  /** In checkout order: KelmCard, wallets, cards, cash. */
  paymentMethods: PaymentMethod[];
  /** The signed-in guest's methods aren't known yet. Later refreshes keep the list in sight. */
  loading: boolean;
  hasGetPaymentMethodsError: boolean;
  /** Reads the accounts anew, and takes both choices back to the saved ones. It never fails. */
  getPaymentMethods: () => Promise<void>;
  /** Reads them anew and keeps the choices. It never fails. */
  refreshPaymentMethods: () => Promise<void>;
  /** Has the accounts read, unless they have been. `usePaymentContext` calls it. */
  requestPaymentMethods: () => void;
  paymentProcessor: PaymentProcessor | undefined;
  isAdyen: boolean;
  isFirstData: boolean;
  isOrbital: boolean;
  isVrPayment: boolean;
  canUseApplePay: boolean;
  canUseGooglePay: boolean;

  /** What pays for this order; the empty text when nothing is chosen. */
  checkoutPaymentMethodId: string;
  checkoutPaymentMethod: PaymentMethod | undefined;
  setCheckoutPaymentMethodId: (id: string) => void;
  /** What an offer is held against: the chosen method, or else the card that is being typed. */
  methodForOffers: PaymentMethod | undefined;
  /** The empty text until the brand is known; nothing when no card is being typed. */
  setTypedCardType: (cardType: string | undefined) => void;
  /** What pays for this reload of the KelmCard. */
  prepaidReloadPaymentMethodId: string;
  setPrepaidReloadPaymentMethodId: (id: string) => void;
  /** The defaults are saved in the guest's profile; the guest is told when that fails. */
  defaultPaymentMethodId: string;
  setDefaultPaymentMethodId: (id: string) => Promise<void>;
  defaultReloadPaymentMethodId: string;
  setDefaultReloadPaymentMethodId: (id: string) => Promise<void>;

  /** Stores a card and gives its id. Orbital needs the card as its page encrypted it. */
  addPaymentMethod: (
    card: CardRecord & { accountToDelete?: string },
    options?: { skipErrorDialogOnError?: boolean },
    orbitalEncryptionResult?: OrbitalEncryptionResult,
    threeDSChallengeTokenResponse?: string,
  ) => Promise<string>;
  /** Tells the guest when it fails. */
  deletePaymentMethod: (method: PaymentMethod) => Promise<void>;
  getEncryptionDetails: () => Promise<EncryptionDetails>;
  transformPaymentValues: (card: TypedCard) => CardRecord;

  getPrepaidPaymentMethod: () => PaymentMethod | undefined;
  getPrepaidCardNumber: () => string | undefined;
  getBalanceFromPaymentMethods: (method?: PaymentMethod | null) => number;
  /** Gives the new balance in cents; nothing when it failed, which the guest has then been told. */
  reloadPrepaidCard: (input: ReloadInput) => Promise<number | undefined>;
  mergePrepaidCardBalances: (
    input: MergeInput,
  ) => Promise<{ currentBalance: number; fdAccountId?: string | null }>;
  openTransferBalanceDialog: (options?: { title?: string }) => void;

  threeDS: ThreeDSState;
  cleanThreeDSFlow: () => void;
  /** Of an order that is paid when the guest confirms the pickup. They outlive the app's run. */
  paymentDetails: PaymentDetails;
  storePaymentDetails: (details: PaymentDetails) => void;
  clearPaymentDetails: () => void;
  orbitalEncryptionResult: OrbitalEncryptionResult | undefined;
  setOrbitalEncryptionResult: (result: OrbitalEncryptionResult | undefined) => void;
}

const unavailable = (): never => {
  throw new Error('Payments need a PaymentProvider');
};

export const noPayments: PaymentContextValue = {
  paymentMethods: [],
  loading: false,
  hasGetPaymentMethodsError: false,
  getPaymentMethods: asyncNoop,
  refreshPaymentMethods: asyncNoop,
  requestPaymentMethods: noop,
  paymentProcessor: undefined,
  isAdyen: false,
  isFirstData: false,
  isOrbital: false,
  isVrPayment: false,
  canUseApplePay: false,
  canUseGooglePay: false,
  checkoutPaymentMethodId: '',
  checkoutPaymentMethod: undefined,
  setCheckoutPaymentMethodId: noop,
  methodForOffers: undefined,
  setTypedCardType: noop,
  prepaidReloadPaymentMethodId: '',
  setPrepaidReloadPaymentMethodId: noop,
  defaultPaymentMethodId: '',
  setDefaultPaymentMethodId: asyncNoop,
  defaultReloadPaymentMethodId: '',
  setDefaultReloadPaymentMethodId: asyncNoop,
  addPaymentMethod: unavailable,
  deletePaymentMethod: unavailable,
  getEncryptionDetails: unavailable,
  transformPaymentValues: unavailable,
  getPrepaidPaymentMethod: () => undefined,
  getPrepaidCardNumber: () => undefined,
  getBalanceFromPaymentMethods: () => 0,
  reloadPrepaidCard: unavailable,
  mergePrepaidCardBalances: unavailable,
  openTransferBalanceDialog: noop,
  threeDS: {
    activeFlow: null,
    transactionId: null,
    iframeContent: null,
    acsUrl: null,
    challengeRequest: null,
    isChallengeRequest: () => false,
    isThreeDSMethodFlow: () => false,
    threeDSChallengeTokenResponse: null,
    setThreeDSChallengeTokenResponse: noop,
  },
  cleanThreeDSFlow: noop,
  paymentDetails: {},
  storePaymentDetails: noop,
  clearPaymentDetails: noop,
  orbitalEncryptionResult: undefined,
  setOrbitalEncryptionResult: noop,
};

export const PaymentContext = createQuietContext(noPayments);
const { useMembers } = PaymentContext;

/**
 * The guest's ways to pay, which are fetched when the first reader appears. A provider that is mounted at the
 * start passes `loadMethods: false`.
 */
export function usePaymentContext({ loadMethods = true } = {}) {
  const payments = useMembers();
  const { requestPaymentMethods } = payments;
  useEffect(() => {
    if (loadMethods) requestPaymentMethods();
  }, [loadMethods, requestPaymentMethods]);
  return payments;
}
