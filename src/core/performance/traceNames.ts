/**
 * Keeps the names of traces and of their attributes in one place, so that code refers to a key and
 * the text is written once. The prefix here is a trace name of its own and also begins three
 * longer ones, such as 'script_start_to_offers_carousel_render'. The start-up list builds another
 * name on the exported entry, so a change to this text renames five traces at once.
 */
const SCRIPT_START = 'script_start';

/**
 * A monitor may start a trace in one handler and stop it in another, with the text as the link
 * between them. Two entries must therefore not share a value, and `as const` keeps each text as
 * its own literal type.
 */
export const TraceName = {
  BOTTOM_TAB_PRESS_TO_HOME_SCREEN_RENDER: 'bottom_tab_press_to_home_screen_render',
  BOTTOM_TAB_PRESS_TO_RECENT_ITEMS_SCREEN_RENDER: 'bottom_tab_press_to_recent_items_screen_render',
  BOTTOM_TAB_PRESS_TO_MENU_SCREEN_RENDER: 'bottom_tab_press_to_menu_screen_render',
  BOTTOM_TAB_PRESS_TO_OFFERS_SCREEN_RENDER: 'bottom_tab_press_to_offers_screen_render',
  BOTTOM_TAB_PRESS_TO_REWARDS_LIST_SCREEN_RENDER: 'bottom_tab_press_to_rewards_list_screen_render',
  BOTTOM_TAB_PRESS_TO_SCAN_SCREEN_RENDER: 'bottom_tab_press_to_scan_screen_render',
  BOTTOM_TAB_PRESS_TO_IN_RESTAURANT_REDEMPTION_SCREEN_RENDER:
    'bottom_tab_press_to_in_restaurant_redemption_screen_render',
  CART_TOTALS_RENDER: 'cart_totals_render',
  SCRIPT_START,
  APP_FLOW_DOWNLOAD_START_TO_APP_FLOW_DOWNLOAD_END: 'app_flow_download_start_to_app_flow_download_end',
  SCRIPT_START_TO_FIRST_MAIN_HERO_IMAGE_VISIBLE: `${SCRIPT_START}_to_first_main_hero_image_visible`,
  SCRIPT_START_TO_FIRST_MARKETING_TILE_VISIBLE: `${SCRIPT_START}_to_first_marketing_tile_visible`,
  SCRIPT_START_TO_OFFERS_CAROUSEL_RENDER: `${SCRIPT_START}_to_offers_carousel_render`,
  INTERFACE_START: 'interface_start',
  MENU_SECTIONS_LOAD: 'menu_sections_load',
  MENU_SECTION_LOAD: 'menu_section_load',
  MENU_ITEM_LOAD: 'menu_item_load',
  STORE_LOCATOR_RESTAURANT_ORDER: 'store_locator_restaurant_order',
  STORE_LOCATOR_RESTAURANT_OFFERS: 'store_locator_restaurant_offers',
  STORE_LOCATOR_RESTAURANTS_SEARCHING: 'store_locator_restaurants_searching',
  CART_ON_MOUNT_CONTINUE_LOAD: 'cart_on_mount_continue_load',
  CART_ON_UPDATE_CONTINUE_LOAD: 'cart_on_update_continue_load',
} as const;

/** Attributes of traces and of the monitored session. */
export const AttributeName = {
  COGNITO_ID: 'cognito_id',
  ENVIRONMENT: 'environment',
  WAS_USER_LOGGED_IN: 'was_user_logged_in',
  NEW_NAVIGATION_ENABLED: 'new_navigation_enabled',
  CART_UPDATE_SOURCE: 'cart_update_source',
  MENU_SERVICE_DATA_ENABLED: 'menu_service_data_enabled',
  RESTAURANT_ID: 'restaurant_id',
  UPDATE_ID: 'update_id',
} as const;
