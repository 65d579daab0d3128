/*
 * Mounts the real outlet against the real toast store, to check that a toast survives a failed
 * load of its animation and stays clear of the keyboard.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Keyboard, StyleSheet, Text } from 'react-native';
import { ToastOutlet } from './ToastOutlet';
import { openToast } from './toasts';

// The factory throws, so the outlet's dynamic import rejects and its fallback, which just returns
// the children, has to draw the toast.
jest.mock('../device/FadingToast', () => {
  throw new Error('Loading the chunk failed');
});

it('shows a toast although its animations can’t be loaded', async () => {
  await render(<ToastOutlet />);
  // With null as duration no timer is set, so this toast is still in the store during the next
  // test, in the stack at the top.
  await act(async () =>
    openToast({ id: 'offline', placement: 'top', element: <Text>No connection</Text> }, null),
  );

  expect(await screen.findByText('No connection')).toBeOnTheScreen();
});

it('keeps a toast above the keyboard, with which a form is sent', async () => {
  jest.spyOn(Keyboard, 'metrics').mockReturnValue({ screenX: 0, screenY: 508, width: 390, height: 336 });
  await render(<ToastOutlet />);
  await act(async () =>
    openToast({ id: 'failed', placement: 'bottom', element: <Text>Try again</Text> }, null),
  );
  // 336 of keyboard plus a gap of 8, with a bottom inset of 0.
  expect(StyleSheet.flatten(screen.getByTestId('toasts-bottom').props.style).bottom).toBe(344);
});
