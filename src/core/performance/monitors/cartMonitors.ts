/*
 * Times the cart with one small state: which trace is open, and whether the totals are in.
 * Rendering or changing the cart opens a trace, and the continue event closes it once the totals
 * have loaded.
 */
import { AppEventName } from '../../events/eventNames';
import { PerformanceMarks } from '../performanceMarks';
import { TraceName } from '../traceNames';
import { install, type Monitor } from './monitor';

interface CartState {
  openTrace?: string;
  areTotalsLoaded: boolean;
}

/** How long guests wait in the cart until they can go on, after it opens and after each change. */
const cartMonitor: Monitor<CartState> = {
  initialState: { areTotalsLoaded: false },
  on: {
    [AppEventName.CART_RENDER]: () => ({
      state: { openTrace: TraceName.CART_ON_MOUNT_CONTINUE_LOAD, areTotalsLoaded: false },
      start: TraceName.CART_ON_MOUNT_CONTINUE_LOAD,
    }),
    [AppEventName.CART_CONTENT_UPDATE]: ({ attributes }, state) => ({
      state: { ...state, openTrace: TraceName.CART_ON_UPDATE_CONTINUE_LOAD },
      start: TraceName.CART_ON_UPDATE_CONTINUE_LOAD,
      attributes,
    }),
    [AppEventName.CART_TOTALS_LOAD_FINISHED]: (_, state) => ({
      state: { ...state, areTotalsLoaded: true },
      mark: PerformanceMarks.CART_TOTALS_LOADING_FINISHED,
    }),
    // Before the totals are in, this event is ignored and the trace runs on. The new state leaves
    // out `openTrace`, so a repeated event stops nothing.
    [AppEventName.CART_CONTINUE_LOAD_FINISHED]: (_, { openTrace, areTotalsLoaded }) =>
      openTrace && areTotalsLoaded ? { state: { areTotalsLoaded: false }, stop: openTrace } : undefined,
  },
};

export const initializeCartPerformanceMonitors = () => install(cartMonitor);
