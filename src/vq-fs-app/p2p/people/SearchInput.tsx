/*
 * A search field whose text is owned by the parent, with a clear button that appears once
 * something is typed.
 */
import { Icons, Pressable, SheetTextInput } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';

interface SearchInputProps {
  searchText: string;
  handleSearch: (text: string) => void;
}

/**
 * Clearing goes through handleSearch('') like typing does, so the search state resets along with
 * the text. While the field is empty, a plain icon that can't be pressed takes the button's place.
 */
export const SearchInput = ({ searchText, handleSearch }: SearchInputProps) => (
  <SheetTextInput
    accessibilityLabel={getCopy().p2pPeople.search}
    placeholder={getCopy().p2pPeople.searchPlaceholder}
    value={searchText}
    onChangeText={handleSearch}
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="off"
    returnKeyType="search"
    leftElement={<Icons.Search />}
    rightElement={
      searchText ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={getCopy().p2pPeople.clearSearch}
          size={44}
          alignItems="flex-end"
          justifyContent="center"
          onPress={() => handleSearch('')}
        >
          <Icons.Close />
        </Pressable>
      ) : (
        <Icons.QrCode />
      )
    }
  />
);
