/*
 * Feeds layout sizes to the phone's hook and checks the margin it adds. A height of 20 lacks 24 of
 * the required 44, so 12 goes above and 12 below.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useTouchMargin } from './TouchMargin';

it.each([
  [24, 20, { left: 10, right: 10, top: 12, bottom: 12 }],
  [200, 30, { left: 0, right: 0, top: 7, bottom: 7 }],
  [44, 60, undefined],
])('makes a control of %i by %i large enough for a finger', async (width, height, hitSlop) => {
  const { result } = await renderHook(() => useTouchMargin(undefined));
  await act(async () => result.current.onLayout({ nativeEvent: { layout: { width, height } } } as never));

  expect(result.current.hitSlop).toEqual(hitSlop);
});
