/*
 * Runs the cart page against miniature servers and follows the guest from the cart to the payment
 * page. The tests cover what may change on the way: the clock, the chosen restaurant, a damaged
 * stored value, and discounts that are still being answered. They hold back or delay the servers'
 * answers to look at the page in between, and then let the answers through to see the button work
 * again.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { AppState } from 'react-native';
import { findEnabled } from '#tests/findEnabled';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { navigationRef } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { VqRewardsManagementProvider } from '@/loyalty/rewards/VqRewardsManagementProvider';
import { Cart } from '../Cart';

const servers = setUpServers();
// The tests edit and delay the same servers, so these are reset before each one.
beforeEach(() => resetOrdering(servers));

/**
 * Builds the same hours for all seven days, such as `sunOpen` and `sunClose`, so the outcome
 * doesn't depend on the weekday on which the test runs.
 */
const untilTwo = Object.fromEntries(
  ['sun', 'mon', 'tue', 'wed', 'thr', 'fri', 'sat'].flatMap((day) => [
    [`${day}Open`, '06:00:00'],
    [`${day}Close`, '14:00:00'],
  ]),
);

/** As after a look at another app, which also moves the shown time on. */
it('keeps the chosen pickup time while the guest pays, though it is no longer offered', async () => {
  await servers.control('edit', { id: 'store-101001', changes: { diningRoomHours: untilTwo } });
  const app = await renderWithOrdering({ servers, screens: { [routes.cart]: Cart } });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await userEvent.press(await screen.findByTestId('20min'));
  await userEvent.press(await findEnabled(() => screen.findByTestId('cart-continue')));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(routes.cartPayment));

  // Moves the clock on by the same 20 minutes as the chosen delay. Setting the time notifies
  // nobody, so the listeners for the app's state are called by hand below, as if the guest had
  // come back to the app.
  jest.setSystemTime(Date.now() + 20 * 60_000);
  await act(async () => {
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('active');
  });
  // 20 minutes in seconds. The choice must outlast the clock change while the payment page is
  // open, and is dropped only after the return to the cart, where it falls back to 0 for "now".
  expect(app.order.fireOrderIn).toBe(1200);

  await app.goBack();
  await waitFor(() => expect(app.order.fireOrderIn).toBe(0));
});

it('calls no restaurant about to close when the chosen one is gone', async () => {
  const app = await renderWithOrdering({ servers, screens: { [routes.cart]: Cart } });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await screen.findByTestId('pickup-time-selector');
  await act(() => app.stores.resetStore());
  // Waiting for this text first makes sure the page has taken in the loss of the store. The check
  // for absence would otherwise pass on a page that hasn't changed yet.
  expect(await screen.findByText('Choose a restaurant')).toBeOnTheScreen();
  expect(screen.queryByText('This restaurant is about to close')).toBeNull();
});

it('leads on to the payment though the description of the vehicle is damaged', async () => {
  const app = await renderWithOrdering({ servers, screens: { [routes.cart]: Cart } });
  await app.addToCart('item-maple-dip');
  // Stores an object where the page expects a text. It has to happen before the cart opens, so
  // that the page meets the value when it reads the storage.
  WebLocalStorage.setItem(StorageKeys.VEHICLE_DESCRIPTION, {});
  await app.open(routes.cart);
  await userEvent.press(await findEnabled(() => screen.findByTestId('cart-continue')));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(routes.cartPayment));
});

const findContinue = () => findEnabled(() => screen.findByTestId('cart-continue'));

/**
 * Returns only once the button is enabled, so a disabled button later in a test is due to what the
 * test did and not to the first load.
 */
async function openCart(Page: ComponentType) {
  const app = await renderWithOrdering({ servers, screens: { [routes.cart]: Page } });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await findContinue();
  return app;
}

it('leads on to the payment only once the promo code that the guest applies has been answered', async () => {
  const app = await openCart(Cart);
  await userEvent.press(screen.getByTestId('cart-promo-code-toggle-button'));
  await userEvent.type(await screen.findByTestId('input-with-submit-field'), 'WELCOME10');
  // The hold is in place before the code is submitted, so the answer can't slip through before the
  // button is checked.
  const letGo = await servers.hold({ operation: 'PromotionValidatePromoCode' });
  await userEvent.press(screen.getByTestId('input-with-submit-button'));
  expect(screen.getByTestId('cart-continue')).toBeDisabled();

  await letGo();
  await userEvent.press(await findContinue());
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(routes.cartPayment));
  expect(app.order.serverOrder.cart?.discounts?.length).toBeGreaterThan(0);
});

const CartWithPoints = () => (
  <VqRewardsManagementProvider>
    <Cart />
  </VqRewardsManagementProvider>
);

it('leads on to the payment only once both of two presses of the points’ switch have been answered, in turn', async () => {
  const app = await openCart(CartWithPoints);
  // `about` tells the two requests of one operation apart by a piece of text: "ON" picks out the
  // first press and "tier-bank" the second. Ten minutes is far longer than the test waits, so each
  // answer stays out until its delay is set to 0.
  const delay = (about: string, ms: number) =>
    servers.control('delay', { operation: 'SetLoyaltyRewardsTier', about, ms });
  await delay('"ON"', 600_000);
  await delay('tier-bank', 600_000);
  await userEvent.press(await screen.findByTestId('rewards-management-toggle'));
  await userEvent.press(screen.getByTestId('rewards-management-toggle'));
  // The second press must wait its turn: its request isn't sent while the first is unanswered.
  expect(app.sent('SetLoyaltyRewardsTier')).toHaveLength(1);

  await delay('"ON"', 0);
  // The discount shows that the first answer has arrived. The button must stay disabled even so,
  // because the second press is still open.
  await waitFor(() => expect(app.order.serverOrder.cart?.discounts?.length).toBeGreaterThan(0));
  expect(screen.getByTestId('cart-continue')).toBeDisabled();
  await delay('tier-bank', 0);
  await userEvent.press(await findContinue());
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(routes.cartPayment));
  // The last press wins: the tier ends up as the second request asked, not as the first one left
  // it.
  expect(app.auth.user?.details.loyaltyTier).toBe('tier-bank');
});
