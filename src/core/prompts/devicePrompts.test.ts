/*
 * Checks what each device prompt resolves or rejects with when the platform modules around it
 * grant, refuse or fail. Those modules are mocked, so no real prompt appears, and each test sets
 * the answers it needs. The outcomes matter to callers, which tell a refusal from a failure by
 * them.
 */
import { Linking, Platform } from 'react-native';
import {
  checkIfLocationPermissionIsPreapproved,
  PromptState,
  promptUserForLocationPermission,
} from '@/platform/permissions/locationPermission';
import { getTrackingPermission, requestTrackingPermission } from '@/platform/permissions/trackingPermission';
import { updateMParticleATTStatus } from '../analytics/mParticleAdapter';
import { appTrackingTransparency, enableLocation, openPushSetting, promptReview } from './devicePrompts';

jest.mock('../analytics/mParticleAdapter');
jest.mock('@/platform/permissions/locationPermission');
jest.mock('@/platform/permissions/trackingPermission');
jest.mock('@/platform/device/position', () => ({ getUsersCurrentPosition: async () => 'here' }));
// Rejects on every request, which is what the rating test at the end relies on.
jest.mock('@/platform/device/storeReview', () => ({
  requestStoreReview: () => Promise.reject(new Error('No store')),
}));

const { GRANTED, DENIED, PROMPT } = PromptState;

// Forgets calls but not implementations, so a test must set its own answers rather than count on a
// clean mock.
beforeEach(() => jest.clearAllMocks());

test.each([
  [GRANTED, undefined, 'here'],
  [DENIED, undefined, undefined],
  [PROMPT, GRANTED, 'here'],
  [PROMPT, DENIED, 'User denied location permission'],
  [PROMPT, undefined, 'Prompt For Location Permissions error'],
])('a location permission of %s, answered with %s, ends in: %s', async (known, answer, outcome) => {
  jest.mocked(checkIfLocationPermissionIsPreapproved).mockResolvedValue(known);
  // A row without an answer makes the prompt itself reject. The rows already granted or denied
  // never get this far.
  jest
    .mocked(promptUserForLocationPermission)
    .mockImplementation(async () => answer ?? Promise.reject(new Error('No prompt')));
  // Turns a rejection into a plain value, so one comparison serves positions, refusals and
  // failures alike.
  expect(await enableLocation().catch((reason) => reason)).toBe(outcome);
});

test('asks about tracking only while the phone allows the question, and tells analytics the answer', async () => {
  jest.mocked(requestTrackingPermission).mockResolvedValue({ status: 'granted' } as never);
  // The three answers are used up in order by the three calls below: refused for good, still open,
  // and failing.
  jest
    .mocked(getTrackingPermission)
    .mockResolvedValueOnce({ status: 'denied', canAskAgain: false } as never)
    .mockResolvedValueOnce({ status: 'undetermined', canAskAgain: true } as never)
    .mockRejectedValueOnce(new Error('No module'));
  for (const status of ['denied', 'granted', undefined]) expect(await appTrackingTransparency()).toBe(status);
  // One entry for three calls: neither the known refusal nor the failure is passed to analytics.
  expect(jest.mocked(updateMParticleATTStatus).mock.calls).toEqual([['granted']]);
});

test('opens the settings in each phone’s way', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue(undefined);
  openPushSetting();
  // The first call ran with the preset's iOS value. The replacement is undone before the
  // comparison, so a failing expectation cannot leave Android set for later tests.
  const android = jest.replaceProperty(Platform, 'OS', 'android');
  openPushSetting();
  android.restore();
  expect([openURL.mock.calls, openSettings.mock.calls]).toEqual([[['app-settings:']], [[]]]);
});

test('a rating that can’t be asked for troubles nobody', () =>
  expect(promptReview()).resolves.toBeUndefined());
