import { createContext, useContext } from 'react';
import noop from '@/core/utils/noop';
import type { FeatureIds } from './model/featureIds';

/** The ids of the content system's feature documents, each absent while unknown. */
export interface FeaturesContextValue extends FeatureIds {
  featureIdsLoading: boolean;
  refetchFeatures: () => void;
}

export const FeaturesContext = createContext<FeaturesContextValue>({
  featureIdsLoading: true,
  refetchFeatures: noop,
});

export const useFeaturesContext = () => useContext(FeaturesContext);
