/*
 * Eight rows make each module 10 high and ten columns make it 25 wide, so row 1, column 2 starts
 * at 50, 10.
 */
import { toModulePath } from './pdf417';

it('stretches a barcode’s modules over its box', () => {
  const matrix = Array.from({ length: 8 }, (_, r) =>
    Array.from({ length: 10 }, (_, c) => r === 1 && c === 2),
  );
  expect(toModulePath(matrix)).toBe('M 50 10 h 25 v 10 h -25 L 50 10 z ');
});
