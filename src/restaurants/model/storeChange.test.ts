/*
 * Runs `decideStoreChange` through a table of situations. Each row holds only what differs from a
 * base case: a full cart, another current address, and a new store that is open and takes orders,
 * which by itself ends in 'change'. The rows follow the order of the checks, from hours and
 * ordering to the current store, the cart and the disclaimers.
 */
import type { OrderingRules } from './mobileOrdering';
import type { Restaurant } from './restaurant';
import { decideStoreChange, type StoreChangeFacts } from './storeChange';

/**
 * Without a zone the text is read as local time, so noon lies between 08:00 and 20:00 in the
 * machine's own zone.
 */
const noon = new Date('2031-05-15T12:00:00');
const open = { thrOpen: '08:00:00', thrClose: '20:00:00' };
/**
 * Clears the only timetable that the base store has, so a row must add other hours to open it
 * again.
 */
const closed = { diningRoomHours: null };

const store: Restaurant = {
  available: true,
  diningRoomHours: open,
  hasMobileOrdering: true,
  mobileOrderingStatus: 'live',
  physicalAddress: { address1: '1 Mill Road', city: 'Toronto' },
  restaurantPosData: { _id: 'prices' },
};
const rules: OrderingRules = {
  isOrderingEnabled: true,
  allowsAlphaBeta: false,
  allowsDeliveryOutsideHours: false,
  validMobileOrderingEnvs: ['live', 'beta'],
};
const withFullCart: StoreChangeFacts = {
  newStore: store,
  serviceMode: 'TAKEOUT',
  currentAddress: { address1: '2 Quay Street' },
  isCurrentStoreOpenAndUnavailable: false,
  hasCartItems: true,
  hasUnavailableLines: false,
  hasShownDisclaimer: true,
  offerFits: true,
};

type Case = Partial<StoreChangeFacts> & { store?: Restaurant; rules?: Partial<OrderingRules> };

// Curbside hours alone don't open a store, and delivery hours do so only for DELIVERY. A
// disclaimer's name in the second column stands for 'askToConfirm' with that disclaimer.
it.each<[Case, string]>([
  [{ store: closed }, 'refuseClosed'],
  [{ store: { ...closed, curbsideHours: open }, serviceMode: 'CURBSIDE' }, 'refuseClosed'],
  [{ store: { ...closed, deliveryHours: open } }, 'refuseClosed'],
  [{ store: { ...closed, deliveryHours: open }, serviceMode: 'DELIVERY' }, 'change'],
  [{ store: { ...closed, driveThruHours: open }, serviceMode: 'DELIVERY' }, 'change'],
  [{ store: closed, serviceMode: 'DELIVERY', rules: { allowsDeliveryOutsideHours: true } }, 'change'],
  [{ store: closed, serviceMode: 'CATERING_PICKUP' }, 'change'],

  [{ store: { restaurantPosData: null } }, 'refuseNoOrdering'],
  [{ store: { available: undefined } }, 'refuseNoOrdering'],
  [{ store: { mobileOrderingStatus: 'dev' } }, 'refuseNoOrdering'],
  [{ store: { mobileOrderingStatus: 'beta' } }, 'refuseNoOrdering'],
  [{ store: { mobileOrderingStatus: 'beta' }, rules: { allowsAlphaBeta: true } }, 'change'],
  [{ store: { available: false }, rules: { isOrderingEnabled: false } }, 'change'],

  [{ isCurrentStoreOpenAndUnavailable: true, hasUnavailableLines: true }, 'change'],
  [{ currentAddress: { ...store.physicalAddress, address2: null }, hasUnavailableLines: true }, 'keep'],
  [{ hasCartItems: false, hasShownDisclaimer: false, offerFits: false }, 'change'],
  [{ hasUnavailableLines: true, hasShownDisclaimer: false }, 'askToRemoveLines'],
  [{ hasShownDisclaimer: false }, 'changeStoreItemDisclaimer'],
  [{ hasShownDisclaimer: false, offerFits: false }, 'changeStoreSelectedOfferAndItemDisclaimer'],
  [{ offerFits: false }, 'changeStoreSelectedOfferDisclaimer'],
])('%j ends in %s', (differences, expected) => {
  // The store is merged on its own, because spreading the row alone would leave it with just the
  // fields that the row names. An explicit `undefined`, as in `available: undefined`, does replace
  // the base value.
  const facts = { ...withFullCart, ...differences, newStore: { ...store, ...differences.store } };
  const decision = decideStoreChange(facts, { ...rules, ...differences.rules }, noon);
  expect(decision.action === 'askToConfirm' ? decision.disclaimer : decision.action).toBe(expected);
});
