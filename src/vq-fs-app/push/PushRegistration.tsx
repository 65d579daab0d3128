import { useEffect } from 'react';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { putNotificationRegistration } from '../api/notification';
import { useDeviceContext } from '../contexts/deviceContext';
import { getDeviceType, registerForPushNotificationsAsync } from './useNotificationListener';

/** Tells the back end where to push, when the guest already allows notices. Mount it for a member who is signed in. */
export function PushRegistration() {
  const { setPushNotificationToken } = useDeviceContext();
  useEffect(() => {
    registerForPushNotificationsAsync()
      .then((deviceId) => {
        if (!deviceId) return;
        const deviceType = getDeviceType();
        setPushNotificationToken({ type: deviceType, data: deviceId });
        return accepted(putNotificationRegistration({ deviceId, deviceType }));
      })
      .catch(logFsFailure('The phone was not registered for pushes', 'warn'));
  }, [setPushNotificationToken]);
  return null;
}
