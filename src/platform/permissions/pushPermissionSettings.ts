export interface PushPermissionSettings {
  status: 'granted' | 'denied' | 'undetermined';
  ios?: { status?: number };
}

/** The value of `ios.status` while the guest has never been asked. */
export const IOS_NOT_DETERMINED = 0;

/** The value of `ios.status` while notices arrive quietly, on trial. */
export const IOS_PROVISIONAL = 3;
