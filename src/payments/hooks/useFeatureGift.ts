import { useFeatureGiftQuery } from '@/api/content/generated/features.hooks';
import { useFeaturesContext } from '@/menu/featuresContext';

/** What the editors have written for sending a gift. */
export function useFeatureGift() {
  const { featureGiftId, featureIdsLoading, refetchFeatures } = useFeaturesContext();
  const { data, loading, refetch } = useFeatureGiftQuery({
    variables: { featureGiftId: featureGiftId ?? '' },
    skip: !featureGiftId,
  });
  return {
    featureGift: data?.FeatureGift ?? undefined,
    featureGiftLoading: featureIdsLoading || loading,
    refetchFeatureGift: () => (featureGiftId ? refetch() : refetchFeatures()),
  };
}
