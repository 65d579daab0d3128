/*
 * Looks up addresses by text and by place id. Both lookups go through `ask`, which builds the
 * address, sends the request and judges the status inside the answer. Without a root they give no
 * result instead of failing, so callers see an empty list or undefined.
 */
import Constants from 'expo-constants';
import { requestJson } from './http';
import { reportMissingAddress } from './missingAddress';

export interface AddressComponent {
  long_name: string;
  short_name: string;
  types: string[];
}

interface PlaceDetails {
  geometry: { location: { lat: number; lng: number } };
  address_components: AddressComponent[];
}

export interface Prediction {
  placeId: string;
  /** The whole address on one line, under both names. */
  address: string;
  description: string;
  mainText: string;
  secondaryText: string;
}

/**
 * One shape for both lookups: details are read from `result`, suggestions from `predictions`.
 */
interface PlacesAnswer {
  status: string;
  result?: PlaceDetails;
  predictions?: {
    place_id: string;
    description: string;
    structured_formatting: { main_text: string; secondary_text?: string };
  }[];
}

/**
 * Finding nothing is an ordinary outcome and must not throw. Any other status does.
 */
const HARMLESS_STATUSES = ['OK', 'ZERO_RESULTS', 'NOT_FOUND'];

/** The service lets an iOS key be used only by the app it was made for. */
export const getIosBundleIdentifier = () => Constants.expoConfig?.ios?.bundleIdentifier ?? '';

/** The map service's search for places. `getRoot` gives the root of its API. */
export function createPlacesService(getRoot: () => string | undefined) {
  async function ask(path: string, parameters: Record<string, string>, headers?: Record<string, string>) {
    const root = getRoot();
    if (!root) return void reportMissingAddress('places', 'no address can be looked up');
    // Encodes the values, so that spaces or `&` in what a guest types can't break the query.
    const query = new URLSearchParams(parameters);
    const answer = await requestJson<PlacesAnswer>(`${root}/place/${path}/json?${query}`, { headers });
    // The service can report a failure inside a 2xx answer, which `requestJson` lets through, so
    // the status in the body has to be checked too.
    if (!HARMLESS_STATUSES.includes(answer.status))
      throw new Error(`The places service said ${answer.status}`);
    return answer;
  }

  return {
    getPlaceDetails: async (key: string, placeId: string, headers?: Record<string, string>) =>
      (await ask('details', { key, place_id: placeId, fields: 'geometry,address_components' }, headers))
        ?.result,

    async getPredictions(
      key: string,
      input: string,
      {
        addressesOnly,
        citiesOnly,
        region,
      }: { addressesOnly?: boolean; citiesOnly?: boolean; region: string },
      headers?: Record<string, string>,
    ): Promise<Prediction[]> {
      // A flag that is off adds no `types` at all. If both are set, cities win, because the later
      // spread overwrites the earlier one. The region is sent in lower case, so `GB` becomes `gb`.
      const parameters = {
        key,
        input,
        region: region.toLowerCase(),
        ...(addressesOnly && { types: 'address' }),
        ...(citiesOnly && { types: '(cities)' }),
      };
      const answer = await ask('autocomplete', parameters, headers);
      // A missing answer or list becomes an empty list, and a place without a second line gets an
      // empty text.
      return (answer?.predictions ?? []).map(({ place_id, description, structured_formatting: parts }) => ({
        placeId: place_id,
        address: description,
        description,
        mainText: parts.main_text,
        secondaryText: parts.secondary_text ?? '',
      }));
    },
  };
}
