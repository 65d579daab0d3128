import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { GetRestaurantDocument } from '@/api/main/generated/restaurants';
import { getServerErrors } from '@/core/errors/graphQLErrors';
import { defaultLogger } from '@/core/logging/defaultLogger';
import type { OrxRestaurant } from '../model/mergeRestaurantData';

interface Availability {
  available?: boolean | null;
  /** The same, as the restaurant search calls it. */
  isAvailable?: boolean | null;
  hasMobileOrdering?: boolean | null;
}

/** A record that the main API has said nothing about is taken at the content system's word. */
const isAvailable = (restaurant: Availability | null | undefined) =>
  Boolean(restaurant?.available ?? restaurant?.isAvailable ?? restaurant?.hasMobileOrdering);

export const useGetRestaurantAvailabilityFn = () => isAvailable;

async function lookUpRestaurant(
  client: ApolloClient,
  storeId: string,
): Promise<OrxRestaurant | null | undefined> {
  const { data, error } = await client.query({
    query: GetRestaurantDocument,
    variables: { storeId },
    fetchPolicy: 'network-only',
    errorPolicy: 'all',
  });
  const errors = getServerErrors(error);
  if (error && !errors) throw error;
  if (data?.restaurant && !errors) return { ...data.restaurant, available: isAvailable(data.restaurant) };

  const message = `Failed to query 'GetRestaurant' with 'storeId: ${storeId}'`;
  defaultLogger.error(errors ? { errors, message } : message);
  return errors ? undefined : data?.restaurant;
}

/**
 * Asks the main API about a store number. Gives null if it knows no such store, undefined if it has no answer, and
 * rejects when out of reach.
 */
export function useGetRestaurantFn() {
  const client = useApolloClient();
  return useCallback((storeId: string) => lookUpRestaurant(client, storeId), [client]);
}
