import { dollarsToCents } from '@/core/money/money';
import type { AppliedLoyaltyRewards } from '@/loyalty/model/appliedIncentives';
import type { IncentiveBenefit, LegacyOffer } from '@/loyalty/model/incentives';
import { DiscountTypes, OfferDiscountTypes } from '@/menu/model/menuObject';
import { priceForCartEntry } from '@/menu/model/pricing/prices';
import type { CartEntry } from '../cartEntry';
import type { ServerDelivery, ServerOrder } from '../order/serverOrder';
import { isOfferDiscount } from './discountOffers';

// Amounts are cents. Unit prices come from a division, so round them before they are shown or sent.

export interface OfferState {
  selectedOffer?: Pick<LegacyOffer, 'option'> | null;
  selectedOfferCartEntry?: CartEntry | null;
  selectedOfferPrice?: number | null;
}

export interface LoyaltyInputs {
  loyaltyEnabled?: boolean;
  appliedLoyaltyRewards?: AppliedLoyaltyRewards | null;
  appliedLoyaltyOfferDiscount?: IncentiveBenefit | null;
}

type ServerDiscounts = readonly { name?: string | null; value?: number | null }[] | null;

export const sumOfLines = (entries: readonly CartEntry[]) =>
  entries.reduce((sum, entry) => sum + priceForCartEntry(entry), 0);

/** The price of one unit of a line, without what was chosen in it. */
export const getIndividualItemPrice = ({ cartEntry }: { cartEntry: CartEntry }) =>
  (cartEntry.price ?? 0) / cartEntry.quantity;

export const getItemLoyaltyRewardDiscount = ({
  cartEntry,
  appliedLoyaltyRewards,
}: { cartEntry: CartEntry } & Pick<LoyaltyInputs, 'appliedLoyaltyRewards'>) =>
  getIndividualItemPrice({ cartEntry }) * (appliedLoyaltyRewards?.[cartEntry.cartId]?.timesApplied ?? 0);

export function getLoyaltyRewardsDiscount({
  cartEntries,
  loyaltyEnabled,
  appliedLoyaltyRewards,
}: { cartEntries: readonly CartEntry[] } & LoyaltyInputs) {
  if (!loyaltyEnabled) return 0;
  return cartEntries.reduce(
    (sum, cartEntry) => sum + getItemLoyaltyRewardDiscount({ cartEntry, appliedLoyaltyRewards }),
    0,
  );
}

export const getCartEntryBenefit = (
  entries: readonly CartEntry[] | null | undefined,
  isBenefit: (entry: CartEntry) => unknown,
  id?: string | null,
) => entries?.find((entry) => entry._id === id || isBenefit(entry));

export const getLoyaltyOfferDiscount = ({ loyaltyEnabled, appliedLoyaltyOfferDiscount }: LoyaltyInputs) =>
  loyaltyEnabled && isOfferDiscount(appliedLoyaltyOfferDiscount) ? appliedLoyaltyOfferDiscount : undefined;

/** A discount by an amount can take the total below zero. */
export function computeTotalWithOfferDiscount(amount: number, discount?: IncentiveBenefit | null) {
  const value = discount?.discountValue;
  if (!value) return amount;
  if (discount.discountType === OfferDiscountTypes.AMOUNT) return amount - dollarsToCents(Math.abs(value));
  if (discount.discountType !== OfferDiscountTypes.PERCENTAGE) return amount;
  return value >= 100 ? 0 : amount - Math.round((amount * value) / 100);
}

/** `entries` may contain the selected offer's line or not: it counts once in either case. */
export function computeCartTotal(offer: OfferState, entries: readonly CartEntry[], loyalty: LoyaltyInputs) {
  const { selectedOffer, selectedOfferCartEntry: offerLine, selectedOfferPrice } = offer;
  const isDiscount = isOfferDiscount(selectedOffer?.option);
  const cartEntries = entries.filter(({ cartId }) => cartId !== offerLine?.cartId);
  const offerLines =
    selectedOffer && offerLine && !isDiscount ? [{ ...offerLine, price: selectedOfferPrice ?? 0 }] : [];
  const goods = Math.max(sumOfLines([...cartEntries, ...offerLines]), 0);
  const subtotal = goods - getLoyaltyRewardsDiscount({ cartEntries, ...loyalty });
  const discount = isDiscount ? selectedOffer?.option : getLoyaltyOfferDiscount(loyalty);
  return computeTotalWithOfferDiscount(subtotal, discount);
}

export const computeTotalWithoutOffers = (entries: readonly CartEntry[], loyalty: LoyaltyInputs) =>
  computeCartTotal({}, entries, loyalty);

export const findRewardsDiscount = (discounts?: ServerDiscounts) =>
  discounts?.find(({ name }) => name === DiscountTypes.REWARDS_DISCOUNTS)?.value ?? undefined;

/** A sum of discounts that is smaller than the rewards doesn't contain them. */
export const withoutRewards = (discounts: number, rewards: number) =>
  discounts >= rewards ? discounts - rewards : discounts;

/** What offers have saved. The servers may list the sum of all discounts, with or without the single kinds. */
export function computeOtherDiscountAmount(discounts?: ServerDiscounts) {
  const sumOf = (isMeant: (name?: string | null) => boolean) =>
    (discounts ?? []).reduce((sum, { name, value }) => sum + (isMeant(name) ? (value ?? 0) : 0), 0);
  const { ALL_DISCOUNTS, REWARDS_DISCOUNTS } = DiscountTypes;
  const ofRewards = sumOf((name) => name === REWARDS_DISCOUNTS);
  const ofAll = sumOf((name) => name === ALL_DISCOUNTS);
  return ofAll ? withoutRewards(ofAll, ofRewards) : sumOf((name) => name !== REWARDS_DISCOUNTS);
}

/**
 * Whether the prices of the lines make up the server's subtotal. An offer is either in its line's price or among the
 * discounts.
 */
export function makesUpSubtotal(
  entries: readonly CartEntry[],
  { subTotalCents, discounts }: Pick<ServerOrder['cart'], 'subTotalCents' | 'discounts'>,
) {
  const goods = Math.round(sumOfLines(entries.filter(({ isDonation }) => !isDonation)));
  const saved = computeOtherDiscountAmount(discounts) + (findRewardsDiscount(discounts) ?? 0);
  return subTotalCents === goods || subTotalCents === goods - saved;
}

export type DeliveryFees = { [Fee in Extract<keyof ServerDelivery, `${string}Cents`>]?: number | null };

/**
 * `feeCents` is the sum of all delivery charges. This subtracts the discount and the charges that are shown in rows
 * of their own.
 */
export const netDeliveryFee = (fees: DeliveryFees) =>
  [
    fees.feeDiscountCents,
    fees.serviceFeeCents,
    fees.smallCartFeeCents,
    fees.geographicalFeeCents,
  ].reduce<number>((rest, part) => rest - (part ?? 0), fees.feeCents ?? 0);

export const computeDeliveryFee = (fees: DeliveryFees) => Math.max(netDeliveryFee(fees), 0);
