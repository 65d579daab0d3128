/*
 * Checks how session lookups are shared, repeated and given up, and what becomes of the stored
 * user name. The service is replaced by spies on `Cognito`, and fake timers stand in for the
 * pauses between attempts. A lost connection must leave the guest signed in, whereas a refusal
 * must not.
 */
import { type PoolSession, UserPoolError } from '@/platform/services/userPool';
import { identityStore } from '@/platform/storage/identityStore';
import WebLocalStorage, { StorageKeys } from '../storage/webLocalStorage';
import { Cognito, checkForUnexpectedSignOut, getCurrentSession, getCurrentSessionWrapper } from './session';

jest.mock('@/platform/storage/protectedStore', () => ({
  protectedStore: { get: async () => null, set: async () => undefined, remove: async () => undefined },
}));

const session: PoolSession = { idToken: 'id', accessToken: 'access', username: 'ada' };
const offline = new UserPoolError('NetworkError');
/**
 * Has the same code as `offline` and differs only in its cause, a timeout. The tests expect it to
 * be treated differently: one attempt instead of five.
 */
const silent = new UserPoolError('NetworkError', undefined, {
  cause: Object.assign(new Error(), { name: 'TimeoutError' }),
});
const refused = new UserPoolError('NotAuthorizedException');
const getSession = jest.spyOn(Cognito, 'getSession');
const lastSession = jest.spyOn(Cognito, 'lastSession', 'get');

beforeEach(() => {
  jest.useFakeTimers();
  // Also drops queued answers, so a failure left unused by one test cannot reach the next.
  getSession.mockReset();
  lastSession.mockReturnValue(null);
  identityStore.setItem(StorageKeys.USER_AUTH_TOKEN, 'ada');
});
afterEach(() => jest.useRealTimers());

async function afterAllRetries<T>(lookup: Promise<T>) {
  // Takes hold of the outcome before the clock moves. A lookup that rejects while the timers
  // advance would otherwise count as an unhandled rejection.
  const settled = Promise.allSettled([lookup]);
  // Has to cover the pauses of all five attempts; a longer retry schedule needs a larger number
  // here.
  await jest.advanceTimersByTimeAsync(3750);
  return (await settled)[0];
}

it('shares one lookup among all who ask while it runs, and starts afresh afterwards', async () => {
  getSession.mockResolvedValue(session);
  expect(await Promise.all([getCurrentSession(), getCurrentSession()])).toEqual([session, session]);
  expect(getSession).toHaveBeenCalledTimes(1);
  // The shared lookup has settled by now, so this call must reach the service again and raise the
  // count to two.
  await getCurrentSession();
  expect(getSession).toHaveBeenCalledTimes(2);
});

it.each([
  ['asks five times while there is no connection', [offline, offline, offline, offline, offline], 5],
  ['stops at the first answer', [offline, refused], 2],
  ['repeats nothing but lost connections', [new Error('broken store')], 1],
  ['asks a silent service once', [silent], 1],
])('%s', async (_name, failures, attempts) => {
  // Queues one failure for each expected attempt: `offline` then `refused` makes two, and the
  // second must end the retries.
  for (const failure of failures) getSession.mockRejectedValueOnce(failure);
  const outcome = await afterAllRetries(getCurrentSessionWrapper());
  // The wrapper passes on the last failure, unlike `getCurrentSession`, which the tests below
  // expect to resolve.
  expect(outcome).toEqual({ status: 'rejected', reason: failures.at(-1) });
  expect(getSession).toHaveBeenCalledTimes(attempts);
});

it.each([offline, silent])('keeps the guest signed in through a lost connection', async (failure) => {
  getSession.mockRejectedValue(failure);
  // With a last known session at hand, the lookup resolves to it once the attempts have failed.
  lastSession.mockReturnValue(session);
  expect(await afterAllRetries(getCurrentSession())).toMatchObject({ value: session });
  expect(identityStore.getItem(StorageKeys.USER_AUTH_TOKEN)).toBe('ada');
});

it('forgets the user name once the service has refused', async () => {
  getSession.mockRejectedValue(refused);
  // Awaited directly, since a refusal is not repeated and no fake timer has to advance.
  expect(await getCurrentSession()).toBeNull();
  expect(identityStore.getItem(StorageKeys.USER_AUTH_TOKEN)).toBeNull();
});

it('reports a lost sign-in once, and no lost connection', async () => {
  // The order matters: a successful check comes first, so that there is a sign-in to lose. The
  // lost connection then yields null, the refusal is reported, and the same refusal a second time
  // yields null again.
  getSession.mockResolvedValueOnce(session);
  expect(await checkForUnexpectedSignOut()).toBeNull();
  getSession.mockRejectedValue(offline);
  expect(await afterAllRetries(checkForUnexpectedSignOut())).toMatchObject({ value: null });
  getSession.mockRejectedValue(refused);
  expect(await checkForUnexpectedSignOut()).toBe(refused);
  expect(await checkForUnexpectedSignOut()).toBeNull();
  // The stored sign-in marker is gone after the report, in keeping with the second refusal going
  // unreported.
  expect(WebLocalStorage.getItem(StorageKeys.USER_SIGNED_IN_SUCCESSFULLY)).toBeNull();
});
