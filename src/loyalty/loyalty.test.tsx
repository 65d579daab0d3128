/*
 * Runs the loyalty features as a guest meets them, in a rendered app that talks to miniature
 * servers whose failures, delays and held answers the tests control. `startApp` sets up the
 * screens and providers and adds helpers to the rendered app. Two small components copy their
 * context values into the module variables `here` and `cart`, so that a test can use them from
 * outside React. Those copies are as fresh as the last render of their screen, which is why tests
 * open `redeeming` or the cart before they read them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type ComponentType, useEffect } from 'react';
import { View } from 'react-native';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { forgetContent } from '@/api/cache/forgetContent';
import { SetLoyaltyDonationUpchargeDocument } from '@/api/main/generated/loyaltyCard';
import { CommitOrderDocument } from '@/api/main/generated/orders';
import { NetworkProvider } from '@/api/network/NetworkProvider';
import { CartProvider } from '@/cart/CartProvider';
import { useCartContext } from '@/cart/cartContext';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { IntlProvider } from '@/core/locale/IntlProvider';
import { useLocale } from '@/core/locale/intlContext';
import { navigationRef } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';
import { InRestaurantRedemptionProvider } from '@/scan/InRestaurantRedemptionProvider';
import { useInRestaurantRedemptionContext } from '@/scan/inRestaurantRedemptionContext';
import * as counterList from '@/scan/model/inRestaurantCart';
import { actions, selectors } from '@/state/store';
import { LoyaltyClaimPointsLink } from './components/LoyaltyClaimPointsLink';
import { LoyaltyNoRewardPoints } from './components/no-points/LoyaltyNoRewardPoints';
import { OfferList } from './components/offer-list/OfferList';
import { ModalSurprise } from './components/surprise/ModalSurprise';
import { blockContentToPlainText } from './model/blockContent';
import type { EngineReward } from './model/engineRecords';
import type { LoyaltyOffer } from './model/incentives';
import { getMockOffers } from './offers-module/offerModuleEntry';
import { CustomizableContentProvider } from './providers/CustomizableContentProvider';
import {
  type AddIncentiveProps,
  RedemptionMethod,
  withAddIncentiveToCart,
} from './redemption/withAddIncentiveToCart';
import { VqRewardsManagementProvider } from './rewards/VqRewardsManagementProvider';
import { KelmsRewards } from './screens/rewards/Rewards';
import { KelmsRewardSelection } from './screens/tiers/RewardSelection';
import { useLoyaltyActiveCard } from './useLoyaltyActiveCard';
import { useOfferFeedback } from './useOfferFeedback';

const useHere = () => ({
  counter: useInRestaurantRedemptionContext(),
  locale: useLocale(),
  card: useLoyaltyActiveCard(),
});
const servers = setUpServers();
/**
 * Unset until the `redeeming` screen has rendered; `cart` likewise waits for the cart screen.
 */
let here: ReturnType<typeof useHere> & AddIncentiveProps;
let cart: ReturnType<typeof useCartContext>;

const RedeemingScreen = withAddIncentiveToCart(({ addIncentiveToCart }: AddIncentiveProps) => {
  const contexts = useHere();
  // Without a dependency list the effect runs after each render, so `here` holds the latest
  // functions and not those of the first render.
  useEffect(() => {
    here = { ...contexts, addIncentiveToCart };
  });
  return null;
});

function CartReader() {
  const value = useCartContext();
  // Called for what it does while the cart is open; its result isn't needed. The test of the
  // restart waits for the feedback that it brings.
  useOfferFeedback();
  useEffect(() => {
    cart = value;
  });
  return null;
}

const CartScreen = () => (
  <CartProvider>
    <CartReader />
  </CartProvider>
);
const Empty = () => null;

/**
 * Resolves once the CMS offers are in the store, because `offer` looks them up there. The guest's
 * own data may still be on its way, so tests that need it wait for it themselves. `outer`
 * providers are placed before the loyalty ones.
 */
