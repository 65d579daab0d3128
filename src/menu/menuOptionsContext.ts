import noop from '@/core/utils/noop';
import { createQuietContext } from '@/core/utils/quietContext';
import type { MenuFilter } from './model/availability/filters';
import { ItemAvailabilityStatus, type MenuObject } from './model/menuObject';
import type { PosPricing } from './model/pricing/posPricing';
import type { Vendor } from './model/pricing/vendorConfig';

export interface LoadedMenuObject {
  /** The content system's id. */
  id: string;
  loading: boolean;
  /** Narrowed to what can be had; null when that is nothing. */
  data: MenuObject | null;
  /** Why it could not be loaded; `retryMenuObject` tries again. */
  error?: Error;
}

export interface ItemAtStore {
  vendor: Vendor;
  /** A menu object id. */
  itemId: string;
  restaurantPosDataId: string;
  storeNumber: string;
}

export interface ItemAvailability {
  availabilityStatus: ItemAvailabilityStatus;
  data?: MenuObject | null;
}

/** Loads whole menu objects and computes prices. Ids of an unknown kind throw `NotFoundMenuItemError`. */
export interface MenuOptionsContextValue extends PosPricing {
  /** Can be called during a render: it loads the object if necessary, and the component renders again afterwards. */
  getMenuObject: (menuObjectId: string) => LoadedMenuObject;
  retryMenuObject: (menuObjectId: string) => void;
  asyncGetMenuObject: (menuObjectId: string, filterOverride?: MenuFilter) => Promise<LoadedMenuObject>;
  /** Unfiltered, and always asked anew. */
  asyncGetRawMenuObject: (menuObjectId: string) => Promise<MenuObject | null>;
  /** Checks an item at any store. It rejects with `NotFoundMenuItemError` only. */
  checkItemAvailability: (question: ItemAtStore) => Promise<ItemAvailability>;
  filterForAvailability: MenuFilter;
}

const missing = (id: string): LoadedMenuObject => ({ id, loading: false, data: null });
const free = () => 0;

const noMenuOptions: MenuOptionsContextValue = {
  getMenuObject: missing,
  retryMenuObject: noop,
  asyncGetMenuObject: async (id) => missing(id),
  asyncGetRawMenuObject: async () => null,
  checkItemAvailability: async () => ({ availabilityStatus: ItemAvailabilityStatus.UNAVAILABLE }),
  filterForAvailability: (menuObject) => menuObject ?? null,
  pricingFunction: free,
  priceForItemOptionModifier: free,
  priceForComboSlotSelection: free,
  priceForItemInComboSlotSelection: free,
  isPriced: () => false,
};

const context = createQuietContext(noMenuOptions);

export const MenuOptionsContext = context.Provider;
export const useMenuOptionsContext = context.useMembers;
