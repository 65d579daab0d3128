/*
 * Holds the state of the card form and its rules: how it starts, how one edit changes it and which
 * messages a refused form shows. onCCFormChange returns new values and errors together, storing
 * the verdicts on number and expiry as flags. getCCFormErrors later reads those flags, adds a
 * message per wrong field and counts them. Nothing here changes its arguments, so the caller must
 * keep the returned state and errors and pass them to the next call.
 */
import { defaultPaymentFieldVariation, defaultSupportedCardTypes } from '@/core/flags/flagVariations';
import { sanitizeNumber } from '@/core/forms/fieldChecks';
import { ISOs } from '@/core/locale/countryCodes';
import type { FormatMessage, MessageId } from '@/core/locale/messageId';
import {
  type CardBrandName,
  validateCardZipCode,
  validateCreditCardNumber,
  validateExpiry,
} from './cardRules';

/** Which fields the card form has. */
export type PaymentFieldVariations = Partial<typeof defaultPaymentFieldVariation>;

export interface PaymentValues {
  nameOnCard: string;
  /** Digits only. */
  cardNumber: string;
  /** Also when the brand isn't accepted. */
  cardType: CardBrandName | '';
  /**
   * True when the number fits a known brand and that brand is accepted. It is worked out when the
   * number is edited, so setting `cardNumber` alone leaves it stale.
   */
  isCardNumberValid: boolean;
  cvv: string;
  /** As typed: "MM/YY". */
  expiry: string;
  /**
   * Worked out when the expiry is edited; the check before sending reads this flag and doesn't
   * compare dates again.
   */
  isExpiryValid: boolean;
  billingStreetAddress: string | null;
  billingApt: string | null;
  billingCity: string | null;
  billingState: string | null;
  billingZip: string | null;
  /** Three letters. */
  billingCountry?: string;
  billingAddressSameAsDelivery: boolean;
  saveCard: boolean;
  /** Only with Adyen, in place of `expiry`. */
  encryptedExpiryMonth?: string;
  encryptedExpiryYear?: string;
}

/** A message for each field that is wrong. */
export type PaymentFormErrors = Partial<Record<keyof PaymentValues | 'giftCardNumber', string>>;

/**
 * Shared by whoever starts without errors, hence frozen. The functions below copy errors before
 * adding to them.
 */
export const initialErrorState: PaymentFormErrors = Object.freeze({});

export const DEFAULT_BILLING_COUNTRY = ISOs.CAN;

export type DeliveryAddressParts = Partial<
  Record<'addressLine1' | 'addressLine2' | 'city' | 'state' | 'zip', string | null>
>;

export function mapDeliveryToCCFormAddress(address?: DeliveryAddressParts | null) {
  // The defaults replace undefined but not null, so a null part of the address stays null in the
  // form. `isBlank` treats both alike.
  const { addressLine1 = '', addressLine2 = '', city = '', state = '', zip = '' } = address ?? {};
  return {
    billingStreetAddress: addressLine1,
    billingApt: addressLine2,
    billingCity: city,
    billingState: state,
    billingZip: zip,
  };
}

/**
 * The delivery address is used only when `isDelivery` is true; otherwise the billing fields start
 * empty even if an address is passed.
 */
export const initialPaymentState = ({
  isDelivery = false,
  deliveryAddress,
  billingCountry = DEFAULT_BILLING_COUNTRY,
  userDetailsName = '',
}: {
  isDelivery?: boolean;
  deliveryAddress?: DeliveryAddressParts | null;
  billingCountry?: string;
  userDetailsName?: string;
} = {}): PaymentValues => ({
  nameOnCard: userDetailsName,
  cardNumber: '',
  cardType: '',
  isCardNumberValid: false,
  cvv: '',
  expiry: '',
  isExpiryValid: false,
  ...mapDeliveryToCCFormAddress(isDelivery ? deliveryAddress : undefined),
  billingCountry,
  billingAddressSameAsDelivery: isDelivery,
  saveCard: true,
});

/**
 * A filled-in form that passes the checks. `isExpiryValid` is set outright and not derived from
 * 12/25, so the result doesn't depend on the clock.
 */
