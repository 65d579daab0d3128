/*
 * Filters the applied rewards down to those whose `cartId` is still in the cart, and an effect
 * then removes the others from the store.
 */
import { useEffect, useMemo } from 'react';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/store';
import type { CartEntry } from '../model/cartEntry';

/** The applied rewards whose lines are still in the cart. The others are taken out of the store. */
export function useSanitizedRewards({ cartEntries }: { cartEntries: readonly CartEntry[] }) {
  const dispatch = useAppDispatch();
  const rewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewardsArray);
  const kept = useMemo(() => {
    const inCart = rewards?.filter((reward) => cartEntries.some(({ cartId }) => cartId === reward.cartId));
    // When nothing was dropped the store's own array is returned, so its identity doesn't change
    // needlessly.
    return inCart && inCart.length !== rewards?.length ? inCart : rewards;
  }, [rewards, cartEntries]);

  useEffect(() => {
    const cartIds = rewards?.filter((reward) => !kept?.includes(reward)).map(({ cartId }) => cartId);
    // Dispatching just for a non-empty list lets the effect come to rest once the store has
    // dropped them.
    if (cartIds?.length) dispatch(actions.loyalty.removeAppliedRewards({ cartIds }));
  }, [rewards, kept, dispatch]);

  return kept;
}
