/*
 * Checks the streak's badge, ring and rolling digits at the edges of their rules.
 */
import { rollingDigits } from '../components/molecules/PowerUps/PowerUpCount';
import { getCountingFill, getFireBadge } from './streaks';

it('draws a streak by its tier and its count', () => {
  expect([2, 9, 10, 150].map(getFireBadge)).toEqual([
    undefined,
    'LobbyFireIcon3',
    'LobbyFireIcon10',
    'LobbyFireIcon60',
  ]);
  // A 1 or 2 on either side counts 33 a day, so the third case reaches 165 and is capped at 100.
  expect([
    getCountingFill(3, 3, 2),
    getCountingFill(3, 0, 6),
    getCountingFill(5, 1, 5),
    getCountingFill(5, 5, null),
  ]).toEqual([99, 50, 100, 0]);
  expect(rollingDigits(9, 11)).toEqual([
    [' ', '1'],
    ['9', '0', '1'],
  ]);
});
