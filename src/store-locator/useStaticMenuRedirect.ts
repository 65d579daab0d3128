import { useIntl } from 'react-intl';
import type { CartEntry } from '@/cart/model/cartEntry';
import type { ServiceMode } from '@/core/constants/ordering';
import { announceToast } from '@/core/events/toastChannel';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { useErrandItem } from '@/core/navigation/location/useErrandItem';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import type { StaticMenuItem } from '@/menu/staticMenuContext';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { getAddressMessage } from '@/restaurants/model/serviceModeMessages';
import { isDelivery } from '@/restaurants/model/serviceModes';
import { countLocatorScreens } from './selection/countLocatorScreens';

/** Takes the guest back to the item for which they had to choose a store, with what they had chosen there. */
export function useStaticMenuRedirect() {
  const { formatMessage } = useIntl();
  const { errand } = useLocationContext();
  const waiting = useErrandItem<StaticMenuItem>('menuItem');
  const choices = useErrandItem<CartEntry>('menuItemChoices');
  const { navigate } = useNavigation();

  return async ({ restaurant, serviceMode }: { restaurant: Restaurant; serviceMode: ServiceMode | null }) => {
    errand.storeChosen();
    const item = waiting.take();
    if (!item) return;
    // They are for the item's page, and wait for no other store.
    choices.setItem(item.choices ?? null);
    errand.storeChosen();
    // The locator has replaced the item's page, so that is opened again.
    navigate(`${routes.menu}/${item.itemId}${item.search}`, { popCurrent: countLocatorScreens() });
    // The guest hasn't said how they pick the order up, so they are told what holds now.
    if (isDelivery(serviceMode)) return;
    const place = { store: restaurant, noStoreSelected: false, serviceMode, formatMessage };
    announceToast({ variant: 'default', text: getAddressMessage(place) });
  };
}
