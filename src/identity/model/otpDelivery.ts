/** How one-time codes reach a guest. With `None` an e-mailed link signs in. */
export const OTPAuthDeliveryMethod = { All: 'All', SMS: 'SMS', Email: 'Email', None: 'None' } as const;
export type OTPAuthDeliveryMethod = keyof typeof OTPAuthDeliveryMethod;

const { All, SMS, Email, None } = OTPAuthDeliveryMethod;

/**
 * `hasOwn` refuses inherited names such as "toString", which a plain `in` would accept.
 */
const isDeliveryMethod = (value: unknown): value is OTPAuthDeliveryMethod =>
  typeof value === 'string' && Object.hasOwn(OTPAuthDeliveryMethod, value);

/**
 * Flag values that aren't one of the four names, undefined among them, count as `None`, so the
 * guest gets a link.
 */
export const toDeliveryMethod = (flagValue: unknown) => (isDeliveryMethod(flagValue) ? flagValue : None);

export const isOtpEnabled = (method: OTPAuthDeliveryMethod) => method !== None;
/**
 * `All` enables this channel as well as e-mail.
 */
export const isSmsOtpEnabled = (method: OTPAuthDeliveryMethod) => method === All || method === SMS;
export const isEmailOtpEnabled = (method: OTPAuthDeliveryMethod) => method === All || method === Email;
