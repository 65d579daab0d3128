/*
 * Checks which title a signed-out guest gets for an empty tab. Each row overrides facts that start
 * as no coordinates and no error, and the expected title id is built from the row's short name.
 */
import { getEmptyStateContent } from './emptyStateContent';

it.each([
  ['nearby', {}, 'NearbyNoLocation'],
  ['nearby', { coordinatesAvailable: true }, 'NearbyNoStores'],
  ['favorite', { currentTabError: true }, 'FavoritesError'],
  ['recent', {}, 'RecentNoAuth'],
  ['delivery', { currentTabError: true }, 'Default'],
] as const)('explains an empty %s tab with %j to a signed-out guest', (tab, facts, texts) => {
  const usual = {
    tab,
    coordinatesAvailable: false,
    currentTabError: false,
  };
  expect(getEmptyStateContent({ ...usual, ...facts }, false).titleId).toBe(
    `storeLocatorEmptyState${texts}Title`,
  );
});
