import { defaultLogger } from '@/core/logging/defaultLogger';
import {
  getMethodId,
  isApplePay,
  isGooglePay,
  isPhoneWallet,
  type PaymentMethod,
} from '@/payments/model/paymentMethod';
import type { ReloadInput } from '@/payments/model/reload';
import { TransactionType } from '@/payments/model/wallets/walletConfig';
import type { ApplePayDetails } from '@/payments/model/wallets/walletDetails';
import type { ServerOrder } from '../../model/order/serverOrder';
import type { CommitOrderPayload } from '../../model/pricing/orderInputs';
import type { Attempt } from '../placement/orderPlacement';
import {
  buildCommitOrderPayload,
  buildDirectPayPayload,
  buildNewCardPayload,
  buildWalletPayload,
  type PayloadSources,
  type WalletData,
} from './commitPayload';
import { calculateReloadAmount } from './reloadAmount';

export interface SheetRequest {
  walletId: string;
  transactionType: TransactionType;
  /** Cents. */
  total: number;
  serverOrder: ServerOrder;
}

/** What the guest saw at the tap. Amounts are cents. */
export interface SeenOrder
  extends Pick<PayloadSources, 'checkoutPaymentMethod' | 'checkoutPaymentMethodId' | 'isDirectPayAllowed'> {
  serverOrder: ServerOrder;
  total: number;
  reloadAmount: number;
  defaultReloadAmt?: number | null;
  selectedReloadPaymentMethod?: PaymentMethod;
}

/** That, and the means to order it. */
export interface Checkout extends SeenOrder, Omit<PayloadSources, keyof SeenOrder | 'isReloadPaidByWallet'> {
  countryCode: string;

  /** False once the guest has left the screen. */
  isStillWanted: () => boolean;
  /** Undefined when the servers haven't answered. */
  isRestaurantAvailable: () => Promise<boolean | undefined>;
  /** Only given if the order must be priced again, because of a new tip or a vehicle. */
  priceAgain?: () => Promise<ServerOrder | undefined>;
  /** False if an earlier order turns out to have been placed after all. */
  mayPayFor: Attempt['mayPayFor'];
  /** If the balance is below `total`, this waits for a reload that may still be on its way. */
  readKelmCardBalance: (total: number) => Promise<number>;
  /** Undefined if the guest closes the sheet. */
  openWalletSheet: (request: SheetRequest) => Promise<WalletData | undefined>;
  /** Returns the new balance. Undefined after a failure, of which the guest has been told. */
  reloadPrepaidCard: (input: ReloadInput) => Promise<number | undefined>;
  keepForPickup: (order: ServerOrder) => void;
  commitOrder: (payload: CommitOrderPayload) => Promise<void>;
  /** Only given by the newer payment layer, which pays and commits by itself. */
  payThroughCollector?: (order: ServerOrder) => Promise<Obstacle | undefined>;
}

/** Why the sequence has stopped before any money moved. The guest is told. */
export type Obstacle =
  | 'noOrdering'
  | 'orderingUnavailable'
  | 'pricingFailed'
  | 'amountChanged'
  | 'balanceChanged'
  | 'offerGone'
  | 'noMethod';

export class ObstacleError extends Error {
  readonly obstacle: Obstacle;

  constructor(obstacle: Obstacle) {
    super(`No order was sent: ${obstacle}`);
    this.obstacle = obstacle;
  }
}

const sumOfDiscounts = ({ cart }: ServerOrder) =>
  (cart.discounts ?? []).reduce((sum, { value }) => sum + value, 0);

/** What is another when an order that was refused has been priced again. */
export function findPriceChange(seen: SeenOrder, now: ServerOrder | undefined): Obstacle | undefined {
  if (!now || now.cart.totalCents === seen.total) return undefined;
  return sumOfDiscounts(now) < sumOfDiscounts(seen.serverOrder) ? 'offerGone' : 'amountChanged';
}

type Enter = Attempt['enter'];

const NO_CHASE_PROFILE = 'VQ Direct Pay: The user try to commit order with a CC without chaseProfileId';

const reloadMethodId = ({ selectedReloadPaymentMethod: method }: Checkout) =>
  method?.accountIdentifier || method?.fdAccountId || '';

const sourcesOf = (checkout: Checkout): PayloadSources => ({
  ...checkout,
  isReloadPaidByWallet: checkout.reloadAmount > 0 && isPhoneWallet(reloadMethodId(checkout)),
});

