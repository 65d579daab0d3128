import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { isEmailOtpEnabled, isOtpEnabled, isSmsOtpEnabled, toDeliveryMethod } from './model/otpDelivery';

export function useOtpFeature() {
  const method = toDeliveryMethod(useFlag(LaunchDarklyFlag.ENABLE_ONE_TIME_PASSWORD));
  return {
    enableOtpFlagValue: method,
    /** Codes are off: the guest gets a sign-in link by e-mail. */
    jwtEmailEnabled: !isOtpEnabled(method),
    smsOtpEnabled: isSmsOtpEnabled(method),
    emailOtpEnabled: isEmailOtpEnabled(method),
  };
}
