/*
 * Loads the sign-up screen's content by the id from the features context, skips the query while
 * there is no id, and reports loading for both steps as one flag.
 */
import { useFeatureAccountFormQuery } from '@/api/content/generated/account.hooks';
import { useFeaturesContext } from '@/content/featuresContext';

/** What the editors say about the sign-up screen. */
export function useFeatureAccountForm() {
  const { featureAccountFormId = '', featureIdsLoading } = useFeaturesContext();
  const { data, loading } = useFeatureAccountFormQuery({
    variables: { featureAccountFormId },
    skip: !featureAccountFormId,
  });
  return {
    featureAccountForm: data?.FeatureAccountForm ?? null,
    featureAccountFormLoading: featureIdsLoading || loading,
  };
}
