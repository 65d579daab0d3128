/*
 * Tests the whole store together with the storage, and some of the helpers that turn cart lines
 * and offers into the engine's form. Most cases start an app, dispatch actions and read the result
 * through the state or the selectors. A second start within a case plays the part of a restart: it
 * makes a new store, but finds what the first one left in the storage.
 */
import { cartLine } from '#tests/cartFixtures';
import { defaultLogger } from '@/core/logging/defaultLogger';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { flattenEntriesToMap, parseEntry, parseOffers } from '@/loyalty/model/engineForms';
import { actions, createStore, initialGlobalState, resetState, selectors } from './store';
import { syncWithStorage } from './syncWithStorage';

const { loyalty, ordering } = actions;
/**
 * The balance is 100 and the reward costs 20, so five uses fit exactly.
 */
const rewardOn = (cartId: string) => ({ cartId, rewardBenefitId: 'tea', loyaltyUser: { points: 100 } });

/**
 * Syncs first, as the app does. The available rewards aren't stored, so each start has to load
 * them again before a reward can be applied.
 */
function startApp() {
  const store = createStore();
  store.dispatch(syncWithStorage());
  store.dispatch(
    loyalty.createAvailableLoyaltyRewardsMap([{ id: 'free', rewardBenefitId: 'tea', pointCost: 20 }]),
  );
  return store;
}

// Without this, what one case stores would turn up in the next one's start.
beforeEach(() => WebLocalStorage.clearAll());

it('brings back the lines, offers and rewards after a restart, and none for the next guest', () => {
  const before = startApp();
  const discount = { _id: 'ten-off' };
  before.dispatch(loyalty.setSelectedOffer(discount));
  // This `cartId` marks the offer as the discount on the whole order, and its `cmsId` points to
  // the offer selected above.
  before.dispatch(loyalty.applyOffer({ id: 'offer', cartId: 'discount-offer', cmsId: 'ten-off' }));
  before.dispatch(loyalty.applyReward(rewardOn('tea')));
  // The cart's reducers don't write to the storage, so the saved order is put there by hand.
  WebLocalStorage.setItem(StorageKeys.ORDER, { cartEntries: [cartLine('tea')] });
  WebLocalStorage.setItem(StorageKeys.OFFER, { selectedOfferCartEntry: cartLine('deal') });

  const { getState, dispatch } = startApp();
  expect(getState().ordering.cart).toMatchObject({
    cartEntries: [{ _id: 'tea' }],
    offerEntry: { _id: 'deal' },
  });
  // The new store has no offer lists yet, so the answer comes from the stored selected offer.
  expect(selectors.loyalty.selectDiscountAppliedCmsOffer(getState())).toEqual(discount);
  expect(selectors.loyalty.selectAppliedLoyaltyRewardsArray(getState())).toEqual([
    { cartId: 'tea', rewardId: 'free', timesApplied: 1 },
  ]);

  // The full comparison also covers the available rewards, which must go as well.
  dispatch(resetState());
  expect(getState()).toEqual(initialGlobalState);
});

it('starts empty from values that can’t be read', () => {
  // The first value isn't valid JSON. The second one is, but holds null instead of a map, so the
  // two take different ways to the same empty result.
  WebLocalStorage.setItem(StorageKeys.APPLIED_LOYALTY_OFFERS, '{broken');
  WebLocalStorage.setItem(StorageKeys.APPLIED_LOYALTY_REWARDS, 'null');
  expect(startApp().getState().loyalty).toMatchObject({
    offers: { appliedOffers: [], selectedOffer: null },
    rewards: { appliedLoyaltyRewardsArray: null },
  });
});

