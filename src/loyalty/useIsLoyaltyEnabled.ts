/*
 * Loyalty counts as enabled only when its flag is exactly true.
 */
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';

export const useIsLoyaltyEnabled = () => useFlag(LaunchDarklyFlag.ENABLE_LOYALTY) === true;
