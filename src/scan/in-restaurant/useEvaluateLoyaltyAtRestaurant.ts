/*
 * Answers whether a store redeems loyalty at its counter, going from the cheapest source to the
 * dearest: opening status, then the store object itself, then a query to the content system.
 */
import { useApolloClient } from '@apollo/client/react';
import { GetRestaurantLoyaltyEnabledDocument } from '@/api/content/generated/restaurants';
import { useSanityGqlEndpoint } from '@/api/content-system/useSanityQuery';
import type { ServiceMode } from '@/core/constants/ordering';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { useStoreContext } from '@/restaurants/storeContext';

export function useEvaluateLoyaltyAtRestaurant() {
  const client = useApolloClient();
  const uri = useSanityGqlEndpoint();
  const { getStoreStatusFlags } = useStoreContext();

  /** Whether the store redeems at its counter now. False when that can't be found out. */
  async function evaluateLoyaltyAtRestaurant(store: Restaurant, serviceMode?: ServiceMode | null) {
    if (!getStoreStatusFlags(store, serviceMode).isStoreOpenAndAvailable) return false;
    // The presence of the field decides, not its value: a store with hasLoyalty null gives false
    // without a query.
    if ('hasLoyalty' in store) return Boolean(store.hasLoyalty);
    // The uri in the context directs this one query to the content endpoint. A failed query ends
    // as false, so callers needn't catch it.
    return client
      .query({
        query: GetRestaurantLoyaltyEnabledDocument,
        variables: { storeId: store._id ?? '' },
        context: { uri },
      })
      .then(
        ({ data }) => Boolean(data?.Restaurant?.hasLoyalty),
        () => false,
      );
  }

  return { evaluateLoyaltyAtRestaurant };
}
