import { FeatureMenuAdaptableCardsDocument } from '@/api/content/generated/menuFeatures';
import { useLargeContent } from '@/api/content-system/useLargeContent';
import { RunningExperiments, useExperiments } from '@/core/experiments/experimentsContext';

export const AMC_VARIANT = {
  SINGLE: 'single',
  SINGLE_WITH_CTA: 'single-with-cta',
  CAROUSEL: 'carousel',
  CAROUSEL_WITH_CTA: 'carousel-with-cta',
  DISABLED: 'control',
} as const;

/** Undefined for a guest who isn't in the experiment. They see the carousel. */
export function useAdaptableMenuCardsVariant() {
  const { variant } = useExperiments();
  return Object.values(AMC_VARIANT).find((value) => variant(RunningExperiments.AdaptableMenuCards, value));
}

export const useEnableAdaptableMenuCards = () => useAdaptableMenuCardsVariant() !== AMC_VARIANT.DISABLED;

/**
 * Use this instead of `useFeatureMenuAdaptableCardsQuery`: the cards contain whole menu objects, for which the cache
 * is too slow.
 */
export function useAdaptableMenuCardsQuery(featureMenuId: string) {
  const isEnabled = useEnableAdaptableMenuCards();
  return useLargeContent(
    FeatureMenuAdaptableCardsDocument,
    featureMenuId && isEnabled ? { featureMenuId } : undefined,
  );
}
