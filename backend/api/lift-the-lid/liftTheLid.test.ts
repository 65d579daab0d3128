/*
 * Plays rolls, prizes and shared links against one world that is reset before each test. Robin
 * then holds five unplayed rolls, and the expected counts build on that number. Prizes are not
 * left to chance: win queues a key, and the reveal that follows takes it from the queue.
 */
import { beforeEach, it } from 'node:test';
import { expect } from 'expect';
import type { Guest } from '../../world/guests.ts';
import { createWorld } from '../../world/world.ts';
import { couponsOf } from '../loyalty/heldOffers.ts';
import { commitOrder, priceOrder } from '../orders/ordering.ts';
import { claimPrize, revealRoll } from './prizes.ts';
import { acceptRolls, rollsOf, shareRolls, unplayedRollsOf } from './rolls.ts';

const world = createWorld();
/**
 * Filled in beforeEach, so no test sees the empty start.
 */
let [robin, camille, jordan] = [] as unknown as [Guest, Guest, Guest];
beforeEach(() => {
  world.reset();
  [robin, camille, jordan] = world.guests as [Guest, Guest, Guest];
});

const rollsLeft = (guest: Guest) => unplayedRollsOf(world, guest).length;

function win(prize: string) {
  world.books.liftTheLid.nextPrizes.push(prize);
  return revealRoll(world, robin, unplayedRollsOf(world, robin)[0]?.referenceId ?? '');
}

it('gives a roll for an order that the store has taken', () => {
  world.clock.setHour(13);
  const cartEntries = [{ lineId: '1', sanityId: 'latte-medium', type: 'Item' as const, quantity: 1 }];
  const { orxOrderId } = priceOrder(world, robin, { storeId: '101001', serviceMode: 'TAKEOUT', cartEntries });
  world.clock.advance(1000);
  commitOrder(world, robin, { orxOrderId, skipCoolingPeriod: true, payment: { cashPayment: true } });
  world.clock.advance(5000);
  // Five rolls from the start and one for the order make six.
  expect(rollsLeft(robin)).toBe(6);
});

it('reveals a roll once, and to its owner only', () => {
  const { referenceId } = win('win-50-points');
  // The second reveal names another prize, but the roll is already played and comes back as it
  // was.
  expect(revealRoll(world, robin, referenceId, 'win-coffee').prizeId).toBe('win-50-points');
  expect(() => revealRoll(world, camille, referenceId)).toThrow('Roll not found');
  expect(rollsLeft(robin)).toBe(4);
});

it('pays each prize once, and in Canada only after the question', () => {
  const worth = () => [robin.loyaltyCard.points, robin.wallet.kelmCards[0]?.balance ?? 0] as const;
  const [points, cents] = worth();
  const won = ['win-50-points', 'win-25-kelmcard', 'win-coffee'].map((key) => win(key).referenceId);
  const holdsCoffee = () => couponsOf(robin).some(({ id }) => id === 'prize-coffee');
  expect(() => claimPrize(world, robin, won[0] ?? '')).toThrow('question');
  expect(holdsCoffee()).toBe(false);

  robin.details.ltldPassedSkillsTestTimestamp = '1';
  // Each roll is claimed twice. The second claim finds it no longer open and pays nothing, so the
  // sums rise by 50 points and 2500 cents just once.
  for (const referenceId of [...won, ...won]) claimPrize(world, robin, referenceId);
  expect(worth()).toEqual([points + 50, cents + 2500]);
  expect(holdsCoffee()).toBe(true);
  // No prize row has this key, so the reveal ends in a ballot, which can't be claimed.
  expect(() => claimPrize(world, robin, win('win-daily-draw-ballot').referenceId)).toThrow('won nothing');
});

it('hands shared rolls to the first guest who asks, once', () => {
  // With five rolls in hand, 0 and -1 fall below the range and 6 lies above it.
  for (const count of [0, -1, 6]) expect(() => shareRolls(world, robin, count)).toThrow('rolls to share');
  const token = shareRolls(world, robin, 2);
  expect([acceptRolls(world, camille, token), acceptRolls(world, camille, token)]).toEqual([2, 2]);
  // Robin made the link, but can't take the rolls back once Camille has accepted them.
  for (const late of [jordan, robin]) expect(() => acceptRolls(world, late, token)).toThrow('Link not found');
  expect([robin, camille].map(rollsLeft)).toEqual([3, 2]);
});

it('leaves no trace of rolls that were taken back', () => {
  // Two rolls stay, the three shared ones are deleted and three new ones come in, which makes
  // five.
  acceptRolls(world, robin, shareRolls(world, robin, 3));
  expect(rollsOf(world, robin).map(({ type }) => type)).toEqual(Array(5).fill('roll'));
});
