/*
 * Tests the search bar through what is on the screen, with the place lookup replaced by promises
 * that the tests settle by hand. Answers can thus come late, out of order or not at all, while the
 * input, the dropdown and the prediction hook beneath run as they are.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import type { Prediction } from '@/platform/services/placesService';
import { getAutocompletePredictions } from '@/restaurants/location/mapService';
import { theme, UclProvider } from '@/universal-components';
import { SearchBar } from './SearchBar';

// Replaces the lookup alone; the hooks also ask this module whether the library is loaded, and
// that part stays real.
jest.mock('@/restaurants/location/mapService', () => ({
  ...jest.requireActual('@/restaurants/location/mapService'),
  getAutocompletePredictions: jest.fn(),
}));

const NO_MATCH = 'No places match your search.';
/**
 * `places('B')` gives the id "id-B", the description "B, ON" and the main text "B".
 */
const places = (...names: string[]) =>
  names.map((name) => ({ placeId: `id-${name}`, description: `${name}, ON`, mainText: name }) as Prediction);

async function show() {
  // Holds one open promise for each text looked up. The keys also record which texts were asked
  // for, in order.
  const answers = new Map<string, PromiseWithResolvers<Prediction[]>>();
  jest.mocked(getAutocompletePredictions).mockImplementation((text) => {
    const answer = Promise.withResolvers<Prediction[]>();
    answers.set(text, answer);
    return answer.promise;
  });
  const handlers = { onAddressSelected: jest.fn(), onInputValueChange: jest.fn() };
  await renderWithProviders(
    <UclProvider theme={theme}>
      <SearchBar {...handlers} />
    </UclProvider>,
  );
  const input = screen.getByTestId('storelocator-autocomplete');
  // The panel opens on focus, which `changeText` doesn't bring about.
  await fireEvent(input, 'focus');
  return { ...handlers, answers, input, type: (text: string) => fireEvent.changeText(input, text) };
}

it('offers the first five places for the present text, and hands over the chosen one', async () => {
  const { answers, input, type, onAddressSelected } = await show();
  for (const text of ['Ki', 'Kin', 'King']) await type(text);
  // "Ki" has two characters, one short of the minimum, so it causes no lookup.
  expect([...answers.keys()]).toEqual(['Kin', 'King']);
  // No answer has come yet, so the panel must not say that nothing was found.
  expect(screen.queryByText(NO_MATCH)).toBeNull();

  await act(() => answers.get('King')?.resolve(places('A', 'B', 'C', 'D', 'E', 'F')));
  // The answer for "Kin" comes after that for "King" and has to be ignored. If it were taken, one
  // suggestion would be left instead of five.
  await act(() => answers.get('Kin')?.resolve(places('Late')));
  expect(screen.getAllByTestId('address-suggestion')).toHaveLength(5);

  await userEvent.press(screen.getByText('B'));
  expect(onAddressSelected).toHaveBeenLastCalledWith('B, ON', 'id-B');
  // The search bar has put the chosen description into its own text.
  expect(input).toHaveDisplayValue('B, ON');
  expect(screen.queryByTestId('address-suggestion')).toBeNull();

  await userEvent.press(screen.getByRole('button', { name: /Clear/ }));
  expect(onAddressSelected).toHaveBeenLastCalledWith('', '');
});

it('doesn’t say that nothing matches when the service fails, and tells the typed text on leaving the field', async () => {
  const { answers, input, type, onInputValueChange } = await show();
  await type('Mill');
  await act(() => answers.get('Mill')?.reject(new Error('No connection')));
  expect(screen.getByText(/We couldn’t look up this address/)).toBeOnTheScreen();
  expect(screen.queryByText(NO_MATCH)).toBeNull();
  await fireEvent(input, 'blur');
  // Typing changes only the text inside the search bar, so the handler hears of it once, on blur.
  expect(onInputValueChange.mock.calls).toEqual([['Mill']]);
});
