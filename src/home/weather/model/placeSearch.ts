/*
 * Searches cities by text and finds the coordinates of a chosen one. The map service is imported
 * on demand, so looking up a suggested city doesn't load it.
 */
import type { PlaceSearch } from '@/core/container/appServices';
import { findSuggestedCoordinates } from './places';

const loadMapService = () => import('@/restaurants/location/mapService');

/** Cities, from the map service. */
export const placeSearch: Required<PlaceSearch> = {
  async fetchLocations(text, region) {
    const cities = await (await loadMapService()).getCityPredictions(text, region);
    return cities.map(({ placeId, description, mainText, secondaryText }) => {
      // “Ontario, Canada” gives the country “Canada” by pop, which shortens the list, and then the
      // region “Ontario”. The country must therefore be read first. A lone “Singapore” leaves the
      // region undefined.
      const areas = secondaryText.split(', ');
      return {
        id: placeId,
        fullAddress: description,
        name: mainText,
        country: areas.pop(),
        region: areas.at(-1),
      };
    });
  },

  async getPlaceCoordinates(placeId) {
    const known = findSuggestedCoordinates(String(placeId));
    if (known) return known;
    const place = await (await loadMapService()).getCityDetails(String(placeId));
    if (!place) throw new Error('The map service doesn’t know the place');
    return `${place.geometry.location.lat},${place.geometry.location.lng}`;
  },
};
