/*
 * Holds the password field of a sign-in and submits it, then hands the signed-in user to the
 * caller's callback. A refusal goes to the error handler for its text and also decides whether the
 * form counts as locked.
 */
import { useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { getCopy } from '../copy/copy';
import type { FsCognitoUser } from '../session/identityPool';
import { type AuthError, isLockedOut } from './model/authErrors';
import { cleanPassword } from './model/passwordRules';
import { useErrorHandler } from './useErrorHandler';
import { useSigninSetTokenInfo } from './useSigninSetTokenInfo';

/** The form behind the sign-in screen and the sign-in sheet. It is busy until `onSignedIn` has settled. */
export function usePasswordSignIn(onSignedIn: (user: FsCognitoUser) => unknown) {
  const { signinSetTokenInfo } = useSigninSetTokenInfo();
  const { errorText, isInvalid, handleAuthError, setIsInvalid } = useErrorHandler();
  const [password, setPassword] = useState('');
  const [isLocked, setIsLocked] = useState(false);

  // Returns nothing, so after a refusal `user` is undefined below and `onSignedIn` is skipped.
  const refuse = (error: AuthError) => {
    handleAuthError(error);
    // Decided anew at each refusal, so a later error of another kind lifts the lock.
    setIsLocked(isLockedOut(error));
  };

  const [submit, isBusy] = useBusyAction(async () => {
    if (!password) return;
    setIsInvalid(false);
    const user = await signinSetTokenInfo(password).catch(refuse);
    // The user is also missing when the guest left during the sign-in, and then nothing follows
    // either.
    if (user) await onSignedIn(user);
  });

  const handleTextChange = (text: string) => {
    setPassword(cleanPassword(text));
    setIsInvalid(false);
  };

  const { password: title } = getCopy().signInModal;
  const field = {
    title,
    value: password,
    handleTextChange,
    isInvalid,
    errorText,
    onSubmitEditing: () => submit(),
  };
  return { field, submit, canSubmit: password !== '', isBusy, isLocked };
}
