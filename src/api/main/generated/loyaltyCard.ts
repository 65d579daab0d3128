import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type GetLoyaltyCardDetailsQueryVariables = Exact<{
  cardId: string;
}>;


/**
 * The reply doesn't include cardId, so the caller must remember which card it asked for. The
 * period bounds and discountActiveUntil may be null, and pointExpiry is a list, so points can
 * expire in several portions.
 */
export type GetLoyaltyCardDetailsQuery = { getLoyaltyCardDetails: { availableRedemptions: number, barcode: string, canEarnVisit: boolean, canRedeemReward: boolean, cardType: string, discountActiveUntil: string | null, donationUpcharge: boolean, numberOfTransactionsInTimePeriod: number, numberOfTransactionsMadeTowardsNextReward: number, numberOfTransactionsNeeded: number, periodEndTimestamp: string | null, periodStartTimestamp: string | null, points: number, scanAndPay: boolean, pointExpiry: Array<{ points: number, expirationDate: string }> } };

export type GetLoyaltyCardTransactionsQueryVariables = Exact<{
  cardId: string;
  endDate?: string | null | undefined;
  page?: string | null | undefined;
  /**
   * A String in the query, like page: send '20', since GraphQL refuses the number 20 for a String.
   */
  pageSize?: string | null | undefined;
  startDate?: string | null | undefined;
}>;


/**
 * No total and no next page come back, so a caller can judge the end of the list only from the
 * rows it gets.
 */
export type GetLoyaltyCardTransactionsQuery = { getLoyaltyCardTransactions: { transactions: Array<{ bonusPoints: number, tag: string | null, transactionId: string, timestamp: string, basketTotal: number, rewardRedeemed: boolean, discountAmount: number, isVisit: boolean, pointsEarned: number, pointsUsed: number, isCustomerServiceVisit: boolean }> } };

export type GetLoyaltyCardDetailsFromBarcodeQueryVariables = Exact<{
  barcode: string;
}>;


/**
 * The result sits under getLoyaltyCardDetailsKiosk, a different name from the operation's.
 */
export type GetLoyaltyCardDetailsFromBarcodeQuery = { getLoyaltyCardDetailsKiosk: { availableRedemptions: number, numberOfTransactionsInTimePeriod: number, numberOfTransactionsMadeTowardsNextReward: number, numberOfTransactionsNeeded: number } };

export type GetLoyaltyCardsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * May be an empty list, but not null, nor can it hold null cards.
 */
export type GetLoyaltyCardsQuery = { getLoyaltyCards: Array<{ cardId: string, barcode: string, points: number, scanAndPay: boolean, donationUpcharge: boolean }> };

export type DeleteLoyaltyCardMutationVariables = Exact<{
  cardId: string;
}>;


/**
 * The type allows false without a GraphQL error, so check the value as well as the error.
 */
export type DeleteLoyaltyCardMutation = { deleteLoyaltyCard: boolean };

/**
 * Both ids are plain strings, so the compiler won't notice if they are swapped.
 */
export type MergeLoyaltyCardsMutationVariables = Exact<{
  cardId: string;
  existingCardId: string;
}>;


/**
 * One card comes back. Take its cardId from here rather than assume which of the two ids remains.
 */
export type MergeLoyaltyCardsMutation = { mergeLoyaltyCards: { cardId: string, barcode: string, points: number, scanAndPay: boolean, donationUpcharge: boolean } };

export type GetLoyaltyApplePassQueryVariables = Exact<{
  cardId: string;
}>;


export type GetLoyaltyApplePassQuery = { getLoyaltyCardApplePass: { encodedPass: string } };

export type GetLoyaltyGooglePayPassQueryVariables = Exact<{
  cardId: string;
}>;


/**
 * A JWT string in place of the encodedPass that the Apple query gives.
 */
export type GetLoyaltyGooglePayPassQuery = { getLoyaltyCardGooglePass: { jwt: string } };

export type SetLoyaltyScanAndPayMutationVariables = Exact<{
  cardId: string;
  scanAndPay: boolean;
  /**
   * Optional, so scan and pay can be switched on or off without naming a payment method.
   */
  defaultPaymentMethodId?: string | null | undefined;
}>;


/**
 * Returns the card with its scanAndPay value, so a screen can show what the server answered
 * instead of what was asked.
 */
