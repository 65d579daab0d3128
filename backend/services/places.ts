/*
 * Imitates a map service's place search on top of the invented towns and a list of cities, and
 * takes in location tracking reports. A search builds every candidate place, words it as a
 * prediction and keeps those that match what was typed. The place itself is packed into the
 * prediction's id, so the details can be worked out from that id alone, with no memory of earlier
 * searches. Every route passes through disturbed first.
 */
import { placeInTown, type Town, towns } from '../../src/platform/maps/web/townPlan.ts';
import { disturbed } from '../servers/disturbed.ts';
import { json, type Route } from '../servers/httpServer.ts';
import type { World } from '../world/world.ts';
import { cities } from './cities.ts';

/**
 * Turns a house number into metres along its street: number 100 lies 330 metres from where the
 * numbers begin.
 */
const METERS_PER_HOUSE_NUMBER = 3.3;
/** Where the avenues' numbers begin, in metres north of the town's centre. */
const AVENUES_BEGIN = -200;
/**
 * House numbers wrap around at this value, so that a huge one still lands near the town.
 */
const HIGHEST_NUMBER = 1500;

/** A town, one of its streets, or a house in it. */
interface Place {
  town: Town;
  street?: string;
  number?: string;
}

/** Offered by the search, and unknown to the details. */
const LOST_STREET = 'Lost Lane';

/**
 * Streets and avenues share one list of names here; only locate treats them differently.
 */
const streetsOf = (town: Town) => [...Object.keys(town.streets), ...Object.keys(town.avenues)];

/** An id says nothing to anybody else. */
const hide = (name: string) => Buffer.from(name).toString('base64url');
/**
 * Missing parts become empty texts, so an id always has three fields. describe relies on this
 * order when it splits the id at the bars.
 */
const idOf = ({ town, street = '', number = '' }: Place) => hide([town.name, street, number].join('|'));

/**
 * Accents are split from their letters before the marks are removed, so "Montréal" gives
 * "montreal". Punctuation separates words, and the filter drops the empty pieces it leaves at the
 * ends.
 */
const wordsOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Mark}/gu, '')
    .toLowerCase()
    .split(/[^\p{Letter}\p{Number}]+/u)
    .filter(Boolean);

/** Whether each word of the search begins a word of the text, whatever their case and accents. */
export function beginsWordsOf(text: string, search: string) {
  // The order of words does not matter: "que mon" finds "Montréal, Quebec". A search without words
  // matches every text.
  const known = wordsOf(text);
  return wordsOf(search).every((word) => known.some((other) => other.startsWith(word)));
}

function toPrediction(place: Place) {
  const { town, street, number } = place;
  // The first part that isn't empty becomes the main text. For a town alone the joined number and
  // street are empty and fall away, so the town's name moves up.
  const [main, ...rest] = [
    [number, street].filter(Boolean).join(' '),
    town.name,
    town.province,
    town.country === 'CA' ? 'Canada' : 'USA',
  ].filter(Boolean);
  return {
    place_id: idOf(place),
    description: [main, ...rest].join(', '),
    structured_formatting: { main_text: main, secondary_text: rest.join(', ') },
  };
}

/**
 * Matches the name and region but not the country, and returns every match. The id hides the
 * city's own id, which describe recognizes by hiding each city's id again.
 */
function predictCities(words: string[]) {
  const predictions = cities
    .filter(({ name, region }) => beginsWordsOf(`${name} ${region}`, words.join(' ')))
    .map(({ id, name, region, country }) => ({
      place_id: hide(id),
      description: `${name}, ${region}, ${country}`,
      structured_formatting: { main_text: name, secondary_text: `${region}, ${country}` },
    }));
  return { status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions };
}

