/*
 * Checks which paths start a prompt and what the push prompt reports, with the real device prompts
 * running over a mocked permission module.
 */
import { waitFor } from '@testing-library/react-native';
import { getPushPermission, requestPushPermission } from '@/platform/permissions/pushPermission';
import { checkForOSPrompts } from './osPrompts';

jest.mock('@/platform/permissions/pushPermission', () => ({
  getPushPermission: jest.fn(),
  requestPushPermission: jest.fn(),
}));

// The first two split into four and two pieces, '/os/push' has the wrong case, and the last two
// name no known prompt.
it.each(['/OS/push/now', 'OS/push', '/os/push', '/OS/push?a=1', '/OS/camera'])(
  'leaves %s to navigation',
  (path) => {
    expect(checkForOSPrompts(path)).toBe(false);
  },
);

it.each([
  [{ status: 'undetermined' }, 'granted'],
  [{ status: 'denied', ios: { status: 0 } }, 'granted'],
  [{ status: 'denied' }, 'denied'],
] as const)('asks for notifications only while that is open: %j', async (known, response) => {
  jest.mocked(getPushPermission).mockResolvedValue(known);
  jest.mocked(requestPushPermission).mockResolvedValue({ status: 'granted' });
  const log = jest.fn();
  expect(checkForOSPrompts('/OS/push', undefined, log)).toBe(true);
  // The call returns true before the permission is known, so the event has to be waited for.
  await waitFor(() => expect(log.mock.calls[0]?.[0].attributes).toEqual({ response }));
});
