/*
 * Holds the French wording of the passcode screens. Typed as `typeof en`, it fails to compile when
 * a key is missing or misspelt, while the strings are free to differ.
 */
import type { en } from './en';

export const fr: typeof en = {
  otpVerification: {
    title: 'Confirmons votre identité',
    bodyTextSend: 'Nous vous enverrons un code à 6 chiffres. Où voulez-vous le recevoir?',
    bodyTextSent: 'Nous avons envoyé un code à',
    radioLabelMail: 'Courriel',
    radioLabelPhone: 'Texto',
    ctaButtonNext: 'Envoyer le code',
    toastSentLabel: 'Un nouveau code a été envoyé à',
    verificationErrorMessage: 'Impossible d’envoyer le code. Veuillez réessayer.',
  },
};
