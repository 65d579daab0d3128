/*
 * Holds the cart's lines and the actions on them, and keeps offers, rewards and analytics in step
 * when lines are put in, change quantity or are removed. Lines, rewards and offers live in the
 * store, while the id of the line being edited is state of the hook. Putting in a line or changing
 * its quantity drops the rewards that no longer fit; removing it drops all its incentives. A
 * region change empties the cart, and signing out ends the editing.
 */
import { useState } from 'react';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { useOnRegionChange } from '@/core/locale/useOnRegionChange';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { clamp } from '@/core/utils/general';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { type AppStore, actions, selectors, useAppSelector, useAppStore } from '@/state/store';
import type { CartEntry } from '../model/cartEntry';
import { countProducts, flattenEntry } from '../model/cartLines';
import { getMenuObjectLimitPerOrder, MAX_CART_QUANTITY, MIN_CART_QUANTITY } from '../model/cartQuantity';
import { hasOfferPrice } from '../model/pricing/reprice';
import { getIndividualItemPrice } from '../model/pricing/totals';
import { keepSaving } from '../model/suggestions/swapOfferItem';
import { findUpsizes } from '../model/suggestions/upsizes';

type LineId = Pick<CartEntry, 'cartId'>;

const findLine = (store: AppStore, { cartId }: LineId) =>
  selectors.ordering.selectCartEntries(store.getState()).find((line) => line.cartId === cartId);

function dropIncentives({ getState, dispatch }: AppStore, cartIds: string[]) {
  const selectedOffer = selectors.loyalty.selectSelectedOffer(getState());
  for (const { cartId, cmsId } of selectors.loyalty.selectAppliedOffers(getState())) {
    if (!cartId || !cartIds.includes(cartId)) continue;
    dispatch(actions.loyalty.removeAppliedOfferByCartEntry({ cartId }));
    // The selected offer is known by its content id, so it is compared with `cmsId` and not with
    // the applied offer's own id.
    if (selectedOffer && selectedOffer._id === cmsId) dispatch(actions.loyalty.setSelectedOffer(null));
  }
  dispatch(actions.loyalty.removeAppliedRewards({ cartIds }));
}

/** A reward can't pay for more units than the line has. */
function dropSurplusRewards({ getState, dispatch }: AppStore, { cartId, quantity }: CartEntry) {
  const reward = selectors.loyalty.selectAppliedLoyaltyRewards(getState())[cartId];
  if (!reward) return;
  const loyaltyUser = selectors.loyalty.selectUser(getState());
  // `reward` is read once before the loop, so the count runs on a local number. With 3 applied and
  // a quantity of 1, two are taken off.
  for (let times = reward.timesApplied; times > quantity; times -= 1) {
    dispatch(actions.loyalty.unApplyReward({ cartId, rewardBenefitId: reward.rewardBenefitId, loyaltyUser }));
  }
}

function offerUpsize({ getState, dispatch }: AppStore, entry: CartEntry) {
  const { selectUserOffers, selectAppliedOffers } = selectors.loyalty;
  const userOffers = selectUserOffers(getState());
  // Until the guest's offers are known an upsize is assumed, and the cart page checks it again.
  if (
    userOffers.length === 0 ||
    findUpsizes(userOffers, selectAppliedOffers(getState()), [entry]).length > 0
  ) {
    dispatch(actions.loyalty.setUpsizeAvailable(true));
  }
}

/** Removes an offer whose swapped-in item is gone, because the guest has edited the combo. */
function dropUndoneSwap({ getState, dispatch }: AppStore, entry: CartEntry) {
  // An offer is dropped only if it belongs to this line and its swapped-in `cartId` is no longer
  // among these; offers without a swap stay.
  const innerIds = flattenEntry(entry).map(({ cartId }) => cartId);
  for (const { id, cartId, swap } of selectors.loyalty.selectAppliedOffers(getState())) {
    if (swap && cartId === entry.cartId && !innerIds.includes(swap.cartId)) {
      dispatch(actions.loyalty.removeAppliedOffer({ id }));
    }
  }
}

