/*
 * Turns a failed sign-in into text for the guest and keeps it beside a flag that marks the field
 * as invalid. An error sets both, but clearing the flag alone leaves the last text in place.
 */
import { useState } from 'react';
import { NETWORK_ERROR } from '@/platform/services/userPool';
import { describeForGuest, getCopy } from '../copy/copy';
import { type AuthError, AuthErrorCode, SignInErrorCode } from './model/authErrors';

function getErrorText({ code, message = '' }: AuthError) {
  if (code === NETWORK_ERROR) return getCopy().Global.Error.badConnection;
  const { wrongPasswordErrorText, tooManyPasswordErrorText } = getCopy().signInModal;
  if (code === AuthErrorCode.notAuthorized) {
    // The code is the same for these two refusals, so the message tells them apart. Any other
    // message gets the general description below.
    if (message === SignInErrorCode.wrongPassword) return wrongPasswordErrorText;
    if (message === SignInErrorCode.attemptsExceeded) return tooManyPasswordErrorText;
  }
  return describeForGuest(message);
}

/** The error state of a password sign-in. */
export function useErrorHandler() {
  const [errorText, setErrorText] = useState<string>();
  const [isInvalid, setIsInvalid] = useState(false);

  const handleAuthError = (error: AuthError) => {
    setIsInvalid(true);
    setErrorText(getErrorText(error));
  };

  return { errorText, isInvalid, handleAuthError, setIsInvalid, setErrorText };
}
