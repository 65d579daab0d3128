import { combineReducers, configureStore, createAction, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { loyaltyReducer } from './loyaltySlice';
import { orderingReducer } from './orderingSlice';

/** Puts every slice back to its start, for the next guest. */
export const resetState = createAction('RESET_STATE');

const reducer = combineReducers({ loyalty: loyaltyReducer, ordering: orderingReducer });

export type GlobalState = ReturnType<typeof reducer>;

/** Slices start from what lies on the device, so make the store once the storage mirror has been read. */
export const createStore = () =>
  configureStore({
    reducer: (state: GlobalState | undefined, action: UnknownAction) =>
      reducer(resetState.match(action) ? undefined : state, action),
    devTools: false,
  });

type Store = ReturnType<typeof createStore>;

export const useAppSelector = useSelector.withTypes<GlobalState>();
export const useAppDispatch = useDispatch.withTypes<Store['dispatch']>();
