import { useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import { TextInput } from '@/ui/inputs/TextInput';
import { Checkbox, FormControl, Text, VStack } from '@/universal-components';
import type { CardForm } from '../../hooks/useCardForm';
import { useCreditCardFormProps } from '../../hooks/useCreditCardFormProps';
import { usePaymentContext } from '../../paymentContext';
import { CountrySelect } from './CountrySelect';
import { AdyenCustomCardInputs, bindField, Cell, FieldRow, FirstDataCreditCardInputs } from './cardInputs';
import { FormTitle } from './FormTitle';

export const SAVE_CARD_DISCLAIMER = 'saveCardDisclaimer';

interface Frame {
  withBorder?: boolean;
  withPadding?: boolean;
  /** The form keeps what was typed while it is out of sight. */
  isHidden?: boolean;
}

const FormContainer = VStack.withConfig(({ withBorder, withPadding, isHidden }: Frame) => ({
  gap: '4',
  ...(withBorder && { borderWidth: 1, borderColor: 'token.border-color-default', borderRadius: 4 }),
  ...(withPadding && { p: '4' }),
  ...(isHidden && { display: 'none' as const }),
}));

function BillingAddressInputs({ form }: { form: CardForm }) {
  const { formatMessage } = useIntl();
  const { feCountryCode } = useLocale();
  const { paymentValues, errors, onChange, paymentFieldVariations: fields } = form;
  const { postalCodeInputProps, regionInputProps } = useCreditCardFormProps(
    paymentValues.billingCountry ?? feCountryCode,
  );
  if (!(fields.country || fields.addressLine1 || fields.city || fields.state || fields.zip)) return null;
  return (
    <>
      <Text fontWeight="bold" mt="2">
        {formatMessage({ id: 'billingAddress' })}
      </Text>
      {form.isDelivery && (
        <Checkbox
          value="sameAsDelivery"
          isChecked={paymentValues.billingAddressSameAsDelivery}
          onChange={() => onChange('billingAddressSameAsDelivery')}
        >
          {formatMessage({ id: 'billingAddressSameAsDelivery' })}
        </Checkbox>
      )}
      {fields.country && (
        <FormControl isInvalid={Boolean(errors.billingCountry)} m="0">
          <CountrySelect
            // It keeps its own choice, which a reset of the form must reach.
            key={paymentValues.billingCountry}
            label={formatMessage({ id: 'country' })}
            value={paymentValues.billingCountry}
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
        {fields.city && (
          <Cell>
            <TextInput {...bindField('billingCity', form)} label={formatMessage({ id: 'billingCity' })} />
          </Cell>
        )}
      </FieldRow>
      <FieldRow>
        {fields.state && (
          <Cell>
            <TextInput {...bindField('billingState', form)} {...regionInputProps} />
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

interface CreditCardFormInputsProps extends Frame {
  form: CardForm;
  /** Where a card may also pay without being stored. */
  showSaveCard?: boolean;
}

/** The card form. Its state comes from `useCardForm`. */
export function CreditCardFormInputs({ form, showSaveCard = false, ...frame }: CreditCardFormInputsProps) {
  const { formatMessage } = useIntl();
  const { isAdyen } = usePaymentContext();
  const { saveCard } = form.paymentValues;
  return (
    <FormContainer {...frame} testID="credit-card-form">
      {form.announcement && <VisuallyHidden role="alert" accessibilityLabel={form.announcement} />}
      <FormTitle title={formatMessage({ id: 'acceptedCards' })} />
      {form.paymentFieldVariations.name && (
        <TextInput
          {...bindField('nameOnCard', form)}
          label={formatMessage({ id: 'nameOnCard' })}
          autoComplete="cc-name"
          autoCapitalize="words"
        />
      )}
      {isAdyen ? <AdyenCustomCardInputs {...form} /> : <FirstDataCreditCardInputs {...form} />}
      <BillingAddressInputs form={form} />
      {showSaveCard && (
        <Checkbox value="saveCard" isChecked={saveCard} onChange={() => form.onChange('saveCard')}>
          {formatMessage({ id: 'saveThisCard' })}
        </Checkbox>
      )}
      {saveCard && <Text variant="copyTwo">{formatMessage({ id: SAVE_CARD_DISCLAIMER })}</Text>}
    </FormContainer>
  );
}
