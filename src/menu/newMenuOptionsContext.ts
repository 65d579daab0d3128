import { createContext, useContext } from 'react';
import { createStoreMenuOptions, type StoreMenuOptions } from './model/pricing/storeMenuPricing';

/** Prices and filters by the store's menu, which `getStoreMenu` of the main menu context loads. */
export const MenuOptionsContext = createContext<StoreMenuOptions>(
  createStoreMenuOptions({ findEntry: () => null, isAvailable: () => false }),
);

export const useNewMenuOptionsContext = () => useContext(MenuOptionsContext);
