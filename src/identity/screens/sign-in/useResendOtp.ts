/*
 * Repeats the pending code to the stored address and reports the request, then its outcome, as
 * events to the caller's reducer. The loading flag comes from the mutation itself.
 */
import { useIntl } from 'react-intl';
import type { GestureResponderEvent } from 'react-native';
import { useResendCurrentLoginOtpMutation } from '@/api/main/generated/signIn.hooks';
import { platform } from '@/core/config/environment';
import { hasTooManyAttempts } from '../../model/signInFailure';
import { getStoredOtpCredentials } from '../../otpCredentials';
import type { CodeEvent } from './codeConfirmation';

interface ResendOtp {
  tell: (event: CodeEvent) => void;
  /** If true, the same code is repeated only once. After that the guest is offered a new code. */
  sendSameOtpCodeOnce?: boolean;
}

/** Sends the pending code again. */
export function useResendOtp({ tell, sendSameOtpCodeOnce = false }: ResendOtp) {
  const { formatMessage } = useIntl();
  const [resend, { loading }] = useResendCurrentLoginOtpMutation();

  const confirm = () => tell({ type: 'codeSent', isNew: false });
  const explain = (failure: unknown) => {
    // Only too many attempts get the advice to wait; other failures share the general message.
    const id = hasTooManyAttempts(failure) ? 'pleaseTryAgainLater' : 'authError';
    tell({ type: 'codeNotSent', reason: formatMessage({ id }) });
  };

  const resendOtp = (event: GestureResponderEvent) => {
    event.preventDefault();
    // Told before the request starts, so isNewOneNext is reported even if sending then fails.
    tell({ type: 'codeAskedFor', isNewOneNext: sendSameOtpCodeOnce });
    const { email, phoneNumber } = getStoredOtpCredentials() ?? {};
    // With nothing stored, both address fields are undefined and the request still goes out. Its
    // two handlers cover success and failure.
    resend({ variables: { input: { email, phoneNumber, platform: platform() } } }).then(confirm, explain);
  };
  return { resendOtp, isLoading: loading };
}
