/*
 * Checks the marker kind of a store that is open and takes mobile orders unless the row says
 * otherwise. The rows show that selection beats favourite, that a closed store stays disabled even
 * when selected, and that catering ignores missing mobile ordering.
 */
import type { Restaurant } from '@/restaurants/model/restaurant';
import { getMarkerKind, type MarkerFacts } from './markerKinds';

it.each<[Restaurant, Partial<MarkerFacts>, string]>([
  [{}, {}, 'storeActive'],
  [{}, { isFavorite: true }, 'storeFavOpen'],
  [{}, { isFavorite: true, isSelected: true }, 'storeInActive'],
  [{ diningRoomHours: null }, { isSelected: true }, 'storeDisabled'],
  [{ hasMobileOrdering: false }, { isFavorite: true }, 'storeFavClosed'],
  [{}, { region: 'US' }, 'storeDisabled'],
  [{ hasMobileOrdering: false }, { isCatering: true }, 'storeActive'],
])('marks a store with %j and %j as %s', (changes, facts, kind) => {
  const store = {
    hasMobileOrdering: true,
    mobileOrderingStatus: 'live',
    physicalAddress: { country: 'Can' },
    diningRoomHours: { monOpen: '06:00:00', monClose: '20:00:00' },
  };
  const rules = {
    isOrderingEnabled: true,
    allowsAlphaBeta: false,
    allowsDeliveryOutsideHours: false,
    validMobileOrderingEnvs: ['live'],
  };
  // Monday noon, local time, falls within the only hours given above, so the store is open by
  // default.
  const usual = {
    isSelected: false,
    isFavorite: false,
    isCatering: false,
    region: 'CA',
    rules,
    time: new Date(2026, 0, 5, 12),
  };
  expect(getMarkerKind({ ...store, ...changes }, { ...usual, ...facts })).toBe(kind);
});
