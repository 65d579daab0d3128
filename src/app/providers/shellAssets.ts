import type { BundledAssets } from '../start-up/useAppBlockerInit';

/** Pictures that the app brings along in place of the content system's. */
export const shellAssets: BundledAssets = {};
