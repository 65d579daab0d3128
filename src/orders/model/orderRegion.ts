import { COUNTRY_BASED_ZIP_CODE_REGEX } from '@/core/forms/fieldChecks';
import { RegionToISOs } from '@/core/locale/countryCodes';
import type { OfferedRegion } from '@/core/locale/localeTables';

const REGIONS: OfferedRegion[] = ['CA', 'US'];

interface PlacedOrder {
  cart: { storeAddress?: { zip?: string | null } | null };
}

/** Where the order's restaurant is, by its postal code: orders don't name the country. Undefined if that can't tell. */
export function getOrderRegion(order: PlacedOrder | null): OfferedRegion | undefined {
  const zip = order?.cart.storeAddress?.zip?.trim() ?? '';
  return REGIONS.find((region) => COUNTRY_BASED_ZIP_CODE_REGEX[RegionToISOs[region]]?.test(zip));
}
