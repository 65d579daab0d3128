/*
 * Covers which offers count as discounts or benefits and when a reward reaches its limit. The
 * casts to never let each case carry just the fields that the checks read.
 */
import { findRewardInAppliedRewards, incentiveIsOfferBenefit, isDiscountOffer } from './discountOffers';

const discount = { _type: 'offerDiscount' };

test.each([
  [[discount, { _type: 'combo', isOfferBenefit: true }], true],
  [[discount, { _type: 'picker' }], false],
  [[{ _type: 'item', isOfferBenefit: true }], false],
  [undefined, false],
])('an offer of %j is all benefit: %s', (incentives, isBenefit) => {
  expect(incentiveIsOfferBenefit({ incentives } as never)).toBe(isBenefit);
});

test('an older offer is a discount by its option', () => {
  expect([discount, { _type: 'item' }].map((option) => isDiscountOffer({ option } as never))).toEqual([
    true,
    false,
  ]);
});

// Two uses meet a limit of 2 but not of 3. No limit, or a reward that was not applied, is not met
// either.
test.each([
  ['tea', 2, true],
  ['tea', 3, false],
  ['tea', null, false],
  ['bagel', 1, false],
])('with tea applied twice, %s has met a limit of %s: %s', (rewardId, limit, isMet) => {
  const applied = [{ cartId: 'line', rewardId: 'tea', rewardBenefitId: 'cup', timesApplied: 2 }];
  expect(findRewardInAppliedRewards(applied, rewardId, limit).limitPerOrderMet).toBe(isMet);
});