async function startApp(Page: ComponentType = Empty, outer: ComponentType[] = []) {
  const app = await renderWithOrdering({
    servers,
    screens: {
      [routes.cart]: CartScreen,
      [routes.menu]: Empty,
      [routes.redeem]: Empty,
      [routes.storeLocator]: Empty,
      redeeming: RedeemingScreen,
      page: Page,
    },
    providers: [
      ...outer,
      InRestaurantRedemptionProvider,
      CustomizableContentProvider,
      VqRewardsManagementProvider,
    ],
  });
  // A function and not a snapshot: each call sees the store as it is at that moment.
  const read = () => app.globalStore.getState().loyalty;
  await waitFor(() => expect(read().offers.cmsOffers).not.toHaveLength(0));
  // The cast covers up undefined, so the id has to be one that the servers deliver.
  const offer = (engineId: string) =>
    read().offers.cmsOffers.find(({ loyaltyEngineId }) => loyaltyEngineId === engineId) as LoyaltyOffer;
  return Object.assign(app, {
    read,
    offer,
    appliedIds: () => read().offers.appliedOffers.map(({ id }) => id),
    // Opens the redeeming screen first, so that `here` is filled and fresh. A dialog that the call
    // brings up is still unanswered when this resolves; the test answers it afterwards.
    async add(incentive: LoyaltyOffer, method: 0 | 1 = RedemptionMethod.MOBILE, onAdded?: () => void) {
      await app.open('redeeming');
      await act(async () => here.addIncentiveToCart({ incentive, method, onAdded }));
    },
  });
}

/**
 * Waits for the button, since a dialog may appear a little after the step that caused it.
 */
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const waitForPrice = () => waitFor(() => expect(cart.priceOrderSuccess).toBe(true));

// Undoes the spies, such as the one on `canStackReward`, which would otherwise reach into the next
// test.
afterEach(() => jest.restoreAllMocks());
beforeEach(() => resetOrdering(servers));

// `times` counts requests, not tries: two failed tries of three requests each make 6.
it.each([
  ['LoyaltyUser', 2],
  ['GetLoyaltyOffers', 2],
  // Each try stands for three requests.
  ['LoyaltySystemwideOffers', 6],
])('has the guest’s offers, though %s has failed twice at the start', async (operation, times) => {
  // Set before the app starts, so that its very first requests fail.
  await servers.control('failure', { operation, times });
  const app = await startApp();
  await waitFor(() => expect(app.read().offers.userOffers).not.toHaveLength(0));
  expect(app.read().user.loyaltyUser).toMatchObject({ id: expect.any(String) });
});

it('shows that the loyalty user is being read only when the guest asks for another try', async () => {
  await servers.control('failure', { operation: 'LoyaltyUser', times: 99 });
  const app = await renderWithOrdering({ servers, screens: {} });
  const isLoading = () => app.globalStore.getState().loyalty.user.loyaltyLoading;
  // Waits until the first request has gone out and its failure has put the flag down, so that what
  // follows concerns the repeat.
  await waitFor(() => expect([app.sent('LoyaltyUser').length, isLoading()]).toEqual([1, false]));
  // Holds back the next answer until the returned function is called, which leaves time to look at
  // the flag in between.
  const answer = await servers.hold({ operation: 'LoyaltyUser' });
  await waitFor(() => expect(app.sent('LoyaltyUser')).toHaveLength(2));
  // This second request is the app's own repeat, which has to stay unseen.
  expect(isLoading()).toBe(false);
  await act(async () => void app.globalStore.dispatch(actions.loyalty.setShouldRefetchRewards(true)));
  // The answer is still held, so it is the guest's request for another try that has raised the
  // flag.
  expect(isLoading()).toBe(true);
  await answer();
  await waitFor(() => expect(isLoading()).toBe(false));
});

it('waits no longer for offers that were put aside and come back the same', async () => {
  const { client, globalStore, read } = await startApp();
  await waitFor(() => expect(read().user.loyaltyUser).toMatchObject({ id: expect.any(String) }));
  const user = read().user.loyaltyUser;
  // Taking the user away puts the offers aside. The cache is then emptied, so that the same user's
  // return has to fetch them again.
  await act(async () => globalStore.dispatch(actions.loyalty.setUser(null)));
  forgetContent(client.cache);
  await act(async () => globalStore.dispatch(actions.loyalty.setUser(user)));
  // The offers come back equal to the earlier ones. A wait that ended only on a changed list would
  // never end here.
  await waitFor(() => expect(read().offers.offersLoading).toBe(false));
});

