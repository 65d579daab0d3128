/*
 * Reads the loyalty branch of the store for the rest of the app. Plain lookups are made with
 * `from`, and the selectors that build a new list or object go through `createSelector`, so that
 * they give the same reference until their inputs change. Several selectors join slices or fields
 * that are stored apart, such as the applied offers with the engine's feedback on them.
 */
import { createSelector } from '@reduxjs/toolkit';
import { LoyaltySecondaryIdentifierType } from '@/api/gateway/enums';
import { now } from '@/core/time/clock';
import { DISCOUNT_OFFER_CART_ID } from '@/loyalty/model/appliedIncentives';
import { incentiveErrorsFilteredList } from '@/loyalty/model/engineForms';
import type { LoyaltyOffer } from '@/loyalty/model/incentives';
import { isSurpriseOffer } from '@/loyalty/model/incentives';
import { getAppliedPointsInCart } from './appliedRewards';
import type { LoyaltyState } from './loyaltySlice';

/**
 * Asks for the loyalty branch alone, so a caller can pass a state that holds nothing else.
 */
interface State {
  loyalty: LoyaltyState;
}

/**
 * Makes the lookup of one field: `from('user', 'loyaltyUser')` reads
 * `state.loyalty.user.loyaltyUser`. It hands out the stored value itself, so the reference changes
 * only when a reducer replaces it.
 */
const from =
  <Slice extends keyof LoyaltyState, Key extends keyof LoyaltyState[Slice]>(slice: Slice, key: Key) =>
  (state: State) =>
    state.loyalty[slice][key];

const selectUser = from('user', 'loyaltyUser');
const selectLoyaltyLoading = from('user', 'loyaltyLoading');
const selectAppliedOffers = from('offers', 'appliedOffers');
const selectSelectedOffer = from('offers', 'selectedOffer');
const selectCmsOffers = from('offers', 'cmsOffers');
const selectPersonalizedOffers = from('offers', 'personalizedOffers');
const selectOfferFeedbackMap = from('offers', 'offerFeedbackMap');
/**
 * Passes the second argument on as an input, so that a change of the code leads to a new result
 * just as a change of the feedback does.
 */
const withCode = (_state: State, code: string) => code;

/** The content system's offers and the personalized ones, by the content system's id. */
const selectExtendedCmsOffersMap = createSelector(
  [selectCmsOffers, selectPersonalizedOffers],
  (cmsOffers, personalized): Record<string, LoyaltyOffer> =>
    Object.fromEntries([...cmsOffers, ...personalized].map((offer) => [offer._id, offer])),
);

/**
 * The offer on the whole order is the applied one that carries the fixed cart id instead of a
 * line's. Only its `cmsId` is kept with it, so its content has to be looked up.
 */
function selectDiscountAppliedCmsOffer(state: State): LoyaltyOffer | undefined {
  const cmsId = selectAppliedOffers(state).find(({ cartId }) => cartId === DISCOUNT_OFFER_CART_ID)?.cmsId;
  if (!cmsId) return undefined;
  // After a restart the selected offer is known before the lists have loaded.
  const selected = selectSelectedOffer(state);
  // The loaded lists come first. The selected offer steps in only when its id is the same, since
  // the guest may have selected another offer than the applied one.
  return selectExtendedCmsOffersMap(state)[cmsId] ?? (selected?._id === cmsId ? selected : undefined);
}

export const loyaltySelectors = {
  selectUser,
  selectLoyaltyLoading,
  selectLoyaltyUser: createSelector([selectUser, selectLoyaltyLoading], (loyaltyUser, loading) => ({
    loyaltyUser,
    loading,
  })),
  // Gives the whole identifier record, or undefined when there is no user or no such identifier.
  select12DigitSwipeCard: (state: State) =>
    selectUser(state)?.secondaryIdentifiers?.find(
      ({ identifierType }) => identifierType === LoyaltySecondaryIdentifierType.LOYALTY12DIGITSWIPECARD,
    ),

  selectAppliedOffers,
  /** Those that the last evaluation had nothing against. */
  selectValidAppliedOffers: createSelector(
    [selectAppliedOffers, selectOfferFeedbackMap],
    (offers, feedback) => offers.filter(({ id }) => !(id && feedback[id])),
  ),
  selectDiscountAppliedCmsOffer,
  selectSelectedOffer,
  selectCmsOffers,
  selectCmsSurpriseOffers: createSelector([selectCmsOffers], (offers) => offers.filter(isSurpriseOffer)),
  selectExtendedCmsOffersMap,
  selectIncentivesIds: from('offers', 'incentivesIds'),
  selectOfferFeedbackMap,
  selectIncentiveErrorsWithCode: createSelector([selectOfferFeedbackMap, withCode], (feedback, code) =>
    incentiveErrorsFilteredList(feedback, (result) => result.code === code),
  ),
  /** All but those with the code. */
  selectIncentiveErrorsFilteredByCode: createSelector([selectOfferFeedbackMap, withCode], (feedback, code) =>
    incentiveErrorsFilteredList(feedback, (result) => result.code !== code),
  ),
  selectOffers: from('offers', 'offers'),
  selectUserOffers: from('offers', 'userOffers'),
  selectPersonalizedOffers,
  selectOffersLoading: from('offers', 'offersLoading'),
  /** One that is in the cart already keeps others away. */
  selectSurpriseAvailable: (state: State) =>
    state.loyalty.offers.surpriseAvailable &&
    !selectAppliedOffers(state).some(({ isSurprise }) => isSurprise),
  selectUpsizeAvailable: from('offers', 'upsizeAvailable'),
  // A missing or unreadable date parses to NaN, and no number is smaller than NaN, so then there
  // is no cooldown. The answer depends on the clock as well as on the state, so a memoized
  // selector would keep an outdated one.
  selectLoyaltyOffersInCooldown: ({ loyalty }: State) =>
    Date.parse(loyalty.offers.offerRedemptionAvailableAfter ?? '') > now().getTime(),
  selectShouldRefetchOffers: from('offers', 'shouldRefetchOffers'),

  selectAppliedLoyaltyRewards: from('rewards', 'appliedLoyaltyRewards'),
  selectAppliedLoyaltyRewardsArray: from('rewards', 'appliedLoyaltyRewardsArray'),
  selectTotalTimesRewardApplied: from('rewards', 'totalTimesRewardApplied'),
  // Needs no memo, because the result is a number. Two uses of a reward that costs 20 give 40, and
  // a reward that the available map doesn't hold counts as 0.
  selectAppliedPoints: ({ loyalty }: State) => getAppliedPointsInCart(loyalty.rewards),
  selectAvailableLoyaltyRewardsMap: from('rewards', 'availableLoyaltyRewardsMap'),
  selectStagedCartPoints: from('rewards', 'stagedCartPoints'),
  selectIsPricingRewardApplication: from('rewards', 'isPricingRewardApplication'),
  selectShouldRefetchRewards: from('rewards', 'shouldRefetchRewards'),
};
