/*
 * Runs the toast hook against the kit's real outlet and checks what ends a toast: a press,
 * closeAll or its time running out. It also checks that a call to action doesn't end it, and which
 * content is drawn when several are possible.
 */
import { act, renderHook, screen, userEvent } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { kit } from '../../../kit';
import { Text } from '../../primitives/text/Text';
import { useToast } from './useToast';

// One test switches to fake timers; the others need real ones.
afterEach(() => jest.useRealTimers());

/**
 * Toasts appear in the outlet, so without it beside the hook there would be nothing to find on the
 * screen.
 */
const App = ({ children }: PropsWithChildren) => (
  <>
    {children}
    <kit.ToastOutlet />
  </>
);
const setUp = async () => (await renderHook(() => useToast(), { wrapper: App })).result.current;

test('a toast goes when it is pressed, and says which one it was', async () => {
  const toast = await setUp();
  const onClose = jest.fn();
  // Filled inside act, where the toast is shown, and needed afterwards to compare with the id that
  // onClose gets.
  let id = '';
  await act(async () => {
    id = toast.show({ status: 'success', toastContent: 'Money sent', onClose });
  });
  expect(screen.getByTestId('alert-successIcon')).toBeTruthy();
  await userEvent.press(screen.getByText('Money sent'));
  expect(screen.queryByText('Money sent')).toBeNull();
  expect(onClose.mock.calls).toEqual([[id]]);
});

test('its call to action leaves it open', async () => {
  const toast = await setUp();
  const undo = jest.fn();
  await act(async () => {
    toast.show({ status: 'info', toastContent: 'Removed', ctaText: 'Undo', ctaOnPress: undo });
  });
  await userEvent.press(screen.getByText('Undo'));
  expect(undo).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Removed')).toBeTruthy();
  // The toast is still open here, so closeAll has something to remove.
  await act(async () => toast.closeAll());
  expect(screen.queryByText('Removed')).toBeNull();
});

test('a renderer of the caller goes before the status, and the time is the caller’s', async () => {
  // Must come before the toasts are shown, so that their durations run on the fake clock.
  jest.useFakeTimers();
  const toast = await setUp();
  await act(async () => {
    toast.show({ status: 'info', render: () => <Text>My own</Text>, duration: 2000 });
    toast.show({ title: 'Plain', duration: 3000 });
  });
  // Neither toast is an alert: the first has its own renderer in spite of its status, the second
  // has no status and shows its title.
  expect(screen.queryByTestId('alert')).toBeNull();
  await act(async () => jest.advanceTimersByTime(2000));
  expect(screen.queryByText('My own')).toBeNull();
  expect(screen.getByText('Plain')).toBeTruthy();
  // Brings the clock to 3000, so that the second toast's time also runs out within act.
  await act(async () => jest.advanceTimersByTime(1000));
});
