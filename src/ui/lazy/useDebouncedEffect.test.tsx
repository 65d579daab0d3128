/*
 * Shows, on a fake clock, that each change of the watched value starts the delay over and that
 * unmounting drops a run still waiting.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useDebouncedEffect } from './useDebouncedEffect';

afterEach(() => jest.useRealTimers());

it('runs once, after the last change, with what is current then', async () => {
  jest.useFakeTimers();
  const search = jest.fn();
  const { rerender, unmount } = await renderHook(
    (typed: string) => useDebouncedEffect(() => search(typed), 500, [typed]),
    { initialProps: '' },
  );
  for (const typed of ['m', 'ma', 'mai', 'main']) {
    await act(() => jest.advanceTimersByTime(100));
    await rerender(typed);
  }
  // 'main' came at 400 ms, so its run is due at 900; these steps stop at 899 and then reach 900.
  await act(() => jest.advanceTimersByTime(499));
  expect(search).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(1));
  expect(search.mock.calls).toEqual([['main']]);

  await rerender('main st');
  await unmount();
  jest.advanceTimersByTime(500);
  expect(search).toHaveBeenCalledTimes(1);
});
