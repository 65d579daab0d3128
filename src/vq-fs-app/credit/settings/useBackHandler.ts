import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { FsRoute } from '../../navigation/routes';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { withRouteUnderLast } from '../model/history';

/** Changes the navigation history once, so that going back from this screen opens the named route. */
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
