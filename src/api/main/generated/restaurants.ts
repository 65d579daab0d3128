/*
 * Holds the GraphQL queries for finding restaurants, reading their opening hours and quoting a
 * delivery, with the TypeScript shapes of their variables and results. The document constants at
 * the end join text and types through the type parameters of lazyDocument, and the compiler
 * doesn't check one against the other. Fragments are written out in full in the documents that
 * spread them, and their fields are likewise repeated in the result types. A change to a fragment
 * therefore has to be made in several texts and types at once. The queries refer to the inputs and
 * enums of ./schema, not to the declarations of the same names here.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Latitude and longitude are optional independently of each other, so half a position compiles. A
 * searchRadius of 5000 means 5 km.
 */
export type CoordinatesInput = {
  /** In metres. */
  searchRadius?: number | null | undefined;
  userLat?: number | null | undefined;
  userLng?: number | null | undefined;
};

/**
 * One type covers quotes, orders and drivers. DeliveryQuoteQuery returns it whole, so an
 * exhaustive switch over a quote's status also has to deal with the ORDER_ and DRIVER_ values.
 */
export type DeliveryStatus =
  | 'DRIVER_ASSIGNED'
  | 'DRIVER_AT_CUSTOMER'
  | 'DRIVER_AT_STORE'
  | 'DRIVER_STARTING'
  | 'DRIVER_UNASSIGNED'
  | 'ORDER_ABANDONED'
  | 'ORDER_CANCELLED'
  | 'ORDER_CREATED'
  | 'ORDER_DROPPED_OFF'
  | 'ORDER_ERROR'
  | 'ORDER_PICKED_UP'
  | 'ORDER_TIMEOUT'
  | 'QUOTE_ERROR'
  | 'QUOTE_REQUESTED'
  | 'QUOTE_SUCCESSFUL'
  | 'QUOTE_UNAVAILABLE';

/**
 * Tells a closed store from one that doesn't deliver, a difference that OperationalStatus can't
 * express.
 */
export type DeliveryStoreStatus =
  | 'CLOSED'
  | 'NO_DELIVERY'
  | 'OPEN';

/**
 * Serves as both pickup and dropoff. Since all its fields are optional, an empty object compiles,
 * and the caller has to make sure that the place is described at all.
 */
export type DeliveryWaypointInput = {
  addressLine1?: string | null | undefined;
  addressLine2?: string | null | undefined;
  city?: string | null | undefined;
  country?: string | null | undefined;
  /**
   * The coordinates are called latitude and longitude here but userLat and userLng in
   * CoordinatesInput, so a position has to be mapped when it goes from one input to the other.
   */
  latitude?: number | null | undefined;
  longitude?: number | null | undefined;
  phoneNumber?: string | null | undefined;
  route?: string | null | undefined;
  state?: string | null | undefined;
  streetNumber?: string | null | undefined;
  zip?: string | null | undefined;
};

/**
 * RestaurantsInput takes a single one of these, so favourite and recent stores can't be asked for
 * together in one request.
 */
export type FilterRestaurantType =
  | 'FAVORITE'
  | 'NEARBY'
  | 'RECENT';

export type OperationalStatus =
  | 'CLOSED'
  | 'OPEN';

/**
 * These values are lower case, unlike those of the other enums here. GraphQL enum values are
 * case-sensitive, so 'WEB' wouldn't match.
 */
export type Platform =
  | 'app'
  | 'kiosk'
  | 'web';

/**
 * The query requires the input itself, but none of its fields, so an empty object is a valid
 * argument as far as the types go.
 */
export type RestaurantsInput = {
  coordinates?: CoordinatesInput | null | undefined;
  filter?: FilterRestaurantType | null | undefined;
  /**
   * No cursor or offset goes with it, so this input can't ask for a later page.
   */
  first?: number | null | undefined;
  /**
   * Takes strings and numbers alike, while the answer gives _id as a string. An id sent as 12
   * comes back as "12", so convert it before comparing with ===.
   */
  ids?: Array<string | number> | null | undefined;
  /** Without it, a search that finds nothing in its radius answers the nearest stores. */
  radiusStrictMode?: boolean | null | undefined;
  serviceModes?: Array<ServiceMode> | null | undefined;
  status?: OperationalStatus | null | undefined;
};

/**
 * The modes don't match the has... flags of a store one to one: the two catering modes face a
 * single hasCatering, and hasMobileOrdering has no mode of its own.
 */
export type ServiceMode =
  | 'CATERING_DELIVERY'
  | 'CATERING_PICKUP'
  | 'CURBSIDE'
  | 'DELIVERY'
  | 'DRIVE_THRU'
  | 'EAT_IN'
  | 'TAKEOUT';

/**
 * Both ways of naming the store are optional, here and in the query text, so leaving out both
 * isn't caught by the compiler.
 */
export type GetRestaurantQueryVariables = Exact<{
  storeId?: string | null | undefined;
  storeNumber?: string | null | undefined;
}>;


