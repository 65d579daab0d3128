/*
 * Decides whether a store takes mobile orders, from its own two fields and the rules of the
 * running app. takesMobileOrders is the short form for callers that hold a whole OrderingRules.
 */
import type { Restaurant } from './restaurant';

export const OrderingStatus = {
  ALPHA: 'alpha',
  BETA: 'beta',
  DEV: 'dev',
  LIVE: 'live',
  PROD: 'prod',
} as const;
export type OrderingStatus = (typeof OrderingStatus)[keyof typeof OrderingStatus];

/** What the flags and the configuration say about taking orders. */
export interface OrderingRules {
  isOrderingEnabled: boolean;
  allowsAlphaBeta: boolean;
  allowsDeliveryOutsideHours: boolean;
  validMobileOrderingEnvs: readonly string[];
}

export type MobileOrderingFields = Pick<Restaurant, 'hasMobileOrdering' | 'mobileOrderingStatus'>;

export function isMobileOrderingAvailable(
  restaurant: MobileOrderingFields | null | undefined,
  allowsAlphaBeta: boolean | undefined,
  validMobileOrderingEnvs: readonly string[] = [],
): boolean {
  const status = restaurant?.mobileOrderingStatus;
  if (!restaurant?.hasMobileOrdering || !status) return false;
  const isOnTrial = status === OrderingStatus.ALPHA || status === OrderingStatus.BETA;
  // The flag only lifts this bar: a store in alpha or beta must still have its status in the list
  // below.
  if (isOnTrial && !allowsAlphaBeta) return false;
  // Without a list the default is empty, and no store passes.
  return validMobileOrderingEnvs.includes(status);
}

export const takesMobileOrders = (
  restaurant: MobileOrderingFields | null | undefined,
  rules: OrderingRules,
) => isMobileOrderingAvailable(restaurant, rules.allowsAlphaBeta, rules.validMobileOrderingEnvs);
