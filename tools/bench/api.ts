/*
 * Measures what the API client adds to a request, as a ratio to fetching and parsing the same
 * answer without it. The answers are made in memory, so neither a network nor a server affects the
 * times. The store menu is measured first and the content requests after it, and each comparison
 * prints its own lines.
 */
import { NEVER } from 'rxjs';
import { FeatureMenuDocument } from '../../src/api/content/generated/menuFeatures';
import { createClient } from '../../src/api/createClient';
import { Header } from '../../src/api/headers';
import { loadStoreMenu } from '../../src/menu/providers/loadStoreMenu';

const ENTRIES = 500;

/** Microseconds for one run, as the median of several rounds. */
async function time(run: (round: number) => unknown, rounds: number) {
  const samples: number[] = [];
  for (let sample = 0; sample < 9; sample += 1) {
    const start = performance.now();
    for (let round = 0; round < rounds; round += 1) await run(round);
    // From milliseconds for the whole sample to microseconds for one run: 6 ms over 300 rounds is
    // 20 µs.
    samples.push(((performance.now() - start) * 1000) / rounds);
  }
  // Index 4 is the middle of the nine sorted samples, so a few slow ones, such as the first, don't
  // move the result.
  return samples.sort((first, second) => first - second)[4] as number;
}

function answering(data: object) {
  // Serialised once, outside the timed calls. The `Response` is new for each call, because its
  // body can be read only once.
  const answer = JSON.stringify({ data });
  return async () => new Response(answer, { headers: { 'content-type': 'application/json' } });
}

const send = answering({ FeatureMenu: null });

const clientIn = (language: string, fetch = send) =>
  createClient({
    addresses: { main: 'http://main', gateway: 'http://gateway' },
    headers: { [Header.LANGUAGE]: language, [Header.REGION]: 'CA' },
    localeChanges: NEVER,
    getSession: async () => null,
    getFlags: () => undefined,
    logger: { warn: () => undefined, error: () => undefined },
    // Returns the text unhashed, so no hashing is counted in the times.
    digest: async (text) => text,
    fetch,
  });

/** Measures the time from the request until all prices can be read. */
async function compareStoreMenus() {
  const storeMenu = Array.from({ length: ENTRIES }, (_, index) => ({
    __typename: 'Entity',
    id: `item-${index}`,
    isAvailable: true,
    price: { __typename: 'EntityPrice', default: index, min: index, max: index, overrides: [] },
    calories: { __typename: 'EntityCalories', default: 100, min: 100, max: 100 },
  }));
  const sendMenu = answering({ storeMenu });
  const client = clientIn('en', sendMenu);
  const plain = await time(async () => (await sendMenu()).json(), 20);
  const indexed = await time(async () => {
    const menu = await loadStoreMenu(client, {
      region: 'CA',
      storeId: '1',
      serviceMode: 'PICKUP',
      withHours: false,
    });
    // Part of the timed run: looking up all 500 entries counts, and a missing one stops the
    // benchmark.
    if (storeMenu.some(({ id }) => !menu.get(id)?.price)) throw new Error('A price is missing');
  }, 20);
  const ratio = (indexed / plain).toFixed(1);
  console.log(
    `a store's ${ENTRIES} prices: ${ratio} times the bare answer's (${(indexed / 1000).toFixed(1)} ms)`,
  );
}

async function compareContentRequests() {
  const plain = await time(async () => (await send()).json(), 300);
  for (const language of ['en', 'fr']) {
    const client = clientIn(language);
    // With `no-cache` each of the 300 rounds goes through `fetch` again, instead of being answered
    // from the cache after the first.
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

compareStoreMenus().then(compareContentRequests);
