import type { PropsWithChildren } from 'react';

/** Will own the choice of the reward tier. */
export function VqRewardsManagementProvider({ children }: PropsWithChildren) {
  return children;
}
