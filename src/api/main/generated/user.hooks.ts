/*
 * Creates the hooks for the user's profile, phone lookup and shop URL once at module load. Each
 * query document is passed to both createQuery and createLazyQuery, so the two hooks of a pair
 * send the same text; the mutations get one hook each.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery, createMutation } from '../../accessors';
import * as Documents from './user';

export const useGetMeQuery = createQuery(Documents.GetMeDocument);
export const useGetMeLazyQuery = createLazyQuery(Documents.GetMeDocument);
export const useUpdateMeMutation = createMutation(Documents.UpdateMeDocument);
export const useDeleteMeMutation = createMutation(Documents.DeleteMeDocument);
export const useSetShowVqLoyaltyOnboardingMutation = createMutation(Documents.SetShowVqLoyaltyOnboardingDocument);
export const useUserPhoneFromBrazeQuery = createQuery(Documents.UserPhoneFromBrazeDocument);
export const useUserPhoneFromBrazeLazyQuery = createLazyQuery(Documents.UserPhoneFromBrazeDocument);
export const useGetKelmShopUrlQuery = createQuery(Documents.GetKelmShopUrlDocument);
export const useGetKelmShopUrlLazyQuery = createLazyQuery(Documents.GetKelmShopUrlDocument);
