/*
 * Holds the GraphQL texts and TypeScript shapes for looking up restaurants, their loyalty flag and
 * their price lists. lazyDocument pairs each text with its types, and the two must be changed
 * together because the compiler does not read the text. The lookups chain: a restaurant from
 * GetRestaurants carries just the _id of its price data, and that id is the variable for PosData.
 * Two more fragments read rule sets that limit content to certain restaurants.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Each member may be left out, undefined or null. The plain members take one value and the _in
 * members a list, for both the document id and the restaurant number.
 */
export type RestaurantFilter = {
  _id?: string | number | null | undefined;
  _id_in?: Array<string | number> | null | undefined;
  number?: string | null | undefined;
  number_in?: Array<string> | null | undefined;
};

/**
 * One flat record with an open and a close string for each weekday. Thursday is spelled thr, so a
 * key built from the first three letters of the day name would miss it. Either side of a day can
 * be null.
 */
export type HoursFragment = { _type: string | null, friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null };

export type GetRestaurantLoyaltyEnabledQueryVariables = Exact<{
  storeId: string | number;
}>;


/**
 * There are three outcomes to tell apart: no restaurant for the id, a restaurant whose flag is
 * null, and a real true or false. Restaurant?.hasLoyalty === true accepts just the last kind.
 */
export type GetRestaurantLoyaltyEnabledQuery = { Restaurant: { hasLoyalty: boolean | null } | null };

export type GetRestaurantsQueryVariables = Exact<{
  /**
   * Both variables are optional, so the query can run with an empty object.
   */
  filter?: Types.RestaurantFilter | null | undefined;
  limit?: number | null | undefined;
}>;


/**
 * The four hours members share the shape of HoursFragment and are null separately, so one service
 * can lack hours while another has them. restaurantPosData holds no prices, just the id to fetch
 * them with. The image brings crop and hotspot along with its asset.
 */
export type GetRestaurantsQuery = { allRestaurants: Array<{ _id: string, chaseMerchantId: string | null, drinkStationType: string | null, driveThruLaneType: string | null, email: Array<string> | null, franchiseGroupId: number | null, franchiseGroupName: string | null, frontCounterClosed: boolean | null, hasBreakfast: boolean | null, hasDawnStack: boolean | null, hasCurbside: boolean | null, hasDineIn: boolean | null, hasCatering: boolean | null, hasDelivery: boolean | null, hasDriveThru: boolean | null, hasMobileOrdering: boolean | null, hasParking: boolean | null, hasPlayground: boolean | null, hasTakeOut: boolean | null, hasWifi: boolean | null, hasLoyalty: boolean | null, isDarkKitchen: boolean | null, isHalal: boolean | null, latitude: number | null, longitude: number | null, mobileOrderingStatus: string | null, name: string | null, number: string | null, parkingType: string | null, phoneNumber: string | null, playgroundType: string | null, posRestaurantId: string | null, status: string | null, timezone: string | null, vatNumber: string | null, deliveryHours: { _type: string | null, friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null, diningRoomHours: { _type: string | null, friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null, curbsideHours: { _type: string | null, friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null, driveThruHours: { _type: string | null, friClose: string | null, friOpen: string | null, monClose: string | null, monOpen: string | null, satClose: string | null, satOpen: string | null, sunClose: string | null, sunOpen: string | null, thrClose: string | null, thrOpen: string | null, tueClose: string | null, tueOpen: string | null, wedClose: string | null, wedOpen: string | null } | null, physicalAddress: { address1: string | null, address2: string | null, city: string | null, country: string | null, postalCode: string | null, stateProvince: string | null } | null, pos: { vendor: string | null } | null, restaurantImage: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null, restaurantPosData: { _id: string } | null }> };

export type PosDataQueryVariables = Exact<{
  id: string | number;
}>;


/**
 * plus and deliveryPLUs arrive as JSON text and must be parsed before a price can be looked up;
 * either may be null.
 */
export type PosDataQuery = { RestaurantPosData: { _id: string, disableChickenSandwich: boolean | null, plus: string | null, deliveryPLUs: string | null } | null };

/**
 * ruleSetType is an alias of the document's _type, which lets a caller tell this rule set from the
 * restaurant group one by its value.
 */
export type RequiresAssignmentFragment = { ruleSetType: string | null };

/**
 * Restaurants sit two lists deep, and both lists can be null. Testing a restaurant means
 * flattening the groups and comparing number, which is a string.
 */
export type RestaurantGroupRestrictionListFragment = { ruleSetType: string | null, restaurantGroupRestrictionList: Array<{ restaurants: Array<{ number: string | null }> | null }> | null };

export const HoursFragmentDoc = lazyDocument<HoursFragment, unknown>("fragment HoursFragment on HoursOfOperation{_type friClose friOpen monClose monOpen satClose satOpen sunClose sunOpen thrClose thrOpen tueClose tueOpen wedClose wedOpen}");
/**
 * This fragment has the same name as the type it is on, without the Fragment suffix that the
 * others carry; a spread must use the name as it stands.
 */
export const RequiresAssignmentFragmentDoc = lazyDocument<RequiresAssignmentFragment, unknown>("fragment RequiresAssignment on RequiresAssignment{ruleSetType:_type}");
export const RestaurantGroupRestrictionListFragmentDoc = lazyDocument<RestaurantGroupRestrictionListFragment, unknown>("fragment RestaurantGroupRestrictionListFragment on RestaurantGroupRestrictions{ruleSetType:_type restaurantGroupRestrictionList{restaurants{number}}}");
export const GetRestaurantLoyaltyEnabledDocument = lazyDocument<GetRestaurantLoyaltyEnabledQuery, GetRestaurantLoyaltyEnabledQueryVariables>("query GetRestaurantLoyaltyEnabled($storeId:ID!){Restaurant(id:$storeId){hasLoyalty}}");
/**
 * HoursFragment is spread four times but defined once, so a field added to it reaches all four
 * services. No comma is needed between the two variables, since GraphQL ignores commas. The schema
 * also offers an offset, which this query does not pass, so limit alone bounds the list.
 */
export const GetRestaurantsDocument = lazyDocument<GetRestaurantsQuery, GetRestaurantsQueryVariables>("query GetRestaurants($filter:RestaurantFilter$limit:Int){allRestaurants(where:$filter limit:$limit){_id chaseMerchantId deliveryHours{...HoursFragment}diningRoomHours{...HoursFragment}curbsideHours{...HoursFragment}drinkStationType driveThruHours{...HoursFragment}driveThruLaneType email franchiseGroupId franchiseGroupName frontCounterClosed hasBreakfast hasDawnStack hasCurbside hasDineIn hasCatering hasDelivery hasDriveThru hasMobileOrdering hasParking hasPlayground hasTakeOut hasWifi hasLoyalty isDarkKitchen isHalal latitude longitude mobileOrderingStatus name number parkingType phoneNumber physicalAddress{address1 address2 city country postalCode stateProvince}playgroundType pos{vendor}posRestaurantId restaurantImage{...ImageFragment}restaurantPosData{_id}status timezone vatNumber}}fragment HoursFragment on HoursOfOperation{_type friClose friOpen monClose monOpen satClose satOpen sunClose sunOpen thrClose thrOpen tueClose tueOpen wedClose wedOpen}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
/**
 * The id here is that of the price document, found at restaurantPosData._id, and not the
 * restaurant's own _id.
 */
export const PosDataDocument = lazyDocument<PosDataQuery, PosDataQueryVariables>("query posData($id:ID!){RestaurantPosData(id:$id){_id disableChickenSandwich plus deliveryPLUs}}");
