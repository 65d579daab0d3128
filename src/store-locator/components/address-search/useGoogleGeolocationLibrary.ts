/*
 * Loads the map library on mount unless it is there already, and reports how that went.
 */
import { useEffect, useMemo, useState } from 'react';
import { useApiKey } from '@/core/config/useApiKey';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { geolocationLibraryIsLoaded, loadGeolocationLibrary } from '@/restaurants/location/mapService';

/** Makes the map service's library ready when its first user is shown. */
export function useGoogleGeolocationLibrary() {
  const key = useApiKey({ key: 'googleMaps', isRegionalized: false });
  const [state, setState] = useState(() => ({
    libraryLoaded: geolocationLibraryIsLoaded(),
    loading: false,
    error: false,
  }));

  const demandLibrary = useStableCallback(async () => {
    // Only a loaded library stops here, so calling this again after a failure makes another
    // attempt.
    if (state.libraryLoaded) return;
    setState({ ...state, loading: true });
    // Both outcomes become a boolean, so a failed load ends in `error: true` and not in a
    // rejection.
    const error = await loadGeolocationLibrary(key).then(
      () => false,
      () => true,
    );
    setState({ libraryLoaded: geolocationLibraryIsLoaded(), loading: false, error });
  });
  useEffect(() => void demandLibrary(), [demandLibrary]);

  return useMemo(() => ({ ...state, demandLibrary }), [state, demandLibrary]);
}
