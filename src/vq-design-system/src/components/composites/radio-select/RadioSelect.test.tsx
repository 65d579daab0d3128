/*
 * Checks the tile layout by its numbers, and the group as a guest uses it: pressing tiles, typing
 * an amount, and meeting disabled or loading tiles.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { SkeletonArea } from '../../../skeleton/SkeletonArea';
import { RadioSelect } from './RadioSelect';
import { layOutTiles } from './tileGrid';

// The expected width is a tile's share less one gap: 400 / 4 - 8 = 92. Eight in a row are laid out
// as five, hence 400 / 5 - 8 = 72. Without a measured grid the width is 0.
test.each([
  [{ count: 7, itemsPerRow: 4, gridWidth: 400, gap: 8 }, 92, [4, 5, 6]],
  [{ count: 10, itemsPerRow: 8, gridWidth: 400, gap: 8 }, 72, [5, 6, 7, 8, 9]],
  [{ count: 2, gap: 8 }, 0, [0, 1]],
])('%j', (grid, width, lastRow) => {
  const { tileWidth, isInLastRow } = layOutTiles(grid);
  expect(tileWidth).toBe(width);
  expect([...Array(grid.count).keys()].filter(isInLastRow)).toEqual(lastRow);
});

const onChange = jest.fn();
const onOwnPress = jest.fn();
beforeEach(() => jest.clearAllMocks());

/**
 * The first label has two children, a dollar sign and the number 10, and must still read as one
 * text.
 */
const amounts = (
  <RadioSelect selectedValue="10" onChange={onChange} showCustomField>
    <RadioSelect.Item value="10">${10}</RadioSelect.Item>
    <RadioSelect.Item value="20" isDisabled>
      $20
    </RadioSelect.Item>
    <RadioSelect.Item value="30" onPress={onOwnPress}>
      $30
    </RadioSelect.Item>
  </RadioSelect>
);

test('takes a tile or an amount of the guest’s own', async () => {
  await renderWithProviders(amounts);
  const own = screen.getByLabelText('Enter a custom amount here');
  await fireEvent(own, 'focus', { nativeEvent: {} });
  await fireEvent.changeText(own, '12');
  await userEvent.press(screen.getByText('$20'));
  await userEvent.press(screen.getByText('$30'));
  expect(onOwnPress).toHaveBeenCalledTimes(1);
  expect(own).toHaveDisplayValue('12');
  await userEvent.press(screen.getByText('$10'));
  expect(own).toHaveDisplayValue('');
  // Focus reports the empty amount, typing reports '12', and the first tile reports '10'. The
  // disabled tile reports nothing, and the one with its own handler bypasses onChange and leaves
  // the typed amount in place.
  expect(onChange.mock.calls).toEqual([[''], ['12'], ['10']]);
});

test('takes nothing while it is loading', async () => {
  await renderWithProviders(<SkeletonArea connect>{amounts}</SkeletonArea>);
  for (const tile of screen.getAllByRole('radio')) expect(tile).toBeDisabled();
  expect(screen.queryByPlaceholderText('0.00')).toBeNull();
});
