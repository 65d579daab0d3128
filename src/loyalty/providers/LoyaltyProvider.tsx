/*
 * Joins the loyalty user, rewards and offers into one context value and mounts the components that
 * load them. The user is read first, because the rewards are derived from it, and both then go to
 * the hook that keeps the rewards in step. The loaders render beside the children and not around
 * them, so the children are there before any loyalty data is.
 */
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useAuthContext } from '@/identity/authContext';
// biome-ignore lint/style/noRestrictedImports: it stands inside the loyalty context, around the brand's provider
import { InRestaurantRedemptionProvider } from '@/scan/InRestaurantRedemptionProvider';
import { actions, useAppDispatch } from '@/state/store';
import { LoyaltyContext } from '../loyaltyContext';
import { useIsLoyaltyEnabled } from '../useIsLoyaltyEnabled';
import { useLoyaltyRewards, useLoyaltyUserState } from './engineAccessors';
import { useGetOffersIncentivesIds } from './incentiveIds';
import { LoyaltyUserLoader, OfflineCardKeeper } from './LoyaltyUserLoader';
import { useLoyaltyOffers } from './useLoyaltyOffers';
import { useRewardsInStep } from './useRewardsInStep';
import { VqLoyaltyProvider } from './VqLoyaltyProvider';

/** Feeds the store's loyalty slice. Stands inside the offers provider, outside those of menu, payment and order. */
export function LoyaltyProvider({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch();
  const claimPointsEnabled = useFlag(LaunchDarklyFlag.ENABLE_CLAIM_LOYALTY_POINTS) === true;
  const isEnabled = useIsLoyaltyEnabled();
  // Undefined while nobody is signed in, which keeps both loaders below unmounted.
  const guestId = useAuthContext().user?.cognitoId;
  const { loyaltyUser, loading, refetch } = useLoyaltyUserState();
  const rewards = useLoyaltyRewards(loyaltyUser);
  const offers = useLoyaltyOffers();
  const { fetchIncentiveIds } = useGetOffersIncentivesIds();

  // As an effect event it reads the current isEnabled and dispatch without being a dependency of
  // the effect below. A missing answer is stored as an empty list.
  const loadIncentiveIds = useEffectEvent(() => {
    if (isEnabled) fetchIncentiveIds().then((ids) => dispatch(actions.loyalty.setIncentivesIds(ids ?? [])));
  });
  useEffect(() => loadIncentiveIds(), []);
  useRewardsInStep({ isEnabled, loyaltyUser, loading, ...rewards });

  // The key remounts the loader when another guest signs in, so its queries and refs start afresh.
  // The card keeper depends only on a signed-in guest, not on the loyalty flag.
  return (
    <LoyaltyContext value={{ claimPointsEnabled, refetchLoyaltyUser: refetch, ...offers, ...rewards }}>
      {isEnabled && guestId && <LoyaltyUserLoader key={guestId} loyaltyId={guestId} />}
      {guestId && <OfflineCardKeeper />}
      <InRestaurantRedemptionProvider>
        <VqLoyaltyProvider>{children}</VqLoyaltyProvider>
      </InRestaurantRedemptionProvider>
    </LoyaltyContext>
  );
}
