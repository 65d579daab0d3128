import { createContext, createElement } from 'react';
import { View } from 'react-native';

/** Draws what a phone's web view shows in place of a page that can't be loaded. The library's own notice is in English. */
export const PageFailure = createContext((_retry: () => void) => createElement(View));
