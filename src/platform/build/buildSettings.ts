import Constants from 'expo-constants';

/** Settings that the build was given (see app.config.ts). */
export const readBuildSettings = <T extends object>(): Partial<T> =>
  Constants.expoConfig?.extra?.settings ?? {};
