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
}

export interface DayPartSelector {
  breakfastInterval?: ActiveDayPart;
  mainMenuInterval?: ActiveDayPart;
  setDayPart: (key: string | null) => void;
  getDayPart: (view: { showStaticMenu: boolean }) => {
    currentDayPart: string | null;
    dayParts: readonly DayPart[];
  };
}

/** Loads of one object each, apart from the menu; the last of each kind is kept. */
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
  /** Loads a menu and the selected store's menu. From then on both follow the locale, the store and the mode. */
  getMainMenu: (menuId: string) => void;
  /** Of the selected store in the current service mode, never of an earlier one. */
  storeMenuData?: StoreMenu;
  storeMenuLoading: boolean;
  storeMenuCalled: boolean;
  getStoreMenu: () => void;
  /** Forgets the store's menu and loads it anew. A change of store does so by itself. */
  clearStoreMenuCache: () => void;
  /** Reads what has been loaded, and starts no request. */
  getMenuObject: (menuObjectId: string) => MenuObjectResult;
  getPricingAndAvailability: (id: string) => StoreMenuEntry | null;
  getCalories: (menuObject: Listed) => Amounts | null;
  /** By the connector's hours: the object's own entry first, none when it isn't sold at that time. */
  getAvailableItems: (menuObject: Listed, time?: Date) => StoreMenuEntry[];
  nextMenuRefresh?: Date;
  setNextMenuRefresh: (deadline: Date) => void;
  getNextRefreshDate: () => Date;
  /** No store takes the order, so readers skip every filter by store. */
  isStaticMenu: boolean;
  /** The object on screen was opened from an offer. */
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
