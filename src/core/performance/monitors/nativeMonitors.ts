/*
 * Registers monitors that time a press on the menu tab until the menu renders, and the app's start
 * until its interface shows. Each initializer hands one description to `install`, so nothing is
 * watched before it is called.
 */
import { AppEventName, EventName } from '../../events/eventNames';
import { TraceName } from '../traceNames';
import { betweenEvents, betweenFirstEvents, install } from './monitor';
import { isMenuRoute } from './routeTests';

export const initializeNativePerformanceMonitors = () =>
  install(
    betweenEvents({
      trace: TraceName.BOTTOM_TAB_PRESS_TO_MENU_SCREEN_RENDER,
      from: EventName.BOTTOM_TAB_PRESSED,
      fromWhen: ({ route }) => isMenuRoute(route),
      to: EventName.SCREEN_RENDER,
      // Either field is enough: a render without a route still ends the trace when its `screenId`
      // is 'menu'.
      toWhen: ({ route, screenId }) => isMenuRoute(route) || screenId === 'menu',
    }),
  );

/** From the first line of script until the splash screen gives way. */
export const initializeInterfaceStartPerformanceMonitors = () =>
  install(
    betweenFirstEvents({
      trace: TraceName.INTERFACE_START,
      from: AppEventName.APP_SCRIPT_START,
      to: AppEventName.APP_INTERFACE_START,
    }),
  );
