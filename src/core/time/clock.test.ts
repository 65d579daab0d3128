/*
 * Checks when `useNow` moves to a new minute, with fake timers driving clock and tick. The clock
 * module keeps its state between tests, so each test starts in a later minute than the one before
 * ended.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { useNow } from './clock';

it('keeps one time for a minute, and redraws when the next begins', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 4, 10, 59, 20) });
  const { result, rerender } = await renderHook(useNow);
  const first = result.current;

  await act(() => jest.advanceTimersByTime(30_000));
  await rerender(undefined);
  expect(result.current).toBe(first);

  // From 10:59:50 to 11:00:01, past the tick due 1 ms after the full minute.
  await act(() => jest.advanceTimersByTime(11_000));
  expect(result.current.getHours()).toBe(11);
  jest.useRealTimers();
});

it('leaves the turn of the minute to its tick when that comes between two reads', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 10, 59, 59, 999) });
  const { result, rerender } = await renderHook(useNow);

  // Moves the clock by 1 ms without firing timers. A read within a second of the last keeps the
  // old `Date`.
  jest.setSystemTime(new Date(2026, 2, 5, 11));
  await rerender(undefined);
  expect(result.current.getHours()).toBe(10);

  // The tick was set for 2 ms after 10:59:59.999, and it resets `readAt`.
  await act(() => jest.advanceTimersByTime(2));
  expect(result.current.getHours()).toBe(11);
  jest.useRealTimers();
});

it('catches up when the minute turns before its first reader listens', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 11, 59, 59, 999) });
  const { result } = await renderHook(() => {
    // Layout effects run after the render but before the store subscription, so the hour turns
    // between the two.
    useLayoutEffect(() => jest.setSystemTime(new Date(2026, 2, 5, 12)), []);
    return useNow();
  });
  expect(result.current.getHours()).toBe(12);
  jest.useRealTimers();
});
