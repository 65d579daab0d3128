import { createContext, useContext } from 'react';
import type { CartEntry } from '@/cart/model/cartEntry';
import type { ServiceMode } from '@/core/constants/ordering';
import noop from '@/core/utils/noop';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { ItemAvailabilityStatus } from './model/menuObject';

/** What a guest without a store wants to order, kept while they choose one. */
export interface StaticMenuItem {
  /** A menu object id. */
  itemId: string;
  itemName: string;
  /** The query of the item's route. */
  search: string;
  /** What the guest has chosen on its page, as a cart line. */
  choices?: CartEntry;
}

export interface StaticMenuContextValue {
  selectedStaticMenuItemId: string;
  selectedStaticMenuItemName: string;
  selectedStaticMenuItemSearch: string;
  setSelectedStaticMenuItem: (item: StaticMenuItem) => void;
  resetState: () => void;
  OpenItemUnavailableModal: () => void;
  /** Tells the guest when that store doesn't sell the item. Rejects when the check itself fails. */
  checkStaticMenuItemAvailability: (
    store: Restaurant,
    serviceMode: ServiceMode | null | undefined,
  ) => Promise<ItemAvailabilityStatus>;
}

const noStaticMenu: StaticMenuContextValue = {
  selectedStaticMenuItemId: '',
  selectedStaticMenuItemName: '',
  selectedStaticMenuItemSearch: '',
  setSelectedStaticMenuItem: noop,
  resetState: noop,
  OpenItemUnavailableModal: noop,
  checkStaticMenuItemAvailability: async () => ItemAvailabilityStatus.UNAVAILABLE,
};

export const StaticMenuContext = createContext(noStaticMenu);

export const useStaticMenuContext = () => useContext(StaticMenuContext);
