/*
 * Runs the menu's screens inside a small navigator against local test servers, and checks
 * navigation, loading, analytics, experiment cards and the day-part sheet. Tests go through
 * `start`, or through `openMenu` when they need the main menu loaded first. `Home` draws nothing
 * but copies what its hooks return into the shared `home` variable, through which tests read
 * contexts and call handlers. The analytics mocks are shared too, so their calls are cleared and
 * the servers reset before each test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { leaveAndReturnToApp } from '#tests/changeAppState';
import { combo, item } from '#tests/menuFixtures';
import { setUpServers } from '#tests/miniatureServers';
import { getCurrentScreen } from '#tests/renderInNavigator';
import { findStore, renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { AppContext, useAppDependencies } from '@/core/container/appContext';
import { ExperimentsContext, RunningExperiments } from '@/core/experiments/experimentsContext';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { ROUTES } from '@/core/navigation/routes';
import { UIProvider } from '@/core/ui-state/UIProvider';
import { useUIContext } from '@/core/ui-state/uiContext';
import { Sheet } from '@/ui/sheet/Sheet';
import { useHandleMenuItemInOffer } from '../hooks/menuItemInOffer';
import { useDaypartSheet } from '../hooks/useDaypartSheet';
import { usePreloadMenu } from '../hooks/usePreloadMenu';
import { useMainMenuContext } from '../mainMenuContext';
import { MainMenu } from './main/MainMenu';
import { ProductDetail } from './product/ProductDetail';
import { toLoggedId, toLoggedPath } from './product/useLogProductView';
import { MenuContent } from './sections/MenuContent';

const event = jest.fn();
const logORXEvent = jest.fn();
const logCommercePageView = jest.fn();
const setIsOffer = jest.fn();
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

/**
 * Reads the dependencies of the provider around it and replaces just the logger's `event`, so the
 * rest of the app keeps its real parts. It must therefore be rendered inside that provider. The
 * insets are given directly because `useSafeAreaInsets` throws when its context holds none.
 */
function Shell({ children }: PropsWithChildren) {
  const dependencies = useAppDependencies();
  return (
    <SafeAreaInsetsContext value={insets}>
      <AppContext value={{ ...dependencies, logger: { ...dependencies.logger, event } }}>
        <UIProvider>{children}</UIProvider>
      </AppContext>
    </SafeAreaInsetsContext>
  );
}

const useHome = () => ({
  location: useLocationContext(),
  main: useMainMenuContext(),
  ui: useUIContext(),
  handleItem: useHandleMenuItemInOffer(setIsOffer),
  ...useDaypartSheet(),
});
/**
 * Assigned anew whenever `Home` renders, so read it after an awaited `act` and don't keep a copy:
 * a handler or state taken earlier belongs to an older render. It is not reset between tests, so a
 * test has to render `Home` before it reads this.
 */
let home: ReturnType<typeof useHome>;

function Home() {
  home = useHome();
  return null;
}

/**
 * Runs the preload in the parent of `Home`, so that `home.main` shows the outcome without a menu
 * screen being opened.
 */
function Preloading() {
  usePreloadMenu();
  return <Home />;
}

/**
 * `jest.clearAllMocks` empties the calls but keeps an implementation, so a test that renders
 * `InVariant` sets its own answer first.
 */
const variant = jest.fn();
const InVariant = ({ children }: PropsWithChildren) => (
  <ExperimentsContext value={{ variant, logExposure: jest.fn() }}>{children}</ExperimentsContext>
);

const Empty = () => null;
const screens = {
  [ROUTES.HOME]: Home,
  [ROUTES.MENU.MAIN]: MainMenu,
  [ROUTES.MENU.MENU_CONTENT]: MenuContent,
  [ROUTES.PRODUCT_DETAIL]: ProductDetail,
  [ROUTES.STORE_LOCATOR.ROOT]: Empty,
  [ROUTES.OFFERS]: Empty,
};

const servers = setUpServers();

/**
 * The options are spread last and replace a default as a whole. A test that passes `providers` has
 * to name `Shell` again, and one that passes `screens` has just the screens it lists.
 */
