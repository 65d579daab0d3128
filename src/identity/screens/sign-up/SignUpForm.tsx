/*
 * Ties the steps of sign-up together: starting values, validation, creating the account and
 * signing it in. A press runs `submit`, which either gets back the fields to mend or lets the form
 * go on to its next step or to `createAccount`. The resulting token locks the form and goes to
 * `AutoSignin`, which calls `forgetToken` if it can't sign the guest in.
 */
import { FormikProvider } from 'formik';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import WebSessionStorage, { SessionStorageKeys } from '@/core/storage/webSessionStorage';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { useScrollContext } from '@/ui/scroll/scrollContext';
import type { SignUpFormValues } from '../../model/signUpForm';
import { AuthActions } from './AuthActions';
import { AutoSignin } from './AutoSignin';
import { ExistingEmailDialog } from './ExistingEmailDialog';
import { SignUpContainer } from './fields/signUpParts';
import type { SignUpProps } from './SignUp';
import { SignUpFields } from './SignUpFields';
import { UpdateSessionStorage } from './UpdateSessionStorage';
import { useCreateAccount } from './useCreateAccount';
import { useSignUpCompletion } from './useSignUpCompletion';
import { useSignUpFields, useSignUpForm } from './useSignUpForm';
import { useTextFields } from './useTextFields';

interface SignUpFormProps extends Pick<SignUpProps, 'emitLoading' | 'authCampaignExtraFields'> {
  emptyForm: SignUpFormValues;
  /** Goes over what was typed before. */
  knownAddress: Partial<SignUpFormValues>;
}

export function SignUpForm({
  emptyForm,
  knownAddress,
  emitLoading,
  authCampaignExtraFields,
}: SignUpFormProps) {
  // Computed once, so the draft stored during typing doesn't flow back into the form. Later
  // spreads win: a draft with the name `Ada` and the phone `416`, met by a known phone `905`,
  // starts as `Ada` and `905`.
  const [initialValues] = useState(() => ({
    ...emptyForm,
    ...WebSessionStorage.getItem<SignUpFormValues>(SessionStorageKeys.USER_FORM),
    ...knownAddress,
  }));
  const { formatMessage } = useIntl();
  const { locale } = useLocale();
  const [ErrorDialog, showError] = useErrorModal({ modalAppearanceEventMessage: 'Error: Sign Up Failure' });
  const [isEmailKnown, setIsEmailKnown] = useState(false);
  const fields = useSignUpFields();
  const { createAccount, isLoading, signUpJwt, forgetToken } = useCreateAccount({
    fields,
    showError,
    showExistingEmail: () => setIsEmailKnown(true),
  });
  const { form, press, isShown, isFirstStep } = useSignUpForm({
    fields,
    initialValues,
    onSubmit: createAccount,
  });
  // Before there is a token the argument is falsy, as there is no account yet to ask about.
  const completion = useSignUpCompletion(signUpJwt && form.values.email.trim());
  const { textField, focusFirst } = useTextFields();
  const { scrollTo } = useScrollContext();

  // Runs on mount too, so the parent starts out with the form's actual state.
  useEffect(() => emitLoading?.(isLoading), [emitLoading, isLoading]);
  // An effect event, so that validation runs again for a new locale but not for each new `form`
  // object.
  const validate = useEffectEvent(() => form.validateForm());
  // biome-ignore lint/correctness/useExhaustiveDependencies: errors hold texts
  useEffect(() => {
    validate();
  }, [locale]);

  async function submit() {
    const namesToMend = await press();
    if (namesToMend.length === 0) return;
    // Focusing one of the first fields wouldn't scroll far enough to show it under the heading.
    if (namesToMend.includes('name') || namesToMend.includes('email')) scrollTo({ animated: false });
    // Comes after the jump to the top, so that the focus has the last word on where the guest ends
    // up.
    focusFirst(namesToMend);
  }

  // The account exists, but its guest isn't signed in yet. Meanwhile the fields take no touches
  // and the button shows as loading, which keeps the form from being sent twice.
  const isSettingUp = Boolean(signUpJwt);
  return (
    <FormikProvider value={form}>
      <SignUpContainer pointerEvents={isSettingUp ? 'none' : 'auto'}>
        <SignUpFields isShown={isShown} textField={textField} />
        {authCampaignExtraFields}
        <AuthActions
          eventName="Sign Up Button Click"
          primaryActionIsLoading={isLoading || isSettingUp}
          primaryActionLabel={formatMessage({ id: isFirstStep ? 'continue' : 'createAccount' })}
          primaryActionQaId="signup-button"
          onPress={submit}
        />
      </SignUpContainer>
      <UpdateSessionStorage />
      <AutoSignin signUpJwt={signUpJwt} {...completion} onFailure={forgetToken} />
      <ExistingEmailDialog
        showDialog={isEmailKnown}
        dismiss={() => setIsEmailKnown(false)}
        email={form.values.email.trim()}
      />
      <ErrorDialog />
    </FormikProvider>
  );
}
