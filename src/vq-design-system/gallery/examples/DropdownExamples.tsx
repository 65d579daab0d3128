/*
 * Shows the plain dropdown with a short list, a long list and a disabled field, and the searchable
 * one with a filtered list. In both, the field and the sheet that holds the choices are siblings
 * inside a Stage. They are joined by a ref, through which the field opens the sheet, and by state
 * in the parent, through which the choice gets back to the field.
 */
import { useRef, useState } from 'react';
import { Dropdown } from '../../src/components/composites/dropdown/Dropdown';
import { SearchableDropdown } from '../../src/components/composites/dropdown/SearchableDropdown';
import { Sheet, type SheetRef } from '../../src/components/composites/sheet/Sheet';
import { Text } from '../../src/components/primitives/text/Text';
import { Example } from '../Example';
import { Stage } from './SheetExamples';

const PROVINCES = [
  'Alberta',
  'British Columbia',
  'Manitoba',
  'New Brunswick',
  'Newfoundland and Labrador',
  'Nova Scotia',
  'Ontario',
  'Prince Edward Island',
  'Quebec',
  'Saskatchewan',
];

/**
 * Each Province has its own ref and choice, so the two on the page don't affect each other. Both
 * of its fields open the same sheet, but only the first shows the chosen name.
 */
function Province({ options }: { options: string[] }) {
  const sheet = useRef<SheetRef>(null);
  const [province, setProvince] = useState('');
  return (
    <Stage
      sheet={
        <Sheet ref={sheet}>
          <Dropdown.Content
            dropdownTitle="Province"
            value={province}
            data={options}
            renderItem={({ item }) => (
              <Dropdown.Item
                value={item}
                selectedValue={province}
                isDisabled={item === 'Manitoba'}
                onSelection={(value) => {
                  // Stores the choice first, which updates the field and the selectedValue of the
                  // items, then closes the sheet through the ref.
                  setProvince(value);
                  sheet.current?.close();
                }}
              >
                {item}
              </Dropdown.Item>
            )}
          />
        </Sheet>
      }
    >
      <Dropdown placeholder="Province" openSheet={() => sheet.current?.expand()}>
        {province && <Text>{province}</Text>}
      </Dropdown>
      <Dropdown placeholder="Not now" openSheet={() => sheet.current?.expand()} disabled />
    </Stage>
  );
}

/**
 * Typing only narrows the list; the field changes when the footer calls onSelect, which sets
 * province.
 */
function City() {
  const sheet = useRef<SheetRef>(null);
  const [province, setProvince] = useState('');
  // The search text is kept here because the filtering is done here and not by the dropdown. Both
  // sides are lowercased, so "NEW" leaves New Brunswick and Newfoundland and Labrador, and a
  // search with no text leaves the whole list.
  const [search, setSearch] = useState('');
  return (
    <Stage
      sheet={
        <Sheet ref={sheet}>
          <SearchableDropdown.Content
            headerTitle="Find a province"
            searchPlaceholder="Name"
            data={PROVINCES.filter((name) => name.toLowerCase().includes(search.toLowerCase()))}
            onSearchChange={setSearch}
          />
          <Sheet.Footer>
            <SearchableDropdown.Footer onSelect={setProvince} />
          </Sheet.Footer>
        </Sheet>
      }
    >
      <SearchableDropdown
        placeholder="Search a province"
        selectedValue={province}
        openSheet={() => sheet.current?.expand()}
      />
    </Stage>
  );
}

/**
 * The first three provinces end with Manitoba, the disabled item, so the short list shows that
 * state as well as the long one.
 */
export const DropdownExamples = () => (
  <>
    <Example title="Dropdown">
      <Province options={PROVINCES.slice(0, 3)} />
      <Province options={PROVINCES} />
    </Example>
    <Example title="Searchable dropdown">
      <City />
    </Example>
  </>
);
