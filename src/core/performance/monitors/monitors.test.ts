/*
 * Replays lists of events through the real event bus and the real monitors, and compares the
 * traces that come out. `trace` does the work: it removes the listeners of the run before,
 * installs a set of monitors, emits the events and returns what the replaced `perfTracker` wrote
 * down. The table covers the start-up set, the last test the one with the cart.
 */
import * as eventBus from '../../events/eventBus';
import { AppEventName, EventName } from '../../events/eventNames';
import { initializePerformanceMonitors } from '../initializePerformanceMonitors';
import { initializePerformanceMonitors as initializeMainAppMonitors } from '../mainAppMonitors';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer to outer variables whose
 * names begin with `mock`. The array is first touched when a trace starts, by which time it
 * exists.
 */
const mockTraces: string[] = [];
jest.mock('../perfTracker', () => ({
  perfTracker: {
    startTrace: (name: string) => mockTraces.push(`+ ${name}`),
    stopTrace: (name: string) => mockTraces.push(`- ${name}`),
    // Attributes follow the trace's name without a sign, as in `menu_sections_load
    // {"storeId":"7"}`.
    setAttributes: (name: string, attributes: object) =>
      mockTraces.push(`${name} ${JSON.stringify(attributes)}`),
  },
}));

/**
 * Lets the lists below use the keys of both objects; for a key in both, the value from `EventName`
 * wins.
 */
const events = { ...AppEventName, ...EventName };
type Sent = keyof typeof events | [keyof typeof events, object];

/**
 * The spy still calls the real function, and keeps each returned stop function in its results.
 */
const listening = jest.spyOn(eventBus, 'addEventListener');

/** Sends the events to freshly installed monitors and gives the traces that start and stop. */
function trace(install: () => void, sent: Sent[]) {
  // Without this, monitors from earlier cases would hear the events too and write their traces
  // again.
  for (const { value: stopListening } of listening.mock.results) stopListening();
  // Forgets the stop functions just called, so that the next run finds those of this installation
  // alone.
  listening.mockClear();
  // Emptied in place, since the mock writes to this same array. A returned list therefore holds
  // until the next call of `trace`.
  mockTraces.length = 0;
  install();
  for (const event of sent) {
    // For a bare name the one-element array leaves `payload` undefined, which `install` turns into
    // an empty object.
    const [name, payload] = typeof event === 'string' ? [event] : event;
    eventBus.emitEvent(events[name], payload);
  }
  return mockTraces;
}

/**
 * The id is one that the menu monitor follows; the same tile with the id "another" must start
 * nothing.
 */
const section = { sanityId: 'section_7413', isOnMainMenu: true };
const listRender = (renderCount: number): Sent => ['STORE_LOCATOR_LIST_RENDER', { renderCount }];

