/*
 * Exercises the locator from the screen down to its requests. The first five tests open the
 * composed screen through openLocator, with the native map, sheet and permission modules mocked,
 * and judge it by what it shows, where it leads and what the app sent. The others go below the
 * screen, to the permission hook, the client's links, the locator's queries and the marker table.
 * resetOrdering runs before each test, because they share one set of servers.
 */
import { ApolloClient, InMemoryCache } from '@apollo/client';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import * as Tracking from 'expo-tracking-transparency';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { settings } from '@/core/config/settings';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import { ROUTES, routes } from '@/core/navigation/routes';
import { UIProvider } from '@/core/ui-state/UIProvider';
import { Sheet } from '@/ui/sheet/Sheet';
import { allHeaders } from './data/defaultClient';
import { GetRestaurantsDocument } from './data/documents';
import { StoreLocator, StoreLocatorProvider, storeLocator } from './data/storeLocator';
import { ComposedLocator } from './gallery/ComposedLocator';
import { useDevicePermissions } from './hooks/useDevicePermissions';
import { StoreProvider } from './index';
import { createMarkerTable } from './map/markerTable';

// Jest lifts these mocks above the imports, so a factory has to require what it uses. The mocked
// map draws just its children, which puts the markers in the tree without a native map.
jest.mock('@/platform/maps/MapView', () => {
  const { Pressable } = require('react-native');
  return { MapView: ({ children }: { children: unknown }) => children, MapPin: Pressable };
});

// The library's own mock leaves out the footer.
jest.mock('@gorhom/bottom-sheet', () => {
  const mock = require('@gorhom/bottom-sheet/mock');
  class WithFooter extends mock.default {
    render() {
      const { children, footerComponent: Footer } = this.props;
      return (
        <>
          {children}
          {Footer && <Footer />}
        </>
      );
    }
  }
  return { __esModule: true, ...mock, default: WithFooter, BottomSheetFooter: mock.BottomSheetView };
});
// The device refuses the location throughout; the test of the reset button builds on that.
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: jest.fn(async () => ({ status: 'denied' })),
}));
// Left without answers here, since each of the app tracking cases gives its own.
jest.mock('expo-tracking-transparency', () => ({
  getTrackingPermissionsAsync: jest.fn(),
  requestTrackingPermissionsAsync: jest.fn(),
}));

const downtown = { lat: 43.6456, lng: -79.3995 };
/**
 * Sheet has to be mounted beside the locator, since the delivery form and the location notice are
 * drawn there.
 */
const Locator = () => (
  <StoreProvider>
    <UIProvider>
      <ComposedLocator start={downtown} />
      <Sheet />
    </UIProvider>
  </StoreProvider>
);
const Menu = () => null;

const servers = setUpServers();
beforeEach(() => resetOrdering(servers));

async function openLocator(options: { email?: null } = {}) {
  const screens = { [routes.storeLocator]: Locator, [ROUTES.MENU.MAIN]: Menu };
  const app = await renderWithOrdering({ servers, screens, ...options });
  // The locator's queries go through a shared object outside React, so it needs this app's client
  // before the screen opens and starts its first search.
  storeLocator.storeLocatorProvider.client = app.client;
  await app.open(routes.storeLocator);
  // Waiting for a store from the first search lets the tests begin with a filled list and its
  // request already sent.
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
  // Exactly one list request has gone out, for the tab in view; opening the page must not fetch
  // the lists of the other tabs.
  expect(app.sent('GetRestaurantsForList')).toEqual([{ ...search, filter: 'NEARBY' }]);
  expect(await screen.findAllByTestId(/^map-marker-store/)).toHaveLength(3);

  await fireEvent.press(screen.getByTestId('favourites-button'));
  await screen.findByText('65 Front Street West');
  expect(screen.queryByText('388 Queen Street West')).toBeNull();
  // Pressing the address opens the card's accordion, which holds the order button.
  await fireEvent.press(screen.getByText('65 Front Street West'));
  await fireEvent.press(screen.getByRole('button', { name: 'orderMenu' }));
  // The menu opens only after the store is fetched and selected, so the path has to be waited for.
  await waitFor(() => expect(getCurrentPathname()).toBe(routes.menu));
  expect(app.stores.store.number).toBe('101003');
});

it('asks a signed-out guest to sign in for favourites, without a request', async () => {
  const app = await openLocator({ email: null });
  await fireEvent.press(screen.getByTestId('favourites-button'));
  await screen.findByText('favouritesEmptyScreenTitle');
  // The one request is that of the nearby list at the start.
  expect(app.sent('GetRestaurantsForList')).toHaveLength(1);
});

it('moves its search to a suggested place', async () => {
  const app = await openLocator({ email: null });
  // Sends address lookups to the test servers, and so comes before any text is entered.
  settings.services.maps = servers.addresses.services;
  const field = screen.getByLabelText('yourAddress');
  await fireEvent(field, 'focus');
  await fireEvent.changeText(field, '24');
  // Two characters are too few to bring a suggestion.
  expect(screen.queryByTestId('address-suggestion')).toBeNull();
  await fireEvent.changeText(field, '240 Princess');
  await fireEvent.press(await screen.findByText('240 Princess Street'));
  expect(screen.queryByTestId('address-suggestion')).toBeNull();
  // The latitude must lie within 0.05 degrees of 44.23, which the first search at 43.6456 would
  // miss.
  await waitFor(() =>
    expect(app.sent('GetRestaurantsForList').at(-1)).toMatchObject({ userLat: expect.closeTo(44.23, 1) }),
  );
});

