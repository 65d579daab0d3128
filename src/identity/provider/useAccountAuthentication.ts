/*
 * Carries out the ways into an account: by emailed link, by one-time code, and by signing up
 * first. Both sign-ins have two halves. The first asks the server to send something; the second
 * has it checked, answers the user pool's challenge with the result, and passes the session to
 * onSignedIn. For codes the halves share the stored credentials, so a code can be checked only
 * after one was sent. Signing up starts the first half by default, once the account exists.
 */
import { useApolloClient } from '@apollo/client/react';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { SignInPhases } from '@/core/analytics/eventVocabulary';
import { useAppDependencies } from '@/core/container/appContext';
import { announceToast } from '@/core/events/toastChannel';
import { LaunchDarklyFlag, useLDContext } from '@/core/flags/flagContext';
import { logFailure } from '@/core/logging/logFailure';
import { navigationRef, notePlace } from '@/core/navigation/navigationRef';
import { StorageKeys } from '@/core/storage/storageKeys';
import { identityStore } from '@/platform/storage/identityStore';
import type { AuthContextValue, IdentitySession, SignInRequest, SignUpRequest } from '../authContext';
import { OTPAuthDeliveryMethod } from '../model/otpDelivery';
import { SignInAfterSignUpError } from '../model/signInFailure';
import { getStoredOtpCredentials, storeOtpCredentials } from '../otpCredentials';
import { useOtpFeature } from '../useOtpFeature';
import { type Challenge, createAccountRequests } from './accountRequests';
import { showSignInTab } from './moveGuest';
import { normalizeString, validateLogin } from './poolAccount';

/** The code couldn't be checked, because there is no pending session for it. */
export class OtpValidationError extends Error {
  override name = 'OtpValidationError';
}

const messageOf = (failure: unknown) => (failure instanceof Error ? failure.message : String(failure));

/**
 * The last step of both ways in. The user name is stored on the side: nothing waits for it, and a
 * failure to store it is logged without stopping the sign-in.
 */
async function answerChallenge({ email, code, sessionId }: Challenge) {
  const session = await validateLogin({ username: email, code, sessionId });
  identityStore
    .setItem(StorageKeys.USER_AUTH_TOKEN, session.username)
    .catch(logFailure('The user name could not be kept', 'warn'));
  return session;
}

/** Every way into an account. `onSignedIn` gets the new session. */
export function useAccountAuthentication(onSignedIn: (session: IdentitySession) => Promise<void>) {
  const requests = createAccountRequests(useApolloClient());
  const { enableOtpFlagValue: deliveryMethod, jwtEmailEnabled } = useOtpFeature();
  const { attemptGetUpdatedLdFlag } = useLDContext();
  const { signInEvent, signUpEvent } = useMParticleContext();
  const { logger } = useAppDependencies();

  async function signIn({ navigateOnSuccess = true, navigateOnSuccessParams, ...address }: SignInRequest) {
    // Noted before anything is awaited, so that the later check can tell whether the guest has
    // moved on while the request ran.
    const isStillThere = notePlace();
    // A missing or blank email becomes undefined, so that isByLink is false and a code is sent
    // instead of a link.
    const email = normalizeString(address.email) || undefined;
    const isByLink = jwtEmailEnabled && email !== undefined;
    const report = { phase: SignInPhases.START, otpMethod: deliveryMethod };
    try {
      if (isByLink) await requests.sendLink(email);
      else storeOtpCredentials(await requests.sendCode({ email, phoneNumber: address.phoneNumber }));
    } catch (failure) {
      signInEvent({ ...report, success: false, message: messageOf(failure) });
      throw failure;
    }
    signInEvent({ ...report, success: true });
    if (isByLink) announceToast({ variant: 'success', messageId: 'signInLinkSent' });
    if (navigateOnSuccess && isStillThere())
      showSignInTab({ ...navigateOnSuccessParams, showOtpForm: !isByLink });
  }

  /** Asks for the flag's value for this very guest, which may differ from that of an unknown visitor. */
  const findDeliveryMethod = async (email: string, phoneNumber?: string) =>
    deliveryMethod !== OTPAuthDeliveryMethod.None
      ? deliveryMethod
      : (await attemptGetUpdatedLdFlag(LaunchDarklyFlag.ENABLE_ONE_TIME_PASSWORD, {
          email,
          custom: { phoneNumber },
        })) || deliveryMethod;

  async function signInByCode(otpCode: string) {
    const credentials = getStoredOtpCredentials();
    if (!credentials?.sessionId) throw new OtpValidationError('Missing sessionId');
    const challenge = await requests.checkCode(credentials, otpCode);
    // A code sent to a phone number may have no stored email, so the one that the server returns
    // with the challenge is used; the pool login takes the email as user name.
    const email = credentials.email || challenge.email;
    const otpMethod = await findDeliveryMethod(email, credentials.phoneNumber);
    return { session: await answerChallenge({ ...challenge, email }), otpMethod };
  }

  async function validateOtpCode({ otpCode }: { otpCode: string }) {
    const phase = SignInPhases.COMPLETE;
    const path = navigationRef.current?.getCurrentRoute()?.name ?? '';
    try {
      const { session, otpMethod } = await signInByCode(otpCode);
      logger.event('element_clicked', { element: 'button', element_name: 'sign_in', path }, ['analytics']);
      signInEvent({ phase, success: true, otpMethod });
      // Overwritten with nothing only once the challenge is answered; a code refused earlier
      // leaves the pending session in place for another try.
      storeOtpCredentials();
      await onSignedIn(session);
    } catch (failure) {
      signInEvent({ phase, success: false, message: messageOf(failure), otpMethod: deliveryMethod });
      throw failure;
    }
  }

  // Unlike a code, a link needs nothing stored on the phone: its user name and token are enough.
  const signInByLink: AuthContextValue['validateLogin'] = async ({ username, jwt }) => {
    await onSignedIn(await answerChallenge(await requests.checkLink(normalizeString(username), jwt)));
  };

  async function signUp(request: SignUpRequest, signInAfterwards?: () => Promise<void>) {
    const { email } = request;
    const isStillThere = notePlace();
    const account = await requests.createAccount(request);
    signUpEvent({ success: true });
    // The place is checked here, after the account was made: a guest who left meanwhile is still
    // sent the link or code, but isn't moved to the sign-in tab.
    const signInNow =
      signInAfterwards ??
      (() => signIn({ email, navigateOnSuccess: isStillThere(), navigateOnSuccessParams: { email } }));
    try {
      await signInNow();
    } catch (cause) {
      // The account exists by now, so the failure is wrapped to let getSignUpFailure report
      // SignInFailed. A failure of createAccount passes through unwrapped.
      throw new SignInAfterSignUpError(messageOf(cause), { cause });
    }
    return account;
  }

  return { signIn, validateOtpCode, validateLogin: signInByLink, signUp };
}
