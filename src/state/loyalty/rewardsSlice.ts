/*
 * Keeps track of which rewards are applied to which cart lines, and how many points remain. Every
 * change of the applied rewards goes through `setStateFromAppliedRewards`, which updates the
 * stored copy, the array and the totals together; the staged points are worked out after it, since
 * they depend on the new map. Applying and unapplying take the balance from the payload, while
 * removal by cart line derives it from the state. The available rewards must be loaded before one
 * can be applied.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { EngineReward, LoyaltyUser } from '@/loyalty/model/engineRecords';
import { createAppSlice } from '../createAppSlice';
import { syncWithStorage } from '../syncWithStorage';
import {
  type AvailableRewardsMap,
  getAppliedPointsInCart,
  getStagedCartPoints,
  type RewardsState,
  setStateFromAppliedRewards,
} from './appliedRewards';
import { getAppliedRewardsFromStorage, removeAppliedRewardsInStorage } from './loyaltyStorage';

/**
 * One use of a reward more or less on a cart line. `loyaltyUser` brings the full balance, before
 * the cart's rewards are taken off; without it the staged points become null.
 */
interface RewardChange {
  cartId: string;
  rewardBenefitId: string;
  loyaltyUser?: Pick<LoyaltyUser, 'points'> | null;
}

const initialState: RewardsState = {
  appliedLoyaltyRewards: {},
  appliedLoyaltyRewardsArray: null,
  totalTimesRewardApplied: {},
  availableLoyaltyRewardsMap: {},
  stagedCartPoints: null,
  isPricingRewardApplication: false,
  shouldRefetchRewards: false,
};

/** The points that those rewards took are free again. */
function removeFromLines(state: RewardsState, cartIds: readonly string[]) {
  const applied = Object.entries(state.appliedLoyaltyRewards);
  const kept = applied.filter(([cartId]) => !cartIds.includes(cartId));
  // None of the lines has a reward, so the storage and the staged points stay untouched.
  if (kept.length === applied.length) return;
  const staged = state.stagedCartPoints;
  // Must come before the change, while the state still holds the removed rewards. With 0 points
  // staged and five uses at 20, the balance is 100; when three uses go, 100 - 40 leaves 60. A null
  // stays null, because no balance can be derived from it.
  const balance = staged === null ? null : staged + getAppliedPointsInCart(state);
  setStateFromAppliedRewards(state, Object.fromEntries(kept));
  state.stagedCartPoints = getStagedCartPoints(state, balance);
}

/**
 * Fills the array and the totals as well, and writes the map back without the entries that
 * couldn't be read. The staged points aren't touched, as the balance isn't stored.
 */
const rehydrate = (state: RewardsState) => setStateFromAppliedRewards(state, getAppliedRewardsFromStorage());

export const rewardsSlice = createAppSlice({
  name: 'rewards',
  initialState,
  reducers: {
    applyReward(state, { payload: { cartId, rewardBenefitId, loyaltyUser } }: PayloadAction<RewardChange>) {
      const reward = state.availableLoyaltyRewardsMap[rewardBenefitId];
      // The reward's id and `sanityId` come from the available map, so a reward that isn't in it
      // can't be applied.
      if (!reward) return;
      const applied = state.appliedLoyaltyRewards[cartId];
      // A line holds one kind of reward. The same reward again counts up from 1 to 2, and a
      // different one replaces it and starts at 1.
      const timesApplied = (applied?.rewardBenefitId === rewardBenefitId ? applied.timesApplied : 0) + 1;
      setStateFromAppliedRewards(state, {
        ...state.appliedLoyaltyRewards,
        [cartId]: { rewardId: reward.id, rewardBenefitId, timesApplied, sanityId: reward.sanityId },
      });
      // The reward stays applied even when the balance is too small. Six uses at 20 against 100
      // points would leave -20, which gives null.
      state.stagedCartPoints = getStagedCartPoints(state, loyaltyUser?.points);
    },
    unApplyReward(state, { payload: { cartId, rewardBenefitId, loyaltyUser } }: PayloadAction<RewardChange>) {
      const { [cartId]: applied, ...others } = state.appliedLoyaltyRewards;
      // Also stops when the line has no reward at all.
      if (applied?.rewardBenefitId !== rewardBenefitId) return;
      const timesApplied = applied.timesApplied - 1;
      // The last use takes the line out of the map, so no entry is left with a count of 0.
      setStateFromAppliedRewards(
        state,
        timesApplied > 0
          ? { ...state.appliedLoyaltyRewards, [cartId]: { ...applied, timesApplied } }
          : others,
      );
      state.stagedCartPoints = getStagedCartPoints(state, loyaltyUser?.points);
    },
    removeAppliedReward(state, { payload }: PayloadAction<{ cartId: string }>) {
      removeFromLines(state, [payload.cartId]);
    },
    removeAppliedRewards(state, { payload }: PayloadAction<{ cartIds: readonly string[] }>) {
      removeFromLines(state, payload.cartIds);
    },
    rehydrateAppliedReward: rehydrate,
    resetLoyaltyRewardsState(_state, { payload }: PayloadAction<{ points?: number | null }>) {
      removeAppliedRewardsInStorage();
      // The available rewards go too, so they must be loaded again before the next reward is
      // applied. With nothing applied, the staged points equal the given balance, or null without
      // one.
      return { ...initialState, stagedCartPoints: getStagedCartPoints(initialState, payload.points) };
    },
    createAvailableLoyaltyRewardsMap(state, { payload }: PayloadAction<readonly EngineReward[]>) {
      // When two rewards share a `rewardBenefitId`, the later one stays.
      state.availableLoyaltyRewardsMap = Object.fromEntries(
        payload.map((reward) => [reward.rewardBenefitId, reward]),
      );
    },
    setAvailableLoyaltyRewardsMap(state, { payload }: PayloadAction<AvailableRewardsMap>) {
      state.availableLoyaltyRewardsMap = payload;
    },
    setStagedCartPoints(state, { payload }: PayloadAction<number | null>) {
      state.stagedCartPoints = payload;
    },
    setIsPricingRewardApplication(state, { payload }: PayloadAction<boolean>) {
      state.isPricingRewardApplication = payload;
    },
    setShouldRefetchRewards(state, { payload }: PayloadAction<boolean>) {
      state.shouldRefetchRewards = payload;
    },
  },
  extraReducers: (builder) => builder.addCase(syncWithStorage, rehydrate),
});