export type SetLoyaltyScanAndPayMutation = { setLoyaltyScanAndPay: { cardId: string, barcode: string, points: number, scanAndPay: boolean, donationUpcharge: boolean } };

/**
 * No cardId here: the choice isn't sent for a particular card.
 */
export type SetSelectedScanAndPayPaymentMethodMutationVariables = Exact<{
  scanAndPayPaymentMethodId: string;
}>;


export type SetSelectedScanAndPayPaymentMethodMutation = { setSelectedScanAndPayPaymentMethod: boolean };

export type SetLoyaltyRewardsTierMutationVariables = Exact<{
  cardId: string;
  /**
   * Any string compiles; the tiers aren't listed by the type.
   */
  rewardsTier: string;
}>;


export type SetLoyaltyRewardsTierMutation = { setLoyaltyRewardsTier: boolean };

export type SetLoyaltyDonationUpchargeMutationVariables = Exact<{
  cardId: string;
  donationUpcharge: boolean;
}>;


export type SetLoyaltyDonationUpchargeMutation = { setLoyaltyDonationUpcharge: { cardId: string, barcode: string, points: number, scanAndPay: boolean, donationUpcharge: boolean } };

/**
 * The short form of a card. Fields such as canRedeemReward and pointExpiry are in
 * GetLoyaltyCardDetails instead.
 */
export type LoyaltyCardFragment = { cardId: string, barcode: string, points: number, scanAndPay: boolean, donationUpcharge: boolean };

/**
 * This text is repeated in each document that spreads the fragment; a field added here must be
 * added there and in the result types too.
 */
export const LoyaltyCardFragmentDoc = lazyDocument<LoyaltyCardFragment, unknown>("fragment LoyaltyCardFragment on LoyaltyCard{cardId barcode points scanAndPay donationUpcharge}");
/**
 * Names the same gateway flag as the transactions and barcode queries, so the three depend on one
 * flag.
 */
export const GetLoyaltyCardDetailsDocument = lazyDocument<GetLoyaltyCardDetailsQuery, GetLoyaltyCardDetailsQueryVariables>("query GetLoyaltyCardDetails($cardId:String!)@authRequired@gateway(flag:\"enable-gateway-loyalty\"){getLoyaltyCardDetails(cardId:$cardId){availableRedemptions barcode canEarnVisit canRedeemReward cardType discountActiveUntil donationUpcharge numberOfTransactionsInTimePeriod numberOfTransactionsMadeTowardsNextReward numberOfTransactionsNeeded periodEndTimestamp periodStartTimestamp pointExpiry{points expirationDate}points scanAndPay}}");
export const GetLoyaltyCardTransactionsDocument = lazyDocument<GetLoyaltyCardTransactionsQuery, GetLoyaltyCardTransactionsQueryVariables>("query GetLoyaltyCardTransactions($cardId:String!$endDate:String$page:String$pageSize:String$startDate:String)@authRequired@gateway(flag:\"enable-gateway-loyalty\"){getLoyaltyCardTransactions(cardId:$cardId endDate:$endDate page:$page pageSize:$pageSize startDate:$startDate){transactions{bonusPoints tag transactionId timestamp basketTotal rewardRedeemed discountAmount isVisit pointsEarned pointsUsed isCustomerServiceVisit}}}");
/**
 * Only the barcode varies; the other four arguments are fixed in the text, so callers can't set
 * them.
 */
export const GetLoyaltyCardDetailsFromBarcodeDocument = lazyDocument<GetLoyaltyCardDetailsFromBarcodeQuery, GetLoyaltyCardDetailsFromBarcodeQueryVariables>("query GetLoyaltyCardDetailsFromBarcode($barcode:String!)@authRequired@gateway(flag:\"enable-gateway-loyalty\"){getLoyaltyCardDetailsKiosk(barcode:$barcode operator:\"0\" restaurantId:\"100000\" terminal:\"0\" transactionId:\"0\"){availableRedemptions numberOfTransactionsInTimePeriod numberOfTransactionsMadeTowardsNextReward numberOfTransactionsNeeded}}");
export const GetLoyaltyCardsDocument = lazyDocument<GetLoyaltyCardsQuery, GetLoyaltyCardsQueryVariables>("query GetLoyaltyCards@authRequired@gateway(flag:\"enable-gateway-getLoyaltyCards\"){getLoyaltyCards{...LoyaltyCardFragment}}fragment LoyaltyCardFragment on LoyaltyCard{cardId barcode points scanAndPay donationUpcharge}");
export const DeleteLoyaltyCardDocument = lazyDocument<DeleteLoyaltyCardMutation, DeleteLoyaltyCardMutationVariables>("mutation DeleteLoyaltyCard($cardId:String!)@authRequired@gateway(flag:\"enable-gateway-deleteLoyaltyCard\"){deleteLoyaltyCard(cardId:$cardId)}");
/**
 * withErrorLogger reads cardId and existingCardId from these variables, so renaming either leaves
 * it undefined in the log.
 */
