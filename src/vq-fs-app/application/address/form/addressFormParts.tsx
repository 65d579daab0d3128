/*
 * Supplies the pieces of the manual address form that depend on field state or country. They hold
 * no state: values come in as props and changes go out through callbacks. The province entry
 * builds on the other pieces, choosing between free text and a fixed list.
 */
import type { ComponentProps } from 'react';
import { getCopy } from '../../../copy/copy';
import { ChoiceDropdown, type ChoiceProps } from '../../components/ChoiceDropdown';
import { CountryDropdown } from '../../components/CountryDropdown';
import { Field, TextField } from '../../components/Field';
import { CANADA } from '../../model/kycAddress';
import { PROVINCE_CODES } from '../../model/provinces';
import { type AddressFieldState, isValid } from './addressFields';

type AddressLineProps = ComponentProps<typeof TextField> & { field: AddressFieldState };

/**
 * `input` is spread last, so a caller can override the value, the invalid mark or the error text
 * taken from the field.
 */
export const AddressLine = ({ field, ...input }: AddressLineProps) => (
  <TextField value={field.value} isInvalid={!isValid(field)} errorText={field.validationError} {...input} />
);

export const ProvinceDropdown = (field: ChoiceProps<string>) => (
  <ChoiceDropdown title={getCopy().addressInput.provinceDropdownLabel} choices={PROVINCE_CODES} {...field} />
);

export function AddressCountryDropdown(field: ComponentProps<typeof CountryDropdown>) {
  const copy = getCopy().addressInput;
  return (
    <Field label={copy.countryDropdownLabel}>
      <CountryDropdown placeholder={copy.selectPlaceholder} {...field} />
    </Field>
  );
}

interface AddressProvinceEntryProps {
  field: AddressFieldState;
  country: string;
  countries?: readonly string[];
  onChangeText: (province: string) => void;
  onBlur?: () => void;
}

export function AddressProvinceEntry({
  field,
  country,
  countries,
  onChangeText,
  onBlur,
}: AddressProvinceEntryProps) {
  const copy = getCopy().addressInput;
  // Free text needs both an unrestricted form and a country other than Canada. With no
  // `countries`, 'US' gives a text line and 'CA' the dropdown; with `countries` set to ['CA'] the
  // dropdown is used whatever the country. `onBlur` reaches only the text line.
  if (!countries?.length && country !== CANADA) {
    return (
      <AddressLine
        label={copy.provinceOrStateLabel}
        field={field}
        onChangeText={onChangeText}
        onBlur={onBlur}
      />
    );
  }
  return (
    <Field label={copy.provinceDropdownLabel}>
      <ProvinceDropdown placeholder={copy.selectPlaceholder} value={field.value} onChange={onChangeText} />
    </Field>
  );
}
