/*
 * Binds the payment-account documents of ./paymentAccounts to hooks at module load, by passing
 * them to the query, lazy-query or mutation factory of the accessors.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery, createMutation } from '../../accessors';
import * as Documents from './paymentAccounts';

/**
 * Takes no variables, yet its document declares a mutation, so it goes through createMutation like
 * the writing operations.
 */
export const useGetEncryptionDetailsMutation = createMutation(Documents.GetEncryptionDetailsDocument);
export const useAddCreditAccountMutation = createMutation(Documents.AddCreditAccountDocument);
export const useDeleteAccountMutation = createMutation(Documents.DeleteAccountDocument);
/**
 * Shares one document with the lazy hook below.
 */
export const useUserAccountsQuery = createQuery(Documents.UserAccountsDocument);
export const useUserAccountsLazyQuery = createLazyQuery(Documents.UserAccountsDocument);
export const useAddGiftAccountMutation = createMutation(Documents.AddGiftAccountDocument);
export const useGetPrepaidsBalanceMutation = createMutation(Documents.GetPrepaidsBalanceDocument);
export const usePrepaidsMergeMutation = createMutation(Documents.PrepaidsMergeDocument);
export const usePrepaidsReloadMutation = createMutation(Documents.PrepaidsReloadDocument);
