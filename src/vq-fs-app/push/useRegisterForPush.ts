/*
 * Fetches the push token on demand, keeps it in the device context and registers it with the back
 * end. The returned callback stays the same while setPushNotificationToken does, so it can stand
 * in dependency lists.
 */
import { useCallback } from 'react';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { putNotificationRegistration } from '../api/customer/notification';
import { useDeviceContext } from '../contexts/deviceContext';
import { getDeviceType, registerForPushNotificationsAsync } from './useNotificationListener';

/** Gives what tells the back end where to push, if the guest allows notices. It never rejects. */
export function useRegisterForPush() {
  const { setPushNotificationToken } = useDeviceContext();
  return useCallback(
    ({ askPermission }: { askPermission: boolean }) =>
      registerForPushNotificationsAsync(askPermission)
        .then((deviceId) => {
          // Covers both the simulator and the missing permission: nothing is stored or sent.
          if (!deviceId) return;
          const deviceType = getDeviceType();
          // Stored before the back end answers, so a failed registration leaves the token in the
          // context.
          setPushNotificationToken({ type: deviceType, data: deviceId });
          return accepted(putNotificationRegistration({ deviceId, deviceType }));
        })
        .catch(logFsFailure('The phone was not registered for pushes', 'warn')),
    [setPushNotificationToken],
  );
}
