import { Platform } from 'react-native';

/** For `useNativeDriver`: a browser has no thread for animations, and would warn. */
export const hasNativeDriver = Platform.OS !== 'web';
