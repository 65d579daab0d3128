import { useEffect, useEffectEvent, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { LaunchDarklyFlag, useFlag, useLDContext } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { haveSameValues } from '@/core/utils/general';
import { createObservable } from '@/core/utils/observable';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { remapStore } from '../model/posVendor';
import {
  createStoreProxyFromStore,
  initialStoreState,
  type SelectedStore,
  toViewOnlySelection,
  type ViewedStore,
} from '../model/selectedStore';
import { useServiceModeContext } from '../serviceModeContext';
import type { StoreChange, StoreChangeCallback, StoreContextValue } from '../storeContext';
import { initStore, preloadedStoreInfo, resetLastTimeStoreUpdated, saveStore } from './savedStore';

/**
 * Tells the flag service which store the guest has selected. During a change it gets the new store early, because
 * flags may differ there.
 */
function useFlagServiceCopy(store: SelectedStore | null) {
  const { updateUserStore } = useLDContext();
  const [changes, setChanges] = useState({ inFlight: 0 });
  const told = useRef<SelectedStore | null>(null);

  const tell = useStableCallback((next: SelectedStore | null) => {
    if (told.current === next) return;
    told.current = next;
    updateUserStore(next);
  });

  // Also runs if the change was refused, to report the old store again.
  useEffect(() => {
    if (changes.inFlight === 0) tell(store);
  }, [store, changes, tell]);

  return useStableCallback((next: SelectedStore, callback: StoreChangeCallback) => {
    setChanges(({ inFlight }) => ({ inFlight: inFlight + 1 }));
    tell(next);
    const run = async () => callback();
    return run().finally(() => setChanges(({ inFlight }) => ({ inFlight: inFlight - 1 })));
  });
}

/** The selected store, which outlives the app's run. */
export function useStore() {
  const { serviceMode } = useServiceModeContext();
  const { region } = useLocale();
  const isNewShape = Boolean(useFlag(LaunchDarklyFlag.ENABLE_STORE_SELECTION_2_0));
  const [selection] = useState(() => createObservable(initStore(preloadedStoreInfo(), serviceMode)));
  const held = useSyncExternalStore(selection.subscribe, selection.get);
  const store = useMemo(() => remapStore(held), [held]);
  const storeProxy = useMemo(() => createStoreProxyFromStore(store), [store]);

  const hold = (next: SelectedStore | null) => {
    const current = selection.get();
    if (!next) selection.set(isNewShape ? null : initialStoreState);
    else if (!current || !haveSameValues(current, next)) selection.set(next);
  };

  const setStore: StoreContextValue['setStore'] = useStableCallback((value) => {
    const next = typeof value === 'function' ? value(selection.get()) : value;
    saveStore(next);
    hold(next);
  });
  const resetStore = useStableCallback(() => setStore(null));

  const selectUnavailableStore = useStableCallback((viewed: ViewedStore) => {
    if (!isNewShape) setStore(toViewOnlySelection(viewed));
  });

  const onConfirmStoreChange = useStableCallback(async (change?: StoreChange | null) => {
    if (!change) return;
    setStore(isNewShape ? { ...change.newStore } : { ...change.newStore, hasSelection: true });
    resetLastTimeStoreUpdated();
    await change.callback?.();
  });

  // Only reads: writing would remove the saved store if there is no service mode.
  const restore = useEffectEvent(() => hold(initStore(preloadedStoreInfo(), serviceMode)));
  const circumstances = `${isNewShape} ${region}`;
  const restoredFor = useRef(circumstances);
  useEffect(() => {
    if (restoredFor.current !== circumstances) restore();
    restoredFor.current = circumstances;
  }, [circumstances]);

  useSignOutTask(resetStore);

  const updateUserStoreWithCallback = useFlagServiceCopy(store);
  return {
    store,
    storeProxy,
    setStore,
    resetStore,
    selectUnavailableStore,
    onConfirmStoreChange,
    updateUserStoreWithCallback,
  };
}
