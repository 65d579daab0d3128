/*
 * Loads the disclaimers record whose id comes from the features context, and joins both waits into
 * one loading flag.
 */
import { useFeatureDisclaimersQuery } from '@/api/content/generated/features.hooks';
import { useFeaturesContext } from './featuresContext';

/** The small print that many screens share. */
export function useFeatureDisclaimers() {
  const { featureDisclaimersId = '', featureIdsLoading } = useFeaturesContext();
  const { data, loading } = useFeatureDisclaimersQuery({
    variables: { featureDisclaimersId },
    skip: !featureDisclaimersId,
  });
  // A skipped query reports no loading, so the wait for the id is counted separately.
  return {
    featureDisclaimers: data?.FeatureDisclaimers ?? undefined,
    featureDisclaimerLoading: featureIdsLoading || loading,
  };
}
