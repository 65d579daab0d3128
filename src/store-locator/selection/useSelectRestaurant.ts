import { useState } from 'react';
import { getDefaultServiceMode } from '@/cart/model/serviceModeList';
import { useOrderContext } from '@/cart/orderContext';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import type { ServiceMode } from '@/core/constants/ordering';
import { useAppDependencies } from '@/core/container/appContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import { outsidePath } from '@/core/navigation/destination';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { NotFoundMenuItemError } from '@/menu/model/menuErrors';
import { useStaticMenuContext } from '@/menu/staticMenuContext';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { isCatering } from '@/restaurants/model/serviceModes';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import type { StoreChangeCallback } from '@/restaurants/storeContext';
import { useServiceModeStatus } from '@/restaurants/useServiceModeStatus';
import { useStaticMenuRedirect } from '../useStaticMenuRedirect';

export interface SelectionOptions {
  requestedServiceMode?: ServiceMode;
  /** Runs in place of setting the mode and leading the guest on. */
  callback?: StoreChangeCallback;
}

export function useDefaultServiceMode({ restaurant }: { restaurant: Restaurant }): ServiceMode {
  const preferred = useFlag(LaunchDarklyFlag.DEFAULT_SERVICE_MODE_IN_STORE);
  const { serviceModeStatus } = useServiceModeStatus(restaurant);
  return getDefaultServiceMode(serviceModeStatus, preferred);
}

/** How many screens to close on the way from the locator: a store's information may lie over it. */
export const countLocatorScreens = () => (getCurrentPathname().startsWith(routes.store) ? 2 : 1);

/** Returns a function that reads where the guest was going before they had to choose a store, and clears it. */
export function useTakeCallbackUrl() {
  const { storeLocatorCallbackUrl, setStoreLocatorCallbackUrl } = useLocationContext();
  return () => {
    setStoreLocatorCallbackUrl('');
    return outsidePath(storeLocatorCallbackUrl || routes.menu);
  };
}

export function useSelectRestaurant({ restaurant }: { restaurant: Restaurant }) {
  const isOrderingEnabled = useFlag(LaunchDarklyFlag.ENABLE_ORDERING) ?? true;
  const isModeChosenInCart = useFlag(LaunchDarklyFlag.ENABLE_SERVICE_MODE_CART_SELECTION);
  const defaultServiceMode = useDefaultServiceMode({ restaurant });
  const { serviceMode, setServiceMode } = useServiceModeContext();
  const { selectStore, reorder } = useOrderContext();
  const { selectedStaticMenuItemId, checkStaticMenuItemAvailability } = useStaticMenuContext();
  const returnToStaticMenuItem = useStaticMenuRedirect();
  const takeCallbackUrl = useTakeCallbackUrl();
  const { navigate } = useNavigation();
  const { cache } = useAppDependencies();
  const { logEvent } = useMParticleContext();
  const [checkingItemAvailability, setCheckingItemAvailability] = useState(false);

  const returnToItem = async () => {
    setCheckingItemAvailability(true);
    await checkStaticMenuItemAvailability(restaurant, serviceMode)
      .catch((error: unknown) => Promise.reject(new NotFoundMenuItemError(selectedStaticMenuItemId, error)))
      .finally(() => setCheckingItemAvailability(false));
    await returnToStaticMenuItem({ restaurant, serviceMode });
  };

  const leadOn = useStableCallback(async (requestedServiceMode: ServiceMode) => {
    if (!isOrderingEnabled) return navigate(routes.offers);
    if (isCatering(serviceMode)) {
      // "showToast" is set while an item from the home screen waits for a store.
      return cache.get('showToast', 'string')
        ? navigate(routes.base)
        : navigate(routes.menuMain, { replace: true });
    }
    setServiceMode(requestedServiceMode);
    if (reorder.pendingReorder) return reorder.setShouldHandleReorder(true);
    if (selectedStaticMenuItemId) return returnToItem();
    if (isModeChosenInCart) {
      logEvent(CustomEventNames.ORDER_HERE_STORE_CONFIRMATION_FLOW, EventTypes.Navigation, {
        'Restaurant Id': restaurant._id,
        'Restaurant Name': restaurant.name,
      });
    }
    navigate(isModeChosenInCart ? takeCallbackUrl() : routes.pickupMode, {
      popCurrent: countLocatorScreens(),
    });
  });

  /** Rejects when the store's prices, or the item that the guest came from, can't be looked up. */
  const selectRestaurant = useStableCallback(
    ({ requestedServiceMode = defaultServiceMode, callback }: SelectionOptions = {}) =>
      selectStore(restaurant, callback ?? (() => leadOn(requestedServiceMode)), requestedServiceMode),
  );

  return { selectRestaurant, checkingItemAvailability };
}
