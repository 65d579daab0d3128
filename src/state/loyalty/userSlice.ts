/*
 * Holds the loyalty user, null when there is none, next to a loading flag. Each has its own
 * action, so setting the user doesn't end the loading.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { LoyaltyUser } from '@/loyalty/model/engineRecords';
import { createAppSlice } from '../createAppSlice';

export const userSlice = createAppSlice({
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
