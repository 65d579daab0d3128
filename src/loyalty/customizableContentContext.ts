import { createContext, useContext } from 'react';
import noop from '@/core/utils/noop';
import type { LiftTheLidContent, LoyaltyContent } from './model/loyaltyRequests';

/**
 * Each document is empty, and its `isLoading…` true, until the first request has ended. The request functions change
 * with the locale.
 */
export interface CustomizableContentValue {
  loyaltyContent: LoyaltyContent;
  isLoadingLoyalty: boolean;
  requestLoyaltyCustomizableContent: () => void;
  liftTheLid: LiftTheLidContent;
  isLoadingLiftTheLid: boolean;
  requestLiftTheLidContent: () => void;
}

export const CustomizableContentContext = createContext<CustomizableContentValue>({
  loyaltyContent: {},
  isLoadingLoyalty: true,
  requestLoyaltyCustomizableContent: noop,
  liftTheLid: {},
  isLoadingLiftTheLid: true,
  requestLiftTheLidContent: noop,
});

export const useCustomizableContent = () => useContext(CustomizableContentContext);
