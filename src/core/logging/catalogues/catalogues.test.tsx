/*
 * Checks press logging, the warnings about long loading and the notes about unavailable items by
 * what they hand on. Presses are read from a fake logger in the app context, the other two from
 * spies on `defaultLogger`. The loading tests run on fake timers, so the timeout and `Date.now()`
 * both follow the time that a test advances.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Button } from 'react-native';
import { AppContext } from '../../container/appContext';
import { defaultLogger } from '../defaultLogger';
import { availabilityLogger } from './availabilityLogger';
import { useLogOnLongLoading } from './useLogOnLongLoading';
import { withPressEvents } from './withPressEvents';

const LoggedButton = withPressEvents(Button);

it('logs a press before acting on it, when asked to', async () => {
  const calls: unknown[] = [];
  const logger = { event: (...args: unknown[]) => calls.push(args) };
  const onPress = () => calls.push('pressed');
  await render(
    <AppContext value={{ logger } as never}>
      <LoggedButton eventType="event" onPress={onPress} title="Logged" />
      <LoggedButton onPress={onPress} title="Quiet" />
    </AppContext>,
  );
  await fireEvent.press(screen.getByText('Logged'));
  await fireEvent.press(screen.getByText('Quiet'));
  // The first button logs `{}`, the default metadata, before its handler runs. The second has no
  // `eventType`, so only its handler adds an entry.
  expect(calls).toEqual([[{}], 'pressed', 'pressed']);
});

describe('long loading', () => {
  const warn = jest.spyOn(defaultLogger, 'warn').mockReturnValue(undefined);
  const messages = () => warn.mock.calls.map(([entry]) => (entry as { message: string }).message);
  const watch = (isLoading: boolean) =>
    renderHook((props: { isLoading: boolean }) => useLogOnLongLoading({ name: 'Menu', ...props }), {
      initialProps: { isLoading },
    });

  // The spy is shared by this block, so its calls are cleared each time. The fake timers must be
  // in place before the hook renders, because it reads the clock and starts its timer then.
  beforeEach(() => {
    warn.mockClear();
    jest.useFakeTimers();
  });
  afterEach(() => jest.useRealTimers());

  it('warns at the threshold and once more at the end', async () => {
    const { rerender } = await watch(true);
    await act(() => jest.advanceTimersByTime(12_000));
    // The timer has fired at 10000 ms and the end comes at 12000 ms. Loading and ending once more
    // adds no message, because the hook notes only the first end.
    await rerender({ isLoading: false });
    await rerender({ isLoading: true });
    await rerender({ isLoading: false });
    expect(messages()).toEqual([
      '[LongLoading] Menu - still loading after 10000ms',
      '[LongLoadingComplete] Menu - loaded after 12000ms',
    ]);
    expect(warn).toHaveBeenLastCalledWith({
      message: expect.any(String),
      context: expect.objectContaining({
        isLoading: false,
        finalLoadingMs: 12_000,
        currentRoutePathname: '/home',
      }),
    });
  });

  it('stays quiet about what is there in time', async () => {
    const { rerender } = await watch(true);
    await act(() => jest.advanceTimersByTime(9000));
    await rerender({ isLoading: false });
    // This takes the clock to 18000 ms, past the threshold: the timer still fires at 10000 ms but
    // finds nothing loading.
    await act(() => jest.advanceTimersByTime(9000));
    expect(messages()).toEqual([]);
  });
});

it.each([
  [{ _type: 'combo', name: { locale: 'Wrap' } }, 'Unavailable combo: Wrap'],
  [{ name: 'Wrap' }, 'Unavailable item of unknown type: Wrap'],
  [undefined, 'Unavailable item of unknown type: Unknown name'],
])('titles the note about %j', (item, title) => {
  const group = jest.spyOn(defaultLogger, 'groupCollapsed').mockReturnValue(undefined);
  availabilityLogger(item, 'No options found');
  expect(group).toHaveBeenLastCalledWith(title);
});
