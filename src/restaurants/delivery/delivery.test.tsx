/*
 * These tests drive the delivery flow from a chosen address to its end: the cart, another screen
 * or an error. A component mounted as the address screen copies the hooks' values into the shared
 * `flow`, through which most tests call the flow and read its state. `start` builds the app on the
 * miniature servers and opens the store locator before the address screen. The saved-address tests
 * mount the list itself in that screen's place, and the last test calls the plain functions
 * without an app.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { TwoRegions } from '#tests/TwoRegions';
import { remappedCartForBackEnd } from '@/cart/model/order/serverForm';
import { settings } from '@/core/config/settings';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES, routes } from '@/core/navigation/routes';
import { requestJson } from '@/platform/services/http';
import { useServiceModeContext } from '../serviceModeContext';
import { DeliveryAddresses } from './components/DeliveryAddresses';
import {
  addressReducer,
  type DeliveryAddressChoice,
  idleState,
  savedAddressToChoice,
} from './deliveryAddress';
import { useDeliveryAddress } from './useDeliveryAddress';
import { useQueryClosestAvailableDeliveryRestaurant } from './useQueryClosestAvailableDeliveryRestaurant';

const address = {
  addressLine1: '100 Bay Street',
  city: 'Toronto',
  state: 'ON',
  streetNumber: '100',
  route: 'Bay Street',
  zip: 'M5J 2N8',
  country: 'CAN',
};
const coordinates = { lat: 43.6445, lng: -79.4015 };
/**
 * The coordinates are given, so the flow needs no place lookup unless a test takes them away.
 */
const choice: DeliveryAddressChoice = { address, coordinates, phoneNumber: '+14165550123' };

const servers = setUpServers();
beforeEach(() => resetOrdering(servers));

const useFlow = () => ({
  ...useDeliveryAddress(),
  search: useQueryClosestAvailableDeliveryRestaurant(),
  modes: useServiceModeContext(),
  location: useLocationContext(),
});
/**
 * Read this anew after each step, as in `flow.state`. A part taken out earlier keeps the values of
 * an older render.
 */
let flow: ReturnType<typeof useFlow>;

function AddressScreen() {
  const value = useFlow();
  // Without a dependency list the effect runs after every render, so `flow` follows each change of
  // state.
  useEffect(() => {
    flow = value;
  });
  return null;
}

const Empty = () => null;

/**
 * The options are spread last, so a test's own `screens` replaces the whole map instead of adding
 * to it. That is why such tests name the store locator again.
 */
async function start(options: Partial<Parameters<typeof renderWithOrdering>[0]> = {}) {
  const others = [routes.menu, routes.cart, routes.storeLocator, routes.noDeliveryStores];
  const screens = {
    ...Object.fromEntries(others.map((route) => [route, Empty])),
    [routes.address]: AddressScreen,
  };
  const app = await renderWithOrdering({ servers, email: null, storeNumber: '101003', screens, ...options });
  // Place lookups go to the miniature address server from here on. The key is the same one that
  // the first test puts in its own search.
  settings.services.maps = servers.addresses.services;
  settings.apiKeys = { googleMaps: 'key', googleMapsIOS: 'key' };
  // The locator has to be opened first: it then lies beneath the address screen, where going back
  // must lead.
  await app.open(routes.storeLocator);
  await app.open(routes.address);
  return app;
}

it('takes the delivering store, and the address with the coordinates of its place, back to the cart', async () => {
  const logEvent = jest.fn();
  const app = await start({ analytics: { logEvent } });
  // The flow starts from the locator, so the way back to the cart has to be set by hand.
  await act(() => flow.location.setStoreLocatorCallbackUrl(routes.cart));
  // The place's id is taken from the server's own predictions, so that the flow's lookup asks for
  // an id that the server knows.
  const search = `${servers.addresses.services}/maps/api/place/autocomplete/json?key=key&input=602+King+Street+West`;
  const { predictions } = await requestJson<{ predictions: { place_id: string }[] }>(search);
  // Without coordinates the flow has to look up the place's id, and the order must then hold the
  // coordinates of that place.
  await act(() =>
    flow.completeDelivery({
      ...choice,
      coordinates: undefined,
      placeId: predictions[0].place_id,
      shouldSaveAddress: true,
      deliveryInstructions: 'Ring twice',
    }),
  );

  // The app started with store 101003, so this number shows that the search changed the store.
  expect(app.stores.store.number).toBe('101001');
  expect({ ...app.order }).toMatchObject({
    serviceMode: 'DELIVERY',
    deliveryAddress: {
      ...address,
      shouldSave: true,
      latitude: expect.closeTo(43.644),
      longitude: expect.closeTo(-79.402),
    },
    deliveryInstructions: 'Ring twice',
    orderPhoneNumber: '+14165550123',
  });
  // The whole stack is compared: the locator and the address screen must be gone, so that going
  // back from the cart leads home.
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([ROUTES.HOME, routes.cart]);
  // An array must match in length too, so exactly one quote was asked. The restaurant's phone
  // number is sent without hyphens.
  expect(app.sent('DeliveryQuote')).toMatchObject([{ pickup: { phoneNumber: '4165550101' } }]);
  expect(logEvent).toHaveBeenCalledWith('First Delivery Quote', expect.anything(), {
    status: 'QUOTE_SUCCESSFUL',
    'Restaurant Id': 'store-101001',
    'Restaurant Name': 'King & Portland',
  });
});

