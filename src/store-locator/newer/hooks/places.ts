/*
 * Two hooks that lead from typed text to a place. The first to be used is useLocationPredictions,
 * which turns text into suggestions and logs a failure instead of passing it on. The id of a
 * chosen suggestion then goes to usePlaceDetails, which gives coordinates and a parsed address.
 */
import { useRef, useState } from 'react';
import { getApiKey } from '@/core/config/environment';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import { logFailure } from '@/core/logging/logFailure';
import { useStableCallback } from '@/core/utils/useStableCallback';
import type { Prediction } from '@/platform/services/placesService';
import { getAutocompletePredictions, getPlaceDetails } from '@/restaurants/location/mapService';
import { useGoogleGeolocationLibrary } from '../../components/address-search/useGoogleGeolocationLibrary';
import { SHORTEST_QUERY } from '../../components/address-search/useLocationPredictions';
import { parseAddress } from '../location';

export function usePlaceDetails() {
  const streetNameFirst = useFlag(LaunchDarklyFlag.ENABLE_STREET_NUMBER_AFTER_STREET_NAME);
  const key = getApiKey({ key: 'googleMaps' }) ?? '';
  return {
    /** Gives nothing for an unknown place, and rejects when the service can't be asked. */
    getDetails: async (placeId: string) => {
      const details = await getPlaceDetails(key, placeId);
      if (!details) return undefined;
      const { lat, lng } = details.geometry.location;
      return {
        coordinates: { lat, lng },
        address: parseAddress(details.address_components, { useISOCountry: true, streetNameFirst }),
      };
    },
  };
}

export type Suggestion = Prediction & { isDisabled?: boolean };

export function useLocationPredictions() {
  useGoogleGeolocationLibrary();
  const { region } = useLocale();
  const [predictions, setPredictions] = useState<readonly Suggestion[]>([]);
  // A ref, because the code after the await must see the newest text and not the one from its own
  // call.
  const lastText = useRef('');

  const getPredictions = useStableCallback(async (text: string) => {
    // Stored before the length check, so that shortening the text also outdates a pending request.
    // Its answer would otherwise refill the list that was just emptied.
    lastText.current = text;
    if (text.length < SHORTEST_QUERY) return setPredictions([]);
    const answer = await getAutocompletePredictions(text, { region }).catch(
      logFailure('No places could be suggested', 'warn'),
    );
    // If 'elm street' is typed while 'elm str' is still being looked up, the answer for 'elm str'
    // no longer matches and is dropped, whichever arrives first.
    if (lastText.current === text) setPredictions(answer ?? []);
  });
  return { predictions, getPredictions };
}
