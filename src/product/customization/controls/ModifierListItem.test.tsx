/*
 * Renders one row for a modifier without a picture and checks that the drawing put in its place is
 * less than 100 wide.
 */
import { screen } from '@testing-library/react-native';
import { modifier } from '#tests/menuFixtures';
import { renderWithProviders } from '#tests/renderWithProviders';
import { ModifierListItem } from './ModifierListItem';

// The mock has no `formatCalories`, so the row would throw if the fixture had calories to show.
jest.mock('@/menu/nutrition/useMenuCalories', () => ({ useMenuCalories: () => ({}) }));

it('draws a stand-in, no larger than a picture, for a modifier without one', async () => {
  await renderWithProviders(<ModifierListItem content={modifier('oat')} controls={null} />);

  const [drawing] = screen.container.queryAll(({ props }) => props.title === 'Fallback Image Icon');
  expect(drawing?.props.width).toBeLessThan(100);
});
