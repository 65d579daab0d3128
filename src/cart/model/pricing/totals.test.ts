/*
 * Checks the cart's money arithmetic in cents, from a single discount through the whole cart total
 * to the server's discounts and fees, and which offers may be combined. The expected numbers
 * depend on the order of the steps: lines are summed first, then rewards come off, then one
 * discount.
 */
import { cartLine } from '#tests/cartFixtures';
import { getCanStackOfferCheck } from './discountOffers';
import { getLinesToPrice } from './pricedCart';
import {
  computeCartTotal,
  computeDeliveryFee,
  computeOtherDiscountAmount,
  computeTotalWithOfferDiscount,
} from './totals';

const discount = (discountType: string, discountValue: number) => ({
  _type: 'offerDiscount',
  discountType,
  discountValue,
});

// 12.5% of 1004 is 125.5, which rounds to 126 and leaves 878. Amounts are in dollars and their
// sign is ignored, so -5 takes off 500 cents. An unknown type changes nothing.
it.each([
  [1004, discount('percentage', 12.5), 878],
  [1000, discount('percentage', 150), 0],
  [300, discount('amount', -5), -200],
  [300, discount('stamps', 5), 300],
])('takes a discount off %i cents: %j', (amount, offer, total) => {
  expect(computeTotalWithOfferDiscount(amount, offer)).toBe(total);
});

describe('the cart’s total', () => {
  // The price covers both units, so one unit, and with it one applied reward, is worth 250.
  const lines = [cartLine('tea', { price: 500, quantity: 2 })];
  const offer = {
    selectedOffer: { option: { _type: 'item' }, vendorConfigs: { ncr: {} } },
    selectedOfferCartEntry: cartLine('deal', { price: 999 }),
    selectedOfferPrice: 150,
  };
  const loyalty = {
    loyaltyEnabled: true,
    appliedLoyaltyRewards: { tea: { rewardId: 'r', rewardBenefitId: 'b', timesApplied: 1 } },
    appliedLoyaltyOfferDiscount: discount('percentage', 10),
  };

  it('adds the offer’s line once, and takes off rewards before the discount', () => {
    const toPrice = getLinesToPrice(lines, offer);
    expect(toPrice[0]).toMatchObject({ type: 'OfferItem', price: 150, offerVendorConfigs: { ncr: {} } });
    // 500 for the tea and 150 for the offer make 650; the reward leaves 400, and 10% off that
    // gives 360.
    expect(computeCartTotal(offer, lines, loyalty)).toBe(360);
    expect(computeCartTotal(offer, toPrice, loyalty)).toBe(360);
  });

  it('lets a selected discount take the place of the loyalty offer’s', () => {
    const selectedOfferCartEntry = cartLine('deal', { type: 'OfferDiscount' });
    const discountOffer = {
      ...offer,
      selectedOfferCartEntry,
      selectedOffer: { option: discount('amount', 1) },
    };
    // The deal's own line isn't charged: 500 less the reward of 250 less one dollar is 150, with
    // no 10% on top.
    expect(computeCartTotal(discountOffer, lines, loyalty)).toBe(150);
    expect(getLinesToPrice(lines, { selectedOfferCartEntry })[0].type).toBe('OfferDiscount');
  });

  it('knows no rewards while loyalty is off', () => {
    expect(computeCartTotal({}, lines, { ...loyalty, loyaltyEnabled: false })).toBe(500);
  });
});

it('tells the server’s discounts and fees apart', () => {
  const discounts = [
    { name: 'COMBO_AND_OFFER_DISCOUNTS', value: 200 },
    { name: 'REWARDS_DISCOUNTS', value: 300 },
  ];
  expect(computeOtherDiscountAmount(discounts)).toBe(200);
  const withSumOf = (value: number) => [...discounts, { name: 'ALL_DISCOUNTS', value }];
  // A sum of 500 includes the rewards of 300, which come off; a sum of 200 is too small to include
  // them and stands as it is.
  expect([500, 200].map((sum) => computeOtherDiscountAmount(withSumOf(sum)))).toEqual([200, 200]);
  const fees = { feeCents: 499, feeDiscountCents: 100, serviceFeeCents: 150, smallCartFeeCents: 99 };
  // 499 - 100 - 150 - 99 is 150. A further 200 would make it -50, which is raised to 0.
  expect(computeDeliveryFee(fees)).toBe(150);
  expect(computeDeliveryFee({ ...fees, geographicalFeeCents: 200 })).toBe(0);
});

// An applied offer that is neither stackable nor a swap blocks the new one, unless the new one is
// itself stackable.
it.each([
  [{}, [], true],
  [{}, [{ isStackable: true }, { swap: {} }], true],
  [{}, [{}], false],
  [{ isStackable: true }, [{}], true],
])('lets the offer %j join %j: %s', (offer, applied, canStack) => {
  expect(getCanStackOfferCheck((entry: object) => entry)(offer, applied)).toBe(canStack);
});
