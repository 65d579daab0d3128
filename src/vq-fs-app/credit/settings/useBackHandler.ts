import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { FsRoute } from '../../navigation/routes';
import { useFsNavigation } from '../../navigation/useFsNavigation';

/** Puts a route directly under the last one, wherever it was. The first step of a card's replacement is dropped. */
export function withRouteUnderLast<Route extends { name: string }>(routes: readonly Route[], name: string) {
  const others = routes
    .slice(0, -1)
    .filter((route) => ![name, 'creditReissueCardStep1'].includes(route.name));
  return [...others, routes.find((route) => route.name === name) ?? { name }, ...routes.slice(-1)];
}

/** Changes the stack once, so that going back from this screen opens the named route. */
export function useBackHandler(routeName: FsRoute) {
  const navigation = useFsNavigation();
  const rewrite = useEffectEvent((name: FsRoute) =>
    navigation.dispatch((state) => {
      const routes = withRouteUnderLast(state.routes, name);
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as Parameters<
        typeof CommonActions.reset
      >[0]);
    }),
  );
  useEffect(() => rewrite(routeName), [routeName]);
}