it('leaves out the lines and offers that can’t be read, and logs that', () => {
  const report = jest.spyOn(defaultLogger, 'error').mockImplementation();
  // Each entry fails in its own way: two aren't records, one has no fields, one is sound except
  // for its child, and the last has only a `cartId`.
  const broken = [null, 'tea', {}, { ...cartLine('cup'), children: [{ _id: 'lid' }] }, { cartId: 'x' }];
  WebLocalStorage.setItem(StorageKeys.ORDER, { cartEntries: [...broken, cartLine('tea')] });
  // Text where a line should be must give no offer line, not a broken one.
  WebLocalStorage.setItem(StorageKeys.OFFER, { selectedOfferCartEntry: 'deal' });
  WebLocalStorage.setItem(StorageKeys.APPLIED_LOYALTY_OFFERS, JSON.stringify([null, { id: 'offer' }]));
  WebLocalStorage.setItem(StorageKeys.APPLIED_LOYALTY_REWARDS, JSON.stringify({ tea: null }));
  expect(startApp().getState()).toMatchObject({
    ordering: { cart: { cartEntries: [cartLine('tea')], offerEntry: null } },
    loyalty: { offers: { appliedOffers: [{ id: 'offer' }] }, rewards: { appliedLoyaltyRewards: {} } },
  });
  // One message for each kind of value, however many entries it loses: the cart's lines, the
  // offer's line, the applied offers and the applied rewards.
  expect(report).toHaveBeenCalledTimes(4);
  report.mockRestore();
});

it('counts a reward over all its lines, and stages the points that are left', () => {
  const { getState, dispatch } = startApp();
  const rewards = () => getState().loyalty.rewards;
  // Two uses on one line and three on the other cost 5 * 20 = 100, the whole balance.
  for (const cartId of ['a', 'a', 'b', 'b', 'b']) dispatch(loyalty.applyReward(rewardOn(cartId)));
  expect(rewards()).toMatchObject({ totalTimesRewardApplied: { free: 5 }, stagedCartPoints: 0 });

  // The sixth use brings the cost to 120, more than the balance.
  dispatch(loyalty.applyReward(rewardOn('a')));
  expect(rewards().stagedCartPoints).toBeNull();
  // Brings the balance along again, so the points go from null back to 0.
  dispatch(loyalty.unApplyReward(rewardOn('a')));
  // No balance is passed here. It is derived as 0 + 100, and the two uses that remain leave 60.
  dispatch(loyalty.removeAppliedRewards({ cartIds: ['b'] }));
  expect(rewards()).toMatchObject({ totalTimesRewardApplied: { free: 2 }, stagedCartPoints: 60 });
  // The stored copy has followed each change, the removal included.
  expect(startApp().getState().loyalty.rewards.appliedLoyaltyRewards).toEqual(
    rewards().appliedLoyaltyRewards,
  );
});

it('puts the pending line in the place of the one that it edits, else at the end', () => {
  const { getState, dispatch } = startApp();
  // The third line is another product under the first line's `cartId`, as after an edit, so it
  // must land in first place.
  for (const line of [cartLine('a'), cartLine('b'), cartLine('c', { cartId: 'a' })]) {
    dispatch(ordering.replacePendingEntry(line));
    dispatch(ordering.upsertCartEntry());
  }
  expect(getState().ordering.cart).toMatchObject({
    cartEntries: [{ _id: 'c' }, { _id: 'b' }],
    pendingEntry: null,
  });

  dispatch(ordering.editCartEntry({ cartId: 'b' }));
  // Must not disturb the line that is already pending.
  dispatch(ordering.editCartEntry({ cartId: 'unknown' }));
  expect(selectors.ordering.selectPendingEntryFromCart(getState())?._id).toBe('b');
  dispatch(ordering.removeCartEntries(new Set(['b'])));
  // The line is still pending, but the cart has no line left that it would replace.
  expect(selectors.ordering.selectPendingEntryFromCart(getState())).toBeUndefined();
});

