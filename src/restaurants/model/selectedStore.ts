/*
 * Holds the shapes a store selection can take and brings them to one view for reading. A selection
 * is a plain store, a store marked with hasSelection, or a store for viewing only, whose name and
 * number sit in fields of their own. createStoreProxyFromStore tells them apart and returns the
 * fields under their usual names.
 */
import type { PhysicalAddress, Restaurant, StoreProxy } from './restaurant';

/** With `hasSelection` it is of the older shape, which can also hold a store chosen for viewing only. */
export type SelectedStore = Restaurant & {
  hasSelection?: boolean;
  selectedUnavailableStoreName?: string;
  selectedUnavailableStoreNumber?: string | null;
};

export interface ViewedStore {
  name?: string | null;
  number?: string | null;
  physicalAddress?: PhysicalAddress | null;
}

export const initialStoreState: SelectedStore = {
  hasSelection: false,
  selectedUnavailableStoreName: '',
  physicalAddress: {},
  chaseMerchantId: '',
  selectedUnavailableStoreNumber: null,
};

/**
 * Spread first wherever a proxy is built, so that a field the store lacks reads null and not
 * undefined.
 */
export const initialStoreProxyState: StoreProxy = {
  _id: null,
  chaseMerchantId: null,
  curbsideHours: null,
  deliveryHours: null,
  diningRoomHours: null,
  distanceInMiles: null,
  drinkStationType: null,
  driveThruHours: null,
  driveThruLaneType: null,
  email: null,
  environment: null,
  franchiseGroupId: null,
  franchiseGroupName: null,
  frontCounterClosed: null,
  hasBreakfast: null,
  hasDawnStack: null,
  hasCatering: null,
  hasCurbside: null,
  hasDelivery: null,
  hasDineIn: null,
  hasDriveThru: null,
  hasMobileOrdering: null,
  hasParking: null,
  hasPlayground: null,
  hasTakeOut: null,
  hasWifi: null,
  hasLoyalty: null,
  isDarkKitchen: null,
  isHalal: null,
  latitude: null,
  longitude: null,
  mobileOrderingStatus: null,
  name: null,
  number: null,
  parkingType: null,
  phoneNumber: null,
  physicalAddress: null,
  playgroundType: null,
  pos: null,
  posRestaurantId: null,
  restaurantImage: null,
  restaurantPosData: null,
  status: null,
  amenities: [],
  vatNumber: null,
};

/**
 * The mere presence of the field decides, whether true or false. Null gives false.
 */
export const isOlderShape = (selection: SelectedStore | null) => selection?.hasSelection !== undefined;

/**
 * Keeps hasSelection false, so the store doesn't pass for one that can be ordered from.
 */
export const toViewOnlySelection = ({ name, number, physicalAddress }: ViewedStore): SelectedStore => ({
  ...initialStoreState,
  selectedUnavailableStoreName: name ?? '',
  physicalAddress: physicalAddress ?? {},
  selectedUnavailableStoreNumber: number ?? null,
});

export function createStoreProxyFromStore(selection: SelectedStore | null): Partial<StoreProxy> {
  if (!selection) return { ...initialStoreProxyState };
  // Handed on as it is, so missing fields stay undefined here; hence the Partial in the return
  // type.
  if (!isOlderShape(selection)) return selection;
  const { hasSelection, ...store } = selection;
  if (hasSelection) return { ...initialStoreProxyState, ...store };
  // An empty address object, as in initialStoreState, is turned into null below, so readers have
  // one form of "no address" to check.
  const { physicalAddress } = store;
  return {
    ...initialStoreProxyState,
    name: store.selectedUnavailableStoreName || null,
    number: store.selectedUnavailableStoreNumber ?? null,
    physicalAddress: physicalAddress && Object.keys(physicalAddress).length > 0 ? physicalAddress : null,
  };
}
