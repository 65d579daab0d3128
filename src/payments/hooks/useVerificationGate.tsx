import { useState } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { UserVerificationModal } from '@/identity/components/UserVerificationModal';
import { useUserHasToVerify } from '@/identity/userVerification';

/** Asks a guest whose e-mail address isn't verified to do that first. The caller draws `verificationDialog`. */
export function useVerificationGate() {
  const hasToVerify = useUserHasToVerify(useFlag(LaunchDarklyFlag.ENABLE_UNVERIFIED_SAVED_PAYMENTS));
  const [isAsking, setIsAsking] = useState(false);
  return {
    hasToVerify,
    askToVerify: () => setIsAsking(true),
    verificationDialog: isAsking && <UserVerificationModal showDialog onDismiss={() => setIsAsking(false)} />,
  };
}
