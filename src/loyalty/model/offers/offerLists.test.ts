/*
 * Checks how offers are put in display order and how a guest's token counts are attached to them.
 */
import { sortOffersToDisplay } from './offerHelpers';
import { combineSortedOffersWithAvailableOfferCounts, countAvailableOffersByCouponId } from './offerMapping';

test('shows offers in the given order, from the first list that has them', () => {
  const from = (list: string, ...ids: string[]) => ids.map((_id) => ({ _id, list }));
  // "gone" is in neither list and "b" isn't in the order, so both drop out; "a" is in both lists
  // and comes from the first.
  expect(
    sortOffersToDisplay(from('order', 'c', 'gone', 'a'), from('first', 'a'), from('second', 'a', 'b', 'c')),
  ).toEqual([...from('second', 'c'), ...from('first', 'a')]);
});

test('counts a guest’s tokens for each offer', () => {
  const tokens = ['tea', null, 'tea', 'bagel'].map((couponId) => ({ couponId }));
  const counts = countAvailableOffersByCouponId({ listUserCouponTokens: { tokens } } as never) ?? {};
  const offers = combineSortedOffersWithAvailableOfferCounts([{ _id: 'tea' }, { _id: 'soup' }, {}], counts);
  // Soup has no token and stays undefined, not 0, while the offer without an id gets 1.
  expect(offers.map(({ numberAvailable }) => numberAvailable)).toEqual([2, undefined, 1]);
  expect(countAvailableOffersByCouponId(null)).toBeUndefined();
});
