/*
 * Checks rules that the modules of the API layer keep together: how documents are localised and
 * stripped of client directives, how content requests are sent, which settings lead to which
 * address and how the cache tells records apart. One test reads the schema files by a path
 * relative to the working directory. The address tests change the shared settings object and put
 * it back after each case, since other tests here read the same object.
 */
import { globSync, readFileSync } from 'node:fs';
import { gql } from '@apollo/client';
import { Kind, parse, print, stripIgnoredCharacters } from 'graphql';
import { settings } from '@/core/config/settings';
import { apiConfig } from './apiConfig';
import { getConfiguredCache } from './cache/configuredCache';
import { localizeDocument } from './content-system/localizeDocument';
import { getSanityEndpoints, inRegion } from './content-system/sanityEndpoints';
import { sanityFetch } from './content-system/sanityFetch';
import { getGraphqlApiUrl, getGraphqlGatewayApiUrl } from './endpoints';
import { removeClientDirectives } from './links/directives';

/**
 * Spaces and commas mean nothing in GraphQL, so both sides are compared without them.
 */
const compact = (text: string) => stripIgnoredCharacters(text);

// The last row is the counterexample: a plain field `en` without an alias and a field that merely
// begins with `en` must both stay.
it.each([
  ['{ a { locale: en } }', '{ a { locale: fr } }'],
  ['{ a { localeRaw: enRaw } }', '{ a { localeRaw: frRaw } }'],
  ['{ a { locale: enRaw } }', '{ a { locale: frRaw } }'],
  ['{ a { locale: _LANG_ localeRaw: _LANG_Raw } }', '{ a { locale: fr localeRaw: frRaw } }'],
  ['{ a { locale: en { url } } }', '{ a { locale: fr { url } } }'],
  ['{ a { en locale: end } }', '{ a { en locale: end } }'],
])('localises %s', (written, sent) => {
  expect(compact(print(localizeDocument(parse(written), 'fr')))).toBe(compact(sent));
});

it('leaves an English document as it is', () => {
  const document = parse('{ a { locale: en } }');
  // Asks for the very same object, so a copy that prints alike would fail.
  expect(localizeDocument(document, 'en')).toBe(document);
});

// 7500 is the last length that goes by GET; one character more switches to POST.
it.each([
  [7500, 'GET'],
  [7501, 'POST'],
])('sends a content request of %i characters by %s', async (length, method) => {
  const send = jest.fn();
  const bodyWith = (id: string) =>
    JSON.stringify({ operationName: 'A', variables: { id }, query: '{ a ,  b }' });
  // The message expected for an empty ID: the variables have become JSON text, and the query has
  // lost its comma and spare spaces.
  const empty = { operationName: 'A', variables: '{"id":""}', query: '{a b}' };
  // The length is that of the URI-encoded JSON. An `x` stays one character when encoded, so the
  // filling can be counted exactly: the empty message takes 131 characters, which leaves 7369 for
  // the GET case and 7370 for the POST case.
  const filling = 'x'.repeat(length - encodeURIComponent(JSON.stringify(empty)).length);
  await sanityFetch(send)('http://content', { body: bodyWith(filling), credentials: 'omit' });
  const [address, options] = send.mock.calls[0];
  expect(options).toMatchObject({ method, credentials: 'omit' });
  // A POST carries the message as its JSON body, a GET as search parameters. Read back, both must
  // give the same members, with the variables still as text.
  const message = options.body ? JSON.parse(options.body) : Object.fromEntries(new URL(address).searchParams);
  expect(message).toEqual({ ...empty, variables: JSON.stringify({ id: filling }) });
});

describe('addresses', () => {
  const original = structuredClone(settings);
  // Copies the old values back into the same object, because the modules under test hold a
  // reference to it.
  afterEach(() => Object.assign(settings, original));

  it.each([
    [
      'test',
      'test',
      'http://localhost:3001/graphql',
      'https://dev-vn-gateway.api.kelmdallowby.example/graphql',
    ],
    ['local', 'local', 'http://localhost:3001/graphql', 'http://localhost:3002/graphql'],
    ['prod', 'dev', 'http://main', 'https://prod-vq-gateway.api.kelmdallowby.example/graphql'],
  ])('of the main API in "%s" and of the gateway in "%s"', (graphqlEnv, graphqlGatewayEnv, main, gateway) => {
    // All rows set this address, but only "prod" uses it: "test" and "local" go to the local
    // server regardless.
    const aws = { gqlApiUrl: 'http://main', gqlGatewayApiUrl: '' };
    Object.assign(settings, { graphqlEnv, graphqlGatewayEnv, config: { aws } });
    expect([getGraphqlApiUrl(), getGraphqlGatewayApiUrl()]).toEqual([main, gateway]);
  });

  it('of the content system, by region and cache', () => {
    Object.assign(settings, {
      contentDataset: 'Content',
      services: { content: 'https://{projectId}.live', contentCdn: 'https://{projectId}.cdn' },
    });
    // The region is added to the dataset in lower case, so `Content` and `CA` give `Content_ca`,
    // and `p1` takes the place of `{projectId}` in the host.
    const source = { region: 'CA', useCdn: true, sanityProjectId: 'p1' };
    expect(getSanityEndpoints(source)).toEqual({
      graphql: 'https://p1.cdn/v1/graphql/Content_ca/default',
      graphqlV2: 'https://p1.cdn/v1/graphql/Content_ca/gen2',
      groq: 'https://p1.cdn/v1/data/query/Content_ca',
    });
    // Without a region the dataset has no suffix and is written in lower case: `content`, not
    // `Content`.
    const elsewhere = getSanityEndpoints({ ...source, region: undefined, useCdn: false });
    expect(elsewhere.graphql).toBe('https://p1.live/v1/graphql/content/default');
    // A finished address can still be moved to a region: only the dataset changes, from `content`
    // to `Content_us`.
    expect(inRegion(elsewhere.graphql, 'US')).toBe('https://p1.live/v1/graphql/Content_us/default');
  });
});

