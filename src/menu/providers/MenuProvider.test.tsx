/*
 * Runs the menu providers against miniature servers and checks what their contexts publish:
 * loading on demand, recovery from failures, prices by service mode, filtering of cached objects,
 * and the check of a picked item at another store. `Reader` stands on the home screen and copies
 * the contexts into `read` at each render. A test starts the app with `start`, acts through `read`
 * and then looks at `read` again.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setUpServers } from '#tests/miniatureServers';
import { findStore, renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { useFeaturesContext } from '@/content/featuresContext';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { ROUTES, routes } from '@/core/navigation/routes';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useDayPartContext } from '../dayPartContext';
import { useFeatureMenuAddOn } from '../hooks/useFeatureMenu';
import { useMainMenuContext } from '../mainMenuContext';
import { useMenuContext } from '../menuContext';
import { MenuDataError, NotFoundMenuItemError } from '../model/menuErrors';
import { useNewMenuOptionsContext } from '../newMenuOptionsContext';

jest.mock('@/core/logging/catalogues/availabilityLogger');

const ANOTHER_STORE = '101003';

const useReaders = () => ({
  features: useFeaturesContext(),
  dayParts: useDayPartContext().dayParts,
  main: useMainMenuContext(),
  menu: useMenuContext(),
  byStoreMenu: useNewMenuOptionsContext(),
  addOns: useFeatureMenuAddOn(),
  mode: useServiceModeContext(),
});
/**
 * Replaced at each render of `Reader`. A value taken out of it before an `act` stays that of the
 * older render.
 */
let read: ReturnType<typeof useReaders>;

function Reader() {
  read = useReaders();
  return null;
}

const Empty = () => null;
const servers = setUpServers();

/**
 * Returns only when the add-ons have loaded, so the tests begin with the features in place. An
 * option replaces its default as a whole: a test that passes `screens` has to bring `Reader`
 * along.
 */
async function start(options: Partial<Parameters<typeof renderWithOrdering>[0]> = {}) {
  const app = await renderWithOrdering({
    servers,
    email: null,
    screens: { [ROUTES.HOME]: Reader, [routes.storeLocator]: Empty },
    ...options,
  });
  await waitFor(() => expect(read.addOns.loading).toBe(false));
  return app;
}

/**
 * Undefined if there is no entry or no price, which is how the tests see that old prices are gone.
 */
const priceOf = (id: string) => read.main.getPricingAndAvailability(id)?.price?.default;

beforeEach(() => resetOrdering(servers));