export const testCardPaymentState = ({
  isDelivery = false,
  paymentFieldVariations = defaultPaymentFieldVariation,
}: {
  isDelivery?: boolean;
  paymentFieldVariations?: PaymentFieldVariations;
} = {}): PaymentValues => ({
  nameOnCard: 'Terry Tester',
  cardNumber: '4111111111111111',
  cardType: 'VISA',
  isCardNumberValid: true,
  cvv: paymentFieldVariations.cvv ? '123' : '',
  expiry: paymentFieldVariations.expiration ? '12/25' : '',
  isExpiryValid: true,
  billingStreetAddress: '1 Sample Street',
  billingApt: '',
  billingCity: 'Buffalo',
  billingState: 'NY',
  billingZip: '14201',
  billingCountry: paymentFieldVariations.country ? ISOs.US : undefined,
  billingAddressSameAsDelivery: isDelivery,
  saveCard: true,
});

export interface CardFormState {
  state: PaymentValues;
  formErrors: PaymentFormErrors;
}

/** The form after one edit. A switch is turned over, whatever the value. */
export function onCCFormChange(
  name: keyof PaymentValues,
  value: string,
  state: PaymentValues,
  formErrors: PaymentFormErrors,
  formatMessage: FormatMessage,
  acceptedCardTypes: readonly string[] = defaultSupportedCardTypes,
): CardFormState {
  // Unless told otherwise, an edit blanks the message of its own field. The key stays with an
  // empty text, which `countErrors` ignores. Passing {} leaves the messages as they are.
  const edited = (values: Partial<PaymentValues>, messages: PaymentFormErrors = { [name]: '' }) => ({
    state: { ...state, ...values },
    formErrors: { ...formErrors, ...messages },
  });

  switch (name) {
    case 'cardNumber': {
      const cardNumber = sanitizeNumber(value);
      const { cardType, isValid } = validateCreditCardNumber(cardNumber, acceptedCardTypes);
      // DINERS_CLUB is shown as "DINERS CLUB".
      const brand = cardType?.replace('_', ' ');
      // A half-typed number has no brand yet and so gets no refusal; only a recognised brand that
      // isn't accepted does. The message is filed under `cardType`, not `cardNumber`.
      const refusal =
        brand && !isValid ? formatMessage({ id: 'unsupportedCardType' }, { cardType: brand }) : '';
      // An earlier message on the number stays until the number is valid, whereas the brand's
      // message is replaced at every edit.
      return edited(
        { cardNumber, cardType: cardType ?? '', isCardNumberValid: isValid },
        { cardType: refusal, ...(isValid && { cardNumber: '' }) },
      );
    }
    case 'expiry':
      return edited({ expiry: value, isExpiryValid: validateExpiry(value) });
    case 'billingZip':
      return edited({ billingZip: value.toUpperCase() });
    case 'billingCountry':
      // The postal code was checked by the rules of the other country, so its error is cleared.
      return edited({ billingCountry: value }, { billingCountry: '', billingZip: '' });
    // Switching off empties street, apartment, city, state and code but keeps the country.
    // Switching on changes the flag alone.
    case 'billingAddressSameAsDelivery':
      return state[name]
        ? edited({ [name]: false, ...mapDeliveryToCCFormAddress() }, {})
        : edited({ [name]: true }, {});
    // The current value's type decides: booleans such as `saveCard` are flipped and `value` is
    // ignored, while texts, including ones still undefined, are set to it.
    default:
      return typeof state[name] === 'boolean'
        ? edited({ [name]: !state[name] }, {})
        : edited({ [name]: value });
  }
}

export const getBillingCountryError = (formatMessage: FormatMessage) =>
  formatMessage({ id: 'billingCountryIsARequiredField' });

/**
 * Cleared messages are empty texts and must not count, or a corrected form could never be sent.
 */
export const countErrors = (formErrors: PaymentFormErrors) =>
  Object.values(formErrors).filter(Boolean).length;

const isBlank = (text?: string | null) => !text?.trim();

