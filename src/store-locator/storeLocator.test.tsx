/*
 * Exercises the store locator, the store selector, cards and modals on top of the miniature
 * servers and a faked `expo-location`. The `mock` variables play the phone: its permission, its
 * answer to the question, its latitude, and whether and how fast it finds a position. Tests change
 * them midway to move the guest or change their mind. `open` puts the component under test at the
 * address route, and the checks then read the requests sent, the path, the order, the logged
 * events or the screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type ComponentType, useState } from 'react';
import { Linking } from 'react-native';
import { leaveAndReturnToApp } from '#tests/changeAppState';
import { setUpServers } from '#tests/miniatureServers';
import { findStore, renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { renderWithProviders } from '#tests/renderWithProviders';
import { TwoRegions } from '#tests/TwoRegions';
import { NetworkContext, useNetworkContext } from '@/api/network/networkContext';
import { Freeze } from '@/app/navigation/Freeze';
import { CustomEventNames, EventTypes } from '@/core/analytics/analyticsContext';
import { addEventListener } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import * as toasts from '@/core/events/toastChannel';
import { ExperimentsContext } from '@/core/experiments/experimentsContext';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import { routes } from '@/core/navigation/routes';
import * as devicePrompts from '@/core/prompts/devicePrompts';
import { AuthContext } from '@/identity/authContext';
import {
  GeolocationContext,
  type GeolocationContextValue,
  useGeolocation,
} from '@/restaurants/location/geolocationContext';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { GeolocationProvider } from '@/restaurants/providers/GeolocationProvider';
import { ResetLocationButton } from './components/map/ResetLocationButton';
import { StoreActions } from './components/store-actions/StoreActions';
import { StoreCard } from './components/store-card/StoreCard';
import { StoreCardView } from './components/store-card/StoreCardView';
import { StoreInfoModal } from './components/store-info/StoreInfoModal';
import { TabView } from './components/store-selector/TabView';
import { AutoPromptLocationPermission__Experiment } from './screens/AutoPromptLocationPermission';
import { ToggleViewButton } from './screens/locatorTop';
import { AutoGeolocationModal, GeolocationModal } from './screens/modals/geolocationModals';
import { StoreLocatorDeprecated } from './screens/StoreLocator';
import { StoreLocatorRoutes } from './screens/StoreLocatorRoutes';

/**
 * Jest lifts `jest.mock` above the imports and accepts outer variables like these in its factory
 * only if their names begin with `mock`. The fake reads them at each call, so a test can change
 * them while the app runs.
 */
let mockPermission = 'granted';
let mockAnswer = 'denied';
let mockLatitude = 43.6456;
let mockFindsPosition = true;
let mockSearchMs = 0;
let mockOffersToSwitchOn = 0;
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => ({ status: mockPermission }),
  requestForegroundPermissionsAsync: async () => {
    mockPermission = mockAnswer;
    // The status has changed already while the answer takes another 400 ms, so whoever looks up
    // the permission in between finds the new one.
    await new Promise((resolve) => setTimeout(resolve, 400));
    return { status: mockPermission };
  },
  // The option counts as true when left out, so a failed search adds 1 to `mockOffersToSwitchOn`
  // unless the caller has turned the phone's dialog off.
  getCurrentPositionAsync: async ({ mayShowUserSettingsDialog = true } = {}) => {
    if (!mockFindsPosition) {
      mockOffersToSwitchOn += Number(mayShowUserSettingsDialog);
      throw new Error('No position');
    }
    // The latitude is read only after this wait, so a slow search returns the place where the
    // phone is at its end.
    if (mockSearchMs > 0) await new Promise((resolve) => setTimeout(resolve, mockSearchMs));
    return { coords: { latitude: mockLatitude, longitude: -79.3995 } };
  },
}));
const UNION = '65 Front Street West';
const Empty = () => null;
const updateStore = jest.fn();
const analytics = { logEvent: jest.fn(), logNavigationClick: jest.fn() };
const Selector = () => <TabView onDismiss={jest.fn()} updateStore={updateStore} />;