const start = (options: Partial<Parameters<typeof renderWithOrdering>[0]> = {}) =>
  renderWithOrdering({
    servers,
    email: null,
    screens,
    providers: [Shell],
    analytics: { logORXEvent, logCommercePageView },
    ...options,
  });

/**
 * Waiting for a tile means that the sections have loaded, so a test can change the servers
 * afterwards without touching this first read.
 */
async function openMenu(options?: Parameters<typeof start>[0]) {
  const app = await start(options);
  await app.open(ROUTES.MENU.MAIN);
  await screen.findByTestId('menu-tile-hot-drinks');
  return app;
}

beforeEach(async () => {
  jest.clearAllMocks();
  await resetOrdering(servers);
});

it('sends a guest without a store to the locator when there is no static menu', async () => {
  const app = await start({ storeNumber: null, flags: { [LaunchDarklyFlag.ENABLE_STATIC_MENU]: false } });
  await app.open(ROUTES.MENU.MAIN);
  expect([getCurrentScreen(), home.location.storeLocatorCallbackUrl]).toEqual([
    ROUTES.STORE_LOCATOR.ROOT,
    '/menu',
  ]);
  // Going back leads to the home screen and not to the menu, which would send the guest straight
  // to the locator again.
  await app.goBack();
  expect(getCurrentScreen()).toBe(ROUTES.HOME);
});

it('keeps a guest without a store on the menu until the flags have arrived', async () => {
  // Undefined means that the flag has no value yet, unlike the `false` of the test above, and must
  // not cause the redirect.
  const app = await start({ storeNumber: null, flags: { [LaunchDarklyFlag.ENABLE_STATIC_MENU]: undefined } });
  await app.open(ROUTES.MENU.MAIN);
  expect(getCurrentScreen()).toBe(ROUTES.MENU.MAIN);
});

it('reads a menu that was left open for long again, and keeps the old one in sight if that fails', async () => {
  await openMenu();
  const name = { _type: 'localeString', en: 'Autumn drinks', fr: 'Boissons d’automne' };
  await servers.control('edit', { id: 'cold-drinks', changes: { name } });
  // The menu is still fresh at this return. Had it been read again, the edited name would have
  // replaced "Cold drinks", which is looked for below.
  await leaveAndReturnToApp();
  // The argument is worked out while the spy still calls through, so the result is the real time
  // plus 2 × 3,600,000 ms, two hours. From then on the clock stands still at that value.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2 * 3_600_000);
  const warn = jest.spyOn(defaultLogger, 'warn').mockImplementation();
  await servers.control('failure', { operation: 'GetMenuSections', code: 'FORBIDDEN', status: 200 });
  await leaveAndReturnToApp();
  await waitFor(() =>
    expect(warn).toHaveBeenCalledWith(expect.objectContaining({ message: 'The menu could not be loaded' })),
  );
  expect(screen.getByText('Cold drinks')).toBeOnTheScreen();

  // The clock is still two hours ahead and the last read failed, so this return asks once more and
  // now gets the edited name.
  await leaveAndReturnToApp();
  expect(await screen.findByText('Autumn drinks')).toBeOnTheScreen();
  clock.mockRestore();
  warn.mockRestore();
  // Ends the edit, because later tests look for a tab named "Cold drinks".
  await servers.control('edit', { id: 'cold-drinks', changes: null });
});

it('loads the menu for a section that comes before any menu was asked for', async () => {
  // Uses `start` and not `openMenu`, so that the section's screen is the first to need the menu.
  const app = await start();
  await app.open(ROUTES.MENU.MENU_CONTENT, { id: 'section-doughnuts' });
  expect(await screen.findByText('Honey Glazed Doughnut')).toBeOnTheScreen();
  expect(getCurrentScreen()).toBe(ROUTES.MENU.MENU_CONTENT);
});

