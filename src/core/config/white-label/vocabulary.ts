export { ServiceMode } from '../../constants/ordering';

/**
 * Keys and texts differ, and the texts aren't derivable from the keys: `GiftCart` stands for
 * 'GIFTCARD'. Compare data with the values, not with the key names.
 */
export const PaymentMethodType = {
  ApplePay: 'APPLE_PAY',
  Cash: 'CASH',
  CreditCard: 'CREDIT_CARD',
  GiftCart: 'GIFTCARD',
  GooglePay: 'GOOGLE_PAY',
  Paypal: 'PAYPAL',
  Unpaid: 'UNPAID',
} as const;
/**
 * The union of the texts, so 'APPLE_PAY' fits and 'ApplePay' doesn't.
 */
export type PaymentMethodType = (typeof PaymentMethodType)[keyof typeof PaymentMethodType];

export const PaymentProcessor = {
  ADYEN: 'ADYEN',
  CHASE: 'CHASE',
  FIRSTDATA: 'FIRSTDATA',
  ORBITAL: 'ORBITAL',
  VRPAYMENT: 'VRPAYMENT',
  WORLDPAY: 'WORLDPAY',
} as const;

export const PosVendor = {
  NCR: 'NCR',
  QST: 'QST',
  RPOS: 'RPOS',
  SICOM: 'SICOM',
  VENTRIX: 'VENTRIX',
} as const;

/**
 * Key and text are the same here.
 */
export const TokenType = { ACCESS: 'ACCESS', ID: 'ID', REFRESH: 'REFRESH' } as const;

/** The week begins on Monday, which is day 1. */
export const IsoWeekday = {
  MONDAY: 1,
  TUESDAY: 2,
  WEDNESDAY: 3,
  THURSDAY: 4,
  FRIDAY: 5,
  SATURDAY: 6,
  SUNDAY: 7,
} as const;
