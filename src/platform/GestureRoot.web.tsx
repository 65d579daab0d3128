import { View } from 'react-native';

/** In a browser gestures work without it, so the gesture library needn't be loaded at the start. */
export const GestureRoot = View;
