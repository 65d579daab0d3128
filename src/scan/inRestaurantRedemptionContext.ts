import { createContext, useContext } from 'react';
import type { ServiceMode } from '@/core/constants/ordering';
import type { Restaurant } from '@/restaurants/model/restaurant';
import type { EntryDetails, InRestaurantCartEntry } from './model/inRestaurantCart';

export interface InRestaurantRedemptionValue {
  inRestaurantRedemptionCart: InRestaurantCartEntry[];
  /** Gives the entry when the list took it. */
  addInRestaurantRedemptionEntry: (details: EntryDetails) => InRestaurantCartEntry | undefined;
  resetInRestaurantRedemption: () => void;
  inRestaurantRedemptionEnabled: boolean;
  enableOfferRedemption: boolean;
  enableRewardRedemption: boolean;
  isInRestaurantRedemptionEnabledAtStore: (
    store: Restaurant,
    serviceMode?: ServiceMode | null,
  ) => Promise<boolean>;
}

/** Empty outside `InRestaurantRedemptionProvider`. */
export const InRestaurantRedemptionContext = createContext<Partial<InRestaurantRedemptionValue>>({});

export const useInRestaurantRedemptionContext = () => useContext(InRestaurantRedemptionContext);

/** Redeeming at the counter is for signed-in guests only. */
export const useEnableRedeemInRestaurantForUnauthenticatedExperiment = () => false;