const servers = setUpServers();
beforeEach(() => {
  mockPermission = 'granted';
  mockAnswer = 'denied';
  mockLatitude = 43.6456;
  mockFindsPosition = true;
  mockSearchMs = 0;
  // Forgets the recorded calls of `updateStore` and `analytics`, which all the tests here share,
  // but doesn't undo spies.
  jest.clearAllMocks();
  return resetOrdering(servers);
});

/**
 * Shows the component at the address route rather than the locator's own, so that being led to the
 * locator is visible as a change of path. The other routes get empty screens, since only arriving
 * there matters. Without an email the guest is a stranger.
 */
async function open(Screen: ComponentType, flags = {}, email: string | null = null) {
  const screens = {
    [routes.address]: Screen,
    [routes.storeLocator]: Empty,
    [routes.menu]: Empty,
    [routes.offers]: Empty,
    [routes.pickupMode]: Empty,
  };
  const app = await renderWithOrdering({
    servers,
    screens,
    flags,
    analytics,
    email,
    providers: [GeolocationProvider],
  });
  await app.open(routes.address);
  return app;
}

/**
 * Waits until the button is there and finds it by its accessible name, so a store's card can be
 * pressed by a part of its address.
 */
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

it('goes straight to the menu where the mode is chosen in the cart, after asking for the day', async () => {
  const app = await open(StoreLocatorDeprecated, {
    [LaunchDarklyFlag.ENABLE_SERVICE_MODE_CART_SELECTION]: true,
    [LaunchDarklyFlag.DEFAULT_SERVICE_MODE_IN_STORE]: 'EAT_IN',
    [LaunchDarklyFlag.ENABLE_FUTURE_ORDERING]: true,
  });
  await press(new RegExp(UNION));
  // The first press merely opens the card; the store itself isn't requested yet.
  expect(app.sent('GetRestaurant')).toEqual([]);
  await press('Order');
  await fireEvent.press(await screen.findByText('tomorrow'));
  // Picking a day doesn't select the store either. The order stays with 101001 until the guest
  // confirms.
  expect(app.stores.store.number).toBe('101001');

  await press('Start your order');
  await waitFor(() => expect(getCurrentPathname()).toBe(routes.menu));
  // EAT_IN comes from the flag for the default mode.
  expect([app.stores.store.number, app.order.serviceMode]).toEqual(['101003', 'EAT_IN']);
  // The prices were loaded ahead, with the first press on the store.
  const asked = app.sent('PlusData').map((variables) => (variables as { storeId: string }).storeId);
  // One request in all: the selection has to use the prices loaded ahead instead of asking for
  // them again.
  expect(asked.filter((storeId) => storeId === '101003')).toHaveLength(1);
});

it('offers another try, and doesn’t say that there are no restaurants, when the phone finds no position', async () => {
  mockFindsPosition = false;
  const tell = jest.spyOn(toasts, 'announceToast');
  await open(StoreLocatorDeprecated);
  await screen.findByText('Find a restaurant near you');
  // The search that the locator starts by itself stays quiet, with neither a toast nor the phone's
  // offer to switch the location on.
  expect([tell.mock.calls, mockOffersToSwitchOn]).toEqual([[], 0]);
  await press('Share location');
  await waitFor(() =>
    expect(tell.mock.calls).toEqual([[{ variant: 'error', messageId: 'positionNotFound' }]]),
  );
  // The phone's offer to switch its location on has covered the app.
  await leaveAndReturnToApp();
  // Both counts must stay at 1. If the return to the app brought up the offer again, the offer
  // would cover the app again, and so on in a circle.
  expect([tell.mock.calls.length, mockOffersToSwitchOn]).toEqual([1, 1]);
  mockFindsPosition = true;
  await press('Share location');
  await screen.findByText(UNION);
});

it('lists only the stores that cater, and changes the order’s mode only with the store', async () => {
  const app = await open(StoreLocatorDeprecated);
  await screen.findByText(UNION);
  await fireEvent.press(screen.getByText('Catering'));
  expect(screen.queryByText(UNION)).toBeNull();
  // Looking through the stores that cater isn't an order yet, so the mode has to wait for the
  // choice below.
  expect(app.order.serviceMode).toBe('TAKEOUT');

  await press(/602 King/);
  await press('Order');
  // TAKEOUT is no catering mode that could be kept, so `useWantedMode` settles on catering pickup.
  await waitFor(() => expect(app.order.serviceMode).toBe('CATERING_PICKUP'));
});

