import { useState } from 'react';
import { useIntl } from 'react-intl';
import type { GestureResponderEvent } from 'react-native';
import noop from '@/core/utils/noop';
import { useAuthContext } from '@/identity/authContext';
import { type CodeRefusal, explainCodeRefusal } from './codeRefusal';
import { useResendOtp } from './useResendOtp';
import { useSendNewOtp } from './useSendNewOtp';

/** Checks typed codes and sends others. Each attempt clears what the one before had to say. */
export function useCodeConfirmation() {
  const { formatMessage } = useIntl();
  const { validateOtpCode, setOtpAuthError } = useAuthContext();
  const [isChecking, setIsChecking] = useState(false);
  const [codesAskedFor, setCodesAskedFor] = useState(0);
  const [refusal, setRefusal] = useState<(CodeRefusal & { otpCode: string }) | null>(null);
  const [resendOrSendNewOtpError, setResendOrSendNewOtpError] = useState<string | null>(null);
  const [showHasSentResentOtpMessage, setShowHasSentResentOtpMessage] = useState(false);
  const [showHasSentNewOtpMessage, setShowHasSentNewOtpMessage] = useState(false);
  const [showSendNewOtpForm, setShowSendNewOtpForm] = useState(false);

  const shared = { setOtpValidationError: setRefusal, setResendOrSendNewOtpError, setShowSendNewOtpForm };
  const resend = useResendOtp({ ...shared, setShowHasSentResentOtpMessage, sendSameOtpCodeOnce: true });
  const sendNew = useSendNewOtp({ ...shared, setShowHasSentNewOtpMessage, setOtpAuthError });

  const clearMessages = () => {
    setRefusal(null);
    setResendOrSendNewOtpError(null);
    setShowHasSentResentOtpMessage(false);
    setShowHasSentNewOtpMessage(false);
  };

  const checkCode = (otpCode: string) => {
    clearMessages();
    setIsChecking(true);
    const explain = (failure: unknown) => {
      const reason = explainCodeRefusal(failure);
      setRefusal({ ...reason, otpCode });
      if (reason.remedy === 'newCode') setShowSendNewOtpForm(true);
      throw failure;
    };
    return validateOtpCode({ otpCode })
      .catch(explain)
      .finally(() => setIsChecking(false));
  };

  return {
    otpValidationError: refusal && formatMessage({ id: refusal.messageId }),
    resendOrSendNewOtpError,
    showHasSentResentOtpMessage,
    showHasSentNewOtpMessage,
    /** True if the next request sends a new code, false if it repeats the last one. */
    showSendNewOtpForm,
    codesAskedFor,
    isChecking,
    isBusy: isChecking || resend.isLoading || sendNew.isLoading,

    checkCode,
    /** Checks the same code again, after a failure that wasn't the code's fault. False if that can't help. */
    tryAgain: refusal?.remedy === 'sameCode' && (() => checkCode(refusal.otpCode).catch(noop)),

    askForCode: (event: GestureResponderEvent) => {
      clearMessages();
      setCodesAskedFor(codesAskedFor + 1);
      if (showSendNewOtpForm) sendNew.sendNewOtp(event);
      else resend.resendOtp(event);
    },
  };
}
