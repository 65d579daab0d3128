import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { startMiniatureServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import { ROUTES, routes } from '@/core/navigation/routes';
import { StoreLocator, StoreLocatorProvider, storeLocator } from './data/storeLocator';
import { ComposedLocator } from './gallery/ComposedLocator';
import { createMarkerTable } from './map/markerTable';
import { StoreProvider } from './storeContext';

jest.mock('@/platform/maps/MapView', () => {
  const { Pressable } = require('react-native');
  return { MapView: ({ children }: { children: unknown }) => children, MapPin: Pressable };
});

const downtown = { lat: 43.6456, lng: -79.3995 };
const Locator = () => (
  <StoreProvider>
    <ComposedLocator start={downtown} />
  </StoreProvider>
);
const Menu = () => null;

let servers: Awaited<ReturnType<typeof startMiniatureServers>>;
beforeAll(async () => {
  servers = await startMiniatureServers();
});
beforeEach(() => resetOrdering(servers));
afterAll(() => servers.stop());

async function openLocator(options: { email?: null } = {}) {
  const screens = { [routes.storeLocator]: Locator, [ROUTES.MENU.MAIN]: Menu };
  const app = await renderWithOrdering({ servers, screens, ...options });
  storeLocator.storeLocatorProvider.client = app.client;
  await app.open(routes.storeLocator);
  await screen.findByText('388 Queen Street West');
  return app;
}

it('lists the stores around a place, marks them on the map, and selects one before opening the menu', async () => {
  const app = await openLocator();
  const search = {
    userLat: downtown.lat,
    userLng: downtown.lng,
    searchRadius: 8000,
    first: 20,
    status: 'OPEN',
    serviceModes: [],
  };
  expect(app.sent('GetRestaurantsForList')).toEqual([{ ...search, filter: 'NEARBY' }]);
  expect(await screen.findAllByTestId(/^map-marker-store/)).toHaveLength(3);

  await fireEvent.press(screen.getByTestId('favourites-button'));
  await screen.findByText('65 Front Street West');
  expect(screen.queryByText('388 Queen Street West')).toBeNull();
  await fireEvent.press(screen.getByText('65 Front Street West'));
  await fireEvent.press(screen.getByRole('button', { name: 'orderMenu' }));
  await waitFor(() => expect(getCurrentPathname()).toBe(routes.menu));
  expect(app.stores.store.number).toBe('101003');
});

it('asks a signed-out guest to sign in for favourites, without a request', async () => {
  const app = await openLocator({ email: null });
  await fireEvent.press(screen.getByTestId('favourites-button'));
  await screen.findByText('favouritesEmptyScreenTitle');
  expect(app.sent('GetRestaurantsForList')).toHaveLength(1);
});

it('gives null for a search that fails, and lets a failed delivery lookup through', async () => {
  const { client } = await renderWithOrdering({ servers });
  const locator = new StoreLocator(new StoreLocatorProvider(client));
  expect(await locator.getRestaurants({ ids: ['store-101004'] })).toMatchObject([{ number: '101004' }]);
  await expect(locator.getDeliveryRestaurant({}, 5000)).rejects.toThrow('MISSING_PHONE_NUMBER');

  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  jest.spyOn(client, 'query').mockRejectedValue(new Error('offline'));
  expect(await locator.getRestaurantsForList({})).toBeNull();
  expect(await locator.getAllRestaurantsByLocation({})).toEqual({
    FAVORITE: null,
    NEARBY: null,
    RECENT: null,
  });
});

it('keeps one marker for the guest and one for each place', () => {
  const { createMarker, get } = createMarkerTable();
  const elsewhere = { lat: 43.6531, lng: -79.3839 };
  createMarker({ markerType: 'user', markerLocation: downtown });
  createMarker({ markerType: 'user', markerLocation: elsewhere });
  createMarker({ markerType: 'storeActive', markerLocation: elsewhere });
  createMarker({ markerType: 'storeFavOpen', markerLocation: elsewhere });
  expect(createMarker({ markerType: 'storeActive', markerLocation: { lat: 200, lng: 0 } })).toBeNull();
  expect(Object.values(get())).toMatchObject([
    { key: 'user', markerLocation: elsewhere, preventMarkerPress: true },
    { key: '43.6531-79.3839', markerType: 'storeFavOpen', preventMarkerPress: false },
  ]);
});
