import { getLocales } from 'expo-localization';

export interface DeviceLocale {
  languageTag: string;
  regionCode: string | null;
}

/** The language that the guest prefers on this device, and the region that it names. */
export const getDeviceLocale = (): DeviceLocale => getLocales()[0];
