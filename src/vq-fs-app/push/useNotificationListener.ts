/*
 * Obtains the device's push token and listens for notices while a component that uses the hook is
 * mounted. registerForPushNotificationsAsync does the asking and can be called without React; the
 * hook keeps its result in state and returns it with the device type. A failed token request or
 * task registration is logged, not thrown.
 */
import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import noop from '@/core/utils/noop';
import { pushService } from '@/platform/notifications/pushService';
import { getPushPermission, requestPushPermission } from '@/platform/permissions/pushPermission';
import { IOS_PROVISIONAL } from '@/platform/permissions/pushPermissionSettings';
import { logFsFailure } from '../analytics/logFsFailure';
import { isoNow, log, shown } from './pushLog';
import { FS_BACKGROUND_NOTIFICATION_TASK } from './taskName';

const CHANNEL = { name: 'default', vibrationPattern: [0, 250, 250, 250], lightColor: '#FF231F7C' };

export const getDeviceType = () => (Platform.OS === 'android' ? 'android' : 'ios');

/** The device's push token: empty on a simulator, undefined without permission. */
export async function registerForPushNotificationsAsync(askPermission = false) {
  if (!pushService.isPhysicalDevice()) {
    log('Must use physical device for Push Notifications');
    return '';
  }
  // Android 13 and later show no permission prompt until the app has a channel, so this has to
  // come before the request below.
  if (Platform.OS === 'android') await pushService.setChannel('default', CHANNEL);
  const known = await getPushPermission();
  // On iOS a plain grant still leads to a request when askPermission is true; granted and
  // provisional together do not.
  const mayAsk =
    known.status !== 'granted' || (Platform.OS === 'ios' && known.ios?.status !== IOS_PROVISIONAL);
  const { status, ios } = mayAsk && askPermission ? await requestPushPermission() : known;
  return status === 'granted' || ios?.status === IOS_PROVISIONAL ? pushService.getDeviceToken() : undefined;
}

export function useNotificationListener(askPermission = false) {
  const [deviceId, setDeviceId] = useState<string | undefined>('');

  useEffect(() => {
    registerForPushNotificationsAsync(askPermission).then(
      setDeviceId,
      logFsFailure('useNotificationListener:'),
    );
    const stopReceiving = pushService.onReceived(noop);
    pushService
      .registerTask(FS_BACKGROUND_NOTIFICATION_TASK)
      .catch(logFsFailure('The task for background notices was not registered'));
    const stopHearingTaps = pushService.onTapped((notice) =>
      log(isoNow(), 'handleNotificationResponse', shown(notice, notice.request.identifier)),
    );
    // Runs on unmount and before a changed askPermission starts the effect again, so listeners
    // don't pile up. The background task stays registered.
    return () => {
      stopReceiving();
      stopHearingTaps();
    };
  }, [askPermission]);

  return { deviceId, deviceType: getDeviceType() };
}
