/*
 * Tests the sign-in against a store held in a map and against queued `fetch` answers. A second
 * pool made over the same map plays the part of a restarted app, as it shares the stored entries
 * but nothing in memory. Most cases sign in first, often with tokens that have already run out,
 * and then watch what the next `getSession` does.
 */
import { protectedStore } from '../storage/protectedStore';
import { isRefusal, UserPool } from './userPool';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outside variables if their
 * names start with `mock`, so keep that prefix.
 */
const mockEntries = new Map<string, string>();
let mockIsFull = false;
jest.mock('../storage/protectedStore', () => ({
  protectedStore: {
    get: async (name: string) => mockEntries.get(name) ?? null,
    async set(name: string, text: string) {
      // On a full phone writing fails, while reading and removing still work.
      if (mockIsFull) throw new Error('full');
      mockEntries.set(name, text);
    },
    remove: async (name: string) => void mockEntries.delete(name),
  },
}));

/**
 * The middle part of the access token is encoded JSON with the user name, as in a JWT. An
 * `ExpiresIn` of 0 gives tokens that have run out on arrival.
 */
const tokens = (name: string, ExpiresIn = 300) => ({
  AuthenticationResult: {
    IdToken: `id-${name}`,
    AccessToken: `x.${btoa(JSON.stringify({ username: name }))}.x`,
    RefreshToken: `refresh-${name}`,
    ExpiresIn,
  },
});
const refused = { __type: 'NotAuthorizedException', message: 'Refresh Token has been revoked' };

const fetch = jest.spyOn(globalThis, 'fetch');
/**
 * Queues an answer for one request. Answers are used in the order in which they were queued, so
 * the order of these calls must match that of the requests.
 */
const answerWith = (body: object, status = 200) =>
  fetch.mockImplementationOnce(async () => new Response(JSON.stringify(body), { status }));
const createPool = () => new UserPool('host', () => ({ address: 'http://pool', clientId: 'client' }));

/**
 * The guest is told by `name`, which goes into the tokens. The username that is sent stays the
 * same even for another guest.
 */
async function signIn(expiresIn?: number, pool = createPool(), name = 'ada') {
  answerWith(tokens(name, expiresIn));
  await pool.answerChallenge({ username: 'ada@example.com', session: 's', answer: 'a' });
  // Forgets the sign-in request, so that tests count just the requests that follow.
  fetch.mockClear();
  return pool;
}

beforeEach(() => {
  mockEntries.clear();
  mockIsFull = false;
  // Also drops answers that a test queued but didn't use, which would otherwise reach the next
  // test.
  fetch.mockReset();
});

it('stays signed in after a restart, without asking the service', async () => {
  await signIn();
  expect(await createPool().getSession()).toMatchObject({ idToken: 'id-ada', username: 'ada' });
  expect(fetch).not.toHaveBeenCalled();
});

describe('on a full phone', () => {
  beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

  it('a sign-in lasts until the app is closed, and the next start knows no earlier guest', async () => {
    const pool = await signIn();
    mockIsFull = true;
    await signIn(300, pool, 'bob');
    expect(await pool.getSession()).toMatchObject({ username: 'bob' });
    // Bob's tokens couldn't be stored, and Ada's must not be left behind, or the restarted app
    // would open as the wrong guest.
    await expect(createPool().getSession()).rejects.toMatchObject({ code: 'NotSignedIn' });
  });

  it('a guest whose tokens are renewed stays signed in', async () => {
    const pool = await signIn(0);
    mockIsFull = true;
    answerWith(tokens('ada'));
    expect(await pool.getSession()).toMatchObject({ username: 'ada' });
    // The renewed tokens weren't saved, so the restarted app has to renew again. This works only
    // if the failed write left the stored refresh token alone, unlike when another guest signs in.
    answerWith(tokens('ada'));
    expect(await createPool().getSession()).toMatchObject({ username: 'ada' });
  });
});

it('refreshes tokens that have run out, once for everybody who asks', async () => {
  const pool = await signIn(0);
  answerWith(tokens('fresh'));
  // Both calls start before the answer comes and have to share one request, as a single answer is
  // queued.
  const sessions = await Promise.all([pool.getSession(), pool.getSession()]);
  expect(sessions.map(({ idToken }) => idToken)).toEqual(['id-fresh', 'id-fresh']);
  expect(fetch).toHaveBeenCalledTimes(1);
});

