/*
 * Turns the store lists into map markers and keeps the two in step. Each render works out a plain
 * list of markers with kind and position, and the text of that list decides whether the effect
 * runs. When the text changes, the cleanup removes the whole earlier set before the new one is
 * created.
 */
import { useEffect, useEffectEvent } from 'react';
import { useLocale } from '@/core/locale/intlContext';
import { useNow } from '@/core/time/clock';
import { isValidPosition } from '@/core/utils/general';
import type { useMap } from '@/restaurants/location/map/useMap';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { useOrderingRules } from '@/restaurants/useOrderingRules';
import { getMarkerKind } from '../../model/markerKinds';
import { getStorePosition } from '../../model/storePlace';
import { useWantsCatering } from '../../selection/useServiceModeCategory';
import { useGoogleGeolocationLibrary } from '../address-search/useGoogleGeolocationLibrary';

interface MarkerOptions extends Pick<ReturnType<typeof useMap>, 'createMarker' | 'removeMarker' | 'panTo'> {
  onPress: (store: Restaurant) => void;
  /** Every store that the map shows. */
  storesNearby: readonly Restaurant[];
  storesFavs: readonly Restaurant[] | undefined;
  activeStoreId: string | null | undefined;
}

/** Keeps one marker on the map for each store of the lists, and none for a store that has left them. */
export function useMarkers({
  createMarker,
  removeMarker,
  panTo,
  onPress,
  storesNearby,
  storesFavs,
  activeStoreId,
}: MarkerOptions) {
  const { libraryLoaded } = useGoogleGeolocationLibrary();
  const isCatering = useWantsCatering();
  const { region } = useLocale();
  const rules = useOrderingRules();
  const time = useNow();
  const select = useEffectEvent(onPress);

  // Yields nothing until the library has loaded, so the text goes from `[]` to the full list at
  // that moment and the effect places the markers. A store without an id or a valid position is
  // left out.
  const markers = storesNearby.flatMap((store) => {
    const location = getStorePosition(store);
    if (!libraryLoaded || !store._id || !isValidPosition(location)) return [];
    const isSelected = store._id === activeStoreId;
    // Favourites only change the kind of a marker. A favourite that is not in `storesNearby` gets
    // none.
    const isFavorite = Boolean(storesFavs?.some(({ _id }) => _id === store._id));
    const type = getMarkerKind(store, { isSelected, isFavorite, isCatering, region, rules, time });
    return [{ store, type, location }];
  });

  const place = useEffectEvent((_content: string) => {
    for (const { store, type, location } of markers) {
      const press = () => {
        panTo(location);
        select(store);
      };
      createMarker({ type, location, label: store.physicalAddress?.address1 ?? undefined, onPress: press });
    }
    // The cleanup holds the list of its own run, so it removes what that run placed and not what
    // the latest render lists.
    return () => {
      for (const marker of markers) removeMarker(marker);
    };
  });
  // The array is new on each render and would restart the effect each time. Its text is equal as
  // long as the data is: a new `time` that changes no marker's kind leaves the map alone.
  const content = JSON.stringify(markers);
  useEffect(() => place(content), [content]);
}