/** Returns the balance after the reload, or undefined if that failed. */
async function maybeReloadGiftCard(
  checkout: Checkout,
  balance: number,
  enter: Enter,
  walletData?: WalletData,
) {
  if (checkout.reloadAmount <= 0 || !checkout.selectedReloadPaymentMethod) return balance;
  enter('reloading');
  const payerId = reloadMethodId(checkout);
  return checkout.reloadPrepaidCard({
    countryCode: checkout.countryCode,
    fundValue: checkout.reloadAmount,
    prepaidBalance: balance,
    prepaidFdAccountId: getMethodId(checkout.checkoutPaymentMethod),
    ...(isApplePay(payerId) && { applePayDetails: walletData as ApplePayDetails }),
    ...(isGooglePay(payerId) && { googlePayDetails: walletData }),
    ...(!isPhoneWallet(payerId) && { fdAccountId: payerId }),
  });
}

async function reloadGiftCardAndCheckout(seen: Checkout, enter: Enter): Promise<Obstacle | undefined> {
  // The balance on the screen may be from before a reload whose order then failed.
  const balance = await seen.readKelmCardBalance(seen.total);
  const { serverOrder, total, defaultReloadAmt } = seen;
  const reloadAmount = calculateReloadAmount({
    totalCents: total,
    currentPrepaidBalance: balance,
    defaultReloadAmt,
  });
  if (!seen.isStillWanted()) return undefined;
  if (reloadAmount > 0 && reloadAmount !== seen.reloadAmount) return 'balanceChanged';
  const checkout = { ...seen, reloadAmount };
  const sources = sourcesOf(checkout);

  let walletData: WalletData | undefined;
  if (sources.isReloadPaidByWallet) {
    enter('sheetOpen');
    walletData = await checkout.openWalletSheet({
      walletId: reloadMethodId(checkout),
      transactionType: TransactionType.PREPAID,
      total: reloadAmount,
      serverOrder,
    });
    if (!walletData) return undefined;
  }
  try {
    const newBalance = await maybeReloadGiftCard(checkout, balance, enter, walletData);
    if (newBalance === undefined) return undefined;
    await checkout.commitOrder(await buildCommitOrderPayload(newBalance, sources));
    return undefined;
  } catch (error) {
    defaultLogger.error(`Error reloading giftcard: ${error}`);
    throw error;
  }
}

/** Nothing when the guest has closed the wallet's sheet. */
async function buildDirectPayload(checkout: Checkout, enter: Enter) {
  const { typedCard, checkoutPaymentMethodId: walletId, total, serverOrder } = checkout;
  const sources = sourcesOf(checkout);
  if (typedCard) return buildNewCardPayload(sources, typedCard);
  if (isPhoneWallet(walletId)) {
    enter('sheetOpen');
    const request = { walletId, transactionType: TransactionType.PAYMENT, total, serverOrder };
    const walletData = await checkout.openWalletSheet(request);
    return walletData && buildWalletPayload(sources, walletData);
  }
  return buildDirectPayPayload(sources);
}

async function reloadGiftCardOrUseDirectCheckout(
  checkout: Checkout,
  enter: Enter,
): Promise<Obstacle | undefined> {
  if (checkout.checkoutPaymentMethod?.prepaid) return reloadGiftCardAndCheckout(checkout, enter);
  if (checkout.checkoutPaymentMethod?.cash) {
    checkout.keepForPickup(checkout.serverOrder);
    return undefined;
  }
  // The chosen card is gone, or has to be stored anew. No other one pays in its place.
  const { typedCard, checkoutPaymentMethodId: id, checkoutPaymentMethod: method } = checkout;
  if (!typedCard && !isPhoneWallet(id) && !method?.chaseProfileId) {
    if (method) defaultLogger.error(NO_CHASE_PROFILE);
    return 'noMethod';
  }
  const payload = await buildDirectPayload(checkout, enter);
  if (payload && checkout.isStillWanted()) await checkout.commitOrder(payload);
  return undefined;
}

/** From the tap to the commit. Nothing is ever charged but the amounts that the guest saw. */
export async function placeOrder(checkout: Checkout, enter: Enter): Promise<Obstacle | undefined> {
  const takesOrders = await checkout.isRestaurantAvailable();
  if (!takesOrders) return takesOrders === undefined ? 'orderingUnavailable' : 'noOrdering';
  let serverOrder: ServerOrder | undefined = checkout.serverOrder;
  if (checkout.priceAgain && checkout.isStillWanted()) {
    enter('pricing');
    serverOrder = await checkout.priceAgain();
  }
  if (!checkout.isStillWanted()) return undefined;
  if (!serverOrder) return 'pricingFailed';
  if (serverOrder.cart.totalCents !== checkout.total) return 'amountChanged';
  if (!(await checkout.mayPayFor(serverOrder.orxOrderId)) || !checkout.isStillWanted()) return undefined;
  if (checkout.payThroughCollector) return checkout.payThroughCollector(serverOrder);
  return reloadGiftCardOrUseDirectCheckout({ ...checkout, serverOrder }, enter);
}