/** The cart's lines and what changes them. Each action reads the store, so several may follow in one press. */
export function useCartLines() {
  const store = useAppStore();
  const { dispatch } = store;
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const analytics = useMParticleContext();
  const { serviceMode } = useServiceModeContext();
  const { pricingFunction } = useMenuOptionsContext();
  const { selectedOfferCartEntry, clearSelectedOffer } = useOffersContext();
  const [cartIdEditing, setCartIdEditing] = useState<string | null>(null);
  useSignOutTask(() => setCartIdEditing(null));

  const isOfferLine = ({ cartId }: LineId) => cartId === selectedOfferCartEntry?.cartId;
  // The updater form compares with the newest id, so the mark stays if another line is being
  // edited by then.
  const endEditing = (lines: readonly LineId[]) =>
    setCartIdEditing((id) => (lines.some(({ cartId }) => cartId === id) ? null : id));

  const upsertCart = useStableCallback((entries: CartEntry[], edit?: { itemModified?: boolean }) => {
    for (const given of entries) {
      // Read before the dispatches below, or the new line would be compared with itself. The
      // selected offer's line comes from the offers context, not from the cart.
      const previous = isOfferLine(given) ? selectedOfferCartEntry : findLine(store, given);
      // True only while the line is still the product that the offer swaps to; a different product
      // under the same `cartId` is taken as given.
      const isSwappedIn = selectors.loyalty
        .selectAppliedOffers(store.getState())
        .some(({ swap }) => swap?.cartId === given.cartId && swap.to === given._id);
      const entry = previous && isSwappedIn ? keepSaving(given, previous) : given;
      // The action that follows carries no entry, so the line has to be made the pending one
      // first.
      dispatch(actions.ordering.replacePendingEntry(entry));
      dispatch(
        isOfferLine(entry) ? actions.ordering.replaceOfferEntry() : actions.ordering.upsertCartEntry(),
      );
      dropSurplusRewards(store, entry);
      dropUndoneSwap(store, entry);
      // Only a line that keeps its product and isn't flagged as modified counts as an update.
      // Otherwise analytics hears of an addition, after a removal if there was a line before, and
      // an upsize is looked for.
      if (previous && previous._id === entry._id && !edit?.itemModified) {
        analytics.updateItemInCart(entry, previous, serviceMode);
      } else {
        if (previous) analytics.removeFromCart(previous);
        analytics.addToCart(entry, serviceMode);
        offerUpsize(store, entry);
      }
    }
    endEditing(entries);
  });
  const putLine = useStableCallback((entry: CartEntry) => upsertCart([entry]));

  const updateQuantity = useStableCallback((entry: LineId, wanted: number) => {
    const line = findLine(store, entry);
    if (!line) return;
    // A product's own limit can raise the ceiling but not lower it below `MAX_CART_QUANTITY`;
    // having no limit counts as 0.
    const most = Math.max(MAX_CART_QUANTITY, getMenuObjectLimitPerOrder(line) ?? 0);
    // A quantity under the minimum is lifted to it, so this doesn't remove a line.
    const quantity = clamp(wanted, MIN_CART_QUANTITY, most);
    if (quantity === line.quantity) return;
    // The menu may sell packs at their own price. For an offer, or without the store's prices, every unit costs the
    // same.
    const isOffer = hasOfferPrice(line, selectors.loyalty.selectAppliedOffers(store.getState()));
    // With 0 the price below becomes the unit price times the quantity, rounded to a whole number.
    // A line whose price is missing or 0 keeps it that way.
    const menuPrice = isOffer ? 0 : pricingFunction(line, quantity);
    const price =
      line.price && (menuPrice || Math.round(getIndividualItemPrice({ cartEntry: line }) * quantity));
    const changed = { ...line, quantity, price };
    dispatch(actions.ordering.updateQuantity({ cartId: line.cartId, quantity, price }));
    dropSurplusRewards(store, changed);
    analytics.updateItemInCart(changed, line, serviceMode);
  });

  const removeAllFromCart = useStableCallback((entries: readonly LineId[]) => {
    // Taken before the removal, because analytics needs the whole lines afterwards. Ids that
    // aren't in the cart, such as the selected offer's line, are skipped here but still lose their
    // incentives below.
    const removed = entries.flatMap((entry) => findLine(store, entry) ?? []);
    const cartIds = entries.map(({ cartId }) => cartId);
    if (removed.length > 0) dispatch(actions.ordering.removeCartEntries(new Set(cartIds)));
    dropIncentives(store, cartIds);
    if (entries.some(isOfferLine)) clearSelectedOffer();
    endEditing(entries);
    for (const line of removed) {
      analytics.removeFromCart(line);
      if (line.isUpsell) analytics.logUpsellRemovedEvent(line);
    }
  });

  /** Takes out the ordered units of each line, and the ordered offers. The offers and rewards of a line go with it. */
  const removeOrdered = useStableCallback((countOrdered: (id: string) => number) => {
    const isOrdered = (id: string) => countOrdered(id) > 0;
    const { selectAppliedLoyaltyRewards, selectAppliedOffers, selectSelectedOffer } = selectors.loyalty;
    // One snapshot serves the steps below, so rewards and offers are judged as they stood before
    // the lines went.
    const state = store.getState();
    // A line of 3 units with 2 ordered is kept for now; one of 2 with 2 ordered goes.
    const kept = selectors.ordering
      .selectCartEntries(state)
      .filter((line) => line.quantity > countOrdered(line.cartId));
    dispatch(kept.length > 0 ? actions.ordering.setCartEntries(kept) : actions.ordering.clearCart());
    dispatch(actions.ordering.replacePendingEntry(null));
    // The rewards of an ordered line go in whole, even where some of its units stay.
    const cartIds = Object.keys(selectAppliedLoyaltyRewards(state)).filter(isOrdered);
    dispatch(actions.loyalty.removeAppliedRewards({ cartIds }));
    const offers = selectAppliedOffers(state);
    // An offer goes if either its own id or its line's id was ordered.
    const keptOffers = offers.filter(({ id, cartId }) => !isOrdered(id ?? '') && !isOrdered(cartId ?? ''));
    if (keptOffers.length < offers.length) dispatch(actions.loyalty.setAppliedOffers(keptOffers));
    const selectedOffer = selectSelectedOffer(state);
    if (selectedOffer && isOrdered(selectedOffer._id)) dispatch(actions.loyalty.setSelectedOffer(null));
    dispatch(actions.loyalty.resetOfferFeedbackMap());
    setCartIdEditing((id) => (id && isOrdered(id) ? null : id));
    // This must follow `setCartEntries`, which puts the kept lines back with their old quantities
    // and would undo an earlier reduction. The line of 3 with 2 ordered ends at 1 and is repriced.
    for (const line of kept) updateQuantity(line, line.quantity - countOrdered(line.cartId));
  });
  // No quantity is greater than infinity, so no line is kept, and every offer and reward counts as
  // ordered.
  const emptyCart = useStableCallback(() => removeOrdered(() => Number.POSITIVE_INFINITY));
  useOnRegionChange(emptyCart);

  const cartPreviewEntries = selectedOfferCartEntry ? [selectedOfferCartEntry, ...cartEntries] : cartEntries;
  return {
    cartEntries,
    cartPreviewEntries,
    numCartPreviewEntries: countProducts(cartPreviewEntries),
    isCartEmpty: cartPreviewEntries.length === 0,
    cartIdEditing,
    setCartIdEditing,
    getCurrentCartEntry: (isOffer?: boolean) =>
      cartEntries.find(({ cartId }) => cartId === cartIdEditing) ??
      (isOffer ? (selectedOfferCartEntry ?? undefined) : undefined),
    editCart: useStableCallback(({ cartId }: LineId) => {
      dispatch(actions.ordering.editCartEntry({ cartId }));
      setCartIdEditing(cartId);
    }),
    setCartEntries: useStableCallback((entries: CartEntry[]) => {
      dispatch(actions.ordering.setCartEntries(entries));
    }),
    addItemToCart: putLine,
    updateCartEntry: putLine,
    upsertCart,
    updateQuantity,
    removeFromCart: useStableCallback((entry: LineId) => removeAllFromCart([entry])),
    removeAllFromCart,
    removeOrdered,
    emptyCart,
  };
}
