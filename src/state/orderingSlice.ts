import { combineReducers, createSlice } from '@reduxjs/toolkit';
import type { CartEntry } from '@/cart/model/cartEntry';

interface CartState {
  cartEntries: CartEntry[];
  /** The lines of the favourite being edited. */
  favoriteEntries: CartEntry[];
  offerEntry: CartEntry | null;
  /** The line being added or edited, before it is put where it belongs. */
  pendingEntry: CartEntry | null;
}

const initialState: CartState = {
  cartEntries: [],
  favoriteEntries: [],
  offerEntry: null,
  pendingEntry: null,
};

const cartSlice = createSlice({
  name: 'cart',
  initialState,
  reducers: {
    clearCart(state) {
      state.cartEntries = [];
    },
  },
});

export const { clearCart } = cartSlice.actions;
export const orderingReducer = combineReducers({ cart: cartSlice.reducer });
