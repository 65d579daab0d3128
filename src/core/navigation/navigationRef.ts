import { createNavigationContainerRef, type ParamListBase, StackActions } from '@react-navigation/native';
import type { Destination, ParamsOf } from './destination';

/** The one handle on the navigation container, for code that is not a screen. Does nothing until it is mounted. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

export function navigate<To extends Destination>(name: To, params?: ParamsOf<NoInfer<To>>) {
  if (navigationRef.isReady()) navigationRef.navigate(name as string, params);
}

/** Takes screens off the stack, as far as there are any. */
export function popScreens(count: number) {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.dispatch(StackActions.pop(count));
}
