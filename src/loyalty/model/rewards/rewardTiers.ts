import type { BankTier, RewardCategory, RewardTierRecord } from '@/api/content/loyaltyProgramme';

/** Sent as the tier's id to end the banking of points. The server then chooses a tier. */
export const REDEEM_POINTS = 'ON';

const DEFAULT_TIER_COST = 51;

const optionsOf = (categories: readonly RewardCategory[]) =>
  categories.flatMap(({ options }) => options ?? []);

interface Tiers {
  categories: readonly RewardCategory[];
  bankTier: BankTier | null;
  bankTierName: string;
}

/** If an option is in several categories, the last copy counts, but the first category. */
export function resolveRewardTier(tierId: string | null, { categories, bankTier, bankTierName }: Tiers) {
  const isSelected = ({ _id }: { _id: string }) => _id === tierId;
  const selectedRewardTier: RewardTierRecord | undefined =
    bankTier && isSelected(bankTier)
      ? {
          name: { locale: bankTierName },
          description: bankTier.description,
          points: bankTier.points,
          _id: bankTier._id,
        }
      : optionsOf(categories).findLast(isSelected);
  return {
    selectedRewardTier,
    selectedRewardCategoryId: categories.find(({ options }) => options?.some(isSelected))?._id,
  };
}

export interface PointsSummary {
  isLoading: boolean;
  currentPointsCount: number;
  /** Of the cheapest tier while the guest banks points. */
  currentTierPointsCost: number;
  isBankingPoints: boolean;
}

export const initialPointsSummary: PointsSummary = {
  currentPointsCount: 0,
  currentTierPointsCost: DEFAULT_TIER_COST,
  isBankingPoints: true,
  isLoading: true,
};

export function summarizePoints(
  points: number,
  tierId: string | null | undefined,
  categories: readonly RewardCategory[],
): PointsSummary {
  const options = optionsOf(categories);
  const tier = options.find(({ _id }) => _id === tierId);
  const costs = options.flatMap((option) => option.points ?? []);
  return {
    currentPointsCount: points,
    currentTierPointsCost: tier?.points ?? (costs.length > 0 ? Math.min(...costs) : DEFAULT_TIER_COST),
    isBankingPoints: !tier,
    isLoading: false,
  };
}
