/*
 * Builds one table that gives each flag key a short feature text and, in most cases, a value.
 * Small helpers make the entries for three separate tables: the app's own flags, the routing flags
 * and the money mini-app's. The last statement spreads them into one, and where two tables share a
 * key the later one wins: money first, then the app's, then routing. The flag page looks up its
 * labels here by key and shows the bare key if there is none. All values, times included, are
 * worked out once, when the module loads, and not at each request.
 */
import type { FlagValue } from '../../src/core/flags/flagValues.ts';
import {
  defaultItemNutritionInfoToHide,
  defaultMyAccountFieldsVariation,
  defaultPaymentFieldVariation,
  defaultPrepaidPaymentMethodsVariation,
  defaultSignUpFieldsVariation,
  defaultStoreCardButtonOptionsOrder,
  defaultSupportedCardTypes,
  EnablePremiumComboSlotsVariations,
} from '../../src/core/flags/flagVariations.ts';
import { LaunchDarklyFlag } from '../../src/core/flags/launchDarklyFlag.ts';
import { LaunchDarklyBool } from '../../src/vq-fs-app/flags/launchDarklyBool.ts';
import { DAY_MS } from '../world/time/durations.ts';

/**
 * The type parameter ties an entry to the kind of value that its flag may carry, and the default
 * `unknown` lets entries of different kinds sit together in the exported table. `false` and 0 are
 * values like any other: DISCOUNTED_DELIVERY_THRESHOLD_CENTS is set to 0 and
 * ENABLE_FUTURE_ORDERING to false, and both are meant to reach the app. Code that looks for a
 * missing value must therefore compare with undefined or look for the property, since a plain
 * truth test would take these two for flags without a value.
 */
export interface DefaultFlag<Value = unknown> {
  /** What the flag turns on or sets, in a word. */
  feature: string;
  /** Without a value the service doesn't mention the flag, and the app falls back to its own default. */
  value?: Value;
}

/**
 * Makes the entry of a switch that is on: `on('delivery')` gives `{ feature: 'delivery', value:
 * true }`. TypeScript widens the literal, so the result has a `boolean` value, and the typed table
 * below accepts it only for a flag whose value type has room for a boolean. A flag that takes a
 * number or a word needs `set` instead. The flag page draws its On/Off button for boolean values
 * alone, so flags made here and by `off` can be switched there, while numbers, words and objects
 * are only shown.
 */
const on = (feature: string) => ({ feature, value: true });
/**
 * Gives an explicit `false`, which is not the same as `unset`: the app is told no and isn't left
 * to its own default. The feature text says what happens when the flag is on, so a flag worded as
 * a negative has to be read twice. ENABLE_HIDE_TAX_LINE is off with the text 'totals without a tax
 * line', which means that the tax line stays. In the same way the gateway flags are off, so the
 * main API goes on answering those requests.
 */
const off = (feature: string) => ({ feature, value: false });
/**
 * Takes the value first and the text second, so the two are easy to swap when both are strings, as
 * in `set('All', 'how one-time codes arrive')`. Value is inferred at each call and then checked
 * against the type that the table asks of that flag. The value is not copied: the entry holds the
 * very object passed in. For the defaults imported from flagVariations that is the object the
 * import refers to, so changing a flag's value in place would change it there too. Replace a value
 * as a whole instead.
 */
const set = <Value>(value: Value, feature: string) => ({ feature, value });
/**
 * Keeps a flag in the table, with its text, but gives it no value. The table demands an entry for
 * each flag, so leaving the line out would not compile; this is the way to say nothing about one.
 * `never` fits every other type, which lets the result stand for a flag of any kind, and it also
 * stops anybody from adding a value to such an entry. Used for the prize that a tester wins and
 * for the other home page, where a made-up value would choose something nobody asked for.
 */
const unset = (feature: string): DefaultFlag<never> => ({ feature });

/**
 * Gives a moment as an ISO string in UTC, counted from the time of the call; a negative number
 * goes back. Called at noon UTC on the 1st of a month, `daysFromNow(14)` is noon UTC on the 15th
 * and `daysFromNow(-7)` is noon a week earlier. The calls stand in the table below, so they run
 * while the module loads: the campaign began seven days before the process started and ends
 * fourteen days after it, however long the process runs. A restart moves both ends along.
 */
