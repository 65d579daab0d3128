/*
 * Holds the lines of the cart, those of a favourite being edited, the offer's line and one pending
 * line. A line is first put in `pendingEntry`, and from there an upsert moves it to the cart or
 * the favourite, or `replaceOfferEntry` makes it the offer's line. These moves empty the pending
 * place. The reducers change the state only and write nothing to the storage.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { CartEntry } from '@/cart/model/cartEntry';
import { replaceEntryArrayItem } from '@/cart/model/cartLines';
import { createAppSlice } from '../createAppSlice';

export interface CartState {
  cartEntries: CartEntry[];
  /** The lines of the favourite being edited. */
  favoriteEntries: CartEntry[];
  offerEntry: CartEntry | null;
  /** The line that is being added or edited. */
  pendingEntry: CartEntry | null;
}

export const initialState: CartState = {
  cartEntries: [],
  favoriteEntries: [],
  offerEntry: null,
  pendingEntry: null,
};

/**
 * Makes the reducer that moves the pending line into the given list. A line with the same `cartId`
 * is replaced in its place, and any other goes to the end.
 */
const commitPendingEntryTo = (list: 'cartEntries' | 'favoriteEntries') => (state: CartState) => {
  // With nothing pending the list stays as it is, so a second dispatch does no harm.
  if (!state.pendingEntry) return;
  state[list] = replaceEntryArrayItem(state[list], state.pendingEntry);
  state.pendingEntry = null;
};

const findLine = (state: CartState, cartId: string) =>
  state.cartEntries.find((line) => line.cartId === cartId);

export const cartSlice = createAppSlice({
  name: 'cart',
  initialState,
  reducers: {
    clearCart(state: CartState) {
      // Empties the cart's lines only; the favourite, the offer's line and the pending line stay.
      state.cartEntries = [];
    },
    setCartEntries(state: CartState, { payload }: PayloadAction<CartEntry[]>) {
      state.cartEntries = payload;
    },
    editCartEntry(state: CartState, { payload }: PayloadAction<{ cartId: string }>) {
      // An unknown `cartId` leaves the pending line as it was, instead of clearing it.
      state.pendingEntry = findLine(state, payload.cartId) ?? state.pendingEntry;
    },
    removeCartEntries: {
      // An action must hold plain data, and a set isn't.
      prepare: (cartIds: ReadonlySet<string>) => ({ payload: [...cartIds] }),
      reducer(state: CartState, { payload }: PayloadAction<string[]>) {
        state.cartEntries = state.cartEntries.filter(({ cartId }) => !payload.includes(cartId));
      },
    },
    replaceOfferEntry(state: CartState) {
      // With nothing pending this clears the offer's line.
      state.offerEntry = state.pendingEntry;
      state.pendingEntry = null;
    },
    replacePendingEntry(state: CartState, { payload }: PayloadAction<CartEntry | null>) {
      state.pendingEntry = payload;
    },
    /** `price` is the new price for all units. */
    updateQuantity(
      state: CartState,
      { payload }: PayloadAction<{ cartId: string; quantity: number; price?: number }>,
    ) {
      const line = findLine(state, payload.cartId);
      if (!line) return;
      line.quantity = payload.quantity;
      // Compares with undefined, because a price of 0 is a real price and must be set.
      if (payload.price !== undefined) line.price = payload.price;
    },
    upsertCartEntry: commitPendingEntryTo('cartEntries'),
    upsertFavoritesEntry: commitPendingEntryTo('favoriteEntries'),
  },
});
