/*
 * Defines the texts under which events travel over the bus and joins them into `BusEvent`, the
 * type that `eventBus` demands for a name. An unlisted text is thus refused at compile time, while
 * at run time the names are plain strings that serve as map keys. `as const` matters here: without
 * it the values would widen to `string` and the union would accept any text.
 */
import type { ValueOf } from '../utils/types';

/** Events that screens and controls send, under texts that dashboards know. */
export const EventName = {
  BOTTOM_TAB_PRESSED: 'bottom_tab_pressed',
  CART_BUTTON_PRESSED: 'cart_button_pressed',
  HOME_PAGE_TILE_PRESSED: 'home_page_tile_pressed',
  OFFER_IMAGE_LOADED: 'offer_image_loaded',
  QUICK_ACTION_OFFERS_LOADED: 'quick_action_offers_loaded',
  SCREEN_RENDER: 'screen_render',
  STORE_BANNER_PRESSED: 'store_banner_pressed',
} as const;

/** Events of the app itself: its start, its milestones, and one for each log level. */
export const AppEventName = {
  APP_SCRIPT_START: 'app_script_start',
  APP_INTERFACE_START: 'app_interface_start',
  DEEPLINK: 'deeplink',
  NAVIGATION_STATE_CHANGED: 'navigation_state_changed',
  QR_CODE_LOADED: 'qr_code_loaded',
  MAIN_HERO_IMAGE_LOADED: 'main_hero_image_loaded',
  MARKETING_IMAGE_LOADED: 'marketing_image_loaded',
  OFFERS_CAROUSEL_RENDER: 'offers_carousel_render',
  MENU_TILE_IMAGE_LOADED: 'menu_tile_image_loaded',
  MENU_TILE_CLICKED: 'menu_tile_clicked',
  MENU_ITEM_CALORIES_LOADED: 'menu_item_calories_loaded',
  RESTAURANT_SELECTED_ON_ORDER: 'restaurant_selected_on_order',
  RESTAURANT_SELECTED_ON_OFFERS: 'restaurant_selected_on_offers',
  STORE_LOCATOR_RENDER: 'store_locator_render',
  STORE_LOCATOR_UNMOUNT: 'store_locator_unmount',
  STORE_LOCATOR_SEARCH_SELECTED: 'store_locator_search_selected',
  STORE_LOCATOR_RESTAURANTS_SEARCHING_FINISHED: 'store_locator_restaurants_searching_finished',
  STORE_LOCATOR_LIST_RENDER: 'store_locator_list_render',
  CART_RENDER: 'cart_render',
  CART_TOTALS_LOAD_FINISHED: 'cart_totals_load_finished',
  CART_CONTINUE_LOAD_FINISHED: 'cart_continue_load_finished',
  CART_CONTENT_UPDATE: 'cart_content_update',
  LOGGER_TRACE: 'logger_trace',
  LOGGER_DEBUG: 'logger_debug',
  LOGGER_INFO: 'logger_info',
  LOGGER_WARN: 'logger_warn',
  LOGGER_ERROR: 'logger_error',
  LOGGER_FATAL: 'logger_fatal',
} as const;

/** What happens to the guest's account goes out on one channel. */
export const CapsuleChannels = { AUTH: 'authentication' } as const;

/**
 * Made of the values, not the keys: 'cart_render' and 'authentication' belong to it, 'CART_RENDER'
 * doesn't. All groups share one map on the bus, so a text used in two of them would reach the same
 * listeners.
 */
export type BusEvent =
  ValueOf<typeof EventName> | ValueOf<typeof AppEventName> | ValueOf<typeof CapsuleChannels>;
