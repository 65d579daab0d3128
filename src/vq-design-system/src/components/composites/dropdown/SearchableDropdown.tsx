import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { TextInput, type TextInputProps } from '../../inputs/TextInput';
import { SearchableDropdownContent } from './SearchableDropdownContent';
import { SearchableDropdownFooter } from './SearchableDropdownFooter';

type SearchableDropdownProps = Omit<TextInputProps, 'ref'> & {
  /** Asks the owner to fill a sheet with the search and to open it. */
  openSheet: () => void;
  selectedValue?: string;
};

/** A field whose value is searched for in a sheet. It never keeps the focus, nor a keyboard. */
export function SearchableDropdown({
  openSheet,
  selectedValue,
  testID = 'searchableDropdown',
  ...props
}: SearchableDropdownProps) {
  const field = useRef<TextInputInstance>(null);
  return (
    <TextInput
      accessibilityRole="search"
      value={selectedValue}
      showSoftInputOnFocus={false}
      testID={testID}
      onFocus={() => {
        openSheet();
        field.current?.blur();
      }}
      {...props}
      ref={field}
    />
  );
}

SearchableDropdown.Content = SearchableDropdownContent;
SearchableDropdown.Footer = SearchableDropdownFooter;
