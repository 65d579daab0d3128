/*
 * Checks the wheel's geometry and the path of chosen letters, with boxes of 300 in which one step
 * along the way is at most 15 long.
 */
import { calculatePositions, extendPath, letterAt, lettersOnWay, shuffleLetters } from './wheel';

it.each([
  [[0, 1], 2, [0, 1, 2]],
  [[0, 1, 2], 1, [0, 1]],
  [[0, 1, 2], 0, [0, 1, 2]],
  [[0], -1, [0]],
])('takes the path %j by the letter %d to %j', (path, index, expected) => {
  expect(extendPath(path, index)).toEqual(expected);
});

it('lets a finger pass a neighbour on a wheel of seven', () => {
  const places = calculatePositions(7, 300);
  const between = { x: (places[0].x + places[2].x) / 2, y: (places[0].y + places[2].y) / 2 };
  expect([letterAt(between, places, 300, false), letterAt(places[2], places, 300, false)]).toEqual([-1, 2]);
  expect(new Set(lettersOnWay(places[0], places[2], places, 300, false))).toEqual(new Set([0, -1, 2]));
  // Equal random places leave the order as it was, so the first letter is moved to the end to make
  // it differ.
  expect(shuffleLetters({ wordSoupLetters: 'TAX' }, () => 0)).toBe('AXT');
});

it('misses no letter under a finger that is reported only before and after it', () => {
  const places = calculatePositions(4, 300);
  const [from, to] = [-1, 1].map((side) => ({ x: places[1].x, y: places[1].y + side * 60 }));
  expect(lettersOnWay(from, to, places, 300, false)).toContain(1);
});
