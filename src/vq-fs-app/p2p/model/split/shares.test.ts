/*
 * Checks that shares add up to the cent, that typing can't exceed what is left, and who counts in
 * the summary of a split.
 */
import { member } from '../../../testing/p2pFixtures';
import {
  distributeAmountEqually,
  limitTypedShare,
  remainingDollars,
  summarizeSplit,
  withEvenShares,
} from './shares';

// $10.07 is 1007 cents, or 8 times 125 with 7 over, so seven people pay 1.26 and the last 1.25.
test.each([
  [100, 3, [33.34, 33.33, 33.33]],
  [0.05, 3, [0.02, 0.02, 0.01]],
  [10.07, 8, [1.26, 1.26, 1.26, 1.26, 1.26, 1.26, 1.26, 1.25]],
  [5, 0, []],
])('$%d among %d', (total, count, shares) => {
  expect(distributeAmountEqually(total, count)).toEqual(shares);
});

test('even shares leave nothing, whatever the total and however many share it', () => {
  const people = [...'abcdefghijk'].map((alias) => member(alias));
  for (let cents = 1; cents <= 300_000; cents += 997) {
    const total = (cents / 100).toFixed(2);
    // The slice leaves between 1 and 11 people, never none.
    const sharing = people.slice(cents % people.length);
    expect(remainingDollars(total, withEvenShares(total, sharing))).toBe(0);
  }
});

// 0.1 and 0.2 are added as 10 and 20 cents, so the limit shows "0.3" without a floating-point
// tail. Text within the limit stays as typed, even "4.".
test.each([
  ['7', undefined, 4, '4'],
  ['0.31', 0.1, 0.2, '0.3'],
  ['3.5', 3, 1, '3.5'],
  ['4.', 3, 1, '4.'],
])('"%s" typed over %s with %d left shows "%s"', (typed, portion, remaining, shown) => {
  expect(limitTypedShare(typed, portion, remaining)).toBe(shown);
});

test('the deposit is what the others with a share pay', () => {
  const people = [
    member('ann', { portion: 0.1 }),
    member('me', { portion: 5 }),
    member('bob', { portion: 0.2 }),
    member('cy'),
  ];
  const { participants, mySelf, depositCents } = summarizeSplit(people, 'id-me');
  expect([participants.map(({ name }) => name), mySelf[0].portion, depositCents]).toEqual([
    ['@ann', '@bob'],
    5,
    30,
  ]);
});
