/*
 * Runs the cart's screens and hooks against miniature servers, from the first look at the cart to
 * a payment that fails because the session has ended. Most tests render the real screens, fill the
 * cart through the app helper and open a route. Where only a hook or a small component matters, a
 * tiny component stands in for the cart route and prints the result as text. The servers and the
 * reward mock are shared by the whole file, so ordering is reset before each test and the mock
 * must be reset by the test that sets it.
 */
import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { cartLine } from '#tests/cartFixtures';
import { findEnabled } from '#tests/findEnabled';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES, routes } from '@/core/navigation/routes';
import { Cognito } from '@/core/session/session';
import { AuthContext, useAuthContext } from '@/identity/authContext';
import { DISCOUNT_OFFER_CART_ID } from '@/loyalty/model/appliedIncentives';
import { requestJson } from '@/platform/services/http';
import { actions, selectors } from '@/state/store';
import { useCartEntriesDayParts } from '../accessors/useCartEntriesDayParts';
import { useLoyaltyIncentivesAvailability } from '../accessors/useLoyaltyIncentivesAvailability';
import { useOrderTimedFire } from '../accessors/useOrderTimedFire';
import { FutureOrderTimeCard } from '../components/FutureOrderTimeCard';
import { RedeemReward } from '../components/rewards/RedeemReward';
import { useOrderContext } from '../orderContext';
import { Cart, CartEntrance } from './Cart';
import { CartLoading } from './cart-page/CartLoading';

const reward = { id: 'reward', rewardBenefitId: 'benefit', pointCost: 400 };
/**
 * The prefix "mock" is required: Jest lifts jest.mock above the other statements and lets its
 * factory refer only to outside variables named this way. Until a test gives it a return value it
 * answers undefined, meaning no reward is found.
 */
const mockFindReward = jest.fn();
jest.mock('@/loyalty/useGetAvailableRewards', () => ({
  useGetAvailableRewards: () => ({ getAvailableRewardFromCartEntry: mockFindReward }),
}));

const servers = setUpServers();
const screens = { [routes.cart]: Cart, [routes.cartAddExtras]: CartEntrance };

beforeEach(() => resetOrdering(servers));

it('opens the extras from outside the cart, over the cart page, and holds a section to its limit', async () => {
  const app = await renderWithOrdering({ servers, screens });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cartAddExtras);
  const plus = await screen.findByLabelText('One more: Chocolate Chunk Cookie');
  // Four presses fill the section. The extra becomes the second cart line with quantity 4 and
  // price 756, which is 4 × 189, and the doughnut beside it can no longer be raised although none
  // was taken.
  for (let presses = 0; presses < 4; presses += 1) await userEvent.press(plus);
  expect(screen.getByLabelText('One more: Honey Glazed Doughnut')).toBeDisabled();
  expect(app.order.cartEntries[1]).toMatchObject({ isExtra: true, quantity: 4, price: 756 });

  // Going back reaches the cart page although it was never opened, because the entrance has the
  // stack put it beneath the extras.
  await app.goBack();
  expect(await screen.findByTestId('grand-total')).toBeOnTheScreen();
});

it('has a quantity read out when the guest changes it, and not with the page', async () => {
  // The spy is in place before anything is rendered, so an announcement made while the page opens
  // would also be recorded and fail the exact comparison below.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const app = await renderWithOrdering({ servers, screens });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await userEvent.press(await screen.findByLabelText('One more: Maple Dip Doughnut'));
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['Maple Dip Doughnut, quantity 2']);
});

const refreshCurrentUser = jest.fn();
/**
 * Keeps the real auth context apart from the missing user and the spied refresh, so the rest of
 * the cart works as usual.
 */
const CartWithoutRecord = () => (
  <AuthContext value={{ ...useAuthContext(), user: null, refreshCurrentUser }}>
    <Cart />
  </AuthContext>
);

it('lets the guest try again when their record is missing for a price', async () => {
  const app = await renderWithOrdering({ servers, screens: { [routes.cart]: CartWithoutRecord } });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await userEvent.press(await screen.findByText('Try again'));
  expect(refreshCurrentUser).toHaveBeenCalledTimes(1);
});

