import {
  type GenericNavigation,
  type ParamListBase,
  useLinkBuilder,
  useNavigation,
} from '@react-navigation/native';
import { useCallback } from 'react';

/**
 * Follows a path through the deep-link configuration and throws when it leads to no screen. The library's own
 * way asks the root navigator alone, which doesn't know the screens inside the tabs.
 */
export function useFollowPath() {
  const { dispatch } = useNavigation<GenericNavigation<ParamListBase>>();
  const { buildAction } = useLinkBuilder();
  return useCallback(
    (path: string) => dispatch({ ...buildAction(path), target: undefined }),
    [dispatch, buildAction],
  );
}
