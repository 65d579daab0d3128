import { useState } from 'react';
import { useIntl } from 'react-intl';
import type { GestureResponderEvent } from 'react-native';
import { useAuthContext } from '@/identity/authContext';
import { explainCodeRefusal } from './codeRefusal';
import { useResendOtp } from './useResendOtp';
import { useSendNewOtp } from './useSendNewOtp';

/** Checks typed codes and sends others. Each attempt clears what the one before had to say. */
export function useCodeConfirmation() {
  const { formatMessage } = useIntl();
  const { validateOtpCode, setOtpAuthError } = useAuthContext();
  const [isChecking, setIsChecking] = useState(false);
  const [codesAskedFor, setCodesAskedFor] = useState(0);
  const [otpValidationError, setOtpValidationError] = useState<string | null>(null);
  const [resendOrSendNewOtpError, setResendOrSendNewOtpError] = useState<string | null>(null);
  const [showHasSentResentOtpMessage, setShowHasSentResentOtpMessage] = useState(false);
  const [showHasSentNewOtpMessage, setShowHasSentNewOtpMessage] = useState(false);
  const [showSendNewOtpForm, setShowSendNewOtpForm] = useState(false);

  const shared = { setOtpValidationError, setResendOrSendNewOtpError, setShowSendNewOtpForm };
  const resend = useResendOtp({ ...shared, setShowHasSentResentOtpMessage, sendSameOtpCodeOnce: true });
  const sendNew = useSendNewOtp({ ...shared, setShowHasSentNewOtpMessage, setOtpAuthError });

  const clearMessages = () => {
    setOtpValidationError(null);
    setResendOrSendNewOtpError(null);
    setShowHasSentResentOtpMessage(false);
    setShowHasSentNewOtpMessage(false);
  };

  return {
    otpValidationError,
    resendOrSendNewOtpError,
    showHasSentResentOtpMessage,
    showHasSentNewOtpMessage,
    /** The next code is a new one rather than the same again. */
    showSendNewOtpForm,
    codesAskedFor,
    isBusy: isChecking || resend.isLoading || sendNew.isLoading,

    checkCode: async (otpCode: string) => {
      clearMessages();
      setIsChecking(true);
      try {
        await validateOtpCode({ otpCode });
      } catch (failure) {
        const { messageId, needsNewCode } = explainCodeRefusal(failure);
        setOtpValidationError(formatMessage({ id: messageId }));
        if (needsNewCode) setShowSendNewOtpForm(true);
        throw failure;
      } finally {
        setIsChecking(false);
      }
    },

    askForCode: (event: GestureResponderEvent) => {
      clearMessages();
      setCodesAskedFor(codesAskedFor + 1);
      if (showSendNewOtpForm) sendNew.sendNewOtp(event);
      else resend.resendOtp(event);
    },
  };
}
