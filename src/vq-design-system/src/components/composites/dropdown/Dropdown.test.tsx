/*
 * Covers the dropdown field, its list of options, the searchable list with its footer, and the
 * look-alike of the search field. The lists are rendered inside a `Sheet`. `openSheet` is one mock
 * shared between tests and cleared before each, so that calls don't carry over.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { SkeletonArea } from '../../../skeleton/SkeletonArea';
import { Text } from '../../primitives/text/Text';
import { Sheet } from '../sheet/Sheet';
import { Dropdown } from './Dropdown';
import { FakeSearch } from './FakeSearch';
import { SearchableDropdown } from './SearchableDropdown';

const openSheet = jest.fn();
beforeEach(() => openSheet.mockClear());

test('a dropdown asks for its sheet, unless it is disabled', async () => {
  const { rerender } = await renderWithProviders(<Dropdown openSheet={openSheet} placeholder="Province" />);
  await userEvent.press(screen.getByText('Province'));
  // One call without arguments: the press event isn't passed on to the owner.
  expect(openSheet.mock.calls).toEqual([[]]);
  await rerender(<Dropdown openSheet={openSheet} placeholder="Province" disabled />);
  await userEvent.press(screen.getByText('Province'));
  // Still the one call from before the field was disabled.
  expect(openSheet).toHaveBeenCalledTimes(1);
});

// The value has `disableSkeleton` set, so it wouldn't hide itself; the field has to leave it out
// while loading.
test('a loading dropdown hides its value', async () => {
  await renderWithProviders(
    <SkeletonArea connect>
      <Dropdown openSheet={openSheet} placeholder="Province">
        <Text disableSkeleton>Ontario</Text>
      </Dropdown>
    </SkeletonArea>,
  );
  expect(screen.queryByText('Ontario')).toBeNull();
});

test('the options of a dropdown', async () => {
  const onSelection = jest.fn();
  await renderWithProviders(
    <Sheet>
      <Dropdown.Content
        dropdownTitle="Province"
        data={['Ontario', 'Quebec']}
        renderItem={({ item }) => (
          <Dropdown.Item
            value={item}
            selectedValue="Quebec"
            isDisabled={item === 'Quebec'}
            onSelection={onSelection}
          >
            {item}
          </Dropdown.Item>
        )}
      />
    </Sheet>,
  );
  // Quebec is the selected option and the disabled one at once, so a single radio has both states.
  expect(screen.getByRole('radio', { selected: true })).toBeDisabled();
  await userEvent.press(screen.getByText('Quebec'));
  await userEvent.press(screen.getByText('Ontario'));
  // The press on the disabled Quebec leaves no trace; Ontario arrives as its bare value.
  expect(onSelection.mock.calls).toEqual([['Ontario']]);
});

test('a searched option is confirmed by the footer', async () => {
  const onSelect = jest.fn();
  const onSearchChange = jest.fn();
  await renderWithProviders(
    <Sheet>
      <SearchableDropdown.Content
        data={[{ label: 'Ontario' }, { label: 'Quebec' }]}
        searchPlaceholder="Name"
        onSearchChange={onSearchChange}
      />
      <SearchableDropdown.Footer onSelect={onSelect} />
    </Sheet>,
  );
  await userEvent.type(screen.getByPlaceholderText('Name'), 'o');
  // Typing leaves `data` as it was: Quebec can still be pressed below, though its name has no "o".
  expect(onSearchChange).toHaveBeenCalledWith('o');
  await userEvent.press(screen.getByText('Select'));
  // With nothing chosen yet, pressing the footer's button reports nothing.
  expect(onSelect).not.toHaveBeenCalled();
  await userEvent.press(screen.getByRole('radio', { name: 'Quebec' }));
  await userEvent.press(screen.getByText('Select'));
  // The footer reports the whole item, not just its label.
  expect(onSelect.mock.calls).toEqual([[{ label: 'Quebec' }]]);
});

// Columns: typed value, completion, text shown. "tor" begins Toronto whatever the case, so the
// remaining "onto" follows the bar. Montreal doesn't begin with it, so nothing follows. With no
// typed value the placeholder shows, even though a completion is given.
test.each([
  ['tor', 'Toronto', 'tor|onto'],
  ['tor', 'Montreal', 'tor|'],
  ['', 'Toronto', 'City'],
])('the look-alike for "%s" and %s', async (value, autoCompleteValue, shown) => {
  await renderWithProviders(
    <FakeSearch placeholder="City" value={value} autoCompleteValue={autoCompleteValue} />,
  );
  expect(screen.getByText(shown)).toBeVisible();
});
