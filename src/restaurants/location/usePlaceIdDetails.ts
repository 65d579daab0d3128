/*
 * Looks up the details of a chosen place and reshapes them for the app, with the request differing
 * by platform and the street order set by a flag.
 */
import { useCallback } from 'react';
import { isIOS } from '@/core/config/environment';
import { useApiKey } from '@/core/config/useApiKey';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import type { Coordinates } from '../model/distance';
import { getIosHeaders, getPlaceDetails, getPlaceDetailsAndroid, MAPS_TAG } from './mapService';
import { type PostalAddress, parsePlaceAddress } from './parsePlaceAddress';

export interface PlaceResult {
  coordinates: Coordinates;
  address: PostalAddress;
}

/** Turns a prediction's place id into a position and a postal address, or into nothing for an unknown place. */
export function usePlaceIdDetails() {
  const streetNameFirst = useFlag(LaunchDarklyFlag.ENABLE_STREET_NUMBER_AFTER_STREET_NAME);
  const iosKey = useApiKey({ key: 'googleMapsIOS', isRegionalized: false });

  // The function changes identity when the key or the flag changes, so effects that depend on it
  // run again then.
  return useCallback(
    async (placeId: string): Promise<PlaceResult | undefined> => {
      // On iOS the key comes from the hook and the bundle identifier goes along as a header;
      // elsewhere the service picks its own key. A rejected request passes through to the caller.
      const details = await (isIOS()
        ? getPlaceDetails(iosKey, placeId, getIosHeaders())
        : getPlaceDetailsAndroid(placeId));
      // An unknown place is logged as a warning and isn't an error, so callers must handle
      // `undefined`.
      if (!details) {
        defaultLogger.warn(`${MAPS_TAG} WARN: No details found for selected place with placeId ${placeId}`);
        return undefined;
      }
      const { lat, lng } = details.geometry.location;
      return {
        coordinates: { lat, lng },
        address: parsePlaceAddress(details.address_components, { useISOCountry: true, streetNameFirst }),
      };
    },
    [iosKey, streetNameFirst],
  );
}
