import type { MessageId } from '@/core/locale/messageId';
import type { PointsSummary } from '@/loyalty/model/rewards/rewardTiers';

/** A shortcut card's width over its height. It grows taller with the text. */
export function getWidgetRatio(windowWidth: number, fontScale = 1) {
  const ratio = windowWidth < 650 ? 1 : 2;
  return (windowWidth <= 350 ? 0.7 : ratio) / Math.max(1, fontScale);
}

interface RewardsProgress {
  rewardsCount: number;
  /** Towards the next reward, from 0 to 1; full while there is one to claim. */
  share: number;
  message: MessageId;
}

function getMessage({
  currentPointsCount: points,
  currentTierPointsCost: cost,
  isBankingPoints,
}: PointsSummary): MessageId {
  if (points <= 0) return isBankingPoints ? 'rewardsWidgetBankingZeroPoints' : 'rewardsWidgetZeroPoints';
  if (points >= cost) return isBankingPoints ? 'rewardsWidgetBankingRedeemable' : 'rewardsWidgetRedeemable';
  if (isBankingPoints) return 'rewardsWidgetBankingBuildUp';
  return cost - points === 10 ? 'rewardsWidgetTenAway' : 'rewardsWidgetBuildUp';
}

export function getRewardsProgress(summary: PointsSummary): RewardsProgress {
  const rewards = Math.max(0, summary.currentPointsCount) / Math.max(1, summary.currentTierPointsCost);
  return {
    rewardsCount: summary.isBankingPoints ? 0 : Math.floor(rewards),
    share: Math.min(1, rewards),
    message: getMessage(summary),
  };
}
