export interface PushPermissionSettings {
  status: 'granted' | 'denied' | 'undetermined';
  ios?: { status?: number };
}

/** The value of `ios.status` while the guest has never been asked. */
export const IOS_NOT_DETERMINED = 0;

/** What the guest allows, or nothing where the app can't receive push notifications. */
export const getPushPermission = async (): Promise<PushPermissionSettings | undefined> => undefined;

/** Asks the guest, when the device still lets the app ask. */
export const requestPushPermission = getPushPermission;
