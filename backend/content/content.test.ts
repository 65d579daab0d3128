/*
 * Tests the content server in two ways: some tests walk the documents of a dataset directly, the
 * others send GraphQL, GROQ and picture requests over HTTP. One backend is started before the
 * tests and shared by them, so they must not change its state. GraphQL documents go through ask,
 * which fails the test on errors and returns the data; requests whose exact form matters are
 * written out by hand.
 */
import { after, before, describe, it } from 'node:test';
import { createClient } from '@sanity/client';
import { createImageUrlBuilder } from '@sanity/image-url';
import { expect } from 'expect';
import type { DocumentNode } from 'graphql';
import { parse, print } from 'graphql';
import sharp from 'sharp';
import AllItemsQuery from '../../src/api/content/allItems.ts';
import * as homePage from '../../src/api/content/generated/homePage.ts';
import * as menuObjects from '../../src/api/content/generated/menuObjects.ts';
import * as restaurants from '../../src/api/content/generated/restaurants.ts';
import { postJson } from '../servers/postJson.ts';
import { type Backend, startBackend } from '../start.ts';
import { stores } from '../world/stores.ts';
import { getDataset } from './datasets.ts';

type Json = Record<string, unknown>;

/** Every record in a document, however deep, with the way to it. */
function* recordsIn(value: unknown, path: string): Generator<[path: string, record: Json]> {
  // Also ends the walk at texts, numbers and missing members, so a caller may pass an undefined
  // value and get nothing.
  if (typeof value !== 'object' || value === null) return;
  // A list isn't yielded itself, but its entries are walked with their index in the path, as in
  // "latte.options.0".
  if (!Array.isArray(value)) yield [path, value as Json];
  for (const [key, member] of Object.entries(value)) yield* recordsIn(member, `${path}.${key}`);
}

/**
 * An origin for datasets that are built without the server; it ends up in picture addresses that
 * these tests don't fetch.
 */
const HOUSE = 'http://house';
const project = { projectId: 'kelmlocal', dataset: 'kelm_ca' };

let backend: Backend;
before(async () => {
  backend = await startBackend();
});
after(() => backend.stop());

const send = (path: string) => fetch(backend.addresses.content + path);
const post = (path: string, body: Json) => postJson(backend.addresses.content + path, body);

/**
 * Sends the query as a GET, with its variables as JSON in the address.
 */
async function ask(document: DocumentNode, variables: Json, dataset = 'kelm_ca') {
  const search = new URLSearchParams({ variables: JSON.stringify(variables), query: print(document) });
  const response = await send(`/v1/graphql/${dataset}/default?${search}`);
  const { data, errors } = await response.json();
  expect(errors).toBeUndefined();
  return data;
}

for (const name of ['kelm_ca', 'kelm_us']) {
  it(`has no reference into the void, no id twice and no text in one language only in ${name}`, async () => {
    const dataset = await getDataset(name, HOUSE, { edits: new Map() });
    const { documents } = dataset;
    const records = documents.flatMap((document) => [...recordsIn(document, document._id)]);
    // An empty list counts as missing text, because formatted text without any lines becomes an
    // empty list of blocks.
    const isEmpty = (text: unknown) => !text || (Array.isArray(text) && text.length === 0);

    // The set drops repeated ids, so the lengths differ as soon as one id occurs twice.
    expect(documents).toHaveLength(new Set(documents.map((document) => document._id)).size);
    // Comparing with an empty list, rather than counting, makes a failure show the path of every
    // broken reference.
    expect(records.filter(([, { _ref }]) => typeof _ref === 'string' && !dataset.find(_ref))).toEqual([]);
    expect(
      records.filter(([, it]) => ('en' in it || 'fr' in it) && (isEmpty(it.en) || isEmpty(it.fr))),
    ).toEqual([]);
  });
}

it('prices whatever the menu sells, in every restaurant', async () => {
  // A name without a region brings in the restaurants of all countries, so a single dataset is
  // enough here.
  const dataset = await getDataset('kelm', HOUSE, { edits: new Map() });
  // Collects the codes at whatever depth they occur; documents without vendorConfigs add nothing.
  const codes = dataset.documents.flatMap((document) =>
    [...recordsIn(document.vendorConfigs, document._id)].flatMap(([, { constantPlu }]) => constantPlu ?? []),
  );
  const unpriced = stores
    .filter(({ hasPosData }) => hasPosData)
    .flatMap((store) => {
      // The prices are stored as JSON in a text. If a store has no price document, parsing the
      // word "undefined" throws and the test fails there.
      const prices = JSON.parse(String(dataset.find(`${store.id}-prices`)?.plus));
      return codes.filter((code) => typeof prices[`plu_${code}`] !== 'number');
    });
  // Without this a walk that found no codes would pass the next check with nothing compared.
  expect(codes.length).toBeGreaterThan(100);
  expect(unpriced).toEqual([]);
});

