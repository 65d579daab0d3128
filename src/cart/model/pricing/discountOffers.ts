/*
 * Answers questions about offers and rewards in the cart: whether an offer is a discount, whether
 * it can be combined with others and whether a reward has reached its limit. Loyalty offers are
 * judged by their whole list of incentives and older ones by their single option, and one type
 * test serves both. The lookups built here find an offer by either of its ids.
 */
import type { AppliedOffer, AppliedReward } from '@/loyalty/model/appliedIncentives';
import {
  type IncentiveBenefit,
  isLoyaltyOffer,
  type LegacyOffer,
  type LoyaltyOffer,
} from '@/loyalty/model/incentives';
import { MenuObjectTypes } from '@/menu/model/menuObject';

type WithIncentives = Pick<LoyaltyOffer, 'incentives'>;

export const isOfferDiscount = (menuObject?: { _type?: string | null } | null) =>
  menuObject?._type === MenuObjectTypes.OFFER_DISCOUNT;

/**
 * One incentive of another type makes this false. A missing list gives false, whereas an empty one
 * gives true, since every holds for no elements.
 */
export const isDiscountLoyaltyOffer = (offer?: WithIncentives | null) =>
  offer?.incentives?.every(isOfferDiscount) ?? false;

export const isDiscountCBAOffer = (offer?: Pick<LegacyOffer, 'option'> | null) =>
  isOfferDiscount(offer?.option);

export const isDiscountOffer = (offer?: LegacyOffer | null) =>
  isLoyaltyOffer(offer) ? isDiscountLoyaltyOffer(offer) : isDiscountCBAOffer(offer);

/**
 * The flag counts on pickers and combos only, so an item that carries it is still no benefit.
 */
const isMarkedAsBenefit = (benefit: IncentiveBenefit & { isOfferBenefit?: boolean | null }) =>
  (benefit._type === MenuObjectTypes.PICKER || benefit._type === MenuObjectTypes.COMBO) &&
  Boolean(benefit.isOfferBenefit);

export const incentiveIsOfferBenefit = (offer?: WithIncentives | null) =>
  offer?.incentives?.every((benefit) => isOfferDiscount(benefit) || isMarkedAsBenefit(benefit)) ?? false;

export const isAppliedOfferSwap = (offer?: Pick<AppliedOffer, 'swap'> | null) => Boolean(offer?.swap);

/**
 * A swap doesn't stand in the way of other offers, and neither does an entry whose offer can't be
 * found. With nothing applied, any offer can be added.
 */
interface Stackable {
  isStackable?: boolean | null;
  swap?: unknown;
}

/**
 * Returns a function that tells whether an offer can be combined with those in a list. `findOffer` looks up the offer
 * of a list entry.
 */
export const getCanStackOfferCheck =
  <Entry>(findOffer: (entry: Entry) => Stackable | null | undefined) =>
  (offer: Pick<Stackable, 'isStackable'>, appliedEntries?: readonly Entry[] | null) =>
    Boolean(offer.isStackable) ||
    (appliedEntries ?? []).map(findOffer).every((applied) => !applied || applied.swap || applied.isStackable);

/**
 * Offers without the chosen id are left out, so they can't end up under a key such as "null". When
 * two share an id, the later one wins.
 */
const indexBy =
  (field: '_id' | 'loyaltyEngineId') =>
  <Offer extends { _id?: string | null; loyaltyEngineId?: string | null }>(
    offers?: readonly Offer[] | null,
  ): Record<string, Offer> =>
    Object.fromEntries((offers ?? []).filter((offer) => offer[field]).map((offer) => [offer[field], offer]));

export const getCmsOffersMapByLoyaltyId = indexBy('loyaltyEngineId');
export const getCmsOffersMapByCmsId = indexBy('_id');

export function findRewardInAppliedRewards(
  appliedRewards: readonly AppliedReward[] | null | undefined,
  rewardId: string,
  limitPerOrder?: number | null,
) {
  const appliedReward = appliedRewards?.find((reward) => reward.rewardId === rewardId);
  // A limit of null or 0 counts as no limit, so it is not met however often the reward was
  // applied.
  const limitPerOrderMet = Boolean(
    appliedReward && limitPerOrder && appliedReward.timesApplied >= limitPerOrder,
  );
  return { appliedReward, limitPerOrderMet };
}

/**
 * The search runs through the offers in their order and, within each, through its incentives, and
 * stops at the first discount.
 */
export const getAppliedLoyaltyOfferDiscount = (offers?: readonly WithIncentives[] | null) =>
  offers?.flatMap(({ incentives }) => incentives ?? []).find(isOfferDiscount);
