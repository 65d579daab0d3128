import type { OfferedRegion } from '@/core/locale/localeTables';

const postalCodes: [OfferedRegion, RegExp][] = [
  ['CA', /^[a-z]\d[a-z][ -]?\d[a-z]\d$/i],
  ['US', /^\d{5}(-?\d{4})?$/],
];

interface PlacedOrder {
  cart: { storeAddress?: { zip?: string | null } | null };
}

/** Where the order's restaurant is, by its postal code: orders don't name the country. Undefined if that can't tell. */
export function getOrderRegion(order: PlacedOrder | null): OfferedRegion | undefined {
  const zip = order?.cart.storeAddress?.zip?.trim() ?? '';
  return postalCodes.find(([, pattern]) => pattern.test(zip))?.[0];
}
