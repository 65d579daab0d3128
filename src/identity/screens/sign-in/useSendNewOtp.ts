/*
 * Starts a fresh sign-in for the stored address while the guest stays on the code screen, and
 * reports progress through the same kind of events as a repeated code.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import type { GestureResponderEvent } from 'react-native';
import { useAuthContext } from '../../authContext';
import { getSignInErrorText } from '../../model/signInFailure';
import { getStoredOtpCredentials } from '../../otpCredentials';
import type { CodeEvent } from './codeConfirmation';

/** Begins the sign-in anew, with a new code to the same address. */
export function useSendNewOtp({ tell }: { tell: (event: CodeEvent) => void }) {
  const { formatMessage } = useIntl();
  const { signIn, setOtpAuthError } = useAuthContext();
  // Tracked by hand, because signIn is a plain promise from the context without a loading flag.
  const [isLoading, setIsLoading] = useState(false);

  const sendNewOtp = async (event: GestureResponderEvent) => {
    event.preventDefault();
    setIsLoading(true);
    setOtpAuthError(null);
    tell({ type: 'codeAskedFor', isNewOneNext: true });
    const { email, phoneNumber } = getStoredOtpCredentials() ?? {};
    try {
      // The guest is already where the code is typed, so success must not navigate.
      await signIn({ email, phoneNumber, navigateOnSuccess: false });
      tell({ type: 'codeSent', isNew: true });
    } catch (failure) {
      tell({ type: 'codeNotSent', reason: getSignInErrorText(failure, formatMessage) });
    }
    setIsLoading(false);
  };
  return { sendNewOtp, isLoading };
}
