import { OfferRedemptionType } from '@/api/gateway/enums';
import type { ContentImage } from '@/ui/picture/imageAsset';
import type { LocaleBlocks, LocaleText } from './blocks';
import type { EngineMetadata, EngineOffer } from './engineRecords';
import type { OfferRule } from './offers/offerRules';

// An incentive is an offer or a reward as the content system describes it.

export const IncentiveSource = { SUPPORT: 'SUPPORT', PROMOTION_CODE: 'PROMOTION_CODE' } as const;
export const UserCardFormat = { Digital: 'digital' } as const;
export const UserCardType = { AccumulateRedemptions: 'AccumulateRedemptions' } as const;

export type LocaleImages = {
  locale?: {
    app?: ContentImage | null;
    kiosk?: ContentImage | null;
    imageDescription?: string | null;
  } | null;
} | null;

/** What an incentive gives: a menu object, a discount or a swap, told by `_type`. */
export interface IncentiveBenefit {
  __typename?: string;
  _id?: string | null;
  _type?: string | null;
  /** Of a discount: "amount" (dollars) or "percentage". */
  discountType?: string | null;
  discountValue?: number | null;
}

interface IncentiveDocument {
  __typename?: string;
  _id: string;
  _type?: string | null;
  loyaltyEngineId?: string | null;
  backgroundImage?: ContentImage | null;
  description?: LocaleBlocks;
  moreInfo?: LocaleBlocks;
  incentives?: IncentiveBenefit[] | null;
  vendorConfigs?: Record<string, unknown> | null;
  daypart?: string[] | null;
}

/** A systemwide or a config offer. */
export interface LoyaltyOffer extends IncentiveDocument {
  name?: LocaleBlocks;
  localizedImage?: LocaleImages;
  isStackable?: boolean | null;
  redemptionType?: string | null;
  shortCode?: string | null;
  /** Cents. */
  offerPrice?: number | null;
  offerServiceMode?: string | null;
  ruleSet?: OfferRule[] | null;
  metadata?: EngineMetadata | null;
}

/** An offer of the older model, which gives one `option`. */
export interface LegacyOffer extends LoyaltyOffer {
  option?: IncentiveBenefit | null;
}

export interface Reward extends IncentiveDocument {
  name?: LocaleText;
  image?: { locale?: ContentImage | null } | null;
  imageDescription?: LocaleText;
  incentiveNotInMenu?: boolean | null;
}

export type Incentive = LoyaltyOffer | LegacyOffer | Reward;

type Typed = { __typename?: string | null; _type?: string | null };

export const isLoyaltyOffer = (
  value: Typed | null | undefined,
): value is LoyaltyOffer & { __typename: string } =>
  value?.__typename === 'SystemwideOffer' || value?.__typename === 'ConfigOffer';

export const isLegacyOffer = (value: Typed | null | undefined): value is LegacyOffer & { _type: 'offer' } =>
  value?._type === 'offer';

export const isReward = (value: Typed): value is Reward & { __typename: 'Reward' | 'ConfigReward' } =>
  value.__typename === 'Reward' || value.__typename === 'ConfigReward';

export const isSurpriseOffer = (value: object) =>
  'redemptionType' in value && value.redemptionType === OfferRedemptionType.SURPRISE;

export const givesProduct = (offer: LoyaltyOffer, productIds: readonly string[]) =>
  Boolean(offer.incentives?.some(({ _id }) => _id && productIds.includes(_id)));

export const isValidOfferIncentive = (value: { _id?: string | null } | null | undefined) =>
  Boolean(value?._id);

/** Keeps the documents of offers that the guest holds, and takes `isStackable` from the loyalty engine. */
export const keepHeldOffers = (documents: readonly LoyaltyOffer[], held: readonly EngineOffer[]) =>
  documents.flatMap((offer) => {
    const engineOffer = held.find(({ id }) => id === offer.loyaltyEngineId);
    return engineOffer ? { ...offer, isStackable: engineOffer.isStackable ?? false } : [];
  });
