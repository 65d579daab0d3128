import { useIntl } from 'react-intl';
import { TextInput, type TextInputProps } from '@/ui/inputs/TextInput';
import { TextInputMask } from '@/ui/inputs/TextInputMask';
import { Box, HStack } from '@/universal-components';
import type { CardForm } from '../../hooks/useCardForm';
import { creditCardNumberMask, expiryMask } from '../../model/cards/masks';
import { CreditCardIcon } from './CreditCardIcon';

type FormParts = Pick<CardForm, 'paymentValues' | 'errors' | 'onChange' | 'inputRef'>;
type TextField =
  | 'nameOnCard'
  | 'cardNumber'
  | 'expiry'
  | 'cvv'
  | `billing${'StreetAddress' | 'Apt' | 'City' | 'State' | 'Zip'}`;

export interface CardInputsProps extends FormParts {
  labelProps?: TextInputProps['labelProps'];
}

/** What ties an input to its field of the form. */
export const bindField = (field: TextField, form: CardInputsProps) => ({
  ref: form.inputRef(field),
  value: form.paymentValues[field] ?? '',
  errorMessage: form.errors[field],
  onChangeText: (text: string) => form.onChange(field, text),
  labelProps: form.labelProps,
  testID: field,
  required: true,
  autoCorrect: false,
});

export const FieldRow = HStack.withConfig({ space: '3' });
export const Cell = Box.withConfig({ flex: 1 });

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

export function FirstDataCreditCardInputs({
  paymentFieldVariations: fields,
  ...form
}: CardInputsProps & Pick<CardForm, 'paymentFieldVariations'>) {
  const { number, expiry, cvv, monthYear } = useCardFields(form);
  const { isCardNumberValid, cardType } = form.paymentValues;
  return (
    <>
      {fields.cardNumber && (
        <TextInputMask
          {...number}
          mask={creditCardNumberMask}
          placeholder=""
          endIcon={isCardNumberValid && <CreditCardIcon cardType={cardType} />}
        />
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
