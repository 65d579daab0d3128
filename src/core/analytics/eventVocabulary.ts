// The analytics service stores these texts and codes, and its reports ask for them: they stay.

export const EventTypes = { Navigation: 1, Search: 2, UserContent: 3, UserPreference: 4, Other: 8 } as const;
/**
 * The type shares its name with the object, so one import serves both: `EventTypes.Search` is the
 * value 2, and `EventTypes` as a type is the union 1, 2, 3, 4 or 8. Another number, such as 5,
 * does not fit.
 */
export type EventTypes = (typeof EventTypes)[keyof typeof EventTypes];

/**
 * These codes overlap with those of `EventTypes`: 1 is `AddToCart` here and `Navigation` there. As
 * both are plain numbers, the compiler cannot catch a mix-up where the code exists in both. The
 * cart test spells out 1 and 2 as numbers, so changing either code fails there.
 */
export const ProductActionTypes = {
  AddToCart: 1,
  RemoveFromCart: 2,
  Checkout: 3,
  CheckoutOption: 4,
  Click: 5,
  ViewDetail: 6,
  Purchase: 7,
  Refund: 8,
  AddToWishlist: 9,
  RemoveFromWishlist: 10,
} as const;
/**
 * The union of the codes, drawn from the object, so a new action widens it without an edit here.
 */
export type ProductActionTypes = (typeof ProductActionTypes)[keyof typeof ProductActionTypes];

/**
 * With `as const` the value keeps the literal type 'tab'; without it the type below would widen to
 * any text.
 */
export const ElementType = { TAB: 'tab' } as const;
export type ElementType = (typeof ElementType)[keyof typeof ElementType];

/**
 * Code refers to the keys, so a key can be renamed together with its uses. A changed text would
 * split one component into two in reports that ask for the old one.
 */
export const ClickEventComponentNames = {
  ADAPTABLE_MENU_CARD: 'Adaptable Menu Card',
  BUTTON: 'Button',
  PRODUCT_SECTION_TABS: 'Product Section Tabs',
  PRODUCT_SELECTION_MODIFICATION: 'Product Selection Modification',
} as const;
/**
 * Accepts the texts, not the keys: 'Button' fits, 'BUTTON' does not.
 */
export type ClickEventComponentNames =
  (typeof ClickEventComponentNames)[keyof typeof ClickEventComponentNames];

export const SignInPhases = { START: 'Start', COMPLETE: 'Complete' } as const;
/**
 * Derived from the values, so it is exactly 'Start' or 'Complete'.
 */
export type SignInPhases = (typeof SignInPhases)[keyof typeof SignInPhases];

/** Events with more attributes than this go out in several pieces. */
export const LOG_EVENT_CUSTOM_ATTRIBUTES_MAX_COUNT = 100;

/**
 * A key is not always its text in capitals: `STORE_DELIVERY_INVALID_HOO` stands for 'Store
 * Delivery Invalid Hours', so look for the text when matching a report. The facade's automatic
 * sign-in sends `SIGN_IN` with an `Automatic` attribute, not `AUTO_SIGN_IN`. The list does not
 * hold all names that go out: the sign-in test expects 'Sign Up Flow Successful', which has no
 * entry here.
 */
