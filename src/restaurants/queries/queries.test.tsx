/*
 * Runs the store queries and hooks against miniature servers. A small card component shows a
 * store's name from the content system beside its availability from the main API, so one text
 * covers both hooks. The last two tests call the location queries directly and check the order of
 * the stores.
 */
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { ROUTES } from '@/core/navigation/routes';
import {
  getAllRestaurantsByIdsOrderedByLocation,
  getAllRestaurantsByStoreNumbersOrderedByLocation,
} from './restaurantQueries';
import { useFetchStore } from './useFetchStore';
import { useRestaurantPosConnectivityStatus } from './useRestaurantPosConnectivityStatus';

const servers = setUpServers();
beforeEach(() => resetOrdering(servers));

/**
 * The poll of 50 milliseconds lets the card notice a change on the server while findByText is
 * still waiting, with no call to refetch.
 */
function Card() {
  const { data } = useFetchStore({ storeNumber: '101001' });
  const { isRestaurantPosOnline } = useRestaurantPosConnectivityStatus({
    storeId: '101001',
    pollInterval: 50,
  });
  return <Text>{`${data?.name} is ${isRestaurantPosOnline ? 'online' : 'offline'}`}</Text>;
}

const show = (flags = {}) =>
  renderWithOrdering({ servers, email: null, storeNumber: null, flags, screens: { [ROUTES.HOME]: Card } });

it('follows whether a store’s tills are online', async () => {
  await show();
  // The card also says "offline" before the main API has answered, so "online" must be seen first
  // for the later "offline" to prove a change.
  await screen.findByText('King & Portland is online');
  await servers.control('store', { number: '101001', offline: true });
  await screen.findByText('King & Portland is offline');
});

it('does not ask while ordering is not switched on', async () => {
  // Without the flag the availability query is skipped and its data stays undefined, which counts
  // as offline. The name still arrives, because the content system is asked regardless of the
  // flag.
  const app = await show({ [LaunchDarklyFlag.ENABLE_ORDERING]: undefined });
  await screen.findByText('King & Portland is offline');
  expect(app.sent('GetRestaurant')).toEqual([]);
});

it('reads stores by their ids, nearest first', async () => {
  const stores = await getAllRestaurantsByIdsOrderedByLocation(
    `${servers.addresses.content}/v1/data/query/kelm_ca`,
    {
      storeIds: ['store-101001', 'store-101005'],
      coordinates: { lat: 45.4, lng: -75.7 },
    },
  );
  // The nearer store was asked for second, so the order of the ids alone would not pass.
  expect(stores.map(({ name }) => name)).toEqual(['ByWard Market', 'King & Portland']);
});

it('reads stores by their numbers, nearest first', async () => {
  const stores = await getAllRestaurantsByStoreNumbersOrderedByLocation(
    `${servers.addresses.content}/v1/data/query/kelm_ca`,
    {
      storeNumbers: ['101001', '101005'],
      coordinates: { lat: 45.4, lng: -75.7 },
    },
  );
  expect(stores.map(({ number }) => number)).toEqual(['101005', '101001']);
});