it('shows the delivery form and its terms in the sheet', async () => {
  await openLocator({ email: null });
  await fireEvent.press(screen.getByText('delivery'));
  await fireEvent.press(await screen.findByText('deliveryDetails'));
  await screen.findByText('deliveryTermsTitle');
  // Going back from the terms must bring the form up again in the sheet.
  await fireEvent.press(screen.getByText('deliveryTermsBackButton'));
  await screen.findByText('deliverHere');
  expect(screen.getByText('enterAddress')).toBeOnTheScreen();
});

it('learns of a refused location at the first press, and points to the settings at the second', async () => {
  await openLocator({ email: null });
  await fireEvent.press(screen.getByTestId('reset-location-button'));
  // The resting icon is back once the first press has run its course, and by then the refusal is
  // known.
  await screen.findByTestId('reset-location-initial-animation');
  expect(screen.queryByText('enableLocationServices')).toBeNull();
  await fireEvent.press(screen.getByTestId('reset-location-button'));
  await screen.findByText('enableLocationServices');
});

// A permission already held stands whatever a request would answer, and one that can't be asked
// for again is a refusal. Otherwise the answer decides: denied gives DENIED, while restricted
// leaves the state UNDETERMINED.
it.each([
  [{ granted: true, canAskAgain: true, status: 'granted' }, 'denied', 'GRANTED'],
  [{ granted: false, canAskAgain: false, status: 'restricted' }, 'granted', 'DENIED'],
  [{ granted: false, canAskAgain: true, status: 'undetermined' }, 'denied', 'DENIED'],
  [{ granted: false, canAskAgain: true, status: 'undetermined' }, 'restricted', 'UNDETERMINED'],
])('reads app tracking held as %j and answered "%s" as %s', async (held, status, state) => {
  jest.mocked(Tracking.getTrackingPermissionsAsync).mockResolvedValue(held as never);
  jest.mocked(Tracking.requestTrackingPermissionsAsync).mockResolvedValue({ status } as never);
  const { result } = await renderHook(useDevicePermissions);
  await act(() => result.current.promptForPermission('APP_TRACKING'));
  expect(result.current.permissionStatus('APP_TRACKING')).toBe(state);
});

it('sends the guest’s token and the phone’s time through its own links', async () => {
  await renderWithOrdering({ servers });
  // The spy lets requests through, so the answer comes from the server and the headers can still
  // be read afterwards.
  const send = jest.spyOn(globalThis, 'fetch');
  const client = new ApolloClient({ link: allHeaders, cache: new InMemoryCache() });
  const { data } = await client.query({
    query: GetRestaurantsDocument,
    variables: { filter: 'FAVORITE' },
    context: { uri: `${servers.addresses.main}/graphql` },
  });
  // The token's header isn't checked directly; the guest's favourites in the answer show that it
  // arrived.
  expect(data?.restaurants?.nodes).toMatchObject([{ isFavorite: true }, { isFavorite: true }]);
  // The providers ask things of their own meanwhile.
  const asked = send.mock.calls.find(([, options]) => String(options?.body).includes('"FAVORITE"'));
  // Only the hour is fixed, at 13; the minutes may be any.
  expect(asked?.[1]?.headers).toMatchObject({
    'x-user-datetime': expect.stringMatching(/T13:\d\d/),
  });
});

it('gives null for a search that fails, and lets a failed delivery lookup through', async () => {
  const { client } = await renderWithOrdering({ servers });
  const locator = new StoreLocator(new StoreLocatorProvider(client));
  // This lookup and the delivery one need a working client, so they come before its query method
  // is made to reject.
  expect(await locator.getRestaurants({ ids: ['store-101004'] })).toMatchObject([{ number: '101004' }]);
  await expect(locator.getDeliveryRestaurant({}, 5000)).rejects.toThrow('MISSING_PHONE_NUMBER');

  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  jest.spyOn(client, 'query').mockRejectedValue(new Error('offline'));
  expect(await locator.getRestaurantsForList({})).toBeNull();
  // Each list fails by itself, which gives three nulls and not one rejected promise.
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
  // Latitude ends at 90 degrees, so 200 is turned away and nothing is stored.
  expect(createMarker({ markerType: 'storeActive', markerLocation: { lat: 200, lng: 0 } })).toBeNull();
  // The guest's marker has moved to the second position under its fixed key, while the two store
  // markers there share a key made of latitude and longitude. The later type has replaced the
  // first.
  expect(Object.values(get())).toMatchObject([
    { key: 'user', markerLocation: elsewhere, preventMarkerPress: true },
    { key: '43.6531-79.3839', markerType: 'storeFavOpen', preventMarkerPress: false },
  ]);
});
