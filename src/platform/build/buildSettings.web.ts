import Constants from 'expo-constants';

declare global {
  /** Set by the page that serves the app, so that the same build can use servers on other ports. */
  var appSettings: object | undefined;
}

/** The web build is for development and tests, so it needn't be told its stage. */
export const readBuildSettings = <T extends object>(): Partial<T> => ({
  stage: 'dev',
  ...Constants.expoConfig?.extra?.settings,
  ...globalThis.appSettings,
});
