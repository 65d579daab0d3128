import { useEffect, useState } from 'react';
import { useLocale } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import type { Prediction } from '@/platform/services/placesService';
import { getAutocompletePredictions, MAPS_TAG } from '@/restaurants/location/mapService';
import { useGoogleGeolocationLibrary } from './useGoogleGeolocationLibrary';

export const SHORTEST_QUERY = 3;

/** These two stand for "no answer yet" and "no answer". Any other empty list means that nothing was found. */
export const NOT_ANSWERED: readonly Prediction[] = [];
export const FAILED: readonly Prediction[] = [];

/** The places that fit a text. The last answer stays until that for the present text has come. */
export function useLocationPredictions(
  text: string | null | undefined,
  { addressesOnly = false }: { addressesOnly?: boolean } = {},
) {
  const { libraryLoaded } = useGoogleGeolocationLibrary();
  const { region } = useLocale();
  const [predictions, setPredictions] = useState(NOT_ANSWERED);

  useEffect(() => {
    if (!libraryLoaded) return;
    if (!text || text.length < SHORTEST_QUERY) return setPredictions(NOT_ANSWERED);
    let isWanted = true;
    getAutocompletePredictions(text, { addressesOnly, region })
      .catch((error: unknown) => {
        defaultLogger.warn(`${MAPS_TAG} ${error}`);
        return FAILED;
      })
      .then((answer) => isWanted && setPredictions(answer));
    return () => {
      isWanted = false;
    };
  }, [text, addressesOnly, region, libraryLoaded]);

  return predictions;
}
