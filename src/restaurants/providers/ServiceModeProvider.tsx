/*
 * Keeps the service mode and the delivery surcharge in state, backed by storage, and provides them
 * with their setters. The saved values are there at the first render and are read again when the
 * region changes. A setter writes to storage before it changes the state, and signing out resets
 * the state.
 */
import { type PropsWithChildren, useState } from 'react';
import type { ServiceMode } from '@/core/constants/ordering';
import { useLocale } from '@/core/locale/intlContext';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { isCatering, isDelivery, isServiceMode } from '../model/serviceModes';
import { ServiceModeContext } from '../serviceModeContext';

function readSaved() {
  const mode = WebLocalStorage.getItem(StorageKeys.SERVICE_MODE);
  // A saved text that isn't a known mode becomes null. A fee that is missing or not a number
  // becomes 0, because `Number` gives 0 or NaN for it.
  return {
    serviceMode: isServiceMode(mode) ? mode : null,
    deliverySurchargeFee: Number(WebLocalStorage.getItem(StorageKeys.DELIVERY_SURCHARGE_FEE)) || 0,
  };
}

/**
 * Must stand outside `StoreProvider`, which restores the saved store only if there is a service mode at the first
 * render.
 */
export function ServiceModeProvider({ children }: PropsWithChildren) {
  // Passed as a function, so storage isn't read again at every render.
  const [saved, setSaved] = useState(readSaved);

  // A change of region removes the saved mode, so it is read again.
  const { region } = useLocale();
  const [seenRegion, setSeenRegion] = useState(region);
  // Setting state during render makes React render again before the children, so they don't see
  // the former region's mode. Without `setSeenRegion` this would repeat endlessly.
  if (region !== seenRegion) {
    setSeenRegion(region);
    setSaved(readSaved);
  }

  const setServiceMode = useStableCallback((mode: ServiceMode | null) => {
    WebLocalStorage.setItem(StorageKeys.SERVICE_MODE, mode ?? undefined);
    // Returning the same object for an unchanged mode lets React skip the update.
    setSaved((current) => (current.serviceMode === mode ? current : { ...current, serviceMode: mode }));
  });

  const setDeliverySurchargeFee = useStableCallback((cents: number) => {
    WebLocalStorage.setItem(StorageKeys.DELIVERY_SURCHARGE_FEE, cents);
    setSaved((current) => ({ ...current, deliverySurchargeFee: cents }));
  });

  useSignOutTask(() => setSaved({ serviceMode: null, deliverySurchargeFee: 0 }));

  const value = {
    ...saved,
    isDelivery: isDelivery(saved.serviceMode),
    isCatering: isCatering(saved.serviceMode),
    setServiceMode,
    setDeliverySurchargeFee,
  };
  return <ServiceModeContext value={value}>{children}</ServiceModeContext>;
}
