import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export const getSystemName = () => Device.osName ?? Platform.OS;
export const getAppVersion = () =>
  Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';

/** Tells devices apart in logs. It lasts for one run of the app and follows nobody. */
export const deviceId = Constants.sessionId;

/** Null where the system doesn't tell. */
export const getDeviceFacts = () => ({
  manufacturer: Device.manufacturer,
  model: Device.modelName,
  operatingSystem: Device.osName,
});
