import { ISOsToRegions } from '@/core/locale/countryCodes';
import type { Coordinates } from '@/restaurants/model/distance';
import type { Restaurant } from '@/restaurants/model/restaurant';

/** A latitude or longitude of 0 is one that nobody has entered. */
export const getStorePosition = ({
  latitude,
  longitude,
}: Pick<Restaurant, 'latitude' | 'longitude'>): Coordinates | undefined =>
  latitude && longitude ? { lat: latitude, lng: longitude } : undefined;

const countryOf = ({ physicalAddress }: Restaurant) => physicalAddress?.country?.toUpperCase() ?? '';

export const isInRegion = (store: Restaurant, region: string) => countryOf(store).startsWith(region);

/** A store without a country isn't abroad: there is no region to offer in its place. */
export const isAbroad = (store: Restaurant, region: string) =>
  Boolean(countryOf(store)) && !isInRegion(store, region);

export const getRestaurantCountry2Char = (store: Restaurant): string =>
  ISOsToRegions[countryOf(store)] ?? countryOf(store).slice(0, 2);