// Each row has a title, the events sent and the traces expected. In the menu row the store choice
// sets step 1, so the first tile click is too early. The main menu image gives 2, the followed
// tile 3, the section's image 4 and the tile inside it 5. The calories then return the step to 0,
// and their second event finds nothing to stop.
it.each<[string, Sent[], string[]]>([
  [
    'the scan tab, pressed twice',
    [
      ['BOTTOM_TAB_PRESSED', { route: '/scan' }],
      ['BOTTOM_TAB_PRESSED', { route: 'scan' }],
      ['SCREEN_RENDER', { route: '/home' }],
      ['SCREEN_RENDER', { route: '/scan/main' }],
      'QR_CODE_LOADED',
    ],
    [
      '+ bottom_tab_press_to_scan_screen_qr_coded_loaded',
      '+ bottom_tab_press_to_scan_screen_render',
      '+ bottom_tab_press_to_scan_screen_qr_coded_loaded',
      '+ bottom_tab_press_to_scan_screen_render',
      '- bottom_tab_press_to_scan_screen_render',
      '- bottom_tab_press_to_scan_screen_qr_coded_loaded',
    ],
  ],
  [
    'the list of stores, which counts at its second announcement, once',
    [['CART_BUTTON_PRESSED', { route: '/store-locator' }], ...[0, 2, 1, 1].map(listRender)],
    ['+ cart_button_pressed_to_location_list_render', '- cart_button_pressed_to_location_list_render'],
  ],
  [
    'a search, which any list ends',
    ['STORE_LOCATOR_SEARCH_SELECTED', listRender(4), listRender(5)],
    [
      '+ location_search_selected_to_location_list_render',
      '- location_search_selected_to_location_list_render',
    ],
  ],
  [
    'a home tile that leads to the offers',
    [['HOME_PAGE_TILE_PRESSED', { route: '/offers' }], 'OFFER_IMAGE_LOADED', 'OFFER_IMAGE_LOADED'],
    [
      '+ home_page_offers_tile_press_to_offer_image_loaded',
      '- home_page_offers_tile_press_to_offer_image_loaded',
    ],
  ],
  [
    'the start of the app, the first time only',
    ['APP_SCRIPT_START', 'APP_INTERFACE_START', 'APP_SCRIPT_START', 'APP_INTERFACE_START'],
    ['+ script_start_to_quick_action_offers_loaded', '+ interface_start', '- interface_start'],
  ],
  [
    "no store chosen from a product's page",
    [['RESTAURANT_SELECTED_ON_ORDER', { selectedStaticMenuItemId: 'latte' }]],
    [],
  ],
  [
    'the way from a store into a menu section and to a product',
    [
      ['RESTAURANT_SELECTED_ON_ORDER', { storeId: '7' }],
      ['SCREEN_RENDER', { screenId: 'menu' }],
      ['MENU_TILE_CLICKED', section],
      ['MENU_TILE_IMAGE_LOADED', { isOnMainMenu: true }],
      ['MENU_TILE_CLICKED', { ...section, sanityId: 'another' }],
      ['MENU_TILE_CLICKED', { ...section, attributes: [{ name: 'a', value: 'b' }] }],
      ['MENU_TILE_IMAGE_LOADED', { isOnMainMenu: false }],
      ['MENU_TILE_CLICKED', { ...section, isOnMainMenu: false }],
      'MENU_ITEM_CALORIES_LOADED',
      'MENU_ITEM_CALORIES_LOADED',
    ],
    [
      '+ menu_sections_load',
      'menu_sections_load {"storeId":"7"}',
      '+ location_order_pressed_to_menu_screen_render',
      '- location_order_pressed_to_menu_screen_render',
      '- menu_sections_load',
      '+ menu_section_load',
      'menu_section_load [{"name":"a","value":"b"}]',
      '- menu_section_load',
      '+ menu_item_load',
      '- menu_item_load',
    ],
  ],
  [
    'the store locator, whose first announcement comes before any search',
    [
      'STORE_LOCATOR_RENDER',
      'STORE_LOCATOR_RESTAURANTS_SEARCHING_FINISHED',
      'STORE_LOCATOR_RESTAURANTS_SEARCHING_FINISHED',
      ['RESTAURANT_SELECTED_ON_OFFERS', { isStoreChange: true }],
      'STORE_LOCATOR_UNMOUNT',
      'STORE_LOCATOR_UNMOUNT',
    ],
    [
      '+ store_locator_restaurants_searching',
      '- store_locator_restaurants_searching',
      '+ store_locator_restaurant_offers',
      '- store_locator_restaurant_offers',
    ],
  ],
  [
    'an offer store whose trace a late search leaves open',
    [
      'STORE_LOCATOR_RENDER',
      'STORE_LOCATOR_RESTAURANTS_SEARCHING_FINISHED',
      ['RESTAURANT_SELECTED_ON_OFFERS', { isStoreChange: true }],
      'STORE_LOCATOR_RESTAURANTS_SEARCHING_FINISHED',
      'STORE_LOCATOR_UNMOUNT',
    ],
    [
      '+ store_locator_restaurants_searching',
      '+ store_locator_restaurant_offers',
      '- store_locator_restaurants_searching',
    ],
  ],
])('times %s', (_, sent, expected) => {
  // Compares the whole list in order, so an extra, missing or swapped trace fails.
  expect(trace(initializePerformanceMonitors, sent)).toEqual(expected);
});

it('times the cart until its totals are in and the guest can go on', () => {
  // An empty array is truthy, so `setAttributes` is still called and the list ends with `[]`.
  const change: Sent = ['CART_CONTENT_UPDATE', { attributes: [] }];
  // The first continue event comes before the totals and stops nothing. The last one follows a
  // change without new totals, so the update trace stays open.
  const sent: Sent[] = [
    'CART_RENDER',
    'CART_CONTINUE_LOAD_FINISHED',
    'CART_TOTALS_LOAD_FINISHED',
    'CART_CONTINUE_LOAD_FINISHED',
    change,
    'CART_CONTINUE_LOAD_FINISHED',
  ];
  expect(trace(initializeMainAppMonitors, sent)).toEqual([
    '+ cart_on_mount_continue_load',
    '- cart_on_mount_continue_load',
    '+ cart_on_update_continue_load',
    'cart_on_update_continue_load []',
  ]);
});
