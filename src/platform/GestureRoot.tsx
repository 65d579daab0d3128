import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** Gestures are heard inside it. */
export const GestureRoot = GestureHandlerRootView;
