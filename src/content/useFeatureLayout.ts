import { useFeatureLayoutQuery } from '@/api/content/generated/features.hooks';
import { useFeaturesContext } from './featuresContext';

/** The pictures that the editors have chosen for various screens. */
export function useFeatureLayout() {
  const { featureLayoutId = '', featureIdsLoading } = useFeaturesContext();
  const { data, loading } = useFeatureLayoutQuery({ variables: { featureLayoutId }, skip: !featureLayoutId });
  return { featureLayout: data?.FeatureLayout ?? null, featureLayoutLoading: featureIdsLoading || loading };
}
