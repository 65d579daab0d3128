import type { CodeRefusal } from './codeRefusal';

export interface CodeConfirmation {
  isChecking: boolean;
  codesAskedFor: number;
  /** True if the next request sends a new code, false if it repeats the last one. */
  showSendNewOtpForm: boolean;

  /** Why the typed code was refused. */
  otpValidationError: (CodeRefusal & { otpCode: string }) | null;
  /** Why no other code was sent. */
  resendOrSendNewOtpError: string | null;
  showHasSentResentOtpMessage: boolean;
  showHasSentNewOtpMessage: boolean;
}

export type CodeEvent =
  | { type: 'codeTyped' }
  | { type: 'codeAccepted' }
  | { type: 'codeRefused'; refusal: CodeRefusal; otpCode: string }
  | { type: 'codeAskedFor'; isNewOneNext: boolean }
  | { type: 'codeSent'; isNew: boolean }
  | { type: 'codeNotSent'; reason: string };

const nothingSaid = {
  otpValidationError: null,
  resendOrSendNewOtpError: null,
  showHasSentResentOtpMessage: false,
  showHasSentNewOtpMessage: false,
};

export const codeAwaited: CodeConfirmation = {
  isChecking: false,
  codesAskedFor: 0,
  showSendNewOtpForm: false,
  ...nothingSaid,
};

/** Every attempt, to check a code or to get another one, first clears the messages of the one before. */
export function confirmCode(state: CodeConfirmation, event: CodeEvent): CodeConfirmation {
  switch (event.type) {
    case 'codeTyped':
      return { ...state, ...nothingSaid, isChecking: true };
    case 'codeAccepted':
      return { ...state, isChecking: false };
    case 'codeRefused': {
      const { refusal, otpCode } = event;
      return {
        ...state,
        isChecking: false,
        otpValidationError: { ...refusal, otpCode },
        showSendNewOtpForm: state.showSendNewOtpForm || refusal.remedy === 'newCode',
      };
    }
    case 'codeAskedFor':
      return {
        ...state,
        ...nothingSaid,
        codesAskedFor: state.codesAskedFor + 1,
        showSendNewOtpForm: event.isNewOneNext,
      };
    case 'codeSent':
      return {
        ...state,
        resendOrSendNewOtpError: null,
        ...(event.isNew
          ? { showHasSentNewOtpMessage: true, showSendNewOtpForm: false }
          : { showHasSentResentOtpMessage: true }),
      };
    case 'codeNotSent':
      return { ...state, resendOrSendNewOtpError: event.reason };
  }
}