it('keeps the other offers when the guest removes one', async () => {
  const app = await renderWithOrdering({ servers, screens });
  const { cartId } = await app.addToCart('item-maple-dip');
  const upsize = { id: 'engine-free-upsize', cartId };
  // This offer carries the id for a discount on the cart, while the upsize belongs to one line.
  // Finding the remove button by its test id requires exactly one match, so only one of the two
  // offers may show it.
  const discount = { id: 'engine-phone-wallet', cmsId: 'phone-wallet', cartId: DISCOUNT_OFFER_CART_ID };
  await act(async () => void app.globalStore.dispatch(actions.loyalty.setAppliedOffers([upsize, discount])));
  await app.open(routes.cart);
  await userEvent.press(await screen.findByTestId('cart-offer-remove'));
  expect(selectors.loyalty.selectAppliedOffers(app.globalStore.getState())).toEqual([upsize]);
});

it('drops a donation that is no longer offered', async () => {
  const app = await renderWithOrdering({ servers, screens });
  await app.addToCart('item-maple-dip');
  // The donation goes straight into the order, past the menu. Opening the cart has to take it out
  // again and leave the doughnut as the only line.
  await act(async () => app.order.addItemToCart(cartLine('old-cause', { isDonation: true, price: 100 })));
  await app.open(routes.cart);
  await waitFor(() => expect(app.order.cartEntries).toHaveLength(1));
});

/**
 * The reward is marked as applied from the start, so the button to remove it is shown and the one
 * to add it is not.
 */
const Line = () => <RedeemReward isRewardApplied item={cartLine('latte')} reward={reward} />;

it('marks the pricing as busy only for a reward that is still there', async () => {
  const app = await renderWithOrdering({ servers, screens: { [routes.cart]: Line } });
  const isBusy = () => selectors.loyalty.selectIsPricingRewardApplication(app.globalStore.getState());
  await app.open(routes.cart);
  await waitFor(() => expect(screen.getByTestId('redeem-remove')).toBeEnabled());
  expect(screen.queryByTestId('redeem-add')).toBeNull();
  await userEvent.press(screen.getByTestId('redeem-remove'));
  // The mock still answers undefined here, so pressing remove must not set the busy flag; nothing
  // would be left to price.
  expect(isBusy()).toBe(false);

  mockFindReward.mockReturnValue(reward);
  await waitFor(() => expect(screen.getByTestId('redeem-remove')).toBeEnabled());
  await userEvent.press(screen.getByTestId('redeem-remove'));
  // Reset before the assertion, so that a failure here does not leave the reward in place for
  // later tests.
  mockFindReward.mockReset();
  expect(isBusy()).toBe(true);
});

/**
 * Without a zone in the string the time is read as local time, which keeps the getMinutes check
 * independent of where the tests run.
 */
const at = (time: string) => new Date(`2026-03-04T${time}`);
const question = {
  serverOrder: { createdAt: at('12:00').toISOString(), fireOrderIn: 600, cart: { posVendor: 'NCR' } },
  cartEntriesActiveDayParts: [{ key: 'lunch', startTime: at('11:00'), endTime: at('14:00') }],
};
/**
 * Prints five answers in a fixed order: whether timed firing is on for NCR and for QDI, the minute
 * of the pickup time, and whether 13:50 and 13:51 can still be chosen.
 */
function Answers() {
  const ncr = useOrderTimedFire(question);
  const qdi = useOrderTimedFire({ selectedStorePosVendor: 'QDI' });
  const lastCalls = ['13:50', '13:51'].map((time) => ncr.isPickupTimeAvailable(at(time)));
  return (
    <Text>
      {[ncr.enableOrderTimedFire, qdi.enableOrderTimedFire, ncr.pickupDate.getMinutes(), ...lastCalls].join(
        ' ',
      )}
    </Text>
  );
}

it('times an order by its store’s tills, and refuses the last minutes of a day part', async () => {
  // The flag is off, yet the NCR order is expected to be timed and the QDI one not, so the till
  // vendor decides here.
  const flags = {
    [LaunchDarklyFlag.ENABLE_ORDER_TIMED_FIRE]: false,
    [LaunchDarklyFlag.FIRE_ORDER_AHEAD]: 120,
  };
  const app = await renderWithOrdering({ servers, flags, email: null, screens: { [routes.cart]: Answers } });
  await app.open(routes.cart);
  // The 12 is the minute of pickup: 600 and 120 taken as seconds make 720, or 12 minutes after
  // 12:00. The day part ends at 14:00, so 13:50 is accepted with ten minutes left and 13:51 is
  // refused.
  expect(screen.getByText('true false 12 true false')).toBeOnTheScreen();
});

