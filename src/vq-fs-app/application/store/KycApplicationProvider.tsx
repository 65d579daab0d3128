/*
 * Holds the application store in a reducer and shares it with the components below. Each mounted
 * provider starts with an empty store.
 */
import { type PropsWithChildren, useReducer } from 'react';
import { initialState, kycApplicationReducer } from './applicationStore';
import { KycApplicationContext } from './kycApplicationContext';

export function KycApplicationProvider({ children }: PropsWithChildren) {
  const [store, dispatch] = useReducer(kycApplicationReducer, initialState);
  return <KycApplicationContext value={{ store, dispatch }}>{children}</KycApplicationContext>;
}
