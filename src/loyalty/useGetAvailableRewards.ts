import type { CartEntry } from '@/cart/model/cartEntry';
import type { EngineReward } from './model/engineRecords';

const lookup = {
  getAvailableRewardFromCartEntry: (_entry: CartEntry): EngineReward | undefined => undefined,
};

/** This chain spends points by the guest's reward tier, not line by line: no line has a reward of its own. */
export const useGetAvailableRewards = () => lookup;
