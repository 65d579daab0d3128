/*
 * Hands the given pictures to everything below it through AssetsContext, without changing or
 * loading them.
 */
import type { PropsWithChildren } from 'react';
import type { BundledAssets } from '../start-up/useAppBlockerInit';
import { AssetsContext } from './assetsContext';

export const AssetsProvider = ({
  children,
  sanityAssets,
}: PropsWithChildren<{ sanityAssets: BundledAssets }>) => (
  <AssetsContext value={sanityAssets}>{children}</AssetsContext>
);
