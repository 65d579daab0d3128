import type {
  LoyaltyBenefitType,
  LoyaltyOfferType,
  LoyaltyRewardType,
  LoyaltySecondaryIdentifierType,
  OfferRedemptionType,
} from '@/api/gateway/enums';
import type { EvaluationResult } from './appliedIncentives';

// What the loyalty engine knows of a guest, an offer and a reward. Their texts and pictures are the content system's.

export type EngineMetadata = { key: string; value?: string | null }[];

export interface LoyaltyUser {
  id: string;
  points: number;
  name?: string | null;
  /** The time from which the guest may redeem the next offer. */
  offerRedemptionAvailability?: { availableAfter?: string | null } | null;
  secondaryIdentifiers?: { identifier: string; identifierType: LoyaltySecondaryIdentifierType }[] | null;
}

export interface OfferBenefit {
  type: LoyaltyBenefitType;
  /** The content system's id of what the offer gives. */
  reference?: string | null;
  value?: { type?: string | null; from: string; to: string } | null;
}

export interface EngineOffer {
  id: string;
  isStackable?: boolean | null;
  type?: LoyaltyOfferType | null;
  redemptionType?: OfferRedemptionType | null;
  sanityId?: string | null;
  configId?: string | null;
  templateId?: string | null;
  benefits?: OfferBenefit[] | null;
  errors?: EvaluationResult[] | null;
  metadata?: EngineMetadata | null;
}

export interface EngineReward {
  __typename?: string;
  id: string;
  rewardBenefitId: string;
  pointCost: number;
  sanityId?: string | null;
  name?: string | null;
  type?: LoyaltyRewardType | null;
  locked?: boolean | null;
  limitPerOrder?: number | null;
  redemptionPercentage?: number | null;
  remainingPointsNeededForRedemption?: number | null;
}
