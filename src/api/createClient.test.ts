/*
 * Runs the client from createClient against a `fetch` that records each request and plays back
 * prepared answers. The tests follow requests to the main API, the gateway and the content system,
 * and cover tokens, persisted queries, error reports, refetches and changes of locale. Answers are
 * handed out in order of arrival, whatever the operation, so an additional request in a test
 * shifts the answers of those after it.
 */
import { parse } from 'graphql';
import { Subject } from 'rxjs';
import { getServerErrors } from '@/core/errors/graphQLErrors';
import type { FlagRecord } from '@/core/flags/flagValues';
import { type ClientInputs, createClient } from './createClient';
import { StoreMenuDocument } from './gateway/generated/storeMenu';
import { Header, type Headers } from './headers';
import { GetLoyaltyCardDetailsDocument } from './main/generated/loyaltyCard';
import { GetRestaurantsDocument } from './main/generated/restaurants';

const MAIN = 'http://main/graphql';
const GATEWAY = 'http://gateway/graphql';
/**
 * The `_ca` in the path is the region; the last test expects `_us` there once the region changes.
 */
const CONTENT = 'http://content/v1/graphql/kelm_ca/default';
const session = { idToken: 'token' };

/**
 * One recorded request. `variables` is an object when it comes from a POST body, but JSON text
 * when it comes from the address of a GET.
 */
interface Sent {
  address: string;
  method: string;
  headers: Record<string, string>;
  operationName?: string;
  query: string;
  variables: unknown;
  extensions?: { persistedQuery?: { sha256Hash: string } };
}

/** A client whose requests end here; each answer is taken from the list, the last one again and again. */
function setUp({
  answers = [{ data: {} }],
  ...inputs
}: Partial<ClientInputs> & { answers?: unknown[] } = {}) {
  const sent: Sent[] = [];
  const logger = { warn: jest.fn(), error: jest.fn() };
  // The session id is present but undefined, which lets the routing test check that such a header
  // is left out.
  const headers: Headers = { [Header.LANGUAGE]: 'en', [Header.REGION]: 'CA', [Header.SESSION_ID]: undefined };
  const localeChanges = new Subject<void>();
  const client = createClient({
    addresses: { main: MAIN, gateway: GATEWAY },
    headers,
    localeChanges,
    // By default nobody is signed in and the flags are not known yet; a test that needs either
    // passes its own function.
    getSession: async () => null,
    getFlags: () => undefined,
    logger,
    // Builds a digest from the length alone, so a test can work out the expected value from the
    // text that was sent.
    digest: async (text) => `digest of ${text.length}`,
    fetch: async (address, options) => {
      // A GET carries its message in the address, a POST in its body; both are brought into one
      // record.
      const url = new URL(String(address));
      const message = options?.body
        ? JSON.parse(options.body as string)
        : Object.fromEntries(url.searchParams);
      const { method = '' } = options ?? {};
      // Cuts off the search part, so that the address of a GET equals the plain constant.
      url.search = '';
      // The message is spread first, so address, method and headers come from the exchange itself.
      sent.push({ ...message, address: String(url), method, headers: options?.headers as Sent['headers'] });
      // With answers A and B, three requests get A, B and B. `shift` alters the array that the
      // test passed in. The body of a Response can be read just once, so a Response should not
      // come last when further requests follow.
      const answer = answers.length > 1 ? answers.shift() : answers[0];
      // An Error stands for a failed connection, as `fetch` would reject.
      if (answer instanceof Error) throw answer;
      if (answer instanceof Response) return answer;
      // The `await` lets an answer be a promise, with which a test can hold a reply back.
      return new Response(JSON.stringify(await answer), { headers: { 'content-type': 'application/json' } });
    },
    ...inputs,
  });
  // `headers` and `localeChanges` are the very objects given to the client, so a test can change
  // the locale while a request is under way.
  return { client, sent, logger, headers, localeChanges };
}

/**
 * Needs a signed-in guest and follows the loyalty flag to the gateway; `plain` does neither.
 */
const flagged = { query: GetLoyaltyCardDetailsDocument, variables: { cardId: '7' } };
const plain = { query: GetRestaurantsDocument, variables: {} as never };
const flags = (value: unknown): FlagRecord => ({ 'enable-gateway-loyalty': value });

