/*
 * Answers the GraphQL queries about restaurants: a single store, a filtered list, the restaurant
 * that can deliver to an address, and a delivery quote. Lists come from findRestaurants, which
 * filters the stores and has sortByDistance order them; the search for a delivery restaurant takes
 * the same path and then drops stores without a successful quote. Stores stay in their seed form
 * until toRestaurant gives them the schema's shape, since the checks of opening hours need the
 * seed.
 */
import { isValidPhoneNumber } from 'libphonenumber-js';
import type {
  CoordinatesInput,
  DeliveryRestaurant,
  DeliveryWaypointInput,
  RestaurantsInput,
  Store,
} from '../../../src/api/main/generated/schema.ts';
import type { MainResolvers } from '../../schema/resolverTypes.ts';
import { apiError, type ServerContext } from '../../servers/serverContext.ts';
import { findStore, type StoreSeed, servicesOf, stores } from '../../world/stores.ts';
import { badInput, notFound } from '../errors.ts';
import { addressOf } from '../orders/draftOrder.ts';
import { quoteDelivery } from './deliveryQuote.ts';
import { hoursFor, isOpen, isOpenAtAll, takesOrders } from './openingHours.ts';

const NEAREST = 5;
const EARTH_RADIUS_M = 6_371_000;

/**
 * The haversine formula: the differences in latitude and longitude are halved as radians, and the
 * result is in metres because the radius is.
 */
function distanceInMetres(store: StoreSeed, latitude: number, longitude: number): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const [north, east] = [radians(latitude - store.latitude), radians(longitude - store.longitude)];
  const half =
    Math.sin(north / 2) ** 2 +
    Math.cos(radians(latitude)) * Math.cos(radians(store.latitude)) * Math.sin(east / 2) ** 2;
  return 2 * EARTH_RADIUS_M * Math.asin(Math.sqrt(half));
}

function toRestaurant(store: StoreSeed, context: ServerContext): Store {
  // Asked without a service mode, so one open way of ordering is enough.
  const available = takesOrders(context.world, store);
  const favorites = context.guest?.details.favoriteStores ?? [];
  return {
    ...store,
    ...servicesOf(store),
    _id: store.id,
    available,
    isAvailable: available,
    isFavorite: favorites.some(({ storeNumber }) => storeNumber === store.number),
    mobileOrderingStatus: store.hasMobileOrdering ? 'dev' : undefined,
    physicalAddress: store.address,
  };
}

/** Nearest first; outside strict mode the nearest few also when they lie beyond the radius. */
function sortByDistance(found: StoreSeed[], coordinates: CoordinatesInput, isStrict: boolean): StoreSeed[] {
  const { userLat, userLng, searchRadius } = coordinates;
  // Zero is a valid coordinate, hence the check by type. Without both numbers the stores keep
  // their order and the radius has no effect.
  if (typeof userLat !== 'number' || typeof userLng !== 'number') return found;
  // Worked out once a store, because the sort compares each distance repeatedly and the filter
  // needs it again.
  const distances = new Map(found.map((store) => [store, distanceInMetres(store, userLat, userLng)]));
  const distanceTo = (store: StoreSeed) => distances.get(store) ?? 0;
  const sorted = found.toSorted((a, b) => distanceTo(a) - distanceTo(b));
  const near = sorted.filter((store) => distanceTo(store) <= (searchRadius ?? Number.POSITIVE_INFINITY));
  // With a radius of 1000 and the nearest store 3000 metres away, strict mode gives an empty list
  // and the other mode up to five stores.
  return near.length > 0 || isStrict ? near : sorted.slice(0, NEAREST);
}