/** Every word typed must begin a word of the place. Any house number exists in any street. */
function predict(query: URLSearchParams) {
  const words = wordsOf(query.get('input') ?? '');
  if (query.get('types') === '(cities)') return predictCities(words);
  // Only a first word made wholly of digits counts as a house number. It is put into every
  // street's description, so "100 king" can match "100 King Street", while towns alone drop out
  // for lack of a 100.
  const number = /^\d+$/.test(words[0] ?? '') ? words[0] : undefined;
  const isHome = (town: Town) => town.country.toLowerCase() === query.get('region');
  // Towns of the region asked for come first. The sort is stable, so otherwise they keep their
  // order.
  const nearFirst = towns.toSorted((a, b) => Number(isHome(b)) - Number(isHome(a)));
  const places: Place[] = [
    ...(query.get('types') === 'address' ? [] : nearFirst.map((town) => ({ town }))),
    ...nearFirst.flatMap((town) => streetsOf(town).map((street) => ({ town, street, number }))),
    ...towns.slice(0, 1).map((town) => ({ town, street: LOST_STREET, number })),
  ];
  // Filtering must come before the cut to eight, or matches further down the list would be lost.
  const predictions = places
    .map(toPrediction)
    .filter(({ description }) => beginsWordsOf(description, words.join(' ')));
  return { status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions: predictions.slice(0, 8) };
}

function locate({ town, street = '', number }: Place) {
  // Number 1600 wraps to 100 and so lies 330 metres along. An empty number counts as 0, the
  // street's beginning.
  const along = (Number(number) % HIGHEST_NUMBER) * METERS_PER_HOUSE_NUMBER;
  const [north, east] = [town.streets[street], town.avenues[street]];
  // Streets keep a fixed distance north and their numbers grow westwards, hence the minus. Avenues
  // keep a fixed distance east and their numbers grow northwards: number 100 lies at -200 + 330 =
  // 130 metres north. Without a street, the town's centre is the answer.
  if (north !== undefined) return placeInTown(town, -along, north);
  return east === undefined ? town.center : placeInTown(town, east, AVENUES_BEGIN + along);
}

function describe(query: URLSearchParams, knowsPostalCodes: boolean) {
  const placeId = query.get('place_id') ?? '';
  // Cities are tried first, because their ids hold no town, street and number. A city's plain id
  // is accepted only while knowsPostalCodes is true.
  const city = cities.find(({ id }) => hide(id) === placeId || (knowsPostalCodes && id === placeId));
  if (city)
    return {
      status: 'OK',
      result: { geometry: { location: { lat: city.lat, lng: city.lng } }, address_components: [] },
    };
  const [name, street, number] = Buffer.from(placeId, 'base64url').toString().split('|');
  const town = towns.find((candidate) => candidate.name === name);
  // The lost street ends here, since no town lists it.
  if (!town || (street && !streetsOf(town).includes(street))) return { status: 'NOT_FOUND' };
  const [lat, lng] = locate({ town, street, number });
  const parts = {
    street_number: number,
    route: street,
    locality: town.name,
    administrative_area_level_1: town.province,
    country: town.country,
    postal_code: number && town.postalCode,
  };
  // Parts without text are left out, so a town has no route and only a numbered house has a postal
  // code.
  const address_components = Object.entries(parts)
    .filter(([, text]) => text)
    .map(([type, text]) => ({ long_name: text, short_name: text, types: [type] }));
  return { status: 'OK', result: { geometry: { location: { lat, lng } }, address_components } };
}

/**
 * The map service's search for places, and the location tracking service. Any key is accepted, but there must be one.
 */
export function placeRoutes(world: World): Route[] {
  const placeRoute = (operation: string, answer: (query: URLSearchParams) => object): Route => ({
    path: `/maps/api/place/${operation}/json`,
    handle: disturbed(
      world,
      'places',
      (request) => {
        // A missing key is reported through the status in the body, as the service's other
        // outcomes are.
        const query = new URL(request.url).searchParams;
        return json(query.get('key') ? answer(query) : { status: 'REQUEST_DENIED' });
      },
      operation,
    ),
  });
  const track = async (request: Request) => {
    if (!request.headers.get('authorization')) return json({ message: 'No key' }, 401);
    // The collection takes a list, so the single report is wrapped in one.
    world.collected.add('tracking', [await request.json()]);
    return json({});
  };
  return [
    placeRoute('autocomplete', predict),
    placeRoute('details', (query) => describe(query, !world.harder.has('placeIds'))),
    { path: '/tracking/v1/track', handle: disturbed(world, 'collectors', track) },
  ];
}
