/*
 * Provides a map element together with functions that add and remove markers and move the view.
 * Markers live in state under their keys, and the selected key is kept beside them, so one marker
 * at most is selected. The functions reach the native map through a ref, while camera changes
 * travel back into state and out to the caller as `center` and `zoom`. Callers have to render the
 * returned `map`, because the moving functions do nothing until the ref is set.
 */
import { useEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import type { FontFace } from '@/brand/typography';
import { isIOS } from '@/core/config/environment';
import { useUIContext } from '@/core/ui-state/uiContext';
import { isValidPosition } from '@/core/utils/general';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { MapView } from '@/platform/maps/MapView';
import type { MapHandle } from '@/platform/maps/mapTypes';
import type { Coordinates } from '../../model/distance';
import { MapMarker } from './MapMarker';
import { defaultLatDelta, defaultLongDelta, defaultMapCenter, MAP_ZOOM_THRESHOLD } from './mapDefaults';
import { generateMarker, type MarkerInput, type MarkerRecord } from './markers';

/** The view without a position. */
const WHOLE_TOWN = { latDelta: 0.09128, lngDelta: 0.1086 };

const MAP_FONT: FontFace = 'PP-Neue-Montreal-Medium';

type Listener = () => void;
export type MapEventListeners = Partial<Record<'dragend' | 'onPress', Listener | Listener[]>>;

export interface MapOptions {
  /** The map follows when it changes. */
  position?: Coordinates | null;
  /** A zoom level; the browser's map takes it too. */
  initialZoomAndroid?: number;
  /** An altitude in metres. */
  initialZoomIOS?: number;
  disableControls?: boolean;
  eventListeners?: MapEventListeners;
}

/**
 * Wrapping and flattening brings a single listener, a list and a missing entry to the same form;
 * the missing one becomes `undefined` and is skipped.
 */
export function callEventListeners(name: keyof MapEventListeners, listeners?: MapEventListeners) {
  for (const listener of [listeners?.[name]].flat()) {
    if (typeof listener === 'function') listener();
  }
}

/** A map with markers. `map` takes the room that its parent gives it; the functions keep their identity. */
export function useMap({
  position,
  initialZoomAndroid,
  initialZoomIOS,
  disableControls,
  eventListeners,
}: MapOptions = {}) {
  const { formatMessage } = useIntl();
  const { currTheme } = useUIContext();
  const view = useRef<MapHandle>(null);
  const [markers, setMarkers] = useState<Record<string, MarkerRecord>>({});
  const [selectedKey, setSelectedKey] = useState<string | null>(null);
  // An invalid position counts as none, so the map opens on the default centre with the wider
  // view.
  const start = isValidPosition(position) ? position : undefined;
  // These are starting values; later ones come from the map's camera events. Without an initial
  // zoom the threshold is used: 120,000 on iOS and 10 elsewhere.
  const [camera, setCamera] = useState({
    center: start ?? defaultMapCenter,
    zoom: (isIOS() ? initialZoomIOS : initialZoomAndroid) ?? MAP_ZOOM_THRESHOLD,
  });

  const createMarker = useStableCallback((input: MarkerInput) => {
    const marker = generateMarker(input);
    // Building on the current state lets several markers created in one go all survive. An equal
    // key replaces the earlier marker.
    setMarkers((current) => ({ ...current, [marker.key]: marker }));
  });
  const removeMarker = useStableCallback((input: MarkerInput) => {
    // The key is worked out again from the input, so an equal location is enough to remove a
    // store; the original object isn't needed.
    const { key } = generateMarker(input);
    setMarkers((current) => Object.fromEntries(Object.entries(current).filter(([other]) => other !== key)));
  });
  const panTo = useStableCallback((center: Coordinates) => view.current?.panTo(center));
  const fitAndCenterFromCoords = useStableCallback((points: Coordinates[]) => view.current?.fitTo(points));

  // The effect depends on the two numbers, so a new object with the same coordinates doesn't pull
  // the map back from where the guest moved it.
  const [lat, lng] = [start?.lat, start?.lng];
  useEffect(() => {
    if (lat !== undefined && lng !== undefined) panTo({ lat, lng });
  }, [lat, lng, panTo]);

  const map = (
    <View style={{ flex: 1, width: '100%', height: '100%' }}>
      <MapView
        ref={view}
        initialView={{
          center: start ?? defaultMapCenter,
          ...(start ? { latDelta: defaultLatDelta, lngDelta: defaultLongDelta } : WHOLE_TOWN),
          level: initialZoomAndroid,
          altitude: initialZoomIOS,
        }}
        isInteractive={!disableControls}
        isDark={currTheme === 'dark'}
        fontFamily={MAP_FONT}
        labels={{
          map: formatMessage({ id: 'map' }),
          zoomIn: formatMessage({ id: 'mapZoomIn' }),
          zoomOut: formatMessage({ id: 'mapZoomOut' }),
        }}
        onCameraChange={setCamera}
        onDragEnd={() => callEventListeners('dragend', eventListeners)}
        onPress={() => {
          // A press on the map itself ends the selection before the caller's listeners run.
          setSelectedKey(null);
          callEventListeners('onPress', eventListeners);
        }}
        testID="map"
      >
        {Object.values(markers).map(({ key, onPress, ...marker }) => (
          <MapMarker
            key={key}
            {...marker}
            markerKey={key}
            onMarkerPress={onPress}
            panTo={panTo}
            selectedMarkerIndex={selectedKey}
            setSelectedMarkerIndex={setSelectedKey}
          />
        ))}
      </MapView>
    </View>
  );

  return { map, createMarker, removeMarker, panTo, fitAndCenterFromCoords, ...camera };
}
