/**
 * Names payment methods, wallet card networks and kinds of payment as constant objects, each with
 * a union type of the same name for checking values at compile time.
 */
export const CardTypes = {
  AMEX: 'AMEX',
  APPLE_PAY: 'APPLE_PAY',
  GOOGLE_PAY: 'GOOGLE_PAY',
  DINERS_CLUB: 'DINERS_CLUB',
  DISCOVER: 'DISCOVER',
  JCB: 'JCB',
  MASTERCARD: 'MASTERCARD',
  PAYPAL: 'PAYPAL',
  VISA: 'VISA',
} as const;
export type CardTypes = keyof typeof CardTypes;

/** The card networks by the names that a phone's wallet gives them. */
export const ApplePayCardTypes = {
  AMEX: 'AmEx',
  DISCOVER: 'Discover',
  MASTERCARD: 'MasterCard',
  VISA: 'Visa',
} as const;
/**
 * Built from the values, unlike `CardTypes`: 'AmEx' belongs to it, 'AMEX' doesn't.
 */
export type ApplePayCardTypes = (typeof ApplePayCardTypes)[keyof typeof ApplePayCardTypes];

export const PaymentType = { CASH: 'CASH', DIGITAL: 'DIGITAL', GIFT: 'GIFT' } as const;
export type PaymentType = keyof typeof PaymentType;