const daysFromNow = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString();

/**
 * Despite the name this is no time of day: it gives whole Unix seconds, moved by the number of
 * days. Date.now() counts milliseconds, hence the division by 1000, and rounding removes the
 * fraction that would be left. If the clock reads 1,000,000,600 ms, zero days give 1,000,001 and
 * fourteen days give 1,209,600 more, which is 2,209,601. The earning period needs this form where
 * the countdown takes an ISO string, so keep its days, -7 and 14, in step with the days passed to
 * daysFromNow.
 */
const secondsOfDay = (days: number) => Math.round((Date.now() + days * DAY_MS) / 1000);

/**
 * Two tiers, keyed by cart amount. They differ in one field: smallCartFee is 200 under key 0 and 0
 * under key 1000, while the fee of 399, the discount of 0 and the service fee of 10 per cent are
 * the same in both. So a change of the ordinary fee has to be made twice. The object is shared by
 * TIERED_DELIVERY_FEES and TIERED_CATERING_DELIVERY_FEES, and an edit here reaches delivery and
 * catering alike; give one of them its own object if they are to differ. In JSON the number keys
 * become the strings "0" and "1000".
 */
const deliveryFees = {
  0: { app: { fee: 399, discount: 0, serviceFeePercent: 10, smallCartFee: 200 } },
  1000: { app: { fee: 399, discount: 0, serviceFeePercent: 10, smallCartFee: 0 } },
};

/**
 * The mapped type asks for one entry per member of LaunchDarklyFlag, each with a value of that
 * flag's own type. A member added there stops this from compiling until it has a line here, and a
 * value of the wrong kind is refused on its own line. Lists that the app wants as numbered objects
 * are keyed from 0: the store locator's tabs are written out so, and for the store card buttons
 * Object.fromEntries turns the pairs of entries() into the same shape, an array ['a', 'b']
 * becoming { 0: 'a', 1: 'b' }.
 */
