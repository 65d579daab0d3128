/**
 * Supplies the named values and the fallback values for flags that are more than a switch.
 * `allTrue` turns a list of names into a record with true under each; its const type parameter
 * keeps the names as literals, and the cast is needed because `Object.fromEntries` types its keys
 * as plain strings. Where a constant and a type share a name, the object gives the values at run
 * time and the type is the union of them. The flag types in flagValues.ts are derived from several
 * of these constants, so a name added or dropped here changes what may be read from those flags.
 */
const allTrue = <const Names extends readonly string[]>(names: Names) =>
  Object.fromEntries(names.map((name) => [name, true])) as Record<Names[number], boolean>;

export const defaultPaymentFieldVariation = allTrue([
  'zip',
  'cvv',
  'cardNumber',
  'addressLine1',
  'addressLine2',
  'city',
  'country',
  'name',
  'expiration',
  'state',
]);

/**
 * `allTrue` can only give true, so a field that starts as false stands beside the spread, not in
 * the list.
 */
export const defaultSignUpFieldsVariation = {
  ...allTrue([
    'agreesToTermsOfService',
    'country',
    'email',
    'name',
    'wantsPromotionalEmails',
    'zip',
    'dob',
    'phone',
  ]),
  favoriteStoreSelector: false,
};

export const defaultMyAccountFieldsVariation = allTrue([
  'agreesToTermsOfService',
  'country',
  'email',
  'name',
  'wantsPromotionalEmails',
  'zip',
  'phone',
  'dob',
]);

export const defaultMyAccountSections = {
  accountInfo: true,
  earnPoints: false,
  paymentMethods: true,
  recentOrders: true,
  submitFeedback: true,
};

/**
 * Without `as const` the values would widen to string, and the union type below would accept any
 * text.
 */
export const OfferAvailableRedemptionMethods = {
  ENABLE_ALL: 'all',
  ENABLE_MOBILE_ONLY: 'mobile',
  ENABLE_RESTAURANT_ONLY: 'restaurant',
  DISABLE_ALL: 'disable',
} as const;
export type OfferAvailableRedemptionMethods =
  (typeof OfferAvailableRedemptionMethods)[keyof typeof OfferAvailableRedemptionMethods];

export const OrderLocatorTab = {
  NEARBY: 'nearby',
  RECENT: 'recent',
  FAVORITE: 'favorite',
  DELIVERY: 'delivery',
} as const;
export type OrderLocatorTab = (typeof OrderLocatorTab)[keyof typeof OrderLocatorTab];

/** The tabs by position. */
export const defaultOrderLocatorTabVariation: Record<number, OrderLocatorTab> = {
  0: OrderLocatorTab.NEARBY,
  1: OrderLocatorTab.RECENT,
  2: OrderLocatorTab.FAVORITE,
  3: OrderLocatorTab.DELIVERY,
};

export const StoreCardButtonOptions = { INFO: 'info', ORDER: 'order', OFFERS: 'offers' } as const;
export type StoreCardButtonOptions = (typeof StoreCardButtonOptions)[keyof typeof StoreCardButtonOptions];

/**
 * The element type makes an entry outside the union a compile error; the flag's own value is a
 * record of plain strings and has no such check.
 */
export const defaultStoreCardButtonOptionsOrder: StoreCardButtonOptions[] = [
  StoreCardButtonOptions.INFO,
  StoreCardButtonOptions.ORDER,
  StoreCardButtonOptions.OFFERS,
];

export const EnablePremiumComboSlotsVariations = {
  COMPOSITE: 'composite',
  DELTA: 'delta',
  NONE: 'none',
  DIRECT: 'direct',
} as const;
export type EnablePremiumComboSlotsVariations =
  (typeof EnablePremiumComboSlotsVariations)[keyof typeof EnablePremiumComboSlotsVariations];

export const defaultPrepaidPaymentMethodsVariation = allTrue([
  'APPLE_PAY',
  'CREDIT',
  'EXISTING_METHOD',
  'GOOGLE_PAY',
  'ONE_TIME_METHOD',
]);

/** True hides the field. */
export const defaultItemNutritionInfoToHide = {
  calories: false,
  energyKJ: false,
  fat: false,
  saturatedFat: false,
  transFat: false,
  cholesterol: false,
  sodium: false,
  salt: false,
  carbohydrates: false,
  fiber: false,
  sugar: false,
  proteins: false,
  weight: false,
  caloriesPer100: false,
  energyKJPer100: false,
  carbohydratesPer100: false,
  sugarPer100: false,
  fatPer100: false,
  saturatedFatPer100: false,
  proteinsPer100: false,
  saltPer100: false,
};

/**
 * `as const` makes this a readonly tuple, which can't be assigned to the mutable `string[]` that
 * flagValues.ts gives the card brands flag; spread it into a new array for that.
 */
export const defaultSupportedCardTypes = [
  'AMEX',
  'DINERS_CLUB',
  'DISCOVER',
  'JCB',
  'MASTERCARD',
  'VISA',
] as const;
