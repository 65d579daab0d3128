/*
 * Creates the user with the chosen password, signs in and opens the phone step. Two refs remember
 * across presses whether the user exists and which passwords were sent, so a press after a failure
 * continues from there, even if the guest has typed another password since. If an earlier password
 * turns out to be the valid one, it is changed to the current one.
 */
import { useRef, useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { logFsFailure } from '../../analytics/logFsFailure';
import { useLogger } from '../../analytics/useLogger';
import { accepted, statusOf } from '../../api/answers';
import { postSignUpFs } from '../../api/customer/user';
import { useToast } from '../../components/controls/useToast';
import { useUser } from '../../contexts/userContext';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { changePassword } from '../../session/identityPool';
import { type AuthError, SignInErrorCode } from '../../sign-in/model/authErrors';
import { PasswordCheckStatus } from '../../sign-in/model/passwordRules';
import { useSigninSetTokenInfo } from '../../sign-in/useSigninSetTokenInfo';
import { useValidatePassword } from '../../sign-in/useValidatePassword';
import { useSignUp } from '../useSignUp';

/** False when the user was there already, as after an answer that got lost. */
const createUser = (password: string) =>
  accepted(postSignUpFs(password)).then(
    () => true,
    (error) => (statusOf(error) === 409 ? false : Promise.reject(error)),
  );

export function useSignUpStepPassword() {
  const navigation = useFsNavigation();
  const { vqCognitoUser } = useUser();
  const { loggerEvent } = useLogger();
  const toast = useToast();
  const { dropOff } = useSignUp();
  const { signinSetTokenInfo } = useSigninSetTokenInfo();
  const { password, isAllValidationPass, validatePasswordContents, validatePassword, onPasswordChange } =
    useValidatePassword();
  const [isDone, setIsDone] = useState(false);
  /** True once the user has been created. Another press then continues from there. */
  const userExists = useRef(false);
  /** All passwords that were sent, oldest first. If an answer was lost, any of them may be the valid one. */
  const sentPasswords = useRef<string[]>([]);

  // Tries the passwords in order and resolves with the one that signed in. Only a wrong password
  // moves on to the next; another error rejects at once, as does a wrong password at the end of
  // the list. The list must not be empty, which signUp ensures by adding the current password
  // first.
  const signInWithOneOf = ([first, ...others]: string[]): Promise<string> =>
    signinSetTokenInfo(first).then(
      () => first,
      (error: AuthError) =>
        error.message === SignInErrorCode.wrongPassword && others.length > 0
          ? signInWithOneOf(others)
          : Promise.reject(error),
    );

  const signUp = async () => {
    // Added before anything is sent, because the server may accept a password whose answer then
    // gets lost. The Set keeps a repeated password from being tried twice.
    sentPasswords.current = [...new Set([...sentPasswords.current, password])];
    // A user that was created just now has this password, so the earlier ones are dropped. After a
    // 409 the whole list is kept, as any of them may have been the first to arrive.
    if (!userExists.current && (await createUser(password))) sentPasswords.current = [password];
    userExists.current = true;
    const known = await signInWithOneOf(sentPasswords.current);
    // Say "a" was sent and its answer lost, and "b" then gets a 409. The list is ["a", "b"], the
    // sign-in works with "a", and the password is changed from "a" to "b".
    if (known !== password) await changePassword(known, password);
    // Keeps isLoading true after the success, while the phone step opens.
    setIsDone(true);
    navigation.navigate('SignUpStepPhone');
  };

  const [press, isBusy] = useBusyAction(async () => {
    if (!vqCognitoUser) return;
    loggerEvent('element_clicked', {
      legacyEventTagName: EventAnalyticsTagNames.PasswordSet,
      element_name: 'password_set',
      element: 'button',
      element_action: 'open',
    });
    await signUp().catch((error) => {
      logFsFailure('The password step failed')(error);
      toast.caution({ message: getCopy().signUpStepPassword.failed });
    });
  });

  return {
    email: vqCognitoUser?.email,
    password,
    isLoading: isBusy || isDone,
    isAllValidationPass,
    validatePasswordContents,
    handlePasswordChange: onPasswordChange,
    handleOnNewPasswordBlur: () => validatePassword(PasswordCheckStatus.ERROR, password),
    onFooterButtonPress: () => press(),
    onPressClose: () => dropOff(EventAnalyticsTagNames.PasswordDropoff),
  };
}
