/*
 * Keeps a map's markers in an observable record under the keys that generateMarker gives.
 * createMarker adds a marker or, where its key is known, updates the one there, so repeated
 * searches don't pile up copies.
 */
import type { ReactElement } from 'react';
import { isValidPosition } from '@/core/utils/general';
import { createObservable } from '@/core/utils/observable';
import { deriveMarkerIcon, generateMarker, type MarkerTypes } from '@/restaurants/location/map/markers';
import type { Coordinates } from '@/restaurants/model/distance';

interface NewMarker {
  markerType: MarkerTypes;
  markerLocation: Coordinates;
  onPress?: () => void;
  /** For screen readers. */
  label?: string;
}

interface MarkerRecord extends NewMarker {
  key: string;
  icon: ReactElement;
  preventMarkerPress: boolean;
}

/** A map's markers: one for each place, and one each for the guest, the driver and the destination. */
export function createMarkerTable() {
  const { get, set, subscribe } = createObservable<Record<string, MarkerRecord>>({});
  // Each change sets a new object instead of altering the old one, so a subscriber that compares
  // by identity notices it. An unknown key is ignored.
  const update = (key: string, changes: Partial<MarkerRecord>) => {
    const record = get()[key];
    if (record) set({ ...get(), [key]: { ...record, ...changes } });
  };

  const updateMarkerIcon = ({ key, markerType }: Pick<MarkerRecord, 'key' | 'markerType'>) =>
    update(key, { markerType, icon: deriveMarkerIcon(markerType) });
  const updateMarkerLocation = ({ key, markerLocation }: Pick<MarkerRecord, 'key' | 'markerLocation'>) =>
    update(key, { markerLocation });

  /** Gives the new record, nothing where one was there already, and null for an impossible place. */
  function createMarker(marker: NewMarker) {
    const { markerType, markerLocation } = marker;
    if (!isValidPosition(markerLocation)) return null;
    const { key, icon, preventMarkerPress } = generateMarker({ type: markerType, location: markerLocation });
    const known = get()[key];
    // Only the type, icon and position are renewed; the first onPress and label stay. A
    // storeActive marker followed by storeFavOpen at the same place leaves one record, with the
    // later type and its icon.
    if (known) {
      if (known.markerType !== markerType) updateMarkerIcon({ key, markerType });
      updateMarkerLocation({ key, markerLocation });
      return undefined;
    }
    const record = { ...marker, key, icon, preventMarkerPress };
    set({ ...get(), [key]: record });
    return record;
  }

  return { get, subscribe, createMarker, updateMarkerIcon, updateMarkerLocation };
}
