import type { ServiceMode } from '@/core/constants/ordering';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useStaticMenuContext } from '@/menu/staticMenuContext';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { countLocatorScreens } from './selection/countLocatorScreens';

/** Takes the guest back to the item for which they had to choose a store. */
export function useStaticMenuRedirect() {
  const { resetState, selectedStaticMenuItemId, selectedStaticMenuItemSearch } = useStaticMenuContext();
  const { navigate } = useNavigation();
  return async (_chosen: { restaurant: Restaurant; serviceMode: ServiceMode | null }) => {
    // The locator has replaced the item's page, so that is opened again.
    navigate(`${routes.menu}/${selectedStaticMenuItemId}${selectedStaticMenuItemSearch}`, {
      popCurrent: countLocatorScreens(),
    });
    resetState();
  };
}
