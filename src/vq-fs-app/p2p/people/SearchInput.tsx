import { Icons, Pressable, SheetTextInput } from '@/vq-design-system/src';

interface SearchInputProps {
  searchText: string;
  handleSearch: (text: string) => void;
}

export const SearchInput = ({ searchText, handleSearch }: SearchInputProps) => (
  <SheetTextInput
    accessibilityLabel="Search people"
    placeholder="Name, @username, phone, email"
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
          accessibilityLabel="Clear search"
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
