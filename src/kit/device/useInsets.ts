import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const NONE = { top: 0, right: 0, bottom: 0, left: 0 };

/** How far the notch, the status bar and the home bar reach into the window. */
export const useInsets = () => use(SafeAreaInsetsContext) ?? NONE;
