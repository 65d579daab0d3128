import type { AppliedLoyaltyRewards, AppliedReward } from '@/loyalty/model/appliedIncentives';
import type { EngineReward } from '@/loyalty/model/engineRecords';
import { updateAppliedRewardsInStorage } from './loyaltyStorage';

/** By `rewardBenefitId`. */
export type AvailableRewardsMap = Record<string, EngineReward>;

export interface RewardsState {
  appliedLoyaltyRewards: AppliedLoyaltyRewards;
  /** These two follow from the map above. */
  appliedLoyaltyRewardsArray: AppliedReward[] | null;
  totalTimesRewardApplied: Record<string, number>;
  availableLoyaltyRewardsMap: AvailableRewardsMap;
  /** The points that are left once the rewards in the cart are paid for. */
  stagedCartPoints: number | null;
  /** True from a change of the rewards until the cart has been priced again. */
  isPricingRewardApplication: boolean;
  shouldRefetchRewards: boolean;
}

type RewardCosts = Partial<Pick<RewardsState, 'appliedLoyaltyRewards' | 'availableLoyaltyRewardsMap'>>;

export function getAppliedRewardsArrayAndTimesApplied(appliedRewards: AppliedLoyaltyRewards) {
  const rewards: AppliedReward[] = [];
  const timesRewardApplied: Record<string, number> = {};
  for (const [cartId, { rewardId, timesApplied, sanityId }] of Object.entries(appliedRewards)) {
    if (!timesApplied) continue;
    rewards.push({ rewardId, timesApplied, cartId, sanityId });
    timesRewardApplied[rewardId] = (timesRewardApplied[rewardId] ?? 0) + timesApplied;
  }
  return { appliedRewardsArray: rewards.length > 0 ? rewards : null, timesRewardApplied };
}

/** Always change the applied rewards with this function, because it also updates the stored copy. */
export function setStateFromAppliedRewards(state: RewardsState, appliedRewards: AppliedLoyaltyRewards) {
  updateAppliedRewardsInStorage(appliedRewards);
  const { appliedRewardsArray, timesRewardApplied } = getAppliedRewardsArrayAndTimesApplied(appliedRewards);
  state.appliedLoyaltyRewardsArray = appliedRewardsArray;
  state.totalTimesRewardApplied = timesRewardApplied;
  state.appliedLoyaltyRewards = appliedRewards;
}

export const getAppliedPointsInCart = ({ appliedLoyaltyRewards, availableLoyaltyRewardsMap }: RewardCosts) =>
  Object.values(appliedLoyaltyRewards ?? {}).reduce(
    (points, { rewardBenefitId, timesApplied }) =>
      points + (availableLoyaltyRewardsMap?.[rewardBenefitId]?.pointCost ?? 0) * timesApplied,
    0,
  );

/** Null when the balance is unknown or doesn't cover the applied rewards. */
export function getStagedCartPoints(state: RewardCosts, points?: number | null) {
  if (typeof points !== 'number') return null;
  const staged = points - getAppliedPointsInCart(state);
  return staged >= 0 && staged <= points ? staged : null;
}
