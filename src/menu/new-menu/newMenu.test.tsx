/*
 * Tests the new menu through what a user sees and presses, from a whole product down to a single
 * stepper, and then the module's loading through its hook. The component tests press by accessible
 * name, so they also depend on roles and labels. Prices are checked both as drawn text and as
 * reported cents.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { renderWithProviders } from '#tests/renderWithProviders';
import { UIProvider } from '@/ui/ui-helpers/UIProvider';
import type { MenuObject } from '../model/menuObject';
import { useMenuModule } from './accessors/useMenuModule';
import { ItemOption } from './components/items';
import { Incrementor } from './components/primitives';
import { NewMenuExamples } from './gallery/NewMenuExamples';

const draw = (element: ReactElement) => renderWithProviders(<UIProvider>{element}</UIProvider>);
/**
 * Looks the element up anew for each press, and getByRole throws unless exactly one matches.
 */
const press = (role: 'button' | 'radio', name: string | RegExp) =>
  fireEvent.press(screen.getByRole(role, { name }));

test('the choices of a product add up to its price', async () => {
  await renderWithProviders(<NewMenuExamples />);
  expect(screen.getByText('$3.99 • 120 Cals')).toBeOnTheScreen();

  // The patterns match only the start, as a heading's name may go on with the current choice.
  await press('button', /^Size/);
  await press('radio', /Medium/);
  await press('button', /^Milk/);
  // Oat milk costs 70 against the chosen milk's 0, so its upcharge shows until it is chosen
  // itself.
  expect(screen.getByText('Price: $0.70')).toBeOnTheScreen();
  await press('radio', 'Oat milk');
  expect(screen.queryByText('Price: $0.70')).toBeNull();
  // 399 + 70 = 469 cents, with the calories of the medium size.
  expect(screen.getByText('$4.69 • 190 Cals')).toBeOnTheScreen();

  await press('button', /^Quantity/);
  // The quantity starts at 1, which is also its minimum.
  expect(screen.getByRole('button', { name: 'Less' })).toBeDisabled();
  await press('button', 'More');
  // Twice 469 is 938, and 2 is the maximum here, so More is disabled next.
  expect(screen.getByText('$9.38')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'More' })).toBeDisabled();
});

test('a stepped option costs the steps above its start, and nothing below', async () => {
  const [onChange, onPrice] = [jest.fn(), jest.fn()];
  const options = [
    { name: 'None', price: 5 },
    { name: 'Regular', price: 30, prefix: 'R' },
    { name: 'Extra', price: 40 },
    { name: 'Double', price: 0 },
  ];
  await draw(<ItemOption name="Syrup" start={1} {...{ options, onChange, onPrice }} />);
  // The level goes 1, 0, 1, 2, 3.
  for (const step of ['Less', 'More', 'More', 'More']) await press('button', step);
  // The first three levels all cost 0 and give one report; then come 30 and 30 + 40 = 70. The 5 of
  // the lowest level is never charged.
  expect(onPrice.mock.calls.flat()).toEqual([0, 30, 70]);
  // The starting level is reported too, and a level without a prefix is labelled by its index.
  expect(onChange.mock.calls.slice(0, 2)).toEqual([
    [1, 'R', 'Regular'],
    [0, '0', 'None'],
  ]);
  expect(screen.getByText('Price: $0.70')).toBeOnTheScreen();
});

test('a stepper that starts outside its bounds goes to the lowest value', async () => {
  // The mock never changes the value, so the single call shows that the correction is made once.
  const setValue = jest.fn();
  await draw(<Incrementor min={1} max={3} value={7} setValue={setValue} />);
  expect(setValue.mock.calls).toEqual([[1]]);
});

test('the module is ready once it has loaded its sections', async () => {
  const drinks: MenuObject = { _id: 'drinks', _type: 'section' };
  const loadEntries = async (): Promise<MenuObject[]> => [drinks, { _id: 'tea', _type: 'item' }];
  const { result } = await renderHook(() => useMenuModule('MVL', { loadEntries }));
  expect(result.current[0]).toBe(false);
  // Loading is asynchronous, so act waits for it and for the state updates it causes.
  await act(() => result.current[1].load());
  // Array lengths must match here, so this also proves that the entry of type item is left out.
  expect(result.current).toMatchObject([true, { sections: [drinks] }]);
});
