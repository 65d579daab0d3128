/*
 * Keeps a copy on the device of the applied offers, the selected offer and the applied rewards.
 * Reducers write and remove these copies in the same step in which they change the state, and the
 * readers fill the state again when the store syncs with the storage. A reader gives an empty
 * value instead of passing on one of the wrong shape.
 */
import { type StorageKey, StorageKeys } from '@/core/storage/storageKeys';
import WebLocalStorage from '@/core/storage/webLocalStorage';
import { parseStringifiedJSON } from '@/core/utils/encoding';
import { isRecord } from '@/core/utils/general';
import type { AppliedLoyaltyRewards, AppliedOffer } from '@/loyalty/model/appliedIncentives';
import type { LoyaltyOffer } from '@/loyalty/model/incentives';
import { keepReadable } from '../readable';

// Values are JSON texts, which the storage encodes as JSON again. Phones already have them in this form.
const read = <T>(key: StorageKey) => parseStringifiedJSON<T>({ value: WebLocalStorage.getItem<string>(key) });
const write = (key: StorageKey, value: unknown) => WebLocalStorage.setItem(key, JSON.stringify(value));

const { APPLIED_LOYALTY_OFFERS, SELECTED_LOYALTY_OFFER, APPLIED_LOYALTY_REWARDS } = StorageKeys;

/**
 * Anything but a list counts as no offers. Within a list, an entry only has to be a record; its
 * fields aren't checked.
 */
export function getAppliedOffersFromStorage() {
  const offers = read<AppliedOffer[]>(APPLIED_LOYALTY_OFFERS);
  return keepReadable('applied offers', Array.isArray(offers) ? offers : [], isRecord);
}
export const updateAppliedOffersInStorage = (offers: AppliedOffer[]) => write(APPLIED_LOYALTY_OFFERS, offers);
export const removeAppliedOffersInStorage = () => WebLocalStorage.removeItem(APPLIED_LOYALTY_OFFERS);

/**
 * A value that isn't a record counts as no selection.
 */
export function getSelectedOfferFromStorage() {
  const offer = read<LoyaltyOffer>(SELECTED_LOYALTY_OFFER);
  return isRecord(offer) ? offer : null;
}
export const updateSelectedOfferInStorage = (offer: LoyaltyOffer) => write(SELECTED_LOYALTY_OFFER, offer);
export const removeSelectedOfferInStorage = () => WebLocalStorage.removeItem(SELECTED_LOYALTY_OFFER);

/**
 * Checks the rewards as pairs of cart id and reward, so that one bad reward doesn't cost the
 * others: `{ tea: null }` loses its only pair and gives an empty map.
 */
export function getAppliedRewardsFromStorage(): AppliedLoyaltyRewards {
  const rewards = Object.entries(read<AppliedLoyaltyRewards>(APPLIED_LOYALTY_REWARDS) ?? {});
  return Object.fromEntries(keepReadable('applied rewards', rewards, ([, reward]) => isRecord(reward)));
}
export const updateAppliedRewardsInStorage = (rewards: AppliedLoyaltyRewards) =>
  write(APPLIED_LOYALTY_REWARDS, rewards);
export const removeAppliedRewardsInStorage = () => WebLocalStorage.removeItem(APPLIED_LOYALTY_REWARDS);
