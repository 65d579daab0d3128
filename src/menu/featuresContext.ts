import { createContext, useContext } from 'react';

/** The ids of the content system's feature documents, each absent while unknown. */
export interface FeaturesContextValue {
  featureAccountFormId?: string;
  featureIdsLoading: boolean;
}

export const FeaturesContext = createContext<FeaturesContextValue>({ featureIdsLoading: false });

export const useFeaturesContext = () => useContext(FeaturesContext);
