import { useState } from 'react';
import { useIntl } from 'react-intl';
import { AutocompleteAddressInput } from './AutocompleteAddressInput';

interface SearchBarProps {
  /** Only the first text is taken from these two. */
  value?: string;
  defaultValue?: string;
  /** When the field loses the focus. */
  onInputValueChange?: (text: string) => void;
  onAddressSelected: (address: string, placeId: string) => void;
}

/** The store locator's search. It keeps its own text, so that typing redraws nothing around it. */
export function SearchBar({ value, defaultValue, onInputValueChange, onAddressSelected }: SearchBarProps) {
  const { formatMessage } = useIntl();
  const [text, setText] = useState(defaultValue || value || '');
  return (
    <AutocompleteAddressInput
      value={text}
      label={formatMessage({ id: 'yourAddress' })}
      onInputValueChange={setText}
      onAddressSelected={(address, placeId) => {
        setText(address);
        onAddressSelected(address, placeId);
      }}
      onBlur={() => onInputValueChange?.(text)}
      testID="storelocator-autocomplete"
    />
  );
}
