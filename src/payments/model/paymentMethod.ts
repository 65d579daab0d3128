import { CardTypes } from '@/core/errors/cardTypes';

/** One way to pay: an account of the guest's, or a record that the app adds for a wallet, cash or PayPal. */
export interface PaymentMethod {
  accountIdentifier?: string | null;
  /** Its id at the card vault. */
  fdAccountId?: string | null;
  /** Present when the card is vaulted at Chase Orbital too. */
  chaseProfileId?: string | null;
  credit?: {
    /** The card's last digits. */
    alias?: string | null;
    cardType: string;
    expiryMonth?: string | null;
    expiryYear?: string | null;
    panToken?: string | null;
  } | null;
  /** The KelmCard. */
  prepaid?: {
    alias?: string | null;
    /** Cents. */
    currentBalance: number;
    cardNumber?: string | null;
    expiryMonth?: string | null;
    expiryYear?: string | null;
    feFormattedCurrentBalance?: string | null;
    shuffledCardNumber?: string | null;
  } | null;
  paypal?: boolean | null;
  cash?: boolean;
}

export const CASH_ACCOUNT_IDENTIFIER = 'CASH';
export const CARD_ALIAS_TRANSLATION_ID = 'cardAlias.vq';

const identifiedAs = (id: string) => ({ fdAccountId: id, accountIdentifier: id });
const walletRecord = (cardType: CardTypes): PaymentMethod => ({
  credit: { cardType },
  ...identifiedAs(cardType),
});

export const applePayCardDetails = walletRecord(CardTypes.APPLE_PAY);
export const googlePayCardDetails = walletRecord(CardTypes.GOOGLE_PAY);
export const CASH_PAYMENT_METHOD: PaymentMethod = { cash: true, ...identifiedAs(CASH_ACCOUNT_IDENTIFIER) };
export const PAYPAL_PAYMENT_METHOD_PLACEHOLDER: PaymentMethod = {
  paypal: true,
  ...identifiedAs(CardTypes.PAYPAL),
  chaseProfileId: null,
  credit: null,
  prepaid: null,
};

/** The servers may have accounts of a kind that came after this version. It can neither name nor charge them. */
export const isOfKnownKind = ({ credit, prepaid, paypal, cash }: PaymentMethod) =>
  Boolean(credit || prepaid || paypal || cash);

type Id = string | null | undefined;

export const isApplePay = (id: Id) => id === CardTypes.APPLE_PAY;
export const isGooglePay = (id: Id) => id === CardTypes.GOOGLE_PAY;
export const isPhoneWallet = (id: Id) => isApplePay(id) || isGooglePay(id);

export const getMethodId = (method?: PaymentMethod) => method?.accountIdentifier ?? method?.fdAccountId ?? '';

export const findMethod = (methods: readonly PaymentMethod[], id: Id) =>
  methods.find((method) => getMethodId(method) === id);

/** In cents; 0 for anything but a KelmCard. */
export const getBalanceFromPaymentMethods = (method?: PaymentMethod | null) =>
  method?.prepaid?.currentBalance ?? 0;

/** Whether the method must be stored again before it can pay. */
export function shouldReVault({
  accountIdentifier,
  methods,
}: {
  accountIdentifier: string;
  methods: readonly PaymentMethod[];
}) {
  const method = findMethod(methods, accountIdentifier);
  return !(isPhoneWallet(accountIdentifier) || method?.prepaid || method?.chaseProfileId);
}

/** The key under which flags speak of this kind of method. */
export function extractPaymentTypeForLD(method?: PaymentMethod | null) {
  if (method?.accountIdentifier === CASH_ACCOUNT_IDENTIFIER) return 'CASH';
  if (isApplePay(method?.fdAccountId)) return 'APPLE_PAY';
  if (isGooglePay(method?.fdAccountId)) return 'GOOGLE_PAY';
  return method?.credit ? 'CREDIT' : undefined;
}

/** The kind of method by which an offer's rules tell whether it applies. */
export const getPaymentTypeForOffers = (method?: PaymentMethod | null) =>
  method ? (extractPaymentTypeForLD(method) ?? 'PREPAID') : undefined;

/** Cards and phone wallets can fund the KelmCard; cash where the flag for reload methods lets it. */
export const isAllowedReloadMethod = (method: PaymentMethod) => Boolean(method.credit || method.cash);
