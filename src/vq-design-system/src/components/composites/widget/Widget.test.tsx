/*
 * Presses the menu button and then the body to show that neither press reaches the other's
 * handler, then checks how far the heading is cut with and without that button.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { Widget } from './Widget';

test('the card and its menu are pressed apart', async () => {
  const onPress = jest.fn();
  const onContextMenuPressed = jest.fn();
  const { rerender } = await renderWithProviders(
    <Widget label="Twenty letters in it" onPress={onPress} onContextMenuPressed={onContextMenuPressed}>
      Ready
    </Widget>,
  );
  await userEvent.press(screen.getByLabelText('Open context menu to see more options'));
  expect([onPress, onContextMenuPressed].map((action) => action.mock.calls.length)).toEqual([0, 1]);
  await userEvent.press(screen.getByText('Ready'));
  expect([onPress, onContextMenuPressed].map((action) => action.mock.calls.length)).toEqual([1, 1]);
  // Ten characters remain beside the menu button, the space counted.
  expect(screen.getByText('Twenty let')).toBeTruthy();

  await rerender(<Widget label="Twenty letters in it" />);
  // Without a menu handler the limit is 16.
  expect(screen.getByText('Twenty letters i')).toBeTruthy();
});
