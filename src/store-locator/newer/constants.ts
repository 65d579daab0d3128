/*
 * Gathers the fixed values of the newer store locator, some its own and some passed on from other
 * modules, so that its code can import them from one place.
 */
import { MAP_ZOOM_THRESHOLD } from '@/restaurants/location/map/mapDefaults';

export {
  ALT_PARSE_FORMAT,
  DAYPART_FORMAT,
  LOCALE_TIME_PARSE_FORMAT,
  MIDNIGHT,
  PARSE_FORMAT,
  TWELVE_HOUR_TIME_PARSE_FORMAT,
} from '@/restaurants/model/timeFormats';
export { DEFAULT_FETCH_LIMIT, DEFAULT_SEARCH_RADIUS_IN_M } from '../model/searchDefaults';

export const DEFAULT_RESTAURANT_STATUS = 'OPEN';
export const PAN_DEBOUNCE = 200;

/** The spans of the map around one point, and across a continent. */
export const COORDINATES_DELTAS = { latitudeDelta: 0.09128, longitudeDelta: 0.1086 };
export const DEFAULT_DELTAS = { latitudeDelta: 45.03923, longitudeDelta: 61.276 };

/** An altitude on iOS, a zoom level elsewhere. */
export const defaultMapZoom = MAP_ZOOM_THRESHOLD;

/**
 * Named because two entries below share it, Canada's and the default.
 */
const toronto = { lat: 43.6531, lng: -79.3839, zoom: 5.2 };

/**
 * Map centres by two-letter country code. A code that isn't listed gives undefined, so the caller
 * has to fall back to the default entry itself.
 */
export const defaultMapCoords: Partial<Record<string, typeof toronto>> & { default: typeof toronto } = {
  ZA: { lat: -28.99346, lng: 25.07909, zoom: 4 },
  US: { lat: 39.8283459, lng: -98.5794797, zoom: 4 },
  GB: { lat: 54.00366, lng: -2.547855, zoom: 4 },
  DE: { lat: 51.1633733, lng: 10.44768691, zoom: 4 },
  CH: { lat: 46.801111, lng: 8.226667, zoom: 4 },
  CA: toronto,
  NZ: { lat: -36.848461, lng: 174.763336, zoom: 4 },
  default: toronto,
};
