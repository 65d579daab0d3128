import noop from '../../utils/noop';
import { createQuietContext } from '../../utils/quietContext';
import { LOCALIZED_ROUTES_MAP, routes } from '../routes';
import { createErrand, type ErrandDesk } from './errand';
import { matchPath } from './pathPattern';

export interface LocationContextValue {
  location: { pathname: string };
  /** The path that the guest came from. */
  referrerLocation: string | undefined;
  /** Where the store locator returns to once a store is chosen; empty until a screen asks for it. */
  storeLocatorCallbackUrl: string;
  setStoreLocatorCallbackUrl: (url: string) => void;
  /** What the guest is choosing a store for. */
  errand: ErrandDesk;
}

const context = createQuietContext<LocationContextValue>({
  location: { pathname: routes.base },
  referrerLocation: undefined,
  storeLocatorCallbackUrl: '',
  setStoreLocatorCallbackUrl: noop,
  errand: createErrand(),
});

export const LocationContext = context.Provider;
export const useLocationContext = context.useMembers;

/** Whether the guest is at the route, which may be given by its French path. */
export function useMatch(pattern: string): boolean {
  const path = LOCALIZED_ROUTES_MAP.get(pattern) ?? pattern;
  return context.useSelected(({ location }) => Boolean(matchPath(path, location.pathname)));
}
