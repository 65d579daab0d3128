/*
 * Builds cart entries and applies the rules for adding, changing and removing them. Details first
 * go through createCartEntry, which sets the entry's type; that type then selects the rule in
 * addRules. The rules rest on small list helpers that find entries by a test or by equality with
 * another entry. No function changes the list it is given, so callers must keep the returned one.
 */
import { randomUUID } from 'expo-crypto';
import { LoyaltyInRestaurantIncentiveType as ICartEntryType } from '@/api/gateway/enums';
import type { EngineReward } from '@/loyalty/model/engineRecords';
import type { LegacyOffer, Reward } from '@/loyalty/model/incentives';

// The list of rewards and offers to redeem at the counter. Functions return the same list if nothing has changed.

export { ICartEntryType };

export const MIN_IN_RESTAURANT_CART_QUANTITY = 1;
export const MAX_IN_RESTAURANT_CART_QUANTITY = 9;
/** 0 means no limit. */
export const MAX_REWARDS_PER_CART: number = 0;

/** An offer, or a reward with the engine's record of it. */
export interface EntryDetails {
  offer?: LegacyOffer;
  reward?: Reward;
  engineReward?: EngineReward;
}

/**
 * The type tells which field of the details is filled: reward and engineReward for REWARD, offer
 * for the two kinds of offer.
 */
export interface InRestaurantCartEntry {
  referenceId: string;
  quantity: number;
  type: ICartEntryType;
  details: EntryDetails;
}

type Cart = InRestaurantCartEntry[];
type EntryTest = (entry: InRestaurantCartEntry) => boolean;
/** An entry stands for any entry equal to it. */
export type EntryMatch = InRestaurantCartEntry | EntryTest;

export const isOffer = (offer?: LegacyOffer) =>
  offer?._type === 'systemwideOffer' || offer?._type === 'configOffer';
export const isLegacyOffer = (offer?: LegacyOffer) => offer?._type === 'offer';
/**
 * Accepts Reward and ConfigReward in either case, but only with an id, since the id is what later
 * tells equal entries apart from others.
 */
export const isReward = (reward?: Reward) =>
  /^(config)?reward$/i.test(reward?.__typename ?? '') && Boolean(reward?._id);
/** The gateway's name for the type is `LoyaltyReward`. */
export const isEngineReward = (reward?: EngineReward) =>
  /^(loyalty)?reward$/i.test(reward?.__typename ?? '') && Boolean(reward?.id);

export const isStackableOffer: EntryTest = ({ type, details }) =>
  type === ICartEntryType.OFFER && details.offer?.isStackable === true;

export const isOfType =
  (kind: ICartEntryType): EntryTest =>
  ({ type }) =>
    type === kind;

/**
 * An offer is tested before a reward, so details that hold both become an offer entry without the
 * reward. A reward needs a valid engine record as well. Anything else gives undefined, which
 * callers must drop before they add to a cart.
 */
export function createCartEntry(
  { offer, reward, engineReward }: EntryDetails,
  { initialQuantity = 1 } = {},
): InRestaurantCartEntry | undefined {
  const entry = (type: ICartEntryType, details: EntryDetails) => ({
    referenceId: randomUUID(),
    quantity: initialQuantity,
    type,
    details,
  });
  if (isOffer(offer)) return entry(ICartEntryType.OFFER, { offer });
  if (isLegacyOffer(offer)) return entry(ICartEntryType.LEGACY_OFFER, { offer });
  if (isReward(reward) && isEngineReward(engineReward))
    return entry(ICartEntryType.REWARD, { reward, engineReward });
  return undefined;
}

const itemIdOf = ({ details }: InRestaurantCartEntry) => (details.reward ?? details.offer)?._id;

/**
 * Each created entry gets a random referenceId, so a second entry for the same item is recognised
 * by type and item id instead.
 */
export const isCartEntryEqual = (a: InRestaurantCartEntry, b: InRestaurantCartEntry) =>
  a.referenceId === b.referenceId || (a.type === b.type && itemIdOf(a) === itemIdOf(b));

