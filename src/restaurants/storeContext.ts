import { createContext, useContext } from 'react';
import type { CartEntry } from '@/cart/model/cartEntry';
import type { ServiceMode } from '@/core/constants/ordering';
import noop, { asyncNoop } from '@/core/utils/noop';
import type { RuledOffer } from '@/loyalty/model/offerAvailability';
import type { Restaurant, StoreProxy } from './model/restaurant';
import type { SelectedStore, ViewedStore } from './model/selectedStore';
import type { ServiceModeStatuses } from './model/serviceModeStatus';
import type { StoreStatusFlags } from './model/storeStatus';

export { StorePermissions } from './model/storeStatus';

/** PLU to cents. */
export type PriceMap = Record<string, number>;

export type StoreChangeCallback = () => void | Promise<void>;

export interface StoreChange {
  newStore: Restaurant;
  callback?: StoreChangeCallback;
}

export interface StoreSelection {
  sanityStore: Restaurant;
  hasCartItems: boolean;
  callback?: StoreChangeCallback;
  requestedServiceMode?: ServiceMode | null;
  selectedOffer?: RuledOffer | null;
  /** The cart lines that the new store can't sell. */
  unavailableCartEntries: CartEntry[];
  /** Asked after the wait: the guest may have left, or chosen another store. */
  isWanted?: () => boolean;
}

export interface StoreContextValue {
  /** Always a record; without a selection its fields are empty. */
  store: Restaurant;
  storeProxy: Partial<StoreProxy>;
  /** Null until the prices of this store in this mode have arrived. */
  prices: PriceMap | null;
  pricesLoading: boolean;
  /** The prices are missing or could not be loaded; `refetchPrices` tries again, and never rejects. */
  pricesError: boolean;
  refetchPrices: () => Promise<void>;
  email: string;
  serviceModeStatus: Partial<ServiceModeStatuses>;
  /** Undefined when the servers haven't answered. */
  isRestaurantAvailable: (restaurant: Restaurant) => Promise<boolean | undefined>;
  noStoreSelected: boolean;
  isStoreOpenAndAvailable: boolean;
  isStoreOpenAndUnavailable: boolean;
  /** Without a mode, for the current one. */
  getStoreStatusFlags: (
    store: Restaurant | null | undefined,
    serviceMode?: ServiceMode | null,
  ) => Pick<StoreStatusFlags, 'isStoreOpenAndAvailable'> & Partial<StoreStatusFlags>;
  /** Changes the store after the ordering checks and, where the cart is concerned, the guest's consent. */
  selectStore: (selection: StoreSelection) => Promise<void>;
  setStore: (
    store: SelectedStore | null | ((previous: SelectedStore | null) => SelectedStore | null),
  ) => void;
  resetStore: () => void;
  selectUnavailableStore: (store: ViewedStore) => void;
  onConfirmStoreChange: (change?: StoreChange | null) => Promise<void>;
  updateUserStoreWithCallback: (store: Restaurant, callback: StoreChangeCallback) => Promise<void>;
  /** A change that waits for the guest to give up lines of the cart. */
  onConfirmStoreChangeParams: (StoreChange & { unavailableCartEntries: CartEntry[] }) | null;
  clearOnConfirmStoreChangeParams: () => void;
  /** The store as it is now. One that takes no orders is dropped, and the guest is sent to the store locator. */
  fetchStore: (storeNumber?: string | null) => Promise<Restaurant | undefined>;
  /** Reads the selected store's record anew. Rejects when the servers are out of reach. */
  refreshStore: () => Promise<void>;
  resetLastTimeStoreUpdated: (time?: number) => void;
}

export const StoreContext = createContext<StoreContextValue>({
  store: {},
  storeProxy: {},
  prices: null,
  pricesLoading: false,
  pricesError: false,
  refetchPrices: asyncNoop,
  email: '',
  serviceModeStatus: {},
  isRestaurantAvailable: async () => false,
  noStoreSelected: true,
  isStoreOpenAndAvailable: false,
  isStoreOpenAndUnavailable: false,
  getStoreStatusFlags: () => ({ isStoreOpenAndAvailable: false }),
  selectStore: asyncNoop,
  setStore: noop,
  resetStore: noop,
  selectUnavailableStore: noop,
  onConfirmStoreChange: asyncNoop,
  updateUserStoreWithCallback: asyncNoop,
  onConfirmStoreChangeParams: null,
  clearOnConfirmStoreChangeParams: noop,
  fetchStore: asyncNoop,
  refreshStore: asyncNoop,
  resetLastTimeStoreUpdated: noop,
});

export const useStoreContext = () => useContext(StoreContext);
