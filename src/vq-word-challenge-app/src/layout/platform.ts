import { Platform } from 'react-native';

/** Android draws and sounds a few things differently. */
export const isAndroid = Platform.OS === 'android';
