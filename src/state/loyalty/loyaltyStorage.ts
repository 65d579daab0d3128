import { type StorageKey, StorageKeys } from '@/core/storage/storageKeys';
import WebLocalStorage from '@/core/storage/webLocalStorage';
import { parseStringifiedJSON } from '@/core/utils/encoding';
import type { AppliedLoyaltyRewards, AppliedOffer } from '@/loyalty/model/appliedIncentives';
import type { LoyaltyOffer } from '@/loyalty/model/incentives';

// Values are JSON texts, which the storage encodes as JSON again. Phones already have them in this form.
const read = <T>(key: StorageKey) => parseStringifiedJSON<T>({ value: WebLocalStorage.getItem<string>(key) });
const write = (key: StorageKey, value: unknown) => WebLocalStorage.setItem(key, JSON.stringify(value));

const { APPLIED_LOYALTY_OFFERS, SELECTED_LOYALTY_OFFER, APPLIED_LOYALTY_REWARDS } = StorageKeys;

export const getAppliedOffersFromStorage = () => read<AppliedOffer[]>(APPLIED_LOYALTY_OFFERS) || [];
export const updateAppliedOffersInStorage = (offers: AppliedOffer[]) => write(APPLIED_LOYALTY_OFFERS, offers);
export const removeAppliedOffersInStorage = () => WebLocalStorage.removeItem(APPLIED_LOYALTY_OFFERS);

export const getSelectedOfferFromStorage = () => read<LoyaltyOffer>(SELECTED_LOYALTY_OFFER) || null;
export const updateSelectedOfferInStorage = (offer: LoyaltyOffer) => write(SELECTED_LOYALTY_OFFER, offer);
export const removeSelectedOfferInStorage = () => WebLocalStorage.removeItem(SELECTED_LOYALTY_OFFER);

export const getAppliedRewardsFromStorage = () => read<AppliedLoyaltyRewards>(APPLIED_LOYALTY_REWARDS) || {};
export const updateAppliedRewardsInStorage = (rewards: AppliedLoyaltyRewards) =>
  write(APPLIED_LOYALTY_REWARDS, rewards);
export const removeAppliedRewardsInStorage = () => WebLocalStorage.removeItem(APPLIED_LOYALTY_REWARDS);
