/*
 * Turns a press on a store's button into a selection, either to order there or to see its offers.
 * A store abroad is handed to `onOtherRegion` before anything is selected; otherwise an event goes
 * out and `selectRestaurant` takes over. The purpose in progress is kept in state, so a caller can
 * tell which button is busy.
 */
import { useState } from 'react';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { announceToast } from '@/core/events/toastChannel';
import { useLocale } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useStaticMenuContext } from '@/menu/staticMenuContext';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { useStoreContext } from '@/restaurants/storeContext';
import { isAbroad } from '../model/storePlace';
import { useSelectRestaurant } from './useSelectRestaurant';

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
  const { selectRestaurant } = useSelectRestaurant({ restaurant });
  const { selectedStaticMenuItemId } = useStaticMenuContext();
  const [running, setRunning] = useState<Purpose | null>(null);

  const select = async (purpose: Purpose) => {
    // A press is ignored while a selection runs, even if it has the other purpose.
    if (running) return;
    if (CHECK_REGION_MATCH_BEFORE_SELECTING_RESTAURANT && isAbroad(restaurant, region))
      return onOtherRegion();
    setRunning(purpose);
    // Sent before the selection, so choices that fail afterwards are reported too.
    emitEvent(events[purpose], { isStoreChange: store._id !== restaurant._id, selectedStaticMenuItemId });
    await selectRestaurant({ purpose }).catch((error: unknown) => {
      defaultLogger.error({ error, message: 'The store could not be selected' });
      announceToast({ variant: 'error', messageId: 'storeSelectionFailed' });
    });
    // Reached after a failure as well, since the `catch` above has already dealt with the
    // rejection.
    setRunning(null);
  };

  return { select, running };
}