describe('the server', () => {
  it('answers a compressed GET in the guest’s language', async () => {
    // The aliases put the French members under names that don't depend on the language, and the
    // answer must use those names.
    const search = new URLSearchParams({
      operationName: 'GetPicker',
      variables: '{"id":"latte"}',
      query: 'query GetPicker($id:ID!){Picker(id:$id){name{locale:fr}description{localeRaw:frRaw}}}',
    });
    const response = await send(`/v1/graphql/kelm_ca/default?${search}`);
    expect(await response.json()).toEqual({
      data: {
        Picker: {
          name: { locale: 'Latté' },
          description: { localeRaw: [expect.objectContaining({ _type: 'block' })] },
        },
      },
    });
  });

  it('lists both answers about a menu object in the same order', async () => {
    const content = await ask(menuObjects.GetSectionDocument, { id: 'hot-drinks' });
    const availability = await ask(menuObjects.GetSectionAvailabilityDocument, { id: 'hot-drinks' });
    const idsOf = (answer: { Section: { options: { _id: string; options: { _key: string }[] }[] } }) =>
      answer.Section.options.map((entry) => [entry._id, entry.options.map((option) => option._key)]);
    // The two answers have to match entry by entry, since a reader may pair them by position; ids
    // and option keys are both compared in order.
    expect(idsOf(content)).toEqual(idsOf(availability));
    expect(content.Section.options).toHaveLength(10);
  });

  it('understands the upsell’s query once its language is written in', async () => {
    // The placeholder stands where a field name belongs, so it is replaced in the printed query,
    // which is then parsed again.
    const query = parse(print(AllItemsQuery).replaceAll('_LANG_', 'fr'));
    const { allItems } = await ask(query, { where: { _id_in: ['blt', 'hash-brown'] } });
    // The hash brown comes first although the filter names it last: the order of the ids asked for
    // doesn't decide the order of the answer.
    expect(allItems.map((item: { name: unknown }) => item.name)).toEqual([
      { locale: 'Galette de pommes de terre' },
      { locale: 'BLT classique' },
    ]);
  });

  it('tells the home page’s components by their type', async () => {
    const { FeatureHomePage } = await ask(homePage.FeatureAppHomePageDocument, {
      featureHomePageId: 'feature-home-page-singleton',
      isUserAuthenticated: false,
    });
    expect(FeatureHomePage.unauthenticated.components[0]).toEqual({
      _id: 'hero-morning',
      __typename: 'MainHero',
    });
  });

  it('knows only the restaurants of the region, and answers nothing for an unknown id', async () => {
    const query = restaurants.GetRestaurantsDocument;
    const filter = { number: '101002' };
    expect(await ask(query, { filter, limit: 1 })).toMatchObject({
      allRestaurants: [{ _id: 'store-101002' }],
    });
    // The same filter that finds the store in the Canadian dataset finds nothing in the American
    // one.
    expect(await ask(query, { filter, limit: 1 }, 'kelm_us')).toEqual({ allRestaurants: [] });
    // This id belongs to a picker, so asking for price data under it must give null and not a
    // document of another type.
    expect(await ask(restaurants.PosDataDocument, { id: 'latte' })).toEqual({ RestaurantPosData: null });
  });

  it('draws a picture in the width asked for, never larger than it is', async () => {
    const latte = createImageUrlBuilder({ ...project, baseUrl: backend.addresses.content }).image(
      'image-latte-1200x1200-png',
    );
    // Reads format and width from the picture's own bytes, so a correct header on a wrong picture
    // would still fail.
    const widthOf = async (picture: typeof latte) => {
      const response = await fetch(picture.url());
      const { width, format } = await sharp(await response.arrayBuffer()).metadata();
      return [response.headers.get('content-type'), format, width];
    };
    const small = latte.width(175).quality(80).fit('max');
    expect(await widthOf(small.auto('format'))).toEqual(['image/webp', 'webp', 175]);
    expect(await widthOf(small.format('jpg'))).toEqual(['image/jpeg', 'jpeg', 175]);
    // The source is 1200 wide, as its id says, so asking for 9000 gives 1200; with no format asked
    // for, it stays a PNG.
    expect(await widthOf(latte.width(9000))).toEqual(['image/png', 'png', 1200]);
  });
});

// In a GET each GROQ parameter is a JSON value under its name with a dollar sign; in a POST they
// are plain members of params. Both forms must give the same result.
it('takes POSTs with their variables as text, and GROQ either way', async () => {
  const groq = '/v1/data/query/kelm_ca';
  const query = "*[ _type == 'restaurant' && _id in $storeIds ]{_id,restaurantPosData->{_id}}";
  const storeIds = ['store-101001'];
  const picker = { variables: '{"id":"latte"}', query: 'query($id:ID!){Picker(id:$id){_id}}' };
  const answers = await Promise.all([
    post('/v1/graphql/kelm_ca/default', picker),
    send(`${groq}?${new URLSearchParams({ query, $storeIds: JSON.stringify(storeIds) })}`),
    post(groq, { query, params: { storeIds } }),
    post(groq, { query: '*[' }),
  ]);

  const result = [{ _id: 'store-101001', restaurantPosData: { _id: 'store-101001-prices' } }];
  // Promise.all keeps the order of the requests, so the answers can be compared by position; the
  // last is the query that can't be parsed.
  expect(await Promise.all(answers.map((answer) => answer.json()))).toMatchObject([
    { data: { Picker: { _id: 'latte' } } },
    { result },
    { result },
    { error: { type: 'queryParseError', query: '*[' } },
  ]);
});

it('answers the content system’s own client, and refuses a query whose parameter is missing', async () => {
  const apiHost = backend.addresses.content;
  // Without the project's host name the client sends its requests to apiHost itself, which is the
  // local server.
  const options = { apiHost, apiVersion: '2025-02-19', useProjectHostname: false, useCdn: false };
  const client = createClient({ ...project, ...options });
  const query: string = '*[_id == $id][0].number';
  expect(await client.fetch(query, { id: 'store-101001' })).toBe('101001');
  // The same query succeeded above with its parameter, so only the missing id can cause this
  // refusal.
  await expect(client.fetch(query)).rejects.toMatchObject({
    statusCode: 400,
    message: expect.stringContaining('$id referenced, but not provided'),
  });
});
