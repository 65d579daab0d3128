/*
 * Checks the rewards message and the number of rewards for points short of, at zero and beyond a
 * cost of 400, with and without banking.
 */
import { getRewardsProgress } from './shortcuts';

it.each([
  [0, false, 'rewardsWidgetZeroPoints', 0],
  [390, false, 'rewardsWidgetTenAway', 0],
  [390, true, 'rewardsWidgetBankingBuildUp', 0],
  [850, false, 'rewardsWidgetRedeemable', 2],
])('describes %i points (banked: %s)', (currentPointsCount, isBankingPoints, message, rewardsCount) => {
  const summary = { currentPointsCount, isBankingPoints, currentTierPointsCost: 400, isLoading: false };
  expect(getRewardsProgress(summary)).toMatchObject({ message, rewardsCount });
});
