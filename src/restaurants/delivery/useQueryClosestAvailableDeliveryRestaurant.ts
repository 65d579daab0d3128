/*
 * Lists the restaurants around a point and looks among them for one that delivers to the address.
 * The candidates go through the ordering rules and the courier's quote in `findDeliveringStore`.
 * The outcome is returned to the caller and also kept as state, where only the latest search may
 * write. A successful quote's surcharge goes to the service mode context.
 */
import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { GetRestaurantsDocument } from '@/api/main/generated/restaurants';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { now } from '@/core/time/clock';
import {
  type DeliveryCandidate,
  type DeliverySearchResult,
  findDeliveringStore,
} from '../model/deliverySearch';
import { convertMilesToMeters } from '../model/distance';
import { useServiceModeContext } from '../serviceModeContext';
import { useOrderingRules } from '../useOrderingRules';
import { type DropoffAddress, useDeliveryQuoteSucceeds } from './useDeliveryQuoteSucceeds';

export function useGetAvailableRestaurantWithDetails() {
  const rules = useOrderingRules();
  const askQuote = useDeliveryQuoteSucceeds();
  // The phone number and address are bound here, so `findDeliveringStore` asks for a quote with
  // nothing but a store.
  return (candidates: readonly DeliveryCandidate[], phoneNumber: string, address: DropoffAddress) =>
    findDeliveringStore(candidates, (store) => askQuote(store, phoneNumber, address), rules, now());
}

/**
 * The search for the nearest store that delivers, the result of the latest search, and its quote's error.
 * The search also resolves to its own result, and rejects when the stores can't be listed.
 */
export function useQueryClosestAvailableDeliveryRestaurant() {
  const client = useApolloClient();
  const { logEvent } = useMParticleContext();
  const { setDeliverySurchargeFee } = useServiceModeContext();
  const getAvailableRestaurant = useGetAvailableRestaurantWithDetails();
  const [latest, setLatest] = useState<{ result?: DeliverySearchResult; error: string }>({ error: '' });
  // A ref and not state: a new number has to be visible at once to searches already running, and
  // needs no render.
  const lastSearch = useRef(0);

  const getRestaurants = async (
    phoneNumber: string,
    radiusInMiles: number,
    { userLat, userLng }: { userLat: number; userLng: number },
    address: DropoffAddress,
  ) => {
    lastSearch.current += 1;
    // Each search keeps its own number, to compare after its requests have ended.
    const search = lastSearch.current;
    const coordinates = { searchRadius: convertMilesToMeters(radiusInMiles), userLat, userLng };
    const { data } = await client.query({
      query: GetRestaurantsDocument,
      variables: {
        input: { coordinates, radiusStrictMode: true, serviceModes: ['DELIVERY'], status: 'OPEN' },
      },
      fetchPolicy: 'no-cache',
    });
    // An answer without restaurants gives an empty list, not an error.
    const found = await getAvailableRestaurant(data?.restaurants?.nodes ?? [], phoneNumber, address);
    // The kept result goes without these three fields, while the caller still gets all of them in
    // `found`.
    const { storesWithInvalidHOO, deliveryQuoteError, deliveryQuoteSurchargeFeeCents, ...result } = found;

    // Stores with unusable delivery hours are reported for every search, even one that a newer
    // search has overtaken.
    for (const { _id, deliveryHours } of storesWithInvalidHOO) {
      logEvent(CustomEventNames.STORE_DELIVERY_INVALID_HOO, EventTypes.Other, {
        StoreId: _id,
        DeliveryHours: deliveryHours,
      });
    }
    // If search 1 ends after search 2 has begun, 1 is no longer equal to 2, so it changes neither
    // the fee nor the state.
    if (search === lastSearch.current) {
      if (deliveryQuoteSurchargeFeeCents) setDeliverySurchargeFee(deliveryQuoteSurchargeFeeCents);
      // A new error replaces the old one and a found store clears it. With neither, the earlier
      // error stays: after a refused number, a search that finds no store still shows the refusal.
      setLatest(({ error }) => ({ result, error: deliveryQuoteError || (result.store ? '' : error) }));
    }
    return found;
  };

  // Callers read this tuple by position, so its order must stay the same.
  return [getRestaurants, latest.result, latest.error] as const;
}
