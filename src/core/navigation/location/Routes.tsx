import { useIsFocused } from '@react-navigation/native';
import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import { nullNoop } from '../../utils/noop';
import { useLocationContext } from './locationContext';
import { MatchedParamsContext } from './matchedParams';
import { matchChildPath } from './pathPattern';

interface RouteProps {
  /** Relative to the screen. */
  path?: string;
  /** Shown when no path matches. */
  index?: boolean;
  element: ReactNode;
}

/** Says what `Routes` shows at a path; draws nothing by itself. */
export const Route: (props: RouteProps) => null = nullNoop;

const isRoute = (child: ReactNode): child is ReactElement<RouteProps> =>
  isValidElement(child) && child.type === Route;

/** Shows the first child whose path the location ends with. A screen that another one covers shows none. */
export function Routes({ children }: { children: ReactNode }) {
  const { location } = useLocationContext();
  const isFocused = useIsFocused();
  if (!isFocused) return null;

  const entries = Children.toArray(children)
    .filter(isRoute)
    .map(({ props }) => props);
  for (const { path, element } of entries) {
    const match = path && matchChildPath(path, location.pathname);
    if (match) return <MatchedParamsContext value={match.params}>{element}</MatchedParamsContext>;
  }
  return entries.find(({ index }) => index)?.element ?? null;
}