it('doesn’t say that a guest has no favourites when none of them caters', async () => {
  await open(StoreLocatorDeprecated, {}, 'robin@example.com');
  await fireEvent.press(screen.getByRole('tab', { name: /^Favou?rite/ }));
  await screen.findByText(UNION);
  // The newest comes first.
  await fireEvent.press(screen.getAllByTestId('store-card-favorite')[0]);
  // The press has taken 602 King, a store that caters, off the favourites. The guest still has
  // others, but none for the category chosen next.
  await waitFor(() => expect(screen.queryByText(/602 King/)).toBeNull());
  await fireEvent.press(screen.getByText('Catering'));
  // The general message is the right one here, since a favourite such as Union Station still
  // exists and is only filtered out.
  await screen.findByText('No restaurants found');
});

it('reports what was found, and the card, tab and view that the guest chose', async () => {
  await open(StoreLocatorDeprecated);
  await press(new RegExp(UNION));
  // The same card is pressed a second time, yet the log below must hold a single selection.
  await press(new RegExp(UNION));
  await fireEvent.press(screen.getByRole('tab', { name: /^Favou?rite/ }));
  await press('Map');

  const found = (count: number) => [
    CustomEventNames.RESTAURANTS_FOUND,
    EventTypes.Other,
    { Restaurants: count, 'Available Restaurants': count, 'Unavailable Restaurants': 0 },
  ];
  const selected = { Name: CustomEventNames.BUTTON_CLICK_STORE_SELECTED, StoreId: 'store-101003' };
  // The number of stores is reported twice, as 0 before the search has answered and as 3
  // afterwards.
  expect(analytics.logEvent.mock.calls).toEqual([
    found(0),
    found(3),
    [CustomEventNames.BUTTON_CLICK, EventTypes.Other, selected],
  ]);
  expect(analytics.logNavigationClick.mock.calls).toEqual([
    [CustomEventNames.BUTTON_CLICK_STORE_LOCATOR_TAB, { Tab: 'favorite' }],
    [CustomEventNames.BUTTON_CLICK_STORE_LOCATOR_VIEW, { 'Selected View': 'Selected map view' }],
  ]);
});

it.each([
  ['a stranger', null],
  ['a guest with stores of their own', 'robin@example.com'],
])('tells those who measure load times that it searches, then that %s sees the stores', async (_, email) => {
  // Each list event is noted with its count and with what the screen shows at that very moment. An
  // event sent before the stores are drawn would therefore read '1: none' and fail the test.
  const told: string[] = [];
  const stopListening = [
    addEventListener(AppEventName.STORE_LOCATOR_RENDER, () => told.push('opened')),
    addEventListener(AppEventName.STORE_LOCATOR_LIST_RENDER, ({ renderCount }: { renderCount: number }) =>
      told.push(`${renderCount}: ${screen.queryByText(UNION) ? 'stores' : 'none'}`),
    ),
  ];
  await open(StoreLocatorDeprecated, {}, email);
  await screen.findByText(UNION);
  await waitFor(() => expect(told).toEqual(['opened', '0: none', '1: stores']));
  // The listeners belong to the event bus and not to the rendered app, so they would go on hearing
  // the next test if they weren't removed.
  for (const stop of stopListening) stop();
});

it('searches again when the location is reset, but not when another screen uncovers it', async () => {
  // Replaced by the state's setter during rendering, which lets the test cover the screen from
  // outside.
  let cover = (_isCovered: boolean) => {};
  const app = await open(() => {
    const [isCovered, setIsCovered] = useState(false);
    cover = setIsCovered;
    return (
      <Freeze freeze={isCovered}>
        <StoreLocatorDeprecated />
      </Freeze>
    );
  });
  await screen.findByText(UNION);
  const searches = app.sent('GetRestaurants').length;
  // Covers the locator and uncovers it again. The total at the end leaves room for one more
  // search, the one after the reset, so a search started here would make the test fail.
  for (const isCovered of [true, false]) await act(async () => cover(isCovered));
  await press('Map');
  mockLatitude = 43.66;
  await fireEvent.press(screen.getByTestId('reset-location-button'));
  await waitFor(() =>
    expect(app.sent('GetRestaurants').at(-1)).toMatchObject({ input: { coordinates: { userLat: 43.66 } } }),
  );
  expect(app.sent('GetRestaurants')).toHaveLength(searches + 1);
});