it('completes a reorder that waited for a store', async () => {
  const app = await start();
  // The entries are put in the server's form before the cart is emptied, since the reorder needs
  // them afterwards.
  const reorderCartEntries = remappedCartForBackEnd([await app.addToCart('item-maple-dip')]);
  await act(async () => {
    app.order.emptyCart();
    app.stores.resetStore();
    app.order.reorder.setPendingReorder({ orxOrderId: 'past', cart: { reorderCartEntries } });
  });
  await act(() => flow.completeDelivery(choice));

  // The arrival at the cart is waited for by itself, so the test doesn't depend on
  // `completeDelivery` resolving after it.
  await waitFor(() => expect(getCurrentPathname()).toBe(routes.cart));
  expect({ ...app.order }).toMatchObject({ serviceMode: 'DELIVERY', cartEntries: [{ _id: 'maple-dip' }] });
});

// The flag chooses between the server's search and the app's own. The guest must see the same end
// with both.
describe.each([false, true])('with the search on the server: %s', (isOnServer) => {
  const flags = { [LaunchDarklyFlag.ENABLE_DELIVERY_SEARCH_ON_SERVER]: isOnServer };

  it('sends the guest on when nobody delivers there, and is ready for the next address', async () => {
    await start({ flags });
    // This point lies about 1.66 degrees of latitude north of the usual one, some 184 km, far
    // outside a radius of five miles.
    await act(() => flow.completeDelivery({ ...choice, coordinates: { lat: 45.3, lng: -79.2 } }));
    expect([getCurrentPathname(), flow.state.status]).toEqual([routes.noDeliveryStores, 'IDLE']);
  });

  it('says when the couriers refuse the phone number', async () => {
    await start({ flags });
    // The refusal can come as a rejected request or as an error within the answer. Both must give
    // the same message.
    await act(() => flow.completeDelivery({ ...choice, phoneNumber: '555' }));
    expect(flow.state.error?.message).toMatch(/can’t use this phone number/);
  });
});

// Each row holds its name, the changes to the choice, the operation that fails, if there is one,
// and the message. The choice has no place id, so taking away its coordinates leaves nothing to
// locate it by.
it.each<[string, Partial<DeliveryAddressChoice>, string | undefined, string]>([
  ['no address', { address: undefined }, undefined, 'Missing address information for delivery'],
  ['no coordinates', { coordinates: undefined }, undefined, 'Error using delivery address'],
  ['failing quotes', {}, 'DeliveryQuote', 'Please try again later.'],
  ['a failing selection', {}, 'PlusData', 'Please try again later.'],
])('ends in an error for %s', async (_, differences, operation, message) => {
  const app = await start();
  // The failure is set for nine requests, so that a repeated one fails as well.
  if (operation) await servers.control('failure', { operation, code: 'INTERNAL_SERVER_ERROR', times: 9 });
  await act(() => flow.completeDelivery({ ...choice, ...differences }));
  expect(flow.state).toMatchObject({ status: 'ERROR', error: { message } });
  // Whatever went wrong, the store from before the search must still be selected.
  expect(app.stores.store.number).toBe('101003');
});

it('is ready again when the store is refused', async () => {
  await start();
  await servers.control('failure', { operation: 'GetRestaurant', code: 'NOT_FOUND' });
  // The quote succeeds here and the failure comes while the store is being selected. The guest is
  // told in a dialog, so the flow itself ends in "IDLE" and not in "ERROR".
  await act(() => flow.completeDelivery(choice));
  await screen.findByText('Mobile ordering is unavailable');
  expect(flow.state.status).toBe('IDLE');
});

