/*
 * Reduces the selected store, the service mode and that mode's status to one permission, and then
 * to flags. There is one rule for each form of the store record, and `toStoreStatusFlags` picks
 * between them. Both rules are curried: the first call fixes the store and the statuses, and the
 * second may name a mode other than the selected one.
 */
import type { ServiceMode } from '@/core/constants/ordering';
import { isOlderShape, type SelectedStore } from './selectedStore';
import { isServiceModeUsable, type ServiceModeStatuses } from './serviceModeStatus';

export const StorePermissions = {
  OPEN_AND_AVAILABLE: 'openAndAvailable',
  OPEN_AND_UNAVAILABLE: 'openAndUnavailable',
  CLOSED: 'closed',
  NO_STORE_SELECTED: 'noStoreSelected',
} as const;
export type StorePermissions = (typeof StorePermissions)[keyof typeof StorePermissions];

const { OPEN_AND_AVAILABLE, OPEN_AND_UNAVAILABLE, CLOSED, NO_STORE_SELECTED } = StorePermissions;

interface StoreInMode {
  /** Null if no store is selected. Don't pass the empty record of `useStoreContext`. */
  store: SelectedStore | null;
  serviceModeStatuses: Partial<ServiceModeStatuses>;
  selectedServiceMode?: ServiceMode | null;
}

/**
 * The default applies to an undefined mode only; an explicit null gives NO_STORE_SELECTED. A mode
 * that isn't offered ends as CLOSED here, but as OPEN_AND_UNAVAILABLE under V2 if its hours are
 * open.
 */
export const curriedGetStoreStatusV1 =
  ({ store, serviceModeStatuses, selectedServiceMode }: StoreInMode) =>
  (mode = selectedServiceMode): StorePermissions => {
    // Only a null number means that no store is selected. A record without this field goes on to
    // the next checks.
    if (!store || store.selectedUnavailableStoreNumber === null || !mode) return NO_STORE_SELECTED;
    // Asks whether the key exists, not for its value, so `hasMobileOrdering: false` still goes on
    // to the mode's status.
    if (!('hasMobileOrdering' in store)) return OPEN_AND_UNAVAILABLE;
    return isServiceModeUsable(serviceModeStatuses[mode]) ? OPEN_AND_AVAILABLE : CLOSED;
  };

export const curriedGetStoreStatusV2 =
  ({ store, serviceModeStatuses, selectedServiceMode }: StoreInMode) =>
  (mode = selectedServiceMode): StorePermissions => {
    if (!store || !mode) return NO_STORE_SELECTED;
    const status = serviceModeStatuses[mode];
    // The hours are judged first, so a closed mode is CLOSED even if the store doesn't offer it. A
    // missing status counts as closed.
    if (!status?.open || status.disabled) return CLOSED;
    return status.available && store.hasMobileOrdering ? OPEN_AND_AVAILABLE : OPEN_AND_UNAVAILABLE;
  };

/**
 * At most one flag is true. A closed store leaves all of them false.
 */
export interface StoreStatusFlags {
  noStoreSelected: boolean;
  isStoreOpenAndAvailable: boolean;
  isStoreOpenAndUnavailable: boolean;
}

/**
 * The rule depends on the form of the record, not on a flag, because a saved store is read before the flags arrive.
 */
export function toStoreStatusFlags(storeInMode: StoreInMode): StoreStatusFlags {
  const rule = isOlderShape(storeInMode.store) ? curriedGetStoreStatusV1 : curriedGetStoreStatusV2;
  const status = rule(storeInMode)();
  return {
    noStoreSelected: status === NO_STORE_SELECTED,
    isStoreOpenAndAvailable: status === OPEN_AND_AVAILABLE,
    isStoreOpenAndUnavailable: status === OPEN_AND_UNAVAILABLE,
  };
}
