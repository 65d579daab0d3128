import { useState } from 'react';
import { useOrderContext } from '@/cart/orderContext';
import { ServiceMode } from '@/core/constants/ordering';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { announceToast } from '@/core/events/toastChannel';
import { useLocale } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import type { Destination } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { isCatering } from '@/restaurants/model/serviceModes';
import { useStoreContext } from '@/restaurants/storeContext';
import { isAbroad } from '../model/storePlace';
import {
  countLocatorScreens,
  type SelectionOptions,
  useDefaultServiceMode,
  useSelectRestaurant,
} from './useSelectRestaurant';
import { useWantsCatering } from './useServiceModeCategory';

export const CHECK_REGION_MATCH_BEFORE_SELECTING_RESTAURANT: boolean = true;

type Purpose = 'order' | 'offers';

const events = {
  order: AppEventName.RESTAURANT_SELECTED_ON_ORDER,
  offers: AppEventName.RESTAURANT_SELECTED_ON_OFFERS,
};

/** Selects a store at the guest's press, and tells them when that fails. */
export function useOrderFromStore(restaurant: Restaurant, onOtherRegion: () => void) {
  const { region } = useLocale();
  const { store } = useStoreContext();
  const { serviceMode, selectServiceMode } = useOrderContext();
  const { navigate } = useNavigation();
  const wantsCatering = useWantsCatering();
  const defaultMode = useDefaultServiceMode({ restaurant });
  const { selectRestaurant } = useSelectRestaurant({ restaurant });
  const [running, setRunning] = useState<Purpose | null>(null);

  const goingTo = (destination: Destination, mode: ServiceMode): SelectionOptions => ({
    requestedServiceMode: mode,
    callback: async () => {
      await selectServiceMode(mode);
      navigate(destination, { popCurrent: countLocatorScreens() });
    },
  });

  const optionsFor = (purpose: Purpose): SelectionOptions => {
    const cateringMode = serviceMode && isCatering(serviceMode) ? serviceMode : ServiceMode.CATERING_PICKUP;
    const mode = wantsCatering ? cateringMode : defaultMode;
    if (purpose === 'offers') return goingTo(routes.offers, mode);
    if (wantsCatering === isCatering(serviceMode)) return { requestedServiceMode: mode };
    return goingTo(wantsCatering ? routes.menu : routes.pickupMode, mode);
  };

  const select = async (purpose: Purpose) => {
    if (running) return;
    if (CHECK_REGION_MATCH_BEFORE_SELECTING_RESTAURANT && isAbroad(restaurant, region))
      return onOtherRegion();
    setRunning(purpose);
    emitEvent(events[purpose], { isStoreChange: store._id !== restaurant._id });
    await selectRestaurant(optionsFor(purpose)).catch((error: unknown) => {
      defaultLogger.error({ error, message: 'The store could not be selected' });
      announceToast({ variant: 'error', messageId: 'storeSelectionFailed' });
    });
    setRunning(null);
  };

  return { select, running };
}