/**
 * The restaurant can be null, and so can each of its four sets of hours. It doesn't fit where a
 * RestaurantFragment is expected: it lacks the name, address and the rest, and its flag is called
 * available, not isAvailable.
 */
export type GetRestaurantQuery = { restaurant: { available: boolean, curbsideHours: { friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null, deliveryHours: { friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null, diningRoomHours: { friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null, driveThruHours: { friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null } | null };

export type GetRestaurantsQueryVariables = Exact<{
  input: Types.RestaurantsInput;
}>;


/**
 * The nodes have the shape of RestaurantFragment written out in place. Neither the list nor the
 * count is nullable, so a search without a match needs a test for an empty array, not for null. As
 * totalCount is a separate field, take the number of received stores from nodes.length.
 */
export type GetRestaurantsQuery = { restaurants: { totalCount: number, nodes: Array<{ _id: string, number: string, name: string, isAvailable: boolean, isFavorite: boolean, latitude: number, longitude: number, phoneNumber: string | null, hasCatering: boolean, hasCurbside: boolean, hasDelivery: boolean, hasDineIn: boolean, hasDriveThru: boolean, hasMobileOrdering: boolean, hasTakeOut: boolean, mobileOrderingStatus: string | null, physicalAddress: { address1: string, address2: string | null, city: string, country: string, postalCode: string, stateProvince: string }, curbsideHours: { friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null, deliveryHours: { friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null, diningRoomHours: { friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null, driveThruHours: { friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null }> } };

/**
 * Here searchRadius is a required variable of its own, whereas GetRestaurants has it as an
 * optional field inside the coordinates. Leaving out platform is allowed, as its type in the query
 * text has no exclamation mark.
 */
export type GetDeliveryRestaurantQueryVariables = Exact<{
  dropoff: Types.DeliveryWaypointInput;
  platform?: Types.Platform | null | undefined;
  searchRadius: number;
}>;


/**
 * The outer object is never null but the restaurant in it may be. So storeStatus can be read
 * straight away, while the store's details need a check first.
 */
export type GetDeliveryRestaurantQuery = { deliveryRestaurant: { storeStatus: Types.DeliveryStoreStatus, restaurant: { _id: string, number: string, name: string, isAvailable: boolean, isFavorite: boolean, latitude: number, longitude: number, phoneNumber: string | null, hasCatering: boolean, hasCurbside: boolean, hasDelivery: boolean, hasDineIn: boolean, hasDriveThru: boolean, hasMobileOrdering: boolean, hasTakeOut: boolean, mobileOrderingStatus: string | null, physicalAddress: { address1: string, address2: string | null, city: string, country: string, postalCode: string, stateProvince: string }, curbsideHours: { friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null, deliveryHours: { friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null, diningRoomHours: { friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null, driveThruHours: { friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null } | null } };

/**
 * Both ends of the trip have the same type, so swapping pickup and dropoff compiles and asks for
 * the trip in the opposite direction.
 */
export type DeliveryQuoteQueryVariables = Exact<{
  dropoff: Types.DeliveryWaypointInput;
  pickup: Types.DeliveryWaypointInput;
}>;


/**
 * The fee is in cents, so 399 means 3.99. Null means that no fee was given, which isn't the same
 * as a fee of 0; test for null and not for a falsy value. The status has to be read as well, since
 * a quote that failed is also reported through it.
 */
export type DeliveryQuoteQuery = { deliveryQuote: { status: Types.DeliveryStatus, deliverySurchargeFeeCents: number | null } };

/**
 * The common shape of a store. TypeScript compares types by structure, so a node of
 * GetRestaurantsQuery or a non-null restaurant of GetDeliveryRestaurantQuery can be passed
 * wherever this type is expected, without a cast.
 */
export type RestaurantFragment = { _id: string, number: string, name: string, isAvailable: boolean, isFavorite: boolean, latitude: number, longitude: number, phoneNumber: string | null, hasCatering: boolean, hasCurbside: boolean, hasDelivery: boolean, hasDineIn: boolean, hasDriveThru: boolean, hasMobileOrdering: boolean, hasTakeOut: boolean, mobileOrderingStatus: string | null, physicalAddress: { address1: string, address2: string | null, city: string, country: string, postalCode: string, stateProvince: string }, curbsideHours: { friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null, deliveryHours: { friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null, diningRoomHours: { friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null, driveThruHours: { friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null };

/**
 * Seven days with an opening and a closing time make fourteen fields, each nullable by itself, so
 * one end of a day can be missing while the other is set. Thursday is shortened to thr: a key
 * built from the usual "thu", such as thuOpen, finds nothing.
 */
export type OperatingHoursFragment = { friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null };

/**
 * A fragment can't be executed by itself and has no variables of its own, hence the unknown as
 * second type parameter. An operation has to spread it.
 */
export const OperatingHoursFragmentDoc = lazyDocument<OperatingHoursFragment, unknown>("fragment OperatingHoursFragment on OperatingHours{friClose friOpen monClose monOpen satClose satOpen sunClose sunOpen thrClose thrOpen tueClose tueOpen wedClose wedOpen}");
/**
 * GraphQL requires a document to define the fragments it spreads, so this text brings the
 * OperatingHoursFragment along. Joining it with OperatingHoursFragmentDoc in one document would
 * define that fragment twice, which GraphQL validation rejects.
 */
export const RestaurantFragmentDoc = lazyDocument<RestaurantFragment, unknown>("fragment RestaurantFragment on Store{_id number name isAvailable isFavorite latitude longitude phoneNumber physicalAddress{address1 address2 city country postalCode stateProvince}curbsideHours{...OperatingHoursFragment}deliveryHours{...OperatingHoursFragment}diningRoomHours{...OperatingHoursFragment}driveThruHours{...OperatingHoursFragment}hasCatering hasCurbside hasDelivery hasDineIn hasDriveThru hasMobileOrdering hasTakeOut mobileOrderingStatus}fragment OperatingHoursFragment on OperatingHours{friClose friOpen monClose monOpen satClose satOpen sunClose sunOpen thrClose thrOpen tueClose tueOpen wedClose wedOpen}");
/**
 * Spreads the hours fragment four times but defines it once, at the end of the text. It carries a
 * gateway flag of its own, separate from that of DeliveryQuote.
 */
export const GetRestaurantDocument = lazyDocument<GetRestaurantQuery, GetRestaurantQueryVariables>("query GetRestaurant($storeId:String$storeNumber:String)@gateway(flag:\"enable-gateway-restaurant\"){restaurant(storeId:$storeId storeNumber:$storeNumber){available curbsideHours{...OperatingHoursFragment}deliveryHours{...OperatingHoursFragment}diningRoomHours{...OperatingHoursFragment}driveThruHours{...OperatingHoursFragment}}}fragment OperatingHoursFragment on OperatingHours{friClose friOpen monClose monOpen satClose satOpen sunClose sunOpen thrClose thrOpen tueClose tueOpen wedClose wedOpen}");
/**
 * The restaurant fragment is repeated in three texts and the hours fragment in five. If one copy
 * is missed in a change, that query fetches other fields than its result type promises. The order
 * of the fragment definitions doesn't matter, so their differing places in these texts have no
 * effect.
 */
export const GetRestaurantsDocument = lazyDocument<GetRestaurantsQuery, GetRestaurantsQueryVariables>("query GetRestaurants($input:RestaurantsInput!){restaurants(input:$input){nodes{...RestaurantFragment}totalCount}}fragment OperatingHoursFragment on OperatingHours{friClose friOpen monClose monOpen satClose satOpen sunClose sunOpen thrClose thrOpen tueClose tueOpen wedClose wedOpen}fragment RestaurantFragment on Store{_id number name isAvailable isFavorite latitude longitude phoneNumber physicalAddress{address1 address2 city country postalCode stateProvince}curbsideHours{...OperatingHoursFragment}deliveryHours{...OperatingHoursFragment}diningRoomHours{...OperatingHoursFragment}driveThruHours{...OperatingHoursFragment}hasCatering hasCurbside hasDelivery hasDineIn hasDriveThru hasMobileOrdering hasTakeOut mobileOrderingStatus}");
export const GetDeliveryRestaurantDocument = lazyDocument<GetDeliveryRestaurantQuery, GetDeliveryRestaurantQueryVariables>("query GetDeliveryRestaurant($dropoff:DeliveryWaypointInput!$platform:Platform$searchRadius:Float!){deliveryRestaurant(dropoff:$dropoff platform:$platform searchRadius:$searchRadius){storeStatus restaurant{...RestaurantFragment}}}fragment OperatingHoursFragment on OperatingHours{friClose friOpen monClose monOpen satClose satOpen sunClose sunOpen thrClose thrOpen tueClose tueOpen wedClose wedOpen}fragment RestaurantFragment on Store{_id number name isAvailable isFavorite latitude longitude phoneNumber physicalAddress{address1 address2 city country postalCode stateProvince}curbsideHours{...OperatingHoursFragment}deliveryHours{...OperatingHoursFragment}diningRoomHours{...OperatingHoursFragment}driveThruHours{...OperatingHoursFragment}hasCatering hasCurbside hasDelivery hasDineIn hasDriveThru hasMobileOrdering hasTakeOut mobileOrderingStatus}");
/**
 * Selects two plain fields and uses no fragment, so changes to the store shape don't touch it.
 */
export const DeliveryQuoteDocument = lazyDocument<DeliveryQuoteQuery, DeliveryQuoteQueryVariables>("query DeliveryQuote($dropoff:DeliveryWaypointInput!$pickup:DeliveryWaypointInput!)@gateway(flag:\"enable-gateway-deliveryQuote\"){deliveryQuote(dropoff:$dropoff pickup:$pickup){status deliverySurchargeFeeCents}}");
