/*
 * Waits for a new account to be complete, asks the server to sign it in, then moves the guest on.
 * `isReady` starts the request, and a timer limits the wait before it. Both ways end in
 * `hasSucceeded`, and `useRedirect` acts on that state: success goes to the confirming screen with
 * the token, failure to the sign-in form with a message.
 */
import { useFormikContext } from 'formik';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { useSignInJwtMutation } from '@/api/main/generated/signIn.hooks';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { SignInPhases } from '@/core/analytics/eventVocabulary';
import { platform, welcomeEmailDomain } from '@/core/config/environment';
import { announceToast } from '@/core/events/toastChannel';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useNavigation as usePathNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useRedirect } from '@/core/navigation/useRedirect';
import { encodeBase64String } from '@/core/utils/encoding';
import { useTimeout } from '@/core/utils/useTimeout';
import type { SignUpFormValues } from '../../model/signUpForm';

interface AutoSigninProps {
  /**
   * The token that signs the new account in. Undefined before there is an account, and if automatic sign-in is off.
   */
  signUpJwt?: string;
  signUpCompleteData?: { signUpComplete: boolean };
  stopPolling: () => void;
  onFailure?: () => void;
}

/** After this long the guest signs in by hand. */
const PATIENCE_MS = 30_000;

/** Stands inside the sign-up form, draws nothing, and signs the guest in once the new account is set up. */
export function AutoSignin({ signUpJwt, signUpCompleteData, stopPolling, onFailure }: AutoSigninProps) {
  const email = useFormikContext<SignUpFormValues>().values.email.trim();
  const { formatMessage } = useIntl();
  const { logORXEvent, autoSignInEvent } = useMParticleContext();
  const { navigate } = usePathNavigation();
  const [askForSignIn] = useSignInJwtMutation();
  /** Undefined while it isn't known how this ends. */
  const [hasSucceeded, setHasSucceeded] = useState<boolean>();

  function finish() {
    // An empty address is taken to mean an account made with a phone number.
    const signUpType = email ? 'Email' : 'Phone Number';
    logORXEvent({ name: CustomEventNames.AUTO_SIGN_IN, type: EventTypes.Other, attributes: { signUpType } });
    autoSignInEvent({ success: true, phase: SignInPhases.COMPLETE });
    const state = { token: signUpJwt, user: encodeBase64String({ value: email }) };
    navigate(routes.confirmJwt, { state, popCurrent: true });
    announceToast({ variant: 'success', messageId: 'autoSignInSuccess' });
  }

  function showSignIn() {
    // In the sign-up form this is `forgetToken`. That form stays locked for as long as it holds a
    // token.
    onFailure?.();
    const errorMessage = formatMessage({ id: 'autoSignInFailed' });
    navigate(routes.signIn, { state: { errorMessage, email } });
  }

  useRedirect(hasSucceeded !== undefined, () => {
    // Cleared before moving on, so that one outcome gives one redirect. The check below still sees
    // the value from this render.
    setHasSucceeded(undefined);
    if (hasSucceeded) finish();
    else showSignIn();
  });

  const fail = (error: unknown) => {
    defaultLogger.warn({ error, message: 'A new account could not be signed in' });
    setHasSucceeded(false);
  };
  // Reads the address of the moment without being a dependency of the effect, so a change of
  // address can't send a second request.
  const signIn = useEffectEvent(() => {
    stopPolling();
    const input = { email, stage: welcomeEmailDomain(), platform: platform() };
    askForSignIn({ variables: { input } }).then(() => setHasSucceeded(true), fail);
  });
  const isReady = Boolean(signUpJwt && signUpCompleteData?.signUpComplete);
  useEffect(() => {
    if (isReady) signIn();
  }, [isReady]);

  const giveUp = () => {
    stopPolling();
    fail(new Error('The servers did not finish the new account in time'));
  };
  // True only between the token's arrival and the account's completion. The 30 seconds therefore
  // don't limit the sign-in request itself.
  const isWaiting = Boolean(signUpJwt) && !isReady;
  useTimeout(giveUp, isWaiting && PATIENCE_MS);

  return null;
}
