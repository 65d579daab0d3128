import type { FormatMessage } from '@/core/locale/messageId';
import { getRewardsAndPointsMessage } from './rewardsMessage';

const formatMessage: FormatMessage = ({ id }, values) =>
  [id, ...Object.values(values ?? {})].join(' ').trim();

test.each([
  [{ rewardsUsed: 1, pointsEarned: 40, bonusPointsEarned: 10 }, true, 'redeemedRewards 1\npointsEarned 50'],
  [{ rewardsUsed: 0, pointsEarned: null, bonusPointsEarned: 10 }, true, 'pointsEarned 10'],
  [{ rewardsUsed: 1 }, false, ''],
])('announces %j', (loyaltyTransaction, loyaltyEnabled, text) => {
  expect(getRewardsAndPointsMessage({ loyaltyTransaction, loyaltyEnabled, formatMessage })).toBe(text);
});
