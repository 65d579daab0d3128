import { useEffect } from 'react';
import { View } from 'react-native';
import type { Coordinates } from '../../model/distance';
import { MarkerTypes } from './markers';
import { type MapOptions, useMap } from './useMap';

type StaticMapProps = Pick<MapOptions, 'initialZoomAndroid' | 'initialZoomIOS'> & { position: Coordinates };

/** One store and the streets around it, on a map that fills its box and takes no touches. */
export function StaticMap({ position, initialZoomAndroid = 15, initialZoomIOS = 1500 }: StaticMapProps) {
  const { map, createMarker, panTo } = useMap({
    position,
    initialZoomAndroid,
    initialZoomIOS,
    disableControls: true,
  });
  const { lat, lng } = position;
  useEffect(() => {
    createMarker({ type: MarkerTypes.StoreInActive, location: { lat, lng } });
    panTo({ lat, lng });
  }, [createMarker, panTo, lat, lng]);
  return <View style={{ flex: 1, pointerEvents: 'none' }}>{map}</View>;
}
