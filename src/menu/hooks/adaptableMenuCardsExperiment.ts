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

/** A guest in no variant gets the carousel. */
export function useAdaptableMenuCardsVariant() {
  const { variant } = useExperiments();
  return Object.values(AMC_VARIANT).find((value) => variant(RunningExperiments.AdaptableMenuCards, value));
}

export const useEnableAdaptableMenuCards = () => useAdaptableMenuCardsVariant() !== AMC_VARIANT.DISABLED;

/** The cards hold whole menu objects, so `useFeatureMenuAdaptableCardsQuery` and its cache would be too slow. */
export function useAdaptableMenuCardsQuery(featureMenuId: string) {
  const isEnabled = useEnableAdaptableMenuCards();
  return useLargeContent(
    FeatureMenuAdaptableCardsDocument,
    featureMenuId && isEnabled ? { featureMenuId } : undefined,
  );
}
