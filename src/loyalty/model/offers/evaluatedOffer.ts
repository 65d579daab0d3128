import type { CartOfferState } from '@/api/main/enums';
import type { LocaleBlocks, LocaleText } from '../blocks';
import type { LegacyOffer, LocaleImages } from '../incentives';

/** How an offer is presented. */
export const UIPattern = {
  STANDARD: 'Standard Offer',
  STEPPER: 'Locked Offer Progress Bar',
  LIST: 'Locked Offer List',
  PROMO: 'Promo Code Offer',
  CART_PROMO: 'Cart Promo Code',
  ERROR: 'Error Text',
} as const;
export type UIPattern = (typeof UIPattern)[keyof typeof UIPattern];

/** The result of one rule of an offer. */
export interface EvaluationFeedbackEntry {
  code?: string | null;
  /** The rule is satisfied. */
  condition?: boolean | null;
  message?: string | null;
  redeemableInSeconds?: number | null;
  redeemableForSeconds?: number | null;
  ruleSetType?: string | null;
  /** For a step of a challenge, the product category to buy from. */
  sanityId?: string | null;
}

export interface OfferVariable {
  key: string;
  type: string;
  value?: string | null;
}

/** One of the guest's offers, as the back end evaluates it. */
export interface CouponUserOffersFeedbackEntry {
  /** The content system's id. */
  couponId: string;
  tokenId?: string | null;
  /** The offer's document as JSON text. */
  offerDetails?: string | null;
  offerState?: CartOfferState | null;
  offerVariables?: OfferVariable[] | null;
  rank?: number | null;
  redemptionEligibility?: {
    isRedeemable?: boolean | null;
    isValid?: boolean | null;
    evaluationFeedback?: (EvaluationFeedbackEntry | null)[] | null;
    validationErrors?:
      | { code?: string | null; message?: string | null; ruleSetType?: string | null }[]
      | null;
  } | null;
}

/** By the offers' identities: see `getUniqIdForOffer`. */
export type OffersFeedback = Record<string, CouponUserOffersFeedbackEntry>;

export interface UpsellOption {
  _id: string;
  name: LocaleBlocks;
  description: LocaleBlocks;
  localizedImage: LocaleImages;
}

/** An offer in the guest's language, with its variables filled. */
export interface EvaluatedOffer extends LegacyOffer {
  tokenId?: string | null;
  isRedeemable?: boolean | null;
  rank?: number | null;
  uiPattern?: string | null;
  expiresOnDatetime?: Date | null;
  /** If set, the offer costs the store's price instead of `offerPrice`. */
  marketPrice?: unknown;
  offerTags?: { value?: string | null }[] | null;
  headerSuperText?: LocaleText;
  howToRedeem?: LocaleBlocks;
  offerCTA?: { actionText: LocaleText; route: string | null };
  lockedOffersPanel?: { completedChallengeHeader: LocaleBlocks; completedChallengeDescription: LocaleBlocks };
  promoCodePanel?: {
    promoCodeDescription: LocaleBlocks;
    promoCodeLabel: LocaleBlocks;
    promoCodeLink: string | null;
  };
  upsellOptions?: UpsellOption[];
  /** How many tokens the guest holds for it. */
  numberAvailable?: number;
}

export const LockedOfferType = {
  FREQUENCY: 'frequency',
  CROSS_SELL: 'crossSell',
  DAY_PART: 'dayPart',
  ERROR: 'error',
} as const;
export type LockedOfferType = (typeof LockedOfferType)[keyof typeof LockedOfferType];

/** A challenge, or the error that takes its place. */
export interface LockedOffer extends Partial<EvaluatedOffer> {
  hasError: boolean;
  offerState: CartOfferState | null;
  type: LockedOfferType;
  stepsCompleted: number;
  stepsTotal: number;
  steps: { sanityId?: string; isComplete: boolean }[];
  completedChallengeHeader?: LocaleBlocks;
  completedChallengeDescription?: LocaleBlocks;
  allGoalsCompleted: boolean;
  expiresOnDatetime: Date | null;
}
