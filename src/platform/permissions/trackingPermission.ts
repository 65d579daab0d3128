import { requireNativeModule } from 'expo';

interface TrackingPermission {
  status: string;
  granted: boolean;
  canAskAgain: boolean;
}

type TrackingModule = Record<
  'getPermissionsAsync' | 'requestPermissionsAsync',
  () => Promise<TrackingPermission>
>;

// The app follows nobody across other apps, so its builds leave this module out, and both calls reject.
const tracking = () => requireNativeModule<TrackingModule>('ExpoTrackingTransparency');

export const getTrackingPermission = async () => tracking().getPermissionsAsync();
export const requestTrackingPermission = async () => tracking().requestPermissionsAsync();
