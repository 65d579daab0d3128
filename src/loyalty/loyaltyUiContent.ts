/*
 * Fetches loyalty screen content by document ids that the features context supplies. The hooks
 * follow one pattern: the id goes into the query's variables, an empty id skips the query, and the
 * answer is narrowed to the part the caller uses.
 */
import {
  useFeatureLoyaltySurpriseModalQuery,
  useFeatureLoyaltyUiNoRewardQuery,
} from '@/api/content/generated/loyalty.hooks';
import { useFeatureLoyaltyClaimPointsContentQuery } from '@/api/content/generated/loyaltyCard.hooks';
import { useFeaturesContext } from '@/content/featuresContext';

// Each waits for its document's id, and counts as loading until then.

export function useFeaturesLoyaltyNoReward() {
  const { featureLoyaltyUIId = '', featureIdsLoading } = useFeaturesContext();
  const { data, loading } = useFeatureLoyaltyUiNoRewardQuery({
    variables: { featureLoyaltyUIId },
    skip: !featureLoyaltyUIId,
  });
  // If the ids have loaded without this one, the query stays skipped and `data` stays undefined,
  // so a caller must handle missing content even after loading ends.
  return { data: data?.LoyaltyUI?.noRewardPoints, loading: featureIdsLoading || loading };
}

export function useFeatureSurpriseModalContent() {
  const { featureLoyaltyUIId = '', featureIdsLoading } = useFeaturesContext();
  const { data, loading } = useFeatureLoyaltySurpriseModalQuery({
    variables: { featureLoyaltyUIId },
    skip: !featureLoyaltyUIId,
  });
  return { data: data?.LoyaltyUI, loading: featureIdsLoading || loading };
}

export function useLoyaltyClaimPoints() {
  const { featureClaimPointsUIId = '', featureIdsLoading } = useFeaturesContext();
  const { data, loading } = useFeatureLoyaltyClaimPointsContentQuery({
    variables: { featureClaimPointsUIId },
    skip: !featureClaimPointsUIId,
  });
  return { data: data?.ClaimPointsUI, loading: featureIdsLoading || loading };
}
