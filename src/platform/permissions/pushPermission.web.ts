/*
 * Gives the browser's notification permission in the phone's terms: "default" becomes
 * "undetermined", while "granted" and "denied" keep their names.
 */
import type { PushPermissionSettings } from './pushPermissionSettings';

const toSettings = (permission: NotificationPermission): PushPermissionSettings => ({
  status: permission === 'default' ? 'undetermined' : permission,
});

export const getPushPermission = async () => toSettings(Notification.permission);
export const requestPushPermission = async () => toSettings(await Notification.requestPermission());
