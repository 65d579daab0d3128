import { LoyaltyOstType } from '@/api/gateway/enums';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLoyaltyUser } from '@/loyalty/useLoyaltyUser';

/** Whether the counter knows the guest by their loyalty id instead of a one-time code. */
export function useStaticIdentifier() {
  const isStaticIdentifierEnabled = Boolean(useFlag(LaunchDarklyFlag.ENABLE_STATIC_IN_STORE_IDENTIFICATION));
  const { loyaltyUser } = useLoyaltyUser();
  return {
    isStaticIdentifierEnabled,
    staticIdentifier: isStaticIdentifierEnabled ? loyaltyUser?.id : undefined,
    ostType: isStaticIdentifierEnabled ? LoyaltyOstType.LOYALTY_ID : LoyaltyOstType.OTP,
  };
}
