/*
 * Runs LaunchDarklyHelper against a fake service that records each user it accepts and answers
 * with flags naming the last one's e-mail, so the flags show for whom they were fetched. Every
 * test launches a new helper on empty storage and starts it through initLaunchDarkly, because user
 * updates wait until the first start has ended. The tests then follow users and flags through
 * updates, sign-out, failed calls and restarts.
 */
import type { FlagService } from '@/platform/services/flagService';
import WebLocalStorage, { StorageKeys } from '../../storage/webLocalStorage';
import { initLaunchDarkly, LaunchDarklyHelper } from './launchDarklyHelper';

const noConnection = new Error('No connection');
/**
 * Never settles, so only the helper's own time limit can end a start that waits for it.
 */
const never = new Promise<never>(() => {});

/** A service whose flags tell which user they are for. */
function createFakeService() {
  // Users from configure and identify in the order of the calls. Calls with a mocked outcome
  // bypass this list.
  const sent: { key: string; email?: string; custom: Record<string, unknown> }[] = [];
  const take = async (user: object) => {
    sent.push(user as (typeof sent)[number]);
  };
  const service = {
    configure: jest.fn((_config: object, user: object) => take(user)),
    identify: jest.fn(take),
    allFlags: jest.fn(async (): Promise<Record<string, unknown>> => ({ seenBy: sent.at(-1)?.email })),
    registerAllFlagsListener: jest.fn(),
    unregisterAllFlagsListener: jest.fn(),
    jsonVariationDetail: jest.fn(async (_key: string, value: unknown) => ({ value, variationIndex: 2 })),
    close: jest.fn(async () => {}),
  } satisfies FlagService;
  return { service, sent };
}

function launch() {
  const { service, sent } = createFakeService();
  const helper = new LaunchDarklyHelper(() => service);
  // initLaunchDarkly finds its helper through getInstance, so the new one must take the
  // singleton's place.
  LaunchDarklyHelper.__hydrate(helper);
  return { helper, service, sent };
}

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  WebLocalStorage.clearAll();
});
afterEach(() => jest.useRealTimers());

it('starts as the stored user with fresh facts about the app', async () => {
  // The stored key replaces the random one, and the app's own attributes are merged last: language
  // 'old' becomes 'en', while storeNumber, which the app doesn't set, stays '7'.
  const stored = { key: 'ann', email: 'ann@example.com', custom: { language: 'old', storeNumber: '7' } };
  WebLocalStorage.setItem(StorageKeys.LAUNCH_DARKLY_USER_ATTRIBUTES, stored);
  const { sent } = launch();
  await expect(initLaunchDarkly()).resolves.toEqual({ seenBy: 'ann@example.com' });
  expect(sent).toMatchObject([
    { key: 'ann', anonymous: true, custom: { language: 'en', storeNumber: '7', host: 'NATIVE_APP' } },
  ]);
});

it('tidies an update, and sends the same one only once', async () => {
  const { helper, service } = launch();
  await initLaunchDarkly();
  // Lists become records by position, and null is kept because the merge skips only undefined.
  const update = { email: ' Ann@Example.com ', custom: { city: ' Toronto ', tags: [' a '], store: null } };
  const { newFlags, userAttributes } = await helper.updateCurrentUser(update);
  expect(newFlags).toEqual({ seenBy: 'ann@example.com' });
  expect(userAttributes).toMatchObject({
    email: 'ann@example.com',
    custom: { city: 'Toronto', tags: { 0: 'a' }, store: null, host: 'NATIVE_APP' },
  });
  expect(WebLocalStorage.getItem(StorageKeys.LAUNCH_DARKLY_USER_ATTRIBUTES)).toEqual(userAttributes);

  expect((await helper.updateCurrentUser(update)).newFlags).toBeUndefined();
  // A blank e-mail is dropped before the merge, so it can't erase the known one.
  expect((await helper.updateCurrentUser({ email: ' ' })).userAttributes.email).toBe('ann@example.com');
  expect(service.identify).toHaveBeenCalledTimes(1);
});

