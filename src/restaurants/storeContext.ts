import { createContext, useContext } from 'react';
import type { CartEntry } from '@/cart/model/cartEntry';
import type { ServiceMode } from '@/core/constants/ordering';
import noop from '@/core/utils/noop';
import type { PhysicalAddress, Restaurant, StoreProxy } from './model/restaurant';

export interface ServiceModeAvailability {
  available: boolean;
  disabled: boolean;
  /** The mode's hours are open now. */
  open: boolean;
}

export type ServiceModeStatuses = Partial<Record<ServiceMode, ServiceModeAvailability>>;

/** PLU to cents. */
export type PriceMap = Record<string, number>;

type StoreChangeCallback = () => void | Promise<void>;

export interface StoreChange {
  newStore: Restaurant;
  callback?: StoreChangeCallback;
}

export interface StoreSelection {
  sanityStore: Restaurant;
  hasCartItems: boolean;
  callback?: StoreChangeCallback;
  requestedServiceMode?: ServiceMode | null;
  selectedOffer?: unknown;
  /** The cart lines that the new store can't sell. */
  unavailableCartEntries: CartEntry[];
}

export interface StoreContextValue {
  /** Always a record; without a selection its fields are empty. */
  store: Restaurant;
  storeProxy: Partial<StoreProxy>;
  prices: PriceMap | null;
  email: string;
  serviceModeStatus: ServiceModeStatuses;
  isRestaurantAvailable: (restaurant: Restaurant) => Promise<boolean>;
  noStoreSelected: boolean;
  isStoreOpenAndAvailable: boolean;
  getStoreStatusFlags: (
    store: Restaurant,
    serviceMode?: ServiceMode | null,
  ) => { isStoreOpenAndAvailable: boolean };
  /** Changes the store after the ordering checks and, where the cart is concerned, the guest's consent. */
  selectStore: (selection: StoreSelection) => Promise<void>;
  setStore: (store: Restaurant | null | ((previous: Restaurant | null) => Restaurant | null)) => void;
  resetStore: () => void;
  selectUnavailableStore: (store: {
    name?: string | null;
    number?: string | null;
    physicalAddress?: PhysicalAddress | null;
  }) => void;
  onConfirmStoreChange: (change?: StoreChange | null) => Promise<void>;
  updateUserStoreWithCallback: (store: Restaurant, callback: StoreChangeCallback) => Promise<void>;
  /** A change that waits for the guest to give up lines of the cart. */
  onConfirmStoreChangeParams: (StoreChange & { unavailableCartEntries: CartEntry[] }) | null;
  clearOnConfirmStoreChangeParams: () => void;
  fetchStore: (storeNumber?: string) => Promise<void>;
  resetLastTimeStoreUpdated: (time?: number) => void;
}

const nothing = async () => undefined;

export const StoreContext = createContext<StoreContextValue>({
  store: {},
  storeProxy: {},
  prices: null,
  email: '',
  serviceModeStatus: {},
  isRestaurantAvailable: async () => false,
  noStoreSelected: true,
  isStoreOpenAndAvailable: false,
  getStoreStatusFlags: () => ({ isStoreOpenAndAvailable: false }),
  selectStore: nothing,
  setStore: noop,
  resetStore: noop,
  selectUnavailableStore: noop,
  onConfirmStoreChange: nothing,
  updateUserStoreWithCallback: nothing,
  onConfirmStoreChangeParams: null,
  clearOnConfirmStoreChangeParams: noop,
  fetchStore: nothing,
  resetLastTimeStoreUpdated: noop,
});

export const useStoreContext = () => useContext(StoreContext);
