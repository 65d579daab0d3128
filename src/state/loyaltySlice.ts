/*
 * Keeps a user with a points balance, or null, next to a loading flag, and nests both under
 * `user`. Each of the two actions replaces its own value and leaves the other alone.
 */
import { combineReducers, createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface LoyaltyUser {
  id: string;
  points: number;
}

const userSlice = createSlice({
  name: 'user',
  initialState: { loyaltyUser: null as LoyaltyUser | null, loyaltyLoading: false },
  reducers: {
    setUser(state, { payload }: PayloadAction<LoyaltyUser | null>) {
      state.loyaltyUser = payload;
    },
    setLoyaltyLoading(state, { payload }: PayloadAction<boolean>) {
      state.loyaltyLoading = payload;
    },
  },
});

export const { setUser, setLoyaltyLoading } = userSlice.actions;
export const loyaltyReducer = combineReducers({ user: userSlice.reducer });
