/*
 * Turns cart lines and applied offers into the loyalty engine's forms, renaming `_id` to
 * `sanityId` and `cartId` to `lineId` on the way. `parseEntry` builds a tree of entries, which
 * `flattenEntriesToMap` can fold into a lookup of content ids. The inputs are left unchanged.
 */
import { PromotionType } from '@/api/gateway/enums';
import type {
  AppliedLoyaltyRewards,
  AppliedOffer,
  EvaluationResult,
  OfferFeedbackMap,
} from './appliedIncentives';

export interface EngineCartEntry {
  sanityId: string;
  lineId: string;
  price: number;
  quantity: number;
  children?: EngineCartEntry[];
}

export interface AppliedIncentive {
  id: string;
  lineId?: string;
  type: PromotionType;
  swap?: { to: string; from: string; lineId: string; type?: string | null };
}

interface Line {
  _id: string;
  cartId: string;
  price?: number;
  quantity?: number;
  children?: readonly Line[];
}

/** For `reduce` over cart lines. What is fully paid with points counts for no offer, and is left out. */
export const parseEntry =
  (appliedRewards: AppliedLoyaltyRewards) =>
  (entries: EngineCartEntry[], line: Line): EngineCartEntry[] => {
    const { _id, cartId, price = 0, quantity = 1, children = [] } = line;
    // With quantity 2, a reward applied twice drops the line and its children, while one applied
    // once leaves it in at the full quantity of 2.
    if (appliedRewards[cartId]?.timesApplied === quantity) return entries;
    // Children pass the same filter under their own cart ids. A line without children gets no
    // `children` key, because spreading `false` adds nothing.
    const inner = children.length > 0 && { children: children.reduce(parseEntry(appliedRewards), []) };
    return [...entries, { sanityId: _id, lineId: cartId, price, quantity, ...inner }];
  };

export function parseOffer({ id, cartId, swap }: AppliedOffer): AppliedIncentive | null {
  // `parseOffers` drops this null, so its result can be shorter than its input.
  if (!id) return null;
  return {
    id,
    lineId: cartId,
    type: PromotionType.OFFER,
    ...(swap && { swap: { to: swap.to, from: swap.from, lineId: swap.cartId, type: swap.swapType } }),
  };
}

export const parseOffers = (offers: readonly AppliedOffer[]) =>
  offers.flatMap((offer) => parseOffer(offer) ?? []);

/** For `reduce`: marks the content ids of an entry and of everything in it. */
export const flattenEntriesToMap = (
  ids: Record<string, true>,
  { sanityId, children = [] }: EngineCartEntry,
): Record<string, true> => children.reduce(flattenEntriesToMap, { ...ids, [sanityId]: true });

export const incentiveErrorsFilteredList = (
  feedback: OfferFeedbackMap,
  test: (result: EvaluationResult) => boolean,
) => Object.values(feedback).flat().filter(test);
