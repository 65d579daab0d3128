/*
 * Mounts PushRegistration under two permission states and compares the bodies that reach the
 * registration endpoint: one with the token for 'granted', none for 'undetermined'.
 */
import { pushService } from '@/platform/notifications/pushService';
import { getPushPermission, requestPushPermission } from '@/platform/permissions/pushPermission';
import { notificationTable } from '../api/table/customer/notification';
import { fakeApi } from '../testing/fakeApi';
import { renderInFs } from '../testing/renderInFs';
import { PushRegistration } from './PushRegistration';

jest.mock('@/platform/notifications/pushService');
jest.mock('@/platform/permissions/pushPermission');

it.each([
  ['granted', [{ deviceId: 'token', deviceType: 'ios' }]],
  ['undetermined', []],
] as const)(
  'tells the bank of the phone as the permission (%s) allows, and never asks',
  async (status, sent) => {
    const register = fakeApi()(notificationTable.putNotificationRegistration, () => {});
    // A physical device and a token are on hand in both rows, so only the permission can explain
    // the empty list.
    jest.mocked(pushService.isPhysicalDevice).mockReturnValue(true);
    jest.mocked(pushService.getDeviceToken).mockResolvedValue('token');
    jest.mocked(getPushPermission).mockResolvedValue({ status });
    await renderInFs(<PushRegistration />);
    // Compares the whole list of calls, so a second registration would fail the test as well.
    expect(register.mock.calls.map(([body]) => body)).toEqual(sent);
    expect(requestPushPermission).not.toHaveBeenCalled();
  },
);
