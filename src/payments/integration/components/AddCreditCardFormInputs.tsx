import { useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import { TextInput } from '@/ui/inputs/TextInput';
import { TextInputMask } from '@/ui/inputs/TextInputMask';
import Styles from '@/ui/legacy-styles/styles';
import { Box, Checkbox, FormControl, Text, VStack } from '@/universal-components';
import { CountrySelect } from '../../components/card-form/CountrySelect';
import { Cell, FieldRow } from '../../components/card-form/cardInputs';
import type { createFieldFocus } from '../../hooks/fieldFocus';
import { useCreditCardFormProps } from '../../hooks/useCreditCardFormProps';
import { creditCardNumberMask, expiryMask } from '../../model/cards/masks';
import { usePaymentFieldVariations } from '../hooks/usePaymentFieldVariations';
import type { CreditCardFormErrors, CreditCardFormField, CreditCardFormValues } from '../model/cardForm';
import { CreditBrandIcon } from './methodIcons';

interface Frame {
  $withPadding?: boolean;
  $withBorder?: boolean;
  isHidden?: boolean;
}

const FormContainer = VStack.withConfig(({ $withPadding, $withBorder, isHidden }: Frame) => ({
  gap: '4',
  ...($withPadding && { p: { base: '0', md: '4' } }),
  ...($withBorder && { bg: 'white', borderWidth: { base: 0, md: 1 }, borderColor: Styles.color.grey.four }),
  ...(isHidden && { opacity: 0, pointerEvents: 'none' as const }),
}));

interface FormProps {
  values: CreditCardFormValues;
  errors: CreditCardFormErrors;
  onChange: (name: CreditCardFormField, value: string | boolean) => void;
  /** What screen readers are told after a submit that found errors. */
  errorSummary?: string;
  inputRef?: ReturnType<typeof createFieldFocus>['inputRef'];
  /** Off where the card pays once, whatever the guest would say. */
  showSaveCard?: boolean;
}

type TextField =
  | 'nameOnCard'
  | 'cardNumber'
  | 'expiry'
  | 'cvv'
  | `billing${'StreetAddress' | 'Apt' | 'City' | 'State' | 'Zip'}`;

const bindField = (name: TextField, { values, errors, onChange, inputRef }: FormProps) => ({
  ref: inputRef?.(name),
  value: values[name] ?? '',
  errorMessage: errors[name],
  onChangeText: (text: string) => onChange(name, text),
  testID: name,
  required: true,
  autoCorrect: false,
});

function CardFields({ form }: { form: FormProps }) {
  const { formatMessage } = useIntl();
  const fields = usePaymentFieldVariations();
  const { values, errors } = form;
  return (
    <>
      {fields.name && (
        <TextInput
          {...bindField('nameOnCard', form)}
          label={formatMessage({ id: 'nameOnCard' })}
          autoComplete="cc-name"
          autoCapitalize="words"
        />
      )}
      {fields.cardNumber && (
        <TextInputMask
          {...bindField('cardNumber', form)}
          errorMessage={errors.cardType || errors.cardNumber}
          label={formatMessage({ id: 'creditCardNumber' })}
          mask={creditCardNumberMask}
          placeholder=""
          autoComplete="cc-number"
          keyboardType="numeric"
          endIcon={
            <Box {...hiddenAccessibilityPlatformProps}>
              <CreditBrandIcon brand={values.cardBrand || undefined} />
            </Box>
          }
        />
      )}
      <FieldRow>
        {fields.expiration && (
          <Cell>
            <TextInputMask
              {...bindField('expiry', form)}
              label={formatMessage({ id: 'cardExpiration' })}
              mask={expiryMask}
              placeholder={formatMessage({ id: 'monthYearShort' })}
              autoComplete="cc-exp"
              keyboardType="numeric"
            />
          </Cell>
        )}
        {fields.cvv && (
          <Cell>
            <TextInput
              {...bindField('cvv', form)}
              label={formatMessage({ id: 'cvv' })}
              autoComplete="cc-csc"
              keyboardType="numeric"
              maxLength={4}
            />
          </Cell>
        )}
      </FieldRow>
    </>
  );
}

function AddressFields({ form }: { form: FormProps }) {
  const { formatMessage } = useIntl();
  const { feCountryCode } = useLocale();
  const fields = usePaymentFieldVariations();
  const { values, errors, onChange } = form;
  const { postalCodeInputProps, regionInputProps } = useCreditCardFormProps(
    values.billingCountry ?? feCountryCode,
  );
  return (
    <>
      {fields.country && (
        <FormControl isInvalid={Boolean(errors.billingCountry)} m="0">
          <CountrySelect
            // It keeps its own choice, which a reset of the form must reach.
            key={values.billingCountry}
            label={formatMessage({ id: 'country' })}
            value={values.billingCountry}
            errorMessage={errors.billingCountry}
            onChange={(country) => onChange('billingCountry', country)}
            testID="billingCountry"
          />
          <FormControl.ErrorMessage>{errors.billingCountry}</FormControl.ErrorMessage>
        </FormControl>
      )}
      {fields.addressLine1 && (
        <TextInput
          {...bindField('billingStreetAddress', form)}
          label={formatMessage({ id: 'billingStreet' })}
          autoComplete="address-line1"
        />
      )}
      <FieldRow>
        {fields.city && (
          <Cell>
            <TextInput {...bindField('billingCity', form)} label={formatMessage({ id: 'billingCity' })} />
          </Cell>
        )}
        {fields.state && (
          <Cell>
            <TextInput {...bindField('billingState', form)} {...regionInputProps} />
          </Cell>
        )}
      </FieldRow>
      <FieldRow>
        {fields.addressLine2 && (
          <Cell>
            <TextInput
              {...bindField('billingApt', form)}
              required={false}
              label={formatMessage({ id: 'billingApartment' })}
              autoComplete="address-line2"
            />
          </Cell>
        )}
        {fields.zip && (
          <Cell>
            <TextInput
              {...bindField('billingZip', form)}
              {...postalCodeInputProps}
              autoComplete="postal-code"
              autoCapitalize="characters"
            />
          </Cell>
        )}
      </FieldRow>
    </>
  );
}

/** The card form. Its values and messages are the caller's. */
export function AddCreditCardFormInputs({ $withPadding, $withBorder, isHidden, ...form }: FormProps & Frame) {
  const { formatMessage } = useIntl();
  const { values, onChange, errorSummary, showSaveCard = true } = form;
  return (
    <FormContainer {...{ $withPadding, $withBorder, isHidden }} testID="add-credit-card-form">
      {errorSummary && <VisuallyHidden role="alert" accessibilityLabel={errorSummary} />}
      <CardFields form={form} />
      <AddressFields form={form} />
      {showSaveCard && (
        <VStack gap="1">
          <Checkbox
            value="saveCard"
            isChecked={values.saveCard}
            onChange={() => onChange('saveCard', !values.saveCard)}
          >
            {formatMessage({ id: 'saveThisCard' })}
          </Checkbox>
          <Text variant="copyTwo">{formatMessage({ id: 'saveCardDisclaimer' })}</Text>
        </VStack>
      )}
    </FormContainer>
  );
}
