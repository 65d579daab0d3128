import { useRef } from 'react';
import { useResendVerificationEmailMutation } from '@/api/main/generated/verification.hooks';
import { platform, welcomeEmailDomain } from '@/core/config/environment';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useAuthContext } from './authContext';

/** True while the signed-in guest's e-mail address isn't confirmed, unless that is let through. */
export function useUserHasToVerify(skip = false) {
  const { user } = useAuthContext();
  return !skip && user?.details?.emailVerified === false;
}

/** Sends the signed-in guest another verification e-mail. The promise fails when none was sent. */
export function useUserVerification() {
  const [resend, { loading }] = useResendVerificationEmailMutation();
  const running = useRef<Promise<void>>(undefined);
  const send = async () => {
    try {
      await resend({ variables: { input: { stage: welcomeEmailDomain(), platform: platform() } } });
    } catch (error) {
      defaultLogger.error({ message: 'Failed to resend verification link', error });
      throw error;
    }
  };
  // A double tap gets one e-mail, and one answer.
  const sendVerificationEmail = () => {
    const sending = running.current ?? send();
    running.current = sending;
    return sending.finally(() => {
      running.current = undefined;
    });
  };
  return { sendVerificationEmail, loading };
}
