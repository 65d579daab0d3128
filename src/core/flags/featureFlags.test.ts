/*
 * Checks how featureFlags.getFlag combines the local table with the helper's flags, and how long
 * it waits for them.
 */
import { LaunchDarklyHelper } from './client/launchDarklyHelper';
import { featureFlags } from './featureFlags';

const ask = () =>
  Promise.all(['Diagnostics', 'enable-tips', 'unknown'].map((name) => featureFlags.getFlag(name)));

beforeEach(() => {
  jest.useFakeTimers();
  // A new helper's ready promise is still pending, so each test decides whether it resolves.
  LaunchDarklyHelper.__hydrate(new LaunchDarklyHelper());
});
afterEach(() => jest.useRealTimers());

it('waits for the service, and lets the local table win', async () => {
  const answers = ask();
  const helper = LaunchDarklyHelper.getInstance();
  await jest.advanceTimersByTimeAsync(1000);
  helper.allFlagsSync = { Diagnostics: true, 'enable-tips': true };
  helper.isLaunchDarklyReadyDeferred.resolve();
  // Diagnostics is false in the local table, which beats the service's true.
  expect(await answers).toEqual([false, true, undefined]);
});

it('answers from the local table when the service never starts', async () => {
  const answers = ask();
  // Exactly the longest wait of getFlag.
  await jest.advanceTimersByTimeAsync(5000);
  expect(await answers).toEqual([false, undefined, undefined]);
});