function findRestaurants(input: RestaurantsInput, { world, guest }: ServerContext): StoreSeed[] {
  const now = world.clock.now();
  // Orders without a committedAt are carts still being filled, and don't make a store recent.
  const recent = new Set(
    world.orders
      .filter(({ guestId, committedAt }) => committedAt && guestId === guest?.id)
      .map(({ cart }) => cart.storeId),
  );
  const favorites = new Set(guest?.details.favoriteStores?.map(({ storeNumber }) => storeNumber));
  const modes = input.serviceModes ?? [];
  // A mode counts as offered when its hours have at least one key; one of the requested modes is
  // enough.
  const offers = (store: StoreSeed) =>
    modes.length === 0 || modes.some((mode) => Object.keys(hoursFor(store, mode)).length > 0);
  const hasStatus = (store: StoreSeed) => {
    if (!input.status) return true;
    // Open in one of the requested modes, or in whatever way when none is given. A status other
    // than OPEN selects the stores for which this is false.
    const open = modes.length
      ? modes.some((mode) => isOpen(hoursFor(store, mode), now))
      : isOpenAtAll(store, now);
    return open === (input.status === 'OPEN');
  };
  const found = stores.filter(
    (store) =>
      (!input.ids || input.ids.includes(store.id)) &&
      (input.filter !== 'FAVORITE' || favorites.has(store.number)) &&
      (input.filter !== 'RECENT' || recent.has(store.number)) &&
      offers(store) &&
      hasStatus(store),
  );
  return sortByDistance(found, input.coordinates ?? {}, input.radiusStrictMode === true);
}

const checkPhoneNumber = ({ phoneNumber, country }: DeliveryWaypointInput) => {
  if (!phoneNumber) throw apiError('MISSING_PHONE_NUMBER', 400);
  // The country only helps to read a number written without its country code; anything that
  // doesn't begin with US, even a missing country, is read as Canadian.
  if (!isValidPhoneNumber(phoneNumber, country?.startsWith('US') ? 'US' : 'CA')) {
    throw badInput('INVALID_PHONE_NUMBER');
  }
};

function findDeliveryRestaurant(
  dropoff: DeliveryWaypointInput,
  searchRadius: number,
  context: ServerContext,
): DeliveryRestaurant {
  checkPhoneNumber(dropoff);
  const coordinates = { userLat: dropoff.latitude, userLng: dropoff.longitude, searchRadius };
  // Strict, so that an address out of reach gives an empty list instead of the nearest few.
  const near = findRestaurants(
    { coordinates, serviceModes: ['DELIVERY'], radiusStrictMode: true },
    context,
  ).filter((store) => quoteDelivery(dropoff, addressOf(store)).status === 'QUOTE_SUCCESSFUL');
  if (near.length === 0) return { storeStatus: 'NO_DELIVERY' };
  // The list runs from near to far, so this is the nearest store that takes delivery orders now;
  // if none does, the nearest of all is reported as closed.
  const open = near.find((store) => takesOrders(context.world, store, 'DELIVERY'));
  return open
    ? { storeStatus: 'OPEN', restaurant: toRestaurant(open, context) }
    : { storeStatus: 'CLOSED', restaurant: near[0] && toRestaurant(near[0], context) };
}

export const restaurantResolvers: MainResolvers = {
  Query: {
    restaurant(_root, args, context) {
      const store = findStore(args.storeNumber ?? args.storeId);
      return store && toRestaurant(store, context);
    },
    restaurants(_root, { input }, context) {
      const found = findRestaurants(input, context);
      const nodes = found.slice(0, input.first ?? found.length).map((store) => toRestaurant(store, context));
      // The total counts the matches before `first` cuts the list, so a caller can tell that there
      // are more.
      return { nodes, totalCount: found.length };
    },
    deliveryRestaurant: (_root, { dropoff, searchRadius }, context) =>
      findDeliveryRestaurant(dropoff, searchRadius, context),
    deliveryQuote(_root, { dropoff, pickup }) {
      // Both checks throw before a quote is made, the pickup address first.
      if (!pickup.addressLine1) throw notFound('Store');
      checkPhoneNumber(dropoff);
      return quoteDelivery(dropoff, pickup);
    },
  },
};
