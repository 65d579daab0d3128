/*
 * Exercises the rules behind the store locator without rendering a component: the search state,
 * slugs, tab order, marker kinds, empty-state titles and the queue for favourites. The table tests
 * share a pattern, in which a full set of usual facts is built for each case and the row's facts
 * are spread over it, so a row names only what differs.
 */
import type { Restaurant } from '@/restaurants/model/restaurant';
import { getEmptyStateContent } from '../components/store-list/emptyStateContent';
import { createFavoritesQueue } from '../favorite-store/favoritesQueue';
import { type ValidFavorite, withFavorite } from './favorites';
import { getLocatorTabs } from './locatorTabs';
import { getMarkerKind, type MarkerFacts } from './markerKinds';
import { getStoreSEOSlug } from './slug';
import {
  initialState,
  type StoresAction,
  searchNearbyError,
  searchNearbyRequested,
  searchNearbySuccess,
  setActiveStoreId,
  storesReducer,
} from './storesReducer';

describe('the search state', () => {
  // Folds the actions through the reducer from initialState, so no expectation depends on the
  // state left by another.
  const stateAfter = (...actions: StoresAction[]) => actions.reduce(storesReducer, initialState);
  const [a, b] = [{ _id: 'a' }, { _id: 'b' }];

  it('keeps the active store in front of a list that lacks it', () => {
    // Store a is active when the second search finds only b, so it is kept and placed first: [a,
    // b].
    expect(
      stateAfter(searchNearbySuccess([a]), setActiveStoreId('a'), searchNearbySuccess([b])).storesNearby,
    ).toEqual([a, b]);
    // With no active store, the second result simply replaces the first.
    expect(stateAfter(searchNearbySuccess([a]), searchNearbySuccess([b])).storesNearby).toEqual([b]);
  });

  it('empties the list on a failure, and forgets the failure with the next search', () => {
    const failure = [searchNearbySuccess([a]), searchNearbyError('down')];
    // toMatchObject compares only the fields named here, so other parts of the state may differ.
    expect(stateAfter(...failure)).toMatchObject({ storesNearby: [], errorNearby: 'down' });
    expect(stateAfter(...failure, searchNearbyRequested())).toMatchObject({
      errorNearby: null,
      searchingNearby: true,
    });
  });
});

it.each([
  ['5 Elm St. #2', '1234/5-elm-st-#2--old-town--on--z9z-9z9'],
  ['1/2/3 Elm', '1234/1-2/3-elm--old-town--on--z9z-9z9'],
  [null, '1234'],
])('makes the slug of %s', (address1, slug) => {
  // The rest of the address is the same in each row. When address1 is null the slug is the store
  // number alone, although city, province and postal code are present.
  const physicalAddress = { address1, city: 'Old Town', stateProvince: 'ON', postalCode: 'Z9Z 9Z9' };
  expect(getStoreSEOSlug({ number: '1234', physicalAddress })).toBe(slug);
});

it.each<[Partial<Parameters<typeof getLocatorTabs>[0]>, string]>([
  [{}, 'nearby recent favorite delivery'],
  [{ order: { 0: 'favorite', 1: 'nearby' } }, 'favorite nearby'],
  [{ order: { 0: 'favorite' }, isAuthenticated: false }, 'nearby favorite'],
  [{ serviceMode: 'CATERING_PICKUP' }, 'nearby recent favorite'],
  [{ serviceMode: 'CATERING_PICKUP', hasCateringDelivery: true }, 'nearby recent favorite delivery'],
])('orders the tabs for %j', (facts, tabs) => {
  // The guest is signed in by default. The third row signs them out, which puts nearby in front
  // although the given order lists only favorite.
  const usual = { order: undefined, isAuthenticated: true, serviceMode: null, hasCateringDelivery: false };
  expect(getLocatorTabs({ ...usual, ...facts }).join(' ')).toBe(tabs);
});

it.each<[Restaurant, Partial<MarkerFacts>, string]>([
  [{}, {}, 'storeActive'],
  [{}, { isFavorite: true }, 'storeFavOpen'],
  [{}, { isFavorite: true, isSelected: true }, 'storeInActive'],
  [{ diningRoomHours: null }, { isSelected: true }, 'storeDisabled'],
  [{ hasMobileOrdering: false }, { isFavorite: true }, 'storeFavClosed'],
  [{}, { region: 'US' }, 'storeDisabled'],
  [{ hasMobileOrdering: false }, { isCatering: true }, 'storeActive'],
])('marks a store with %j and %j as %s', (changes, facts, kind) => {
  // This store can take orders as it stands: its status is among the valid environments below, and
  // its country, written 'Can', has to match region 'CA'. Each row breaks or overrides one of
  // these conditions, or changes how the marker is shown.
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
  // The time is a Monday at noon, local time, which lies within the store's only opening hours,
  // 06:00 to 20:00. Another weekday would make the store closed in each row.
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

it.each([
  ['nearby', {}, 'NearbyNoLocation'],
  ['nearby', { locationPermissionsGranted: true }, 'NearbyNoStores'],
  ['favorite', { currentTabError: true }, 'FavoritesError'],
  ['recent', {}, 'RecentNoAuth'],
  ['delivery', { currentTabError: true }, 'Default'],
] as const)('explains an empty %s tab with %j to a signed-out guest', (tab, facts, texts) => {
  const usual = {
    tab,
    locationPermissionsGranted: false,
    coordinatesAvailable: false,
    currentTabError: false,
  };
  expect(getEmptyStateContent({ ...usual, ...facts }, false).titleId).toBe(
    `storeLocatorEmptyState${texts}Title`,
  );
});

it('builds each change of the favourites on the last one that was saved', async () => {
  const inTurn = createFavoritesQueue();
  let saved: ValidFavorite[] = [];
  const add = (storeId: string) =>
    inTurn([], async (latest) => {
      // Throws before saved is assigned, so the list from 'a' is still the base when 'b' has its
      // turn.
      if (storeId === 'refused') throw new Error('down');
      saved = withFavorite(latest, { storeId, storeNumber: '' }, true);
      return saved;
    });
  // The three calls are made without waiting in between, so their order comes from the queue and
  // not from the test.
  await Promise.all(['a', 'refused', 'b'].map(add));
  expect(saved.map(({ storeId }) => storeId)).toEqual(['b', 'a']);
});
