export const RuleType = {
  AllowRedemptionWithoutLogin: 'allow-redemption-without-login',
  And: 'and',
  BetweenDates: 'between-dates',
  BetweenTimes: 'between-times',
  CartProperty: 'cart-property',
  CoolDown: 'cool-down',
  DayOfWeekBand: 'day-of-week-band',
  FirstOrderOnly: 'first-order-only',
  Limit: 'limit',
  Or: 'or',
  OrderHistory: 'order-history',
  Purchase: 'purchase',
  RequiresAssignment: 'requires-assignment',
  RestaurantGroupRestrictions: 'restaurant-group-restrictions',
  PaymentCardType: 'payment-card-type',
} as const;
export type RuleType = (typeof RuleType)[keyof typeof RuleType];

export const CartPropertyOperator = {
  lessThan: '<',
  lessThanOrEqual: '<=',
  greaterThan: '>',
  greaterThanOrEqual: '>=',
  equalTo: '=',
  nil: 'is-nil',
  not: 'not',
  null: 'is-null',
  undefined: 'is-undefined',
} as const;

export const OfferPlatform = { Mobile: 'Mobile', Kiosk: 'Kiosk', Web: 'Web' } as const;

export interface CartPropertyTest {
  key?: string | null;
  operator?: string | null;
  value?: unknown;
  negated?: boolean | null;
}

/** One node of a rule set. Which members it has depends on its kind. */
export interface OfferRule extends CartPropertyTest {
  ruleSetType?: string | null;
  /** The kind, as offer documents name it. */
  _type?: string | null;
  ruleSet?: OfferRule[] | null;
  params?: CartPropertyTest | null;
  interval?: string | null;
  maximumRedemptions?: number | null;
  /** "yyyy-MM-dd", as the end. */
  startDate?: string | null;
  endDate?: string | null;
  /** "HH:mm". */
  endTime?: string | null;
  restaurantGroupRestrictionList?: { restaurants?: { number?: string | null }[] | null }[] | null;
  /** The end of the period in which a challenge counts orders. */
  to?: string | null;
}

export type RuleSet = readonly OfferRule[] | null | undefined;
