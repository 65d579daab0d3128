import type { PropsWithChildren } from 'react';
import { VqRewardsManagementContext } from './rewardsManagementContext';
import { useSelectedReward } from './useSelectedReward';

/** Shares the reward tier and its change among the rewards screen, the cart and the scan screen. */
export function VqRewardsManagementProvider({ children }: PropsWithChildren) {
  return <VqRewardsManagementContext value={useSelectedReward()}>{children}</VqRewardsManagementContext>;
}