it('gives the tokens that hold to others while new ones are awaited, and after these have failed', async () => {
  const pool = await signIn();
  // Keeps the renewal open until the test settles it.
  const renewal = Promise.withResolvers<Response>();
  fetch.mockReturnValueOnce(renewal.promise);
  const renewed = pool.getSession({ isNew: true });
  // The first tokens hold for 300 seconds, so a caller who doesn't insist on new ones needn't wait
  // for the renewal.
  expect((await pool.getSession()).idToken).toBe('id-ada');
  renewal.reject(new TypeError('offline'));
  await expect(renewed).rejects.toMatchObject({ code: 'NetworkError' });
  expect((await pool.getSession()).idToken).toBe('id-ada');

  answerWith(tokens('fresh'));
  expect((await pool.getSession({ isNew: true })).idToken).toBe('id-fresh');
});

it('gives no tokens for new that were asked for earlier', async () => {
  const pool = await signIn(0);
  const earlier = Promise.withResolvers<Response>();
  fetch.mockReturnValueOnce(earlier.promise);
  const renewed = pool.getSession();
  // Lets the first renewal reach `fetch` and take the pending answer. Otherwise it could be given
  // the one that is queued next.
  await new Promise(setImmediate);
  answerWith(tokens('verified'));
  // Joining the renewal under way would give tokens from before this call, so a request of its own
  // is expected.
  const latest = pool.getSession({ isNew: true });
  earlier.resolve(new Response(JSON.stringify(tokens('unverified'))));
  expect((await renewed).idToken).toBe('id-unverified');
  expect((await latest).idToken).toBe('id-verified');
});

// The last column says whether the sign-in ends. The same refusal comes with 400 and with 500, and
// 400 comes with two types, so neither the status nor the type is enough alone.
it.each([
  ['a refusal ends the sign-in', () => answerWith(refused, 400), true],
  ['a server in trouble does not', () => answerWith(refused, 500), false],
  ['too many requests do not', () => answerWith({ __type: 'TooManyRequestsException' }, 400), false],
  ['a lost connection does not', () => fetch.mockRejectedValueOnce(new TypeError('offline')), false],
])('%s', async (_name, prepare, ends) => {
  const pool = await signIn(0);
  prepare();
  const failure = await pool.getSession().catch((error) => error);
  // The three must agree: the error counts as a refusal, no session is left in memory, and the
  // store is empty.
  expect([isRefusal(failure), pool.lastSession === null, mockEntries.size === 0]).toEqual([ends, ends, ends]);
});

it('signs out although the service cannot be reached, and a late refresh brings nothing back', async () => {
  const pool = await signIn(0);
  let answer: (response: Response) => void = () => {};
  fetch.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const late = pool.getSession();
  // Gives the refresh time to send its request, so that the rejection queued next goes to the
  // sign-out.
  await new Promise((resolve) => setTimeout(resolve));
  fetch.mockRejectedValueOnce(new TypeError('offline'));
  await expect(pool.signOut()).rejects.toMatchObject({ code: 'NetworkError' });
  // The refresh succeeds after the sign-out. Its tokens must be neither returned nor stored.
  answer(new Response(JSON.stringify(tokens('late'))));
  await expect(late).rejects.toMatchObject({ code: 'NotSignedIn' });
  expect(await protectedStore.get('user-pool.host.refreshToken')).toBeNull();
});

it('creates an account and opens its challenge in the service’s own words', async () => {
  const pool = createPool();
  // The first answer is for `signUp`, the second for `startSignIn`, which returns the `Session` in
  // it.
  answerWith({ UserSub: 'ada', UserConfirmed: true });
  answerWith({ Session: 'challenge' });

  await pool.signUp({ username: 'ada', password: 'secret', attributes: { name: 'Ada' } });
  expect(await pool.startSignIn('ada')).toBe('challenge');
  expect(fetch.mock.calls.map(([, request]) => JSON.parse(String(request?.body)))).toEqual([
    {
      ClientId: 'client',
      Username: 'ada',
      Password: 'secret',
      UserAttributes: [{ Name: 'name', Value: 'Ada' }],
    },
    { ClientId: 'client', AuthFlow: 'CUSTOM_AUTH', AuthParameters: { USERNAME: 'ada' } },
  ]);
});
