import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const NONE = { top: 0, right: 0, bottom: 0, left: 0 };

/** The parts of the window's edges that the notch, the status bar and the home bar cover. */
export const useInsets = () => use(SafeAreaInsetsContext) ?? NONE;
