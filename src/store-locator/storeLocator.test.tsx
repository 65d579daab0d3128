import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { startMiniatureServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import { routes } from '@/core/navigation/routes';
import { GeolocationProvider } from '@/restaurants/providers/GeolocationProvider';
import { TabView } from './components/store-selector/TabView';
import { AutoGeolocationModal, GeolocationModal } from './screens/modals/geolocationModals';
import { StoreLocatorDeprecated } from './screens/StoreLocator';

let mockPermission = 'granted';
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => ({ status: mockPermission }),
  requestForegroundPermissionsAsync: async () => ({ status: 'denied' }),
  getCurrentPositionAsync: async () => ({ coords: { latitude: 43.6456, longitude: -79.3995 } }),
}));
jest.mock('@/platform/maps/MapView', () => ({ MapView: () => null }));

const UNION = '65 Front Street West';
const Empty = () => null;
const updateStore = jest.fn();
const Selector = () => <TabView onDismiss={jest.fn()} updateStore={updateStore} />;

let servers: Awaited<ReturnType<typeof startMiniatureServers>>;
beforeAll(async () => {
  servers = await startMiniatureServers();
});
beforeEach(() => {
  mockPermission = 'granted';
  return resetOrdering(servers);
});
afterAll(() => servers.stop());

async function open(Screen: ComponentType, flags = {}) {
  const screens = {
    [routes.address]: Screen,
    [routes.storeLocator]: Empty,
    [routes.menu]: Empty,
    [routes.pickupMode]: Empty,
  };
  const app = await renderWithOrdering({
    servers,
    screens,
    flags,
    email: null,
    providers: [GeolocationProvider],
  });
  await app.open(routes.address);
  return app;
}

const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

it('goes straight to the menu where the mode is chosen in the cart, after asking for the day', async () => {
  const app = await open(StoreLocatorDeprecated, {
    [LaunchDarklyFlag.ENABLE_SERVICE_MODE_CART_SELECTION]: true,
    [LaunchDarklyFlag.DEFAULT_SERVICE_MODE_IN_STORE]: 'EAT_IN',
    [LaunchDarklyFlag.ENABLE_FUTURE_ORDERING]: true,
  });
  await press(new RegExp(UNION));
  expect(app.sent('GetRestaurant')).toEqual([]);
  await press('Order');
  await fireEvent.press(await screen.findByText('tomorrow'));
  expect(app.stores.store.number).toBe('101001');

  await press('Start your order');
  await waitFor(() => expect(getCurrentPathname()).toBe(routes.menu));
  expect([app.stores.store.number, app.order.serviceMode]).toEqual(['101003', 'EAT_IN']);
});

it('lists only the stores that cater, and changes the order’s mode only with the store', async () => {
  const app = await open(StoreLocatorDeprecated);
  await screen.findByText(UNION);
  await fireEvent.press(screen.getByText('Catering'));
  expect(screen.queryByText(UNION)).toBeNull();
  expect(app.order.serviceMode).toBe('TAKEOUT');

  await press(/602 King/);
  await press('Order');
  await waitFor(() => expect(app.order.serviceMode).toBe('CATERING_PICKUP'));
});

it('hands the support form a store, and shows the staff its diagnostics', async () => {
  const app = await open(Selector, { [LaunchDarklyFlag.ENABLE_INTERNAL_DIAGNOSTIC_TOOLS]: true });
  await press(new RegExp(UNION));
  await press('Select');
  expect(updateStore).toHaveBeenCalledWith('store-101003');
  expect(app.stores.store.number).toBe('101001');

  await fireEvent.press(screen.getAllByLabelText('Open a diagnostic modal for this store').at(-1)!);
  await screen.findByText(`(Union Station - ${UNION})`);
  expect(screen.getByText('driveThruOpen: false')).toBeOnTheScreen();
});

it.each([
  ['at its route, and goes on to the locator', GeolocationModal, routes.storeLocator],
  ['by itself, and stays', AutoGeolocationModal, routes.address],
])('asks for the location %s after a refusal', async (_, Modal, path) => {
  mockPermission = 'undetermined';
  await open(Modal, { [LaunchDarklyFlag.ENABLE_AUTO_LOCALE]: false });
  await fireEvent.press(await screen.findByTestId('geolocation-allow'));
  await waitFor(() => expect(getCurrentPathname()).toBe(path));
  expect(screen.queryByTestId('geolocation-allow')).toBeNull();
});
