import { useEffect, useEffectEvent } from 'react';
import { useOrderContext } from '@/cart/orderContext';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { routes } from '@/core/navigation/routes';
import { useStaticMenuContext } from '@/menu/staticMenuContext';

/**
 * A page, an item or a past order may wait for the choice of a store. They stop waiting when the guest leaves the
 * locator's screens, or they would take over the next choice, whatever that is for.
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
