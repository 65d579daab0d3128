/*
 * Runs the mark and measure helpers against Node's real timeline, with the logger silenced and
 * watched. The cases cover a successful measurement and the two ways a mark can be missing:
 * already cleared, or never set.
 */
import { performance } from 'node:perf_hooks';
import { defaultLogger } from '../logging/defaultLogger';
import {
  getMeasureAndClearMarks,
  logMeasurement,
  Measures,
  PerformanceMarks,
  setMark,
} from './performanceMarks';

// The test runtime has no timeline of its own.
Object.assign(globalThis, { performance });

const { PRICE_START, PRICE_END } = PerformanceMarks;
const logError = jest.spyOn(defaultLogger, 'error').mockImplementation(() => {});
// Clears the recorded calls but keeps the silent implementation.
beforeEach(() => logError.mockClear());

it('measures between two marks, and only once', () => {
  setMark(PRICE_START);
  setMark(PRICE_END);
  expect(getMeasureAndClearMarks(Measures.PRICE, PRICE_START, PRICE_END)).toBeGreaterThanOrEqual(0);
  expect(logError).not.toHaveBeenCalled();

  // The first call removed both marks, so measuring again throws inside the helper, which logs
  // once and gives undefined.
  expect(getMeasureAndClearMarks(Measures.PRICE, PRICE_START, PRICE_END)).toBeUndefined();
  expect(logError.mock.calls).toEqual([
    [
      {
        error: expect.anything(),
        marks: [PRICE_START, PRICE_END],
        measure: Measures.PRICE,
        message: 'Performance.measure error',
      },
    ],
  ]);
});

it('logs a measure from a mark that was never set', () => {
  expect(logMeasurement(Measures.COMMIT, PerformanceMarks.COMMIT_START)).toBeUndefined();
  expect(logError).toHaveBeenCalledWith(
    expect.objectContaining({ startingMark: PerformanceMarks.COMMIT_START, measure: Measures.COMMIT }),
  );
});
