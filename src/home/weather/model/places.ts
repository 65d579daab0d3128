/*
 * Holds the suggested cities and turns them, as well as cities found by search, into the one shape
 * in which places are stored. The suggestions carry no coordinates; these are looked up by id when
 * a place is saved, so an id must stay unique across both lists. French names are put in on
 * request, while the ids stay the same.
 */
import type { FoundPlace } from '@/core/container/appServices';
import type { WeatherLocation } from '@/core/container/weatherTypes';

/**
 * Coordinates are latitude, comma, longitude, without a space, the same form that a lookup in the
 * map service is turned into.
 */
type City = [id: string, name: string, region: string, coordinates: string];

const CANADA: City[] = [
  ['T5J', 'Edmonton', 'Alberta', '53.54,-113.49'],
  ['H3B', 'Montreal', 'Québec', '45.50,-73.57'],
  ['M5G', 'Toronto', 'Ontario', '43.66,-79.39'],
  ['V6B', 'Vancouver', 'British Columbia', '49.28,-123.11'],
  ['R3C', 'Winnipeg', 'Manitoba', '49.89,-97.15'],
];
const USA: City[] = [
  ['30303', 'Atlanta', 'Georgia', '33.75,-84.39'],
  ['14201', 'Buffalo', 'New York', '42.90,-78.89'],
  ['43215', 'Columbus', 'Ohio', '39.97,-83.00'],
  ['48226', 'Detroit', 'Michigan', '42.33,-83.05'],
  ['77002', 'Houston', 'Texas', '29.76,-95.37'],
];

const toLocations = (country: string, cities: readonly City[]) =>
  cities.map(
    ([id, name, region]): WeatherLocation => ({
      id,
      name,
      region,
      country,
      fullAddress: `${name}, ${region}, ${country}`,
    }),
  );

export const SUGGESTED_CITIES: Partial<Record<string, readonly WeatherLocation[]>> = {
  CA: toLocations('Canada', CANADA),
  US: toLocations('USA', USA),
};

const FRENCH_NAMES: Partial<Record<string, string>> = {
  Montreal: 'Montréal',
  'British Columbia': 'Colombie-Britannique',
};

/**
 * A region without a list gives an empty array. In French, Montreal becomes “Montréal, Québec,
 * Canada”: a text with no entry in the table, such as “Québec”, stays as it is.
 */
export function getSuggestedCities(country: string, language: string) {
  const cities = SUGGESTED_CITIES[country] ?? [];
  if (language !== 'fr') return cities;
  return cities.map((city) => {
    const [name = '', region = ''] = [city.name, city.region].map((text) => FRENCH_NAMES[text] ?? text);
    return { ...city, name, region, fullAddress: `${name}, ${region}, ${city.country}` };
  });
}

/** Their ids are postal codes, which mean nothing to the map service. */
export const findSuggestedCoordinates = (placeId: string) =>
  [...CANADA, ...USA].find(([id]) => id === placeId)?.[3];

/**
 * Fills missing name parts with empty text, so that joining them later doesn't write “undefined”.
 */
export const toWeatherLocation = ({
  id,
  fullAddress,
  postalCode,
  name = '',
  region = '',
  country = '',
}: FoundPlace): WeatherLocation => ({ id: String(id), fullAddress, postalCode, name, region, country });

export const NO_PLACE: WeatherLocation = { id: '', fullAddress: '', name: '', region: '', country: '' };
