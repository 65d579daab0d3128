/*
 * Checks past orders, favourites and waiting items on the main menu's tabs, together with the
 * favourite's heart, its editor and the newer menu. `openTab` renders the app against local test
 * servers and opens the menu with a tab as parameter. Tests then make a server operation fail or
 * wait, act as a guest would, and compare the screen, the cart and the requests that were sent. A
 * failure meant for the first load has to be set before `openTab`, since opening the tab starts
 * the requests.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { setUpServers } from '#tests/miniatureServers';
import { getCurrentScreen } from '#tests/renderInNavigator';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import FavoriteEntryButton from '@/cart/components/favorites/FavoriteEntryButton';
import { FavoritesProvider } from '@/cart/FavoritesProvider';
import { mapBackendToFrontend } from '@/cart/model/order/serverForm';
import { CustomEventNames } from '@/core/analytics/analyticsContext';
import { AppContext, useAppDependencies } from '@/core/container/appContext';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { ROUTES, routes } from '@/core/navigation/routes';
import { UIProvider } from '@/core/ui-state/UIProvider';
import { Menu } from '../new-menu/Menu';
import { FavoriteEditorPage } from './favorites/FavoriteEditor';
import { MainMenu } from './main/MainMenu';

const event = jest.fn();
const logORXEvent = jest.fn();
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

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

const Empty = () => null;
/**
 * The empty screens are mere destinations, where the current route is all that is checked. The
 * heart's line is built at render time, as `lineOf` is defined further down and can't be read yet
 * when this table is made. Both paths of the newer menu draw the same component, which has to tell
 * them apart itself.
 */
const screens = {
  [ROUTES.MENU.MAIN]: MainMenu,
  [routes.menu]: Empty,
  [routes.cart]: Empty,
  '/heart': () => <FavoriteEntryButton cartEntry={lineOf('maple-dip')} />,
  '/new': Menu,
  '/new/favourites': Menu,
};
const servers = setUpServers();

/**
 * The options replace the defaults as a whole, so a test that adds a screen spreads `screens` into
 * its own table. A signed-out guest is asked for with `email: null`.
 */
async function openTab(tab: string, options: Partial<Parameters<typeof renderWithOrdering>[0]> = {}) {
  const providers = [Shell, FavoritesProvider];
  const app = await renderWithOrdering({
    servers,
    screens,
    providers,
    analytics: { logORXEvent },
    ...options,
  });
  await app.open(ROUTES.MENU.MAIN, { tab });
  return app;
}

/**
 * Waits for the text before it collects the cards, because `getAllByTestId` doesn't wait. Within a
 * card `queryByText` gives null for no match but throws for two, so the pattern should fit one
 * text per card. Text found outside the cards gives undefined in spite of the `!`.
 */
async function findCard(name: RegExp) {
  await screen.findByText(name);
  const cards = screen.getAllByTestId('recent-order-card').map((card) => within(card));
  return cards.find((card) => card.queryByText(name))!;
}

/**
 * The tests rely on this for a single failure: they retry without a reset and expect the second
 * request to succeed.
 */
const failNext = (operation: string) =>
  act(() => servers.control('failure', { operation, code: 'BAD_USER_INPUT', status: 400 }));
/**
 * Is given no price, so the 179 that a test later finds in the cart was looked up and not copied
 * from here.
 */
const lineOf = (sanityId: string) =>
  mapBackendToFrontend({ lineId: 'a', sanityId, type: 'Item', name: 'It', quantity: 1 });

beforeEach(async () => {
  jest.clearAllMocks();
  await resetOrdering(servers);
});

it('says when the orders have failed, and refuses a breakfast item at lunchtime', async () => {
  await failNext('GetUserOrders');
  await openTab(routes.menuRecent);
  await fireEvent.press(await screen.findByRole('button', { name: 'Refresh' }));
  const muffin = await findCard(/Maple Bacon/);
  expect(muffin.getByTestId('add-to-cart')).toBeDisabled();
  // The mark is hidden from accessibility, and the query would pass over it without this option.
  expect(muffin.getByTestId('item-unavailable', { includeHiddenElements: true })).toBeTruthy();
});

it('asks for the orders again when a new one comes about', async () => {
  const app = await openTab(routes.menuRecent);
  await findCard(/Maple Bacon/);
  // Notes how many requests the first load took, so that the check below asks for exactly one
  // more.
  const { length } = app.sent('GetUserOrders');
  // Takes the first order id out of the serialized Apollo cache. Announcing that known order as
  // committed stands for a new one, without going through a checkout.
  const [, orderId = ''] = JSON.stringify(app.client.extract()).match(/"orxOrderId":"([^"]+)"/) ?? [];
  await act(async () => app.order.onCommitSuccess((await app.order.query(orderId))!));
  await waitFor(() => expect(app.sent('GetUserOrders')).toHaveLength(length + 1));
});

