export type DayPrefix = 'mon' | 'tue' | 'wed' | 'thr' | 'fri' | 'sat' | 'sun';

/** A week's opening and closing times, such as "07:00:00". A missing time means closed all day. */
export type OperatingHours = Partial<Record<`${DayPrefix}${'Open' | 'Close'}`, string | null>>;

export interface PhysicalAddress {
  address1?: string | null;
  address2?: string | null;
  city?: string | null;
  country?: string | null;
  postalCode?: string | null;
  stateProvince?: string | null;
}

interface RestaurantFields {
  _id: string;
  chaseMerchantId: string;
  curbsideHours: OperatingHours;
  deliveryHours: OperatingHours;
  diningRoomHours: OperatingHours;
  distanceInMiles: number;
  drinkStationType: string;
  driveThruHours: OperatingHours;
  driveThruLaneType: string;
  email: string[];
  environment: string;
  franchiseGroupId: string | number;
  franchiseGroupName: string;
  frontCounterClosed: boolean;
  hasBreakfast: boolean;
  hasDawnStack: boolean;
  hasCatering: boolean;
  hasCurbside: boolean;
  hasDelivery: boolean;
  hasDineIn: boolean;
  hasDriveThru: boolean;
  hasMobileOrdering: boolean;
  hasParking: boolean;
  hasPlayground: boolean;
  hasTakeOut: boolean;
  hasWifi: boolean;
  hasLoyalty: boolean;
  isDarkKitchen: boolean;
  isHalal: boolean;
  latitude: number;
  longitude: number;
  mobileOrderingStatus: string;
  name: string;
  /** The store number, by which the main API and the prices know the store. */
  number: string;
  parkingType: string;
  phoneNumber: string;
  physicalAddress: PhysicalAddress;
  playgroundType: string;
  pos: { vendor?: string | null };
  posRestaurantId: string;
  restaurantImage: unknown;
  restaurantPosData: { _id: string };
  status: string;
  vatNumber: string;
}

/** A store as the content system describes it. */
export type Restaurant = {
  [Field in keyof RestaurantFields]?: RestaurantFields[Field] | null;
} & {
  /** Whether the main API takes orders for it now. */
  available?: boolean | null;
  amenities?: unknown[];
};

/** A view of the selected store that carries every field, null where there is nothing. */
export type StoreProxy = { [Field in keyof RestaurantFields]: RestaurantFields[Field] | null } & {
  amenities: unknown[];
};