it('reads the points of an order again, if their first reading after it has failed', async () => {
  const app = await startApp();
  await waitFor(() => expect(app.read().user.loyaltyUser).toMatchObject({ id: expect.any(String) }));
  // Counted here because the start has already sent some readings.
  const readings = app.sent('LoyaltyUser').length;
  await servers.control('failure', { operation: 'LoyaltyUser' });
  await act(async () => void app.globalStore.dispatch(actions.loyalty.setShouldRefetchRewards(true)));
  // Two more than before: the reading that failed and its repeat.
  await waitFor(() => expect(app.sent('LoyaltyUser')).toHaveLength(readings + 2));
});

it('has its offers and rewards back after a restart, and evaluates them anew', async () => {
  const before = await startApp();
  const { cartId } = await before.addToCart('item-maple-dip');
  await before.add(before.offer('engine-big-order'));
  // Holds just the fields that this test needs; the cast stands for the rest of the record.
  const reward = { id: 'engine-tier-doughnut', rewardBenefitId: 'maple-dip', pointCost: 300 } as EngineReward;
  // The map comes first, because `applyReward` names the reward by its `rewardBenefitId` alone.
  await act(async () => {
    before.globalStore.dispatch(actions.loyalty.createAvailableLoyaltyRewardsMap([reward]));
    const { loyaltyUser } = before.read().user;
    before.globalStore.dispatch(
      actions.loyalty.applyReward({ cartId, rewardBenefitId: 'maple-dip', loyaltyUser }),
    );
  });
  const { appliedLoyaltyRewards } = before.read().rewards;
  // The path is given as an array so that the whole id is taken as one key, even if it contained a
  // dot.
  expect(appliedLoyaltyRewards).toHaveProperty([cartId]);
  // Unmounting and starting again plays the restart. The reset runs between tests, not here, so
  // whatever the app has stored is still there for the second start.
  await before.unmount();

  const app = await startApp();
  expect(app.appliedIds()).toEqual(['engine-big-order']);
  expect(app.read().offers.selectedOffer?.loyaltyEngineId).toBe('engine-big-order');
  expect(app.read().rewards.appliedLoyaltyRewards).toEqual(appliedLoyaltyRewards);
  // Feedback isn't brought back with the offers, so the entry awaited below must come from a new
  // evaluation.
  expect(app.read().offers.offerFeedbackMap).toEqual({});
  // One lost answer doesn't keep the cart from knowing.
  await servers.control('failure', { operation: 'LoyaltyUserOffers', status: 500 });
  // Mounts `CartReader`, and with it the hook that asks for the feedback.
  await app.open(routes.cart);
  await waitFor(() =>
    expect(app.read().offers.offerFeedbackMap).toMatchObject({
      'engine-big-order': [{ code: 'below-minimum-spend' }],
    }),
  );
});

it('knows the guest’s own offer, its texts filled, and what the offers give', async () => {
  const app = await startApp();
  await waitFor(() => expect(app.read().offers.personalizedOffers).toHaveLength(1));
  // Looks for an amount of the form `$1.23`, which shows that a real value has been put into the
  // text.
  expect(blockContentToPlainText(app.read().offers.personalizedOffers[0].name?.localeRaw)).toMatch(
    /\$\d\.\d\d/,
  );
  await waitFor(() =>
    expect(selectors.loyalty.selectIncentivesIds(app.globalStore.getState())).not.toHaveLength(0),
  );
});

it('prices a selected offer with the cart, and uses it up with the order', async () => {
  const app = await startApp();
  // Searches the current list on each call, so the same helper can show that the offer is there
  // and, later, that it has gone.
  const findLatte = () => app.offers.offers.find(({ _id }) => _id === 'offer-latte');
  await waitFor(() => expect(findLatte()).toBeDefined());
  await act(async () => {
    app.offers.selectOfferById('offer-latte');
    app.offers.onSelectMobileRedemption();
  });
  await app.addToCart('item-maple-dip');
  // Set before the cart opens, so that the first check of the offer goes unanswered.
  await servers.control('failure', { operation: 'EvaluateUserOffers', status: 500 });
  await app.open(routes.cart);
  await waitForPrice();
  // 478 cents: the subtotal covers the offer's item as well as the one that was added by hand.
  expect(cart.serverOrder.cart?.subTotalCents).toBe(299 + 179);
  // An unanswered check of the offer is repeated.
  await waitFor(() => expect(app.sent('EvaluateUserOffers')).toHaveLength(2));
  // A check without an answer isn't a refusal, so the guest sees no error.
  expect(app.offers.offerValidationErrors).toEqual([]);

  const input = {
    orxOrderId: cart.serverOrder.orxOrderId ?? '',
    fdAccountId: 'robin-visa',
    skipCoolingPeriod: true,
  };
  // No checkout screen is rendered, so the test commits the order through the client, reads it
  // back and reports the success itself.
  await act(() => app.client.mutate({ mutation: CommitOrderDocument, variables: { input } }));
  const order = (await act(() => app.order.query(input.orxOrderId))) as ServerOrder;
  await act(() => app.order.onCommitSuccess(order));
  await waitFor(() => expect(findLatte()).toBeUndefined());
  // Both go together: a redemption method left behind would belong to no offer.
  expect(app.offers).toMatchObject({ selectedOffer: null, redemptionMethod: null });
});

