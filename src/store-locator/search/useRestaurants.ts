import { useCallback } from 'react';
import { useGetRestaurantsLazyQuery } from '@/api/main/generated/restaurants.hooks';
import type { FilterRestaurantType, RestaurantsInput } from '@/api/main/generated/schema';

/** The main API's search. `fetch` never rejects: a failure is the `error` of its answer. */
export function useRestaurants(filter: FilterRestaurantType) {
  const [run, { data, loading, error }] = useGetRestaurantsLazyQuery({ fetchPolicy: 'cache-and-network' });
  const fetch = useCallback(
    (input: RestaurantsInput = {}) =>
      // `retain` keeps the client from aborting this search when another one starts.
      run({ variables: { input: { filter, ...input } } })
        .retain()
        .catch((failure: unknown) => ({
          data: undefined,
          error: failure,
        })),
    [run, filter],
  );
  return { fetch, data, loading, error };
}
