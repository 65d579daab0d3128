import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** The one handle on the navigation container, for code that is not a screen. Does nothing until it is mounted. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

export function navigate(name: string, params?: object) {
  if (navigationRef.isReady()) navigationRef.navigate(name, params);
}
