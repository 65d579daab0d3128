/*
 * Merges store lists without duplicates and decides which map marker a store gets. Whether the
 * store takes orders is settled first, then selection, then favourite, so each later fact matters
 * only if the earlier ones leave it open.
 */
import { MarkerTypes } from '@/restaurants/location/map/markers';
import { type OrderingRules, takesMobileOrders } from '@/restaurants/model/mobileOrdering';
import { isRestaurantOpen } from '@/restaurants/model/openingHours';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { isInRegion } from './storePlace';

/** One record for each store; the earlier list wins. */
export const mergeStoreLists = <Store extends Pick<Restaurant, '_id'>>(
  ...lists: (readonly Store[] | null | undefined)[]
) =>
  lists
    .flatMap((list) => list ?? [])
    .filter((store, index, all) => all.findIndex(({ _id }) => _id === store._id) === index);

export interface MarkerFacts {
  isSelected: boolean;
  isFavorite: boolean;
  isCatering: boolean;
  region: string;
  rules: OrderingRules;
  time: Date;
}

export function getMarkerKind(
  store: Restaurant,
  { isSelected, isFavorite, isCatering, region, rules, time }: MarkerFacts,
): MarkerTypes {
  // One open area is enough: a closed dining room doesn't matter while the drive-through is open.
  const isOpen =
    isRestaurantOpen(store.driveThruHours, time) || isRestaurantOpen(store.diningRoomHours, time);
  // Catering skips the checks on mobile ordering, hours and region, so even a closed store counts
  // as taking orders.
  const takesOrders = isCatering || (takesMobileOrders(store, rules) && isOpen && isInRegion(store, region));
  // Selection isn't looked at here, so selecting such a store doesn't change its marker.
  if (!takesOrders) return isFavorite ? MarkerTypes.StoreFavClosed : MarkerTypes.StoreDisabled;
  if (isSelected) return MarkerTypes.StoreInActive;
  return isFavorite ? MarkerTypes.StoreFavOpen : MarkerTypes.StoreActive;
}
