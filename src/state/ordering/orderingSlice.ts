/*
 * Wraps the cart slice as the ordering branch of the store, and adds its starting states and
 * selectors. A restored state takes the cart's lines and the offer's line from what was saved and
 * leaves out those that can't be read; the favourite and the pending line start empty. The
 * selectors also tell whether the pending line edits one that is already in the cart, the
 * favourite or the offer.
 */
import { combineReducers } from '@reduxjs/toolkit';
import type { CartEntry } from '@/cart/model/cartEntry';
import { preloadedOfferCartEntry, preloadedOrder } from '@/cart/model/order/savedOrder';
import { isReadableLine, keepReadable } from '../readable';
import { type CartState, cartSlice, initialState } from './cartSlice';

export const orderingReducer = combineReducers({ cart: cartSlice.reducer });
export const orderingActions = cartSlice.actions;

export const initialOrderingState = { cart: initialState };

/**
 * Takes a list or a single line: `flat` turns both into a list, and a missing value into an empty
 * one.
 */
const readLines = (saved: unknown) =>
  keepReadable<CartEntry>('cart lines', [saved ?? []].flat() as CartEntry[], isReadableLine);

/** The state in which the app's last run left the order. */
export const restoreOrderingState = (): typeof initialOrderingState => ({
  cart: {
    ...initialState,
    cartEntries: readLines(preloadedOrder().cartEntries),
    offerEntry: readLines(preloadedOfferCartEntry())[0] ?? null,
  },
});

interface State {
  ordering: { cart: CartState };
}

/**
 * Finds the line that the pending one would replace, as it was before the edit. Undefined means
 * that the pending line is new to that list.
 */
const findPendingIn =
  (list: 'cartEntries' | 'favoriteEntries') =>
  ({ ordering: { cart } }: State) =>
    cart[list].find(({ cartId }) => cartId === cart.pendingEntry?.cartId);

export const orderingSelectors = {
  selectCartEntries: ({ ordering }: State) => ordering.cart.cartEntries,
  selectFavoriteEntries: ({ ordering }: State) => ordering.cart.favoriteEntries,
  selectOfferEntry: ({ ordering }: State) => ordering.cart.offerEntry,
  selectPendingEntry: ({ ordering }: State) => ordering.cart.pendingEntry,
  selectPendingEntryFromCart: findPendingIn('cartEntries'),
  selectPendingEntryFromFavorite: findPendingIn('favoriteEntries'),
  selectPendingEntryFromOffer({ ordering }: State) {
    const { offerEntry, pendingEntry } = ordering.cart;
    // The first check is needed because two missing ids would otherwise count as equal.
    return offerEntry?.cartId && offerEntry.cartId === pendingEntry?.cartId ? offerEntry : undefined;
  },
};
