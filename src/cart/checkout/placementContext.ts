import { createContext, useContext, useSyncExternalStore } from 'react';
import noop from '@/core/utils/noop';
import { isBusy, type OrderPlacement } from './placement/orderPlacement';

export const PlacementContext = createContext<Pick<OrderPlacement, 'attempt' | 'getPhase' | 'subscribe'>>({
  attempt: () => Promise.reject(new Error('Placing an order needs a PlacementProvider')),
  getPhase: () => 'idle',
  subscribe: () => noop,
});

/** The one way to place an order. `isPlacing` holds from the tap to the end, whichever screen it was on. */
export function useOrderPlacement() {
  const { attempt, getPhase, subscribe } = useContext(PlacementContext);
  const phase = useSyncExternalStore(subscribe, getPhase);
  return { attempt, phase, isPlacing: isBusy(phase) };
}
