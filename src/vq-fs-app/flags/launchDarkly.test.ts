/*
 * Checks which answer a flag gets before, during and after the set-up of the flag service, with
 * the service and the key request mocked. The tests share one `LaunchDarkly` object and one mock
 * client, so the steps build on each other and their order matters.
 */
import { defaultLogger } from '@/core/logging/defaultLogger';
import { getLaunchDarklyKeys } from '../api/customer/user';
import { FSAPIClient } from '../api/FSAPIClient';
import { LaunchDarkly } from './launchDarkly';
import { LaunchDarklyBool } from './launchDarklyBool';

/**
 * The client answers `true` and the default of the flag is `false`, so a `true` can only have come
 * from the service.
 */
const mockClient = { close: jest.fn(), configure: jest.fn(), boolVariation: jest.fn(async () => true) };
// Jest moves this call above the imports, and a factory may then only refer to outer variables
// whose names begin with "mock".
jest.mock('@/platform/services/flagService', () => ({ createFlagService: () => mockClient }));
jest.mock('../api/customer/user');

const idleFlag = () => LaunchDarkly.fetchBoolFlag(LaunchDarklyBool.LogoutIdleUser);
const keys = jest.mocked(getLaunchDarklyKeys);

it('answers with the defaults, except while it is set up for a user and the service answers, and goes on trying after a failure', async () => {
  jest.spyOn(defaultLogger, 'warn').mockImplementation();
  expect(await idleFlag()).toBe(false);

  // Only the second answer carries a key, so the call of `configure` below proves that a failed
  // request was repeated.
  keys
    .mockRejectedValueOnce(new Error('Offline'))
    .mockResolvedValueOnce({ status: 200, data: { mobileKey: 'key' } });
  await LaunchDarkly.init('robin');
  expect(mockClient.configure).toHaveBeenCalledWith(
    expect.objectContaining({ mobileKey: 'key' }),
    { key: 'robin', custom: { fsAppVersion: expect.any(String) } },
    expect.any(Number),
  );
  await LaunchDarkly.init('');
  expect(await idleFlag()).toBe(true);

  // Spoils a single read, which falls back to the default.
  mockClient.boolVariation.mockRejectedValueOnce(new Error('Broken'));
  expect(await idleFlag()).toBe(false);

  FSAPIClient.setFsToken('token');
  // Fails until it is replaced below, unlike the `Once` variants above.
  keys.mockRejectedValue(new Error('Offline'));
  // Has to come before the start, so that the timer for the next try is a fake one.
  jest.useFakeTimers();
  await LaunchDarkly.startForSignIn('taylor');
  expect(await idleFlag()).toBe(false);
  keys.mockResolvedValue({ status: 200, data: { mobileKey: 'key' } });
  // The async variant also lets promises settle between timers, which the repeated key request
  // needs.
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await idleFlag()).toBe(true);
  jest.useRealTimers();
});

it('keeps the flags of the guest who signed in last when an earlier start is late', async () => {
  const late = Promise.withResolvers<Awaited<ReturnType<typeof getLaunchDarklyKeys>>>();
  const answer = { status: 200, data: { mobileKey: 'key' } };
  // The first start gets the pending promise and the second an immediate answer, so they finish in
  // reverse order.
  keys.mockReturnValueOnce(late.promise).mockResolvedValueOnce(answer);
  const earlier = LaunchDarkly.init('robin');
  await LaunchDarkly.init('taylor');
  late.resolve(answer);
  // Waits until the earlier start has run to its end. Without this, a late `configure` for "robin"
  // could slip past the check.
  await earlier;
  expect(mockClient.configure.mock.lastCall?.[1]).toMatchObject({ key: 'taylor' });
  expect(await idleFlag()).toBe(true);
});
