import { navigationRef } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';

/** How many screens to close on the way from the locator: a store's information or an address form may lie over it. */
export function countLocatorScreens() {
  const open = navigationRef.current?.getRootState()?.routes ?? [];
  return open.length - 1 - open.findLastIndex(({ name }) => !name.startsWith(routes.storeLocator));
}
