/*
 * Checks the fill for each number of finished steps, and the errors for counts out of range.
 */
import { getRingFill } from './ringFill';

// The index is the number of finished steps. Five steps rise by 80 / 4 = 20 from 5 to 85, and the
// last one jumps to 100.
test.each([
  [5, [5, 25, 45, 65, 85, 100]],
  [1, [5, 100]],
  [undefined, [5, 100, 100]],
])('%s steps', (steps, fills) => {
  expect(fills.map((_, done) => getRingFill(steps, done))).toEqual(fills);
});

// The first row breaks two rules, which shows that steps is checked first.
test.each([
  [0, -1, 'steps needs to be > 0'],
  [3, -1, 'currentStep needs to be > 0'],
  [3, 4, 'currentStep needs to be <= steps'],
])('%i steps of which %i are done', (steps, done, message) => {
  expect(() => getRingFill(steps, done)).toThrow(message);
});
