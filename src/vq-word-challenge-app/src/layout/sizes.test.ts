/*
 * Checks both scaling rules on three windows; on 430 by 932, the size of the design, 100 has to
 * stay 100.
 */
import { createScales } from './sizes';

it.each([
  [360, 800, 83.342, 84.013],
  [430, 932, 100, 100],
  [480, 1040, 103.149, 104.011],
])('scales 100 on a window of %d by %d', (width, height, across, down) => {
  const { horizontal, vertical } = createScales(width, height);
  expect(horizontal(100)).toBeCloseTo(across, 2);
  expect(vertical(100)).toBeCloseTo(down, 2);
});
