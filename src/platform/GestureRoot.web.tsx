import { View } from 'react-native';

/** A browser's gestures need no root, so that what hears them is loaded with the first screen that has any. */
export const GestureRoot = View;
