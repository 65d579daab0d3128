/*
 * Installs the monitors that time how long a press, a selection or the script's start takes to
 * bring up a screen, a list, an image or offers. Each initializer describes one trace by its
 * starting event, its ending event and conditions on their payloads, and passes that to `install`.
 * The scan tab traces use a small monitor built here, while the others come from the shared
 * builders.
 */
import { AppEventName, EventName } from '../../events/eventNames';
import { routes } from '../../navigation/routes';
import { TraceName } from '../startUpTraceNames';
import { betweenEvents, betweenFirstEvents, type EventPayload, install } from './monitor';
import { isMenuRoute, isScanRoute } from './routeTests';

const isScan = ({ route }: EventPayload) => isScanRoute(route);
const isStoreLocator = ({ route }: EventPayload) => route === routes.storeLocator;
/**
 * Lets the first render of the list end a trace; a `renderCount` of 2, or none at all, does not
 * match.
 */
const isFirstRender = ({ renderCount }: EventPayload) => renderCount === 1;

/** Every press starts the trace and every matching event stops it. */
const fromScanTabPress = (trace: string, event: string, isEnd: (payload: EventPayload) => boolean) => ({
  initialState: null,
  on: {
    // No state is kept between events, so a second press before the end returns `start` again.
    // Returning undefined leaves presses on other tabs without effect.
    [EventName.BOTTOM_TAB_PRESSED]: (payload: EventPayload) =>
      isScan(payload) ? { start: trace } : undefined,
    // The key is computed, so `event` must differ from BOTTOM_TAB_PRESSED: an equal name would
    // replace the press handler above and the trace would never start.
    [event]: (payload: EventPayload) => (isEnd(payload) ? { stop: trace } : undefined),
  },
});

export const initializeBottomTabPressToScanScreenQrCodedLoadedMonitor = () =>
  install(
    fromScanTabPress(
      TraceName.BOTTOM_TAB_PRESS_TO_SCAN_SCREEN_QR_CODED_LOADED,
      AppEventName.QR_CODE_LOADED,
      () => true,
    ),
  );

/**
 * The same test guards both ends: a press on '/scan' starts the trace and a render of '/scan/main'
 * can end it, as both are in the list of scan routes.
 */
export const initializeBottomTabPressToScanScreenRenderMonitor = () =>
  install(
    fromScanTabPress(TraceName.BOTTOM_TAB_PRESS_TO_SCAN_SCREEN_RENDER, EventName.SCREEN_RENDER, isScan),
  );

export const initializeCartButtonPressedToLocationListRenderMonitor = () =>
  install(
    betweenEvents({
      trace: TraceName.CART_BUTTON_PRESSED_TO_LOCATION_LIST_RENDER,
      from: EventName.CART_BUTTON_PRESSED,
      fromWhen: isStoreLocator,
      to: AppEventName.STORE_LOCATOR_LIST_RENDER,
      toWhen: isFirstRender,
    }),
  );

export const initializeHomePageOffersTilePressToOfferImageLoadedMonitor = () =>
  install(
    betweenEvents({
      trace: TraceName.HOME_PAGE_OFFERS_TILE_PRESS_TO_OFFER_IMAGE_LOADED,
      from: EventName.HOME_PAGE_TILE_PRESSED,
      // Home page tiles share one press event, so the route has to tell an offers tile from one
      // that leads to the store locator.
      fromWhen: ({ route }) => route === routes.offers,
      to: EventName.OFFER_IMAGE_LOADED,
    }),
  );

export const initializeHomePageTilePressedToLocationListRenderMonitor = () =>
  install(
    betweenEvents({
      trace: TraceName.HOME_PAGE_TILE_PRESSED_TO_LOCATION_LIST_RENDER,
      from: EventName.HOME_PAGE_TILE_PRESSED,
      fromWhen: isStoreLocator,
      to: AppEventName.STORE_LOCATOR_LIST_RENDER,
      toWhen: isFirstRender,
    }),
  );

/**
 * Unlike the other traces that end with this list, this one passes no render count condition.
 */
export const initializelocationSearchSelectedToLocationListRenderMonitor = () =>
  install(
    betweenEvents({
      trace: TraceName.LOCATION_SEARCH_SELECTED_TO_LOCATION_LIST_RENDER,
      from: AppEventName.STORE_LOCATOR_SEARCH_SELECTED,
      to: AppEventName.STORE_LOCATOR_LIST_RENDER,
    }),
  );

export const initializeLocationOrderPressedToMenuScreenRenderMonitor = () =>
  install(
    betweenEvents({
      trace: TraceName.LOCATION_ORDER_PRESSED_TO_MENU_SCREEN_RENDER,
      from: AppEventName.RESTAURANT_SELECTED_ON_ORDER,
      // Starts the trace when the item id is undefined, null or empty. An order that already
      // carries a menu item is left out of this timing.
      fromWhen: ({ selectedStaticMenuItemId }) => !selectedStaticMenuItemId,
      to: EventName.SCREEN_RENDER,
      // The menu screen reports a `screenId` instead of a route.
      toWhen: ({ route, screenId }) => isMenuRoute(route) || screenId === 'menu',
    }),
  );

export const initializeQuickActionOffersLoadedRenderMonitor = () =>
  install(
    betweenFirstEvents({
      trace: TraceName.SCRIPT_START_TO_QUICK_ACTION_OFFERS_LOADED,
      from: AppEventName.APP_SCRIPT_START,
      to: EventName.QUICK_ACTION_OFFERS_LOADED,
    }),
  );

export const initializeStoreBannerPressedToLocationListRenderMonitor = () =>
  install(
    betweenEvents({
      trace: TraceName.STORE_BANNER_PRESSED_TO_LOCATION_LIST_RENDER,
      from: EventName.STORE_BANNER_PRESSED,
      to: AppEventName.STORE_LOCATOR_LIST_RENDER,
      toWhen: isFirstRender,
    }),
  );
