/*
 * Describes a browser in the same form as a phone, with null for the manufacturer and model, which
 * it doesn't look up.
 */
import Constants from 'expo-constants';

export const getSystemName = () => 'web';
export const getAppVersion = () => Constants.expoConfig?.version ?? '';
export const deviceId = Constants.sessionId;
export const getDeviceFacts = () => ({ manufacturer: null, model: null, operatingSystem: 'web' });
