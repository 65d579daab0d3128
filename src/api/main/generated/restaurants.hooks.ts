/*
 * Binds the restaurant and delivery documents of ./restaurants to hooks at module load. The
 * operations are all queries, so they come in pairs, a plain and a lazy hook over the same
 * document.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery } from '../../accessors';
import * as Documents from './restaurants';

export const useGetRestaurantQuery = createQuery(Documents.GetRestaurantDocument);
export const useGetRestaurantLazyQuery = createLazyQuery(Documents.GetRestaurantDocument);
export const useGetRestaurantsQuery = createQuery(Documents.GetRestaurantsDocument);
export const useGetRestaurantsLazyQuery = createLazyQuery(Documents.GetRestaurantsDocument);
export const useGetDeliveryRestaurantQuery = createQuery(Documents.GetDeliveryRestaurantDocument);
export const useGetDeliveryRestaurantLazyQuery = createLazyQuery(Documents.GetDeliveryRestaurantDocument);
/**
 * Both quote hooks need a pickup and a dropoff among their variables.
 */
export const useDeliveryQuoteQuery = createQuery(Documents.DeliveryQuoteDocument);
export const useDeliveryQuoteLazyQuery = createLazyQuery(Documents.DeliveryQuoteDocument);