const flags: { [Flag in LaunchDarklyFlag]: DefaultFlag<FlagValue<Flag>> } = {
  // Ordering
  [LaunchDarklyFlag.ENABLE_ORDERING]: on('ordering ahead'),
  [LaunchDarklyFlag.ENABLE_FUTURE_ORDERING]: off('a later pickup time'),
  [LaunchDarklyFlag.ENABLE_REORDER]: on('order again'),
  [LaunchDarklyFlag.ENABLE_EDIT_CART]: on('changing a cart line'),
  [LaunchDarklyFlag.ENABLE_OFFERS_EDIT_CART]: on('changing a cart line with an offer'),
  [LaunchDarklyFlag.ENABLE_MOVE_SIGNUP_AFTER_CART]: on('cart before sign-up'),
  [LaunchDarklyFlag.ENABLE_SIGNUP_CART_BUTTON_TEXT]: on('"sign up to continue" in the cart'),
  [LaunchDarklyFlag.RESET_CART_TIMEOUT_HRS]: set(24, 'hours until a cart empties'),
  [LaunchDarklyFlag.CART_VERSION]: set(1, 'raising it empties the carts built before'),
  [LaunchDarklyFlag.CHECKOUT_CATERING_PRICE_LIMIT]: set(100_000, 'largest catering order'),
  [LaunchDarklyFlag.CHECKOUT_CATERING_PRICE_MINIMUM]: set(2500, 'smallest catering order'),
  [LaunchDarklyFlag.CHECKOUT_DELIVERY_PRICE_MINIMUM]: set(0, 'smallest delivery order'),
  [LaunchDarklyFlag.CHECKOUT_PRICE_LIMIT]: set(20_000, 'largest order'),
  [LaunchDarklyFlag.ENABLE_FOODWARE_ITEMS]: on('cutlery and napkins on request'),
  [LaunchDarklyFlag.ENABLE_CLOSING_TIME_DIALOG]: on('warning before closing time'),
  [LaunchDarklyFlag.ENABLE_CLEAR_STORE_AFTER_ORDER]: off('forgetting the store after an order'),
  [LaunchDarklyFlag.ENABLE_ORDER_NUMBER_GENERATION]: on('readable order numbers'),
  [LaunchDarklyFlag.SHOW_ORDERING_ISSUE]: on('help with an order'),
  [LaunchDarklyFlag.CURBSIDE_VEHICLE_DESCRIPTION_MAX_LENGTH]: set(60, 'letters of a vehicle description'),
  [LaunchDarklyFlag.ENABLE_HIDE_TAX_LINE]: off('totals without a tax line'),
  [LaunchDarklyFlag.HIDE_TIP_AMOUNT_CHECKOUT]: off('checkout without tips'),
  [LaunchDarklyFlag.TIP_PERCENT_THRESHOLD_CENTS]: set(1000, 'cart amount from which tips are percentages'),
  [LaunchDarklyFlag.ENABLE_VQ_ROUND_UP]: on('rounding up for charity'),

  // When the kitchen starts
  [LaunchDarklyFlag.ENABLE_ORDER_TIMED_FIRE]: on('cooking on time'),
  [LaunchDarklyFlag.ENABLE_ORDER_TIMED_FIRE_NCR]: on('cooking on time, by till maker'),
  [LaunchDarklyFlag.ENABLE_ORDER_TIMED_FIRE_QST]: on('cooking on time, by till maker'),
  [LaunchDarklyFlag.ENABLE_ORDER_TIMED_FIRE_RPOS]: on('cooking on time, by till maker'),
  [LaunchDarklyFlag.ENABLE_ORDER_TIMED_FIRE_SICOM]: on('cooking on time, by till maker'),
  [LaunchDarklyFlag.ENABLE_ORDER_TIMED_FIRE_VENTRIX]: on('cooking on time, by till maker'),
  [LaunchDarklyFlag.ENABLE_DRIVE_THRU_TIMED_FIRE]: on('cooking on time, drive-thru'),
  [LaunchDarklyFlag.ENABLE_DELIVERY_ORDER_TIMED_FIRE]: on('cooking on time, delivery'),
  [LaunchDarklyFlag.FIRE_ORDER_AHEAD]: set(0, 'seconds added to the wait'),

  // Delivery and catering
  [LaunchDarklyFlag.ENABLE_DELIVERY]: on('delivery'),
  [LaunchDarklyFlag.ENABLE_DELIVERY_ONLY]: off('nothing but delivery'),
  [LaunchDarklyFlag.ENABLE_DELIVERY_CANCELLATION_POLICY]: on('cancellation policy'),
  [LaunchDarklyFlag.ENABLE_DELIVERY_CHECKOUT_OUTSIDE_OPENING_HOURS]: off('delivery from a closed store'),
  [LaunchDarklyFlag.ENABLE_DELIVERY_SEARCH_ON_SERVER]: off('the main API picks the store that delivers'),
  [LaunchDarklyFlag.DELIVERY_RADIUS_MILES]: set(5, 'miles that a courier goes'),
  [LaunchDarklyFlag.ENABLE_DELIVERY_WATCH_DRIVER_LOCATION]: on('the courier on the map'),
  [LaunchDarklyFlag.ENABLE_USER_SAVED_DELIVERY_ADDRESS_PHONE]: on('phone number of a saved address'),
  [LaunchDarklyFlag.DISCOUNTED_DELIVERY_THRESHOLD_CENTS]: set(0, 'cart amount for free delivery'),
  [LaunchDarklyFlag.TIERED_DELIVERY_FEES]: set(deliveryFees, 'delivery fees by cart amount'),
  [LaunchDarklyFlag.TIERED_CATERING_DELIVERY_FEES]: set(deliveryFees, 'catering fees by cart amount'),
  [LaunchDarklyFlag.ENABLE_CATERING]: on('catering'),
  [LaunchDarklyFlag.ENABLE_CATERING_DELIVERY]: on('catering delivery'),

  // Stores
  [LaunchDarklyFlag.ENABLE_STORE_SELECTION_2_0]: on('the newer store selection'),
  [LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL]: on('confirming the store at checkout'),
  [LaunchDarklyFlag.ENABLE_FAVORITE_STORES]: on('favourite stores'),
  [LaunchDarklyFlag.ENABLE_ALPHA_BETA_STORE_ORDERING]: off('orders at trial stores'),
  [LaunchDarklyFlag.ENABLE_NEW_SERVICE_MODE_FLOW]: on('the newer choice of pickup mode'),
  [LaunchDarklyFlag.ENABLE_TOP_SERVICE_MODE]: on('pickup mode at the top'),
  [LaunchDarklyFlag.ENABLE_SERVICE_MODE_CART_SELECTION]: off('pickup mode chosen in the cart'),
  [LaunchDarklyFlag.DEFAULT_SERVICE_MODE_IN_STORE]: set('TAKEOUT', 'pickup mode to begin with'),
  [LaunchDarklyFlag.ORDER_LOCATOR_TABS]: set(
    { 0: 'nearby', 1: 'recent', 2: 'favorite' },
    'tabs of the store locator',
  ),
  [LaunchDarklyFlag.STORE_CARD_BUTTON_OPTIONS]: set(
    Object.fromEntries(defaultStoreCardButtonOptionsOrder.entries()),
    'buttons of a store card',
  ),
  [LaunchDarklyFlag.RADIUS_FOR_STORE_LOCATOR]: set(8000, 'search radius in metres'),
  [LaunchDarklyFlag.ENABLE_STREET_NUMBER_AFTER_STREET_NAME]: off('street name before the number'),

  // Menu and products
  [LaunchDarklyFlag.ENABLE_STATIC_MENU]: on('browsing without a store'),
  [LaunchDarklyFlag.ENABLE_MENU_SERVICE_PLUS]: on('prices from the menu service'),
  [LaunchDarklyFlag.ENABLE_MENU_DAY_PART_VIA_CONNECTOR]: off('menu hours from the tills'),
  [LaunchDarklyFlag.ENABLE_NEW_MENU_CUSTOMIZATION_DESIGN]: on('the newer product page'),
  [LaunchDarklyFlag.ENABLE_SHOW_PICKER_ASPECTS_IN_STATIC_MENU]: on('sizes while browsing without a store'),
  [LaunchDarklyFlag.ENABLE_PREMIUM_COMBO_SLOTS]: set(
    EnablePremiumComboSlotsVariations.COMPOSITE,
    'surcharges in combos',
  ),
  [LaunchDarklyFlag.ENABLE_PRICE_AND_CALORIES_IN_MENU]: on('price and calories on menu tiles'),
  [LaunchDarklyFlag.ENABLE_PRODUCT_IMAGE_DISCLAIMER]: on('note under product pictures'),
  [LaunchDarklyFlag.ENABLE_TABBED_MENU_BAR]: on('menu tabs'),
  [LaunchDarklyFlag.ENABLE_TABBED_MENU_BAR_FAVORITES]: on('menu tab of favourites'),
  [LaunchDarklyFlag.ENABLE_TABBED_MENU_BAR_RECENTS]: on('menu tab of recent orders'),
  [LaunchDarklyFlag.ENABLE_FAVORITES]: on('favourite products'),
  [LaunchDarklyFlag.ENABLE_FAVORITES_DISPLAY_CALORIES]: on('calories of favourites'),
  [LaunchDarklyFlag.ENABLE_RECENTLY_ORDERED_ITEMS]: on('recent products'),
  [LaunchDarklyFlag.ENABLE_RECENT_ITEMS_ADD_TO_CART]: on('recent products straight into the cart'),
  [LaunchDarklyFlag.ENABLE_RECENT_ITEMS_IN_MENU]: on('recent products in the menu'),
  [LaunchDarklyFlag.ENABLE_RECENT_ITEMS_WITH_MODIFIERS]: on('recent products with their extras'),
  [LaunchDarklyFlag.ENABLE_HOME_PAGE_RECENT_ITEMS]: on('recent products on the home page'),

  // Suggestions
  [LaunchDarklyFlag.ENABLE_CHECKOUT_UPSELL_ITEMS_2]: on('suggestions in the cart'),
  [LaunchDarklyFlag.ENABLE_MENU_UPSELL_ITEMS]: on('suggestions on product pages'),
  [LaunchDarklyFlag.CHEF_RECOMMENDATION_ENGINE_2]: set('sanity', 'source of suggestions'),
  [LaunchDarklyFlag.CHEF_CART_UPSELL_ITEM_COUNT]: set(2, 'number of suggestions'),
  [LaunchDarklyFlag.DEPRECATE_CHEF]: off('suggestions without the older engine'),

  // Nutrition
  [LaunchDarklyFlag.ENABLE_CALORIES_CALCULATOR]: on('calories as chosen'),
  [LaunchDarklyFlag.ENABLE_CALORIES_FOR_OPTIONS_AND_MODIFIERS]: on('calories of extras'),
  [LaunchDarklyFlag.ENABLE_FORMATTED_CALORIES_FOR_DEFAULT]: on('calories of the usual size'),
  [LaunchDarklyFlag.ENABLE_FEATURE_NUTRITION_INTEGRATION]: on('nutrition as the menu editors lay it out'),
  [LaunchDarklyFlag.DISPLAY_NUTRITION_WITH_MODIFIERS_FROM_SANITY]: off(
    'nutrition with extras from the editors',
  ),
  [LaunchDarklyFlag.ENABLE_NUTRITION_DECIMALS]: on('nutrition with decimals'),
  [LaunchDarklyFlag.ENABLE_NUTRITION_EXPLORER_ALLERGENS]: on('allergens in the nutrition explorer'),
  [LaunchDarklyFlag.ENABLE_STATIC_MENU_ALLERGENS]: on('allergens on product pages'),
  [LaunchDarklyFlag.ENABLE_ALLERGENS_DISCLAIMER]: on('note about allergens'),
  [LaunchDarklyFlag.ENABLE_EU_NUTRITION_DISPLAY]: off('kilojoules and values per 100 g'),
  [LaunchDarklyFlag.HIDE_UI_CALORIES]: off('menu without calories'),
  [LaunchDarklyFlag.HIDE_ITEMS_FROM_NUTRITION_INFO]: set(
    defaultItemNutritionInfoToHide,
    'nutrients left out',
  ),

  // Payment
  [LaunchDarklyFlag.ENABLE_NEW_PAYMENTS_FRONTEND]: off('the newer payment screens'),
  [LaunchDarklyFlag.ENABLE_APPLE_PAY]: on('Apple Pay'),
  [LaunchDarklyFlag.ENABLE_GOOGLE_PAY]: on('Google Pay'),
  [LaunchDarklyFlag.ENABLE_CASH_PAYMENT]: on('cash'),
  [LaunchDarklyFlag.ENABLE_GIFT_CARD]: on('gift cards'),
  [LaunchDarklyFlag.ENABLE_PREPAID_PAYMENT_METHODS]: set(
    defaultPrepaidPaymentMethodsVariation,
    'ways to top up a card',
  ),
  [LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY]: on('paying at the till from the app'),
  [LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY_APPLE_PAY]: on('paying at the till with Apple Pay'),
  [LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY_GOOGLE_PAY]: on('paying at the till with Google Pay'),
  [LaunchDarklyFlag.ENABLE_UNVERIFIED_SAVED_PAYMENTS]: on('saved cards before the e-mail is verified'),
  [LaunchDarklyFlag.ENABLE_DOUBLE_VAULTING_FROM_PAYMENT_METHODS]: off('cards kept in both vaults'),
  [LaunchDarklyFlag.ENABLE_DIGITAL_WALLET_MIGRATION]: off("the phone wallets' new merchant ids"),
  [LaunchDarklyFlag.SEND_POSTAL_CODE_ONLY_FOR_FIRST_DATA_PAYMENT]: off('cards checked by postal code alone'),
  [LaunchDarklyFlag.PAYMENT_FIELD_VARIATIONS]: set(defaultPaymentFieldVariation, 'fields of the card form'),
  [LaunchDarklyFlag.SUPPORTED_CARD_BRANDS_VARIATIONS]: set([...defaultSupportedCardTypes], 'card brands'),
  [LaunchDarklyFlag.AUTO_FILL_TEST_CARD]: off('card form filled with the test card'),
  [LaunchDarklyFlag.ENABLE_FORTER_FRAUD]: on('fraud check'),

  // Loyalty, offers and scanning
  [LaunchDarklyFlag.ENABLE_LOYALTY]: on('points and rewards'),
  [LaunchDarklyFlag.ENABLE_LOYALTY_STANDARD_OFFERS]: on('loyalty offers'),
  [LaunchDarklyFlag.ENABLE_LOYALTY_OFFERS_V2_FE]: on('the newer loyalty offers'),
  [LaunchDarklyFlag.ENABLE_OFFERS]: on('offers'),
  [LaunchDarklyFlag.ENABLE_OFFERS_REFRESH]: on('refreshing offers'),
  [LaunchDarklyFlag.ENABLE_PERSONALIZED_OFFERS_TEMPLATE]: on('personal offers'),
  [LaunchDarklyFlag.ENABLE_MORE_INFO_OPTIONAL_OFFER_DISCLAIMER]: on('small print of an offer'),
  [LaunchDarklyFlag.ENABLE_CLAIM_LOYALTY_POINTS]: on('claiming missed points'),
  [LaunchDarklyFlag.ENABLE_VQ_SCAN_AND_PAY]: on('paying with the scan code'),
  [LaunchDarklyFlag.ENABLE_MY_CODE_NEW_UI]: on('the newer scan code page'),
  [LaunchDarklyFlag.ENABLE_VQ_LOYALTY_BARCODE_COPY_TO_CLIPBOARD]: off(
    'the text of the scan code, for testers',
  ),
  [LaunchDarklyFlag.ENABLE_STATIC_IN_STORE_IDENTIFICATION]: off('a scan code that stays the same'),
  [LaunchDarklyFlag.ENABLE_ADD_APPLE_WALLET_BUTTON]: on('card in the Apple Wallet'),
  [LaunchDarklyFlag.ORVO_COMMUNITY_CARD_ORDER]: off('community card'),

  // Prize campaign
  [LaunchDarklyFlag.ENABLE_LTLD]: on('the prize campaign'),
  [LaunchDarklyFlag.ENABLE_LLTW_COUNTDOWN]: set(
    { isTurnedOn: true, endDate: daysFromNow(14) },
    'countdown to its end',
  ),
  [LaunchDarklyFlag.LLTW_ROUND_START_TIMESTAMP]: set(daysFromNow(-7), 'start of its round'),
  [LaunchDarklyFlag.LLTW_EARNING_PERIOD]: set(
    { epochTimeStampStart: secondsOfDay(-7), epochTimeStampEnd: secondsOfDay(14) },
    'when orders earn rolls',
  ),
  [LaunchDarklyFlag.ENABLE_TEST_LLTW_SPECIFIC_PRIZE]: unset('the prize that a tester wins'),

  // Home page and what it leads to
  [LaunchDarklyFlag.ENABLE_FEATURE_HOME_PAGE]: on('home page from the editors'),
  [LaunchDarklyFlag.AB_TESTING_HOME_PAGE]: unset('another home page'),
  [LaunchDarklyFlag.ENABLE_FS]: on('financial services'),
  [LaunchDarklyFlag.KELMS_WORD_CHALLENGE_ENABLED]: on('word game'),
  [LaunchDarklyFlag.ENABLE_VQ_HOCKEY_CHALLENGE]: on('hockey game'),
  [LaunchDarklyFlag.ENABLE_KELM_SHOP]: on('web shop'),
  [LaunchDarklyFlag.ENABLE_KELMS_GIFT_CARD]: on('giving gift cards'),
  [LaunchDarklyFlag.ENABLE_KELMS_IT_FORWARD]: on('a coffee for somebody else'),
  [LaunchDarklyFlag.JOIN_OUR_TEAM_TILE_ENABLED]: on('jobs'),
  [LaunchDarklyFlag.ENABLE_WEATHER]: on('weather'),
  [LaunchDarklyFlag.WEATHER_DEFAULT_LOCATION]: set(
    {
      CA: { city: 'Toronto', region: 'ON', lat: 43.6532, long: -79.3832 },
      US: { city: 'Buffalo', region: 'NY', lat: 42.8864, long: -78.8784 },
    },
    'weather without a known place',
  ),

  // Account and support
  [LaunchDarklyFlag.ENABLE_ONE_TIME_PASSWORD]: set('All', 'how one-time codes arrive'),
  [LaunchDarklyFlag.ENABLE_COGNITO_SIGNUP_IN_BE]: on("sign-up by the chain's servers"),
  [LaunchDarklyFlag.ENABLE_AUTO_SIGN_IN_ON_SIGN_UP]: on('signed in after sign-up'),
  [LaunchDarklyFlag.SIGN_UP_FIELDS_VARIATIONS]: set(
    defaultSignUpFieldsVariation,
    'fields of the sign-up form',
  ),
  [LaunchDarklyFlag.ENABLE_CUSTOM_BIRTHDAY_INPUT]: on('a birthday in three fields'),
  [LaunchDarklyFlag.ENABLE_INVALID_EMAIL_DIALOG]: on('telling that an e-mail address is refused'),
  [LaunchDarklyFlag.ENABLE_SIGNUP_COMMUNICATIONS_PRESELECTION]: off('offers by e-mail chosen from the start'),
  [LaunchDarklyFlag.MY_ACCOUNT_FIELDS_VARIATIONS]: set(
    defaultMyAccountFieldsVariation,
    'fields of the account form',
  ),
  [LaunchDarklyFlag.ENABLE_CUSTOMER_CAN_EDIT_OWN_PHONE_NUMBER]: on('changing the phone number'),
  [LaunchDarklyFlag.ENABLE_NUMERIC_PHONE_VALIDATION]: off('phone numbers checked by digits alone'),
  [LaunchDarklyFlag.ENABLE_ACCOUNT_DELETE_ONE_TRUST]: on('deleting the account'),
  [LaunchDarklyFlag.ENABLE_ACCOUNT_DELETE_ONE_TRUST_STATIC_PAGE]: on('a page about deleting the account'),
  [LaunchDarklyFlag.ENABLE_GUEST_AND_MULTI_STEP_SUPPORT_PAGE]: on('support by topic'),
  [LaunchDarklyFlag.ENABLE_PYPESTREAM]: off('support in an outside chat'),
  [LaunchDarklyFlag.CHATBOT_ENABLED]: on('chat with a bot'),

  // The app as a whole
  [LaunchDarklyFlag.APP_VERSIONS]: set({ minimum: '1.0.0', latest: '1.0.0' }, 'versions in the stores'),
  [LaunchDarklyFlag.ENABLE_NATIVE_NAVIGATION]: on('native screen transitions'),
  [LaunchDarklyFlag.ENABLE_DARK_MODE]: on('dark mode'),
  [LaunchDarklyFlag.ENABLE_AUTO_LOCALE]: on('language and region by location'),
  [LaunchDarklyFlag.DISABLE_LOCALIZATION]: off('no choice of language'),
  [LaunchDarklyFlag.SINGLE_REGION_LANGUAGE_SELECTOR]: off("only the region's languages to choose from"),
  [LaunchDarklyFlag.ENABLE_SANITY_CDN]: on('content from the nearest copy'),
  [LaunchDarklyFlag.ENABLE_INTERNAL_DIAGNOSTIC_TOOLS]: off('diagnostics'),
  [LaunchDarklyFlag.DATADOG_LOG_SAMPLE_RATE]: set(100, 'per cent of log lines kept'),
  [LaunchDarklyFlag.DATADOG_RUM_SAMPLE_RATE]: set(100, 'per cent of sessions monitored'),
  [LaunchDarklyFlag.ENABLE_AEP_SDK]: off('Adobe as second marketing service'),
  [LaunchDarklyFlag.ENABLE_AEP_QUICK_ACTIONS]: off('quick actions from Adobe'),
  [LaunchDarklyFlag.ENABLE_COOKIE_BANNER]: off('cookie banner of the web shop front'),
  [LaunchDarklyFlag.ENABLE_COOKIE_VERSIONING]: off('asking again when the cookie rules change'),

  // On: the gateway answers instead of the main API.
  [LaunchDarklyFlag.ENABLE_GATEWAY_ACCEPT_LTLD_SHARED_ROLLS]: off('gateway: taking shared rolls'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_ADD_VOUCHER]: off('gateway: adding a voucher'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_CLAIM_LTLD_PRIZE]: off('gateway: claiming a prize'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_CREATE_SUPPORT_CASE]: off('gateway: asking for support'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_DELETE_LOYALTY_CARD]: off('gateway: removing a loyalty card'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_GET_LOYALTY_APPLE_PASS]: off('gateway: wallet pass'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_GET_LOYALTY_CARDS]: off('gateway: loyalty cards'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_GET_LOYALTY_CARD_DETAILS]: off('gateway: one loyalty card'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_GET_LOYALTY_CARD_DETAILS_KIOSK]: off('gateway: a loyalty card by barcode'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_GET_LOYALTY_CARD_TRANSACTIONS]: off('gateway: points history'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_GET_LTLD_EVENTS]: off('gateway: campaign timeline'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_GET_LTLD_EVENT_SUMMARY]: off('gateway: rolls left'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_GET_LTLD_PRIZES_STATS]: off('gateway: prizes left'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_GET_LTLD_SHARED_ROLL_TOKENS]: off('gateway: links to shared rolls'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_GIFTS]: off('gateway: gifts'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_MERGE_LOYALTY_CARDS]: off('gateway: joining loyalty cards'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_REVEAL_LTLD_EVENT_ROLL]: off('gateway: rolling'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_SEND_PHONE_VERIFICATION]: off('gateway: sending a phone code'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_SET_DONATION_UPCHARGE]: off('gateway: choosing to round up'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_SET_LOYALTY_ONBOARDING]: off('gateway: loyalty introduction seen'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_SET_LOYALTY_REWARDS_TIER]: off('gateway: choosing a reward'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_SET_LOYALTY_SCAN_N_PAY]: off('gateway: choosing to pay by scan'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_SHARE_LTLD_EVENT_ROLLS]: off('gateway: sharing rolls'),
  [LaunchDarklyFlag.ENABLE_GATEWAY_VERIFY_PHONE_NUMBER]: off('gateway: checking a phone code'),
};

