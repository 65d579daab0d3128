import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import type { Destination, ParamsOf } from './destination';

/** The one handle on the navigation container, for code that is not a screen. Does nothing until it is mounted. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

export function navigate<To extends Destination>(name: To, params?: ParamsOf<NoInfer<To>>) {
  if (navigationRef.isReady()) navigationRef.navigate(name as string, params);
}

/** For what isn't a screen, before a wait: the function it gives tells whether the guest is still on this screen. */
export function notePlace() {
  const getPlace = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);
  const place = getPlace();
  return () => getPlace() === place;
}
