/*
 * Renders the field with a value, focuses it, and checks that one focus asks for the sheet once
 * while the input keeps the soft keyboard from showing.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { SearchableDropdown } from './SearchableDropdown';

it('shows its value, and opens its sheet in place of a keyboard', async () => {
  const openSheet = jest.fn();
  await renderWithProviders(<SearchableDropdown selectedValue="Baker" openSheet={openSheet} />);
  const field = screen.getByDisplayValue('Baker');
  await fireEvent(field, 'focus');
  expect([openSheet.mock.calls.length, field.props.showSoftInputOnFocus]).toEqual([1, false]);
});