it('sends a user again whose identify call failed', async () => {
  const { helper, service, sent } = launch();
  await initLaunchDarkly();
  // The helper has already taken over the new user when identify fails, but hasn't marked it as
  // confirmed. That is why the same attributes are sent again although they change nothing.
  service.identify.mockRejectedValueOnce(noConnection);
  await expect(helper.updateCurrentUser({ email: 'ann@example.com' })).rejects.toBe(noConnection);
  await helper.updateCurrentUser({ email: 'ann@example.com' });
  expect(sent.at(-1)?.email).toBe('ann@example.com');
});

it.each(['reached', 'not reached'])(
  'leaves nothing of the previous guest with the service %s',
  async (state) => {
    const { helper, service, sent } = launch();
    await initLaunchDarkly();
    await helper.updateCurrentUser({ key: 'ann', custom: { device_id: 'phone' } });
    // Meant for the e-mail update below. In the second case the rejection queued next then hits
    // clearCurrentUser.
    service.identify.mockResolvedValueOnce();
    if (state === 'not reached') service.identify.mockRejectedValueOnce(noConnection);
    // Both calls are made without waiting in between, so the helper's turns alone keep the e-mail
    // out of the new guest's record.
    await Promise.allSettled([
      helper.updateCurrentUser({ email: 'ann@example.com' }),
      helper.clearCurrentUser(),
    ]);
    // When the clearing call failed, this update is what first brings the new guest to the
    // service.
    await helper.updateCurrentUser({ custom: { storeNumber: '7' } });

    const last = sent.at(-1);
    expect(last).toMatchObject({ anonymous: true, custom: { device_id: 'phone', storeNumber: '7' } });
    expect(last?.key).not.toBe('ann');
    expect(last).not.toHaveProperty('email');
    expect(WebLocalStorage.getItem(StorageKeys.LAUNCH_DARKLY_USER_ATTRIBUTES)).toEqual(last);
  },
);

it.each([
  ['fails', () => Promise.reject(noConnection)],
  ['never ends', () => never],
])('lets everyone go on with the stored flags when the start %s, and recovers later', async (_, outcome) => {
  jest.useFakeTimers();
  WebLocalStorage.setItem(StorageKeys.LAUNCH_DARKLY_FLAGS, { stored: true });
  const { helper, service } = launch();
  const hear = jest.fn();
  helper.addChangeListener(hear);
  service.configure.mockImplementationOnce(outcome);
  const start = initLaunchDarkly();
  const update = helper.updateCurrentUser({ email: 'ann@example.com' });
  // Goes past the 3000 ms limit of the start. The update was waiting for the start to end and runs
  // right after it.
  await jest.advanceTimersByTimeAsync(5000);
  await expect(start).resolves.toEqual({ stored: true });
  expect(hear).toHaveBeenCalledWith({ stored: true });
  await expect(update).resolves.toMatchObject({ newFlags: { seenBy: 'ann@example.com' } });

  // The update stored its user, so the second start configures the service with the same e-mail.
  await expect(initLaunchDarkly()).resolves.toEqual({ seenBy: 'ann@example.com' });
  expect(helper.allFlagsSync).toEqual({ seenBy: 'ann@example.com' });
});

it('passes on every change that the service reports, also after a restart', async () => {
  const { helper, service } = launch();
  const hear = jest.fn();
  helper.addChangeListener(hear);
  await initLaunchDarkly();
  await initLaunchDarkly();
  service.allFlags.mockResolvedValue({ gifts: true });
  // Each start registers the listener with its new client; the last call is the one from the
  // restart.
  const [, onChange] = service.registerAllFlagsListener.mock.lastCall ?? [];
  // The callback carries no flags and returns before the helper has read them, hence the extra
  // tick below.
  await onChange();
  await new Promise(process.nextTick);
  expect(hear).toHaveBeenLastCalledWith({ gifts: true });
  expect(helper.allFlagsSync).toEqual({ gifts: true });
});

it('names the variations of JSON flags', async () => {
  const { helper, service } = launch();
  await initLaunchDarkly();
  // The fake reports variation index 2, which is named 'Variation 3'. Null counts as JSON here
  // since its typeof is 'object'.
  service.allFlags.mockResolvedValue({ on: true, text: 'a', tabs: { 0: 'recent' }, nothing: null });
  await expect(helper.evaluateFlagVariants()).resolves.toEqual({
    on: true,
    text: 'a',
    tabs: 'Variation 3',
    nothing: 'Variation 3',
  });
});
