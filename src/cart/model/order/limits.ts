/*
 * Picks the maximum or minimum that applies to an order, and logs to analytics when a total goes
 * against one. Comparing the total with the limit is left to the caller.
 */
import type { AnalyticsContextValue } from '@/core/analytics/analyticsContext';
import { CustomEventNames, EventTypes } from '@/core/analytics/eventVocabulary';

export const determineLimit = (limits: {
  maxLimit: number;
  maxCateringLimit: number;
  isCatering: boolean;
}) => (limits.isCatering ? limits.maxCateringLimit : limits.maxLimit);

export const determineMinimum = (limits: {
  minLimit: number;
  minCateringLimit: number;
  isCatering: boolean;
}) => (limits.isCatering ? limits.minCateringLimit : limits.minLimit);

type Analytics = Pick<AnalyticsContextValue, 'logEvent'>;

/**
 * Logs at each call and compares nothing, so call it only once the limit is known to be reached.
 */
export const checkLimitReachedEvent = (total: number, { logEvent }: Analytics) =>
  logEvent(CustomEventNames.CHECKOUT_LIMIT_REACHED, EventTypes.Other, { total });

export const checkMinimumNotReachedEvent = (total: number, { logEvent }: Analytics) =>
  logEvent(CustomEventNames.CHECKOUT_DELIVERY_MINIMUM_NOT_REACHED, EventTypes.Other, { total });
