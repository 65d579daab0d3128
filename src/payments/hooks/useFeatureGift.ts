/*
 * Fetches the gift feature once its id is known and narrows its gifts to those with an id and
 * points. The id comes from the features context, so loading covers both requests.
 */
import type { FeatureGiftQuery } from '@/api/content/generated/features';
import { useFeatureGiftQuery } from '@/api/content/generated/features.hooks';
import { useFeaturesContext } from '@/content/featuresContext';

type Feature = NonNullable<FeatureGiftQuery['FeatureGift']>;
type GiftRecord = NonNullable<Feature['gifts']>[number];
export type Gift = GiftRecord & { giftId: string; points: number };
export type GiftFeature = Omit<Feature, 'gifts'> & { gifts: readonly Gift[] };

/**
 * Points are compared with null because 0 is a valid number of points, while an id must not be
 * empty.
 */
const isComplete = (gift: GiftRecord): gift is Gift => Boolean(gift.giftId) && gift.points !== null;

/** Without a gift that can be sent there is nothing to show. */
export function toGiftFeature(feature: Feature | null | undefined): GiftFeature | undefined {
  const gifts = (feature?.gifts ?? []).filter(isComplete);
  return feature && gifts.length > 0 ? { ...feature, gifts } : undefined;
}

/** What the editors have written for sending a gift. */
export function useFeatureGift() {
  const { featureGiftId, featureIdsLoading, refetchFeatures } = useFeaturesContext();
  const { data, loading, refetch } = useFeatureGiftQuery({
    variables: { featureGiftId: featureGiftId ?? '' },
    skip: !featureGiftId,
  });
  return {
    featureGift: toGiftFeature(data?.FeatureGift),
    featureGiftLoading: featureIdsLoading || loading,
    // Without an id the query was skipped, so a retry has to fetch the feature ids first.
    refetchFeatureGift: () => (featureGiftId ? refetch() : refetchFeatures()),
  };
}
