/*
 * Checks which gifts `toGiftFeature` lets through: zero points are enough, a missing id or missing
 * points are not, and an empty result hides the whole feature.
 */
import { toGiftFeature } from './useFeatureGift';

const gift = (giftId: string | null, points: number | null) => ({ giftId, points, name: null, image: null });
const coffee = gift('coffee', 0);

it.each([
  ['those that can be sent', [coffee, gift(null, 50), gift('tea', null)], [coffee]],
  ['nothing when none can be sent', [gift(null, 50)], undefined],
  ['nothing without a list', null, undefined],
])('offers of the editors’ gifts %s', (_, gifts, offered) => {
  expect(toGiftFeature({ _id: 'gifts', legalCopy: null, gifts })?.gifts).toEqual(offered);
});
