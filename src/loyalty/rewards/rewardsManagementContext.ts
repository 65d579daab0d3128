import { createContext, useContext } from 'react';
import type { RewardTierRecord } from '@/api/content/loyaltyProgramme';

export interface RewardsManagementValue {
  /** As the servers store it: the id of a tier or of the bank tier. It may also be unknown to the app. */
  selectedRewardTierId: string | null;
  selectedRewardTier: RewardTierRecord | undefined;
  selectedRewardCategoryId: string | undefined;
  /** Never fails: it tells whether the server took the change. */
  onChangeRewardTier: (rewardsTier: string | null) => Promise<boolean>;
  updatingRewardTier: boolean;
  errorUpdatingRewardTier: boolean;
  dismissUpdateError: () => void;
}

/** Empty outside `VqRewardsManagementProvider`. */
export const VqRewardsManagementContext = createContext<Partial<RewardsManagementValue>>({});

export const useVqRewardsManagementContext = () => useContext(VqRewardsManagementContext);
