import { createContext, useContext } from 'react';
import type { ServiceMode } from '@/core/constants/ordering';
import noop from '@/core/utils/noop';

export interface ServiceModeContextValue {
  /** Nothing while the guest has chosen no mode. */
  serviceMode: ServiceMode | null;
  setServiceMode: (mode: ServiceMode | null) => void;
  isDelivery: boolean;
  /** Cents, as quoted with the last delivery search. */
  setDeliverySurchargeFee: (cents: number) => void;
}

export const ServiceModeContext = createContext<ServiceModeContextValue>({
  serviceMode: null,
  setServiceMode: noop,
  isDelivery: false,
  setDeliverySurchargeFee: noop,
});

export const useServiceModeContext = () => useContext(ServiceModeContext);