// Nothing but the boolean true leads to the gateway: false, the text 'true' and unknown flags all
// end at the main API.
it.each([
  ['without directives to the main API', plain, undefined, MAIN],
  ['to the gateway while its flag is on', flagged, flags(true), GATEWAY],
  ['to the main API while its flag is off', flagged, flags(false), MAIN],
  ['to the main API while its flag is a text', flagged, flags('true'), MAIN],
  ['to the main API before the flags are known', flagged, undefined, MAIN],
])('sends an operation %s', async (_name, request, known, address) => {
  const { client, sent } = setUp({ getSession: async () => session, getFlags: () => known });
  // Without the cache, the empty `{}` is not written to it, where the selected fields would be
  // found missing.
  await client.query({ ...request, fetchPolicy: 'no-cache' });
  expect(sent).toHaveLength(1);
  expect(sent[0]).toMatchObject({ address, method: 'POST', headers: { authorization: 'Bearer token' } });
  // Accepts `Z` as well as an offset such as `-05:00`, so the test passes in any time zone, but it
  // allows no fractions of a second.
  expect(sent[0]?.headers['x-user-datetime']).toMatch(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(Z|[+-]\d\d:\d\d)$/);
  expect(Object.keys(sent[0]?.headers ?? {})).not.toContain('x-session-id');
  // The directives steer the client and have to be gone from the text that a server receives.
  expect(sent[0]?.query).not.toMatch(/@(authRequired|gateway|useCache)/);
});

it('refuses what needs a sign-in while nobody is signed in, and sends nothing', async () => {
  const { client, sent, logger } = setUp();
  // Turns the rejection into a value that can be inspected.
  const failure = await client.query(flagged).catch((error) => error);
  expect(sent).toEqual([]);
  // The refusal takes the form of a server error, so callers read both through getServerErrors.
  // `requestCancelled` marks it as the client's own doing, and it is logged as a warning, not an
  // error.
  expect(getServerErrors(failure)).toMatchObject([
    { path: ['GetLoyaltyCardDetails'], extensions: { requestCancelled: true } },
  ]);
  expect(logger.warn).toHaveBeenCalledWith({
    message:
      'Fetch query [GetLoyaltyCardDetails] cancelled. @authRequired directive present on query but user is not authorized.',
    queryName: 'GetLoyaltyCardDetails',
  });
  expect(logger.error).not.toHaveBeenCalled();
});

it('asks for the store menu by its digest, and sends the text when the gateway does not know it', async () => {
  const notFound = {
    errors: [{ message: 'PersistedQueryNotFound', extensions: { code: 'PERSISTED_QUERY_NOT_FOUND' } }],
  };
  // The first answer rejects the digest, the second serves the request that carries the text.
  const { client, sent, logger } = setUp({ answers: [notFound, { data: { storeMenu: [] } }] });
  const variables = { region: 'CA', channel: 'MOBILE', storeId: '1' } as const;
  await client.query({ query: StoreMenuDocument, variables });
  const [first, second] = sent;
  expect(first).toMatchObject({ address: GATEWAY, method: 'GET' });
  expect(first).not.toHaveProperty('query');
  expect(second?.query).not.toMatch(/@/);
  // The digest has to belong to the exact text sent, with the directives already removed, or the
  // gateway could not match the two.
  expect(second?.extensions?.persistedQuery?.sha256Hash).toBe(`digest of ${second?.query.length}`);
  // An unknown digest is an ordinary step of this exchange and must not be logged as an error.
  expect(logger.error).not.toHaveBeenCalled();
});

it('names the operation in what the servers complain of, and logs only the variables that matter', async () => {
  // The second error is marked as cancelled, so it should keep its message unprefixed and stay out
  // of the log.
  const errors = [{ message: 'Gone' }, { message: 'Old', extensions: { requestCancelled: true } }];
  const { client, logger } = setUp({ answers: [{ errors }], getSession: async () => session });
  const failure = await client.query(flagged).catch((error) => error);
  const message = 'GraphQL error calling GetLoyaltyCardDetails: Gone';
  expect(getServerErrors(failure)?.map((error) => error.message)).toEqual([message, 'Old']);
  // Comparing the whole list of calls also proves that there was just one entry.
  expect(logger.error.mock.calls).toEqual([
    [{ error: { message }, context: { cardId: '7' }, operationName: 'GetLoyaltyCardDetails' }],
  ]);
});

