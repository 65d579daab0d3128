/*
 * Turns the form's values into a request, signs the guest up and deals with the outcome.
 * `createAccount` stores the email, runs `send` and hands a failure to `explainFailure`, which
 * picks a dialog, a field error or a navigation. With automatic sign-in switched on, a successful
 * `send` leaves the token in `signUpJwt`, where it stays until the caller uses `forgetToken`.
 */
import type { FormikHelpers } from 'formik';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { SignInPhases } from '@/core/analytics/eventVocabulary';
import type { ErrorToShow } from '@/core/errors/errorModal';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useNavigation as usePathNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { useAuthContext } from '../../authContext';
import { getSignUpFailure, SignUpFailure } from '../../model/signUpFailure';
import type { SignUpFormValues } from '../../model/signUpForm';
import { type SignUpFields, toSignUpRequest } from '../../model/signUpRequest';

type Helpers = FormikHelpers<SignUpFormValues>;

interface CreateAccountOptions {
  fields: SignUpFields;
  showError: (error: ErrorToShow) => void;
  showExistingEmail: () => void;
}

/** Tells the guest why there is no account, or leads to the sign-in tab when there is one. */
function useExplainFailure({ showError, showExistingEmail }: Omit<CreateAccountOptions, 'fields'>) {
  const { formatMessage } = useIntl();
  const { navigate } = usePathNavigation();
  const canBeInvalid = useFlag(LaunchDarklyFlag.ENABLE_INVALID_EMAIL_DIALOG);

  return (error: unknown, email: string, { setFieldError }: Helpers) => {
    const failure = getSignUpFailure(error);
    // Marks the email field as well, so the reason stays at the field besides what the dialog
    // callbacks show.
    const markEmail = () => setFieldError('email', formatMessage({ id: 'accountWithEmailAlreadyExists' }));

    if (failure === SignUpFailure.DuplicateAccount) {
      const title = formatMessage({ id: 'duplicateAccounts' });
      showError({ error, title, message: formatMessage({ id: 'forterSignUpError' }) });
      markEmail();
    } else if (failure === SignUpFailure.ExistingEmail) {
      showExistingEmail();
      markEmail();
    } else if (failure === SignUpFailure.SignInFailed) {
      const errorMessage = formatMessage({ id: 'signUpSuccessSignInFail' });
      // Here the account exists and only the sign-in failed, so the message and the email travel
      // along in the navigation state.
      navigate(routes.signUp, { state: { errorMessage, email, activeRouteIsSignIn: true } });
    } else if (failure === SignUpFailure.InvalidEmail && canBeInvalid) {
      // With the flag off, an invalid email falls through to the general message below.
      const title = formatMessage({ id: 'invalidEmail' });
      showError({ error, title, message: formatMessage({ id: 'theEmailAddressIsInvalid' }) });
    } else {
      showError({ error, message: formatMessage({ id: 'signUpError' }) });
    }
  };
}

/** Sends the form. With automatic sign-in, the account's token is what signs the guest in. */
export function useCreateAccount({ fields, ...dialogs }: CreateAccountOptions) {
  const { region } = useLocale();
  const { signUp } = useAuthContext();
  const { autoSignInEvent } = useMParticleContext();
  const signsInByItself = useFlag(LaunchDarklyFlag.ENABLE_AUTO_SIGN_IN_ON_SIGN_UP);
  const explainFailure = useExplainFailure(dialogs);
  const [isLoading, setIsLoading] = useState(false);
  const [signUpJwt, setSignUpJwt] = useState<string>();

  async function send(values: SignUpFormValues) {
    const request = await toSignUpRequest(values, { fields, region });
    // With the flag on, `signUp` also gets a callback that does nothing, and the sign-in is left
    // to the token kept below.
    const { jwt } = await (signsInByItself ? signUp(request, async () => undefined) : signUp(request));
    // Without a token no start event is sent and `signUpJwt` stays as it was.
    if (!signsInByItself || !jwt) return;
    autoSignInEvent({ success: true, phase: SignInPhases.START });
    setSignUpJwt(jwt);
  }

  async function createAccount(values: SignUpFormValues, helpers: Helpers) {
    setIsLoading(true);
    // Stored before the request, so the email is kept even when the sign-up fails.
    WebLocalStorage.setItem(StorageKeys.LOGIN, values.email);
    // Catches errors from building the request as well as from sending it. The promise then
    // resolves, so the loading state below is cleared after a handled failure too.
    await send(values).catch((error) => {
      defaultLogger.warn({ error, message: 'The sign-up failed' });
      explainFailure(error, values.email.trim(), helpers);
    });
    setIsLoading(false);
  }

  return { createAccount, isLoading, signUpJwt, forgetToken: () => setSignUpJwt(undefined) };
}