export const CustomEventNames = {
  ACTION_SHEET_VIEW: 'Action Sheet View',
  ADD_FAVORITE_TO_CART: 'Add Favorite To Cart',
  ADD_RECENT_ITEM_TO_CART: 'Add Recent Item To Cart',
  APP_ERROR: 'App Error',
  APP_ERROR_RELOAD: 'App Error Reload',
  APP_REVIEW_POP_UP: 'App Review Pop Up',
  APP_TRACKING_REQUEST_PERMISSION: 'App Tracking Request Permission',
  AUTO_SIGN_IN: 'Auto Sign In',
  BUTTON_CLICK: 'Button Click',
  BUTTON_CLICK_ACCOUNT_DELETE_ONE_TRUST: 'Button Click Account Delete One Trust',
  BUTTON_CLICK_APPFLOW_TRY_AGAIN: 'Button Click Appflow Try Again',
  BUTTON_CLICK_CHANGE_DELIVERY_ADDRESS: 'Button Click Change Delivery Address',
  BUTTON_CLICK_NO_DELIVERY_OFFER_FIND_RESTAURANTS: 'Button Click No Delivery Offer Find Restaurants',
  BUTTON_CLICK_NO_DELIVERY_OFFER_SHOW_DEALS: 'Button Click No Delivery Offer Show Deals',
  BUTTON_CLICK_OTHER_LOCATION: 'Button Click Other Location',
  BUTTON_CLICK_PLACE_ORDER: 'Button Click Place Order',
  BUTTON_CLICK_REGISTER_PHYSICAL_CARD: 'Button Click Register Physical Card',
  BUTTON_CLICK_SIGN_IN: 'Button Click Sign In',
  BUTTON_CLICK_SIGN_OUT: 'Button Click Sign Out',
  BUTTON_CLICK_STATIC_PAGES: 'Button Click Static Pages',
  BUTTON_CLICK_STORE_LOCATOR_TAB: 'Button Click Store Locator Tab',
  BUTTON_CLICK_STORE_LOCATOR_VIEW: 'Button Click Store Locator View',
  BUTTON_CLICK_STORE_SELECTED: 'Button Click Store Selected',
  CHALLENGE_COMPLETE: 'Challenge Complete',
  CHECKOUT_DELIVERY_MINIMUM_NOT_REACHED: 'Checkout Delivery Minimum Not Reached',
  CHECKOUT_LIMIT_REACHED: 'Checkout Limit Reached',
  CLICK_EVENT: 'Click Event',
  DELETE_PAYMENT_METHOD: 'Delete Payment Method',
  ELEMENT_CLICKED: 'Element Clicked',
  FIRST_DELIVERY_QUOTE: 'First Delivery Quote',
  GIFT_CARD_BALANCE_TRANSFER: 'Gift Card Balance Transfer',
  LOAD_MORE: 'Load More',
  LOCALE_SELECTOR_MODAL_SHOWN: 'Locale Selector Modal Shown',
  LOYALTY_CARD_DEACTIVATED: 'Loyalty Card Deactivated',
  MANUAL_LOCATION_SEARCH: 'Manual Location Search',
  MARKETING_TILE_CLICK: 'Marketing Tile Click',
  MENU_CARD_DISPLAYED: 'Menu Card Displayed',
  MODAL_APPEARANCE: 'Modal Appearance',
  NETWORK_ERROR: 'Network Error',
  OFFER_ADDED: 'Offer Added',
  OFFER_REDEMPTION_CANCELLED: 'Offer Redemption Cancelled',
  OFFER_REDEMPTION_CONFIRMED: 'Offer Redemption Confirmed',
  OFFER_SELECTED_MOBILE: 'Offer Selected Mobile',
  OFFER_SELECTED_RESTAURANT: 'Offer Selected Restaurant',
  ORDER_HERE_STORE_CONFIRMATION_FLOW: 'Order Here Store Confirmation Flow',
  PAGE_NOT_FOUND: 'Page Not Found',
  PUSH_NOTIFICATIONS_RESPONSE: 'Push Notifications Response',
  REFUND_ELIGIBILITY_CHECK: 'Refund Eligibility Check',
  RESTAURANTS_FOUND: 'Restaurants Found',
  REWARD_TIER_CHANGED: 'Reward Tier Changed',
  LTLD_BUTTON_CLICK_DONE_WITH_GAMEPLAY: 'LTLD Button Click Done With Gameplay',
  LTLD_BUTTON_CLICK_ROLL_NOW_LANDING_PAGE_ENTER_GAMEPLAY:
    'LTLD Button Click Roll Now Landing Page Enter Gameplay',
  LTLD_BUTTON_CLICK_SKILLS_CHECK_FAILED: 'LTLD Button Click Skills Check Failed',
  LTLD_BUTTON_CLICK_SKILLS_CHECK_PASSED: 'LTLD Button Click Skills Check Passed',
  LTLD_HEADER_TAB_CLICKED: 'LTLD Header Tab Clicked',
  LTLD_LANDING_PAGE: 'LTLD Landing Page',
  LTLD_PRIZE_URL_CLICKED: 'LTLD Prize Url Clicked',
  SAVE_NEW_PAYMENT_METHOD: 'Save New Payment Method',
  SELECT_DELIVERY_SAVED_ADDRESS: 'Select Delivery Saved Address',
  SELECT_TIMED_FIRE_OPTION: 'Select Timed Fire Option',
  STORE_DELIVERY_INVALID_HOO: 'Store Delivery Invalid Hours',
  SUPPORT_FORM_SUBMIT: 'Support Form Submit',
  SWAP_OFFER_USED: 'Swap Offer Used',
  UPDATE_USER_ATTRIBUTES: 'Update User Attributes',

  // Sent by the facade's own calls.
  OFFER_ACTIVATED: 'Offer Activated',
  SERVICE_MODE_SELECTED: 'Service Mode Selected',
  SIGN_IN: 'Sign In',
  SIGN_OUT: 'Sign Out',
  SIGN_UP: 'Sign Up',
  UPSELL_ADDED: 'Upsell Added',
  UPSELL_DISPLAYED: 'Upsell Displayed',
  UPSELL_REMOVED: 'Upsell Removed',
} as const;
/**
 * The union of the texts above, so 'Sign In' fits and 'SIGN_IN' does not. Adding an entry to the
 * object is enough to extend it.
 */
export type CustomEventNames = (typeof CustomEventNames)[keyof typeof CustomEventNames];

/** The event of the screen that blocks the app while an update loads. */
export const APPFLOW_DISPLAYED_BLOCKING_UI = 'Displayed Update UI';
