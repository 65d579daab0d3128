/*
 * Runs the real client against miniature servers and checks both the answers and the requests that
 * led to them. `setUp` gives each test its own client, user pool and list of sent requests, while
 * the servers are started once and shared. The order of the entries in that list shows routing,
 * retries and persisted queries at work.
 */
import { createHash } from 'node:crypto';
import { NEVER } from 'rxjs';
import { type Servers, startMiniatureServers } from '#tests/miniatureServers';
import { getServerErrors } from '@/core/errors/graphQLErrors';
import { UserPool } from '@/platform/services/userPool';
import { FeatureNutritionDocument } from './content/generated/menuFeatures';
import { createClient } from './createClient';
import { StoreMenuDocument } from './gateway/generated/storeMenu';
import { Header } from './headers';
import { GetLoyaltyCardDetailsDocument, GetLoyaltyCardsDocument } from './main/generated/loyaltyCard';
import { GetRestaurantsDocument } from './main/generated/restaurants';
import { CreateOtpDocument, ValidateOtpDocument } from './main/generated/signIn';

let servers: Servers;
beforeAll(async () => {
  servers = await startMiniatureServers();
  await servers.control('reset', {});
});
afterAll(() => servers.stop());

/** An app on the miniature servers, and the list of what it has sent. */
function setUp(flags = {}) {
  const { addresses } = servers;
  const pool = new UserPool('host', () => ({
    address: `${addresses.services}/user-pool`,
    clientId: 'hostclient',
  }));
  const sent: string[] = [];
  const client = createClient({
    addresses: { main: `${addresses.main}/graphql`, gateway: `${addresses.gateway}/graphql` },
    headers: { [Header.LANGUAGE]: 'fr', [Header.REGION]: 'CA' },
    localeChanges: NEVER,
    // A failure to get a session counts as nobody being signed in.
    getSession: () => pool.getSession().catch(() => null),
    // Hands out the caller's own object, so a test can switch a flag after the client has been
    // created.
    getFlags: () => flags,
    logger: { warn: () => undefined, error: () => undefined },
    digest: async (text) => createHash('sha256').update(text).digest('hex'),
    fetch: (address, options) => {
      const { origin } = new URL(String(address));
      // Finds the server's name by its origin, which gives entries such as `POST main`. The entry
      // is made before the request goes out, so failed attempts are listed as well.
      const server = Object.entries(addresses).find(([, known]) => known === origin)?.[0];
      sent.push(`${options?.method} ${server}`);
      return fetch(address, options);
    },
  });
  return { client, pool, sent };
}

/**
 * Two session ids are in play: the one from `createOtp` goes into the validation, and the one that
 * the validation returns goes to the user pool, together with the code that came with it.
 */
async function signIn({ client, pool }: ReturnType<typeof setUp>, email: string) {
  const { data: sent } = await client.mutate({
    mutation: CreateOtpDocument,
    variables: { input: { email, platform: 'app' } },
  });
  const otpCode = (await servers.readOutbox()).find(({ to }) => to === email)?.code ?? '';
  const { data: checked } = await client.mutate({
    mutation: ValidateOtpDocument,
    variables: { input: { email, otpCode, sessionId: sent?.createOtp.sessionId ?? '' } },
  });
  const { sessionId = '', code = '' } = checked?.validateOtp ?? {};
  await pool.answerChallenge({ username: email, session: sessionId, answer: code });
}

it('answers a guest about the loyalty card once signed in, at the server that the flag names', async () => {
  const flags = { 'enable-gateway-loyalty': false };
  const app = setUp(flags);
  // Nobody is signed in yet. The `catch` turns the rejection into a value that can be examined.
  const refusal = await app.client.query({ query: GetLoyaltyCardsDocument }).catch((error) => error);
  expect(getServerErrors(refusal)).toMatchObject([{ extensions: { requestCancelled: true } }]);
  // The refusal came from the client itself: no request went out.
  expect(app.sent).toEqual([]);

  await signIn(app, 'robin@example.com');
  const { data } = await app.client.query({ query: GetLoyaltyCardsDocument });
  const { cardId = '', points } = data?.getLoyaltyCards?.[0] ?? {};
  // Empties the very array that `fetch` writes to, so that only the two requests of the loop are
  // counted.
  app.sent.length = 0;
  // Off leads to `POST main`, on to `POST gateway`. `network-only` keeps the second round from
  // being answered by the cache.
  for (const isOn of [false, true]) {
    flags['enable-gateway-loyalty'] = isOn;
    const answer = await app.client.query({
      query: GetLoyaltyCardDetailsDocument,
      variables: { cardId },
      fetchPolicy: 'network-only',
    });
    expect(answer.data?.getLoyaltyCardDetails).toMatchObject({ points });
  }
  expect(app.sent).toEqual(['POST main', 'POST gateway']);
});

it('gets content in the chosen language although the content system stumbles twice', async () => {
  const { client, sent } = setUp();
  // The content link makes three attempts at most, so two failures are the most it can get over.
  await servers.control('failure', { server: 'content', times: 2 });
  const { data } = await client.query({
    query: FeatureNutritionDocument,
    variables: { featureNutritionId: 'feature-nutrition' },
    context: { uri: `${servers.addresses.content}/v1/graphql/kelm_ca/default` },
  });
  // An accented letter shows that the French text has arrived.
  expect(JSON.stringify(data)).toMatch(/[éèà]/);
  expect(sent).toEqual(['GET content', 'GET content', 'GET content']);
});

it('sends the text of the store menu query once, and from then on its hash alone', async () => {
  const { client, sent } = setUp();
  const { data: town } = await client.query({ query: GetRestaurantsDocument, variables: { input: {} } });
  const storeId = town?.restaurants.nodes[0]?.number ?? '';
  // `as const` keeps `'MOBILE'` a literal, where a plain `string` would not fit the channel's
  // type.
  const variables = { region: 'CA', channel: 'MOBILE', storeId } as const;
  const ask = () => client.query({ query: StoreMenuDocument, variables, fetchPolicy: 'network-only' });
  await ask();
  // `splice(0)` returns the entries and empties the list for the next check. The restaurants took
  // `POST main`. The gateway didn't know the hash sent by GET, so the text followed by POST.
  expect(sent.splice(0)).toEqual(['POST main', 'GET gateway', 'POST gateway']);
  expect((await ask()).data?.storeMenu.length).toBeGreaterThan(50);
  // The gateway has the text by now, and the hash is enough.
  expect(sent).toEqual(['GET gateway']);
});
