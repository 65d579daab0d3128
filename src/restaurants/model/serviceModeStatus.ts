/*
 * Works out for each service mode whether a restaurant offers it and whether its hours allow it at
 * a given time. `getServiceModeStatuses` keeps the two answers apart, so that a caller can tell a
 * mode that isn't offered from one that is closed now. `isServiceModeUsable` joins them into a
 * single yes or no.
 */
import type { ServiceMode } from '@/core/constants/ordering';
import type { OrderingRules } from './mobileOrdering';
import { checkServiceModeUnavailable } from './openingHours';
import type { Restaurant } from './restaurant';
import { IS_AVAILABLE_CURBSIDE_SERVICE_MODE, isCatering, isDelivery, SERVICE_MODES } from './serviceModes';

export interface ServiceModeAvailability {
  /** The restaurant offers the mode. */
  available: boolean;
  /** It can't be chosen now. */
  disabled: boolean;
  /** The mode's hours are open now, or it isn't bound to them. */
  open: boolean;
}

export type ServiceModeStatuses = Record<ServiceMode, ServiceModeAvailability>;

/**
 * The flags may be null or missing, and `statusOf` turns that into false. CATERING_DELIVERY needs
 * both the catering and the delivery flag.
 */
const offeredModes = (restaurant: Restaurant): Record<ServiceMode, boolean | null | undefined> => ({
  CATERING_DELIVERY: restaurant.hasCatering && restaurant.hasDelivery,
  CATERING_PICKUP: restaurant.hasCatering,
  CURBSIDE: IS_AVAILABLE_CURBSIDE_SERVICE_MODE && restaurant.hasCurbside,
  DELIVERY: restaurant.hasDelivery,
  DRIVE_THRU: restaurant.hasDriveThru,
  EAT_IN: restaurant.hasDineIn,
  TAKEOUT: restaurant.hasTakeOut,
});

/** Catering is ordered for a later day. */
export const ignoresOpeningHours = (
  mode: ServiceMode | null | undefined,
  rules: Pick<OrderingRules, 'allowsDeliveryOutsideHours'>,
) => isCatering(mode) || (isDelivery(mode) && rules.allowsDeliveryOutsideHours);

export function getServiceModeStatuses(
  restaurant: Restaurant | null | undefined,
  rules: Pick<OrderingRules, 'allowsDeliveryOutsideHours'>,
  time: Date,
): ServiceModeStatuses {
  // Without a restaurant no flag is set, so no mode is available, whatever its hours say.
  const offered = offeredModes(restaurant ?? {});
  const statusOf = (mode: ServiceMode): ServiceModeAvailability => {
    const open = ignoresOpeningHours(mode, rules) || !checkServiceModeUnavailable(mode, restaurant, time);
    // `disabled` speaks of the hours alone. A mode that isn't offered can still be open and not
    // disabled, so `available` has to be checked as well.
    return { available: Boolean(offered[mode]), disabled: !open, open };
  };
  // The cast holds only while SERVICE_MODES lists every mode; one left out would have no status at
  // run time.
  return Object.fromEntries(SERVICE_MODES.map((mode) => [mode, statusOf(mode)])) as ServiceModeStatuses;
}

export const isServiceModeUsable = (status: ServiceModeAvailability | undefined) =>
  Boolean(status?.available && !status.disabled);
