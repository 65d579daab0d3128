/*
 * Flattens the typed components of a place into one postal address. Each field is found by its
 * component type, and a missing component reads as empty text. The options change the order within
 * the street line and the form of the country code.
 */
import { RegionToISOs } from '@/core/locale/countryCodes';
import type { AddressComponent } from '@/platform/services/placesService';

export interface PostalAddress {
  addressLine1: string;
  /** The unit. */
  addressLine2?: string;
  city: string;
  state: string;
  streetNumber: string;
  route: string;
  zip: string;
  country: string | undefined;
}

/**
 * The order is the priority: with "Aurora" as postal town and "York" as second-level area, the
 * city is "Aurora".
 */
const CITY_TYPES = [
  'locality',
  'sublocality',
  'postal_town',
  'administrative_area_level_2',
  'administrative_area_level_3',
];

const blank: AddressComponent = { long_name: '', short_name: '', types: [] };

export function parsePlaceAddress(
  components: readonly AddressComponent[] | null | undefined,
  { streetNameFirst, useISOCountry }: { streetNameFirst?: boolean; useISOCountry?: boolean } = {},
): PostalAddress {
  const find = (type: string) => components?.find(({ types }) => types.includes(type)) ?? blank;
  const [streetNumber, route] = [find('street_number').long_name, find('route').long_name];
  const line = streetNameFirst ? `${route} ${streetNumber}` : `${streetNumber} ${route}`;
  const region = find('country').short_name;
  // The address line needs both number and route. Without components the country stays an empty
  // text, but an unlisted region gives `undefined` when the ISO form is wanted.
  return {
    addressLine1: streetNumber && route ? line : '',
    addressLine2: '',
    city: CITY_TYPES.map((type) => find(type).long_name).find(Boolean) ?? '',
    route,
    state: find('administrative_area_level_1').short_name,
    streetNumber,
    zip: find('postal_code').long_name,
    country: components && useISOCountry ? RegionToISOs[region] : region,
  };
}
