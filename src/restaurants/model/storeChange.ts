/*
 * Decides what happens when a guest picks a store, from the facts, the ordering rules and the time
 * that are passed in. `decideStoreChange` asks its questions in a fixed order, and the first that
 * applies wins: refusals, then changes that need no question, then questions about the cart. It
 * only returns the decision; carrying it out is left to the caller.
 */
import type { ServiceMode } from '@/core/constants/ordering';
import { type OrderingRules, takesMobileOrders } from './mobileOrdering';
import { isRestaurantOpen } from './openingHours';
import type { PhysicalAddress, Restaurant } from './restaurant';
import { ignoresOpeningHours } from './serviceModeStatus';
import { isDelivery } from './serviceModes';

/** When true, the store changes without a question and the delivery screens carry the warning instead. */
export const DISABLE_STORE_CHANGE_DIALOG: boolean = false;

export type Disclaimer =
  | 'changeStoreItemDisclaimer'
  | 'changeStoreSelectedOfferAndItemDisclaimer'
  | 'changeStoreSelectedOfferDisclaimer';

export type StoreChangeDecision =
  | { action: 'refuseClosed' | 'refuseNoOrdering' | 'keep' | 'change' | 'askToRemoveLines' }
  | { action: 'askToConfirm'; disclaimer: Disclaimer };

export interface StoreChangeFacts {
  newStore: Restaurant;
  serviceMode: ServiceMode | null;
  currentAddress: PhysicalAddress | null | undefined;
  isCurrentStoreOpenAndUnavailable: boolean;
  hasCartItems: boolean;
  hasUnavailableLines: boolean;
  hasShownDisclaimer: boolean;
  /** Also true without an offer. */
  offerFits: boolean;
}

const ADDRESS_FIELDS = ['address1', 'address2', 'city', 'country', 'postalCode', 'stateProvince'] as const;

/** Field by field: the servers differ in type names, and in whether they leave out what is empty. */
const isSameAddress = (first?: PhysicalAddress | null, second?: PhysicalAddress | null) =>
  Boolean(first && second && ADDRESS_FIELDS.every((field) => (first[field] ?? '') === (second[field] ?? '')));

/**
 * Dining room or drive-thru hours are enough for any mode, and delivery may also go by its own.
 * With only the drive-thru open from 08:00 to 20:00, a delivery at 12:00 passes; with only
 * curbside hours, a curbside order doesn't.
 */
const isOpenFor = (store: Restaurant, mode: ServiceMode | null, rules: OrderingRules, time: Date) =>
  ignoresOpeningHours(mode, rules) ||
  (isDelivery(mode) && isRestaurantOpen(store.deliveryHours, time)) ||
  isRestaurantOpen(store.diningRoomHours, time) ||
  isRestaurantOpen(store.driveThruHours, time);

/**
 * An `available` that is missing counts as false, as does missing `restaurantPosData`.
 */
const takesOrders = (store: Restaurant, rules: OrderingRules) =>
  Boolean(store.restaurantPosData && store.available) && takesMobileOrders(store, rules);

/**
 * An offer that doesn't fit is mentioned even after the disclaimer has been shown. Undefined means
 * that nothing is left to confirm.
 */
function pickDisclaimer({ hasShownDisclaimer, offerFits }: StoreChangeFacts): Disclaimer | undefined {
  if (hasShownDisclaimer) return offerFits ? undefined : 'changeStoreSelectedOfferDisclaimer';
  return offerFits ? 'changeStoreItemDisclaimer' : 'changeStoreSelectedOfferAndItemDisclaimer';
}

/** What becomes of the guest's wish to order from a store. */
export function decideStoreChange(
  facts: StoreChangeFacts,
  rules: OrderingRules,
  time: Date,
): StoreChangeDecision {
  const { newStore } = facts;
  if (!isOpenFor(newStore, facts.serviceMode, rules, time)) return { action: 'refuseClosed' };
  // With ordering switched off, a store needn't take orders to be chosen, but it must still be
  // open.
  if (rules.isOrderingEnabled && !takesOrders(newStore, rules)) return { action: 'refuseNoOrdering' };
  // Stands before the checks of address and cart, so leaving such a store raises no question, even
  // with unavailable lines in the cart.
  if (facts.isCurrentStoreOpenAndUnavailable) return { action: 'change' };
  // An address missing on either side never counts as the same, so a guest without a current store
  // goes on to the cart checks.
  if (isSameAddress(facts.currentAddress, newStore.physicalAddress)) return { action: 'keep' };
  if (!facts.hasCartItems) return { action: 'change' };
  // Comes before the disclaimers: if both apply, the guest is asked about the lines.
  if (facts.hasUnavailableLines) return { action: 'askToRemoveLines' };
  const disclaimer = pickDisclaimer(facts);
  return disclaimer && !DISABLE_STORE_CHANGE_DIALOG
    ? { action: 'askToConfirm', disclaimer }
    : { action: 'change' };
}
