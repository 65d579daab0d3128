/*
 * Builds hooks for reading payment settings and stored methods and for changing them. Each of the
 * four queries gets a normal and a lazy hook from one document, while the six mutations get one
 * hook each.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery, createMutation } from '../../accessors';
import * as Documents from './payments';

export const usePaymentConfigQuery = createQuery(Documents.PaymentConfigDocument);
export const usePaymentConfigLazyQuery = createLazyQuery(Documents.PaymentConfigDocument);
export const useStoredPaymentMethodsQuery = createQuery(Documents.StoredPaymentMethodsDocument);
export const useStoredPaymentMethodsLazyQuery = createLazyQuery(Documents.StoredPaymentMethodsDocument);
export const usePaymentPreferencesQuery = createQuery(Documents.PaymentPreferencesDocument);
export const usePaymentPreferencesLazyQuery = createLazyQuery(Documents.PaymentPreferencesDocument);
/**
 * Its document selects both the configuration and the preferences, so a component using it doesn't
 * need the two separate queries as well.
 */
export const useUserPaymentInformationQuery = createQuery(Documents.UserPaymentInformationDocument);
export const useUserPaymentInformationLazyQuery = createLazyQuery(Documents.UserPaymentInformationDocument);
/**
 * Adding can end in an answer that asks for a further step; the resume mutation below continues
 * it, using the transactionId from that answer.
 */
export const useAddPaymentMethodMutation = createMutation(Documents.AddPaymentMethodDocument);
export const useResumeAddPaymentMethodMutation = createMutation(Documents.ResumeAddPaymentMethodDocument);
export const useUpdateDefaultPaymentMethodMutation = createMutation(Documents.UpdateDefaultPaymentMethodDocument);
export const useDeletePaymentMethodMutation = createMutation(Documents.DeletePaymentMethodDocument);
export const useMergePrepaidMutation = createMutation(Documents.MergePrepaidDocument);
export const useReloadPrepaidMutation = createMutation(Documents.ReloadPrepaidDocument);