it('keeps the orders on show when a refresh fails', async () => {
  const app = await openTab(routes.menuRecent);
  await findCard(/Maple Bacon/);
  await failNext('GetUserOrders');
  // The refetch rejects because of the failure set above. Without the `catch` that rejection would
  // end the test before it could look at the screen.
  await act(() => app.client.refetchQueries({ include: ['GetUserOrders'] }).catch(() => {}));
  expect(screen.getByText(/Maple Bacon/)).toBeOnTheScreen();
});

it('keeps a line as a favourite by its heart, and removes it again', async () => {
  const app = await openTab(routes.menuRecent);
  // Asking for a button that isn't disabled, and in the next step for one that isn't busy, makes
  // each press wait until the heart can take it. A press during the save could be lost.
  await fireEvent.press(await screen.findByRole('button', { name: /^Save .*Latte as/, disabled: false }));
  await fireEvent.press(await screen.findByRole('button', { name: /^Remove .*Latte from/, busy: false }));
  await screen.findByRole('button', { name: /^Save .*Latte as/ });
  expect(app.sent('CreateFavorite')).toMatchObject([
    { input: { ref: expect.stringMatching(/^latte-medium\(1\).*oat/) } },
  ]);
  expect(app.sent('DeleteFavorite')).toHaveLength(1);
});

it('leads a signed-out guest from the heart to the sign-in, and saves nothing', async () => {
  const app = await openTab(routes.favorites, { email: null });
  await app.open('/heart');
  await fireEvent.press(screen.getByTestId('favorite-entry-button'));
  expect([getCurrentScreen(), app.sent('CreateFavorite')]).toEqual([ROUTES.SIGNUP, []]);
});

it('offers to try again when a waiting item could not be checked', async () => {
  const app = await openTab(routes.favorites, { email: null });
  await failNext('GetItem');
  // The menu draws the waiting item beside its tabs, so the dialog appears whichever tab is open.
  // The failed check must leave the cart empty until the guest confirms another try.
  await act(async () => app.order.recent.setPendingRecentItem(lineOf('maple-dip')));
  await screen.findByText('It isn’t in your cart yet');
  expect(app.order.cartEntries).toEqual([]);
  await fireEvent.press(screen.getByTestId('dialog-confirm-btn'));
  await waitFor(() => expect(app.order.cartEntries).toMatchObject([{ _id: 'maple-dip', price: 179 }]));
});

it('shows a waiting item that the chosen store lacks, and adds nothing', async () => {
  const app = await openTab(routes.menuRecent, { email: null, storeNumber: '101003' });
  await act(async () => app.order.recent.setPendingRecentItem(lineOf('tomato-soup')));
  // Removing the item also has to clear the pending one, or it would come up again while the cart
  // stays empty.
  await fireEvent.press(await screen.findByRole('button', { name: /^Remove/ }));
  expect([app.order.cartEntries, app.order.recent.pendingRecentItem]).toEqual([[], null]);
});

it('orders a whole favourite at a connector store, and logs each line', async () => {
  const app = await openTab(routes.favorites, { storeNumber: '101008' });
  await findCard(/Maple Dip/);
  await fireEvent.press(screen.getByTestId('reorder-button'));
  await waitFor(() => expect(app.order.cartEntries).toMatchObject([{ price: 219 }, { price: 358 }]));
  // Other events go through the same mock, so they are filtered by name. Two lines in the
  // favourite make two events, not one for the whole order.
  const logged = logORXEvent.mock.calls.filter(
    ([{ name }]) => name === CustomEventNames.ADD_FAVORITE_TO_CART,
  );
  expect(logged).toHaveLength(2);
  expect(event).toHaveBeenCalledWith(
    'element_clicked',
    expect.objectContaining({
      element_name: 'add_favourite_order',
      commerce: { productListAdds: { id: 'picker_house-coffee', value: 1 } },
    }),
    ['analytics', 'marketing'],
  );
});

it('shows recent items above the tiles without a tab bar, and offers another try if one can’t be checked', async () => {
  // Lets the check fail 99 times and not once, so that every recent item shows the failure,
  // however many there are.
  await act(() => servers.control('failure', { operation: 'GetItem', code: 'BAD_USER_INPUT', times: 99 }));
  const app = await openTab(routes.menu, { flags: { [LaunchDarklyFlag.ENABLE_TABBED_MENU_BAR]: false } });
  const items = within(await screen.findByTestId('menu-recent-items'));
  await items.findAllByText('We couldn’t check this item.');
  // An item that couldn't be checked must not be marked as unavailable, which would be a statement
  // about the store.
  expect(items.queryByTestId('item-unavailable', { includeHiddenElements: true })).toBeNull();

  // Lifts the failures that are left of the 99, without which the next try would fail as well.
  await act(() => servers.control('reset', {}));
  await fireEvent.press(items.getAllByRole('button', { name: 'Try again' })[0]!);
  await fireEvent.press(await items.findByRole('button', { name: /^Add/, disabled: false }));
  expect(app.order.cartEntries).toHaveLength(1);
});