it('shows a linked section within a tab, logs a tab’s press, and leaves when the store changes', async () => {
  const app = await openMenu({ flags: { [LaunchDarklyFlag.ENABLE_EU_NUTRITION_DISPLAY]: true } });
  const id = 'section-hot-drinks';
  await app.open(ROUTES.MENU.MENU_CONTENT, { id, sectionId: id, subSectionId: 'section-doughnuts' });
  // The tile's texts are joined without a space, so the price $1.79 runs into 220 cal. The second
  // figure agrees with 4.184 kJ to the calorie: 220 × 4.184 = 920.48, rounded to 920.5.
  expect(await screen.findByTestId('menu-tile-maple-dip')).toHaveTextContent(/\$1\.79220 cal \/ 920\.5 kJ/);

  await fireEvent.press(screen.getByRole('tab', { name: 'Cold drinks' }));
  expect(logORXEvent.mock.lastCall[0].attributes).toEqual({
    component: 'Product Section Tabs',
    text: 'Cold drinks',
    componentId: 'cold-drinks',
  });
  // The mock was last cleared before the test began, so this covers the main menu and the section
  // as well as the tab's press.
  expect(logCommercePageView).not.toHaveBeenCalled();

  const another = await findStore(servers, '101003');
  await act(async () => app.stores.setStore(another));
  expect(getCurrentScreen()).toBe(ROUTES.MENU.MAIN);
  await screen.findByTestId('menu-tile-hot-drinks');
});

it('names a section within a section, under the outer one’s tab', async () => {
  const app = await openMenu();
  await app.open(ROUTES.MENU.MENU_CONTENT, { id: 'section-bottles' });
  expect(await screen.findByText('Juice & water')).toBeOnTheScreen();
  // Asking for a selected tab makes the lookup itself a check: it fails unless the outer section's
  // tab is marked while the inner section is open.
  await fireEvent.press(screen.getByRole('tab', { name: 'Cold drinks', selected: true }));
  expect(await screen.findByTestId('menu-tile-iced-coffee')).toBeOnTheScreen();
});

it('logs a product’s view once, and says so when there is no such thing', async () => {
  const app = await start();
  await app.open(ROUTES.PRODUCT_DETAIL, { id: 'item-maple-dip' });
  await waitFor(() => expect(logCommercePageView).toHaveBeenCalled());
  // Loads an unrelated object while the page is open. If that made the page log its product again,
  // the list below would be too long, since `toMatchObject` also compares the lengths of arrays.
  await act(() => app.menu.asyncGetMenuObject('picker-latte'));
  expect(event.mock.calls.filter(([name]) => /view/.test(name))).toMatchObject([
    ['view_item', { currency: 'CAD', items: [{ item_id: 'maple-dip', item_name: 'Maple Dip Doughnut' }] }],
    ['page_view', { commerce: { productViews: { id: 'item_maple-dip' } } }, ['analytics', 'marketing']],
  ]);
  // A doubled prefix is reduced to one and a single `picker-` gets an underscore, while a combo's
  // id stays as it is. In a path the hyphen is kept and the query dropped.
  expect(['item-item_7', 'picker-7', 'combo-7'].map(toLoggedId)).toEqual(['item_7', 'picker_7', 'combo-7']);
  expect(toLoggedPath('/menu/item-item_7?isEdit=true')).toBe('/menu/item-7');

  // The prefix belongs to no kind of menu object, so the page must say that the item is
  // unavailable instead of failing.
  await app.open(ROUTES.PRODUCT_DETAIL, { id: 'poem-7' });
  expect(await screen.findByTestId('menu-item-unavailable-title')).toBeOnTheScreen();
});

it('logs the opening of a product’s nutrition sheet', async () => {
  const app = await start();
  await app.open(ROUTES.PRODUCT_DETAIL, { id: 'item-maple-dip' });
  const link = await screen.findByRole('button', { name: /^Nutrition(al)? information/i });
  // Drops the events of opening the page, so that the list below holds just what the press causes.
  event.mockClear();
  await fireEvent.press(link);
  const path = '/menu/item-maple-dip';
  expect(event.mock.calls).toMatchObject([
    ['modal_opened', { element_name: 'nutrition information sheet' }, ['analytics']],
    ['modal_opened', { modal: 'nutritional_information', path }, ['analytics', 'marketing']],
    ['element_clicked', { element_name: 'nutritional_information', path }, ['analytics', 'marketing']],
  ]);
});

