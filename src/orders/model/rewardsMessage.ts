import type { FormatMessage } from '@/core/locale/messageId';

type LoyaltyTransaction = Partial<
  Record<'rewardsUsed' | 'pointsEarned' | 'bonusPointsEarned', number | null>
>;

export const getPointsEarned = (transaction?: LoyaltyTransaction | null) =>
  (transaction?.pointsEarned ?? 0) + (transaction?.bonusPointsEarned ?? 0);

/** A line for the rewards that an order used, and one for the points that it brought. */
export function getRewardsAndPointsMessage({
  loyaltyTransaction,
  formatMessage,
  loyaltyEnabled,
}: {
  loyaltyTransaction?: LoyaltyTransaction | null;
  formatMessage: FormatMessage;
  loyaltyEnabled: boolean;
}) {
  if (!loyaltyEnabled || !loyaltyTransaction) return '';
  const redeemedRewards = loyaltyTransaction.rewardsUsed;
  const pointsEarned = getPointsEarned(loyaltyTransaction);
  return [
    redeemedRewards && formatMessage({ id: 'redeemedRewards' }, { redeemedRewards }),
    pointsEarned && formatMessage({ id: 'pointsEarned' }, { pointsEarned }),
  ]
    .filter(Boolean)
    .join('\n');
}
