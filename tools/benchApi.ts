/*
 * Measures what the API client adds to two everyday jobs, and prints each as a ratio to the
 * plainest way of doing the same. Reading a price from the normalised cache is set against a
 * lookup in a Map, and a content query against parsing the bare response. The clients get a fetch
 * that answers from memory, so no network time enters the figures. The two comparisons run one
 * after the other, so neither slows the other down.
 */
import { NEVER } from 'rxjs';
import { FeatureMenuDocument } from '../src/api/content/generated/menuFeatures';
import { createClient } from '../src/api/createClient';
import { PricingAndAvailabilityFragmentDoc, StoreMenuDocument } from '../src/api/gateway/generated/storeMenu';
import { Header } from '../src/api/headers';

const ENTRIES = 500;

/** Microseconds for one run, as the median of several rounds. */
async function time(run: (round: number) => unknown, rounds: number) {
  const samples: number[] = [];
  for (let sample = 0; sample < 9; sample += 1) {
    const start = performance.now();
    // Both sides of a ratio pay for this await, even where the run is synchronous.
    for (let round = 0; round < rounds; round += 1) await run(round);
    // Milliseconds become microseconds per run: 10 ms for 5000 rounds gives 2 µs.
    samples.push(((performance.now() - start) * 1000) / rounds);
  }
  // Index 4 is the middle of nine sorted samples, so it must change along with their number.
  return samples.sort((first, second) => first - second)[4] as number;
}

const answer = JSON.stringify({ data: { FeatureMenu: null } });
/**
 * A body can be read only once, so each request needs a Response of its own.
 */
const send = async () => new Response(answer, { headers: { 'content-type': 'application/json' } });

const clientIn = (language: string) =>
  createClient({
    addresses: { main: 'http://main', gateway: 'http://gateway' },
    headers: { [Header.LANGUAGE]: language, [Header.REGION]: 'CA' },
    localeChanges: NEVER,
    getSession: async () => null,
    getFlags: () => undefined,
    logger: { warn: () => undefined, error: () => undefined },
    // Returns the text as it is, which keeps the cost of hashing out of the measurement.
    digest: async (text) => text,
    fetch: send,
  });

async function comparePrices() {
  const { cache } = clientIn('en');
  const storeMenu = Array.from({ length: ENTRIES }, (_, index) => ({
    __typename: 'Entity' as const,
    id: `item-${index}`,
    isAvailable: true,
    price: { __typename: 'EntityPrice', default: index, min: index, max: index, overrides: [] },
    calories: { __typename: 'EntityCalories', default: 100, min: 100, max: 100 },
  }));
  const variables = { region: 'CA', channel: 'MOBILE', storeId: '1' } as const;
  cache.writeQuery({ query: StoreMenuDocument, variables, data: { storeMenu } });
  const prices = new Map(storeMenu.map(({ id, price }) => [id, price.default]));
  // Wraps around, so 5000 rounds read each of the 500 entries ten times.
  const idOf = (round: number) => `item-${round % ENTRIES}`;
  const cached = await time(
    (round) =>
      cache.readFragment({ id: `Entity:${idOf(round)}`, fragment: PricingAndAvailabilityFragmentDoc })?.price,
    5000,
  );
  const mapped = await time((round) => prices.get(idOf(round)), 5000);
  console.log(`one price: ${(cached / mapped).toFixed(1)} times a Map's (${cached.toFixed(2)} µs)`);
}

async function compareContentRequests() {
  const plain = await time(async () => (await send()).json(), 300);
  for (const language of ['en', 'fr']) {
    const client = clientIn(language);
    // The no-cache policy sends every round through the client's whole request path; otherwise
    // later rounds could be answered from the cache.
    const request = await time(
      () =>
        client.query({
          query: FeatureMenuDocument,
          variables: { featureMenuId: 'menu' },
          context: { uri: 'http://content/v1/graphql/kelm_ca/default' },
          fetchPolicy: 'no-cache',
        }),
      300,
    );
    const ratio = (request / plain).toFixed(1);
    console.log(`one content request (${language}): ${ratio} times a bare one's (${request.toFixed(0)} µs)`);
  }
}

comparePrices().then(compareContentRequests);