it('checks an offer against the newest order, also after a check that failed', async () => {
  const app = await startApp();
  await servers.control('failure', { operation: 'EvaluateUserOffers', status: 500 });
  await act(() => app.offers.validateOfferRedeemable({ orxOrderId: 'earlier' }));
  await servers.control('delay', { operation: 'EvaluateUserOffers', ms: 2000 });
  // `void` keeps `act` from waiting for the delayed answer.
  await act(async () => void app.offers.validateOfferRedeemable({ orxOrderId: 'newest' }));
  await waitFor(() => expect(app.sent('EvaluateUserOffers')).toHaveLength(3));
  // The third request has to carry the newest order's id, not that of the check that failed.
  expect(app.sent('EvaluateUserOffers')[2]).toMatchObject({ orxOrderId: 'newest' });
});

it('asks before one offer replaces another, and reports only an offer that landed', async () => {
  const app = await startApp();
  // Not stackable, so that the second offer can't simply join the first and the question has to
  // come up.
  const alone = (id: string) => ({ ...app.offer(id), isStackable: false });
  const onAdded = jest.fn();
  await app.add(alone('engine-big-order'));
  await app.add(alone('engine-phone-wallet'), RedemptionMethod.MOBILE, onAdded);
  // Refusing must leave the first offer in place and the callback uncalled.
  await press('Cancel');
  expect(app.appliedIds()).toEqual(['engine-big-order']);
  expect(onAdded).not.toHaveBeenCalled();

  await app.add(alone('engine-phone-wallet'), RedemptionMethod.MOBILE, onAdded);
  await press('Use this offer instead');
  expect(app.appliedIds()).toEqual(['engine-phone-wallet']);
  // One call over both tries: the cancelled one has added nothing to the count.
  expect(onAdded).toHaveBeenCalledTimes(1);
});

it('offers a surprise again whose item the guest only looked at', async () => {
  await servers.control('surprise', { email: 'robin@example.com' });
  const app = await startApp(ModalSurprise);
  // The surprise needs an entry in the cart; with an empty one the page shows the notice instead
  // of the modal.
  await app.addToCart('item-maple-dip');
  await app.open('page');
  await fireEvent.press(await screen.findByRole('radio', { name: 'A free cookie' }));
  await fireEvent.press(screen.getByTestId('add-free-surprise'));
  // The press on its own hasn't applied the offer, so `onAdded` hasn't run and the surprise must
  // still be available.
  expect(app.appliedIds()).toEqual([]);
  expect(selectors.loyalty.selectSurpriseAvailable(app.globalStore.getState())).toBe(true);
});

it('names the item that leaves the cart with its offer', async () => {
  const app = await startApp();
  const { cartId } = await app.addToCart('item-maple-dip');
  // Ties the applied offer to the cart entry by `cartId`, so that replacing the offer takes the
  // entry with it.
  const applied = { id: 'engine-your-usual', cartId, isStackable: false };
  await act(async () => app.globalStore.dispatch(actions.loyalty.applyOffer(applied)));
  await app.add({ ...app.offer('engine-big-order'), isStackable: false });
  expect(await screen.findByText(/this leaves your cart: Maple Dip/)).toBeOnTheScreen();
  await press('Use this offer instead');
  // The doughnut was the cart's one entry, so nothing is left.
  expect(app.order.cartEntries).toEqual([]);
});

