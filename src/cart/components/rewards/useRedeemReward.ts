/*
 * Works out whether the guest can pay for one more unit of a cart line with loyalty points.
 * useRedeemReward looks up the reward that fits a cart entry and passes it to
 * useRedeemRewardState, which compares it with the staged points and the applied rewards in the
 * store. Nothing is written here; callers get flags and a point cost.
 */
import type { EngineReward } from '@/loyalty/model/engineRecords';
import { useGetAvailableRewards } from '@/loyalty/useGetAvailableRewards';
import { useIsLoyaltyEnabled } from '@/loyalty/useIsLoyaltyEnabled';
import { useLoyaltyRewardsList } from '@/loyalty/useLoyaltyRewardsList';
import { selectors, useAppSelector } from '@/state/store';
import type { CartEntry } from '../../model/cartEntry';

const noRedemption = {
  rewardRedeemable: false,
  incentiveNotInMenu: false,
  redeemRewardLoading: false,
  hasSufficientBalance: false,
  limitPerOrderMet: false,
  rewardPointCost: 0,
};

interface RewardOfLine {
  cartId?: string | null;
  quantity: number;
  reward?: EngineReward | null;
}

/** Whether the guest can spend points on one more unit of a line. */
export function useRedeemRewardState({ cartId, quantity, reward }: RewardOfLine): typeof noRedemption {
  const isLoyaltyEnabled = useIsLoyaltyEnabled();
  const applied = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const timesInCart = useAppSelector(selectors.loyalty.selectTotalTimesRewardApplied);
  const stagedPoints = useAppSelector(selectors.loyalty.selectStagedCartPoints) ?? 0;
  const { sanityRewardsMap, loading } = useLoyaltyRewardsList(reward ? 'cache-first' : 'standby');
  // This check stands after the hooks because React needs the same hooks to run in each render.
  if (!reward || !isLoyaltyEnabled) return noRedemption;

  // A limit of 0 or null counts as no limit.
  const limit = reward.limitPerOrder || Number.POSITIVE_INFINITY;
  const rewardPointCost = reward.pointCost ?? 0;
  const hasSufficientBalance = stagedPoints >= rewardPointCost;
  // With 3 units, a limit of 2 and 2 times applied, 2 >= min(3, 2), so the line is used up. A
  // quantity of 0 is used up from the start.
  const isUsedUp = (applied[cartId ?? '']?.timesApplied ?? 0) >= Math.min(quantity, limit);
  return {
    rewardRedeemable: Boolean(cartId) && hasSufficientBalance && !isUsedUp,
    incentiveNotInMenu: Boolean(sanityRewardsMap?.[reward.sanityId ?? '']?.incentiveNotInMenu),
    redeemRewardLoading: Boolean(cartId) && loading,
    hasSufficientBalance,
    limitPerOrderMet: limit === timesInCart[reward.id] || limit === quantity,
    rewardPointCost,
  };
}

export function useRedeemReward(entry?: CartEntry | null) {
  const { getAvailableRewardFromCartEntry } = useGetAvailableRewards();
  const reward = entry && getAvailableRewardFromCartEntry(entry);
  return useRedeemRewardState({ cartId: entry?.cartId, quantity: entry?.quantity ?? 0, reward });
}
