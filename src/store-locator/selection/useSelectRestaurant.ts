/*
 * Selects a store for the order and then leads the guest on. `selectRestaurant` hands
 * `selectStore` the store, the mode, a focus check and a callback; unless the caller brings its
 * own, that callback sets the mode and works out the next step from what is waiting for a store.
 * `useGoOn` carries out the step, except for a static menu item, which is first checked for
 * availability at the store.
 */
import {
  type GenericNavigation,
  type ParamListBase,
  useNavigation as useLibraryNavigation,
} from '@react-navigation/native';
import { useState } from 'react';
import { getDefaultServiceMode } from '@/cart/model/serviceModeList';
import { useOrderContext } from '@/cart/orderContext';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { ServiceMode } from '@/core/constants/ordering';
import { useAppDependencies } from '@/core/container/appContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { WAITING_TILE } from '@/core/navigation/location/errand';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { NotFoundMenuItemError } from '@/menu/model/menuErrors';
import { useStaticMenuContext } from '@/menu/staticMenuContext';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { isCatering } from '@/restaurants/model/serviceModes';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import type { StoreChangeCallback } from '@/restaurants/storeContext';
import { useServiceModeStatus } from '@/restaurants/useServiceModeStatus';
import { getNextStep } from '../model/nextStep';
import { useStaticMenuRedirect } from '../useStaticMenuRedirect';
import { useGoOn } from './useGoOn';
import { useWantsCatering } from './useServiceModeCategory';

export interface SelectionOptions {
  /**
   * Without it the mode from `useWantedMode` counts. It is passed to `selectStore` even when a
   * callback is given.
   */
  requestedServiceMode?: ServiceMode;
  /** Runs in place of setting the mode and leading the guest on. */
  callback?: StoreChangeCallback;
  /**
   * Counts as 'order' when left out, and has no effect beside a callback of the caller's own.
   */
  purpose?: 'order' | 'offers';
}

/**
 * Weighs the store's current mode status against the mode that the flag prefers.
 */
export function useDefaultServiceMode({ restaurant }: { restaurant: Restaurant }): ServiceMode {
  const preferred = useFlag(LaunchDarklyFlag.DEFAULT_SERVICE_MODE_IN_STORE);
  const { serviceModeStatus } = useServiceModeStatus(restaurant);
  return getDefaultServiceMode(serviceModeStatus, preferred);
}

/** The mode in which the guest would order there, by what they are looking for. */
function useWantedMode(restaurant: Restaurant) {
  const wantsCatering = useWantsCatering();
  const { serviceMode } = useServiceModeContext();
  const pickupMode = useDefaultServiceMode({ restaurant });
  if (!wantsCatering) return pickupMode;
  // A catering mode that is already set is kept; from TAKEOUT, for example, the guest gets
  // CATERING_PICKUP.
  return serviceMode && isCatering(serviceMode) ? serviceMode : ServiceMode.CATERING_PICKUP;
}

export function useSelectRestaurant({ restaurant }: { restaurant: Restaurant }) {
  // A flag without a value leaves ordering enabled; it takes an explicit false to turn it off.
  const isOrderingEnabled = useFlag(LaunchDarklyFlag.ENABLE_ORDERING) ?? true;
  const isModeChosenInCart = Boolean(useFlag(LaunchDarklyFlag.ENABLE_SERVICE_MODE_CART_SELECTION));
  const wantedMode = useWantedMode(restaurant);
  const { setServiceMode } = useServiceModeContext();
  const { selectStore, selectServiceMode } = useOrderContext();
  const { selectedStaticMenuItemId, checkStaticMenuItemAvailability } = useStaticMenuContext();
  const returnToStaticMenuItem = useStaticMenuRedirect();
  const { errand } = useLocationContext();
  const { isFocused } = useLibraryNavigation<GenericNavigation<ParamListBase>>();
  const { cache } = useAppDependencies();
  const { logEvent } = useMParticleContext();
  const goOn = useGoOn();
  const [checkingItemAvailability, setCheckingItemAvailability] = useState(false);

  // Any failure of the check becomes a `NotFoundMenuItemError` that carries the original error,
  // and the way back to the item is then skipped. The busy state ends in both cases.
  const returnToItem = async (serviceMode: ServiceMode) => {
    setCheckingItemAvailability(true);
    await checkStaticMenuItemAvailability(restaurant, serviceMode)
      .catch((error: unknown) => Promise.reject(new NotFoundMenuItemError(selectedStaticMenuItemId, error)))
      .finally(() => setCheckingItemAvailability(false));
    // The check takes time, and a guest who has left the screen meanwhile must not be pulled back
    // to the item.
    if (isFocused()) await returnToStaticMenuItem({ restaurant, serviceMode });
  };

  const leadOn = useStableCallback(async (mode: ServiceMode, purpose: 'order' | 'offers') => {
    // Worked out before the mode is set, so what waits is judged as it stood when the store was
    // chosen. With ordering switched off, a plain 'order' press counts as a wish for offers too.
    const step = getNextStep({
      wantsOffers: purpose === 'offers' || !isOrderingEnabled,
      isCatering: isCatering(mode),
      isModeKnown: isModeChosenInCart,
      waiting: errand.get().kind,
      isTileWaiting: cache.get(WAITING_TILE, 'string') !== undefined,
    });
    // Awaited, so a failure to switch to catering stops here and the guest isn't led on with the
    // wrong mode.
    if (isCatering(mode)) await selectServiceMode(mode);
    else if (isOrderingEnabled) setServiceMode(mode);
    // `goOn` doesn't accept this step, as its type shows, so it has to be dealt with before the
    // call below.
    if (step === 'menuItem') return returnToItem(mode);
    if (step === 'returnPage') {
      logEvent(CustomEventNames.ORDER_HERE_STORE_CONFIRMATION_FLOW, EventTypes.Navigation, {
        'Restaurant Id': restaurant._id,
        'Restaurant Name': restaurant.name,
      });
    }
    goOn(step);
  });

  /**
   * Does nothing once the guest has left the screen or pressed another store. Rejects when the store's prices, or the
   * item that the guest came from, can't be looked up.
   */
  const selectRestaurant = useStableCallback(
    ({ requestedServiceMode = wantedMode, callback, purpose = 'order' }: SelectionOptions = {}) =>
      selectStore(
        restaurant,
        callback ?? (() => leadOn(requestedServiceMode, purpose)),
        requestedServiceMode,
        isFocused,
      ),
  );

  return { selectRestaurant, checkingItemAvailability };
}
