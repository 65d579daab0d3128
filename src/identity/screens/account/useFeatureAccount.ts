import { useFeatureAccountQuery } from '@/api/content/generated/account.hooks';
import { useFeaturesContext } from '@/content/featuresContext';
import noop from '@/core/utils/noop';

/** What the editors ask guests about e-mails and notifications. */
export function useFeatureAccount() {
  const { featureAccountId = '', featureIdsLoading, refetchFeatures } = useFeaturesContext();
  const { data, loading, refetch } = useFeatureAccountQuery({
    variables: { featureAccountId },
    skip: !featureAccountId,
  });
  return {
    featureAccountLoading: featureIdsLoading || loading,
    featureAccountData: data?.FeatureAccount ?? null,
    // After another failure `featureAccountData` stays null.
    retryFeatureAccount: () => (featureAccountId ? void refetch().catch(noop) : refetchFeatures()),
  };
}
