/*
 * Binds the loyalty documents to hooks: each query gets one from `createQuery` and one from
 * `createLazyQuery`, and the mutation gets one from `createMutation`. The factories run once, when
 * the module loads, so every component shares the same hook functions.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery, createMutation } from '../../accessors';
import * as Documents from './loyaltyEngine';

export const useLoyaltyUserQuery = createQuery(Documents.LoyaltyUserDocument);
export const useLoyaltyUserLazyQuery = createLazyQuery(Documents.LoyaltyUserDocument);
export const useLoyaltyUserTransactionsQuery = createQuery(Documents.LoyaltyUserTransactionsDocument);
export const useLoyaltyUserTransactionsLazyQuery = createLazyQuery(Documents.LoyaltyUserTransactionsDocument);
export const useLoyaltyUserRewardsQuery = createQuery(Documents.LoyaltyUserRewardsDocument);
export const useLoyaltyUserRewardsLazyQuery = createLazyQuery(Documents.LoyaltyUserRewardsDocument);
export const useLoyaltyUserOffersQuery = createQuery(Documents.LoyaltyUserOffersDocument);
export const useLoyaltyUserOffersLazyQuery = createLazyQuery(Documents.LoyaltyUserOffersDocument);
/**
 * Accepts an optional `loyaltyId`; the hook for `LoyaltyOffersDocument` reads the same field but
 * can't name a member.
 */
export const useGetLoyaltyOffersQuery = createQuery(Documents.GetLoyaltyOffersDocument);
export const useGetLoyaltyOffersLazyQuery = createLazyQuery(Documents.GetLoyaltyOffersDocument);
export const useLoyaltyOffersQuery = createQuery(Documents.LoyaltyOffersDocument);
export const useLoyaltyOffersLazyQuery = createLazyQuery(Documents.LoyaltyOffersDocument);
/**
 * Reads rewards from the top of the schema, with no filter, where `useLoyaltyUserRewardsQuery`
 * reads them under the user and takes a `where`.
 */
export const useLoyaltyEngineRewardsQuery = createQuery(Documents.LoyaltyEngineRewardsDocument);
export const useLoyaltyEngineRewardsLazyQuery = createLazyQuery(Documents.LoyaltyEngineRewardsDocument);
/**
 * Fetches bare ids, so it can't stand in for the hooks that return whole rewards or offers.
 */
export const useLoyaltyNotificationsRedeemableQuery = createQuery(Documents.LoyaltyNotificationsRedeemableDocument);
export const useLoyaltyNotificationsRedeemableLazyQuery = createLazyQuery(Documents.LoyaltyNotificationsRedeemableDocument);
export const useGetLoyaltyQuestsQuery = createQuery(Documents.GetLoyaltyQuestsDocument);
export const useGetLoyaltyQuestsLazyQuery = createLazyQuery(Documents.GetLoyaltyQuestsDocument);
export const useActivateQuestMutation = createMutation(Documents.ActivateQuestDocument);
