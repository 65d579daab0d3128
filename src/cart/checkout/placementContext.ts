import { createContext, useContext, useSyncExternalStore } from 'react';
import noop, { asyncNoop } from '@/core/utils/noop';
import { isBusy, type OrderPlacement } from './placement/orderPlacement';

type Placement = Pick<OrderPlacement, 'attempt' | 'getPhase' | 'subscribe' | 'watch'>;

export const PlacementContext = createContext<Placement>({
  attempt: () => Promise.reject(new Error('Placing an order needs a PlacementProvider')),
  getPhase: () => 'idle',
  subscribe: () => noop,
  watch: asyncNoop,
});

/** The one way to place an order. `isPlacing` holds from the tap to the end, whichever screen it was on. */
export function useOrderPlacement() {
  const { attempt, getPhase, subscribe, watch } = useContext(PlacementContext);
  const phase = useSyncExternalStore(subscribe, getPhase);
  return { attempt, watch, phase, isPlacing: isBusy(phase) };
}
