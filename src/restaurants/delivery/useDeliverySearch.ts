/*
 * Finds a store for a dropoff and completes its record for ordering. A flag decides whether the
 * server searches or the app goes through the restaurants itself, and both ways give the same
 * shape of answer. A found store is then read again by its number from the content system. Failed
 * requests reject here and are left to the caller.
 */
import { useApolloClient } from '@apollo/client/react';
import { GetDeliveryRestaurantDocument } from '@/api/main/generated/restaurants';
import { useNetworkContext } from '@/api/network/networkContext';
import { platform } from '@/core/config/environment';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { now } from '@/core/time/clock';
import type { PostalAddress } from '../location/parsePlaceAddress';
import { type DeliverySearchResult, toSearchResult } from '../model/deliverySearch';
import { type Coordinates, convertMilesToMeters } from '../model/distance';
import { getRestaurantsByStoreNumber } from '../queries/restaurantQueries';
import { useQueryClosestAvailableDeliveryRestaurant } from './useQueryClosestAvailableDeliveryRestaurant';

const DEFAULT_RADIUS_MILES = 5;

export interface Dropoff {
  address: PostalAddress;
  phoneNumber: string;
  coordinates: Coordinates;
}

/**
 * The error text of the quote is optional; `useDeliveryAddress` takes it as a refused phone
 * number.
 */
export type DeliveryAnswer = DeliverySearchResult & { deliveryQuoteError?: string | null };

/** Finds the store that delivers to an address, by the main API's search or by the app's own. */
export function useDeliverySearch() {
  const client = useApolloClient();
  const { connection, sanityEndpoints } = useNetworkContext();
  const searchesOnServer = useFlag(LaunchDarklyFlag.ENABLE_DELIVERY_SEARCH_ON_SERVER);
  // Only a missing flag value gives five miles, since `??` would keep a 0.
  const radius = useFlag(LaunchDarklyFlag.DELIVERY_RADIUS_MILES) ?? DEFAULT_RADIUS_MILES;
  const [getRestaurants] = useQueryClosestAvailableDeliveryRestaurant();

  const search = async ({
    address,
    phoneNumber,
    coordinates: { lat, lng },
  }: Dropoff): Promise<DeliveryAnswer> => {
    // The app's own search takes the radius in miles and converts it itself, while the server's
    // query below needs metres.
    if (!searchesOnServer)
      return getRestaurants(phoneNumber, radius, { userLat: lat, userLng: lng }, address);
    const { data } = await client.query({
      query: GetDeliveryRestaurantDocument,
      variables: {
        dropoff: { ...address, latitude: lat, longitude: lng, phoneNumber },
        platform: platform(),
        searchRadius: convertMilesToMeters(radius),
      },
      fetchPolicy: 'no-cache',
    });
    // The time is read after the answer has come, so the stores are judged at that moment and not
    // at the start of the search.
    return toSearchResult(data?.deliveryRestaurant, now());
  };

  return async (dropoff: Dropoff): Promise<DeliveryAnswer> => {
    const answer = await search(dropoff);
    const storeNumber = answer.store?.number;
    // Without a store there is nothing to read again, and the answer goes back with its status and
    // quote as they are.
    if (!storeNumber) return answer;
    // The main API's record has no tills and prices, so the content system's is used.
    const [record] = await getRestaurantsByStoreNumber(sanityEndpoints.groq, { connection, storeNumber });
    // If the content system doesn't know the number, the store from the search is kept.
    return { ...answer, store: record ?? answer.store };
  };
}
