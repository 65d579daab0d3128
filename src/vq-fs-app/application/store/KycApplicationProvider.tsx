import { type PropsWithChildren, useMemo, useReducer } from 'react';
import { initialState, kycApplicationReducer } from './applicationStore';
import { KycApplicationContext } from './kycApplicationContext';

export function KycApplicationProvider({ children }: PropsWithChildren) {
  const [store, dispatch] = useReducer(kycApplicationReducer, initialState);
  const value = useMemo(() => ({ store, dispatch }), [store]);
  return <KycApplicationContext value={value}>{children}</KycApplicationContext>;
}
