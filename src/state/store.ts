import { combineReducers, configureStore, createAction, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { loyaltySelectors } from './loyalty/loyaltySelectors';
import { initialLoyaltyState, loyaltyActions, loyaltyReducer } from './loyalty/loyaltySlice';
import {
  initialOrderingState,
  orderingActions,
  orderingReducer,
  orderingSelectors,
  restoreOrderingState,
} from './ordering/orderingSlice';

export const actions = { loyalty: loyaltyActions, ordering: orderingActions };
export const selectors = { loyalty: loyaltySelectors, ordering: orderingSelectors };

/** Puts every slice back to its start, for the next guest. */
export const resetState = createAction('RESET_STATE');

const reducer = combineReducers({ loyalty: loyaltyReducer, ordering: orderingReducer });

export type GlobalState = ReturnType<typeof reducer>;

export const initialGlobalState: GlobalState = {
  loyalty: initialLoyaltyState,
  ordering: initialOrderingState,
};

/** The cart starts from what lies on the device, so make the store once the storage mirror has been read. */
export const createStore = () =>
  configureStore({
    reducer: (state: GlobalState | undefined, action: UnknownAction) =>
      resetState.match(action) ? initialGlobalState : reducer(state, action),
    preloadedState: { ...initialGlobalState, ordering: restoreOrderingState() },
    devTools: false,
  });

export type AppStore = ReturnType<typeof createStore>;

export const useAppSelector = useSelector.withTypes<GlobalState>();
export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();
/** For an action that needs the state of this moment, which may be newer than the one last drawn. */
export const useAppStore = useStore.withTypes<AppStore>();
