import { useMemo } from 'react';
import { logFailure } from '@/core/logging/logFailure';
import { useNow } from '@/core/time/clock';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { takesMobileOrders } from './model/mobileOrdering';
import type { Restaurant } from './model/restaurant';
import {
  getServiceModeStatuses,
  isServiceModeUsable,
  type ServiceModeStatuses,
} from './model/serviceModeStatus';
import { PICKUP_SERVICE_MODES } from './model/serviceModes';
import { useGetRestaurantFn } from './queries/useGetRestaurantFn';
import { useOrderingRules } from './useOrderingRules';

/** What each service mode can do at a restaurant now. It follows the clock. */
export function useServiceModeStatus(restaurant: Restaurant | null | undefined) {
  const rules = useOrderingRules();
  const getRestaurant = useGetRestaurantFn();

  // Compared as text, so that the object only changes when a status does, not every minute.
  const statusText = JSON.stringify(getServiceModeStatuses(restaurant, rules, useNow()));
  const serviceModeStatus = useMemo<ServiceModeStatuses>(() => JSON.parse(statusText), [statusText]);

  const isRestaurantAvailable = useStableCallback(async (candidate: Restaurant) => {
    if (!candidate.number || !takesMobileOrders(candidate, rules)) return false;
    const answer = await getRestaurant(candidate.number).catch(
      logFailure('The restaurant could not be asked whether it takes orders'),
    );
    return answer === undefined ? undefined : Boolean(answer?.available);
  });

  return {
    serviceModeStatus,
    isRestaurantAvailable,
    restaurantCanBeSelected:
      takesMobileOrders(restaurant, rules) &&
      Object.values(serviceModeStatus).some((status) => isServiceModeUsable(status)),
    availablePickupServiceModes: PICKUP_SERVICE_MODES.filter((mode) =>
      isServiceModeUsable(serviceModeStatus[mode]),
    ),
  };
}
