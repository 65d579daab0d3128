import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { ServiceMode } from '@/core/constants/ordering';
import noop from '@/core/utils/noop';
import type { RestaurantNode } from './data/documents';

interface StoreContextValue {
  /** The store in focus. It is not the one that the guest orders from. */
  store: RestaurantNode | null;
  setStore: (store: RestaurantNode | null) => void;
  /** The mode that the searches ask for. */
  serviceMode: ServiceMode | null;
  setServiceMode: (mode: ServiceMode | null) => void;
}

export const StoreContext = createContext<StoreContextValue>({
  store: null,
  setStore: noop,
  serviceMode: null,
  setServiceMode: noop,
});

export const useStoreContext = () => useContext(StoreContext);

export function StoreProvider({ children }: PropsWithChildren) {
  const [store, setStore] = useState<RestaurantNode | null>(null);
  const [serviceMode, setServiceMode] = useState<ServiceMode | null>(ServiceMode.CATERING_DELIVERY);
  return <StoreContext value={{ store, setStore, serviceMode, setServiceMode }}>{children}</StoreContext>;
}