it('fails when an answer holds neither data nor errors', async () => {
  const { client } = setUp({ answers: [{ data: null }], getSession: async () => session });
  await expect(client.query(plain)).rejects.toThrow('GetRestaurants: The answer was empty');
  const mutation = parse('mutation SendGift { sendGift }');
  await expect(client.mutate({ mutation })).rejects.toThrow('SendGift: The answer was empty');
});

// A status of 500 makes the exchange fail although its body holds GraphQL errors. The single log
// call shows that one failure isn't reported twice.
it('logs the errors in the answer of a refused exchange', async () => {
  const refused = new Response(JSON.stringify({ errors: [{ message: 'No' }] }), { status: 500 });
  const { client, logger } = setUp({ answers: [refused] });
  await expect(client.query(plain)).rejects.toThrow();
  expect(logger.error).toHaveBeenCalledTimes(1);
});

const refusedInWords = { message: 'JWT is invalid or expired' };
// A refusal is recognised by its code, by its message alone, or when it comes with status 401; all
// three have to lead to the same second attempt.
it.each([
  ['by code', { errors: [{ message: 'No', extensions: { code: 'UNAUTHENTICATED' } }] }],
  ['in words', { errors: [refusedInWords] }],
  ['with the status', new Response(JSON.stringify({ errors: [refusedInWords] }), { status: 401 })],
])('sends a request again with a new token when a server refuses the old one %s', async (_, refusal) => {
  const tokens = ['old', 'new'];
  // Dropping the first token makes getSession return 'new' from then on. The client has to call
  // this before it asks for the session again, or 'old' would go out twice.
  const doubtSession = jest.fn(() => void tokens.shift());
  const { client, sent } = setUp({
    answers: [refusal, { data: { a: 1 } }],
    getSession: async () => ({ idToken: tokens[0] ?? '' }),
    getFlags: () => flags(true),
    doubtSession,
  });
  const query = parse('query A @authRequired @gateway { a }');
  expect((await client.query({ query })).data).toEqual({ a: 1 });
  expect(sent).toMatchObject(
    ['old', 'new'].map((token) => ({ address: GATEWAY, headers: { authorization: `Bearer ${token}` } })),
  );
});

it('gives up when a server refuses the new token, too', async () => {
  const doubtSession = jest.fn();
  const answers = [{ errors: [refusedInWords] }];
  const { client, sent } = setUp({ answers, getSession: async () => session, doubtSession });
  await expect(client.query(flagged)).rejects.toThrow(refusedInWords.message);
  // There is one retry and no more: two requests in all. The second refusal casts doubt on the
  // session as well, hence two calls.
  expect([sent.length, doubtSession.mock.calls.length]).toEqual([2, 2]);
});

it('sends neither type names nor variables that the operation does not use', async () => {
  const { client, sent } = setUp();
  const query = parse('mutation M($a: A) { m(a: $a) }');
  // Apollo adds `__typename` to what it reads, so data passed back as input can carry it at any
  // depth, and a server would reject it as an unknown field.
  const a = { __typename: 'A', list: [{ __typename: 'B', b: 1 }] };
  await client.mutate({ mutation: query, variables: { a, extra: 1 }, fetchPolicy: 'no-cache' });
  // `extra` goes because the mutation declares only `$a`; the type names go from the object and
  // from the entry inside its list.
  expect(sent[0]?.variables).toEqual({ a: { list: [{ b: 1 }] } });
});

it('lets a mutation stand although the refresh after it fails, and waits for a refresh that works', async () => {
  // In order: the mutation works, its refetch fails, the second mutation works, and its refetch
  // brings 2.
  const answers = [{ data: { m: true } }, new Error('offline'), { data: { m: true } }, { data: { a: 2 } }];
  const { client, logger } = setUp({ answers });
  const query = parse('query A { a }');
  const commit = () =>
    client.mutate({
      mutation: parse('mutation M { m }'),
      refetchQueries: [{ query }],
      awaitRefetchQueries: true,
    });
  expect((await commit()).data).toEqual({ m: true });
  // The failed refetch is logged under the name of the mutation that caused it.
  expect(logger.error).toHaveBeenCalledWith(expect.objectContaining({ operationName: 'M' }));
  await commit();
  // Read straight after `commit`, so the value is there only if the mutation waited for its
  // refetch.
  expect(client.readQuery({ query })).toEqual({ a: 2 });
});

