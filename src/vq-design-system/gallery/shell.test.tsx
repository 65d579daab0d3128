/*
 * Renders the gallery with two mocked examples and checks that both pages show before anything is
 * chosen, then that a chosen page and mode end up together in the address's search part.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Gallery } from './Gallery';

jest.mock('./examples', () => ({ examples: { button: () => null, sheet: () => null } }));
jest.mock('expo-font', () => ({ useFonts: () => [true, null] }));

it('shows every page at first, and keeps each choice in the address', async () => {
  const location = { search: '' };
  Object.assign(globalThis, { location });
  await render(<Gallery />);
  expect(screen.getAllByTestId(/^page-/)).toHaveLength(2);

  await fireEvent.press(screen.getAllByText('sheet')[0]);
  await fireEvent.press(screen.getByText('dark'));
  expect(location.search).toBe('page=sheet&mode=dark');
});
