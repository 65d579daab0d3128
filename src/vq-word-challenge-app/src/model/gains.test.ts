/*
 * Checks the list of gains against a reply with one reward from the level and one from a streak.
 */
import { listGains } from './gains';

// The single-letter hint shows 3 held but 0 gained, because its reward came from the streak. The
// 25 points belong to the level, and the streak's points stay at 0.
it('lists five gains, and leaves out a hint that a streak has brought', () => {
  const gains = listGains(
    {
      rewards: [
        { type: 'kelmsRewardsPoints', rewardSource: 'level', quantity: 25 },
        { type: 'powerupSingleLetter', rewardSource: 'streak', quantity: 1 },
      ],
      userState: { inventory: { powerupSingleLetter: 3, powerupMultiLetter: 1, powerupFullWord: 2 } },
      userProfile: {},
    },
    0,
  );
  expect(gains.map(({ quantity, diff }) => [quantity, diff])).toEqual([
    [3, 0],
    [1, 0],
    [2, 0],
    [0, 25],
    [0, 0],
  ]);
});
