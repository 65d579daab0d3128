import { defaultRoute, getActiveRoute } from './activeRoute';
import { navigationRef } from './navigationRef';

/** Where the guest is now, for code that isn't to redraw when that changes. */
export const getCurrentPathname = () =>
  (getActiveRoute(navigationRef.current?.getRootState() ?? {}) ?? defaultRoute).pathname;
