const names = [
  'AMPLITUDE_VARIANTS',
  'APPLIED_LOYALTY_OFFERS',
  'APPLIED_LOYALTY_REWARDS',
  'AUTH_REDIRECT',
  'BRAND',
  'CATERING_ORDERS',
  'DATA_OWNER',
  'DENIED_LOCATION_ACCURACY',
  'DETERMINING_LOCALE_COMPLETE',
  'DISABLE_CHICKEN_SANDWICH',
  'FIRST_DATA',
  'GEO_PERMISSION',
  'GIFTS_IN_DOUBT',
  'HAS_SHOWN_LOCALE_SELECTOR',
  'HOSTNAME',
  'IN_RESTAURANT_REDEMPTION',
  'IN_RESTAURANT_REDEMPTION_LAST_MOD',
  'IN_RESTAURANT_REDEMPTION_SHORT_CODE',
  'LANGUAGE',
  'LAST_COOKIE_VERSION',
  'LAST_SENT_GIFT',
  'LAST_TIME_COOKIES_ACCEPTED',
  'LAST_TIME_COOKIES_IGNORED',
  'LAST_TIME_STORE_UPDATED',
  'LAUNCH_DARKLY_USER_ATTRIBUTES',
  'LAUNCH_DARKLY_FLAGS',
  'LOGIN',
  'LOYALTY_CARD',
  'LOYALTY_DATA',
  'LOYALTY_OFFERS_APPLIED_FILTERS',
  'OFFER',
  'OFFER_REDEMPTION',
  'OFFERS_REDEEMED_NO_AUTH',
  'ONETRUST_COOKIE_CONSENT_GROUPS',
  'ORDER',
  'ORDER_LAST_UPDATE',
  'IN_RESTAURANT_CART_LAST_UPDATE',
  'OTP',
  'PAYMENT',
  'REGION',
  'SELECTED_LOYALTY_OFFER',
  'SENT_ORDER',
  'SENT_RELOAD',
  'SERVICE_MODE',
  'DELIVERY_SURCHARGE_FEE',
  'STORAGE_VERSION',
  'STORE',
  'STORE_NUMBER_PRESET',
  'TABBED_MENU_PREVIOUS_ACTIVE_TAB',
  'TABBED_MENU_PREVIOUS_TAB_POSITION',
  'KELMCARD',
  'USER',
  'USER_AUTH_TOKEN',
  'USER_SIGNED_IN_SUCCESSFULLY',
  'VEHICLE_DESCRIPTION',
  'HAS_DONE_ONBOARDING',
  'PAYBACK_TOKEN',
  'REDEEM_LAST_CODE_STATE',
  'REDEEM_SHOULD_REFRESH',
  'TEMP_FUTURE_ORDERING_TIME',
  'HAS_DONE_FIRST_APP_LOAD_ONBOARDING',
  'CONFIRM_LOCATION_DRAWER_DISPLAYED',
] as const;

type StorageKeyName = (typeof names)[number];

declare const inTable: unique symbol;
/** The name of a stored value. The type makes sure that all names come from this file. */
export type StorageKey = string & { readonly [inTable]: true };

/** Keys whose stored name differs. Phones already hold values under these names, so they can't be changed. */
const storedUnderAnotherName: Partial<Record<StorageKeyName, string>> = {
  IN_RESTAURANT_REDEMPTION: 'ORX::LOYALTY_IN_RESTAURANT_REDEMPTION',
  IN_RESTAURANT_REDEMPTION_SHORT_CODE: 'ORX::LOYALTY_IN_RESTAURANT_REDEMPTION_SHORT_CODE',
  LAST_COOKIE_VERSION: 'ORX::COOKIE_VERSION',
  LOYALTY_CARD: 'ORX::LOYALTY',
  STORE_NUMBER_PRESET: 'ORX::STORE_PRESET',
  CONFIRM_LOCATION_DRAWER_DISPLAYED: 'ORX:CONFIRM_LOCATION_DRAWER_DISPLAYED',
};

/** The persistent keys: the name in code, and the name under which the device keeps the value. */
export const StorageKeys = Object.fromEntries(
  names.map((name) => [name, storedUnderAnotherName[name] ?? `ORX::${name}`]),
) as Record<StorageKeyName, StorageKey>;

/** The app's cache (`core/container/cache.ts`). */
export const APP_CACHE = 'ORX::APP_CACHE' as StorageKey;

/** Cards that the app's cache remembers. */
export const CACHED_CARDS = 'ORX::APP_CACHE_CARDS' as StorageKey;

/** Values that can be paid with. They are kept in the phone's encrypted store. */
export const protectedNames: readonly StorageKey[] = [
  StorageKeys.PAYMENT,
  StorageKeys.KELMCARD,
  CACHED_CARDS,
];

const versions = { localStorage: 9, cookie: 1 };
export const LOCAL_STORAGE_VERSION = versions.localStorage;
export const COOKIE_VERSION = versions.cookie;
