import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native';
import { useContext, useState, useSyncExternalStore } from 'react';
import noop from '../utils/noop';
import { type ActiveRoute, defaultRoute, getActiveRoute, type RouteState } from './activeRoute';

/** Returns the same object as long as the route's content is the same. */
function createRouteReader() {
  let readState: RouteState | undefined;
  let route: ActiveRoute = defaultRoute;
  let text = JSON.stringify(route);
  return (state: RouteState | undefined) => {
    if (state === readState) return route;
    readState = state;
    const next = getActiveRoute(state ?? {}) ?? defaultRoute;
    const nextText = JSON.stringify(next);
    if (nextText !== text) [route, text] = [next, nextText];
    return route;
  };
}

/** The active route of the calling screen's navigator; outside any navigator, of the whole app. */
export function useRoute(): ActiveRoute {
  const screen = useContext(NavigationContext);
  const container = useContext(NavigationContainerRefContext);
  const [readRoute] = useState(createRouteReader);

  const subscribe = (onChange: () => void) =>
    screen ? screen.addListener('state', onChange) : (container?.addListener('state', onChange) ?? noop);
  return useSyncExternalStore(subscribe, () => readRoute(screen?.getState() ?? container?.getRootState()));
}
