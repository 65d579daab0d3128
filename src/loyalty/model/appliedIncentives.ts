import type { OfferType } from '@/api/main/enums';

/** A discount offer has no cart line of its own, and is applied under this id. */
export const DISCOUNT_OFFER_CART_ID = 'discount-offer';

interface OfferSwap {
  /** The cart line that was added. */
  cartId: string;
  /** The content system's ids of the removed and of the added item. */
  from: string;
  to: string;
  swapType?: string | null;
}

export interface AppliedOffer {
  /** The loyalty engine's id. */
  id?: string | null;
  /** The line that carries the offer. */
  cartId?: string;
  type?: OfferType;
  /** The content system's id. */
  cmsId?: string;
  isStackable?: boolean | null;
  isSurprise?: boolean;
  swap?: OfferSwap;
}

interface AppliedLoyaltyReward {
  rewardId: string;
  rewardBenefitId: string;
  /** How many units of the line the reward pays for. */
  timesApplied: number;
  sanityId?: string | null;
}

/** By the id of the cart line. */
export type AppliedLoyaltyRewards = Record<string, AppliedLoyaltyReward>;

/** An applied reward as the price request lists it. */
export type AppliedReward = Omit<AppliedLoyaltyReward, 'rewardBenefitId'> & { cartId: string };

/** Why an offer doesn't apply to the cart. */
export interface EvaluationResult {
  /** One of `IncentiveEvaluationErrorCodes`. */
  code: string;
  currentValue?: unknown;
  targetValue?: unknown;
  message?: string | null;
  ruleId?: string | null;
}

/** By the engine's offer id. An offer that applies has no key. */
export type OfferFeedbackMap = Record<string, EvaluationResult[]>;