it.each([
  ['carousel', 2, 0],
  ['single-with-cta', 1, 1],
  ['control', 0, 0],
])('shows a signed-in guest the cards as "%s"', async (value, cards, buttons) => {
  // Says yes to one value of one experiment, so a question about another experiment gets no.
  variant.mockImplementation(
    (experiment, asked) => experiment === RunningExperiments.AdaptableMenuCards && asked === value,
  );
  await openMenu({ email: 'robin@example.com', providers: [Shell, InVariant] });
  await waitFor(() => expect(screen.queryAllByTestId('adaptable-menu-card')).toHaveLength(cards));
  expect(screen.queryAllByText('Try one')).toHaveLength(buttons);
  const displayed = logORXEvent.mock.calls.filter(([{ name }]) => name === 'Menu Card Displayed');
  // The carousel has two cards, yet exactly one display is expected, for the first position.
  // Positions count from 1 and are logged as strings.
  expect(displayed).toMatchObject(
    cards ? [[{ attributes: { position: '1', sanityId: 'menu-card-maple-oat' } }]] : [],
  );
});

it('loads the catering menu ahead for a screen that asks for it', async () => {
  await start({ serviceMode: 'CATERING_PICKUP', screens: { [ROUTES.HOME]: Preloading } });
  await waitFor(() => expect(home.main.data?.Menu?._id).toBe('catering-menu'));
});

it('opens the day-part sheet, and leads from an offer’s product to the offers', async () => {
  await start();
  await act(async () => home.openDaypartAvailabilitySheet());
  expect(event.mock.lastCall).toMatchObject([
    'modal_opened',
    { element_name: 'daypart_sheet' },
    ['analytics'],
  ]);
  expect([home.ui.sheetOpen, home.ui.sheetOptions.sheetProps.containerProps?.detents]).toEqual([
    true,
    ['35%'],
  ]);

  // An item that is an offer's benefit is marked `false` and stays where it is. The combo after it
  // is marked `true` and leads to the offers, which gives the two calls in that order.
  await act(async () => home.handleItem(item('plain', { isOfferBenefit: true })));
  expect(getCurrentScreen()).toBe(ROUTES.HOME);
  await act(async () => home.handleItem(combo('deal', { isOfferBenefit: true })));
  expect([getCurrentScreen(), setIsOffer.mock.calls]).toEqual([ROUTES.OFFERS, [[false], [true]]]);
});

/**
 * The other day-part test reads the sheet's state alone; here the sheet has to be drawn so that
 * its button can be pressed.
 */
const WithSheet = () => (
  <>
    <Home />
    <Sheet />
  </>
);

it('explains in the day-part sheet, whose button closes it', async () => {
  await start({ screens: { [ROUTES.HOME]: WithSheet } });
  await act(async () => home.openDaypartAvailabilitySheet());

  expect(await screen.findByTestId('daypart-description-text')).toHaveTextContent(/\w+ \w+/);
  await fireEvent.press(screen.getByTestId('daypart-close-button'));
  expect(home.ui.sheetOpen).toBe(false);
});

it('logs the press of a card with its place, and opens what it shows', async () => {
  // Ignores which experiment is asked about, as the test needs just the single card. With one card
  // on the screen, `findByTestId` can't fail on several matches.
  variant.mockImplementation((_, asked) => asked === 'single-with-cta');
  await openMenu({
    email: 'robin@example.com',
    providers: [Shell, InVariant],
    links: { [ROUTES.PRODUCT_DETAIL]: 'menu/:id' },
  });

  await fireEvent.press(await screen.findByTestId('adaptable-menu-card'));

  // Searches among the calls instead of taking the last one, because the card's display and the
  // navigation may log events too.
  expect(logORXEvent.mock.calls).toContainEqual([
    expect.objectContaining({
      attributes: expect.objectContaining({ componentId: 'menu-card-maple-oat', position: '1' }),
    }),
  ]);
  await waitFor(() => expect(getCurrentScreen()).toBe(ROUTES.PRODUCT_DETAIL));
});