it('runs one search at a time, and drops its answer when the guest has gone back', async () => {
  const app = await start();
  // The quote's answer is held until `letGo` is called, which keeps the search pending during the
  // next steps.
  const letGo = await servers.hold({ operation: 'DeliveryQuote' });
  let search: Promise<void> | undefined;
  // The promise is stored and not returned: waiting for it here would never end while the quote is
  // held.
  await act(async () => {
    search = flow.completeDelivery(choice);
  });
  // This call finds the status "PENDING" and returns at once, so only one request for restaurants
  // is expected below.
  await act(() => flow.completeDelivery(choice));
  await app.goBack();
  await act(letGo);
  await act(() => search);
  // Five miles are sent in metres: 5 × 1609.34 is about 8046.7.
  expect(app.sent('GetRestaurants')).toMatchObject([
    { input: { coordinates: { searchRadius: expect.closeTo(8046.7) } } },
  ]);
  expect([app.stores.store.number, getCurrentPathname()]).toEqual(['101003', routes.storeLocator]);
});

it('records the surcharge, and clears an old complaint about the phone number with a good search', async () => {
  await start();
  // The search hook is called directly, so its own result and error can be read without the rest
  // of the flow.
  const searchWith = (phoneNumber: string) =>
    act(() =>
      flow.search[0](phoneNumber, 5, { userLat: coordinates.lat, userLng: coordinates.lng }, address),
    );
  await searchWith('555');
  expect(flow.search[2]).toBe('INVALID_PHONE_NUMBER');
  await searchWith(choice.phoneNumber);
  // After the search function, the tuple holds the latest result and its error. The empty text
  // shows that the earlier complaint is gone.
  await waitFor(() => expect(flow.search.slice(1)).toMatchObject([{ storeStatus: 'deliveryStoreOpen' }, '']));
  expect(flow.modes.deliverySurchargeFee).toBe(150);
});

it('offers another region for a saved address abroad, where the present one has no stores', async () => {
  const setAddress = jest.fn();
  // One address lies in the USA and the other in Canada, so only the first should bring up the
  // question about the region.
  const addresses = [{ addressLine1: '1 Mill Road', country: 'USA' }, address];
  await start({
    screens: {
      [routes.storeLocator]: Empty,
      [routes.address]: () => (
        <TwoRegions>
          <DeliveryAddresses addresses={addresses} onCreate={jest.fn()} setAddress={setAddress} />
        </TwoRegions>
      ),
    },
  });
  await fireEvent.press(screen.getByText('1 Mill Road'));
  await fireEvent.press(screen.getByTestId('select-delivery-address'));
  await screen.findByText('This address is in another country');
  expect(screen.getByRole('radio', { name: /US$/ })).toBeChecked();
  // The choice must not be handed over while the question is open.
  expect(setAddress).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByText('100 Bay Street'));
  await fireEvent.press(screen.getByTestId('select-delivery-address'));
  expect(setAddress).toHaveBeenCalledWith(expect.objectContaining({ address }));
});

/** "100 Bay Street" alone, and after a press on "Later" as the second. */
function SavedAddresses({ setAddress }: { setAddress: (choice: DeliveryAddressChoice) => void }) {
  const [addresses, setAddresses] = useState([address]);
  // The new address comes first and the old one is a fresh copy, so neither its position nor its
  // object identity can be used to keep the choice.
  const saveAnother = () => setAddresses([{ ...address, addressLine1: '1 Mill Road' }, { ...address }]);
  return (
    <>
      <Text onPress={saveAnother}>Later</Text>
      <DeliveryAddresses addresses={addresses} onCreate={jest.fn()} setAddress={setAddress} />
    </>
  );
}

it('keeps the chosen address while another one is saved on another phone', async () => {
  const setAddress = jest.fn();
  await start({
    screens: {
      [routes.storeLocator]: Empty,
      [routes.address]: () => <SavedAddresses setAddress={setAddress} />,
    },
  });
  // The order matters: the address is chosen, the list then changes, and only after that is the
  // choice confirmed.
  for (const text of ['100 Bay Street', 'Later', 'Deliver here'])
    await fireEvent.press(screen.getByText(text));
  expect(setAddress).toHaveBeenCalledWith(expect.objectContaining({ address }));
});

it('hands over a saved address without what it lacks, and knows no further transitions', () => {
  // The empty second line is left out, and latitude 0 counts as missing, so no coordinates are
  // given although the longitude is 5. `toEqual` treats an undefined property like an absent one.
  expect(
    savedAddressToChoice({ addressLine1: '1 Mill Road', addressLine2: '', latitude: 0, longitude: 5 }),
  ).toEqual({
    address: {
      addressLine1: '1 Mill Road',
      city: '',
      state: '',
      streetNumber: '',
      route: '',
      zip: '',
      country: '',
    },
    phoneNumber: '',
  });
  // "SUCCESS" is allowed by the action's type but has no case in the reducer.
  expect(() => addressReducer(idleState, { type: 'SUCCESS' })).toThrow('Unrecognized state transition');
});
