import { isIOS } from '@/core/config/environment';

/** The spans of the view around a given position: a walk across. */
export const defaultLatDelta = 0.032;
export const defaultLongDelta = 0.044;

/** Without a position the map opens on the chain's home town. */
export const defaultMapCenter = { lat: 43.6532, lng: -79.3832 };

/** From here on the view is close enough for a search: an altitude on iOS, a zoom level elsewhere. */
export const MAP_ZOOM_THRESHOLD = isIOS() ? 120_000 : 10;

export const isZoomedInEnough = (zoom: number) =>
  isIOS() ? zoom <= MAP_ZOOM_THRESHOLD : zoom >= MAP_ZOOM_THRESHOLD;
