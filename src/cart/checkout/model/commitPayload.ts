import { CardTypes } from '@/core/errors/cardTypes';
import { getFraudPreventionValues } from '@/payments/model/cards/cardForm';
import type { TypedCard } from '@/payments/model/cards/cardRecord';
import { getMethodId, isApplePay, type PaymentMethod } from '@/payments/model/paymentMethod';
import type { ApplePayDetails, GooglePayDetails } from '@/payments/model/wallets/walletDetails';
import type { ServerOrder } from '../../model/order/serverOrder';
import type { CommitOrderPayload } from '../../model/pricing/orderInputs';

export type WalletData = ApplePayDetails | GooglePayDetails;

export interface PayloadSources extends Pick<CommitOrderPayload, 'order' | 'storeEmail'> {
  serverOrder: Pick<ServerOrder, 'orxOrderId'> & { cart: Pick<ServerOrder['cart'], 'totalCents'> };
  checkoutPaymentMethod?: PaymentMethod;
  checkoutPaymentMethodId: string;
  isDirectPayAllowed: boolean;
  isReloadPaidByWallet: boolean;
  /** A card that pays once, and isn't stored. */
  typedCard?: TypedCard;
  tokenizeCard: (card: TypedCard) => Promise<{ fdNonce: string; fdAccessToken: string }>;
}

const PayloadRefusal = {
  NO_ORDER: 'Required parameters are not defined.',
  LOW_BALANCE: 'Insufficient prepaid balance.',
  NO_METHOD: 'No valid payment methods found.',
} as const;

const bareForm = ({ order, serverOrder, storeEmail }: PayloadSources): CommitOrderPayload => ({
  order,
  orxOrderId: serverOrder.orxOrderId,
  storeEmail,
});

export const buildDirectPayPayload = (sources: PayloadSources): CommitOrderPayload => ({
  ...bareForm(sources),
  creditType: sources.checkoutPaymentMethod?.credit?.cardType,
  fdAccountId: sources.checkoutPaymentMethodId,
  chaseProfileId: sources.checkoutPaymentMethod?.chaseProfileId,
});

export const buildWalletPayload = (sources: PayloadSources, walletData: WalletData): CommitOrderPayload => ({
  ...bareForm(sources),
  [isApplePay(sources.checkoutPaymentMethodId) ? 'applePayDetails' : 'googlePayDetails']: walletData,
  creditType: sources.checkoutPaymentMethod?.credit?.cardType,
  fdAccountId: sources.checkoutPaymentMethodId,
});

/** The card goes to the vault, and only its nonce into the payload. */
export async function buildNewCardPayload(
  sources: PayloadSources,
  card: TypedCard,
): Promise<CommitOrderPayload> {
  const nonce = await sources.tokenizeCard(card);
  const { expiry, ...fraudValues } = getFraudPreventionValues(card.paymentValues);
  const creditType = card.paymentValues.cardType;
  return { ...bareForm(sources), ...fraudValues, ...nonce, ccExpiry: expiry ?? '', creditType };
}

/** For the KelmCard's balance after any reload. Rejects with a `PayloadRefusal`. */
export async function buildCommitOrderPayload(
  balance: number,
  {
    serverOrder,
    ...others
  }: Omit<PayloadSources, 'serverOrder'> & Partial<Pick<PayloadSources, 'serverOrder'>>,
): Promise<CommitOrderPayload> {
  if (!serverOrder) return Promise.reject(PayloadRefusal.NO_ORDER);
  if (balance < serverOrder.cart.totalCents) return Promise.reject(PayloadRefusal.LOW_BALANCE);
  const sources = { ...others, serverOrder };
  const { checkoutPaymentMethod: method, typedCard } = sources;
  if (method?.prepaid) return { ...bareForm(sources), fdAccountId: getMethodId(method) };
  if (!sources.isDirectPayAllowed) return Promise.reject(PayloadRefusal.NO_METHOD);
  if (sources.isReloadPaidByWallet) return bareForm(sources);
  if (method) {
    const fdAccountId = method.fdAccountId ?? method.accountIdentifier ?? '';
    return { ...bareForm(sources), creditType: method.credit?.cardType ?? null, fdAccountId };
  }
  return typedCard ? buildNewCardPayload(sources, typedCard) : Promise.reject(PayloadRefusal.NO_METHOD);
}

const APPLE_PAY_NETWORKS = new Map<string, CardTypes>([
  ['AmEx', CardTypes.AMEX],
  ['Discover', CardTypes.DISCOVER],
  ['MasterCard', CardTypes.MASTERCARD],
  ['Visa', CardTypes.VISA],
]);

export const mapApplePayCardType = (network?: string) => network && APPLE_PAY_NETWORKS.get(network);

const networkOf = (details: unknown) => (details as WalletData).PaymentMethodData?.paymentType;

/** The type of the card that pays, also when it lies in a wallet. */
export function mapCardType({ googlePayDetails, applePayDetails, creditType }: Partial<CommitOrderPayload>) {
  if (googlePayDetails) return networkOf(googlePayDetails);
  return applePayDetails ? mapApplePayCardType(networkOf(applePayDetails)) : creditType;
}
