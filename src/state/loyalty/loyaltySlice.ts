/*
 * Joins the offers, rewards and user slices into one loyalty branch, with one reducer, one
 * starting state and one set of actions.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { offersSlice } from './offersSlice';
import { rewardsSlice } from './rewardsSlice';
import { userSlice } from './userSlice';

export const loyaltyReducer = combineReducers({
  offers: offersSlice.reducer,
  rewards: rewardsSlice.reducer,
  user: userSlice.reducer,
});

export type LoyaltyState = ReturnType<typeof loyaltyReducer>;

export const initialLoyaltyState: LoyaltyState = {
  offers: offersSlice.getInitialState(),
  rewards: rewardsSlice.getInitialState(),
  user: userSlice.getInitialState(),
};

/**
 * Action names must differ between the slices: of two equal names the later spread would win.
 */
export const loyaltyActions = { ...offersSlice.actions, ...rewardsSlice.actions, ...userSlice.actions };
