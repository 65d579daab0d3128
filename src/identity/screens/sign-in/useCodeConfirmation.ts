/*
 * Joins the code check, the repeat of a pending code and the request for a new one into one state
 * for the screen. All three report events through the same reducer, and the hook turns the
 * resulting refusal into text.
 */
import { useReducer } from 'react';
import { useIntl } from 'react-intl';
import noop from '@/core/utils/noop';
import { useAuthContext } from '../../authContext';
import { codeAwaited, confirmCode } from './codeConfirmation';
import { explainCodeRefusal } from './codeRefusal';
import { useResendOtp } from './useResendOtp';
import { useSendNewOtp } from './useSendNewOtp';

/** Checks typed codes, and sends others. */
export function useCodeConfirmation() {
  const { formatMessage } = useIntl();
  const { validateOtpCode } = useAuthContext();
  const [state, tell] = useReducer(confirmCode, codeAwaited);
  const resend = useResendOtp({ tell, sendSameOtpCodeOnce: true });
  const sendNew = useSendNewOtp({ tell });
  const refusal = state.otpValidationError;

  const checkCode = (otpCode: string) => {
    tell({ type: 'codeTyped' });
    const accept = () => tell({ type: 'codeAccepted' });
    const refuse = (failure: unknown) => {
      // Keeps the typed code with the refusal, so that tryAgain can send it again without the
      // guest retyping it.
      tell({ type: 'codeRefused', refusal: explainCodeRefusal(failure), otpCode });
      // Thrown on so that the caller of checkCode sees the failure too; tryAgain swallows it,
      // since the state already holds it.
      throw failure;
    };
    return validateOtpCode({ otpCode }).then(accept, refuse);
  };

  return {
    ...state,
    otpValidationError: refusal && formatMessage({ id: refusal.messageId }),
    isBusy: state.isChecking || resend.isLoading || sendNew.isLoading,
    checkCode,
    /** Checks the same code again, after a failure that wasn't the code's fault. False if that can't help. */
    tryAgain: refusal?.remedy === 'sameCode' && (() => checkCode(refusal.otpCode).catch(noop)),
    askForCode: state.showSendNewOtpForm ? sendNew.sendNewOtp : resend.resendOtp,
  };
}
