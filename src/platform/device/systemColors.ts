import { Appearance } from 'react-native';

/**
 * Has the system draw its own parts of the app, such as keyboards, alerts and web pages, in the app's colour mode. They
 * would follow the phone's setting, which the app itself doesn't.
 */
export const setSystemColors = (mode: 'light' | 'dark') => Appearance.setColorScheme(mode);