/**
 * Counted from the current clock, so one card always lies a day ahead and the other an hour back.
 */
const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
const WaitAndTimes = () => (
  <>
    <CartLoading />
    <FutureOrderTimeCard dateString={inHours(24)} />
    <FutureOrderTimeCard dateString={inHours(-1)} />
  </>
);

it('shows the editors’ words while the cart loads, and an order’s time unless it has passed', async () => {
  const app = await renderWithOrdering({ servers, email: null, screens: { [routes.cart]: WaitAndTimes } });
  await app.open(routes.cart);
  expect(await screen.findByText('Packing your bag …')).toBeOnTheScreen();
  // Two cards are rendered but only one heading may appear: the card whose time has passed draws
  // none.
  expect(screen.getAllByText('Pickup time')).toHaveLength(1);
  expect(screen.getByText('tomorrow')).toBeOnTheScreen();
});

function DayParts() {
  // Must be called inside the ordering providers, since the lines come from the order context.
  // Several keys are joined by commas in the text.
  const { cartEntriesActiveDayParts, isLoading } = useCartEntriesDayParts(useOrderContext().cartEntries);
  return <Text>{isLoading ? 'Loading' : `Now: ${cartEntriesActiveDayParts.map(({ key }) => key)}`}</Text>;
}

it('knows the day parts of the cart’s lines, and stops loading when a line can’t be looked up', async () => {
  const app = await renderWithOrdering({ servers, email: null, screens: { [routes.cart]: DayParts } });
  await app.addToCart('item-tomato-soup');
  await app.open(routes.cart);
  // The pattern allows other day parts before the one looked for.
  expect(await screen.findByText(/^Now: .*Main Menu/)).toBeOnTheScreen();

  await app.goBack();
  // The soup is still in the cart beside this line. The test asks only that loading ends, not
  // which day parts remain.
  await act(async () => app.order.addItemToCart(cartLine('withdrawn')));
  await app.open(routes.cart);
  expect(await screen.findByText(/^Now:/)).toBeOnTheScreen();
});

it.each([false, true])(
  'stops a pickup time past breakfast in the cart, for breakfast only (the store’s own hours: %s)',
  async (hasConnectorHours) => {
    await resetOrdering(servers, { hour: 11 });
    // Hour 11 and minute 14 set the clock to 11:14, so 20 minutes lead to 11:34 and 5 minutes to
    // 11:19. The test relies on breakfast ending between the two. Setting the system time needs
    // Jest's fake timers to be on already.
    jest.setSystemTime(new Date().setMinutes(14));
    const flags = { [LaunchDarklyFlag.ENABLE_MENU_DAY_PART_VIA_CONNECTOR]: hasConnectorHours };
    const app = await renderWithOrdering({ servers, screens, flags });
    const tooLate = /choose an earlier pickup time/;
    const choose = async (name: string) => userEvent.press(await screen.findByRole('radio', { name }));
    async function goOn() {
      // The button can be disabled for a while after a change, and a press on a disabled button
      // would do nothing.
      await waitFor(() => expect(screen.getByTestId('cart-continue')).toBeEnabled());
      await userEvent.press(screen.getByTestId('cart-continue'));
    }
    await app.addToCart('item-maple-dip');
    await app.addToCart('item-tomato-soup');
    // The returned line is kept because the last part of the test removes exactly this one.
    const breakfast = await app.addToCart('item-maple-bacon-muffin');
    await app.open(routes.cart);

    await choose('Prepare in 20 minutes');
    expect(await screen.findByRole('alert', { name: tooLate })).toBeOnTheScreen();
    await screen.findByTestId('grand-total');
    // The alert on the page does not disable the button. Going on has to be stopped by the dialog,
    // which repeats the message.
    await goOn();
    expect(within(screen.getByTestId('checkout-errors-dialog')).getByText(tooLate)).toBeOnTheScreen();
    await userEvent.press(screen.getByRole('button', { name: 'Okay' }));

    await choose('Prepare in 5 minutes');
    expect(screen.queryByText(tooLate)).toBeNull();

    await choose('Prepare in 20 minutes');
    // The same 20 minutes are fine once the muffin is gone: the doughnut and the soup are not
    // bound to breakfast, so the next press reaches the payment page.
    await act(async () => app.order.removeFromCart(breakfast));
    await waitFor(() => expect(screen.queryByText(tooLate)).toBeNull());
    await goOn();
    expect(navigationRef.getCurrentRoute()?.name).toBe(routes.cartPayment);
  },
);

