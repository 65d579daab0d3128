/*
 * Checks that a picture which never reports its loading still settles the splash exactly once,
 * whether the time limit or the end of loading comes first.
 */
import { act, render } from '@testing-library/react-native';
import noop from '@/core/utils/noop';
import { SplashModal } from './SplashModal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['the app is slow to start', 1000],
  ['the app starts at once', 0],
])('lets the phone’s own splash go, once, when its picture never loads and %s', async (_name, startMs) => {
  const onImageSettled = jest.fn();
  const splash = (isLoading: boolean) => (
    <SplashModal {...{ isLoading, onImageSettled }} onAnimationEnd={noop} />
  );
  const { rerender } = await render(splash(true));
  await act(() => jest.advanceTimersByTime(startMs));
  // After 1000 ms the limit has just run out. After 0 ms it is still pending, so the call comes
  // from the rerender below.
  expect(onImageSettled).toHaveBeenCalledTimes(startMs ? 1 : 0);
  await rerender(splash(false));
  expect(onImageSettled).toHaveBeenCalledTimes(1);
});
