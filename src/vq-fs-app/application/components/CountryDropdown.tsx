import { getCopy } from '../../copy/copy';
import { countryTable, getLabelForValue } from '../model/countries';
import { ChoiceDropdown, type ChoiceProps } from './ChoiceDropdown';

/** `countries` limits the choice to these codes. */
export const CountryDropdown = ({
  countries,
  ...field
}: ChoiceProps<string> & { countries?: readonly string[] }) => (
  <ChoiceDropdown
    title={getCopy().addressInput.countryDropdownLabel}
    choices={countryTable.map(({ code }) => code).filter((code) => countries?.includes(code) ?? true)}
    labelOf={getLabelForValue}
    {...field}
  />
);
