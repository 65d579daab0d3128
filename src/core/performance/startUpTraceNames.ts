/*
 * Lists the trace names used by the start-up monitors. Two build on the main list: the scan render
 * name is taken over unchanged, and the quick action name becomes
 * 'script_start_to_quick_action_offers_loaded'.
 */
import { TraceName as MainTraceName } from './traceNames';

/**
 * Exported under the same name as the main list, so the import path decides which one a monitor
 * gets.
 */
export const TraceName = {
  // Dashboards know it with this spelling.
  BOTTOM_TAB_PRESS_TO_SCAN_SCREEN_QR_CODED_LOADED: 'bottom_tab_press_to_scan_screen_qr_coded_loaded',
  BOTTOM_TAB_PRESS_TO_SCAN_SCREEN_RENDER: MainTraceName.BOTTOM_TAB_PRESS_TO_SCAN_SCREEN_RENDER,
  CART_BUTTON_PRESSED_TO_LOCATION_LIST_RENDER: 'cart_button_pressed_to_location_list_render',
  HOME_PAGE_OFFERS_TILE_PRESS_TO_OFFER_IMAGE_LOADED: 'home_page_offers_tile_press_to_offer_image_loaded',
  HOME_PAGE_TILE_PRESSED_TO_LOCATION_LIST_RENDER: 'home_page_tile_pressed_to_location_list_render',
  SCRIPT_START_TO_QUICK_ACTION_OFFERS_LOADED: `${MainTraceName.SCRIPT_START}_to_quick_action_offers_loaded`,
  LOCATION_ORDER_PRESSED_TO_MENU_SCREEN_RENDER: 'location_order_pressed_to_menu_screen_render',
  LOCATION_SEARCH_SELECTED_TO_LOCATION_LIST_RENDER: 'location_search_selected_to_location_list_render',
  STORE_BANNER_PRESSED_TO_LOCATION_LIST_RENDER: 'store_banner_pressed_to_location_list_render',
} as const;
