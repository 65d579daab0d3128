import { ServiceMode } from '@/core/constants/ordering';
import { isServiceModeUsable, type ServiceModeStatuses } from '@/restaurants/model/serviceModeStatus';

/** The pickup modes, in the order in which the cart offers them. */
export const serviceModeList = [
  ServiceMode.DRIVE_THRU,
  ServiceMode.TAKEOUT,
  ServiceMode.CURBSIDE,
  ServiceMode.EAT_IN,
] as const;

/** The mode that an order at a restaurant begins with: the preferred one where it can be had, else the first that can. */
export function getDefaultServiceMode(statuses: Partial<ServiceModeStatuses>, preferred?: string | null) {
  const usable = serviceModeList.filter((mode) => isServiceModeUsable(statuses[mode]));
  return usable.find((mode) => mode === preferred) ?? usable[0] ?? serviceModeList[0];
}