it('keeps the found stores in sight when the phone goes offline, and searches again afterwards', async () => {
  let setConnected = (_connected: boolean) => {};
  const app = await open(() => {
    // Only `connected` is replaced below; everything else in the network context stays as the app
    // provides it.
    const network = useNetworkContext();
    const [connected, setState] = useState(true);
    setConnected = setState;
    return (
      <NetworkContext value={{ ...network, connection: { ...network.connection, connected } }}>
        <StoreLocatorDeprecated />
      </NetworkContext>
    );
  });
  await screen.findByText(UNION);
  const searches = app.sent('GetRestaurants').length;
  await act(async () => setConnected(false));
  expect(screen.getByText(UNION)).toBeOnTheScreen();
  // Going offline sends nothing by itself, so the one additional search further down belongs to
  // the return of the connection.
  expect(app.sent('GetRestaurants')).toHaveLength(searches);
  await act(async () => setConnected(true));
  expect(app.sent('GetRestaurants')).toHaveLength(searches + 1);
});

it('keeps the opened store when the next search lists the stores in another order', async () => {
  const app = await open(StoreLocatorDeprecated);
  await press(/602 King/);
  // Seen from here, 388 Queen is the nearest store, so the next search puts it at the top of the
  // list.
  mockLatitude = 43.6488;
  await press('Map');
  await fireEvent.press(screen.getByTestId('reset-location-button'));
  await waitFor(() =>
    expect(app.sent('GetRestaurants').at(-1)).toMatchObject({
      input: { coordinates: { userLat: 43.6488 } },
    }),
  );
  await press('List');
  await waitFor(() => expect(screen.getAllByTestId('store-card')[0]).toHaveTextContent(/388 Queen/));
  // The opened card is looked for by its address and not by its place in the list, because an
  // index kept from the first search could now point to another store.
  expect(screen.getByRole('button', { expanded: true })).toHaveAccessibleName(/602 King.*, \d+ m\b/);
});

it('searches again when the guest returns to the app from another part of town, not from next door', async () => {
  const app = await open(StoreLocatorDeprecated);
  await screen.findByText(UNION);
  // A degree of latitude is about 111 km, so 43.6486 lies some 330 m from the start at 43.6456,
  // and 43.66 about 1.6 km. Only the second is far enough for a new search.
  for (const latitude of [43.6486, 43.66]) {
    mockLatitude = latitude;
    await leaveAndReturnToApp();
  }
  const searches = () => JSON.stringify(app.sent('GetRestaurants'));
  await waitFor(() => expect(searches()).toContain('43.66'));
  // Checked once the search from the far place has gone out, so that a search from next door,
  // which would have come earlier, can't be missed.
  expect(searches()).not.toContain('43.6486');
});

it('opens at the guest’s new place next door, also if the app is covered while the phone looks for it', async () => {
  let visit = (_number: number) => {};
  const app = await open(() => {
    const [number, setNumber] = useState(1);
    visit = setNumber;
    // A new key makes React mount the locator afresh, as on another visit, while the providers
    // around it keep what they know.
    return <StoreLocatorDeprecated key={number} />;
  });
  await screen.findByText(UNION);
  mockLatitude = 43.6486;
  // Half a second leaves room for the two returns to the app below, which fall into the search and
  // must not make its result get lost.
  mockSearchMs = 500;
  await act(async () => visit(2));
  await screen.findByText(UNION);
  await leaveAndReturnToApp();
  await leaveAndReturnToApp();
  // On a new visit the 330 m do count, unlike on a mere return to the app.
  await waitFor(() => expect(JSON.stringify(app.sent('GetRestaurants'))).toContain('43.6486'));
});

