import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** Gestures only work inside this component. */
export const GestureRoot = GestureHandlerRootView;
