import { createContext, useContext, useSyncExternalStore } from 'react';
import type { ErrorToShow } from '@/core/errors/errorModal';
import noop, { asyncNoop } from '@/core/utils/noop';
import { isBusy, type OrderPlacement } from './placement/orderPlacement';

interface Placement
  extends Pick<OrderPlacement, 'attempt' | 'getPhase' | 'subscribe' | 'watch' | 'isMoneyOnKelmCard'> {
  /** Shows a failure to a guest who has left the screen that would have. */
  tellAnywhere: (failure: ErrorToShow) => void;
}

export const PlacementContext = createContext<Placement>({
  attempt: () => Promise.reject(new Error('Placing an order needs a PlacementProvider')),
  getPhase: () => 'idle',
  subscribe: () => noop,
  watch: asyncNoop,
  isMoneyOnKelmCard: () => false,
  tellAnywhere: noop,
});

/** The one way to place an order. `isPlacing` holds from the tap to the end, whichever screen it was on. */
export function useOrderPlacement() {
  const { getPhase, subscribe, ...others } = useContext(PlacementContext);
  const phase = useSyncExternalStore(subscribe, getPhase);
  return { ...others, phase, isPlacing: isBusy(phase) };
}