/**
 * Gives a message or something falsy. A filled-in code without a known country isn't checked; if
 * the form shows the country, its absence is reported separately.
 */
function checkZip(code: string, country: string | undefined, format: FormatMessage, isCountryShown = false) {
  if (!isBlank(code)) return country && validateCardZipCode(code, country, format, isCountryShown);
  return format({ id: country === ISOs.USA ? 'zipCodeRequiredError' : 'postalCodeRequiredError' });
}

/** Adds errors and never removes any. A field's error is removed when the field is edited. */
export function getCCFormErrors(
  values: PaymentValues,
  earlierErrors: PaymentFormErrors,
  formatMessage: FormatMessage,
  fields: PaymentFieldVariations = defaultPaymentFieldVariation,
  fallbackCountry?: string,
  skipCardChecks = false,
) {
  // A copy, because the caller's errors may be the frozen `initialErrorState`.
  const formErrors = { ...earlierErrors };
  // A later refusal of the same field overwrites the earlier one. The order below relies on this:
  // an empty expiry is first called expired, then required.
  const refuse = (field: keyof PaymentValues, id: MessageId) => {
    formErrors[field] = formatMessage({ id });
  };

  if (!skipCardChecks) {
    if (!values.isCardNumberValid) refuse('cardNumber', 'ccNumberIsNotValid');
    if (values.cvv.trim().length < 3) refuse('cvv', 'cvvMustBeAtLeast3Digits');
    if (!values.isExpiryValid) refuse('expiry', 'creditCardExpired');
    if (isBlank(values.expiry)) refuse('expiry', 'expirationDateIsRequired');
  }
  if (fields.name && isBlank(values.nameOnCard)) refuse('nameOnCard', 'nameOnCardIsRequired');
  // Stands outside the block above, so an encrypted number must be present too, though its digits
  // can't be checked.
  if (isBlank(values.cardNumber)) refuse('cardNumber', 'cardNumberIsRequired');
  if (fields.cvv && isBlank(values.cvv)) refuse('cvv', 'cvvIsRequired');
  if (fields.addressLine1 && isBlank(values.billingStreetAddress)) {
    refuse('billingStreetAddress', 'addressRequiredError');
  }
  if (fields.city && isBlank(values.billingCity)) refuse('billingCity', 'cityRequiredError');
  if (fields.state && isBlank(values.billingState)) refuse('billingState', 'stateIsARequiredField');
  if (fields.zip) {
    // Without a country field the fallback only chooses the wording, zip or postal code, since any
    // country's format is then accepted.
    const country = fields.country ? values.billingCountry : fallbackCountry;
    const message = checkZip(values.billingZip ?? '', country, formatMessage, fields.country);
    if (message) formErrors.billingZip = message;
  }
  if (fields.country && !values.billingCountry)
    formErrors.billingCountry = getBillingCountryError(formatMessage);
  return { hasErrors: countErrors(formErrors) > 0, formErrors };
}

/** What screen readers are told about a form that was refused. */
export function getErrorMessage(formErrors: PaymentFormErrors, formatMessage: FormatMessage) {
  const numberOfErrors = countErrors(formErrors);
  // Undefined means there is nothing to announce. One error selects the singular text, two or more
  // the plural.
  if (numberOfErrors === 0) return undefined;
  const id = numberOfErrors === 1 ? 'thereIsAnErrorInThisForm' : 'thereAreErrorsInThisForm';
  return formatMessage({ id }, { numberOfErrors });
}

/** What travels with a new card so that it can be checked for fraud. */
export const getFraudPreventionValues = (values: PaymentValues) => ({
  billingAddress: {
    country: values.billingCountry,
    unitNumber: values.billingApt,
    locality: values.billingCity,
    postalCode: values.billingZip,
    region: values.billingState,
    streetAddress: values.billingStreetAddress,
  },
  fullName: values.nameOnCard,
  ccBin: values.cardNumber.slice(0, 6) || undefined,
  ccLast4: values.cardNumber.slice(-4) || undefined,
  expiry: values.expiry,
});
export type FraudPreventionValues = ReturnType<typeof getFraudPreventionValues>;
