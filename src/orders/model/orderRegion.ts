import { findRegionOfPostalCode } from '@/core/forms/fieldChecks';

interface PlacedOrder {
  cart: { storeAddress?: { zip?: string | null } | null };
}

/** Where the order's restaurant is, by its postal code: orders don't name the country. Undefined if that can't tell. */
export const getOrderRegion = (order: PlacedOrder | null) =>
  findRegionOfPostalCode(order?.cart.storeAddress?.zip);
