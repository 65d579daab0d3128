import { registerRootComponent } from 'expo';
import { type ComponentType, createElement } from 'react';

/** A push may start the app without a screen. The root, and all that it loads, waits until it is drawn. */
export const registerApp = (getRoot: () => ComponentType) =>
  registerRootComponent(() => createElement(getRoot()));
