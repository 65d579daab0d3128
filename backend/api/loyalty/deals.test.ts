/*
 * Checks what offers, rewards, surprises and upsizes take off an order, and what is used up once
 * it is placed. The tests share one world and one guest, both set up afresh before each test. A
 * test puts loyalty state straight onto the guest, prices lines with price(), and commits the
 * order with place() where the effect of a purchase matters. Pricing alone uses nothing up, so
 * several orders can be priced with the same offer.
 */
import { beforeEach, describe, it } from 'node:test';
import { expect } from 'expect';
import type { CartEntryInput, PriceOrderInput } from '../../../src/api/main/generated/schema.ts';
import { soldAs } from '../../content/seed/menuDocuments.ts';
import type { Guest } from '../../world/guests.ts';
import type { Order } from '../../world/orders.ts';
import { createWorld } from '../../world/world.ts';
import { commitOrder, priceOrder } from '../orders/ordering.ts';
import { giveSurprise } from './collectPoints.ts';
import { engineOffersOf } from './heldOffers.ts';
import { giveUpsize } from './upsizes.ts';

const world = createWorld();
/**
 * Read from the world again after each reset, so tests must not keep a guest of their own from
 * before it.
 */
let robin: Guest;
beforeEach(() => {
  world.reset();
  world.clock.setHour(13);
  robin = world.guests[0] as Guest;
});

/**
 * The line id equals the product id, so a test can point a reward or a swap at a line by naming
 * the product.
 */
const line = (sanityId: string, more: Partial<CartEntryInput> = {}): CartEntryInput => ({
  lineId: sanityId,
  sanityId,
  type: 'Item',
  quantity: 1,
  ...more,
});
const latte = line('latte-medium'); // 459
const club = line('turkey-club'); // 899
const applied = (...ids: string[]) => ({ appliedOffers: ids.map((id) => ({ id: `engine-${id}` })) });

/**
 * A reward is asked for by default, but without a tier on the guest this has no effect.
 */
function price(cartEntries: CartEntryInput[], input: Partial<PriceOrderInput> = {}) {
  const order = priceOrder(world, robin, {
    storeId: '101001',
    serviceMode: 'TAKEOUT',
    redeemReward: true,
    cartEntries,
    ...input,
  });
  // Keeps orders that are priced in a row from sharing the same time.
  world.clock.advance(1000);
  return order;
}

const place = ({ orxOrderId }: Order) =>
  commitOrder(world, robin, { orxOrderId, fdAccountId: 'robin-visa', skipCoolingPeriod: true });

describe('the subtotal', () => {
  // This line selects the offer by the code it carries, without an activation or an entry in
  // appliedOffers.
  const offerLine = line('latte-medium', { type: 'OfferItem', offerVendorConfigs: soldAs('8000') });
  // Each case holds its name, the guest's state, the lines, further input and the expected cents.
  // Two lattes are 918, and 160 off one of them leaves 758. Latte and club are 1358, where the
  // better offer takes 200. The stacking offers together take 230 off 1798. When an offer and a
  // reward want the same single latte, the offer gets it and the reward finds no unit. With 1600
  // points at 800 each, two of three lattes are free.
  const cases: [
    string,
    { activated?: string[]; tier?: string; points?: number },
    CartEntryInput[],
    Partial<PriceOrderInput>,
    number,
  ][] = [
    ['without an offer', {}, [latte], {}, 459],
    [
      'with an activated offer, for one unit',
      { activated: ['offer-latte'] },
      [{ ...latte, quantity: 2 }],
      {},
      758,
    ],
    ['with the best of two', { activated: ['offer-latte', 'offer-lunch'] }, [latte, club], {}, 1158],
    ['below an offer’s minimum', { activated: ['offer-lunch'] }, [club], {}, 899],
    ['in a mode that the offer isn’t for', { activated: ['offer-delivery'] }, [club], {}, 899],
    ['with a selected offer’s line', {}, [offerLine], {}, 299],
    ['with two offers that stack', {}, [club, club], applied('big-order', 'phone-wallet'), 1568],
    [
      'paid in a way that the offer isn’t for',
      {},
      [club],
      { ...applied('phone-wallet'), paymentMethod: 'CREDIT' },
      899,
    ],
    ['with a surprise that the guest wasn’t given', {}, [club], applied('surprise-dollar'), 899],
    ['with a promo code that wasn’t redeemed', {}, [club], { appliedOffers: [{ id: 'promo-welcome' }] }, 899],
    ['with the tier’s reward', { tier: 'tier-latte' }, [latte, club], {}, 899],
    ['with too few points for it', { tier: 'tier-latte', points: 799 }, [latte], {}, 459],
    [
      'with an offer and a reward for one latte',
      { activated: ['offer-latte'], tier: 'tier-latte' },
      [latte],
      {},
      299,
    ],
    [
      'with as many rewards as the points cover',
      { points: 1600 },
      [{ ...latte, quantity: 3 }],
      { rewardsApplied: [{ rewardId: 'engine-tier-latte', cartId: 'latte-medium', timesApplied: 3 }] },
      459,
    ],
  ];
  // The default of 1000 points covers one reward of 800 but not two.
  for (const [how, { activated = [], tier, points = 1000 }, lines, input, cents] of cases) {
    it(how, () => {
      for (const id of activated) robin.loyalty.activated.add(id);
      robin.details.loyaltyTier = tier;
      robin.loyaltyCard.points = points;
      expect(price(lines, input).cart.subTotalCents).toBe(cents);
    });
  }
});

