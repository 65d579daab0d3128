import { createContext, useContext } from 'react';
import type { ServiceMode } from '@/core/constants/ordering';
import type { Restaurant } from '@/restaurants/model/restaurant';
import type { EntryDetails, InRestaurantCartEntry } from './model/inRestaurantCart';
import type { ShortCode, ShortCodeState } from './model/shortCode';

export interface InRestaurantRedemptionValue {
  inRestaurantRedemptionCart: InRestaurantCartEntry[];
  /** Gives the entry when the list took it. Every change of the list drops its code. */
  addInRestaurantRedemptionEntry: (details: EntryDetails) => InRestaurantCartEntry | undefined;
  removeInRestaurantRedemptionEntry: (entry: InRestaurantCartEntry) => void;
  updateInRestaurantRedemptionEntryQuantity: (entry: InRestaurantCartEntry, quantity: number) => void;
  resetInRestaurantRedemption: () => void;

  /** Only while it waits for the counter. */
  shortCode: ShortCode | undefined;
  shortCodeState: ShortCodeState;
  /** Never fails: the state tells. */
  requestShortCode: (restaurantId?: string | null) => Promise<void>;
  resetShortCode: () => void;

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
