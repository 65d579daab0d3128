/*
 * Draws the delivery map and keeps the courier's marker on it. One effect places the fixed markers
 * for pickup and dropoff, another watches the courier and moves the third marker, and both fit the
 * map to the points known so far. The watch runs only while the order has a delivery, the flag is
 * on, the screen is in sight, the marker content has finished loading and both tracking ids are
 * there.
 */
import { useEffect, useMemo, useState } from 'react';
import { useFeatureGeolocationMapMarkersQuery } from '@/api/content/generated/features.hooks';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { useFeaturesContext } from '@/content/featuresContext';
import { useApiKey } from '@/core/config/useApiKey';
import { useConfigValue } from '@/core/config/useConfigValue';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import noop from '@/core/utils/noop';
import type { LatLng } from '@/platform/maps/mapTypes';
import type { TrackingIds } from '@/platform/services/courierTracking';
import { MarkerTypes } from '@/restaurants/location/map/markers';
import { useMap } from '@/restaurants/location/map/useMap';
import { watchCourier } from './watchCourier';

type Place = { latitude?: number | null; longitude?: number | null } | null | undefined;

/**
 * Kept outside the hook, so the default is the same object at each render.
 */
const NO_CONFIG: { region?: string } = {};

export function useFeatureGeolocationMapMarkers() {
  const { featureGeolocationMapMarkersId = '', featureIdsLoading } = useFeaturesContext();
  const { data, loading } = useFeatureGeolocationMapMarkersQuery({
    variables: { featureGeolocationMapMarkersId },
    skip: featureIdsLoading || !featureGeolocationMapMarkersId,
  });
  // The wait for the id counts as loading too, since the query is skipped during it. When there is
  // no id at all the query stays skipped and the markers are null.
  return {
    featureGeolocationMapMarkers: data?.FeatureGeolocationMapMarkers ?? null,
    featureGeolocationMapMarkersLoading: featureIdsLoading || loading,
  };
}

/** The same record for as long as the place stays where it is; nothing without both coordinates. */
function usePoint(place: Place) {
  const [lat, lng] = [place?.latitude, place?.longitude];
  // The effects below depend on these records. A reloaded order with equal coordinates must not
  // give a new one, or the markers would be set and the courier's connection opened again. A
  // coordinate of 0 counts as missing.
  return useMemo(() => (lat && lng ? { lat, lng } : undefined), [lat, lng]);
}

/**
 * Leaves out the points that aren't known, so the map is fitted to one, two or three places.
 */
const present = (...points: (LatLng | undefined)[]) => points.filter((point) => point !== undefined);

interface DriverLocationOptions {
  bringgUuids: Partial<TrackingIds>;
  enableDriverLocation?: boolean;
  serverOrder: ServerOrder;
  store: Place;
}

/** A map of the restaurant, the guest's address and the courier between them. */
export function useDriverLocation({
  bringgUuids,
  enableDriverLocation,
  serverOrder,
  store,
}: DriverLocationOptions) {
  const { delivery } = serverOrder;
  // With a delivery the map starts at the guest's address, otherwise at the restaurant.
  const center = delivery ? delivery.dropoff : store;
  // State without a setter keeps the first value: the start position doesn't follow later changes
  // of the order, and its identity stays fixed for the effects that depend on it.
  const [position] = useState({ lat: center?.latitude ?? 0, lng: center?.longitude ?? 0 });
  const { map, createMarker, removeMarker, fitAndCenterFromCoords } = useMap({
    position,
    disableControls: false,
  });

  const pickup = usePoint(delivery?.pickup);
  const dropoff = usePoint(delivery?.dropoff);
  useEffect(() => {
    if (pickup) createMarker({ type: MarkerTypes.StoreActive, location: pickup, onPress: noop });
    if (dropoff) createMarker({ type: MarkerTypes.Destination, location: dropoff, onPress: noop });
    fitAndCenterFromCoords(present(pickup, dropoff));
  }, [pickup, dropoff, createMarker, fitAndCenterFromCoords]);

  const apiKey = useApiKey({ key: 'bringg' });
  const { region = '' } = useConfigValue({ key: 'bringg', defaultValue: NO_CONFIG });
  const { featureGeolocationMapMarkersLoading } = useFeatureGeolocationMapMarkers();
  const isInSight = useIsInSight();
  // Part of the effect's dependencies, so leaving the screen stops the watch and coming back
  // starts a new one.
  const mayWatch = Boolean(
    delivery && enableDriverLocation && isInSight && !featureGeolocationMapMarkersLoading,
  );
  const { order_uuid, share_uuid } = bringgUuids;
  useEffect(() => {
    if (!mayWatch || !order_uuid || !share_uuid) return;
    // Fits all three points again at each report, so the courier stays in view.
    const onMove = (location: LatLng) => {
      createMarker({ type: MarkerTypes.Driver, location });
      fitAndCenterFromCoords(present(pickup, dropoff, location));
    };
    const stop = watchCourier({ apiKey, region, ids: { order_uuid, share_uuid }, onMove });
    // Stopping comes first: after it no late report can put the marker back once it has been
    // removed.
    return () => {
      stop();
      removeMarker({ type: MarkerTypes.Driver, location: position });
    };
  }, [
    mayWatch,
    apiKey,
    region,
    order_uuid,
    share_uuid,
    pickup,
    dropoff,
    createMarker,
    removeMarker,
    position,
    fitAndCenterFromCoords,
  ]);

  return map;
}
