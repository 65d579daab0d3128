/*
 * Checks how prize keys are sorted into groups and how points are read out of a key. A claim case
 * lists just what differs from the plain answer, so a key outside the groups must give exactly
 * that answer.
 */
import { getClaimPrizeDetails, getLoyaltyPointsfromKey, isLoyaltyPointsPrize } from './prizes';

it.each([
  ['win-25-kelmcard', { isKelmDallowbyGiftCard: true, giftCardValueCents: 2500 }],
  ['win-wireless-earbuds', { isMajorPrize: true, contactIfWonPrizes: true }],
  ['win-daily-draw-ballot-USA', { isUnluckyPrize: true }],
  ['win-daily-draw-ballot-usa', {}],
  [undefined, {}],
])('knows what a claim of %s says', (key, details) => {
  const plain = {
    isMajorPrize: false,
    contactIfWonPrizes: false,
    isKelmDallowbyGiftCard: false,
    isUnluckyPrize: false,
    giftCardValueCents: 0,
  };
  expect(getClaimPrizeDetails(key)).toEqual({ ...plain, ...details });
});

// `win-points` is a points prize that reads as 0, because the pattern needs a hyphen on both sides
// of the amount.
it.each([
  ['win-50-points', true, 50],
  ['win-points', true, 0],
  ['win-many-points', true, Number.NaN],
  ['win-coffee', false, 0],
])('reads the points of %s', (key, isPoints, points) => {
  expect([isLoyaltyPointsPrize(key), getLoyaltyPointsfromKey(key)]).toEqual([isPoints, points]);
});
