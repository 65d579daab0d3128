import type { ReactElement } from 'react';
import { useWindowDimensions } from 'react-native';
import { Box, SheetList, Text } from '@/vq-design-system/src';
import type { ContactData } from '../model/people/contactData';
import { ListRow, NewUserListRow } from './ListRow';
import { SearchInput } from './SearchInput';

interface PeopleSection {
  title: string;
  people: ContactData[];
}

type Item = { key: string; title: string } | { key: string; person: ContactData; isTyped?: boolean };

/**
 * Lists everyone once, in the first section that contains them. Headings are left out while a typed handle is
 * offered.
 */
function toItems(sections: PeopleSection[], newUserContact: ContactData[]) {
  const items: Item[] = newUserContact.map((person) => ({ key: person.id, person, isTyped: true }));
  const listed = new Set(newUserContact.map(({ id }) => id));
  for (const { title, people } of sections) {
    const unlisted = people.filter(({ id }) => !listed.has(id));
    if (unlisted.length > 0 && newUserContact.length === 0) items.push({ key: `section ${title}`, title });
    for (const person of unlisted) {
      listed.add(person.id);
      items.push({ key: person.id, person });
    }
  }
  return items;
}

const SectionListHeader = ({ title }: { title: string }) => (
  <Text variant="labelS" color="secondary_2" accessibilityRole="header" pt="4" pb="1">
    {title}
  </Text>
);

interface ContactListProps {
  sections: PeopleSection[];
  newUserContact: ContactData[];
  selectedData: ContactData[];
  isOneOfSeveral: boolean;
  onContactSelect: (contact: ContactData) => void;
  searchText: string;
  handleSearch: (text: string) => void;
  footer: ReactElement;
}

/** A share of the screen's height. It is fixed, so that the sheet doesn't shrink during a search. */
const HEIGHT = 0.62;

/** The search field over the people to choose from: the body of both sheets that pick people. */
export function ContactList({
  sections,
  newUserContact,
  selectedData,
  isOneOfSeveral,
  onContactSelect,
  searchText,
  handleSearch,
  footer,
}: ContactListProps) {
  const { height } = useWindowDimensions();

  const renderItem = ({ item }: { item: Item }) => {
    if ('title' in item) return <SectionListHeader title={item.title} />;
    const row = {
      contact: item.person,
      isOneOfSeveral,
      isChosen: selectedData.some(({ id }) => id === item.person.id),
      onListRowPress: onContactSelect,
    };
    return item.isTyped ? <NewUserListRow {...row} /> : <ListRow {...row} searchText={searchText} />;
  };

  return (
    <Box height={Math.round(height * HEIGHT)} flexShrink={1}>
      <SearchInput searchText={searchText} handleSearch={handleSearch} />
      <SheetList
        // The sheet's body already keeps clear of the footer.
        enableFooterMarginAdjustment={false}
        data={toItems(sections, newUserContact)}
        keyExtractor={({ key }: Item) => key}
        renderItem={renderItem}
        initialNumToRender={16}
        ListFooterComponent={footer}
      />
    </Box>
  );
}
