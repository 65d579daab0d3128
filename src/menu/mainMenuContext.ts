import { now } from '@/core/time/clock';
import noop, { asyncNoop } from '@/core/utils/noop';
import { createQuietContext } from '@/core/utils/quietContext';
import type { ActiveDayPart, DayPart } from './model/availability/dayPartWindows';
import type { Amounts, Listed, StoreMenu, StoreMenuEntry } from './model/availability/storeMenu';
import type { Combo, Item, MenuObject, Picker } from './model/menuObject';

export interface MenuObjectResult {
  loading: boolean;
  data?: MenuObject | null;
}

export interface MainMenuData {
  Menu: { _id: string; options: MenuObject[] } | null;
  loadedAt: number;
}

const OLD_AFTER_MS = 60 * 60_000;

/** The app may stay open for weeks, in which editors change the menu. */
export const isMenuOld = ({ loadedAt }: MainMenuData) => Date.now() - loadedAt > OLD_AFTER_MS;

export interface DayPartSelector {
  breakfastInterval?: ActiveDayPart;
  mainMenuInterval?: ActiveDayPart;
  setDayPart: (key: string | null) => void;
  getDayPart: (view: { showStaticMenu: boolean }) => {
    currentDayPart: string | null;
    dayParts: readonly DayPart[];
  };
}

/** Single menu objects, loaded apart from the menu. Only the last of each kind is kept. */
export interface MenuDetails {
  getSection: (id: string) => Promise<void>;
  getPickerDetail: (id: string) => Promise<void>;
  getComboDetail: (id: string) => Promise<void>;
  getItemDetail: (id: string) => Promise<void>;
  pickerLoading: boolean;
  pickerData?: { Picker: Picker };
  comboLoading: boolean;
  comboData?: { Combo: Combo };
  itemLoading: boolean;
  itemData?: { Item: Item };
}

export interface MainMenuContextValue extends DayPartSelector, MenuDetails {
  /** The content system's menu: enough of each entry to draw its tile. */
  data?: MainMenuData;
  loading: boolean;
  /** The menu or the store's menu could not be loaded; `getMainMenu` tries again. */
  hasError: boolean;
  menuId?: string;
  /**
   * Loads the menu with this id, and the selected store's menu. Both are reloaded when the locale, the store or the
   * service mode changes. A menu that is loaded already is read again, quietly, once it is old.
   */
  getMainMenu: (menuId: string) => void;
  /** What the selected store sells in the current service mode. Undefined while that is loading. */
  storeMenuData?: StoreMenu;
  storeMenuLoading: boolean;
  storeMenuCalled: boolean;
  getStoreMenu: () => void;
  /** Reloads the store's menu. Not needed after a change of store, which does the same. */
  clearStoreMenuCache: () => void;
  /** Returns an object that is loaded already. It never starts a request. */
  getMenuObject: (menuObjectId: string) => MenuObjectResult;
  getPricingAndAvailability: (id: string) => StoreMenuEntry | null;
  getCalories: (menuObject: Listed) => Amounts | null;
  /** The store menu's entry of the object, followed by those of its choices. Empty if it isn't sold at that time. */
  getAvailableItems: (menuObject: Listed, time?: Date) => StoreMenuEntry[];
  nextMenuRefresh?: Date;
  setNextMenuRefresh: (deadline: Date) => void;
  getNextRefreshDate: () => Date;
  /** True if no store is involved, so that nothing is filtered by a store's prices. */
  isStaticMenu: boolean;
  /** True while the product on the screen was opened from an offer. */
  isOffer: boolean;
  setIsOffer: (isOffer: boolean) => void;
}

const noMainMenu: MainMenuContextValue = {
  loading: false,
  hasError: false,
  getMainMenu: noop,
  storeMenuLoading: false,
  storeMenuCalled: false,
  getStoreMenu: noop,
  clearStoreMenuCache: noop,
  getMenuObject: () => ({ loading: false }),
  getSection: asyncNoop,
  getPickerDetail: asyncNoop,
  getComboDetail: asyncNoop,
  getItemDetail: asyncNoop,
  pickerLoading: false,
  comboLoading: false,
  itemLoading: false,
  getPricingAndAvailability: () => null,
  getCalories: () => null,
  getAvailableItems: () => [],
  setNextMenuRefresh: noop,
  getNextRefreshDate: now,
  isStaticMenu: false,
  isOffer: false,
  setIsOffer: noop,
  setDayPart: noop,
  getDayPart: () => ({ currentDayPart: null, dayParts: [] }),
};

const context = createQuietContext(noMainMenu);

export const MainMenuContext = context.Provider;
export const useMainMenuContext = context.useMembers;
