/*
 * Checks from outside what the HTTP servers let in: which network addresses, hosts and origins
 * reach them, how large or costly a request may be, and that malformed input is answered as the
 * asker's fault. All tests share one backend, and nothing is reset between them except by the
 * reset request among the cases.
 */
import { request } from 'node:http';
import { networkInterfaces } from 'node:os';
import { after, before, it } from 'node:test';
import { expect } from 'expect';
import { type Backend, startBackend } from '../start.ts';

let backend: Backend;
before(async () => {
  backend = await startBackend();
});
after(() => backend.stop());

type Server = keyof Backend['addresses'];

/** Unlike `fetch`, it sends any host and any body. */
const statusOf = (server: Server, line: string, headers: Record<string, string> = {}, body = '') =>
  new Promise<number | undefined>((resolve, reject) => {
    const [method, path] = line.split(' ');
    // The length counts characters, which equals bytes only for ASCII, so the bodies here must be
    // ASCII. The given headers come last and can replace these, the host among them.
    const all = { 'content-type': 'application/json', 'content-length': body.length, ...headers };
    request(backend.addresses[server], { method, path, headers: all }, (answer) =>
      resolve(answer.resume().statusCode),
    )
      .on('error', reject)
      .end(body);
  });

it('cannot be reached from the network', async () => {
  const { port } = new URL(backend.addresses.services);
  const outer = Object.values(networkInterfaces()).flatMap((list = []) =>
    list.filter(({ family, internal }) => family === 'IPv4' && !internal).map(({ address }) => address),
  );
  for (const host of ['127.0.0.2', ...outer]) {
    await expect(
      fetch(`http://${host}:${port}/flags`, { signal: AbortSignal.timeout(1000) }),
    ).rejects.toThrow();
  }
});

const app = { origin: 'http://localhost:8081' };
// The app may read the flags, but private routes refuse it, as its port makes it another origin.
// The origin "null" is no URL and so has no host to allow. The last case passes because host and
// origin agree; the port they name need not be the real one.
for (const [who, line, headers, status] of [
  ['the app', 'GET /flags', app, 200],
  ['a foreign page', 'GET /flags', { origin: 'https://elsewhere.example' }, 403],
  ['a sandboxed page', 'GET /flags', { origin: 'null' }, 403],
  ['a name that was pointed here', 'GET /outbox.json', { host: 'elsewhere.example' }, 403],
  ['another local page', 'GET /outbox.json', app, 403],
  ['another local page', 'GET /collect/logs', app, 403],
  ['another local page', 'POST /control/reset', app, 403],
  ['its own page', 'POST /control/reset', { host: 'localhost:1', origin: 'http://localhost:1' }, 204],
] as const) {
  it(`answers ${line} of ${who} with ${status}`, async () => {
    expect(await statusOf('services', line, headers)).toBe(status);
  });
}

it('lets only local pages show its own in a frame, where they could run scripts in them', async () => {
  const { headers } = await fetch(`${backend.addresses.services}/support-chat`);
  expect(headers.get('content-security-policy')).toMatch(
    /^frame-ancestors( http:\/\/(localhost|127\.0\.0\.1):\*)+$/,
  );
});

it('refuses a body that is too large, and a query that would never end', async () => {
  // Twice the usual limit of 2 ** 20 bytes.
  expect(await statusOf('main', 'POST /graphql', {}, 'x'.repeat(2 ** 21))).toBe(413);
  // Four nested counts over all documents, the innermost tied to the outermost, so no level can be
  // worked out just once: 100 documents would take 100 million comparisons.
  const query = 'count(*[count(*[count(*[count(*[_id != ^.^.^._id]) > 0]) > 0]) > 0])';
  expect(await statusOf('content', 'POST /v1/data/query/kelm_ca', {}, JSON.stringify({ query }))).toBe(400);
});

it('takes nothing malformed for a fault of its own', async () => {
  const pool = (action: string) => ({ 'x-amz-target': `Pool.${action}` });
  const targets: [Server, string, Record<string, string>?][] = [
    ['main', 'POST /graphql'],
    ['main', 'GET /graphql?variables={'],
    ['gateway', 'POST /graphql'],
    ['content', 'POST /v1/graphql/kelm_ca/default'],
    ['content', 'POST /v1/data/query/kelm_ca'],
    ['content', 'GET /v1/data/query/kelm_ca?query=1&$id={'],
    ['content', 'GET /images/p/d/latte-1200x1200.png?fm=constructor'],
    ['services', 'POST /collect/logs'],
    ['services', 'POST /control/clock', { accept: 'text/html', referer: 'nowhere' }],
    ['services', 'TRACE /flags'],
    ['services', 'GET /flags', { host: '[' }],
    ...['SignUp', 'InitiateAuth', 'RespondToAuthChallenge', 'GetUser'].map(
      (action): (typeof targets)[number] => ['services', 'POST /user-pool', pool(action)],
    ),
  ];
  // Each body bends a single field of an otherwise usual request, so that the odd value gets past
  // the checks on the others. Eleven fields with five odd values and the five broken bodies make
  // 60 for each target.
  const fields = `query variables params extensions hour advanceMinutes Username UserAttributes AuthParameters
    ChallengeResponses AccessToken`.split(/\s+/);
  const usual = { query: '{__typename}', ClientId: 'hostclient', Password: 'x', AuthFlow: 'CUSTOM_AUTH' };
  const odd = [null, 1e300, '{', [null], { USERNAME: 1, persistedQuery: { sha256Hash: 1 } }];
  const bodies = [
    ...['', '{', 'null', '7', '[null]'],
    ...fields.flatMap((field) => odd.map((value) => JSON.stringify({ ...usual, [field]: value }))),
  ];
  const faults: string[] = [];
  for (const [server, line, headers] of targets) {
    for (const body of bodies) {
      // Collected rather than thrown, so that one run names every fault. A GET with a body is
      // refused before its handler, so only the empty body tests the handlers of those lines.
      if ((await statusOf(server, line, headers, body)) === 500) faults.push(`${line} ${body}`);
    }
  }
  expect(faults).toEqual([]);
  // An hour of 1e300 lies beyond what a date can hold; had the clock taken it, its time would be
  // NaN from then on.
  expect(backend.world.clock.now().getTime()).not.toBeNaN();
});
