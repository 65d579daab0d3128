/*
 * Gives the number of an order, with a feature flag passed along to getOrderNumber.
 */
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { getOrderNumber, type NumberedOrder } from '../model/orderNumber';

export const useOrderNumber = (order: NumberedOrder | null | undefined) =>
  getOrderNumber(order, useFlag(LaunchDarklyFlag.ENABLE_ORDER_NUMBER_GENERATION));
