/*
 * Checks the debounce on fake timers and the bounds of a map position.
 */
import { debounce, isValidPosition } from './general';

it('waits until calls have stopped and takes the last one', () => {
  jest.useFakeTimers();
  const run = jest.fn();
  const debounced = debounce(run, 200);
  debounced('a');
  jest.advanceTimersByTime(150);
  debounced('b');
  // "b" came at 150 and restarted the wait of 200, so the run is due at 350; this stops at 349.
  jest.advanceTimersByTime(199);
  expect(run).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(run.mock.calls).toEqual([['b']]);
  jest.useRealTimers();
});

// Zero is a real coordinate and passes, while NaN fails since no comparison with it holds.
it.each([
  [{ lat: 43.6, lng: -79.4 }, true],
  [{ lat: 0, lng: 0 }, true],
  [{ lat: Number.NaN, lng: 1 }, false],
  [{ lat: 91, lng: 1 }, false],
  [{ lat: 1 }, false],
  [undefined, false],
])('tells whether %j is on the map', (position, valid) => {
  expect(isValidPosition(position)).toBe(valid);
});
