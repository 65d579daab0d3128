/*
 * Shows the search field, a line of advice and the current results inside the sheet. Typing and
 * presses go to the shared search actions, and the answers come back through the same context, so
 * this component keeps only the focus of the field for itself. The sheet's header and footer read
 * the same search, which is how a result chosen here enables the button there.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { Fragment, use, useDeferredValue, useState } from 'react';
import { Box, Search, SheetTextInput, Text } from '@/vq-design-system/src';
import { SheetPartsContext } from '@/vq-design-system/src/components/composites/sheet/sheetPartsContext';
import { Line } from '../../../components/controls/Line';
import { getCopy, Language } from '../../../copy/copy';
import { forbiddenAddressCharacters, validateAddressForbiddenCharacters } from '../../model/fieldRules';
import { type AddressSearch, useAddressSearch } from '../addressSearchContext';
import { FakeSearch } from './FakeSearch';
import { ListGroupItem, ListItem } from './resultRows';

/**
 * The order matters, as the first match wins. A failure comes first because it can occur with or
 * without results on screen, and an unusable address comes before the remarks about the lists.
 */
function adviceOf({ hasFailed, address, isValid, isLoading, lists }: AddressSearch) {
  const copy = getCopy().residentialAddressScreen;
  if (hasFailed) return copy.searchFailed;
  if (address && !isValid) return copy.unusable;
  // No list at all means that nothing has been searched yet, whereas one empty list, [[]], means
  // that a search found nothing.
  if (lists.length === 0) return copy.searchHint;
  // While a request runs, an empty list says nothing about the coming answer, so no advice is
  // given.
  return !isLoading && lists.at(-1)?.length === 0 ? copy.noResults : undefined;
}

interface AddressSheetBodyProps {
  searchPlaceholder: string;
  language?: Language;
}

export function AddressSheetBody({ searchPlaceholder, language = Language.En }: AddressSheetBodyProps) {
  const copy = getCopy().residentialAddressScreen;
  const addressSearch = useAddressSearch();
  const { searchValue, selectedId, isLoading, search, select, openGroup } = addressSearch;
  const [isFocused, setIsFocused] = useState(false);
  // The field can take the focus only when the sheet is open, so it is mounted anew then.
  const hasRisen = useDeferredValue(use(SheetPartsContext).isOpen);
  // With [results, members] the group's members are shown. Going back removes them and the results
  // reappear.
  const items = addressSearch.lists.at(-1) ?? [];
  const advice = adviceOf(addressSearch);

  // The real field takes the typing, while the look drawn over it repeats the value and offers the
  // first result's text as completion. Changing the key from 'false' to 'true' remounts the field
  // so that `autoFocus` applies again. Letting handled taps through the keyboard means that a row
  // reacts to the first press instead of only closing the keyboard.
  return (
    <>
      <Box>
        <Search
          key={String(hasRisen)}
          autoFocus={hasRisen}
          autoCorrect={false}
          accessibilityLabel={copy.addressHeaderEnter}
          overrides={{ TextInput: { component: SheetTextInput } }}
          value={searchValue}
          onChangeText={(text) => search(text, language)}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
        />
        <FakeSearch
          placeholder={searchPlaceholder}
          value={searchValue}
          autoCompleteValue={items[0]?.text}
          pressed={isFocused}
          isLoading={isLoading}
          isInvalid={!validateAddressForbiddenCharacters(searchValue)}
          errorText={copy.forbiddenCharacters + forbiddenAddressCharacters}
        />
      </Box>
      {advice && (
        <Text color="secondary_1" mt="4" accessibilityLiveRegion="polite">
          {advice}
        </Text>
      )}
      <BottomSheetScrollView keyboardShouldPersistTaps="handled" style={{ flexShrink: 1, flexGrow: 0 }}>
        <Box pt="2">
          {items.map((item, index) => (
            <Fragment key={item.id}>
              {index > 0 && <Line marginY="0" />}
              {item.isGroup ? (
                <ListGroupItem
                  address={item}
                  searchValue={searchValue}
                  language={language}
                  onPress={(text, id) => openGroup(text, id, language)}
                />
              ) : (
                <ListItem
                  address={item}
                  searchValue={searchValue}
                  selectedValue={selectedId}
                  onSelect={(id) => select(id, language)}
                />
              )}
            </Fragment>
          ))}
        </Box>
      </BottomSheetScrollView>
    </>
  );
}