it("takes the client's own directives out of a plain request", () => {
  const document = parse('query A @authRequired @gateway(flag: "f") @useCache { a @include(if: true) }');
  expect(compact(print(removeClientDirectives(document)))).toBe('query A{a@include(if:true)}');
});

describe('the cache', () => {
  // By default Apollo's cache keys a record by its type name and its `id` or `_id`. If the content
  // system and the API shared the name of such a type, records with equal IDs would be merged into
  // one.
  it("can't take one server's record for another's", () => {
    const recordsOf = (server: string) =>
      globSync(`backend/schema/${server}/*.graphql`)
        .flatMap((file) => parse(readFileSync(file, 'utf8')).definitions)
        .flatMap((definition) =>
          definition.kind === Kind.OBJECT_TYPE_DEFINITION &&
          definition.fields?.some(({ name }) => name.value === 'id' || name.value === '_id')
            ? definition.name.value
            : [],
        );
    const apiRecords = [...recordsOf('main'), ...recordsOf('gateway')];
    expect(recordsOf('content').filter((name) => apiRecords.includes(name))).toEqual([]);
  });

  const offers = gql`query Offers($ids: [String]) {
    allConfigOffers(where: { loyaltyEngineId_in: $ids }) { loyaltyEngineId name }
  }`;
  const offer = (loyaltyEngineId: string) => ({
    __typename: 'ConfigOffer',
    loyaltyEngineId,
    name: `Offer ${loyaltyEngineId}`,
  });

  it('answers offers that it has, in any order, and none when one is missing', () => {
    const cache = getConfiguredCache();
    const data = { allConfigOffers: [offer('1'), offer('2')] };
    // Only the list for 1 and 2 is written. The reads below use other arguments, so the cache can
    // answer them only by looking up each offer by its ID.
    cache.writeQuery({ query: offers, variables: { ids: ['1', '2'] }, data });
    const read = (ids?: string[]) => cache.readQuery({ query: offers, variables: { ids } });
    // The result follows the order of the IDs asked for, not the order written.
    expect(read(['2', '1'])).toEqual({ allConfigOffers: [offer('2'), offer('1')] });
    expect(read([])).toEqual({ allConfigOffers: [] });
    // Offer 1 is there but 3 was never written, so the whole answer is null instead of a shorter
    // list. Without any IDs it is null too, as nothing says which offers are meant.
    expect(read(['1', '3'])).toBeNull();
    expect(read()).toBeNull();
  });

  it('unites what different answers say of one order and of the one guest', () => {
    const cache = getConfiguredCache();
    const write = (data: Record<string, unknown>, text: string) =>
      cache.writeQuery({ query: parse(text), data });
    // The order has its own key, while cart and delivery carry no ID and live inside it. Apollo
    // would by default replace such nested objects on the second write, losing `total` and `tip`.
    const order = { __typename: 'Order', orxOrderId: '1' };
    const cart = { __typename: 'Cart' };
    const delivery = { __typename: 'Delivery' };
    write(
      { order: { ...order, cart: { ...cart, total: 5 }, delivery: { ...delivery, tip: 2 } } },
      '{ order { orxOrderId cart { total } delivery { tip } } }',
    );
    write(
      { order: { ...order, cart: { ...cart, tax: 1 }, delivery: { ...delivery, fee: 3 } } },
      '{ order { orxOrderId cart { tax } delivery { fee } } }',
    );
    write({ me: { __typename: 'User', id: 'a', email: 'e' } }, '{ me { id email } }');
    // Another ID, yet the same record: the key `User:{}` contains no field, so `b` replaces `a`
    // while the email from the first write stays.
    write({ other: { __typename: 'User', id: 'b' } }, '{ other { id } }');
    expect(cache.extract()).toMatchObject({
      'Order:{"orxOrderId":"1"}': { cart: { total: 5, tax: 1 }, delivery: { tip: 2, fee: 3 } },
      'User:{}': { id: 'b', email: 'e' },
    });
  });
});

it('sends the light clients to their stage’s main server, and from a local stage to the local one', () => {
  const { wl } = apiConfig.endpoints.graphql;

  expect(wl({ env: 'staging', brand: 'vq' })).toBe('https://staging-vq.api.kelmdallowby.example/graphql');
  // The expected address is worked out from the settings in force, so it relies on the address
  // tests having restored them.
  expect(wl({ env: 'test', brand: 'vq' })).toBe(getGraphqlApiUrl());
});