it('the newer menu shows the page that its path names', async () => {
  const app = await openTab(routes.favorites, { email: null });
  await app.open('/new');
  await screen.findByTestId('menu-tile-hot-drinks');
  await fireEvent.press(screen.getByRole('tab', { name: /^Favou?rites/ }));
  expect(await screen.findByText(/Sign in to see your favou?rites/)).toBeOnTheScreen();
});

it('says when the favourites have failed, and removes one only after a question', async () => {
  await failNext('GetUserFavorites');
  const app = await openTab(routes.favorites);
  await screen.findByText('We couldn’t load your favorites');
  await fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  // The first round cancels and expects no request; the second finds the favourite still there,
  // confirms, and expects one. The empty list afterwards shows that it was the last.
  for (const [answer, removals] of [
    ['dialog-cancel-btn', 0],
    ['dialog-confirm-btn', 1],
  ] as const) {
    await fireEvent.press(await screen.findByTestId('remove-item-action'));
    await fireEvent.press(await screen.findByTestId(answer));
    await waitFor(() => expect(app.sent('DeleteFavorite')).toHaveLength(removals));
  }
  expect(await screen.findByText(/No favou?rites yet/)).toBeOnTheScreen();
});

it('offers another try on a past line that could not be checked', async () => {
  // Fails one item's check, so one line offers another try while the other loads. After the press
  // both have their button, hence two.
  await failNext('GetItem');
  await openTab(routes.favorites);
  const card = await findCard(/We couldn’t check this item/);
  await fireEvent.press(card.getByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(screen.getAllByTestId('add-to-cart')).toHaveLength(2));
});

it('adds no past line until the store’s prices are there', async () => {
  const app = await openTab(routes.favorites);
  await waitFor(() => expect(screen.getAllByTestId('add-to-cart')).toHaveLength(2));
  // Changing the service mode asks for prices again, and this makes that request fail. The buttons
  // have to disappear meanwhile and come back without a press by the guest.
  await failNext('PlusData');
  await act(() => app.order.selectServiceMode('DELIVERY'));
  await screen.findAllByText('We couldn’t check this item.');
  expect(screen.queryByTestId('add-to-cart')).toBeNull();
  await waitFor(() => expect(screen.getAllByTestId('add-to-cart')).toHaveLength(2));
});

it('leads a guest without past orders to the menu', async () => {
  await openTab(routes.menuRecent, { email: 'camille@example.com' });
  await screen.findByText('No recent orders');
  await fireEvent.press(screen.getByText('Order now'));
  expect(getCurrentScreen()).toBe(routes.menu);
});

it('leads back to the favourites from a link to one that is gone', async () => {
  const app = await openTab(routes.menu, {
    screens: { ...screens, [ROUTES.MENU.FAVORITES.EDIT]: FavoriteEditorPage, [routes.favorites]: Empty },
  });
  await app.open(ROUTES.MENU.FAVORITES.EDIT, { favoriteId: 'gone' });

  await fireEvent.press(await screen.findByRole('button', { name: /^Your favou?rites/i }));
  expect(getCurrentScreen()).toBe(routes.favorites);
});

it('leaves a guest in the cart who has gone on while a favourite was saved', async () => {
  const app = await openTab(routes.favorites, {
    screens: { ...screens, [ROUTES.MENU.FAVORITES.EDIT]: FavoriteEditorPage },
  });
  // The editor needs an id that exists, so the test waits until the favourites are in the cache
  // and reads the first one from there.
  await waitFor(() => expect(JSON.stringify(app.client.extract())).toMatch(/"favoriteId":/));
  const [, favoriteId = ''] = JSON.stringify(app.client.extract()).match(/"favoriteId":"([^"]+)"/) ?? [];
  await app.open(ROUTES.MENU.FAVORITES.EDIT, { favoriteId });
  await fireEvent.changeText(await screen.findByTestId('favorite-name'), 'Mornings');
  // Holds the server's answer back until `answer` is called, so that the guest can reach the cart
  // while the save is still under way.
  const answer = await servers.hold({ operation: 'UpdateFavorite' });
  await fireEvent.press(screen.getByTestId('save-favorite'));
  await waitFor(() => expect(app.sent('UpdateFavorite')).toHaveLength(1));
  await app.open(routes.cart);
  await answer();
  // That no navigation follows can't be waited for as an event, so the test gives a late one half
  // a second of real time to show itself.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(getCurrentScreen()).toBe(routes.cart);
});
