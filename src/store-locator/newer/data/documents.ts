/*
 * Holds the GraphQL queries of the store search, assembled as text from shared fragments, with the
 * types of their variables and answers. Two queries take a filter or ids and differ in how many
 * fields they select, a third runs three filters in one request, and the last finds the store for
 * a delivery. The types are written by hand, so a change to a selection or a variable has to be
 * made in both places.
 */
import { lazyDocument } from '@/api/lazyDocument';
import type {
  DeliveryStoreStatus,
  DeliveryWaypointInput,
  FilterRestaurantType,
  OperationalStatus,
  Platform,
  ServiceMode,
} from '@/api/main/generated/schema';
import type { Restaurant } from '@/restaurants/model/restaurant';

// Not generated, because the code generator doesn't allow two operations of the same name.

export type RestaurantNode = Restaurant & {
  _id: string;
  isAvailable?: boolean | null;
  isFavorite?: boolean | null;
};

/**
 * Everything is optional because some searches have no position: one by ids or for favourites
 * leaves it out.
 */
export interface LocationSearch {
  userLat?: number;
  userLng?: number;
  searchRadius?: number;
  serviceModes?: ServiceMode[];
  first?: number;
  status?: OperationalStatus;
}

export interface RestaurantSearch extends LocationSearch {
  filter?: FilterRestaurantType;
  ids?: string[];
}

/**
 * Both the answer and its nodes can be missing, so readers need optional chaining at each step.
 */
type Found = { nodes?: RestaurantNode[] } | null;

const OperatingHoursFragment = `fragment OperatingHoursFragment on OperatingHours {
  monOpen monClose tueOpen tueClose wedOpen wedClose thrOpen thrClose friOpen friClose satOpen satClose sunOpen sunClose
}`;

const RestaurantFlagsFragment = `fragment RestaurantFlagsFragment on Store {
  hasCatering hasCurbside hasDelivery hasDineIn hasDriveThru hasMobileOrdering hasTakeOut isAvailable isFavorite
}`;

/**
 * Spreads two fragments without defining them, so a fragment built on it must append the texts of
 * both.
 */
const cardFields = `_id latitude longitude ...RestaurantFlagsFragment
  curbsideHours { ...OperatingHoursFragment }
  diningRoomHours { ...OperatingHoursFragment }
  driveThruHours { ...OperatingHoursFragment }
  physicalAddress { address1 address2 city country postalCode stateProvince }`;

/**
 * Leaves out the name, number, phone number, delivery hours and mobile ordering status. Code that
 * reads those needs the query with the full node fragment.
 */
const RestaurantForListFragment = `fragment RestaurantForListFragment on Store { ${cardFields} }
${RestaurantFlagsFragment} ${OperatingHoursFragment}`;

const RestaurantNodeFragment = `fragment RestaurantNodeFragment on Store {
  ${cardFields} mobileOrderingStatus name number phoneNumber deliveryHours { ...OperatingHoursFragment }
}
${OperatingHoursFragment} ${RestaurantFlagsFragment}`;

const locationVariables =
  '$userLat: Float, $userLng: Float, $searchRadius: Float, $serviceModes: [ServiceMode!], $first: Int, $status: OperationalStatus';
/**
 * The filter and the ids are declared apart from the rest because GraphQL rejects an operation
 * that declares a variable and doesn't use it, and the query by location uses neither.
 */
const searchVariables = `${locationVariables}, $filter: FilterRestaurantType, $ids: [ID!]`;

/**
 * The extra input is pasted in after the shared fields: 'filter: $filter, ids: $ids' leaves the
 * choice to the variables, while 'filter: RECENT' fixes it in the text.
 */
const restaurants = (furtherInput: string) => `restaurants(input: {
  coordinates: { userLat: $userLat, userLng: $userLng, searchRadius: $searchRadius }
  serviceModes: $serviceModes, first: $first, status: $status, ${furtherInput}
})`;

export const GetRestaurantsDocument = lazyDocument<{ restaurants?: Found }, RestaurantSearch>(`
query GetRestaurants(${searchVariables}) {
  ${restaurants('filter: $filter, ids: $ids')} { nodes { ...RestaurantNodeFragment } totalCount }
}
${RestaurantNodeFragment}`);

export const GetRestaurantsForListDocument = lazyDocument<{ restaurants?: Found }, RestaurantSearch>(`
query GetRestaurantsForList(${searchVariables}) {
  ${restaurants('filter: $filter, ids: $ids')} { nodes { ...RestaurantForListFragment } totalCount }
}
${RestaurantForListFragment}`);

/**
 * The aliases are required, since one field can't be selected three times with different arguments
 * under the same name. They equal the filter names, which is what the answer type and StoreLocator
 * rely on.
 */
export const GetAllRestaurantsByLocationDocument = lazyDocument<
  Partial<Record<FilterRestaurantType, Found>>,
  LocationSearch
>(`
query GetAllRestaurantsByLocation(${locationVariables}) {
  FAVORITE: ${restaurants('filter: FAVORITE')} { nodes { ...RestaurantNodeFragment } }
  NEARBY: ${restaurants('filter: NEARBY')} { nodes { ...RestaurantNodeFragment } }
  RECENT: ${restaurants('filter: RECENT')} { nodes { ...RestaurantNodeFragment } }
}
${RestaurantNodeFragment}`);

export const GetDeliveryRestaurantDocument = lazyDocument<
  { deliveryRestaurant: { storeStatus: DeliveryStoreStatus; restaurant: RestaurantNode | null } },
  { dropoff: DeliveryWaypointInput; platform?: Platform; searchRadius: number }
>(`
query GetDeliveryRestaurant($dropoff: DeliveryWaypointInput!, $platform: Platform, $searchRadius: Float!) {
  deliveryRestaurant(dropoff: $dropoff, platform: $platform, searchRadius: $searchRadius) {
    storeStatus
    restaurant { ...RestaurantNodeFragment }
  }
}
${RestaurantNodeFragment}`);
