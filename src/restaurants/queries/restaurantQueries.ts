/*
 * Builds the restaurant queries from one template: a filter selects the records, and a shared
 * projection decides which fields come back. The parameters of a request go to groqQuery beside
 * the connection, and the filter refers to them by name. The two location variants run the plain
 * query first and then sort its answer on the device.
 */
import type { Connection } from '@/platform/device/networkState';
import { type Coordinates, milesBetweenCoordinates } from '../model/distance';
import type { Restaurant } from '../model/restaurant';
import { groqQuery } from './groqQuery';

type Request<Parameters> = Parameters & { connection?: Connection };

/**
 * A field that isn't listed here is missing from each record these queries return. The arrows
 * follow references: of the price record only the id is taken, which the price query needs later.
 */
const projection = `{
  _id, chaseMerchantId, deliveryHours, diningRoomHours, curbsideHours, drinkStationType, driveThruHours,
  driveThruLaneType, email, franchiseGroupId, franchiseGroupName, frontCounterClosed, hasBreakfast,
  hasDawnStack, hasCurbside, hasDineIn, hasCatering, hasDelivery, hasDriveThru, hasMobileOrdering, hasParking,
  hasPlayground, hasTakeOut, hasWifi, hasLoyalty, isDarkKitchen, isHalal, latitude, longitude,
  mobileOrderingStatus, name, number, parkingType, phoneNumber, physicalAddress, playgroundType, pos,
  posRestaurantId, restaurantPosData->{_id}, status, restaurantImage{..., asset->}, vatNumber
}`;

/**
 * The filter becomes part of the query text, so values belong in parameters. Each key must match a
 * name in the filter, as storeIds does $storeIds.
 */
const restaurantsWhere =
  <Parameters extends Record<string, unknown>>(filter: string) =>
  (endpoint: string, request: Request<Parameters>) =>
    groqQuery<Restaurant[]>(endpoint, `*[ _type == 'restaurant' && ${filter} ]${projection}`, request);

export const getRestaurant = restaurantsWhere<{ id: string }>('_id == $id');
export const getAllRestaurantsByIds = restaurantsWhere<{ storeIds: string[] }>('_id in $storeIds');
export const getRestaurantsByStoreNumber = restaurantsWhere<{ storeNumber: string }>(
  'number == $storeNumber',
);
export const getAllRestaurantsByStoreNumbers = restaurantsWhere<{ storeNumbers: string[] }>(
  'number in $storeNumbers',
);

/** Stores without a position come last. */
function nearestFirst(stores: Restaurant[], from: Coordinates) {
  // Two stores without a position differ by 0, so the sort keeps them in the order received; with
  // Infinity the difference would be NaN.
  const distanceTo = ({ latitude, longitude }: Restaurant) =>
    latitude && longitude
      ? milesBetweenCoordinates(from, { lat: latitude, lng: longitude })
      : Number.MAX_VALUE;
  // The copy leaves the query's own array in its order, since sort works in place.
  return [...stores].sort((a, b) => distanceTo(a) - distanceTo(b));
}

/**
 * The coordinates are taken out first, because groqQuery would send them along as a query
 * parameter.
 */
export const getAllRestaurantsByIdsOrderedByLocation = async (
  endpoint: string,
  { coordinates, ...request }: Request<{ storeIds: string[]; coordinates: Coordinates }>,
) => nearestFirst(await getAllRestaurantsByIds(endpoint, request), coordinates);

export const getAllRestaurantsByStoreNumbersOrderedByLocation = async (
  endpoint: string,
  { coordinates, ...request }: Request<{ storeNumbers: string[]; coordinates: Coordinates }>,
) => nearestFirst(await getAllRestaurantsByStoreNumbers(endpoint, request), coordinates);
