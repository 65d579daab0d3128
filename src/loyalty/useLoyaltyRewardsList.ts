/*
 * Builds the rewards list from three sources. The engine's rewards come first and are indexed; the
 * index then decides which personalised configurations and whether the reward documents are asked
 * for, and joinRewards brings the three together. Loading stays true while any of them loads.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import { LoyaltyRewardsDocument } from '@/api/content/generated/incentives';
import { useCmsConfigRewardsQuery } from '@/api/content/generated/incentives.hooks';
import { useLargeContent } from '@/api/content-system/useLargeContent';
import { findMember } from '@/api/enums/enumTable';
import { LoyaltyServiceMode } from '@/api/gateway/enums';
import { useLoyaltyUserRewardsQuery } from '@/api/gateway/generated/loyaltyEngine.hooks';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { indexEngineRewards, joinRewards } from './model/rewards/rewardsList';
import { useIsLoyaltyEnabled } from './useIsLoyaltyEnabled';
import { useLoyaltyUser } from './useLoyaltyUser';

/**
 * The rewards that the engine has for the guest at the selected store, also those they can't afford yet. "standby"
 * asks for nothing.
 */
export function useLoyaltyRewardsList(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const serviceMode = findMember(LoyaltyServiceMode, useServiceModeContext().serviceMode);
  const { store } = useStoreContext();
  const isEnabled = useIsLoyaltyEnabled();
  // An empty id stands for no loyalty user, and it skips the engine query below.
  const loyaltyId = useLoyaltyUser().loyaltyUser?.id ?? '';
  // Shared by the query and by refetchRewards, so both ask about the same store and service mode.
  // Ignoring the point balance is what keeps the rewards that cost too much in the list.
  const where = { ignorePointBalance: true, serviceMode, storeId: store.number };
  const engine = useLoyaltyUserRewardsQuery({
    variables: { loyaltyId, where },
    skip: !isEnabled || !loyaltyId || fetchPolicy === 'standby',
    fetchPolicy,
  });

  // Without an answer this indexes an empty list, which leaves the configurations query skipped
  // and gives the documents no variables.
  const index = indexEngineRewards(engine.data?.loyaltyUserV2?.rewards ?? []);
  const ids = index.personalizedRewardIds;
  const configs = useCmsConfigRewardsQuery({ variables: { ids }, skip: ids.length === 0 });
  const documents = useLargeContent(
    LoyaltyRewardsDocument,
    index.engineRewardIds.length > 0 ? {} : undefined,
  );

  return {
    ...joinRewards(index, documents.data?.allRewards, configs.data?.allConfigRewards),
    engineRewardsMap: index.engineRewardsMap,
    loading: engine.loading || configs.loading || documents.loading,
    // Takes the id from the caller, who may know of a user that this render doesn't have yet.
    refetchRewards: async (id: string) => {
      // Only the engine is waited for. The documents are then asked for again without waiting, so
      // the promise may settle before they arrive; if the engine's refetch rejects, they aren't
      // asked for at all.
      await engine.refetch({ loyaltyId: id, where });
      documents.refetch();
    },
  };
}
