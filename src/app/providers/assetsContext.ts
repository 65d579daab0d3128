/*
 * Shares pictures through context; without a provider, readers get an empty object.
 */
import { createContext, useContext } from 'react';
import type { BundledAssets } from '../start-up/useAppBlockerInit';

/** Named pictures by group. */
export const AssetsContext = createContext<BundledAssets>({});
export const useAssetsContext = () => useContext(AssetsContext);
