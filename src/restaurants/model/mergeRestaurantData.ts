import type { Timetables } from './openingHours';
import type { Restaurant } from './restaurant';

/** What the main API knows of a store. */
export type OrxRestaurant = Timetables & Pick<Restaurant, 'available'>;

/** Takes the content system's record, and replaces the fields that the main API knows better. */
export const mergeRestaurantData = <Store extends Timetables>({
  orxRestaurant,
  sanityStore,
}: {
  orxRestaurant: OrxRestaurant;
  sanityStore: Store;
}): Store & OrxRestaurant => ({
  ...sanityStore,
  available: orxRestaurant.available,
  curbsideHours: orxRestaurant.curbsideHours ?? sanityStore.curbsideHours,
  deliveryHours: orxRestaurant.deliveryHours ?? sanityStore.deliveryHours,
  diningRoomHours: orxRestaurant.diningRoomHours ?? sanityStore.diningRoomHours,
  driveThruHours: orxRestaurant.driveThruHours ?? sanityStore.driveThruHours,
});