it('empties the list that the guest leaves when they change their way of redeeming', async () => {
  const app = await startApp();
  await app.addToCart('item-maple-dip');
  await app.add(app.offer('engine-big-order'), RedemptionMethod.IN_RESTAURANT);
  // The cart holds an item, so redeeming at the counter brings up the question; confirming clears
  // the cart.
  await fireEvent.press(await screen.findByTestId('dialog-confirm-btn'));
  expect(app.order.cartEntries).toEqual([]);

  await app.add(app.offer('engine-phone-wallet'));
  // Now the counter list has the entry and the mobile offer asks. Cancelling must change neither
  // side: one entry stays at the counter, and no offer is applied.
  await fireEvent.press(await screen.findByTestId('dialog-cancel-btn'));
  expect(here.counter.inRestaurantRedemptionCart).toHaveLength(1);
  expect(app.appliedIds()).toEqual([]);

  await app.add(app.offer('engine-phone-wallet'));
  await fireEvent.press(await screen.findByTestId('dialog-confirm-btn'));
  // Opened again so that `here` shows the list as it is after the switch.
  await app.open('redeeming');
  expect(here.counter.inRestaurantRedemptionCart).toEqual([]);
  expect(app.appliedIds()).toEqual(['engine-phone-wallet']);
});

it('prices an open cart again when the guest turns to rounding up', async () => {
  const app = await startApp();
  await app.addToCart('item-maple-dip');
  // Visited just to fill `here.card`. The cart has to be the open screen when the setting changes,
  // so it is opened last.
  await app.open('redeeming');
  await app.open(routes.cart);
  await waitForPrice();
  const variables = { cardId: here.card.activeCard?.cardId ?? '', donationUpcharge: true };
  // Sent straight through the client: the open cart has to notice the change without being told.
  await act(() => app.client.mutate({ mutation: SetLoyaltyDonationUpchargeDocument, variables }));
  // 300 cents, a whole number of dollars.
  await waitFor(() => expect(cart.serverOrder.cart?.totalCents).toBe(300));
});

it('leads to another restaurant from an offer whose item isn’t on the menu', async () => {
  const app = await startApp();
  const onAdded = jest.fn();
  // Has a type but names no item, so nothing on the menu can match it.
  const incentives = [{ _type: 'swapMapping' }];
  await app.add({ ...app.offer('engine-big-order'), incentives }, RedemptionMethod.MOBILE, onAdded);
  await press('Choose another restaurant');
  expect(navigationRef.getCurrentRoute()?.name).toBe(routes.storeLocator);
  // Being led to another restaurant doesn't count as adding the offer.
  expect(onAdded).not.toHaveBeenCalled();
});

it('starts a full counter list again for the engine’s offer, and shows another offer’s own code', async () => {
  const app = await startApp();
  await app.add(app.offer('engine-phone-wallet'), RedemptionMethod.IN_RESTAURANT);
  // Makes the counter list behave as full, whatever it holds.
  jest.spyOn(counterList, 'canStackReward').mockReturnValue(false);
  // Stackable, so that the question comes from the full list and not from the offer itself.
  const offer = { ...app.offer('engine-big-order'), isStackable: true };
  await app.add(offer, RedemptionMethod.IN_RESTAURANT);
  await press('Start again');
  // The same offer without an engine id but with a code of its own, which takes the other path:
  // the code is shown to the guest.
  await app.add({ ...offer, loyaltyEngineId: null, shortCode: '4021' }, RedemptionMethod.IN_RESTAURANT);
  // Until the guest agrees, the list still holds the engine's offer from the step before.
  expect(here.counter.inRestaurantRedemptionCart).toMatchObject([{ details: { offer } }]);
  await press('Start again');
  expect(await screen.findByText('4021')).toBeTruthy();
});

it('changes the tier on the screen without a header, also when the guest’s record can’t be read at once', async () => {
  const app = await startApp(KelmsRewardSelection);
  await app.open('page');
  await fireEvent.press(await screen.findByRole('radio', { name: /400 points/ }));
  // Set once the levels are on the screen, so that it hits the reading that follows the change and
  // not the one at the start.
  await servers.control('failure', { operation: 'GetMe', status: 500 });
  await press('Choose this level');
  await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());
  // The radio buttons go without waiting for the guest's record; the new tier arrives with a later
  // reading.
  await waitFor(() => expect(app.auth.user?.details.loyaltyTier).toBe('tier-coffee'));
});

