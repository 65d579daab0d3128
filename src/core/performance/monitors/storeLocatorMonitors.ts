/*
 * Times the store locator's search and the restaurant changes made from it. The handlers share one
 * state, which remembers the trace opened last so that unmounting can stop it. Each returns the
 * next state with a trace to start or stop, or undefined when the event changes nothing.
 */
import { AppEventName } from '../../events/eventNames';
import { TraceName } from '../traceNames';
import { install, type Monitor } from './monitor';

interface LocatorState {
  openTrace?: string;
  /** The locator says once that nothing is searched before it has begun to search. */
  isFirstAnnouncement: boolean;
}

const storeLocatorMonitor: Monitor<LocatorState> = {
  initialState: { isFirstAnnouncement: true },
  on: {
    [AppEventName.STORE_LOCATOR_RENDER]: () => ({
      state: { openTrace: TraceName.STORE_LOCATOR_RESTAURANTS_SEARCHING, isFirstAnnouncement: true },
      start: TraceName.STORE_LOCATOR_RESTAURANTS_SEARCHING,
    }),
    // After a render, the first finish merely clears the flag. The second stops the search trace
    // and drops `openTrace`, so a following unmount has nothing left to stop.
    [AppEventName.STORE_LOCATOR_RESTAURANTS_SEARCHING_FINISHED]: (_, state) =>
      state.isFirstAnnouncement
        ? { state: { ...state, isFirstAnnouncement: false } }
        : {
            state: { isFirstAnnouncement: false },
            stop: TraceName.STORE_LOCATOR_RESTAURANTS_SEARCHING,
          },
    [AppEventName.RESTAURANT_SELECTED_ON_ORDER]: ({ isStoreChange }, state) =>
      isStoreChange ? openTrace(TraceName.STORE_LOCATOR_RESTAURANT_ORDER, state) : undefined,
    [AppEventName.RESTAURANT_SELECTED_ON_OFFERS]: ({ isStoreChange }, state) =>
      isStoreChange ? openTrace(TraceName.STORE_LOCATOR_RESTAURANT_OFFERS, state) : undefined,
    // Leaves `openTrace` out of the new state, so a second unmount would return an undefined
    // `stop`.
    [AppEventName.STORE_LOCATOR_UNMOUNT]: (_, { openTrace: stop, isFirstAnnouncement }) => ({
      state: { isFirstAnnouncement },
      stop,
    }),
  },
};

function openTrace(trace: string, state: LocatorState) {
  return { state: { ...state, openTrace: trace }, start: trace };
}

export const initializeStoreLocatorPerformanceMonitors = () => install(storeLocatorMonitor);
