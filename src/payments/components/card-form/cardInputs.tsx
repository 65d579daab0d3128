/*
 * Builds the inputs for a card's name, number, expiry and CVV, with and without masks. `bindField`
 * ties an input to one field of the form, and `useCardFields` adds the labels, autofill hints and
 * keyboards that both card layouts share. The layouts then spread these props and override what
 * differs. No value is kept here: text goes out through `onChange` and comes back in
 * `paymentValues`.
 */
import { useIntl } from 'react-intl';
import { expiryMask } from '@/ui/inputs/expiryMask';
import { TextInput, type TextInputProps } from '@/ui/inputs/TextInput';
import { TextInputMask } from '@/ui/inputs/TextInputMask';
import { Box, HStack } from '@/universal-components';
import type { CardForm } from '../../hooks/useCardForm';
import type { PaymentFieldVariations, PaymentFormErrors, PaymentValues } from '../../model/cards/cardForm';
import { creditCardNumberMask } from '../../model/cards/masks';
import { CreditCardIcon } from './CreditCardIcon';

/**
 * The template spells out five names, from `billingStreetAddress` to `billingZip`. The names
 * double as test ids.
 */
type TextField =
  | 'nameOnCard'
  | 'cardNumber'
  | 'expiry'
  | 'cvv'
  | `billing${'StreetAddress' | 'Apt' | 'City' | 'State' | 'Zip'}`;

type Field = TextField | 'billingCountry';

/** What the inputs need of a form, in either layer. */
export interface CardInputsProps {
  /**
   * Only the fields that the inputs read are asked for, so a form with a smaller set of values
   * fits too.
   */
  paymentValues: Pick<PaymentValues, Field>;
  errors: PaymentFormErrors;
  onChange: (field: Field, text: string) => void;
  inputRef?: CardForm['inputRef'];
  labelProps?: TextInputProps['labelProps'];
}

/** For the inputs that the variation may hide. */
export interface VariedInputsProps extends CardInputsProps {
  paymentFieldVariations: PaymentFieldVariations;
}

/** What ties an input to its field of the form. */
export const bindField = (field: TextField, form: CardInputsProps) => ({
  ref: form.inputRef?.(field),
  value: form.paymentValues[field] ?? '',
  errorMessage: form.errors[field],
  // The field's name is bound here, so an input needs to report no more than its text.
  onChangeText: (text: string) => form.onChange(field, text),
  labelProps: form.labelProps,
  testID: field,
  required: true,
  autoCorrect: false,
});

export const FieldRow = HStack.withConfig({ space: '3' });
/**
 * Cells share a row equally, and one left alone takes the full width.
 */
export const Cell = Box.withConfig({ flex: 1 });

/**
 * Props set after the `bindField` spread win over it. That is how the number field shows an error
 * about the card's type ahead of one about the number itself. The CVV stops at four characters.
 */
function useCardFields(form: CardInputsProps) {
  const { formatMessage } = useIntl();
  const keyboardType = 'numeric';
  const numberLabel = formatMessage({ id: 'creditCardNumber' });
  const cvvLabel = formatMessage({ id: 'cvv' });
  const expiryLabel = formatMessage({ id: 'cardExpiration' });
  return {
    number: {
      ...bindField('cardNumber', form),
      errorMessage: form.errors.cardType || form.errors.cardNumber,
      label: numberLabel,
      accessibilityLabel: numberLabel,
      autoComplete: 'cc-number',
      keyboardType,
    },
    expiry: {
      ...bindField('expiry', form),
      label: expiryLabel,
      accessibilityLabel: expiryLabel,
      autoComplete: 'cc-exp',
      keyboardType,
    },
    cvv: {
      ...bindField('cvv', form),
      label: cvvLabel,
      accessibilityLabel: cvvLabel,
      autoComplete: 'cc-csc',
      keyboardType,
      maxLength: 4,
    },
    monthYear: formatMessage({ id: 'monthYearShort' }),
  } as const;
}

/**
 * Takes no variations, so all three fields are always present. These are plain inputs: '1245'
 * stays as typed, where the masked layout shows '12/45'. The expiry's visible label becomes the
 * short month and year, while its accessibility label stays the full one.
 */
export function AdyenCustomCardInputs(form: CardInputsProps) {
  const { number, expiry, cvv, monthYear } = useCardFields(form);
  return (
    <>
      <TextInput {...number} />
      <FieldRow>
        <Cell>
          <TextInput {...expiry} label={monthYear} />
        </Cell>
        <Cell>
          <TextInput {...cvv} />
        </Cell>
      </FieldRow>
    </>
  );
}

/**
 * The name is the one card field drawn apart from the layouts, so it stands the same above either
 * of them.
 */
export function NameOnCardInput(form: VariedInputsProps) {
  const { formatMessage } = useIntl();
  if (!form.paymentFieldVariations.name) return null;
  return (
    <TextInput
      {...bindField('nameOnCard', form)}
      label={formatMessage({ id: 'nameOnCard' })}
      autoComplete="cc-name"
      autoCapitalize="words"
    />
  );
}

/**
 * Each field appears only if its variation flag is set. The variations and the icon are taken out
 * first, and the rest is the plain form that `useCardFields` expects.
 */
export function MaskedCardInputs({
  paymentFieldVariations: fields,
  brandIcon,
  ...form
}: VariedInputsProps & { brandIcon: TextInputProps['endIcon'] }) {
  const { number, expiry, cvv, monthYear } = useCardFields(form);
  return (
    <>
      {fields.cardNumber && (
        <TextInputMask {...number} mask={creditCardNumberMask} placeholder="" endIcon={brandIcon} />
      )}
      <FieldRow>
        {fields.expiration && (
          <Cell>
            <TextInputMask {...expiry} mask={expiryMask} placeholder={monthYear} />
          </Cell>
        )}
        {fields.cvv && (
          <Cell>
            <TextInput {...cvv} />
          </Cell>
        )}
      </FieldRow>
    </>
  );
}

/**
 * Asks for the full `paymentValues`, because the validity flag and the card type are not among the
 * input fields.
 */
export function FirstDataCreditCardInputs(form: VariedInputsProps & Pick<CardForm, 'paymentValues'>) {
  // The icon waits until the number is valid, so no brand is shown for a half-typed one. A valid
  // card of a type without an icon shows none either.
  const { isCardNumberValid, cardType } = form.paymentValues;
  return (
    <MaskedCardInputs {...form} brandIcon={isCardNumberValid && <CreditCardIcon cardType={cardType} />} />
  );
}
