import { useApolloClient } from '@apollo/client/react';
import type { IsoCountryCode } from '@/api/main/generated/schema';
import {
  CreateOtpDocument,
  SignInJwtDocument,
  SignUpDocument,
  ValidateOtpDocument,
  ValidateSignInLinkDocument,
} from '@/api/main/generated/signIn';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { SignInPhases } from '@/core/analytics/eventVocabulary';
import { platform, welcomeEmailDomain } from '@/core/config/environment';
import { useAppDependencies } from '@/core/container/appContext';
import { LaunchDarklyFlag, useLDContext } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { navigationRef } from '@/core/navigation/navigationRef';
import { StorageKeys } from '@/core/storage/storageKeys';
import { identityStore } from '@/platform/identityStore';
import { announceToast } from '@/ui/toastChannel';
import type { AuthContextValue, IdentitySession, SignInRequest, SignUpRequest } from '../authContext';
import { OTPAuthDeliveryMethod } from '../model/otpDelivery';
import { SignInAfterSignUpError } from '../model/signInFailure';
import { getStoredOtpCredentials, type OtpCredentials, storeOtpCredentials } from '../otpCredentials';
import { useOtpFeature } from '../useOtpFeature';
import { showSignInTab } from './moveGuest';
import { normalizeString, validateLogin } from './poolAccount';

/** A code that can't be checked. */
export class OtpValidationError extends Error {
  override name = 'OtpValidationError';
}

const messageOf = (failure: unknown) => (failure instanceof Error ? failure.message : String(failure));

/** Every way into an account. `onSignedIn` gets the new session. */
export function useAccountAuthentication(onSignedIn: (session: IdentitySession) => void) {
  const client = useApolloClient();
  const { enableOtpFlagValue: deliveryMethod, jwtEmailEnabled } = useOtpFeature();
  const { attemptGetUpdatedLdFlag } = useLDContext();
  const { signInEvent, signUpEvent } = useMParticleContext();
  const { logger } = useAppDependencies();

  const sender = () => ({ platform: platform(), stage: welcomeEmailDomain() });

  async function requestLink(email: string) {
    await client.mutate({ mutation: SignInJwtDocument, variables: { input: { email, ...sender() } } });
    announceToast({ variant: 'success', messageId: 'signInLinkSent' });
  }

  async function requestCode(address: Pick<OtpCredentials, 'email' | 'phoneNumber'>) {
    const variables = { input: { ...address, ...sender() } };
    const { data } = await client.mutate({ mutation: CreateOtpDocument, variables });
    storeOtpCredentials({ ...address, sessionId: data!.createOtp.sessionId });
  }

  async function signIn(request: SignInRequest) {
    const { phoneNumber, navigateOnSuccess = true, navigateOnSuccessParams } = request;
    const email = normalizeString(request.email) || undefined;
    const isByLink = jwtEmailEnabled && email !== undefined;
    try {
      await (isByLink ? requestLink(email) : requestCode({ email, phoneNumber }));
    } catch (failure) {
      const outcome = { success: false, message: messageOf(failure), otpMethod: deliveryMethod };
      signInEvent({ phase: SignInPhases.START, ...outcome });
      throw failure;
    }
    signInEvent({ phase: SignInPhases.START, success: true, otpMethod: deliveryMethod });
    if (navigateOnSuccess) showSignInTab({ ...navigateOnSuccessParams, showOtpForm: !isByLink });
  }

  /** Answers the pool's challenge, which the server has opened after its own check. */
  async function enter(challenge: { email: string; code: string; sessionId: string }) {
    const session = await validateLogin({ ...challenge, username: challenge.email });
    identityStore
      .setItem(StorageKeys.USER_AUTH_TOKEN, session.username)
      .catch((error) => defaultLogger.warn({ error, message: 'The user name could not be kept' }));
    return session;
  }

  const findDeliveryMethod = async (email: string, phoneNumber?: string) =>
    deliveryMethod !== OTPAuthDeliveryMethod.None
      ? deliveryMethod
      : (await attemptGetUpdatedLdFlag(LaunchDarklyFlag.ENABLE_ONE_TIME_PASSWORD, {
          email,
          custom: { phoneNumber },
        })) || deliveryMethod;

  async function exchangeCode(otpCode: string) {
    const { email, phoneNumber, sessionId } = getStoredOtpCredentials() ?? {};
    if (!sessionId) throw new OtpValidationError('Missing sessionId');
    const variables = { input: { email, phoneNumber, otpCode, sessionId } };
    const { data } = await client.mutate({ mutation: ValidateOtpDocument, variables });
    const { validateOtp } = data!;
    const challenge = { ...validateOtp, email: email || validateOtp.email };
    const otpMethod = await findDeliveryMethod(challenge.email, phoneNumber);
    return { session: await enter(challenge), otpMethod };
  }

  async function validateOtpCode({ otpCode }: { otpCode: string }) {
    const phase = SignInPhases.COMPLETE;
    try {
      const { session, otpMethod } = await exchangeCode(otpCode);
      const path = navigationRef.current?.getCurrentRoute()?.name ?? '';
      logger.event('element_clicked', { element: 'button', element_name: 'sign_in', path }, ['analytics']);
      signInEvent({ phase, success: true, otpMethod });
      onSignedIn(session);
    } catch (failure) {
      signInEvent({ phase, success: false, message: messageOf(failure), otpMethod: deliveryMethod });
      throw failure;
    }
  }

  const signInByLink: AuthContextValue['validateLogin'] = async ({ username, jwt }) => {
    const variables = { input: { email: normalizeString(username), jwt } };
    const { data } = await client.mutate({ mutation: ValidateSignInLinkDocument, variables });
    onSignedIn(await enter(data!.validateSignInLink));
  };

  async function createAccount(request: SignUpRequest) {
    const { email, name, country, phoneNumber, dob, zipcode, wantsPromotionalEmails } = request;
    const account = {
      email: email.trim(),
      name,
      country: country as IsoCountryCode,
      phoneNumber,
      dob,
      zipcode,
    };
    const variables = { input: { ...account, wantsPromotionalEmails, ...sender() } };
    const { data } = await client.mutate({ mutation: SignUpDocument, variables });
    return data!.signUp;
  }

  async function signUp(
    request: SignUpRequest,
    signInAfterwards = () =>
      signIn({ email: request.email, navigateOnSuccessParams: { email: request.email } }),
  ) {
    const account = await createAccount(request);
    signUpEvent({ success: true });
    try {
      await signInAfterwards();
    } catch (cause) {
      throw new SignInAfterSignUpError(messageOf(cause), { cause });
    }
    return account;
  }

  return { signIn, validateOtpCode, validateLogin: signInByLink, signUp };
}
