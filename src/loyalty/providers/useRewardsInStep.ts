/*
 * Turns changes of the engine's user, points and rewards into actions on the loyalty store. A
 * known user id raises the refetch flag, and another effect answers the flag by asking for the
 * rewards and lowering it. Rewards that arrive in `engineRewardsMap` are then written to the
 * store.
 */
import { useEffect, useRef } from 'react';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/store';
import type { LoyaltyContextValue } from '../loyaltyContext';
import type { LoyaltyUser } from '../model/engineRecords';

interface Engine extends Pick<LoyaltyContextValue, 'refetchRewards' | 'engineRewardsMap'> {
  isEnabled: boolean;
  loyaltyUser: LoyaltyUser | null;
  loading: boolean;
}

/** Keeps the store's rewards in step with the engine's user. */
export function useRewardsInStep({
  isEnabled,
  loyaltyUser,
  loading,
  refetchRewards,
  engineRewardsMap,
}: Engine) {
  const dispatch = useAppDispatch();
  const shouldRefetch = useAppSelector(selectors.loyalty.selectShouldRefetchRewards);
  const userId = loyaltyUser?.id;
  const points = loyaltyUser?.points ?? 0;

  // Reacts to changes only. At the start it would remove the rewards that were just read from the phone.
  const seen = useRef({ isEnabled, points });
  useEffect(() => {
    const hasChanged = seen.current.isEnabled !== isEnabled || seen.current.points !== points;
    seen.current = { isEnabled, points };
    if (hasChanged && !isEnabled) dispatch(actions.loyalty.resetLoyaltyRewardsState({ points }));
  }, [isEnabled, points, dispatch]);

  const previousUserId = useRef(userId);
  // Going from one user to another, or to none, resets the rewards unless loading is under way;
  // going from none to a user doesn't. As `points` is a dependency, new points for the same user
  // also ask for a refetch.
  useEffect(() => {
    if (previousUserId.current && !loading && previousUserId.current !== userId) {
      dispatch(actions.loyalty.resetLoyaltyRewardsState({ points }));
    }
    previousUserId.current = userId;
    if (userId) dispatch(actions.loyalty.setShouldRefetchRewards(true));
  }, [loading, userId, points, dispatch]);

  // Without a user the flag stays raised, so the refetch waits for an id.
  useEffect(() => {
    if (!shouldRefetch || !userId) return;
    refetchRewards(userId);
    dispatch(actions.loyalty.setShouldRefetchRewards(false));
  }, [userId, refetchRewards, shouldRefetch, dispatch]);

  // An empty map writes nothing, so it can't overwrite rewards that are already in the store.
  useEffect(() => {
    const rewards = Object.values(engineRewardsMap);
    if (rewards.length > 0) dispatch(actions.loyalty.createAvailableLoyaltyRewardsMap(rewards));
  }, [engineRewardsMap, dispatch]);
}
