import noop from '@/core/utils/noop';
import type { LoyaltyContextValue } from '../loyaltyContext';
import type { LoyaltyUser } from '../model/engineRecords';

// For brands whose points live in the white-label engine. This chain keeps them on the loyalty card, so both
// accessors give nothing, and `LoyaltyUserLoader` fills the store's user.

interface LoyaltyUserState {
  loyaltyUser: LoyaltyUser | null;
  error: Error | null;
  refetch: () => void;
  loading: boolean;
}

const noUser: LoyaltyUserState = { loyaltyUser: null, error: null, refetch: noop, loading: false };
const noRewards: Pick<LoyaltyContextValue, 'refetchRewards' | 'engineRewardsMap'> = {
  refetchRewards: noop,
  engineRewardsMap: {},
};

export const useLoyaltyUserState = () => noUser;
export const useLoyaltyRewards = (_loyaltyUser: LoyaltyUser | null) => noRewards;
