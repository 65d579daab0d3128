/*
 * Checks the arithmetic by which a header follows its content: first the tracked offset, then a
 * property's value at that offset, and last the real handlers of `useScrollTracking`.
 */
import { renderHook } from '@testing-library/react-native';
import * as Reanimated from 'react-native-reanimated';
import { BAR_TRACKING, LANDING_TRACKING, trackOffset, valueAt } from './scrollTracking';
import { useScrollTracking } from './useScrollTracking';

// Distances of 47 and 11 lie one below the limits of 48 and 12, so they snap. A missing `prevY`
// counts as 0: a first event at 5 is a move down, one at 0 is not.
test.each([
  ['follows a long screen', LANDING_TRACKING, { y: 60, prevY: 0, distance: 900 }, 60],
  ['collapses at once on a short screen', LANDING_TRACKING, { y: 1, prevY: 0, distance: 30 }, 144],
  ['expands at once on the way back', LANDING_TRACKING, { y: 10, prevY: 20, distance: 30 }, 96],
  ['stays expanded where nothing moves', LANDING_TRACKING, { y: 0, distance: 30 }, 96],
  ['takes the first event for a move down', LANDING_TRACKING, { y: 5, distance: 47 }, 144],
  ['snaps a bar below its own distance', BAR_TRACKING, { y: 5, prevY: 0, distance: 11 }, 60],
  ['lets a bar follow from there on', BAR_TRACKING, { y: 5, prevY: 0, distance: 12 }, 5],
])('%s', (_, tracking, position, offset) => {
  expect(trackOffset(position, tracking)).toBe(offset);
});

// At 100 the progress is 4 / 48, which takes 4 off the 96. Offsets outside 96 to 144 are clamped.
test.each([
  [60, 96],
  [100, 92],
  [120, 72],
  [200, 48],
])('scrolled to %d, a landing header is on its way to a height of %d', (offset, height) => {
  expect(valueAt(offset, LANDING_TRACKING, [96, 48])).toBe(height);
});

test('a short screen that has bounced at the top ends with its header expanded', async () => {
  // The spy gives access to the handlers, so that the test can call them with a memory of its own.
  const makeHandler = jest.spyOn(Reanimated, 'useAnimatedScrollHandler');
  const { result } = await renderHook(() => useScrollTracking(LANDING_TRACKING));
  const handlers = makeHandler.mock.lastCall?.[0] as Record<string, (event: object, memory: object) => void>;
  const memory = {};
  const at = (y: number) => ({
    contentOffset: { y },
    contentSize: { height: 830 },
    layoutMeasurement: { height: 800 },
  });
  // The content can scroll by 30, which is short. After the drag starts at -20, the event at -10
  // is clamped to 0 and looks like a move down, giving 144. It leaves 0 in the memory, so the next
  // event at 0 expands the header again.
  handlers.onBeginDrag(at(-20), memory);
  for (const y of [-10, 0]) handlers.onScroll(at(y), memory);
  expect(result.current.get()).toBe(96);
});
