import {
  type GenericNavigation,
  type ParamListBase,
  StackActions,
  useNavigation as useLibraryNavigation,
} from '@react-navigation/native';
import { useMemo } from 'react';
import type { Destination, ParamsOf } from '../destination';
import { navigationRef } from '../navigationRef';
import { processRouteAndParams, type RouteParams } from '../routeAndParams';
import { routes } from '../routes';
import { useFollowPath } from '../useFollowPath';

type Navigation = GenericNavigation<ParamListBase>;

interface NavigateOptions<To extends Destination = Destination> {
  /** Parameters for the screen. With `resetStack` among them, only the home screen stays beneath it. */
  state?: ParamsOf<To>;
  /** Closes the calling screen first, or as many as the number says, beginning with it. */
  popCurrent?: boolean | number;
  /** The same as `popCurrent`. */
  replace?: boolean;
}

function createPathNavigation(navigation: Navigation, followPath: (path: string) => void) {
  const pop = (count: number) => {
    if (count && navigation.canGoBack()) navigation.dispatch(StackActions.pop(count));
  };

  const go = <To extends Destination>(
    target: To,
    { state, popCurrent, replace }: NavigateOptions<NoInfer<To>> = {},
  ) => {
    if (!target) return;
    const { pathname, params } = processRouteAndParams(target, state as RouteParams | undefined);
    if (pathname === routes.signIn) {
      navigation.navigate(routes.signUp, { ...params, activeRouteIsSignIn: true }, { pop: true });
      return;
    }
    const closing = Number(popCurrent || replace || 0);
    pop(closing);
    if (params.resetStack) {
      navigation.reset({ index: 1, routes: [{ name: routes.base }, { name: pathname }] });
    } else {
      // From the uncovered screen, since the page may be open in its tab.
      (closing ? navigationRef : navigation).navigate(pathname, params, { pop: true });
    }
  };

  const navigate: typeof go = (...destination) => {
    if (navigation.isFocused()) go(...destination);
  };

  return {
    navigate,
    /** Follows a path as a deep link does, or goes home when it leads nowhere. */
    linkTo: (path: Destination, { popCurrent }: Pick<NavigateOptions, 'popCurrent'> = {}) => {
      if (!navigation.isFocused()) return;
      try {
        pop(Number(popCurrent ?? 0));
        followPath(path);
      } catch {
        go(routes.baseHome, { replace: true });
      }
    },
    goBack: () => {
      if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
    },
    setParams: (params: RouteParams) => navigation.setParams(params),
    setScreenHeaderTitle: (headerTitle: string) => navigation.setOptions({ headerTitle }),
  };
}

/** The type of `navigate`, for functions that get it from their caller. */
export type Navigate = ReturnType<typeof createPathNavigation>['navigate'];

/**
 * Navigates by the paths of `routes`, with a query and in French too. Does nothing once the calling screen is closed
 * or covered. The functions stay the same while the screen's navigation does.
 */
export function useNavigation() {
  const navigation = useLibraryNavigation<Navigation>();
  const followPath = useFollowPath();
  return useMemo(() => createPathNavigation(navigation, followPath), [navigation, followPath]);
}
