/*
 * Passes offers and rewards through createCartEntry and then through the rule that addRules holds
 * for their type, and compares the resulting cart as short texts of quantity and id. Removal is
 * tested on a list built without the rules, because they would not let the same offer in twice.
 */
import type { EngineReward } from '@/loyalty/model/engineRecords';
import {
  addRules,
  createCartEntry,
  type EntryDetails,
  type InRestaurantCartEntry,
  removeCartEntry,
} from './inRestaurantCart';

const offer = (_id: string, isStackable = false) => ({
  offer: { _id, _type: 'systemwideOffer', isStackable },
});
const reward = {
  reward: { _id: 'coffee', __typename: 'Reward' },
  engineReward: { id: 'e-coffee', __typename: 'LoyaltyReward' } as EngineReward,
};

const listAfter = (...added: EntryDetails[]) =>
  added
    .flatMap((details) => createCartEntry(details) ?? [])
    .reduce<InRestaurantCartEntry[]>((cart, entry) => addRules[entry.type](cart, entry), [])
    .map(({ details, quantity }) => `${quantity} ${(details.offer ?? details.reward)?._id}`);

it('keeps one offer that doesn’t stack, beside each that does', () => {
  // Offer c pushes out a but leaves b; the second b then replaces the first and goes to the end,
  // so c comes before b.
  expect(listAfter(offer('a'), offer('b', true), offer('c'), offer('b', true))).toEqual(['1 c', '1 b']);
});

it('counts a reward up to nine, and takes none that the engine doesn’t know', () => {
  expect(listAfter(...Array.from({ length: 10 }, () => reward))).toEqual(['9 coffee']);
  expect(listAfter({ reward: reward.reward })).toEqual([]);
});

it('keeps one offer of the older kind, beside the newer ones', () => {
  const older = (_id: string) => ({ offer: { _id, _type: 'offer' } });
  expect(listAfter(older('a'), offer('b'), older('c'))).toEqual(['1 b', '1 c']);
});

it('removes only the first entry that matches, and without one gives the same list back', () => {
  const cart = [offer('a'), offer('b'), offer('a')].flatMap((details) => createCartEntry(details) ?? []);

  // The third entry has its own referenceId, but its type and _id equal those of the first, so the
  // first is the one removed.
  expect(removeCartEntry(cart, cart[2])).toEqual(cart.slice(1));
  expect(removeCartEntry(cart, () => false)).toBe(cart);
});