it('publishes the features’ ids, and asks for no menu until a screen does', async () => {
  const app = await start();
  expect(read.features).toMatchObject({
    featureMenuId: 'feature-menu',
    featureHomePageId: 'feature-home-page-singleton',
  });
  // Starting the app must not ask for a menu: `storeMenuCalled` turns true only with the first
  // `getStoreMenu`.
  expect([read.main.data, read.main.storeMenuCalled]).toEqual([undefined, false]);
  expect(read.addOns.sections.map(({ _id }) => _id)).toEqual(['treats', 'foodware']);
  await act(async () => read.main.getMainMenu('main-menu'));
  await waitFor(() =>
    expect(read.main.getMenuObject('section-doughnuts').data?.name?.locale).toBe('Doughnuts'),
  );
  // Menus go past the normalised cache, so no `Entity` or `Menu` record in it may carry
  // `isAvailable` or `options`.
  expect(JSON.stringify(app.client.extract())).not.toMatch(/"(Entity|Menu):[^}]*"(isAvailable|options)"/);
});

it.each([
  ['AllFeatureIds', 'The feature ids could not be loaded'],
  ['featureMenuDayParts', 'The day parts could not be loaded'],
])('asks again by itself after a failure of %s', async (operation, message) => {
  const warn = jest.spyOn(defaultLogger, 'warn').mockImplementation();
  // Set before the app starts, so that it meets the requests of the start itself. The status is
  // 200, so the HTTP status alone doesn't show the failure.
  await servers.control('failure', { operation, code: 'FORBIDDEN', status: 200 });
  await start();
  expect(warn).toHaveBeenCalledWith(expect.objectContaining({ message }));
  // The day parts need the feature menu's id first, so this holds only if the app has recovered
  // from either failure.
  expect(read.dayParts).not.toEqual([]);
});

it.each([false, true])(
  'never shows the prices of the last mode (connector hours: %s)',
  async (byConnector) => {
    // The switch chooses between two queries for the store's menu, and both have to keep the modes
    // apart.
    await start({ flags: { [LaunchDarklyFlag.ENABLE_MENU_DAY_PART_VIA_CONNECTOR]: byConnector } });
    await act(async () => read.main.getStoreMenu());
    await waitFor(() => expect(priceOf('maple-dip')).toBe(179));

    // Holding back the gateway's answer keeps the moment between two modes open. The pickup price
    // of 179 has to be gone at once, not only when the delivery price arrives.
    const showPrices = await servers.hold({ server: 'gateway' });
    await act(async () => read.mode.setServiceMode('DELIVERY'));
    expect([priceOf('maple-dip'), read.main.storeMenuLoading]).toEqual([undefined, true]);
    await showPrices();
    // 400 is twice the delivery price of 200 that the end of this test sees. The pickup price
    // would have given 358.
    await waitFor(() => expect(read.byStoreMenu.pricingFunction({ _id: 'maple-dip' }, 2)).toBe(400));
    const sweets = [{ _id: 'maple-dip' }, { _id: 'doughnut-dozen' }];
    // The dozen isn't sold for delivery, so only the maple dip is left.
    expect(read.byStoreMenu.filterForAvailability(sweets)).toEqual([{ _id: 'maple-dip' }]);

    const showNewPrices = await servers.hold({ server: 'gateway' });
    // Clearing drops the answer and asks again, so there is no price until the held answer is let
    // through.
    await act(async () => read.main.clearStoreMenuCache());
    expect(priceOf('maple-dip')).toBeUndefined();
    await showNewPrices();
    await waitFor(() => expect(priceOf('maple-dip')).toBe(200));
  },
);

it('keeps objects whole, so that one refused for delivery is back for pickup', async () => {
  await start({ serviceMode: 'DELIVERY' });
  const section = await act(() => read.menu.asyncGetMenuObject('section-sharing'));
  expect(section.data).toMatchObject({ options: [] });
  // The dozen was not asked for by itself: it is held because the cache also stores a loaded
  // section's products. `loading: false` with null data means that it is there but filtered out.
  expect(read.menu.getMenuObject('item-doughnut-dozen')).toMatchObject({ loading: false, data: null });

  // The raw object is still in the cache, so the new mode's prices and filter are enough to bring
  // it back.
  await act(async () => read.mode.setServiceMode('TAKEOUT'));
  await waitFor(() =>
    expect(read.menu.pricingFunction(read.menu.getMenuObject('item-doughnut-dozen').data)).toBeGreaterThan(0),
  );
  const { data } = read.menu.getMenuObject('item-doughnut-dozen');
  // Another object changes the cache and renders the readers again. The dozen must still come back
  // as the very same object, which works because the filter remembers its answers.
  await act(() => read.menu.asyncGetMenuObject('picker-latte'));
  expect(read.menu.getMenuObject('item-doughnut-dozen').data).toBe(data);
});

it('names what it can’t load, and doesn’t remember a failure', async () => {
  await start();
  // `offer` is not among the loadable types, so this throws at once, without a request.
  expect(() => read.menu.getMenuObject('offer-1')).toThrow(NotFoundMenuItemError);
  // An item that doesn't exist is an answer, null, and not a failure.
  expect(await read.menu.asyncGetRawMenuObject('item-nothing')).toBeNull();

  // Refuses just one of the two queries that make up an item, which is enough to fail the whole.
  await servers.control('failure', { operation: 'GetItemAvailability', code: 'FORBIDDEN', status: 200 });
  const failure = await act(() => read.menu.asyncGetMenuObject('item-maple-dip').catch((error) => error));
  expect(failure).toBeInstanceOf(MenuDataError);
  expect(failure.message).toBe('An error occurred loading menu item');
  // The cache holds the failure, but `request` doesn't accept it as an answer and loads once more.
  expect((await act(() => read.menu.asyncGetMenuObject('item-maple-dip'))).data?._id).toBe('maple-dip');
});

it('answers with a lazily loaded object only under its own id', async () => {
  await start();
  await act(() => read.main.getPickerDetail('latte'));
  expect(read.main.getMenuObject('picker-latte').data?._id).toBe('latte');
  // Only the last loaded picker is kept, so a different id must give nothing rather than the
  // latte.
  expect(read.main.getMenuObject('picker-cappuccino').data).toBeUndefined();
});

it('tells a guest that the store they chose doesn’t sell what they picked before', async () => {
  await start({ storeNumber: null });
  const check = async (itemId: string, serviceMode: 'TAKEOUT' | 'DELIVERY') => {
    const store = await findStore(servers, ANOTHER_STORE);
    // The check reads the selected item from the latest render, so the item has to be set in an
    // `act` of its own first.
    await act(async () => read.menu.setSelectedStaticMenuItem({ itemId, itemName: 'A dozen', search: '' }));
    return act(() => read.menu.checkStaticMenuItemAvailability(store, serviceMode));
  };
  expect(read.menu.showStaticMenu).toBe(true);
  expect(await check('item-doughnut-dozen', 'TAKEOUT')).toBe('AVAILABLE');
  expect(await check('item-doughnut-dozen', 'DELIVERY')).toBe('OUT_OF_MENU');
  // Clears the selected item, as the store locator does after a check. The dialog has to go on
  // showing its name.
  await act(async () => read.menu.resetState());
  expect(await screen.findByText('A dozen')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Choose another restaurant'));
  expect(screen.queryByText('A dozen')).toBeNull();
  // Going on to another restaurant has put the item back, ready for the next check.
  expect(read.menu.selectedStaticMenuItemId).toBe('item-doughnut-dozen');
  await expect(check('', 'TAKEOUT')).rejects.toThrow(NotFoundMenuItemError);
});