it('changes the language of the open rewards screen without blanking it', async () => {
  // Unlike the app's client, this one isn't reset when the language changes, and logs a warning about that.
  jest.spyOn(console, 'warn').mockImplementation();
  const app = await startApp(KelmsRewards, [IntlProvider, NetworkProvider]);
  // Fills `here`, whose `locale` changes the language further down, before the rewards page opens
  // over it.
  await app.open('redeeming');
  await app.open('page');
  await fireEvent.press(await screen.findByRole('tab', { name: 'History' }));
  // Keeps the new language's content under way, so that the screen can be looked at during the
  // wait.
  const letGo = await servers.hold({ operation: 'GetAllLoyaltyContent' });
  await act(async () => here.locale.setCurrentLocale('fr', 'CA'));
  // `getByRole` doesn't wait, so it would fail at once if the screen had gone blank.
  expect(screen.getByRole('tab', { name: 'History' })).toBeSelected();
  await letGo();
  // The tab has its French name and is still the selected one, so the screen has kept its state.
  expect(await screen.findByRole('tab', { name: 'Historique' })).toBeSelected();
});

it('names the tabs of the rewards screen also when the editors’ names can’t be read', async () => {
  const app = await startApp(KelmsRewards, [IntlProvider, NetworkProvider]);
  // Set before the page opens. The tab's name awaited below therefore can't come from the editors'
  // content.
  await servers.control('failure', { operation: 'GetAllLoyaltyContent', code: 'GONE' });
  await app.open('page');
  expect(await screen.findByRole('tab', { name: 'Redeem' })).toBeTruthy();
});

it('gives up the chosen offer at the border, also when the language changes with it', async () => {
  // This client, unlike the app's, isn't emptied by a change of language, and warns of that.
  jest.spyOn(console, 'warn').mockImplementation();
  const app = await renderWithOrdering({ servers, Around: IntlProvider });
  // Starts in Canadian French, so that the later step to `en-US` changes country and language at
  // once.
  await act(async () => app.locale.setCurrentLocale('fr', 'CA'));
  await waitFor(() => expect(app.offers.offers).not.toHaveLength(0));
  await act(async () => app.offers.selectOfferById(app.offers.offers[0]._id));
  // Without this check the final one would also pass if no offer had ever been chosen.
  expect(app.offers.selectedOffer).not.toBeNull();
  await act(async () => app.locale.setCurrentLocale('en', 'US'));
  await waitFor(() => expect(app.locale.locale).toBe('en-US'));
  expect(app.offers.selectedOffer).toBeNull();
});

it('lays the offers out in a carousel', async () => {
  const app = await startApp(() => (
    <View testID="list">
      <OfferList layout="carousel" offers={getMockOffers(3)} />
    </View>
  ));
  await app.open('page');
  // The wrapping view is there so that the carousel can be found as its first child.
  const carousel = screen.getByTestId('list').children[0] as Parameters<typeof fireEvent>[0];
  // Nothing is laid out in a test, so the carousel has to be told its width before it can place
  // the cards.
  await fireEvent(carousel, 'layout', { nativeEvent: { layout: { width: 390 } } });
  expect(screen.getAllByTestId(/^offer-card-/)).toHaveLength(3);
});

it('draws the editors’ pages', async () => {
  const app = await startApp(() => (
    <>
      <LoyaltyNoRewardPoints />
      <LoyaltyClaimPointsLink />
    </>
  ));
  await app.open('page');
  // The tiles come from content that is still loading when the page opens, hence the waiting
  // query.
  expect(await screen.findAllByTestId('marketing-tile-element')).not.toHaveLength(0);
  expect(await screen.findByRole('link', { name: /points/i })).toBeTruthy();
});

it('asks before one offer replaces another at the counter', async () => {
  const app = await startApp();
  const [first, second] = ['engine-big-order', 'engine-phone-wallet'].map((id) => ({
    ...app.offer(id),
    isStackable: false,
  }));
  await app.add(first, RedemptionMethod.IN_RESTAURANT);
  await app.add(second, RedemptionMethod.IN_RESTAURANT);
  // The question is still open, so the list holds the first offer alone; an array in
  // `toMatchObject` has to match in length too.
  expect(here.counter.inRestaurantRedemptionCart).toMatchObject([{ details: { offer: first } }]);

  await press('Use this offer instead');
  // Renders the screen again, so that `here` has the list with the second offer in the first one's
  // place.
  await app.open('redeeming');
  expect(here.counter.inRestaurantRedemptionCart).toMatchObject([{ details: { offer: second } }]);
});
