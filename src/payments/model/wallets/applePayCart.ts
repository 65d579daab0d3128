/*
 * Builds the request for a wallet sheet from two views of an order: the cart gives the items and
 * the chosen tip, the priced order the subtotal, tax, delivery fee and total. Lines are collected
 * as pairs of label and cents and split into two arrays at the end, which keeps a label and its
 * price at the same index. The total isn't summed from the lines but comes from getWalletTotal.
 */
import { getCountryAndCurrencyCodes, ISOs } from '@/core/locale/countryCodes';
import type { FormatMessage } from '@/core/locale/messageId';
import { centsToDollars } from '@/core/money/money';
import { capitalize } from '@/core/utils/general';

type Cents = number | null;

export interface OrderToPay {
  cartEntries?: readonly { quantity: number; name?: string | null; price?: Cents }[];
  tipAmount?: Cents;
}

export interface PricedOrder {
  cart?: { subTotalCents?: Cents; taxCents?: Cents; totalCents?: Cents } | null;
  delivery?: { feeCents?: Cents; feeDiscountCents?: Cents; tipCents?: Cents } | null;
}

export interface WalletRequest {
  countryCode: string;
  currencyCode: string;
  /** Cents. */
  total: number;
}

export interface ApplePayRequest extends WalletRequest {
  cartLabels?: string[];
  /** Dollars, in the order of the labels. */
  cartPrices?: number[];
}

/** What a wallet is asked for. The priced total may hold an earlier tip, which the chosen one replaces. */
export const getWalletTotal = ({ cart, delivery }: PricedOrder, tipAmount?: Cents) =>
  (cart?.totalCents ?? 0) - (delivery?.tipCents ?? 0) + (tipAmount ?? 0);

/** The sheet's lines for an order; nothing while the order or its prices are missing. */
export function getApplePayCartPayload(
  order: OrderToPay | undefined,
  serverOrder: PricedOrder | null | undefined,
  isoCountryCode: string | undefined,
  formatMessage: FormatMessage,
): ApplePayRequest | undefined {
  if (!order?.cartEntries || !serverOrder?.cart) return undefined;
  const { cart, delivery } = serverOrder;
  const taxes = formatMessage({ id: 'taxes' });
  // A missing price is kept as it is here and becomes 0 when the lines are turned into dollars.
  const lines: [label: string, cents: Cents | undefined][] = order.cartEntries.map((entry) => [
    `${entry.quantity} x ${entry.name}`,
    entry.price,
  ]);
  lines.push([formatMessage({ id: 'subtotal' }), cart.subTotalCents]);
  lines.push([capitalize(taxes), cart.taxCents]);
  // A fee that its discount cancels gets no line, nor does an order without delivery, where both
  // count as 0.
  if ((delivery?.feeCents ?? 0) !== (delivery?.feeDiscountCents ?? 0)) {
    lines.push([formatMessage({ id: 'deliveryFee' }), delivery?.feeCents]);
  }
  // A tip of 0 gets no line, yet an earlier tip still leaves the total.
  if (order.tipAmount) lines.push([formatMessage({ id: 'tip' }), order.tipAmount]);
  // If the priced total of 2500 holds a tip of 300 and the guest now chooses 500, the total is
  // 2500 - 300 + 500 = 2700 cents.
  return {
    ...getCountryAndCurrencyCodes(isoCountryCode || ISOs.USA),
    total: getWalletTotal(serverOrder, order.tipAmount),
    cartLabels: lines.map(([label]) => label),
    cartPrices: lines.map(([, cents]) => centsToDollars(cents ?? 0)),
  };
}
