/*
 * Shows the stores around the guest on a map, and searches again where the guest asks for it. A
 * position, whether from the prop or from the reset button, goes through showGuest, which places
 * the guest's marker, pans there and starts a search. The search button runs the same search for
 * the camera's centre instead. Answers end in a marker table outside React state, read through
 * useSyncExternalStore, so that its changes redraw the map. Without a position nothing is searched
 * until the guest acts.
 */
import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { useAppDependencies } from '@/core/container/appContext';
import { useLocalization } from '@/core/locale/localizationContext';
import { useNow } from '@/core/time/clock';
import { useUIContext } from '@/core/ui-state/uiContext';
import { debounce } from '@/core/utils/general';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { MapView } from '@/platform/maps/MapView';
import type { MapHandle } from '@/platform/maps/mapTypes';
import { MapMarker } from '@/restaurants/location/map/MapMarker';
import { MarkerTypes } from '@/restaurants/location/map/markers';
import type { Coordinates } from '@/restaurants/model/distance';
import { isCatering } from '@/restaurants/model/serviceModes';
import { useOrderingRules } from '@/restaurants/useOrderingRules';
import { Box } from '@/vq-design-system/src';
import { getMarkerKind, mergeStoreLists } from '../../model/markerKinds';
import { getStorePosition } from '../../model/storePlace';
import {
  COORDINATES_DELTAS,
  DEFAULT_DELTAS,
  defaultMapCoords,
  defaultMapZoom,
  PAN_DEBOUNCE,
} from '../constants';
import type { RestaurantNode } from '../data/documents';
import { useSearchRestaurants } from '../hooks/useSearchRestaurants';
import { useStoreContext } from '../storeContext';
import { MapButtons } from './MapButtons';
import { createMarkerTable } from './markerTable';

export const defaultPosition = (country: string) => defaultMapCoords[country] ?? defaultMapCoords.default;

interface StoreMapProps {
  /** Where the guest is. Without it the map opens on the whole country. */
  position?: Coordinates | null;
  onStoreMarkerPressCallBack?: (store: RestaurantNode) => void;
}

export function StoreMap({ position, onStoreMarkerPressCallBack }: StoreMapProps) {
  const { getLocalizedStringById: text, getCurrentRegion } = useLocalization();
  const { logger } = useAppDependencies();
  const { currTheme } = useUIContext();
  const { getRestaurantsForMap } = useSearchRestaurants();
  const { serviceMode } = useStoreContext();
  const rules = useOrderingRules();
  const time = useNow();
  const region = getCurrentRegion();
  const start = position ?? defaultPosition(region);

  const view = useRef<MapHandle>(null);
  // The function itself is passed, not its result, so one table is made for each mounted map and
  // kept through its renders.
  const [table] = useState(createMarkerTable);
  const markers = useSyncExternalStore(table.subscribe, table.get);
  // Follows the map through onCameraChange and isn't fed back into it. It serves the search
  // button, which needs the zoom to know whether to show and the centre to search from.
  const [camera, updateCenterAndZoom] = useState({
    center: { lat: start.lat, lng: start.lng },
    zoom: defaultMapZoom,
  });
  const [selectedId, setSelectedId] = useState<string>();
  // This is a marker's key, handed to all markers alike. The store's own id in selectedId is
  // separate, and holds off repeated presses on the same store.
  const [selectedKey, setSelectedKey] = useState<string | null>(null);
  const [hasPanned, setHasPanned] = useState(false);
  // Made once and kept, because a debounce made anew at each render would lose track of its
  // running timer.
  const [noticePan] = useState(() => debounce(() => setHasPanned(true), PAN_DEBOUNCE));
  // Drops a pending notice on unmount.
  useEffect(() => noticePan.cancel, [noticePan]);

  const panTo = useStableCallback((center: Coordinates) => view.current?.panTo(center));

  // The marker table keeps the handler from a place's first search, so this one must see the
  // current selection and callback however old the marker is.
  const onStoreMarkerPress = useStableCallback((store: RestaurantNode) => {
    // Pressing the selected store again must not count as another event or call the owner twice.
    if (!store._id || store._id === selectedId) return;
    logger.event('element_clicked', { element_name: 'store selected', store_id: store._id }, ['analytics']);
    setSelectedId(store._id);
    onStoreMarkerPressCallBack?.(store);
  });

  // Markers only ever add up, so a late answer does no harm.
  const search = async (center: Coordinates) => {
    // The button to search this area goes at once, and comes back after the next drag.
    setHasPanned(false);
    const { NEARBY, FAVORITE, RECENT } = await getRestaurantsForMap(center);
    for (const store of mergeStoreLists(NEARBY, FAVORITE, RECENT)) {
      const markerLocation = getStorePosition(store);
      const facts = {
        isSelected: false,
        isFavorite: Boolean(store.isFavorite),
        isCatering: isCatering(serviceMode),
        region,
        rules,
        time,
      };
      const label = store.physicalAddress?.address1 ?? undefined;
      // A store without a known position is left off the map.
      if (markerLocation)
        table.createMarker({
          markerType: getMarkerKind(store, facts),
          markerLocation,
          label,
          onPress: () => onStoreMarkerPress(store),
        });
    }
  };

  const showGuest = (markerLocation?: Coordinates | null) => {
    if (!markerLocation) return;
    table.createMarker({ markerType: MarkerTypes.User, markerLocation });
    panTo(markerLocation);
    void search(markerLocation);
  };
  // Only a new position may start a search here. As an effect event, showGuest uses the current
  // service mode and rules without their changes starting one too. Positions are compared by
  // identity, so a new object with equal coordinates does search again.
  const followGuest = useEffectEvent(showGuest);
  useEffect(() => followGuest(position), [position]);

  const { latitudeDelta: latDelta, longitudeDelta: lngDelta } = position
    ? COORDINATES_DELTAS
    : DEFAULT_DELTAS;
  // React keeps key out of a component's props, so the marker gets it a second time as markerKey.
  // What remains of the record, such as the label and the icon, is spread.
  return (
    <Box flex={1}>
      <MapView
        ref={view}
        initialView={{ center: start, latDelta, lngDelta }}
        isDark={currTheme === 'dark'}
        labels={{ map: text('map'), zoomIn: text('mapZoomIn'), zoomOut: text('mapZoomOut') }}
        onCameraChange={updateCenterAndZoom}
        onDragEnd={noticePan}
        testID="store-map"
      >
        {Object.values(markers).map(({ key, markerType, markerLocation, onPress, ...marker }) => (
          <MapMarker
            key={key}
            {...marker}
            type={markerType}
            location={markerLocation}
            markerKey={key}
            onMarkerPress={onPress}
            panTo={panTo}
            selectedMarkerIndex={selectedKey}
            setSelectedMarkerIndex={setSelectedKey}
          />
        ))}
      </MapView>
      <MapButtons
        hasPanned={hasPanned}
        zoom={camera.zoom}
        handleResetLocation={showGuest}
        onPressSearch={() => search(camera.center)}
      />
    </Box>
  );
}
