/*
 * Lets an address be typed in parts and reports it as one result after each change. Every field
 * holds its text together with its validity, judged by a rule bound to the country. `change`
 * stores the new fields and reports the whole form, while `hold` only stores them. The ref
 * `latest` is always written before the state, so handlers that run between two drawings build on
 * each other.
 */
import { useRef, useState } from 'react';
import { VStack } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import {
  NUMBER_END,
  validateAddressLine1,
  validateAddressLine2,
  validateCity,
  validateCountry,
  validatePostalCode,
  validateProvince,
} from '../model/fieldRules';
import { CANADA, formatAddressLine1, type KycAddress } from '../model/kycAddress';
import {
  type AddressFieldState,
  changeInput,
  createInitialInitialInputState,
  updateInput,
  type Validator,
} from './form/addressFields';
import { AddressCountryDropdown, AddressLine, AddressProvinceEntry } from './form/addressFormParts';
import type { AddressResult } from './search/useAddressSearchSheet';

type Name = 'line1' | 'line2' | 'city' | 'province' | 'postalCode' | 'country';
type Form = Record<Name, AddressFieldState>;

const RULES = {
  line1: validateAddressLine1,
  line2: validateAddressLine2,
  city: validateCity,
  province: validateProvince,
  postalCode: validatePostalCode,
  country: validateCountry,
};

/**
 * Binds a rule to a country, and trims first so that spaces at the ends don't count as an error.
 */
const ruleOf =
  (name: Name, country: string): Validator =>
  (value) =>
    RULES[name](value.trim(), country);

/**
 * A missing country counts as Canada, for the country field as well as for the other rules. Only
 * the second line may stay empty.
 */
function createForm(address: Partial<KycAddress> = {}): Form {
  const { country = CANADA } = address;
  const field = (name: Name, value?: string) =>
    createInitialInitialInputState(value, { validator: ruleOf(name, country), optional: name === 'line2' });
  return {
    line1: field('line1', formatAddressLine1(address)),
    line2: field('line2', address.unitNumber),
    city: field('city', address.city),
    province: field('province', address.province),
    postalCode: field('postalCode', address.postalCode),
    country: field('country', country),
  };
}

/**
 * The fields keep what was typed; trimming and the postal code's capitals are applied to the
 * result alone, so the text doesn't change under the guest's fingers. One invalid field makes the
 * whole address invalid, but the data is still given.
 */
function resultOf(form: Form): AddressResult {
  const text = (name: Name) => form[name].value.trim();
  const line1 = text('line1');
  // The building number is what stands before the first `NUMBER_END`, and the street is the rest
  // without that separator. A line with no separator goes wholly into the number and leaves the
  // street empty.
  const [buildingNumber] = line1.split(NUMBER_END);
  return {
    isValid: Object.values(form).every((field) => field.isValid),
    data: {
      buildingNumber,
      street: line1.slice(buildingNumber.length).replace(NUMBER_END, ''),
      unitNumber: text('line2'),
      city: text('city'),
      province: text('province'),
      postalCode: text('postalCode').toUpperCase(),
      country: text('country'),
    },
  };
}

interface AddressInputProps {
  /**
   * Read on mount only, so a parent may pass each result back without resetting the fields.
   */
  initialAddress?: Partial<KycAddress>;
  /** Without them any country may be chosen. */
  countries?: readonly string[];
  /**
   * Gets invalid addresses too, and isn't called on mount.
   */
  onChange: (result: AddressResult) => void;
}

/** An address typed field by field. A field shows its error once it has been left. */
export function AddressInput({ initialAddress, countries, onChange }: AddressInputProps) {
  const copy = getCopy().addressInput;
  const [form, setForm] = useState(() => createForm(initialAddress));
  // An Android phone fills in all fields before the next drawing.
  const latest = useRef(form);
  const country = form.country.value;

  // If the first line and the city are filled in at once, the second call starts from the first
  // one's fields. Built on `form`, it would drop them.
  const hold = (fields: Partial<Form>) => {
    latest.current = { ...latest.current, ...fields };
    setForm(latest.current);
  };
  const change = (fields: Partial<Form>) => {
    hold(fields);
    onChange(resultOf(latest.current));
  };
  const handlersOf = (name: Name) => ({
    field: form[name],
    onChangeText: (value: string) =>
      change({ [name]: updateInput(latest.current[name], value, ruleOf(name, country)) }),
    // Leaving a field changes how it is judged, not its text, so the parent isn't told.
    onBlur: () => hold({ [name]: changeInput(latest.current[name], latest.current[name].value) }),
  });
  // The old province belongs to the old country and is emptied. The postal code keeps its text but
  // is checked by the new country's rule. Choosing the same country again must do nothing, or the
  // province would be lost.
  const changeCountry = (code: string) => {
    if (code === country) return;
    change({
      country: changeInput(form.country, code, validateCountry),
      province: createInitialInitialInputState('', { validator: validateProvince }),
      postalCode: updateInput(form.postalCode, form.postalCode.value, ruleOf('postalCode', code)),
    });
  };

  // With exactly one country there is nothing to choose, and the form keeps the country it started
  // with.
  return (
    <VStack space="4">
      {countries?.length !== 1 && (
        <AddressCountryDropdown countries={countries} value={country} onChange={changeCountry} />
      )}
      <AddressLine label={copy.line1Label} autoComplete="address-line1" {...handlersOf('line1')} />
      <AddressLine label={copy.line2Label} autoComplete="address-line2" {...handlersOf('line2')} />
      <AddressLine label={copy.cityLabel} {...handlersOf('city')} />
      <AddressProvinceEntry country={country} countries={countries} {...handlersOf('province')} />
      <AddressLine
        label={copy.postalCodeLabel}
        autoComplete="postal-code"
        autoCapitalize="characters"
        {...handlersOf('postalCode')}
      />
    </VStack>
  );
}
