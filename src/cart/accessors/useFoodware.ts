import { useFeatureFoodwareQuery } from '@/api/content/generated/menuFeatures.hooks';
import { useFeaturesContext } from '@/content/featuresContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';

/** A line of the cart, or, if it has a `lineId`, of an order from the servers. */
interface FoodwareLine {
  isExtra?: boolean | null;
  _id?: string | null;
  sanityId?: string | null;
  lineId?: string | null;
}

/** Cutlery, napkins and the like, which an order holds as extras. */
export default function useFoodware() {
  const isEnabled = Boolean(useFlag(LaunchDarklyFlag.ENABLE_FOODWARE_ITEMS));
  const { featureFoodwareId = '', featureIdsLoading } = useFeaturesContext();
  const { data, loading } = useFeatureFoodwareQuery({
    variables: { featureFoodwareId },
    skip: featureIdsLoading || !isEnabled,
  });
  const featureFoodware = data?.FeatureFoodware;

  const isFoodware = (line?: FoodwareLine | null) => {
    if (!isEnabled || !line?.isExtra) return false;
    const id = 'lineId' in line ? line.sanityId : line._id;
    return featureFoodware?.items?.some(({ _id }) => _id === id) ?? false;
  };
  return { isFoodware, featureFoodware, loading: isEnabled && (featureIdsLoading || loading) };
}
