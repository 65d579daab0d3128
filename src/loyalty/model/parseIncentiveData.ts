/*
 * Brings rewards and offers into one shape. Shared fields are filled first, then isReward decides
 * which of two functions supplies the rest.
 */
import { blockContentToPlainText } from './blockContent';
import { toBlocks } from './blocks';
import { type Incentive, isReward, type LoyaltyOffer, type Reward } from './incentives';

/**
 * Has the same keys as describeOffer, with undefined where a reward has no such value; a key added
 * to one belongs in the other.
 */
const describeReward = (reward: Reward) => ({
  name: reward.name?.locale ?? '',
  image: reward.image?.locale ?? undefined,
  imageDescription: reward.imageDescription?.locale ?? '',
  isOffer: false,
  offerServiceMode: undefined,
  metadata: undefined,
});

/**
 * An offer's name is block content and is flattened to plain text, and its image is the app's
 * variant.
 */
const describeOffer = (offer: LoyaltyOffer) => ({
  name: blockContentToPlainText(offer.name?.localeRaw),
  image: offer.localizedImage?.locale?.app ?? undefined,
  imageDescription: '',
  isOffer: true,
  offerServiceMode: offer.offerServiceMode ?? '',
  metadata: offer.metadata,
});

/** A reward or an offer in the one form in which screens show both. */
export const parseIncentiveData = (incentive: Incentive) => ({
  id: incentive._id,
  loyaltyEngineId: incentive.loyaltyEngineId ?? '',
  backgroundImage: incentive.backgroundImage,
  description: toBlocks(incentive.description?.localeRaw),
  moreInfo: toBlocks(incentive.moreInfo?.localeRaw),
  ...(isReward(incentive) ? describeReward(incentive) : describeOffer(incentive as LoyaltyOffer)),
});
