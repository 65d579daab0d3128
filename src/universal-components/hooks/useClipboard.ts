import { setStringAsync } from 'expo-clipboard';

/** `onCopy` puts a text on the device's clipboard, and resolves once it is there. */
export const useClipboard = () => ({ onCopy: setStringAsync });
