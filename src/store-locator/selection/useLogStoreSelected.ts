/*
 * Gives callers a function that logs the choice of a store as a button click, identified by the
 * store's `_id`.
 */
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import type { Restaurant } from '@/restaurants/model/restaurant';

export function useLogStoreSelected() {
  const { logEvent } = useMParticleContext();
  return ({ _id }: Restaurant) =>
    logEvent(CustomEventNames.BUTTON_CLICK, EventTypes.Other, {
      Name: CustomEventNames.BUTTON_CLICK_STORE_SELECTED,
      StoreId: _id,
    });
}