const toTest = (match: EntryMatch): EntryTest =>
  typeof match === 'function' ? match : (entry) => isCartEntryEqual(entry, match);

/**
 * An index of -1, as findIndex gives for no match, returns the same list.
 */
export const removeElementAtIndexFromList = <Element>(list: Element[], index: number) =>
  index < 0 ? list : list.filter((_, place) => place !== index);

export const replaceElementAtIndex = <Element>(list: Element[], element: Element, index: number) =>
  index < 0 || index >= list.length ? list : list.map((old, place) => (place === index ? element : old));

export const addToCart = (cart: Cart, entries: Cart) => [...cart, ...entries];
export const findCartEntry = (cart: Cart, match: EntryMatch) => cart.find(toTest(match));
export const existCartEntry = (cart: Cart, test: EntryTest) => cart.some(test);
export const filterCartEntries = (cart: Cart, test: EntryTest) => cart.filter(test);
export const removeCartEntry = (cart: Cart, match: EntryMatch) =>
  removeElementAtIndexFromList(cart, cart.findIndex(toTest(match)));

/**
 * The merge is shallow: a changed details object replaces the old one whole.
 */
export function updateCartEntry(cart: Cart, match: EntryMatch, changes: Partial<InRestaurantCartEntry>) {
  const index = cart.findIndex(toTest(match));
  return index < 0 ? cart : replaceElementAtIndex(cart, { ...cart[index], ...changes }, index);
}

/**
 * The check comes first because filter would build a new list even when nothing matches.
 */
export const removeCartEntries = (cart: Cart, test: EntryTest) =>
  existCartEntry(cart, test) ? filterCartEntries(cart, (entry) => !test(entry)) : cart;

export const isCartEntryQuantityValid = (quantity: number) =>
  quantity >= MIN_IN_RESTAURANT_CART_QUANTITY && quantity <= MAX_IN_RESTAURANT_CART_QUANTITY;

/**
 * The limit counts entries and not their quantities, so one reward taken nine times counts once.
 */
export const canStackReward = (cart: Cart) =>
  MAX_REWARDS_PER_CART === 0 ||
  filterCartEntries(cart, isOfType(ICartEntryType.REWARD)).length < MAX_REWARDS_PER_CART;

/**
 * A reward that is already in the cart gets one more on its own entry, whatever quantity the new
 * entry carries. At 9 the next would be 10, which is out of range, so the cart stays as it is.
 */
export function addReward(cart: Cart, entry: InRestaurantCartEntry) {
  const found = findCartEntry(cart, entry);
  if (!found) return addToCart(cart, [entry]);
  const quantity = found.quantity + 1;
  return isCartEntryQuantityValid(quantity) ? updateCartEntry(cart, found, { quantity }) : cart;
}

/** A stackable offer replaces its own entry. Any other offer replaces all that can't be stacked. */
export function addOffer(cart: Cart, entry: InRestaurantCartEntry) {
  // Legacy offers have another type, so neither test touches them.
  const isReplaced: EntryTest = isStackableOffer(entry)
    ? toTest(entry)
    : (old) => old.type === ICartEntryType.OFFER && !isStackableOffer(old);
  return addToCart(removeCartEntries(cart, isReplaced), [entry]);
}

export const addLegacyOffer = (cart: Cart, entry: InRestaurantCartEntry) =>
  addToCart(removeCartEntries(cart, isOfType(ICartEntryType.LEGACY_OFFER)), [entry]);

/**
 * The keys are the values of an entry's type, so that addRules[entry.type] finds the rule.
 */
export const addRules = { REWARD: addReward, OFFER: addOffer, LEGACY_OFFER: addLegacyOffer };

/**
 * Entries without an engine record add nothing; a reward of 300 points with quantity 3 adds 900.
 */
export const pointsOf = (cart: Cart) =>
  cart.reduce((sum, { details, quantity }) => sum + (details.engineReward?.pointCost ?? 0) * quantity, 0);