it('uses an offer up with the order, also for one that was priced before', () => {
  robin.loyalty.activated.add('offer-latte');
  // Both orders are priced while the offer is still unused, so the second one carries a discount
  // that is gone by the time it is placed.
  const [first, second] = [price([latte]), price([latte])];
  place(first);
  expect(() => place(second)).toThrow('used since');
  expect(price([latte]).cart.subTotalCents).toBe(459);
  expect(robin.loyaltyCard.transactions[0]).toMatchObject({
    tag: 'offerApplied',
    discountAmount: 160,
    pointsEarned: 29,
  });
});

it('takes the points of a reward and gives those of the rest', () => {
  robin.details.loyaltyTier = 'tier-latte';
  robin.loyaltyCard.points = 1000;
  const order = place(price([latte, club]));
  expect(order.cart.discounts).toEqual([{ name: 'REWARDS_DISCOUNTS', value: 459 }]);
  // The reward costs 800 points, and the 899 cents that are left to pay earn 89, which makes 289.
  expect(robin.loyaltyCard.points).toBe(1000 - 800 + 89);
  expect(robin.loyaltyCard.transactions[0]).toMatchObject({ pointsUsed: 800, rewardRedeemed: true });
});

it('pays a challenge’s bonus once, with its last step after the activation', () => {
  const bonusFor = (...lines: CartEntryInput[]) => place(price(lines)).loyaltyTransaction?.bonusPointsEarned;
  // Makes sure that the first order is placed without an activation, so that its products don't
  // count as steps.
  robin.loyalty.activated.clear();
  expect(bonusFor(latte, club)).toBe(0);
  robin.loyalty.activated.add('challenge-tour');
  // The orders are placed from left to right. The first completes some of the steps, the second
  // the rest, which pays the 150, and the third finds the challenge already completed.
  expect([bonusFor(line('maple-dip')), bonusFor(latte, club), bonusFor(latte, club)]).toEqual([0, 150, 0]);
});

it('takes every surprise away when one is used', () => {
  giveSurprise(robin);
  // One surprise takes 100 off the latte of 459. The guest was given others too, and none may be
  // left.
  expect(place(price([latte], applied('surprise-dollar'))).cart.subTotalCents).toBe(359);
  expect(engineOffersOf(robin).filter(({ kind }) => kind === 'surprise')).toEqual([]);
});

it('sells one larger size at the smaller one’s price, to a guest who was given that, once', () => {
  const large = line('latte-large'); // 519
  // The swap names the line by its product id, and `from` is the size whose price the guest asks
  // for.
  const swapFrom = (from: string, to = 'latte-large') => ({
    appliedOffers: [{ id: 'engine-free-upsize', swap: { cartId: to, from, to } }],
  });
  const subtotal = (lines: CartEntryInput[], input = swapFrom('latte-medium')) =>
    price(lines, input).cart.subTotalCents;
  expect(subtotal([large])).toBe(519);

  giveUpsize(robin);
  // The upsize was given for the medium, so a swap from the small one leaves the price at 519. Two
  // units in one line aren't reduced either: 2 × 519 is 1038.
  expect(subtotal([large], swapFrom('latte-small'))).toBe(519);
  expect(subtotal([{ ...large, quantity: 2 }])).toBe(1038);
  const combo = line('coffee-break', { type: 'Combo', children: [line('house-coffee-large')] });
  expect(subtotal([combo], swapFrom('house-coffee-medium', 'house-coffee-large'))).toBe(329);
  // Pricing before this line hasn't used the upsize up, but placing this order does, so the next
  // large latte costs 519 again.
  expect(place(price([large], swapFrom('latte-medium'))).cart.subTotalCents).toBe(459);
  expect(subtotal([large])).toBe(519);
});
