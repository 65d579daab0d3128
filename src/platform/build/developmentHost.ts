import Constants from 'expo-constants';

/** The machine whose development server has sent the app, as this phone reaches it. */
export const getDevelopmentHost = (): string | undefined => Constants.expoConfig?.hostUri?.split(':')[0];
