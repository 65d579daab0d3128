import { useState } from 'react';
import { useIntl } from 'react-intl';
import type { GestureResponderEvent } from 'react-native';
import { useAuthContext } from '@/identity/authContext';
import { getSignInErrorText } from '@/identity/model/signInFailure';
import { getStoredOtpCredentials } from '@/identity/otpCredentials';

interface SendNewOtp {
  setResendOrSendNewOtpError: (error: string | null) => void;
  setOtpValidationError: (error: null) => void;
  setOtpAuthError: (error: string | null) => void;
  setShowHasSentNewOtpMessage: (isShown: boolean) => void;
  setShowSendNewOtpForm: (isShown: boolean) => void;
}

/** Begins the sign-in anew, with a new code to the same address. */
export function useSendNewOtp({
  setResendOrSendNewOtpError,
  setOtpValidationError,
  setOtpAuthError,
  setShowHasSentNewOtpMessage,
  setShowSendNewOtpForm,
}: SendNewOtp) {
  const { formatMessage } = useIntl();
  const { signIn } = useAuthContext();
  const [isLoading, setIsLoading] = useState(false);

  const sendNewOtp = async (event: GestureResponderEvent) => {
    event.preventDefault();
    setShowHasSentNewOtpMessage(false);
    setIsLoading(true);
    setOtpValidationError(null);
    setOtpAuthError(null);
    setResendOrSendNewOtpError(null);
    const { email, phoneNumber } = getStoredOtpCredentials() ?? {};
    try {
      await signIn({ email, phoneNumber, navigateOnSuccess: false });
      setShowHasSentNewOtpMessage(true);
      setShowSendNewOtpForm(false);
    } catch (failure) {
      setResendOrSendNewOtpError(getSignInErrorText(failure, formatMessage));
    }
    setIsLoading(false);
  };
  return { sendNewOtp, isLoading };
}
