/*
 * Runs `LDProvider` against a simulated flag service and checks which user and flags its context
 * shows. The mocked `requestJson` answers from the variables `version` and `reachable`, which the
 * tests change to switch flags or cut the connection. Requests with `since=` in the address hang
 * until a test calls `answerChange`, as a long poll would. Tests therefore change the variables
 * first, then release the request, then wait with `settle`.
 */
import { act, renderHook } from '@testing-library/react-native';
import { requestJson } from '@/platform/services/http';
import { settings } from '../config/settings';
import WebLocalStorage from '../storage/webLocalStorage';
import { LaunchDarklyHelper } from './client/launchDarklyHelper';
import { LaunchDarklyFlag, useFlag, useLDContext } from './flagContext';
import { LDProvider } from './LDProvider';

jest.mock('@/platform/services/http', () => ({
  ...jest.requireActual('@/platform/services/http'),
  requestJson: jest.fn(),
}));
const askService = jest.mocked(requestJson);
const noConnection = new Error('No connection');

interface AskedFor {
  key: string;
  email?: string;
  custom: Record<string, unknown>;
}

/** A stand-in for the flag service, in which only the user `ann` gets offers. */
let version = 1;
/**
 * When false, each request fails with `noConnection`.
 */
let reachable = true;
/**
 * Replaced by the resolver of the latest hanging request; until there is one, calling it does
 * nothing.
 */
let answerChange = () => {};
const answer = (user: AskedFor) => ({
  version,
  flags: {
    [LaunchDarklyFlag.ENABLE_OFFERS]: user.key === 'ann',
    [LaunchDarklyFlag.ENABLE_REORDER]: version > 1,
  },
});

// Storage, helper and service state are renewed, because they live outside the component and would
// carry a user or flags into the next test.
beforeEach(() => {
  WebLocalStorage.clearAll();
  settings.services = { flags: 'http://flags' };
  LaunchDarklyHelper.__hydrate(new LaunchDarklyHelper());
  version = 1;
  reachable = true;
  askService.mockImplementation(async (url, request) => {
    if (!reachable) throw noConnection;
    if (url.includes('since=')) {
      await new Promise<void>((resolve) => {
        answerChange = resolve;
      });
    }
    // Built after the wait, so a held request answers with the `version` set just before its
    // release.
    return answer(request?.body as AskedFor);
  });
});

const readFlags = () => ({
  context: useLDContext(),
  offers: useFlag(LaunchDarklyFlag.ENABLE_OFFERS),
  reorder: useFlag(LaunchDarklyFlag.ENABLE_REORDER),
});
const mount = () => renderHook(readFlags, { wrapper: LDProvider });
/**
 * Ten milliseconds of real time for pending promises and the renders they cause.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 10)));

it('follows the guest who signs in and out', async () => {
  const { result } = await mount();
  // Before the service has answered.
  await act(() => result.current.context.login({ cognitoId: 'ann', details: { email: 'Ann@Example.com' } }));
  await settle();
  expect(result.current).toMatchObject({ offers: true, context: { ldUserIsAuthenticated: true } });
  expect(result.current.context.ldUser).toMatchObject({ email: 'ann@example.com', anonymous: false });

  await act(() => result.current.context.logout());
  await settle();
  expect(result.current).toMatchObject({ offers: false, context: { ldUserIsAuthenticated: false } });
  expect(result.current.context.ldUser).not.toHaveProperty('email');
});

it('shows a flag that is switched while the app runs', async () => {
  const { result } = await mount();
  await settle();
  expect(result.current.reorder).toBe(false);
  const { context } = result.current;
  // A change that doesn't concern this user redraws nothing.
  version = 0.5;
  // With version 0.5 the reorder flag stays false, since 0.5 > 1 is false: the version differs but
  // the flags don't. The same context object afterwards shows that nothing was redrawn.
  answerChange();
  await settle();
  expect(result.current.context).toBe(context);
  version = 2;
  // Works only because `settle` let the next request start and set a new resolver; the earlier one
  // is already used up.
  answerChange();
  await settle();
  expect(result.current.reorder).toBe(true);
});

it('starts without a connection and finds the flags once there is one', async () => {
  // Must come before mounting, so that the timers started by the provider are the fake ones.
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  reachable = false;
  const { result } = await mount();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  await act(() => result.current.context.login({ cognitoId: 'ann' }));
  // Undefined means not known yet, unlike the false of a user without offers.
  expect(result.current.offers).toBeUndefined();

  reachable = true;
  // The provider has to try again by itself within these six seconds, and for the user who signed
  // in while offline.
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(result.current).toMatchObject({ offers: true, context: { ldUserIsAuthenticated: true } });
  jest.useRealTimers();
});

it('asks for a flag as it is for another user', async () => {
  const { result } = await mount();
  const { attemptGetUpdatedLdFlag } = result.current.context;
  const answers: unknown[] = [];
  const ask = async (key: string) =>
    answers.push(await attemptGetUpdatedLdFlag(LaunchDarklyFlag.ENABLE_OFFERS, { key }));
  await act(() => ask('ann'));
  reachable = false;
  await act(() => ask('bob'));
  // With the service out of reach, 'bob' gets false and not the true that was just found for
  // 'ann'.
  expect(answers).toEqual([true, false]);
});

it('tells the service the locale, further attributes, and the place to about a kilometre', async () => {
  const { result } = await mount();
  const { updateUserLiveLocation, updateUserLocale, updateUserAttributes } = result.current.context;
  // Both numbers are expected with two decimals: 43.64567 becomes 43.65 and -79.39951 becomes
  // -79.4.
  await act(async () => updateUserLiveLocation({ lat: 43.64567, lng: -79.39951 }));
  await act(async () => updateUserLocale({ language: 'fr', region: 'CA' }));
  // The known field `email` lands on the user itself, the extra `tier` under `custom`. The cast
  // gets the object past the parameter's type.
  await act(async () => updateUserAttributes({ email: 'ann@example.com', tier: 'gold' } as never));
  await settle();
  expect(result.current.context.ldUser).toMatchObject({
    email: 'ann@example.com',
    country: 'CA',
    custom: { latitude: 43.65, longitude: -79.4, language: 'fr', tier: 'gold' },
  });
});
