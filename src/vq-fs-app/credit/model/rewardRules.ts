/*
 * Decides whether a purchase is large enough to earn points and at what rate. The card type and
 * the merchant category pick a threshold in cents, and only an amount that reaches it gets a rate.
 */
import { SubAccountType } from '../../api/table/banking/accounts';
import { type CreditTransaction, RewardsMerchantCategory } from '../../api/table/banking/creditTransactions';

/** In cents. A purchase below its threshold earns no points. */
export const TransactionLimit = {
  MinSecuredTransaction: 45,
  MaxSecuredTransaction: 395,
  MinUnSecuredTransaction: 15,
  MaxUnSecuredTransaction: 195,
} as const;

/**
 * Any card type but Secured, an absent one included, uses the unsecured thresholds.
 */
function getThreshold(category: RewardsMerchantCategory, subAccountType?: SubAccountType) {
  const isOther = category === RewardsMerchantCategory.OTHER;
  if (subAccountType === SubAccountType.Secured) {
    return isOther ? TransactionLimit.MaxSecuredTransaction : TransactionLimit.MinSecuredTransaction;
  }
  return isOther ? TransactionLimit.MaxUnSecuredTransaction : TransactionLimit.MinUnSecuredTransaction;
}

/**
 * getEarning doesn't make this test itself, so a caller that shows nothing for NO_REWARD has to
 * ask here first.
 */
export const isRewarded = ({ rewardsMerchantCategory }: CreditTransaction) =>
  rewardsMerchantCategory !== RewardsMerchantCategory.NO_REWARD;

type Earning =
  { kind: 'earns'; points: number; perCents: number } | { kind: 'tooSmall'; thresholdCents: number };

/** How a purchase earns points. Nothing for a credit or a zero amount. */
export function getEarning(
  purchase: Pick<CreditTransaction, 'amount' | 'rewardsMerchantCategory' | 'loyaltyMultiplier'>,
  subAccountType?: SubAccountType,
): Earning | undefined {
  const { valueCents } = purchase.amount;
  if (valueCents <= 0) return undefined;
  const thresholdCents = getThreshold(purchase.rewardsMerchantCategory, subAccountType);
  if (valueCents < thresholdCents) return { kind: 'tooSmall', thresholdCents };
  // With || a multiplier of 0 becomes 1 like an absent one, which also keeps the division below
  // from dividing by zero.
  const multiplier = purchase.loyaltyMultiplier || 1;
  // Below 1 the rate is turned round to keep the points whole: 0.25 gives 1 point per 400 cents.
  return multiplier >= 1
    ? { kind: 'earns', points: multiplier, perCents: 100 }
    : { kind: 'earns', points: 1, perCents: Math.floor(1 / multiplier) * 100 };
}
