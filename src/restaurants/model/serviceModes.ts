/*
 * Sorts the service modes into pickup, delivery and catering, and answers questions about a mode
 * from these groups. The wider lists are built from the basic ones, so a mode added to a basic
 * list reaches them too. An empty or missing mode belongs to no group, yet
 * `determineServiceModeCategory` still gives it a category.
 */
import { ServiceMode } from '@/core/constants/ordering';

type Modes = readonly ServiceMode[];
type MaybeMode = ServiceMode | '' | null | undefined;

const { CATERING_DELIVERY, CATERING_PICKUP, CURBSIDE, DELIVERY, DRIVE_THRU, EAT_IN, TAKEOUT } = ServiceMode;

export const PICKUP_SERVICE_MODES: Modes = [DRIVE_THRU, EAT_IN, TAKEOUT, CURBSIDE];
export const DELIVERY_SERVICE_MODES: Modes = [DELIVERY];
/**
 * The groups don't overlap: CATERING_PICKUP isn't a pickup mode for `isPickup`, nor is
 * CATERING_DELIVERY a delivery for `isDelivery`.
 */
export const CATERING_SERVICE_MODES: Modes = [CATERING_DELIVERY, CATERING_PICKUP];
export const SERVICE_MODES: Modes = [...CATERING_SERVICE_MODES, DELIVERY, ...PICKUP_SERVICE_MODES];
export const NON_PICKUP_SERVICE_MODES: Modes = [...DELIVERY_SERVICE_MODES, ...CATERING_SERVICE_MODES];
export const NON_CATERING_SERVICE_MODES: Modes = [...PICKUP_SERVICE_MODES, ...DELIVERY_SERVICE_MODES];

export const IS_AVAILABLE_CURBSIDE_SERVICE_MODE = true;

export const ServiceModeCategory = { CATERING: 'CATERING', DELIVERY: 'DELIVERY', PICKUP: 'PICKUP' } as const;
export type ServiceModeCategory = keyof typeof ServiceModeCategory;

/**
 * The cast only satisfies the parameter type of `includes`. Any value may be passed, and one
 * outside the list gives false.
 */
const isAmong = (modes: Modes, mode: unknown) => modes.includes(mode as ServiceMode);

export const isServiceMode = (value: unknown): value is ServiceMode => isAmong(SERVICE_MODES, value);
export const isCatering = (mode?: MaybeMode) => isAmong(CATERING_SERVICE_MODES, mode);
export const isCateringDelivery = (mode?: MaybeMode) => mode === CATERING_DELIVERY;
export const isCateringPickup = (mode?: MaybeMode) => mode === CATERING_PICKUP;
export const isDelivery = (mode?: MaybeMode) => mode === DELIVERY;
export const isDriveThru = (mode?: MaybeMode) => mode === DRIVE_THRU;
export const isPickup = (mode?: MaybeMode) => isAmong(PICKUP_SERVICE_MODES, mode);

export function determineServiceModeCategory(mode?: MaybeMode): ServiceModeCategory {
  if (isCatering(mode)) return ServiceModeCategory.CATERING;
  // PICKUP is the fallback, so null, '' and an unknown mode end there as well as the real pickup
  // modes.
  return isAmong(DELIVERY_SERVICE_MODES, mode) ? ServiceModeCategory.DELIVERY : ServiceModeCategory.PICKUP;
}
