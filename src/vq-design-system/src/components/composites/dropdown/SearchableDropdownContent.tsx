import { use, useEffect, useEffectEvent, useState } from 'react';
import noop from '@/core/utils/noop';
import { SheetTextInput } from '../../inputs/SheetTextInput';
import { Box } from '../../primitives/layout/Box';
import { RadioGroup } from '../radio/RadioGroup';
import { Search } from '../search/Search';
import { DropdownSheetContext } from '../sheet/dropdownSheetContext';
import { SheetHeader } from '../sheet/SheetHeader';
import { DropdownItem } from './DropdownItem';
import { FakeSearch } from './FakeSearch';
import { OptionList } from './OptionList';

type LabelledOption = string | { readonly label: string };

interface SearchableDropdownContentProps<Option extends LabelledOption> {
  /** The options that fit the search. The owner looks for them as the guest types. */
  data?: Option[];
  headerTitle?: string;
  onSearchChange?: (text: string) => void;
  searchIsLoading?: boolean;
  searchPlaceholder?: string;
  testID?: string;
}

const labelOf = (option: LabelledOption) => (typeof option === 'string' ? option : option.label);

const startsWith = (label: string, text: string) => label.toLowerCase().startsWith(text.toLowerCase());

/** What an owner puts into its sheet for a searchable dropdown. The sheet's footer confirms the choice. */
export function SearchableDropdownContent<Option extends LabelledOption>({
  data = [],
  headerTitle = '',
  onSearchChange = noop,
  searchIsLoading = false,
  searchPlaceholder = '',
  testID = 'searchableDropdown',
}: SearchableDropdownContentProps<Option>) {
  const { selectedOption, setSelectedOption } = use(DropdownSheetContext);
  const [text, setText] = useState('');
  const [isFocused, setIsFocused] = useState(false);

  // Clears the selection when this unmounts, so that the next dropdown doesn't start with it.
  const forget = useEffectEvent(() => setSelectedOption(undefined));
  useEffect(() => () => forget(), []);

  const changeText = (next: string) => {
    setText(next);
    onSearchChange(next);
  };
  return (
    <>
      <SheetHeader title={headerTitle} closeOnX />
      <Box mx="4" mt="6">
        <Search
          value={text}
          onChangeText={changeText}
          placeholder={searchPlaceholder}
          overrides={{ TextInput: { component: SheetTextInput } }}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          testID={`${testID}-search`}
        />
        {/* Only drawn: touches and screen readers go to the real field beneath. */}
        <Box position="absolute" top={0} left={0} right={0} pointerEvents="none" aria-hidden>
          <FakeSearch
            value={text}
            placeholder={searchPlaceholder}
            autoCompleteValue={data.map(labelOf).find((label) => startsWith(label, text))}
            pressed={isFocused}
            isLoading={searchIsLoading}
          />
        </Box>
      </Box>
      {/* A fixed height, so that the sheet doesn't jump while results change. */}
      <RadioGroup flexGrow={1} flexShrink={1} flexBasis={360} px="4">
        <OptionList
          data={data}
          keyExtractor={labelOf}
          renderItem={({ item }) => (
            <DropdownItem
              value={item as unknown}
              selectedValue={selectedOption}
              onSelection={setSelectedOption}
              testID={`${testID}-option`}
            >
              {labelOf(item)}
            </DropdownItem>
          )}
        />
      </RadioGroup>
    </>
  );
}