/** Flags that only the GraphQL documents name. */
const routingFlags = {
  'enable-gateway-checkRefundEligibility': off('gateway: may an order be refunded'),
  'enable-gateway-deleteMe': off('gateway: deleting the account'),
  'enable-gateway-deliveryQuote': off('gateway: delivery quotes'),
  'enable-gateway-embercast': off('gateway: suggestions'),
  'enable-gateway-listUserCouponTokens': off("gateway: a guest's coupons"),
  'enable-gateway-loyalty': off('gateway: loyalty'),
  'enable-gateway-ltld': off('gateway: prize campaign'),
  'enable-gateway-payments': off('gateway: saved cards'),
  'enable-gateway-redeemCoupon': off('gateway: using a coupon'),
  'enable-gateway-restaurant': off('gateway: one store'),
  'enable-gateway-updateMe': off('gateway: changing the account'),
  'enable-fulfillment-priceOrder': off('fulfilment service: pricing'),
};

/**
 * The exceptions among the money flags: moneyFlags below gives `false` to the names listed here
 * and `true` to the rest, so a flag newly added to LaunchDarklyBool is on unless it is entered
 * here as well. The entries are the property names, such as 'DebugScreen', and not the flagKey
 * that the app is sent; the type refuses a name that LaunchDarklyBool lacks. The check uses `some`
 * because Object.entries gives plain strings, which `includes` on this narrower list would not
 * accept. A flag whose key also stands in `flags` takes its value from there.
 */
const moneyFlagsThatAreOff: readonly (keyof typeof LaunchDarklyBool)[] = [
  'CreditDisclosureAgreementBeforeFunding',
  'DebugScreen',
  'EnableAepSdk',
  // These four rows have no screens of their own: they open the account's details, or home.
  'EverydaySettingsCloseAccount',
  'EverydaySettingsFAQ',
  'EverydaySettingsReportUnauthorizedPayment',
  'EverydaySettingsStatements',
  'OnboardingRefactorflag',
  'SkipSecuredCreditCheckScreen',
];

/** The money mini-app's. */
const moneyFlags = Object.fromEntries(
  Object.entries(LaunchDarklyBool).map(([name, { flagKey }]) => [
    flagKey,
    set(!moneyFlagsThatAreOff.some((offName) => offName === name), `money: ${flagKey.replaceAll('-', ' ')}`),
  ]),
);

/** What the flag service gives until somebody switches a flag: the finished features are on. */
export const defaultFlags: Record<string, DefaultFlag> = { ...moneyFlags, ...flags, ...routingFlags };
