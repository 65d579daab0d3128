import Constants from 'expo-constants';

declare global {
  /** Set by the page that serves the app, so that one build can talk to servers on any port. */
  var appSettings: object | undefined;
}

export const readBuildSettings = <T extends object>(): Partial<T> => ({
  ...Constants.expoConfig?.extra?.settings,
  ...globalThis.appSettings,
});
