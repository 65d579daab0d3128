/*
 * Presses the switch once in each of four states and compares the complete list of its reports.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { SkeletonArea } from '../../../skeleton/SkeletonArea';
import { Switch } from './Switch';

// A report carries the state asked for, so off gives true and on gives false; an empty list means
// that the press did nothing.
test.each([
  ['off', {}, false, [[true]]],
  ['on', { isChecked: true }, false, [[false]]],
  ['disabled', { isDisabled: true }, false, []],
  ['loading', {}, true, []],
])('%s', async (_, props, isLoading, reports) => {
  const onToggle = jest.fn();
  await render(
    <SkeletonArea connect={isLoading}>
      <Switch accessibilityLabel="Freeze card" onToggle={onToggle} {...props} />
    </SkeletonArea>,
  );
  await userEvent.press(screen.getByRole('switch', { name: 'Freeze card' }));
  expect(onToggle.mock.calls).toEqual(reports);
});
