/*
 * Binds the restaurant documents to a plain and a lazy hook each. The documents carry the result
 * and variable types, so the hooks follow changes made in restaurants.ts without edits here.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery } from '../../contentAccessors';
import * as Documents from './restaurants';

export const useGetRestaurantLoyaltyEnabledQuery = createQuery(Documents.GetRestaurantLoyaltyEnabledDocument);
export const useGetRestaurantLoyaltyEnabledLazyQuery = createLazyQuery(Documents.GetRestaurantLoyaltyEnabledDocument);
export const useGetRestaurantsQuery = createQuery(Documents.GetRestaurantsDocument);
export const useGetRestaurantsLazyQuery = createLazyQuery(Documents.GetRestaurantsDocument);
export const usePosDataQuery = createQuery(Documents.PosDataDocument);
export const usePosDataLazyQuery = createLazyQuery(Documents.PosDataDocument);
