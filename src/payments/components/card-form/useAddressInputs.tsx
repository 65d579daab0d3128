/*
 * Prepares the billing address inputs as separate elements, so that the caller decides on their
 * layout. The form's variation says which ones exist, and the chosen country supplies the props of
 * the region and postal code. Values and errors pass through `bindField`, except for the country,
 * which is a select and is wired by hand.
 */
import { useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import { TextInput } from '@/ui/inputs/TextInput';
import { FormControl } from '@/universal-components';
import { useCreditCardFormProps } from '../../hooks/useCreditCardFormProps';
import { CountrySelect } from './CountrySelect';
import { bindField, Cell, type VariedInputsProps } from './cardInputs';

/** The inputs of the billing address that the variation asks for. The last four go into a `FieldRow`. */
export function useAddressInputs(form: VariedInputsProps) {
  const { formatMessage } = useIntl();
  const { feCountryCode } = useLocale();
  const { paymentValues, errors, onChange, paymentFieldVariations: fields } = form;
  const { billingCountry } = paymentValues;
  // Until a country is chosen, the locale's country stands in, so both fields have props from the
  // start. The fallback covers null and undefined only, and it isn't written into the form.
  const { postalCodeInputProps, regionInputProps } = useCreditCardFormProps(billingCountry ?? feCountryCode);
  // An entry is an element, or the falsy flag itself when the field is left out, so it can be
  // rendered or tested directly. Spread order matters: the apartment turns off the `required` that
  // `bindField` sets, and the country's props override the bound ones for region and postal code.
  return {
    country: fields.country && (
      <FormControl isInvalid={Boolean(errors.billingCountry)} m="0">
        <CountrySelect
          // It keeps its own choice, which a reset of the form must reach.
          key={billingCountry}
          label={formatMessage({ id: 'country' })}
          value={billingCountry}
          errorMessage={errors.billingCountry}
          onChange={(country) => onChange('billingCountry', country)}
          testID="billingCountry"
        />
        <FormControl.ErrorMessage>{errors.billingCountry}</FormControl.ErrorMessage>
      </FormControl>
    ),
    street: fields.addressLine1 && (
      <TextInput
        {...bindField('billingStreetAddress', form)}
        label={formatMessage({ id: 'billingStreet' })}
        autoComplete="address-line1"
      />
    ),
    apartment: fields.addressLine2 && (
      <Cell>
        <TextInput
          {...bindField('billingApt', form)}
          required={false}
          label={formatMessage({ id: 'billingApartment' })}
          autoComplete="address-line2"
        />
      </Cell>
    ),
    city: fields.city && (
      <Cell>
        <TextInput {...bindField('billingCity', form)} label={formatMessage({ id: 'billingCity' })} />
      </Cell>
    ),
    region: fields.state && (
      <Cell>
        <TextInput {...bindField('billingState', form)} {...regionInputProps} />
      </Cell>
    ),
    postalCode: fields.zip && (
      <Cell>
        <TextInput
          {...bindField('billingZip', form)}
          {...postalCodeInputProps}
          autoComplete="postal-code"
          autoCapitalize="characters"
        />
      </Cell>
    ),
  };
}
