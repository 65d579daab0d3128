/*
 * Shares the loyalty flags, the refetch callbacks and the engine's rewards through React context.
 */
import { createContext, useContext } from 'react';
import type { EngineReward } from './model/engineRecords';

export interface LoyaltyContextValue {
  claimPointsEnabled: boolean;
  refetchLoyaltyUser: () => void | Promise<void>;
  loyaltySurpriseOffersEnabled: boolean;
  refetchRewards: (loyaltyId: string) => void | Promise<void>;
  /** By the engine's reward id. */
  engineRewardsMap: Record<string, EngineReward>;
}

/** Empty outside `LoyaltyProvider`. */
export const LoyaltyContext = createContext<Partial<LoyaltyContextValue>>({});

/**
 * Any field may be undefined here, since the default value is an empty object, so a caller has to
 * allow for that.
 */
export const useLoyaltyContext = () => useContext(LoyaltyContext);
