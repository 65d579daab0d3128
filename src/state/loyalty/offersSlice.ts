/*
 * Holds the offers: those in the cart, the selected one, the lists that were loaded and the
 * engine's feedback. Changes of the applied offers all go through `installAppliedOffers`, which
 * keeps the stored copy equal to the state, and the selected offer is stored by its own reducer.
 * The other fields live in memory only, so after a restart they are back at their initial values
 * until they are set again. The sync action fills the two stored fields.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { AppliedOffer, OfferFeedbackMap } from '@/loyalty/model/appliedIncentives';
import type { EngineOffer } from '@/loyalty/model/engineRecords';
import type { LoyaltyOffer } from '@/loyalty/model/incentives';
import { isSurpriseOffer } from '@/loyalty/model/incentives';
import { createAppSlice } from '../createAppSlice';
import { syncWithStorage } from '../syncWithStorage';
import {
  getAppliedOffersFromStorage,
  getSelectedOfferFromStorage,
  removeAppliedOffersInStorage,
  removeSelectedOfferInStorage,
  updateAppliedOffersInStorage,
  updateSelectedOfferInStorage,
} from './loyaltyStorage';

export interface OffersState {
  appliedOffers: AppliedOffer[];
  selectedOffer: LoyaltyOffer | null;
  cmsOffers: LoyaltyOffer[];
  personalizedOffers: LoyaltyOffer[];
  incentivesIds: string[];
  /**
   * By the id of the applied offer. An offer with an entry here doesn't count as valid.
   */
  offerFeedbackMap: OfferFeedbackMap;
  /** As the loyalty engine knows them: all of them, and the guest's own. */
  offers: EngineOffer[];
  userOffers: EngineOffer[];
  offersLoading: boolean;
  /**
   * Tells what the guest could get and ignores the cart; the selector of the same name also looks
   * at the applied offers.
   */
  surpriseAvailable: boolean;
  upsizeAvailable: boolean;
  /** The date and time before which the guest can redeem no further offer. */
  offerRedemptionAvailableAfter: string | null;
  shouldRefetchOffers: boolean;
}

const initialState: OffersState = {
  appliedOffers: [],
  selectedOffer: null,
  cmsOffers: [],
  personalizedOffers: [],
  incentivesIds: [],
  offerFeedbackMap: {},
  offers: [],
  userOffers: [],
  offersLoading: false,
  surpriseAvailable: false,
  upsizeAvailable: false,
  offerRedemptionAvailableAfter: null,
  shouldRefetchOffers: false,
};

/**
 * The one place where reducers change the applied offers, so that storage and state can't drift
 * apart. An empty list removes the stored entry instead of storing `[]`.
 */
function installAppliedOffers(state: OffersState, offers: AppliedOffer[]) {
  if (offers.length > 0) updateAppliedOffersInStorage(offers);
  else removeAppliedOffersInStorage();
  state.appliedOffers = offers;
}

/**
 * Removes every offer that matches, not just the first.
 */
function removeAppliedOffers(state: OffersState, isRemoved: (offer: AppliedOffer) => boolean) {
  // Without a match nothing is written, and the list keeps its reference, so selectors that depend
  // on it don't run again.
  if (!state.appliedOffers.some(isRemoved)) return;
  installAppliedOffers(
    state,
    state.appliedOffers.filter((offer) => !isRemoved(offer)),
  );
}

/**
 * Makes a reducer that replaces one field and leaves the storage alone. Don't use it for
 * `appliedOffers` or `selectedOffer`: their stored copies would go stale, and a restart would
 * bring the old values back.
 */
const setter =
  <Key extends keyof OffersState>(key: Key) =>
  (state: OffersState, { payload }: PayloadAction<OffersState[Key]>) => {
    state[key] = payload;
  };

export const offersSlice = createAppSlice({
  name: 'offers',
  initialState,
  reducers: {
    applyOffer(state, { payload }: PayloadAction<AppliedOffer>) {
      // Adds without a look at what is there, so applying the same offer twice gives two entries.
      installAppliedOffers(state, [...state.appliedOffers, payload]);
    },
    removeAppliedOffer(state, { payload }: PayloadAction<Pick<AppliedOffer, 'id'>>) {
      removeAppliedOffers(state, ({ id }) => id === payload.id);
    },
    removeAppliedOfferByCartEntry(state, { payload }: PayloadAction<Pick<AppliedOffer, 'cartId'>>) {
      removeAppliedOffers(state, ({ cartId }) => cartId === payload.cartId);
    },
    resetAppliedOffers(state) {
      removeAppliedOffers(state, () => true);
    },
    // Replaces the whole list, and an empty payload clears the stored copy too.
    setAppliedOffers(state, { payload }: PayloadAction<AppliedOffer[]>) {
      installAppliedOffers(state, payload);
    },
    setSelectedOffer(state: OffersState, { payload }: PayloadAction<LoyaltyOffer | null>) {
      // Null clears the selection on the device as well; otherwise the old offer would return at
      // the next start.
      if (payload) updateSelectedOfferInStorage(payload);
      else removeSelectedOfferInStorage();
      state.selectedOffer = payload;
    },
    setCmsOffers: setter('cmsOffers'),
    setIncentivesIds: setter('incentivesIds'),
    setOffersFeedbackMap: setter('offerFeedbackMap'),
    resetOfferFeedbackMap(state) {
      // A fresh empty object would count as a change, and the selectors that read the feedback
      // would run for nothing.
      if (Object.keys(state.offerFeedbackMap).length > 0) state.offerFeedbackMap = {};
    },
    setOffers: setter('offers'),
    setUserOffers: setter('userOffers'),
    setPersonalizedOffers: setter('personalizedOffers'),
    unshiftPersonalizedOffer(state: OffersState, { payload }: PayloadAction<LoyaltyOffer>) {
      state.personalizedOffers = [payload, ...state.personalizedOffers];
    },
    setOffersLoading: setter('offersLoading'),
    /** A surprise is available when the guest's own offers hold one. */
    setSurpriseOfferIfAvailable(state) {
      // Both lists must be in the state before this is dispatched. The flag is worked out once and
      // doesn't follow later changes of the lists.
      state.surpriseAvailable = state.cmsOffers.some(
        (offer) => isSurpriseOffer(offer) && state.userOffers.some(({ id }) => id === offer.loyaltyEngineId),
      );
    },
    resetSurpriseAvailability(state) {
      state.surpriseAvailable = false;
    },
    setUpsizeAvailable: setter('upsizeAvailable'),
    resetUpsizeAvailability(state) {
      state.upsizeAvailable = false;
    },
    setOfferRedemptionAvailableAfter: setter('offerRedemptionAvailableAfter'),
    setShouldRefetchOffers: setter('shouldRefetchOffers'),
  },
  extraReducers: (builder) =>
    builder.addCase(syncWithStorage, (state: OffersState) => {
      // Sets the fields directly, because what was just read needn't be written back.
      state.appliedOffers = getAppliedOffersFromStorage();
      state.selectedOffer = getSelectedOfferFromStorage();
    }),
});