it('tells the loyalty engine of no line that points pay in full, and of no offer without an id', () => {
  // Used for both lines: two uses cover a quantity of 2 in full, but not one of 3.
  const twice = { rewardId: 'free', rewardBenefitId: 'tea', timesApplied: 2 };
  const lines = [
    cartLine('paid', { quantity: 2 }),
    cartLine('partly', { quantity: 3, children: [cartLine('oat')] }),
  ];
  // The line that is paid in part is passed on with its full quantity and its child.
  expect(lines.reduce(parseEntry({ paid: twice, partly: twice }), [])).toMatchObject([
    { lineId: 'partly', quantity: 3, price: 0, children: [{ sanityId: 'oat' }] },
  ]);
  const swap = { cartId: 'inner', from: 'small', to: 'large', swapType: 'UPSIZE' };
  // The offer without an id is dropped. In the other one, the swap names its own line, which
  // differs from the offer's.
  expect(parseOffers([{ cartId: 'a' }, { id: 'offer', cartId: 'combo', swap }])).toEqual([
    {
      id: 'offer',
      lineId: 'combo',
      type: 'OFFER',
      swap: { lineId: 'inner', from: 'small', to: 'large', type: 'UPSIZE' },
    },
  ]);
});

it('frees the points of a reward whose line goes, and all of them at a reset', () => {
  const { getState, dispatch } = startApp();
  const points = () => [
    selectors.loyalty.selectAppliedPoints(getState()),
    selectors.loyalty.selectStagedCartPoints(getState()),
  ];
  for (const cartId of ['one', 'two']) dispatch(loyalty.applyReward(rewardOn(cartId)));
  // Two uses had left 60 points; taking one away leaves 20 applied and 80 staged.
  dispatch(loyalty.removeAppliedReward({ cartId: 'one' }));
  expect(points()).toEqual([20, 80]);
  dispatch(loyalty.resetLoyaltyRewardsState({ points: 100 }));
  expect(points()).toEqual([0, 100]);
  // A new start finds no rewards, so the reset has cleared the stored copy too.
  expect(selectors.loyalty.selectAppliedLoyaltyRewards(startApp().getState())).toEqual({});
});

it('keeps offers that are applied all at once over a restart, and puts a new personal one first', () => {
  const { getState, dispatch } = startApp();
  const applied = [{ id: 'offer', cartId: 'line' }];
  dispatch(loyalty.setAppliedOffers(applied));
  expect(selectors.loyalty.selectAppliedOffers(startApp().getState())).toEqual(applied);
  // The one dispatched last must come first.
  for (const _id of ['old', 'new']) dispatch(loyalty.unshiftPersonalizedOffer({ _id }));
  expect(selectors.loyalty.selectPersonalizedOffers(getState())).toEqual([{ _id: 'new' }, { _id: 'old' }]);
});

it('tells the engine of everything in a line, but not of a line that points have paid', () => {
  // Three levels deep, to show that the children of children are reached.
  const lines = [
    cartLine('lunch', { children: [cartLine('drink', { children: [cartLine('latte')] })] }),
    cartLine('tea'),
  ];
  // The one use pays for the tea, so it must be missing from the map below.
  const entries = lines.reduce(parseEntry({ tea: { rewardId: 'free', timesApplied: 1 } as never }), []);

  expect(entries.reduce(flattenEntriesToMap, {})).toEqual({ lunch: true, drink: true, latte: true });
});

it('counts as valid only the offers that the engine has nothing against', () => {
  // The feedback is keyed by the offer's id, so it strikes only the second offer.
  const offers = {
    ...initialGlobalState.loyalty.offers,
    appliedOffers: [
      { id: 'fine', cartId: 'a' },
      { id: 'refused', cartId: 'b' },
    ],
    offerFeedbackMap: { refused: [{ code: 'invalid-stacking' }] },
  };

  expect(
    selectors.loyalty.selectValidAppliedOffers({ loyalty: { ...initialGlobalState.loyalty, offers } }),
  ).toMatchObject([{ id: 'fine' }]);
});

it('takes the pending line for the offer’s only while it is that line', () => {
  WebLocalStorage.setItem(StorageKeys.OFFER, { selectedOfferCartEntry: cartLine('deal') });
  const { getState, dispatch } = startApp();
  // The offer's line stays the same while the pending one changes, so only the second round can
  // match.
  const found = ['tea', 'deal'].map((id) => {
    dispatch(ordering.replacePendingEntry(cartLine(id)));
    return selectors.ordering.selectPendingEntryFromOffer(getState())?._id;
  });

  expect(found).toEqual([undefined, 'deal']);
});
