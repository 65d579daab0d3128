import { CardTypes } from '@/core/errors/cardTypes';
import {
  findMethod,
  getMethodId,
  isApplePay,
  isGooglePay,
  isOfKnownKind,
  isPhoneWallet,
  PAYPAL_PAYMENT_METHOD_PLACEHOLDER,
  type PaymentMethod,
} from './paymentMethod';

type Methods = readonly PaymentMethod[];
type SavedId = string | null | undefined;

interface UsableWallets {
  canUseApplePay?: boolean;
  canUseGooglePay?: boolean;
}

interface Wallets extends UsableWallets {
  applePayCardDetails: PaymentMethod;
  googlePayCardDetails: PaymentMethod;
}

interface DirectPayWallets {
  enableVqDirectPayApplePay?: boolean;
  enableVqDirectPayGooglePay?: boolean;
}

const withWalletsInFront = (methods: Methods, wallets: Wallets) => [
  ...(wallets.canUseGooglePay ? [wallets.googlePayCardDetails] : []),
  ...(wallets.canUseApplePay ? [wallets.applePayCardDetails] : []),
  ...methods,
];

export const checkNativePayDefaulting = ({
  paymentMethodId,
  cardType,
  canUseNativePayment = false,
}: {
  paymentMethodId: SavedId;
  cardType: CardTypes;
  canUseNativePayment?: boolean;
}) => canUseNativePayment && paymentMethodId === cardType;

export const isNativePaymentDefaulted = ({
  paymentMethodId,
  canUseApplePay,
  canUseGooglePay,
}: UsableWallets & { paymentMethodId: SavedId }) =>
  checkNativePayDefaulting({
    paymentMethodId,
    cardType: CardTypes.APPLE_PAY,
    canUseNativePayment: canUseApplePay,
  }) ||
  checkNativePayDefaulting({
    paymentMethodId,
    cardType: CardTypes.GOOGLE_PAY,
    canUseNativePayment: canUseGooglePay,
  });

/** The id if it names a usable wallet or one of the methods; else the first method's, or the empty text. */
export function getValidPaymentMethodId(
  request: UsableWallets & { paymentMethodId: SavedId; paymentMethods: Methods; returnFirstValid?: boolean },
): string {
  const { paymentMethodId, paymentMethods, returnFirstValid } = request;
  if (paymentMethodId && isNativePaymentDefaulted(request)) return paymentMethodId;
  const fallback = returnFirstValid ? paymentMethods[0] : undefined;
  return getMethodId(findMethod(paymentMethods, paymentMethodId) ?? fallback);
}

/**
 * There is no fallback to another method, because guests must not be charged through one that they haven't chosen.
 */
export function getCheckoutPaymentMethodId({
  accounts,
  usersPaymentMethodId,
  enableVqDirectPayApplePay,
  enableVqDirectPayGooglePay,
  ...wallets
}: Wallets & DirectPayWallets & { accounts: Methods; usersPaymentMethodId: SavedId }) {
  const paymentMethods = withWalletsInFront(accounts, {
    ...wallets,
    canUseApplePay: enableVqDirectPayApplePay && wallets.canUseApplePay,
    canUseGooglePay: enableVqDirectPayGooglePay && wallets.canUseGooglePay,
  });
  return getValidPaymentMethodId({ ...wallets, paymentMethodId: usersPaymentMethodId, paymentMethods });
}

export function getPrepaidReloadPaymentMethodId({
  accounts,
  usersPaymentMethodId,
  isUsersPaymentMethodGiftCard = false,
  ...wallets
}: Wallets & { accounts: Methods; usersPaymentMethodId: SavedId; isUsersPaymentMethodGiftCard?: boolean }) {
  const another = accounts.find(({ accountIdentifier }) => accountIdentifier !== usersPaymentMethodId);
  const needsAnother = isUsersPaymentMethodGiftCard || !usersPaymentMethodId;
  return getValidPaymentMethodId({
    ...wallets,
    paymentMethodId: needsAnother ? (another?.accountIdentifier ?? '') : usersPaymentMethodId,
    paymentMethods: withWalletsInFront(accounts, wallets).filter(({ credit }) => credit),
    returnFirstValid: true,
  });
}

export interface PaymentMethodsInput extends Wallets, DirectPayWallets {
  accounts: Methods;
  /** The guest's saved ids, for checkout and for reloads. */
  paymentMethodId: SavedId;
  prepaidPaymentMethodId: SavedId;
  enableCashPayment?: boolean;
  enablePayPal?: boolean;
}

/** The methods in checkout order (KelmCard, wallets, cards, cash, PayPal), and the ids that hold for them. */
export function getPaymentMethodsState({
  accounts,
  paymentMethodId,
  prepaidPaymentMethodId,
  enableCashPayment,
  enablePayPal,
  ...wallets
}: PaymentMethodsInput) {
  const withoutWallets = accounts
    .filter(isOfKnownKind)
    .filter(({ fdAccountId }) => !isPhoneWallet(fdAccountId));
  const cards = withoutWallets.filter(({ prepaid, cash }) => !prepaid && !cash);
  const availablePaymentMethodList = [
    accounts.find(({ prepaid }) => prepaid),
    ...withWalletsInFront(cards, wallets),
    enableCashPayment ? accounts.find(({ cash }) => cash) : undefined,
    enablePayPal && !accounts.some(({ paypal }) => paypal) ? PAYPAL_PAYMENT_METHOD_PLACEHOLDER : undefined,
  ].filter((method) => method !== undefined);

  const reload = { ...wallets, accounts: withoutWallets, usersPaymentMethodId: prepaidPaymentMethodId };
  const savedForReload = accounts.find(
    ({ accountIdentifier }) => accountIdentifier === prepaidPaymentMethodId,
  );
  return {
    availablePaymentMethodList,
    validDefaultPaymentMethodId: getValidPaymentMethodId({
      ...wallets,
      paymentMethodId,
      paymentMethods: availablePaymentMethodList,
      returnFirstValid: true,
    }),
    validCheckoutPaymentMethodId: getCheckoutPaymentMethodId({
      ...wallets,
      accounts: withoutWallets,
      usersPaymentMethodId: paymentMethodId,
    }),
    validReloadPaymentMethodId: getPrepaidReloadPaymentMethodId(reload),
    validDefaultReloadPaymentMethodId: getPrepaidReloadPaymentMethodId({
      ...reload,
      isUsersPaymentMethodGiftCard: Boolean(savedForReload?.prepaid),
    }),
  };
}

/** What the account lists: what can pay for an order or, without direct pay, what can fund the KelmCard. */
export function filterPaymentMethods({
  paymentMethods,
  enableDirectPay,
  enableVqDirectPayApplePay,
  enableVqDirectPayGooglePay,
}: DirectPayWallets & { paymentMethods: Methods; enableDirectPay?: boolean }) {
  if (!enableDirectPay) return paymentMethods.filter(({ prepaid }) => !prepaid);
  return paymentMethods
    .filter(({ fdAccountId }) => enableVqDirectPayApplePay || !isApplePay(fdAccountId))
    .filter(({ fdAccountId }) => enableVqDirectPayGooglePay || !isGooglePay(fdAccountId));
}
