/*
 * Defines the context through which screens share the barcode details and the getters for loyalty
 * content.
 */
import { createContext, useContext } from 'react';
import type { BankTier, RewardCategory, RewardTierRecord } from '@/api/content/loyaltyProgramme';

/**
 * Zero counts and no redeemable reward; the type below is derived from this object, so a field
 * added here becomes part of it.
 */
export const defaultBarcodeDetails = {
  availableRedemptions: 0,
  canRedeemReward: false,
  numberOfTransactionsInTimePeriod: 0,
  numberOfTransactionsMadeTowardsNextReward: 0,
  numberOfTransactionsNeeded: 0,
};

export type BarcodeDetails = typeof defaultBarcodeDetails;

/** Gives null when there is no such content, and nothing after a failure. */
type Getter<Content> = () => Promise<Content | null | undefined>;

export interface VqLoyaltyContextValue {
  loyaltyBarcodeDetails: BarcodeDetails;
  /**
   * Accepts null, although the details that are read back are never null.
   */
  setLoyaltyBarcodeDetails: (details: BarcodeDetails | null) => void;
  getLoyaltyCategory: Getter<RewardCategory[]>;
  getLoyaltyTier: Getter<BankTier>;
  getLoyaltyOnboardingQuickSelectTier: Getter<RewardTierRecord[]>;
}

/** Empty outside `VqLoyaltyProvider`. */
export const VqLoyaltyContext = createContext<Partial<VqLoyaltyContextValue>>({});

/**
 * Each member may be undefined, so callers have to check before use.
 */
export const useVqLoyaltyContext = () => useContext(VqLoyaltyContext);
