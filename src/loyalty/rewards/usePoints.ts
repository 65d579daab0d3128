/*
 * Combines the sign-in state, the active card and the category content into one points summary,
 * which is kept in state between renders.
 */
import { useState } from 'react';
import { useAuthContext } from '@/identity/authContext';
import { initialPointsSummary, type PointsSummary, summarizePoints } from '../model/rewards/rewardTiers';
import { useLoyaltyActiveCard } from '../useLoyaltyActiveCard';
import { useLoyaltyCategoryQuery } from './tierQueries';

/**
 * Members are compared by identity. One that was built anew each time would never match, and the
 * state update below would repeat without end.
 */
const isSame = (a: PointsSummary, b: PointsSummary) =>
  (Object.keys(a) as (keyof PointsSummary)[]).every((member) => a[member] === b[member]);

/** The guest's points against the cost of their tier. The figures stay while loading and after a failure. */
export function usePoints(): PointsSummary {
  const { loading: isAuthLoading, isAuthenticated, user } = useAuthContext();
  const { loading: isCardLoading, loyaltyDetails } = useLoyaltyActiveCard();
  const { data, error, loading } = useLoyaltyCategoryQuery();
  const [summary, setSummary] = useState(initialPointsSummary);

  // A signed-in guest without card details counts as loading, so they aren't shown 0 points in the
  // meantime.
  const isLoading = isAuthLoading || isCardLoading || loading || (isAuthenticated && !loyaltyDetails);
  const categories = data?.allLoyaltyConfigurations[0]?.categories ?? [];
  const next =
    isLoading || error
      ? { ...summary, isLoading }
      : summarizePoints(loyaltyDetails?.points ?? 0, user?.details.loyaltyTier, categories);
  // Setting state during rendering makes React render again at once. `next` is always a new
  // object, so this comparison is what ends the cycle.
  if (!isSame(next, summary)) setSummary(next);
  return summary;
}