it.each([
  ['without a turn, which the phone’s question would hold up', 'isPermissionPrompt', ['reset', 'ask']],
  ['without a turn at a second press too', 'isPermissionChecking', ['reset', 'ask']],
  ['as soon as the button has turned', 'isPermissionGranted', []],
])('resets the location once, %s', async (_, permission, callsAtOnce) => {
  const calls: string[] = [];
  // Holds a single permission flag per case. Asking is recorded in the same list as the reset, so
  // the order of the two shows: the reset comes first.
  const location = { [permission]: true, setPermissionChecking: () => calls.push('ask') };
  const draw = (loading: boolean) => (
    <GeolocationContext value={location as never as GeolocationContextValue}>
      <ResetLocationButton onButtonPress={() => calls.push('reset')} loading={loading} />
    </GeolocationContext>
  );
  const app = await renderWithProviders(draw(false));
  await fireEvent.press(screen.getByTestId('reset-location-button'));
  // With the permission granted, nothing has happened yet because the button turns first. In the
  // other cases both calls come with the press.
  expect(calls).toEqual(callsAtOnce);
  // The phone is being asked for the position already.
  await app.rerender(draw(true));
  await waitFor(() => expect(screen.queryByTestId('reset-location-transition-animation')).toBeNull());
  // Counted after the animation has gone, so a button that resets at the press and once more after
  // its turn would be caught with two calls.
  expect(calls.filter((call) => call === 'reset')).toHaveLength(1);
});

it('searches again from next door too, if there is nothing to keep since the last search has failed', async () => {
  // The first search uses this failure up, which is why the one after the return finds stores.
  await servers.control('failure', { operation: 'GetRestaurants', code: 'INTERNAL_SERVER_ERROR' });
  await open(StoreLocatorDeprecated);
  await screen.findByText('We couldn’t search for restaurants');
  // Only about 110 m from the start. With stores already in the list, a step this small would not
  // lead to a search.
  mockLatitude = 43.6466;
  await leaveAndReturnToApp();
  await screen.findByText(UNION);
});

it('leaves the guest’s address for where the phone is, once they allow that from the map', async () => {
  mockPermission = 'undetermined';
  mockAnswer = 'granted';
  // Refreshed with each render, so the test can both set the guest's place and read the one in
  // use.
  let location: ReturnType<typeof useGeolocation> | undefined;
  const app = await open(() => {
    location = useGeolocation();
    return <StoreLocatorDeprecated />;
  });
  // Plays an address that the guest has entered. Its latitude of 44.2 is well away from the
  // phone's 43.6456, so the checks can tell which of the two is being used.
  await act(async () => location?.setCoordinatesManual({ lat: 44.2, lng: -76.5 }));
  await press('Map');
  await fireEvent.press(screen.getByTestId('reset-location-button'));
  await waitFor(() => expect(location?.activeCoordinates?.lat).toBe(43.6456));
  await waitFor(() =>
    expect(app.sent('GetRestaurants').at(-1)).toMatchObject({
      input: { coordinates: { userLat: 43.6456 } },
    }),
  );
});

it('leads a guest who refused the location to the settings, from the list and from the map', async () => {
  mockPermission = 'denied';
  // Keeps the test from really asking for the phone's settings, and counts how often the app would
  // have done so.
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  await open(StoreLocatorDeprecated);
  await fireEvent.press(await screen.findByTestId('share-location-button'));
  await fireEvent.press(await screen.findByTestId('geolocation-denied-open-settings'));
  expect(openSettings).toHaveBeenCalledTimes(1);

  await press('Close');
  // The heading has to be gone before the map is opened, or the last check could find the old one
  // and pass without the map's own.
  await waitFor(() => expect(screen.queryByTestId('geolocation-denied-heading')).toBeNull());
  await press('Map');
  // On the map it appears without a press on the share button.
  await screen.findByTestId('geolocation-denied-heading');
});

it('offers the region of a store abroad in place of selecting it', async () => {
  const store = await findStore(servers, '101003');
  // Nothing but the country differs from the store that the servers know, so only the comparison
  // of regions can stop the selection.
  const abroad: Restaurant = { ...store, physicalAddress: { ...store.physicalAddress, country: 'USA' } };
  const app = await open(() => (
    <TwoRegions>
      <StoreActions restaurant={abroad} />
    </TwoRegions>
  ));
  await press('Order');
  // Both regions are available, yet the store's own must be the single one offered, and already
  // checked.
  expect(await screen.findAllByRole('radio')).toEqual([screen.getByRole('radio', { name: /US$/ })]);
  expect(screen.getByRole('radio')).toBeChecked();
  // `useOrderFromStore` returns before it selects anything, so the store isn't even requested.
  expect(app.sent('GetRestaurant')).toEqual([]);
});

