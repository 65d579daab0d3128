import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';

/** Whether the screens of the integration layer stand in for those of the main one. */
export const useIsNewPaymentsFrontend = () => Boolean(useFlag(LaunchDarklyFlag.ENABLE_NEW_PAYMENTS_FRONTEND));
