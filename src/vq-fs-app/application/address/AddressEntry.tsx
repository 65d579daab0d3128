/*
 * Offers one address field in two ways, search or typing, and reports both through the same
 * `onChange`. The parent holds the address; only the choice between the two ways is kept here.
 */
import { useState } from 'react';
import { LinkButton } from '../../components/controls/LinkButton';
import { getCopy, getLanguage } from '../../copy/copy';
import { Field } from '../components/Field';
import { formatAddress } from '../model/kycAddress';
import { AddressDropdownInput } from './AddressDropdownInput';
import { AddressInput } from './AddressInput';
import { type AddressResult, useAddressSearchSheet } from './search/useAddressSearchSheet';

interface AddressEntryProps {
  label: string;
  value?: AddressResult;
  onChange: (value: AddressResult) => void;
  /** Of the form; the search knows Canada only. */
  countries?: readonly string[];
  /**
   * If false, the link is gone and the search is the only way.
   */
  canEnterManually?: boolean;
}

/** One address, searched for or typed by hand. */
export function AddressEntry({
  label,
  value,
  onChange,
  countries,
  canEnterManually = true,
}: AddressEntryProps) {
  const copy = getCopy().residentialAddressScreen;
  // Opened from here rather than by the dropdown, so the result goes straight to the parent's
  // `onChange`.
  const { open } = useAddressSearchSheet(getLanguage());
  // Switching unmounts the typed form. What was typed comes back only from `value`, even if
  // incomplete, while the search shows an incomplete address as the placeholder.
  const [isManual, setIsManual] = useState(false);
  return (
    <Field label={label}>
      {isManual ? (
        <AddressInput initialAddress={value?.data} countries={countries} onChange={onChange} />
      ) : (
        <AddressDropdownInput
          accessibilityLabel={label}
          value={value?.isValid ? formatAddress(value.data) : undefined}
          placeholder={copy.residentialAddressPlaceholder}
          openSheet={() => open(onChange)}
        />
      )}
      {canEnterManually && (
        <LinkButton
          label={isManual ? copy.searchInstead : copy.enterManually}
          onPress={() => setIsManual(!isManual)}
        />
      )}
    </Field>
  );
}
