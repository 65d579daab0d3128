/*
 * Wraps the two requests of phone verification, sending a code and checking it. They are linked by
 * a session id, which is made for the send, stored, and later handed back by the caller with the
 * typed code.
 */
import { randomUUID } from 'expo-crypto';
import {
  useSendPhoneVerificationMutation,
  useVerifyPhoneNumberMutation,
} from '@/api/main/generated/verification.hooks';
import { platform, welcomeEmailDomain } from '@/core/config/environment';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { storeOtpCredentials } from '../../../otpCredentials';

const describeApp = () => ({ platform: platform(), stage: welcomeEmailDomain() });

/**
 * Logs without swallowing: callers need the original error to read its status code and choose a
 * message.
 */
const logAndPassOn = (message: string) => (error: unknown) => {
  defaultLogger.error({ message, error });
  throw error;
};

/** Has a code texted to the guest. After a refusal, the code that came before is still good. */
export function useUserSendPhoneVerification() {
  const [send, { loading }] = useSendPhoneVerificationMutation();
  const phoneVerification = async () => {
    const sessionId = randomUUID();
    await send({ variables: { input: { ...describeApp(), sessionId } } }).catch(
      logAndPassOn('Failed to send phone verification'),
    );
    // Reached only if the send succeeded. Storing the id any earlier would, after a refusal,
    // replace the one that belongs to the previous code.
    storeOtpCredentials({ sessionId });
  };
  return { loading, phoneVerification };
}

export function useUserPhoneVerification() {
  const [verify, { loading }] = useVerifyPhoneNumberMutation();
  const verifyPhone = async (typed: { sessionId: string; code: string }) => {
    await verify({ variables: { input: { ...typed, ...describeApp() } } }).catch(
      logAndPassOn('Failed to verify phone number'),
    );
  };
  return { loading, verifyPhone };
}