it('puts cutlery into the cart while its box is ticked', async () => {
  const app = await renderWithOrdering({ servers, screens });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await userEvent.press(await screen.findByText('Cutlery and napkins'));
  // The first pass ticks the box and expects the cutlery after the doughnut; the second unticks it
  // and expects the doughnut alone.
  for (const lines of [['maple-dip', 'cutlery'], ['maple-dip']]) {
    await userEvent.press(await screen.findByRole('checkbox', { name: 'Cutlery' }));
    expect(app.order.cartEntries.map(({ _id }) => _id)).toEqual(lines);
  }
});

it('has a page for a new card, from which the way back leads to the cart', async () => {
  const app = await renderWithOrdering({ servers, screens });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  // Opened while the cart stack is showing, so the card form lies on top of the cart page and
  // going back uncovers it.
  await app.open(ROUTES.CART.PAYMENT.ADD_CARD);
  expect(await screen.findByTestId('cardNumber')).toBeOnTheScreen();
  await app.goBack();
  expect(await screen.findByTestId('grand-total')).toBeOnTheScreen();
});

/**
 * Filled on each render, so that the test can call the hook's function from outside the component.
 */
let incentives: ReturnType<typeof useLoyaltyIncentivesAvailability>;

function BreakfastReward() {
  incentives = useLoyaltyIncentivesAvailability({ _id: 'early', _type: 'reward', daypart: ['Breakfast'] });
  return <Text>{incentives.incentiveUnavailableMessage}</Text>;
}

it('says at lunchtime when a breakfast reward can be had, and which items the store can give now', async () => {
  const app = await renderWithOrdering({ servers, email: null, screens: { [routes.cart]: BreakfastReward } });
  await app.open(routes.cart);
  expect(await screen.findByText(/^Available from/)).toBeOnTheScreen();
  // The muffin is the breakfast item and the doughnut is not, so at the test's hour only the
  // doughnut can be given.
  for (const [id, isAvailable] of [
    ['item-maple-dip', true],
    ['item-maple-bacon-muffin', false],
  ] as const)
    expect(await act(() => incentives.checkIncentiveAvailability(id))).toBe(isAvailable);
});

it.each([
  ['card', 'robin-visa'],
  ['KelmCard', 'robin-kelm-card'],
])('asks a guest whose session has ended elsewhere while they paid by %s to sign in', async (_, method) => {
  // With the confirmation switched off, continuing from the cart leads straight to the payment
  // page.
  const flags = { [LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL]: false };
  const app = await renderWithOrdering({ servers, screens, flags });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await userEvent.press(await findEnabled(() => screen.findByTestId('cart-continue')));
  await findEnabled(() => screen.findByTestId('place-order'));
  await act(async () => app.payments.setCheckoutPaymentMethodId(method));
  // Looked up afresh, because choosing a method can disable the button again until the page has
  // caught up.
  const placeOrder = await findEnabled(() => screen.findByTestId('place-order'));
  // Ends the session on the server only. The app still believes the guest is signed in and finds
  // out when it places the order.
  await requestJson(`${servers.addresses.services}/user-pool`, {
    headers: { 'x-amz-target': 'Pool.GlobalSignOut' },
    body: { AccessToken: Cognito.lastSession?.accessToken },
  });
  await userEvent.press(placeOrder);
  expect(await screen.findByText(/^We couldn’t place your order/)).toBeOnTheScreen();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(ROUTES.SIGNUP));
  // The way back is the cart page, not the payment page, as the guards in the cart's stack are
  // given that route.
  expect(app.auth.originLocation).toBe(routes.cartMain);
  await userEvent.press(screen.getByRole('button', { name: 'Sign in' }));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ activeRouteIsSignIn: true });
  // The failure message must not follow the guest to the sign-in form.
  expect(screen.queryByText(/^We couldn’t place your order/)).toBeNull();
});