it('selects a store whose country nobody has entered', async () => {
  const store = await findStore(servers, '101003');
  // A missing country must not count as abroad, or the guest would be offered another region
  // instead of the store.
  const nowhere: Restaurant = { ...store, physicalAddress: { ...store.physicalAddress, country: null } };
  const app = await open(() => <StoreActions restaurant={nowhere} />);
  await press('Order');
  await waitFor(() => expect(app.stores.store.number).toBe('101003'));
});

it('forgets a waiting reorder when the guest leaves without choosing a store', async () => {
  const app = await open(StoreLocatorDeprecated);
  await screen.findByText(UNION);
  await act(async () => app.order.reorder.setPendingReorder({ orxOrderId: 'past', cart: {} } as never));
  await app.open(routes.pickupMode);
  await app.goBack();
  // Another screen on top doesn't unmount the locator, so the reorder goes on waiting. The second
  // step back closes the locator itself, and `useForgetErrandOnLeaving` then ends the wait.
  expect(app.order.reorder.pendingReorder).not.toBeNull();
  await app.goBack();
  expect(app.order.reorder.pendingReorder).toBeNull();
});

it('forgets what waited for a store when the guest asks for its offers instead', async () => {
  const app = await open(StoreLocatorDeprecated);
  await act(async () => app.order.recent.setPendingRecentItem({ name: 'Latte' } as never));
  await press(new RegExp(UNION));
  await press('Offers');
  await waitFor(() => expect(getCurrentPathname()).toBe(routes.offers));
  // `useGoOn` drops the errand for this step, so the latte no longer waits for whichever store is
  // chosen next.
  expect(app.order.recent.pendingRecentItem).toBeNull();
});

// A store can be named by its id, or by its number with any words after it; both paths must lead
// to the same one.
it.each(['store-101003', '101003/any-words'])('finds a store by the nested path %s', async (path) => {
  const route = `${routes.store}/${path}`;
  const app = await renderWithOrdering({ servers, screens: { [route]: StoreLocatorRoutes }, email: null });
  await app.open(route);
  expect(await screen.findByTestId('store-info-name')).toHaveTextContent('Union Station');
});

it('names the other view on the labelled switch, and asks for it', async () => {
  const update = jest.fn();
  await renderWithProviders(<ToggleViewButton currentView="mapView" updateStoreLocatorView={update} />);
  await press('List');
  expect(update).toHaveBeenCalledWith('listView');
});

it('hands the support form a store, and shows the staff its diagnostics', async () => {
  const app = await open(Selector, { [LaunchDarklyFlag.ENABLE_INTERNAL_DIAGNOSTIC_TOOLS]: true });
  await press(new RegExp(UNION));
  await press('Select');
  expect(updateStore).toHaveBeenCalledWith('store-101003');
  // The selector only reports the id through `updateStore`. The order must stay with its own
  // store, since the guest is merely telling support which one they mean.
  expect(app.stores.store.number).toBe('101001');

  await fireEvent.press(screen.getAllByLabelText('Open a diagnostic modal for this store').at(-1)!);
  await screen.findByText(`(Union Station - ${UNION})`);
  expect(screen.getByText('driveThruOpen: false')).toBeOnTheScreen();
});

it.each([
  ['at its route, and goes on to the locator', GeolocationModal, routes.storeLocator],
  ['by itself, and stays', AutoGeolocationModal, routes.address],
])('asks for the location %s after a refusal', async (_, Modal, path) => {
  // `mockAnswer` is still 'denied' from `beforeEach`, so agreeing to the app's question ends with
  // a refusal by the phone.
  mockPermission = 'undetermined';
  await open(Modal, { [LaunchDarklyFlag.ENABLE_AUTO_LOCALE]: false });
  await fireEvent.press(await screen.findByTestId('geolocation-allow'));
  // The modal that has a route of its own has to lead on even now, or the guest would be stuck on
  // it. The automatic one only closes, and the path stays the same.
  await waitFor(() => expect(getCurrentPathname()).toBe(path));
  expect(screen.queryByTestId('geolocation-allow')).toBeNull();
});

