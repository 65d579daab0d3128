import { useFeatureNutritionQuery } from '@/api/content/generated/menuFeatures.hooks';
import { useFeaturesContext } from '@/content/featuresContext';
import { applyRounding } from '../model/nutrition/rounding';

/** How the editors lay nutrition out and round it. Until their rules are there, values stay as they are. */
export function useFeatureNutrition() {
  const { featureNutritionId = '', featureIdsLoading } = useFeaturesContext();
  const { data, loading } = useFeatureNutritionQuery({
    variables: { featureNutritionId },
    skip: !featureNutritionId,
  });
  const featureNutritionLoading = featureIdsLoading || loading;
  const tables = data?.FeatureNutrition?.nutritionTables;
  const roundingRules = featureNutritionLoading ? null : data?.FeatureNutrition?.roundingRules;
  return {
    nutritionTables: (tables ?? []).filter((table) => table !== null),
    featureNutritionLoading,
    roundNutritionValue: (value: number) => (roundingRules ? applyRounding({ value, roundingRules }) : value),
  };
}
