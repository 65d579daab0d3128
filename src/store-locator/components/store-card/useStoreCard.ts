/*
 * Gathers what a store card shows and does into one object: usable service modes, matching hours,
 * distance, ordering state, slug and whatever the selection hook returns. The service mode status
 * picks the hours, and the clock turns them into the closing text and the one-hour check. Some
 * hooks are called inside the returned object, so an early return above it would change the order
 * of hooks between renders.
 */
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useNow } from '@/core/time/clock';
import { checkIfWithinOneHourOfCloseToday } from '@/restaurants/model/openingHours';
import { readableCloseHourToday } from '@/restaurants/model/readableHours';
import { isServiceModeUsable } from '@/restaurants/model/serviceModeStatus';
import { useGetRestaurantAvailabilityFn } from '@/restaurants/queries/useGetRestaurantFn';
import { useRestaurantPosConnectivityStatus } from '@/restaurants/queries/useRestaurantPosConnectivityStatus';
import { useIsMobileOrderingAvailable } from '@/restaurants/useOrderingRules';
import { useServiceModeStatus } from '@/restaurants/useServiceModeStatus';
import { useTimeFormat } from '@/restaurants/useTimeFormat';
import { getStoreSEOSlug } from '../../model/slug';
import { useSelectRestaurant } from '../../selection/useSelectRestaurant';
import { type RestaurantProps, useDistanceText } from './storeCardTexts';

interface StoreCardOptions extends RestaurantProps {
  /** When false, the tills' state is read from the record, and nothing is asked. */
  shouldGetRemoteAvailabilityData?: boolean;
}

export function useStoreCard({ restaurant, shouldGetRemoteAvailabilityData = true }: StoreCardOptions) {
  const time = useNow();
  const timeFormat = useTimeFormat();
  const { serviceModeStatus } = useServiceModeStatus(restaurant);
  const isAvailable = useGetRestaurantAvailabilityFn();
  // A hook can't be called conditionally, so the option is passed on as skip, and the choice
  // between the two sources is made in the result.
  const remote = useRestaurantPosConnectivityStatus({
    storeId: restaurant.number,
    skip: !shouldGetRemoteAvailabilityData,
  });

  const driveThruOpen = isServiceModeUsable(serviceModeStatus.DRIVE_THRU);
  const dineInOpen = isServiceModeUsable(serviceModeStatus.EAT_IN);
  const takeoutOpen = isServiceModeUsable(serviceModeStatus.TAKEOUT);
  // One set of hours feeds both closing values. The drive-through's hours win while it is usable,
  // even if the dining room is open too; otherwise the dining room's are taken, even when that is
  // closed.
  const openHours = driveThruOpen ? restaurant.driveThruHours : restaurant.diningRoomHours;

  // diningRoomOpen is also true when only takeout is usable. An ordering flag without a value
  // counts as on, while an explicit false stays off. The selection result is spread last, so a key
  // it shared with the ones above would replace them.
  return {
    driveThruOpen,
    dineInOpen,
    takeoutOpen,
    diningRoomOpen: dineInOpen || takeoutOpen,
    curbsideOpen: isServiceModeUsable(serviceModeStatus.CURBSIDE),
    openHours,
    closeHourTodayText: readableCloseHourToday(openHours, timeFormat, time),
    isWithinOneHourOfCloseToday: checkIfWithinOneHourOfCloseToday(openHours, time),
    distanceText: useDistanceText({ restaurant }),
    isRestaurantPosOnline: shouldGetRemoteAvailabilityData
      ? remote.isRestaurantPosOnline
      : isAvailable(restaurant),
    isMobileOrderingAvailable: useIsMobileOrderingAvailable(restaurant),
    enableOrdering: useFlag(LaunchDarklyFlag.ENABLE_ORDERING) ?? true,
    areDiagnosticToolsEnabled: useFlag(LaunchDarklyFlag.ENABLE_INTERNAL_DIAGNOSTIC_TOOLS),
    storeSEOSlug: getStoreSEOSlug(restaurant),
    ...useSelectRestaurant({ restaurant }),
  };
}
