import { setStringAsync } from 'expo-clipboard';

/** `onCopy` puts a text on the device's clipboard. */
export const useClipboard = () => ({ onCopy: setStringAsync });
