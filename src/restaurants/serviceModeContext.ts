import { createContext, useContext } from 'react';
import type { ServiceMode } from '@/core/constants/ordering';
import noop from '@/core/utils/noop';

export { ServiceMode } from '@/core/constants/ordering';

export interface ServiceModeContextValue {
  /** Nothing while the guest has chosen no mode. */
  serviceMode: ServiceMode | null;
  setServiceMode: (mode: ServiceMode | null) => void;
  isDelivery: boolean;
  isCatering: boolean;
  /** Cents, as quoted with the last delivery search. */
  deliverySurchargeFee: number;
  setDeliverySurchargeFee: (cents: number) => void;
}

export const ServiceModeContext = createContext<ServiceModeContextValue>({
  serviceMode: null,
  setServiceMode: noop,
  isDelivery: false,
  isCatering: false,
  deliverySurchargeFee: 0,
  setDeliverySurchargeFee: noop,
});

export const useServiceModeContext = () => useContext(ServiceModeContext);
