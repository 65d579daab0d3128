import type { ServiceMode } from '@/core/constants/ordering';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { now } from '@/core/time/clock';
import type { SelectedStore } from '../model/selectedStore';

interface SavedStore {
  store?: SelectedStore | null;
}

export const preloadedStoreInfo = () => WebLocalStorage.getItem<SavedStore>(StorageKeys.STORE) ?? {};

/** A store without a way to get the order there is of no use. */
export const initStore = ({ store }: SavedStore, serviceMode: ServiceMode | null) =>
  store && serviceMode ? store : null;

export function saveStore(store: SelectedStore | null) {
  WebLocalStorage.setItem(StorageKeys.STORE, { store });
}

export function resetLastTimeStoreUpdated(time = now().getTime()) {
  WebLocalStorage.setItem(StorageKeys.LAST_TIME_STORE_UPDATED, time);
}

/** Milliseconds since the selected store was chosen or last read anew. */
export const getAgeOfStore = () =>
  now().getTime() - (Number(WebLocalStorage.getItem(StorageKeys.LAST_TIME_STORE_UPDATED)) || 0);
