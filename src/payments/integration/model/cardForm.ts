/*
 * Adapts the main layer's card form to the gateway's names. Values go through toMainForm, the main
 * form's rules work on them, and fromMainForm turns a changed state back. The shapes differ in the
 * brand and in billingZip, which is required here. No state is held: an edit takes the present
 * values and errors and returns new ones.
 */
import { CardBrand } from '@/api/gateway/enums';
import { defaultPaymentFieldVariation } from '@/core/flags/flagVariations';
import type { FormatMessage } from '@/core/locale/messageId';
import {
  type DeliveryAddressParts,
  getCCFormErrors,
  getErrorMessage,
  initialPaymentState,
  mapDeliveryToCCFormAddress,
  onCCFormChange,
  type PaymentFieldVariations,
  type PaymentFormErrors,
  type PaymentValues,
  testCardPaymentState,
} from '../../model/cards/cardForm';
import type { CardBrandName } from '../../model/cards/cardRules';

// The rules are those of the main layer's form. This one names a card's brand as the gateway does.

export interface CreditCardFormValues
  extends Omit<PaymentValues, 'cardType' | 'encryptedExpiryMonth' | 'encryptedExpiryYear'> {
  /**
   * Empty as long as the number gives no brand that the gateway knows.
   */
  cardBrand: CardBrand | '';
  billingZip: string;
}
/**
 * The brand is left out because it isn't edited; it follows from the card number.
 */
export type CreditCardFormField = Exclude<keyof CreditCardFormValues, 'cardBrand'>;
export type CreditCardFormErrors = PaymentFormErrors;

/** In any case; Mastercard also by its full name. */
function toCardBrand(name: string): CardBrand | undefined {
  const key = name.toUpperCase();
  // Compares with the enum's values, so an unknown name gives undefined. "Mastercard" and "mc"
  // both give CardBrand.MC.
  return Object.values(CardBrand).find((brand) => brand === (key === 'MASTERCARD' ? CardBrand.MC : key));
}

/** The brand as the main API and the card patterns name it. */
export const toCardType = <Brand extends string>(brand: Brand) =>
  (brand === CardBrand.MC ? 'MASTERCARD' : brand) as Exclude<Brand, 'MC'> | CardBrandName;

/**
 * An unknown name becomes an empty array, which flatMap drops. A name listed twice stays in twice.
 */
export const getSupportedBrands = (names: readonly string[]) =>
  names.flatMap((name) => toCardBrand(name) ?? []);

const fromMainForm = ({ cardType, billingZip, ...values }: PaymentValues): CreditCardFormValues => ({
  ...values,
  cardBrand: toCardBrand(cardType) ?? '',
  billingZip: billingZip ?? '',
});

/**
 * Undoes fromMainForm for the brand: MC becomes MASTERCARD again, and an empty brand stays empty.
 */
const toMainForm = ({ cardBrand, ...values }: CreditCardFormValues): PaymentValues => ({
  ...values,
  cardType: toCardType(cardBrand),
});

export const initialCreditCardFormValues = (start?: { billingCountry?: string; userDetailsName?: string }) =>
  fromMainForm(initialPaymentState(start));

export const initialCreditCardFormErrors = (): CreditCardFormErrors => ({});

export const testCreditCardFormValues = (options?: Parameters<typeof testCardPaymentState>[0]) =>
  fromMainForm(testCardPaymentState(options));

export function mapDeliveryAddressToCreditCardForm(address?: DeliveryAddressParts | null) {
  // Takes out the nulls, which the gateway's addresses may hold, so that such a part counts as
  // missing. Missing parts come out as empty strings.
  const parts = Object.entries(address ?? {}).filter(([, text]) => text !== null);
  return mapDeliveryToCCFormAddress(Object.fromEntries(parts));
}

/** The form after one edit. */
export function onCreditCardFormChange(
  name: CreditCardFormField,
  value: string | boolean,
  values: CreditCardFormValues,
  errors: CreditCardFormErrors,
  formatMessage: FormatMessage,
  supportedBrands: readonly CardBrand[],
): { state: CreditCardFormValues; formErrors: CreditCardFormErrors } {
  // A boolean field skips the main form's rules, and the errors stay as they were.
  if (typeof value === 'boolean') return { state: { ...values, [name]: value }, formErrors: errors };
  // The main form compares brands in its own spelling, so [MC] has to go in as ['MASTERCARD'].
  const accepted = supportedBrands.map(toCardType);
  const { state, formErrors } = onCCFormChange(
    name,
    value,
    toMainForm(values),
    errors,
    formatMessage,
    accepted,
  );
  // The edited field's message is emptied last and so wins over one from onCCFormChange. While the
  // guest types, a number of an unaccepted brand shows in isCardNumberValid and not as a message.
  return { state: fromMainForm(state), formErrors: { ...formErrors, [name]: '' } };
}

/** Adds the message of every rule that fails, and clears none. */
export function getCreditCardFormErrors(
  values: CreditCardFormValues,
  errors: CreditCardFormErrors,
  formatMessage: FormatMessage,
  fields: PaymentFieldVariations = defaultPaymentFieldVariation,
  fallbackCountry?: string,
) {
  return getCCFormErrors(toMainForm(values), errors, formatMessage, fields, fallbackCountry);
}

export const getCreditCardErrorMessage = ({
  errors,
  formatMessage,
}: {
  errors: CreditCardFormErrors;
  formatMessage: FormatMessage;
}) => getErrorMessage(errors, formatMessage);

/** For a field that takes no digits. */
export const excludeNumeric = (text: string) => text.replace(/\d/g, '');
