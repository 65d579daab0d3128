/*
 * Measures the distance between two coordinates in miles and words such a distance for the guest.
 * Miles are the common unit in between; the region decides at the end whether they are shown or
 * converted.
 */
import type { FormatMessage } from '@/core/locale/messageId';

/** In degrees. */
export interface Coordinates {
  lat: number;
  lng: number;
}

const EARTH_RADIUS_MILES = 3958.8;
const REGIONS_WITH_MILES = ['US', 'GB'];

export const convertMilesToKilometers = (miles: number) => miles * 1.60934;
export const convertMilesToMeters = (miles: number) => convertMilesToKilometers(miles) * 1000;
export const convertMilesToFeet = (miles: number) => miles * 5280;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** As the crow flies. */
export function milesBetweenCoordinates(from: Coordinates, to: Coordinates) {
  // The haversine formula needs radians, hence the conversion of each angle.
  const haversine =
    Math.sin(radians(to.lat - from.lat) / 2) ** 2 +
    Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * Math.sin(radians(to.lng - from.lng) / 2) ** 2;
  return 2 * EARTH_RADIUS_MILES * Math.asin(Math.sqrt(haversine));
}

/**
 * One decimal below 10, none from there on: 9.94 gives 9.9 and 12.4 gives 12.
 */
const rounded = (distance: number) => Number(distance.toFixed(distance < 10 ? 1 : 0));

export function readableDistanceFromStore(miles: number, region: string, formatMessage: FormatMessage) {
  if (REGIONS_WITH_MILES.includes(region)) {
    return formatMessage({ id: 'distanceInMiles' }, { distance: Math.max(rounded(miles), 0.1) });
  }
  // Rounded to tens before the unit is chosen, so 996 m becomes 1000 and reads as 1 km. Zero reads
  // as 10 m.
  const meters = Math.max(Math.round(convertMilesToMeters(miles) / 10) * 10, 10);
  return meters < 1000
    ? formatMessage({ id: 'distanceInMeters' }, { distance: meters })
    : formatMessage({ id: 'distanceInKilometers' }, { distance: rounded(meters / 1000) });
}
