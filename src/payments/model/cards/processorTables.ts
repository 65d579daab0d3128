import { CardTypes } from '@/core/errors/cardTypes';

/** Adyen's encrypted fields, and the fields of the card form that they stand for. */
export const AdyenCCFieldFormNames = {
  encryptedCardNumber: 'cardNumber',
  encryptedExpiryDate: 'expiry',
  encryptedSecurityCode: 'cvv',
} as const;

export const AdyenLocales = { fr: 'fr-FR', en: 'en-US', de: 'de-DE', it: 'it-IT' } as const;

export const AdyenAcceptedCards = {
  MASTERCARD: 'mc',
  VISA: 'visa',
  AMEX: 'amex',
  DISCOVER: 'discover',
  JCB: 'jcb',
  DINERS_CLUB: 'diners',
} as const;

/** The card type for our own name of it, or for a processor's. */
export function mapPaymentMethodCardTypes(name: string): CardTypes | undefined {
  if (Object.hasOwn(CardTypes, name)) return name as CardTypes;
  return Object.entries(AdyenAcceptedCards).find(([, theirs]) => theirs === name)?.[0] as
    | CardTypes
    | undefined;
}
