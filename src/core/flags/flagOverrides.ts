import type { FlagRecord } from './flagValues';

/** Only the web product takes flags from its address. */
export const getFeatureFlagOverridesFromQueryParameters = (): FlagRecord => ({});