it('brings what the servers hold after a change to those who asked before it, too', async () => {
  // A placeholder for the type checker; the promise below replaces it at once, since its executor
  // runs synchronously.
  let answerLate = (_old: unknown) => {};
  const late = new Promise((resolve) => {
    answerLate = resolve;
  });
  const { client, sent } = setUp({ answers: [late, { data: { m: true } }, { data: { a: 2 } }] });
  const query = parse('query A { a }');
  const asked = client.query({ query });
  // Gives the query time to reach `fetch` and take the late answer; otherwise the mutation might
  // take it.
  await new Promise((resolve) => setTimeout(resolve));
  await client.mutate({
    mutation: parse('mutation M { m }'),
    refetchQueries: [{ query }],
    awaitRefetchQueries: true,
  });
  // The old answer arrives when the refetch has already brought 2. It must neither reach the first
  // caller nor overwrite the cache.
  answerLate({ data: { a: 1 } });
  expect((await asked).data).toEqual({ a: 2 });
  expect(client.readQuery({ query })).toEqual({ a: 2 });
  // The first caller gets the result of the refetch, with no fourth request.
  expect(sent.map(({ operationName }) => operationName)).toEqual(['A', 'M', 'A']);
});

describe('content', () => {
  const query = parse('query Page($id: ID!) { page(id: $id) { title { locale: en } } }');
  const request = {
    query,
    variables: { id: 'p' },
    context: { uri: CONTENT },
    fetchPolicy: 'no-cache',
  } as const;
  const page = (locale: string) => ({ data: { page: { __typename: 'P', title: { locale } } } });

  it('is asked for without the guest, and up to three times', async () => {
    // Two different troubles, a lost connection and a 503, are each followed by another attempt,
    // so the third request succeeds.
    const trouble = new Response('down', { status: 503 });
    const { client, sent } = setUp({ answers: [new Error('offline'), trouble, page('Hi')] });
    expect((await client.query(request)).data).toMatchObject({ page: { title: { locale: 'Hi' } } });
    expect(sent).toHaveLength(3);
    expect(sent[2]).toMatchObject({ address: CONTENT, method: 'GET', variables: '{"id":"p"}' });
    expect(Object.keys(sent[2]?.headers ?? {})).not.toContain('x-user-datetime');
  });

  it('isn’t asked for again when the server is silent', async () => {
    // Only its name sets this error apart from the 'offline' one, which is tried again.
    const silence = Object.assign(new Error('silent'), { name: 'TimeoutError' });
    const { client, sent } = setUp({ answers: [silence, page('Hi')] });
    await expect(client.query(request)).rejects.toThrow('silent');
    expect(sent).toHaveLength(1);
  });

  it('comes without the gaps that unpublished documents leave in its lists', async () => {
    // Gaps go from the outer list and from the list inside an entry, but a field that is null
    // itself, like `tags` of the second tile, stays null.
    const [cake, tea] = [{ tags: ['new', null] }, { tags: null }];
    const { client } = setUp({ answers: [{ data: { page: { tiles: [null, cake, null, tea] } } }] });
    const { data } = await client.query({ ...request, query: parse('{ page { tiles { tags } } }') });
    expect(data).toEqual({ page: { tiles: [{ tags: ['new'] }, { tags: null }] } });
  });

  it('comes in the new language and region when the guest changes them before the answer', async () => {
    // This answer never comes, so the query can finish only through a second request.
    const never = new Promise(() => undefined);
    const { client, sent, headers, localeChanges } = setUp({ answers: [never, page('Bonjour')] });
    const asked = client.query(request);
    // Lets the first request leave in English for Canada before the locale changes.
    await new Promise((resolve) => setTimeout(resolve));
    // The headers change before the signal, because the new request is built from them.
    Object.assign(headers, { [Header.LANGUAGE]: 'fr', [Header.REGION]: 'US' });
    localeChanges.next();
    expect((await asked).data).toMatchObject({ page: { title: { locale: 'Bonjour' } } });
    expect(sent.map(({ address }) => address)).toEqual([CONTENT, CONTENT.replace('_ca', '_us')]);
    // The pattern allows no space after the colon, although the query is written with one, so it
    // finds the language only in compacted text.
    expect(sent.map(({ query: text }) => /locale:\w+/.exec(text)?.[0])).toEqual(['locale:en', 'locale:fr']);
  });
});
