/*
 * Declares the variable and result types for one offers query and one loyalty activation mutation,
 * and pairs them with the GraphQL text for each. The query returns a nullable tokenId per offer
 * while the mutation requires a string, so a caller has to rule out null between the two.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type CartOfferState =
  | 'ACTIVE'
  | 'INACTIVE';

export type Locale =
  | 'de'
  | 'en'
  | 'fr'
  | 'it';

export type Platform =
  | 'app'
  | 'kiosk'
  | 'web';

/**
 * redeemedOn is the one required variable, and GraphQL sees it as a plain String, so the type
 * enforces no date format.
 */
export type GetUserOffersQueryVariables = Exact<{
  locale?: Types.Locale | null | undefined;
  redeemedOn: string;
  platform?: Types.Platform | null | undefined;
}>;


/**
 * Null can occur at three levels before an offer is reached: the evaluation, its offersFeedback
 * list and each entry in that list.
 */
export type GetUserOffersQuery = { evaluateAllUserOffers: { offersFeedback: Array<{ offerState: Types.CartOfferState | null, offerDetails: string | null, rank: number | null, tokenId: string | null, offerVariables: Array<{ key: string, type: string, value: string | null }> | null, redemptionEligibility: { isRedeemable: boolean, evaluationFeedback: Array<{ code: string, sanityId: string | null, condition: boolean } | null> | null } } | null> | null } | null };

export type ActivateLoyaltyOfferMutationVariables = Exact<{
  tokenId: string;
}>;


/**
 * Null is a third outcome besides true and false, so compare with true to confirm activation.
 */
export type ActivateLoyaltyOfferMutation = { activateLoyaltyOffer: boolean | null };


export const GetUserOffersDocument = lazyDocument<GetUserOffersQuery, GetUserOffersQueryVariables>("query GetUserOffers($locale:Locale$redeemedOn:String!$platform:Platform){evaluateAllUserOffers(locale:$locale redeemedOn:$redeemedOn platform:$platform){offersFeedback{offerState offerDetails offerVariables{key type value}rank tokenId redemptionEligibility{isRedeemable evaluationFeedback{code sanityId condition}}}}}");
export const ActivateLoyaltyOfferDocument = lazyDocument<ActivateLoyaltyOfferMutation, ActivateLoyaltyOfferMutationVariables>("mutation ActivateLoyaltyOffer($tokenId:String!){activateLoyaltyOffer(tokenId:$tokenId)}");