it('leads on from its question about the location when the guest has answered it before', async () => {
  // The permission is 'granted' from `beforeEach`, so there is nothing left to ask and the modal
  // goes on without a press.
  await open(GeolocationModal);
  await waitFor(() => expect(getCurrentPathname()).toBe(routes.storeLocator));
});

it.each([/^Recent/, /^Favou?rite/])(
  'the selector’s tab %s has none of the nearby stores for a stranger',
  async (name) => {
    await open(Selector);
    // Seeing the store first makes its absence meaningful later: the change of tab has removed it,
    // and the list wasn't just still loading.
    await screen.findByText(UNION);
    await fireEvent.press(screen.getByRole('tab', { name }));
    await waitFor(() => expect(screen.queryByText(UNION)).toBeNull());
    expect(screen.getByRole('tab', { name })).toBeSelected();
  },
);

it('says in the selector when the favourites can’t be searched, not that there are none', async () => {
  await open(Selector, {}, 'robin@example.com');
  // Waiting for the nearby stores first keeps the failure set below away from the search that
  // fills this tab.
  await screen.findByText(UNION);
  // The nearby stores may be searched once more meanwhile.
  await servers.control('failure', {
    operation: 'GetRestaurants',
    code: 'INTERNAL_SERVER_ERROR',
    times: 9,
  });
  await fireEvent.press(screen.getByRole('tab', { name: /^Favou?rite/ }));
  await screen.findByText(/couldn’t/);
});

it('marks a halal store, for screen readers too', async () => {
  await open(() => (
    <StoreCardView
      storeDetails={{ title: 'Mill Street', isHalal: true, openText: 'Open' }}
      onCardClick={jest.fn()}
    />
  ));

  // The pattern is anchored at the start, so the mark has to follow the store's name directly in
  // what a screen reader says.
  expect(screen.getByRole('button', { name: /^Mill Street, Halal/ })).toHaveTextContent(/Open/);
});

it('takes no favourite while the saved ones are unknown, because a press would replace them', async () => {
  const store = await findStore(servers, '101003');
  // Signed in but without a user yet, which is the state in which the saved favourites can't be
  // known.
  await open(() => (
    <AuthContext value={{ isAuthenticated: true, user: null } as never}>
      <StoreCard restaurant={store} />
    </AuthContext>
  ));
  expect(await screen.findByTestId('favorite-loading')).toBeOnTheScreen();
  expect(screen.queryByTestId('store-card-favorite')).toBeNull();
});

it('dials a store’s number without its punctuation', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const store = { ...(await findStore(servers, '101003')), phoneNumber: '+1 (416) 555-0123' };
  await open(() => (
    <StoreInfoModal
      store={store}
      onDismiss={jest.fn()}
      mParticleEventData={{ modalAppearanceEventMessage: '' }}
    />
  ));

  await fireEvent.press(screen.getByText(store.phoneNumber));
  // Spaces, brackets and the hyphen go, while the leading plus has to stay because it introduces
  // the country code.
  expect(openURL).toHaveBeenCalledWith('tel:+14165550123');
});

it.each([
  ['native-location-prompt', 1],
  ['control', 0],
])('in the variant "%s" the phone asks %i times for the location', async (name, prompts) => {
  // The phone asks only while the permission is undecided, so the number of prompts depends on the
  // variant alone.
  mockPermission = 'undetermined';
  const enableLocation = jest.spyOn(devicePrompts, 'enableLocation').mockResolvedValue(undefined as never);
  // The faked `variant` says yes just to the name of the current case, whichever experiment is
  // asked about. For 'control' the question about the prompt is therefore answered with no.
  await open(() => (
    <ExperimentsContext value={{ variant: (_, asked) => asked === name, logExposure: jest.fn() }}>
      <AutoPromptLocationPermission__Experiment />
    </ExperimentsContext>
  ));

  expect(enableLocation).toHaveBeenCalledTimes(prompts);
  // Has to be undone by hand, because `clearAllMocks` in `beforeEach` would leave the replaced
  // function in place.
  enableLocation.mockRestore();
});
