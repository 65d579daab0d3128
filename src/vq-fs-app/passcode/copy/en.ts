/**
 * Holds the English wording of the passcode screens; its inferred type is the shape that the
 * French copy must match. `bodyTextSent` and `toastSentLabel` have no full stop because the masked
 * contact follows them.
 */
export const en = {
  otpVerification: {
    title: 'Let’s make sure it’s you',
    bodyTextSend: 'We’ll send you a 6-digit code. Where would you like to get it?',
    bodyTextSent: 'We sent a code to',
    radioLabelMail: 'Email',
    radioLabelPhone: 'Text',
    ctaButtonNext: 'Send code',
    toastSentLabel: 'We sent a new code to',
    verificationErrorMessage: 'We couldn’t send the code. Please try again.',
  },
};
