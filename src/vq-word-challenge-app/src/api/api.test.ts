/*
 * Checks the token holder, the clock header of a request, and the waits, without a real host or
 * service. Tokens are built here with chosen claims, and fake timers fix the time where the result
 * depends on it.
 */
import { encodeBase64String } from '@/core/utils/encoding';
import { createTokenHolder } from './gameToken';
import { requestGetUserInfo } from './requests';
import { getTimeoutPromise, waitInterval, waitIntervalCancellable } from './waits';

/**
 * Only the middle part carries data; the other two are there to give the token its three-part
 * shape.
 */
const tokenOf = (payload: object) =>
  `header.${encodeBase64String({ value: JSON.stringify(payload) })}.signature`;
/**
 * Whole seconds, the unit of `exp`.
 */
const now = () => Math.floor(Date.now() / 1000);

afterEach(() => jest.useRealTimers());

// The last column counts the host's calls over two requests: 1 means the held token was used
// again, 2 that it was refused. An `exp` of 0 counts as no end, while a missing `exp` makes the
// token unfit for reuse.
it.each([
  ['that is still good', { exp: now() + 600 }, 1],
  ['that never ends', { exp: 0 }, 1],
  ['that has run out', { exp: now() - 1 }, 2],
  ['without an end', {}, 2],
])('asks for a token %s as often as it must', async (_, claims, times) => {
  const [askHost, onPlayer] = [jest.fn(async () => tokenOf({ sub: 'robin', ...claims })), jest.fn()];
  const { getUserToken } = createTokenHolder(askHost, onPlayer);
  await getUserToken();
  await getUserToken();
  expect(askHost).toHaveBeenCalledTimes(times);
  expect(onPlayer).toHaveBeenCalledWith('robin');
});

// A token is held only after its payload has been read, so `torn` isn't kept and the third call
// reaches the host again.
it('asks again after no token, and after one that can’t be read', async () => {
  const answers = [undefined, 'torn', tokenOf({ exp: 0 })];
  const { getUserToken } = createTokenHolder(async () => answers.shift(), jest.fn());
  await expect(getUserToken()).rejects.toThrow('Failed to retrieve session token.');
  await expect(getUserToken()).rejects.toThrow();
  await expect(getUserToken()).resolves.toBe(tokenOf({ exp: 0 }));
});

it.each([
  ['STAGING', '1060'],
  ['PRODUCTION', undefined],
] as const)('tells a %s service the clock %s', async (buildEnvironment, clock) => {
  // 1,000,000 ms is 1000 s, and the offset of 60 makes 1060. For PRODUCTION the header is absent,
  // which `toEqual` treats like `undefined`.
  jest.useFakeTimers({ now: 1_000_000 });
  const fetch = jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('{}'));
  await requestGetUserInfo({
    baseApiUrl: 'http://game/api',
    buildEnvironment,
    token: 'T',
    timestampOffset: 60,
  });
  expect(fetch.mock.lastCall?.[1]?.headers).toEqual({
    accept: 'application/json',
    authorization: 'Bearer T',
    'x-game-clock-timestamp': clock,
  });
});

it('ends a wait early, and gives up on a slow operation', async () => {
  jest.useFakeTimers();
  const wait = waitIntervalCancellable(5000);
  wait.clearInterval();
  expect(await wait.promise).toBe(true);
  // The operation needs 2000 ms but the usual limit is 1500, so the limit wins the race.
  const outcome = getTimeoutPromise(waitInterval(2000)).catch(() => 'late');
  await jest.advanceTimersByTimeAsync(1500);
  expect(await outcome).toBe('late');
});
