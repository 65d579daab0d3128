/*
 * Drives the provider, its queue and the kit's outlet together under fake timers. Caller hands the
 * context's createToast out of the tree, so a test can raise toasts directly, and the outlet
 * stands beside the provider to draw them. The tests then move the clock by hand: a toast is in
 * sight for 3500 ms and a pause of 900 ms follows, so most checks sit one millisecond before or
 * exactly on such a border.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { announceToast } from '@/core/events/toastChannel';
import { kit } from '@/vq-design-system/src/kit';
import { VqdProvider } from '@/vq-design-system/src/VqdProvider';
import { ToastProvider } from './ToastProvider';
import { useToast } from './toastContext';

/**
 * Assigned while Caller renders, so it is usable only after the render in beforeEach has finished.
 */
let createToast: ReturnType<typeof useToast>['createToast'];

function Caller() {
  createToast = useToast().createToast;
  return null;
}

const isShown = (message: string) => screen.queryByText(message) !== null;
/**
 * Timers that fire here change React state, hence the act around them.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(async () => {
  jest.useFakeTimers();
  await renderWithProviders(
    <VqdProvider>
      <ToastProvider>
        <Caller />
      </ToastProvider>
      <kit.ToastOutlet />
    </VqdProvider>,
  );
});
// Real timers come back after a test, so that the faked clock does not leak into other code.
afterEach(() => jest.useRealTimers());

it('shows toasts one by one, with a pause between them', async () => {
  await act(() => {
    createToast('success', 'one');
    createToast('error', 'two');
    createToast('default', 'three');
  });
  await pass(3499);
  expect([isShown('one'), isShown('two')]).toEqual([true, false]);
  await pass(1);
  expect([isShown('one'), isShown('two')]).toEqual([false, false]);
  await pass(900);
  expect(isShown('two')).toBe(true);
  // Counts from the moment "two" appeared: 3500 ms in sight and 900 ms of pause bring "three".
  await pass(3500 + 900);
  expect([isShown('two'), isShown('three')]).toEqual([false, true]);
});

it('ends with what is the case, without a toast for each tap', async () => {
  await act(() => {
    for (const message of ['saved', 'removed', 'saved', 'removed', 'saved']) createToast('success', message);
  });
  const seen = [];
  // The first "saved" shows at once and the other four taps wait. A repeated text leaves its old
  // place for the end, so the queue shrinks to "removed", "saved", and the fourth look finds
  // nothing.
  for (let shown = 0; shown < 4; shown++) {
    seen.push(['saved', 'removed'].filter(isShown));
    await pass(3500 + 900);
  }
  expect(seen).toEqual([['saved'], ['removed'], ['saved'], []]);
});

it('shows a second failure for as long as the first', async () => {
  await act(() => createToast('error', 'failed'));
  await pass(3300);
  await act(() => createToast('error', 'failed'));
  // The repeat came at 3300 ms and started the time anew. Without that the toast would have gone
  // 200 ms later.
  await pass(3499);
  expect(isShown('failed')).toBe(true);
  await pass(1 + 900);
  expect(isShown('failed')).toBe(false);
});

it('hides at a press only when it may, and gives the next one its full time', async () => {
  const onPress = jest.fn();
  await act(() => {
    createToast('default', 'stays', { onPress });
    createToast('default', 'goes', { dismissOnClick: true });
    createToast('default', 'last');
  });
  await fireEvent.press(screen.getByTestId('toast'));
  expect([onPress.mock.calls.length, isShown('stays')]).toEqual([1, true]);
  // Ends the first toast and its pause, then goes 1000 ms into "goes", so that the press comes
  // while 2500 ms of its time are left.
  await pass(3500 + 900 + 1000);
  await fireEvent.press(screen.getByTestId('toast'));
  expect(isShown('goes')).toBe(false);
  // The press must cancel the timer of "goes". If it still ran, it would take "last" away 1600 ms
  // after it appeared.
  await pass(900 + 3499);
  expect(isShown('last')).toBe(true);
  await pass(1);
  expect(isShown('last')).toBe(false);
});

it('shows what was announced outside the tree, one at a time with the others', async () => {
  await act(() => {
    createToast('default', 'first');
    announceToast({ variant: 'error', text: 'from outside' });
  });
  expect(isShown('from outside')).toBe(false);
  await pass(3500 + 900);
  expect(isShown('from outside')).toBe(true);
});