export const MergeLoyaltyCardsDocument = lazyDocument<MergeLoyaltyCardsMutation, MergeLoyaltyCardsMutationVariables>("mutation MergeLoyaltyCards($cardId:String!$existingCardId:String!)@authRequired@gateway(flag:\"enable-gateway-mergeLoyaltyCards\"){mergeLoyaltyCards(cardId:$cardId existingCardId:$existingCardId){...LoyaltyCardFragment}}fragment LoyaltyCardFragment on LoyaltyCard{cardId barcode points scanAndPay donationUpcharge}");
export const GetLoyaltyApplePassDocument = lazyDocument<GetLoyaltyApplePassQuery, GetLoyaltyApplePassQueryVariables>("query GetLoyaltyApplePass($cardId:String!)@authRequired@gateway(flag:\"enable-gateway-getLoyaltyCardApplePass\"){getLoyaltyCardApplePass(cardId:$cardId){encodedPass}}");
export const GetLoyaltyGooglePayPassDocument = lazyDocument<GetLoyaltyGooglePayPassQuery, GetLoyaltyGooglePayPassQueryVariables>("query GetLoyaltyGooglePayPass($cardId:String!)@authRequired{getLoyaltyCardGooglePass(cardId:$cardId){jwt}}");
export const SetLoyaltyScanAndPayDocument = lazyDocument<SetLoyaltyScanAndPayMutation, SetLoyaltyScanAndPayMutationVariables>("mutation SetLoyaltyScanAndPay($cardId:String!$scanAndPay:Boolean!$defaultPaymentMethodId:String)@authRequired@gateway(flag:\"enable-gateway-setLoyaltyScanAndPay\"){setLoyaltyScanAndPay(cardId:$cardId scanAndPay:$scanAndPay defaultPaymentMethodId:$defaultPaymentMethodId){...LoyaltyCardFragment}}fragment LoyaltyCardFragment on LoyaltyCard{cardId barcode points scanAndPay donationUpcharge}");
export const SetSelectedScanAndPayPaymentMethodDocument = lazyDocument<SetSelectedScanAndPayPaymentMethodMutation, SetSelectedScanAndPayPaymentMethodMutationVariables>("mutation SetSelectedScanAndPayPaymentMethod($scanAndPayPaymentMethodId:String!)@authRequired{setSelectedScanAndPayPaymentMethod(scanAndPayPaymentMethodId:$scanAndPayPaymentMethodId)}");
export const SetLoyaltyRewardsTierDocument = lazyDocument<SetLoyaltyRewardsTierMutation, SetLoyaltyRewardsTierMutationVariables>("mutation SetLoyaltyRewardsTier($cardId:String!$rewardsTier:String!)@authRequired@gateway(flag:\"enable-gateway-setLoyaltyRewardsTier\"){setLoyaltyRewardsTier(cardId:$cardId rewardsTier:$rewardsTier)}");
/**
 * $donationUpcharge is Boolean!, so null is refused; send false to turn it off.
 */
export const SetLoyaltyDonationUpchargeDocument = lazyDocument<SetLoyaltyDonationUpchargeMutation, SetLoyaltyDonationUpchargeMutationVariables>("mutation SetLoyaltyDonationUpcharge($cardId:String!$donationUpcharge:Boolean!)@authRequired@gateway(flag:\"enable-gateway-setLoyaltyDonationUpcharge\"){setLoyaltyDonationUpcharge(cardId:$cardId donationUpcharge:$donationUpcharge){...LoyaltyCardFragment}}fragment LoyaltyCardFragment on LoyaltyCard{cardId barcode points scanAndPay donationUpcharge}");
