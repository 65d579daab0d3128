import { useEffect, useEffectEvent } from 'react';
import { useOrderContext } from '@/cart/orderContext';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { routes } from '@/core/navigation/routes';
import { useStaticMenuContext } from '@/menu/staticMenuContext';

/**
 * A page, an item or a past order may be waiting for the guest to choose a store. When the guest leaves the locator
 * these are cleared, or they would continue after some later choice of a store.
 */
export function useForgetErrandOnLeaving() {
  const { setStoreLocatorCallbackUrl } = useLocationContext();
  const { resetState: forgetItem } = useStaticMenuContext();
  const { reorder } = useOrderContext();

  const forget = useEffectEvent(() => {
    if (getCurrentPathname().startsWith(routes.storeLocator)) return;
    setStoreLocatorCallbackUrl('');
    forgetItem();
    reorder.setPendingReorder(null);
  });
  useEffect(() => () => forget(), []);
}
