/*
 * Binds each loyalty card document to a typed hook. A query gets two, plain and lazy, built from
 * the same document, while a mutation gets one. Variables and results take their types from the
 * document, so a change there reaches the callers at compile time.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery, createMutation } from '../../accessors';
import * as Documents from './loyaltyCard';

export const useGetLoyaltyCardDetailsQuery = createQuery(Documents.GetLoyaltyCardDetailsDocument);
export const useGetLoyaltyCardDetailsLazyQuery = createLazyQuery(Documents.GetLoyaltyCardDetailsDocument);
export const useGetLoyaltyCardTransactionsQuery = createQuery(Documents.GetLoyaltyCardTransactionsDocument);
export const useGetLoyaltyCardTransactionsLazyQuery = createLazyQuery(Documents.GetLoyaltyCardTransactionsDocument);
/**
 * Looks up by barcode and returns redemption and transaction counters, without points or a card
 * id.
 */
export const useGetLoyaltyCardDetailsFromBarcodeQuery = createQuery(Documents.GetLoyaltyCardDetailsFromBarcodeDocument);
export const useGetLoyaltyCardDetailsFromBarcodeLazyQuery = createLazyQuery(Documents.GetLoyaltyCardDetailsFromBarcodeDocument);
export const useGetLoyaltyCardsQuery = createQuery(Documents.GetLoyaltyCardsDocument);
export const useGetLoyaltyCardsLazyQuery = createLazyQuery(Documents.GetLoyaltyCardsDocument);
/**
 * Answers with a bare boolean, so a card list already loaded isn't updated by the reply alone.
 */
export const useDeleteLoyaltyCardMutation = createMutation(Documents.DeleteLoyaltyCardDocument);
export const useMergeLoyaltyCardsMutation = createMutation(Documents.MergeLoyaltyCardsDocument);
export const useGetLoyaltyApplePassQuery = createQuery(Documents.GetLoyaltyApplePassDocument);
export const useGetLoyaltyApplePassLazyQuery = createLazyQuery(Documents.GetLoyaltyApplePassDocument);
export const useGetLoyaltyGooglePayPassQuery = createQuery(Documents.GetLoyaltyGooglePayPassDocument);
export const useGetLoyaltyGooglePayPassLazyQuery = createLazyQuery(Documents.GetLoyaltyGooglePayPassDocument);
export const useSetLoyaltyScanAndPayMutation = createMutation(Documents.SetLoyaltyScanAndPayDocument);
/**
 * Takes a payment method id and no card id.
 */
export const useSetSelectedScanAndPayPaymentMethodMutation = createMutation(Documents.SetSelectedScanAndPayPaymentMethodDocument);
/**
 * Returns a boolean, whereas the donation setter below returns the card's fields.
 */
export const useSetLoyaltyRewardsTierMutation = createMutation(Documents.SetLoyaltyRewardsTierDocument);
export const useSetLoyaltyDonationUpchargeMutation = createMutation(Documents.SetLoyaltyDonationUpchargeDocument);
