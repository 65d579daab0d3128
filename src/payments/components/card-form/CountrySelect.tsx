/*
 * Offers a fixed list of countries in a select with an optional label and disclaimer.
 * `CountrySelectBase` holds the choice and reports it through `onChange`, and the exported
 * `CountrySelect` supplies the countries.
 */
import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { type CountryIso, countryStringLocaleKey, ISOs } from '@/core/locale/countryCodes';
import { Box, FormControl, Select, Text } from '@/universal-components';

const Disclaimer = Text.withConfig({ variant: 'copyTwo', textAlign: 'center' });

export interface CountrySelectProps {
  /**
   * Also the select's accessible name, so leaving it out removes both.
   */
  label?: string;
  value?: string;
  onChange?: (country: string) => void;
  /** Marks the field; the text itself is the caller's to show. */
  errorMessage?: string;
  /**
   * Drawn centred beneath the select.
   */
  disclaimer?: ReactNode;
  testID?: string;
}

interface CountrySelectBaseProps extends CountrySelectProps {
  countries: readonly CountryIso[];
}

/** Keeps its own state: `value` is only read at first. */
function CountrySelectBase({
  countries,
  label,
  value,
  onChange,
  errorMessage,
  disclaimer,
  testID,
}: CountrySelectBaseProps) {
  const { formatMessage } = useIntl();
  // A caller that changes `value` later doesn't move the selection; giving the component a new
  // `key` does, since that mounts it afresh.
  const [country, setCountry] = useState(value);
  // The caller receives the country's code, not its translated name.
  const choose = (next: string) => {
    onChange?.(next);
    setCountry(next);
  };
  return (
    <Box>
      {label && <FormControl.Label>{label}</FormControl.Label>}
      <Select
        selectedValue={country}
        onValueChange={choose}
        placeholder={formatMessage({ id: 'selectACountry' })}
        isInvalid={Boolean(errorMessage)}
        accessibilityLabel={label}
        testID={testID}
      >
        {countries.map((code) => (
          <Select.Item key={code} value={code} label={formatMessage({ id: countryStringLocaleKey[code] })} />
        ))}
      </Select>
      {disclaimer && <Disclaimer>{disclaimer}</Disclaimer>}
    </Box>
  );
}

/**
 * The order here is the order in the menu. Each entry needs a name in `countryStringLocaleKey`.
 * Because `countries` is passed after the spread props, a caller can't replace this list.
 */
const offeredCountries = [ISOs.USA, ISOs.CAN];

/** The countries in which guests of the brand live. */
export const CountrySelect = (props: CountrySelectProps) => (
  <CountrySelectBase {...props} countries={offeredCountries} />
);
