import { useIntl } from 'react-intl';
import type { GestureResponderEvent } from 'react-native';
import { useResendCurrentLoginOtpMutation } from '@/api/main/generated/signIn.hooks';
import { platform } from '@/core/config/environment';
import { hasTooManyAttempts } from '@/identity/model/signInFailure';
import { getStoredOtpCredentials } from '@/identity/otpCredentials';

interface ResendOtp {
  setOtpValidationError: (error: null) => void;
  setResendOrSendNewOtpError: (error: string | null) => void;
  setShowHasSentResentOtpMessage: (isShown: boolean) => void;
  setShowSendNewOtpForm: (isShown: boolean) => void;
  /** If true, the same code is repeated only once. After that the guest is offered a new code. */
  sendSameOtpCodeOnce?: boolean;
}

/** Sends the pending code again. */
export function useResendOtp({
  setOtpValidationError,
  setResendOrSendNewOtpError,
  setShowHasSentResentOtpMessage,
  setShowSendNewOtpForm,
  sendSameOtpCodeOnce = false,
}: ResendOtp) {
  const { formatMessage } = useIntl();
  const [resend, { loading }] = useResendCurrentLoginOtpMutation();

  const confirm = () => {
    setResendOrSendNewOtpError(null);
    setShowHasSentResentOtpMessage(true);
  };
  const explain = (failure: unknown) =>
    setResendOrSendNewOtpError(
      formatMessage({ id: hasTooManyAttempts(failure) ? 'pleaseTryAgainLater' : 'authError' }),
    );

  const resendOtp = (event: GestureResponderEvent) => {
    event.preventDefault();
    setShowHasSentResentOtpMessage(false);
    setOtpValidationError(null);
    setResendOrSendNewOtpError(null);
    const { email, phoneNumber } = getStoredOtpCredentials() ?? {};
    resend({ variables: { input: { email, phoneNumber, platform: platform() } } }).then(confirm, explain);
    setShowSendNewOtpForm(sendSameOtpCodeOnce);
  };
  return { resendOtp, isLoading: loading };
}
