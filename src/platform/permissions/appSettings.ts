import { Linking, Platform } from 'react-native';

/** Opens the app's own page in the phone's settings. */
export const openAppSettings = () => Linking.openSettings();

/** Opens the phone's settings at their first page. */
export const openDeviceSettings = (): Promise<void> =>
  Platform.OS === 'ios' ? Linking.openURL('App-Prefs:') : Linking.sendIntent('android.settings.SETTINGS');
