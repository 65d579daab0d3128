import { env, getApiKey, isIOS, ORXEnv } from '@/core/config/environment';
import { getServiceAddress } from '@/core/config/settings';
import { createPlacesService, getIosBundleIdentifier } from '@/platform/services/placesService';

/** Stands at the head of what is logged about the map service. */
export const MAPS_TAG = '[Maps]';

function getApiRoot() {
  const address = getServiceAddress('maps');
  return address && `${address}/maps/api`;
}

export const GOOGLE_MAPS_API_BASE_URL = getApiRoot() ?? '';

/** For a page that loads the places library as a script. The app itself asks over HTTP. */
export const getGoogleApiSrcPath = (key: string) =>
  `${GOOGLE_MAPS_API_BASE_URL}/js?key=${key}&libraries=places`;

const places = createPlacesService(getApiRoot);

let libraryKey: string | undefined;

export const geolocationLibraryIsLoaded = () => libraryKey !== undefined;

/** There is nothing to fetch: the search is ready once it has its key. */
export async function loadGeolocationLibrary(key: string) {
  libraryKey = key;
}

export const getIosHeaders = () => ({
  'X-Ios-Bundle-Identifier':
    env() === ORXEnv.PROD ? getIosBundleIdentifier() : `${getIosBundleIdentifier()}.${env()}`,
});

export const { getPlaceDetails } = places;

const getAndroidKey = () => getApiKey({ key: 'googleMapsAndroid' }) ?? getApiKey({ key: 'googleMaps' }) ?? '';

export const getPlaceDetailsAndroid = (placeId: string) => getPlaceDetails(getAndroidKey(), placeId);

export const getAutocompletePredictions = (
  text: string,
  options: { addressesOnly?: boolean; region: string },
) => places.getPredictions(libraryKey ?? '', text, options, isIOS() ? getIosHeaders() : undefined);

const getAccess = () =>
  isIOS()
    ? { key: getApiKey({ key: 'googleMapsIOS' }) ?? '', headers: getIosHeaders() }
    : { key: getAndroidKey() };

export function getCityPredictions(text: string, region: string) {
  const { key, headers } = getAccess();
  return places.getPredictions(key, text, { citiesOnly: true, region }, headers);
}

export function getCityDetails(placeId: string) {
  const { key, headers } = getAccess();
  return getPlaceDetails(key, placeId, headers);
}
