/*
 * Draws the store map and a card for the selected store. The three store lists are merged into
 * one, which supplies the markers and is searched for the selected id. Pressing a marker selects
 * its store, and pressing the map drops the selection. A drag is remembered until the guest
 * searches, which sends the map's centre to the parent.
 */
import { useEffect, useState } from 'react';
import { debounce } from '@/core/utils/general';
import { MarkerTypes } from '@/restaurants/location/map/markers';
import { useMap } from '@/restaurants/location/map/useMap';
import type { Coordinates } from '@/restaurants/model/distance';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { useIsDesktopBp } from '@/ui/breakpoints/breakpoints';
import { Box } from '@/universal-components';
import { mergeStoreLists } from '../../model/markerKinds';
import type { StoreLists } from '../../model/storesReducer';
import { useStoreLocatorPrefetch } from '../../search/useStoreLocatorPrefetch';
import { useLogStoreSelected } from '../../selection/useLogStoreSelected';
import { useGoogleGeolocationLibrary } from '../address-search/useGoogleGeolocationLibrary';
import { StoreActions } from '../store-actions/StoreActions';
import { StoreCard } from '../store-card/StoreCard';
import type { RestaurantProps } from '../store-card/storeCardTexts';
import { StoreLocatorMap } from './StoreLocatorMap';
import { useMarkers } from './useMarkers';

const DRAG_SETTLES_MS = 200;

/**
 * Drags that end at 0 and 150 ms count as one, reported at 350 ms.
 */
export const setupEvtListeners = (onDragEnd: () => void) => ({
  dragend: debounce(onDragEnd, DRAG_SETTLES_MS),
});

export const MapViewStoreCard = ({ restaurant }: RestaurantProps) => (
  <Box testID="map-store-card">
    <StoreCard restaurant={restaurant} isSelected />
    <StoreActions restaurant={restaurant} />
  </Box>
);

const MapContainer = Box.withConfig({ flex: 1 });

interface MapViewProps extends StoreLists {
  activeCoordinates: Coordinates | null;
  currentViewIsMap: boolean;
  handleResetLocation: () => void;
  onPressSearch: (center: Coordinates) => void;
}

export function MapView({
  activeCoordinates,
  currentViewIsMap,
  handleResetLocation,
  onPressSearch,
  storesNearby,
  storesFavs,
  storesRecent,
}: MapViewProps) {
  const isDesktop = Boolean(useIsDesktopBp());
  const { libraryLoaded } = useGoogleGeolocationLibrary();
  const logSelected = useLogStoreSelected();
  const { prefetchRestaurantValuesForOrder } = useStoreLocatorPrefetch();
  const [selectedId, setSelectedId] = useState<Restaurant['_id']>();
  const [hasPanned, setHasPanned] = useState(false);
  // Made once in the state initialiser, so that the debounced function and its timer stay the same
  // across renders. The handlers see only the first render's values, so let them call setters and
  // not read props or state.
  const [eventListeners] = useState(() => ({
    ...setupEvtListeners(() => setHasPanned(true)),
    onPress: () => setSelectedId(undefined),
  }));
  // `cancel` is returned as the cleanup, so a drag still waiting when the map unmounts is dropped.
  useEffect(() => eventListeners.dragend.cancel, [eventListeners]);

  const { map, center, zoom, createMarker, removeMarker, panTo } = useMap({
    eventListeners,
    position: activeCoordinates,
  });
  const stores = mergeStoreLists(storesNearby, storesFavs, storesRecent);
  // Only the id is kept in state, so the card follows the newest data of its store. If the store
  // leaves the lists, the card goes too, though the id stays set.
  const selected = stores.find(({ _id }) => _id === selectedId);

  const select = (store: Restaurant) => {
    // A second press on the selected marker neither logs nor prefetches again.
    if (store._id === selectedId) return;
    logSelected(store);
    setSelectedId(store._id);
    prefetchRestaurantValuesForOrder(store);
  };
  // The merged list goes in as `storesNearby`, so here that name covers favourite and recent
  // stores as well.
  useMarkers({
    createMarker,
    removeMarker,
    panTo,
    onPress: select,
    storesNearby: stores,
    storesFavs,
    activeStoreId: selectedId,
  });

  useEffect(() => {
    // The guest's marker waits for both the library and a position; whichever comes last triggers
    // it.
    if (!libraryLoaded || !activeCoordinates) return;
    // The same object goes to `createMarker` and `removeMarker`, so the cleanup refers to the
    // marker that was added. When the coordinates change, the old marker is removed before the new
    // one is made.
    const guest = { type: MarkerTypes.User, location: activeCoordinates };
    createMarker(guest);
    return () => removeMarker(guest);
  }, [libraryLoaded, activeCoordinates, createMarker, removeMarker]);

  // Hiding by `display` keeps the map mounted while another view is shown. The card is unmounted
  // instead, and returns with the map because `selectedId` is kept.
  return (
    <MapContainer display={currentViewIsMap ? 'flex' : 'none'}>
      <StoreLocatorMap
        map={map}
        zoom={zoom}
        hasPanned={hasPanned}
        isDesktop={isDesktop}
        currentViewIsMap={currentViewIsMap}
        handleResetLocation={handleResetLocation}
        onPressSearch={() => {
          // A search makes the present centre the new reference, so the map counts as unpanned
          // until the next drag.
          setHasPanned(false);
          onPressSearch(center);
        }}
      />
      {currentViewIsMap && selected && <MapViewStoreCard key={selected._id} restaurant={selected} />}
    </MapContainer>
  );
}
