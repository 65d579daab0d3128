import { CommonActions } from '@react-navigation/native';
import type { FsRoute } from '../navigation/routes';
import type { FsNavigation } from '../navigation/useFsNavigation';

/** Shows a route on top, once, and leaves no way back to the activation form or to `currentScreen`. */
export function forceNavigationAndRemoveCurrent(
  navigation: Pick<FsNavigation, 'dispatch'>,
  routeName: FsRoute,
  params?: object,
  currentScreen?: FsRoute,
) {
  const dropped: (string | undefined)[] = ['ActivateCard', routeName, currentScreen];
  navigation.dispatch((state) => {
    const routes = [
      ...state.routes.filter(({ name }) => !dropped.includes(name)),
      { key: routeName, name: routeName, params },
    ];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}
