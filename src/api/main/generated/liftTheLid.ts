/*
 * Typed GraphQL operations for Lift the Lid: reading timeline events and their counts, sharing and
 * accepting rolls by token, revealing a roll and claiming a prize. Each document ties its query
 * text to a result and a variables type, which must be changed along with it. Every result's top
 * field may be null, so callers must check it before reading further.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * All optional, so the first page can be asked for with no variables.
 */
export type GetLoyaltyLiftTheLidTimelineEventsQueryVariables = Exact<{
  eventId?: string | null | undefined;
  /**
   * Takes the resumeAfter of the previous reply to go on from there.
   */
  resumeAfter?: string | null | undefined;
  sortAscending?: boolean | null | undefined;
}>;


/**
 * A null resumeAfter leaves no cursor for a further page. prizeId, redemptionCode and offerStatus
 * can each be null on an event, so check them separately.
 */
export type GetLoyaltyLiftTheLidTimelineEventsQuery = { getLoyaltyLiftTheLidTimelineEvents: { count: number, resumeAfter: string | null, events: Array<{ prizeId: string | null, createdAt: string, eventId: string, referenceId: string, timelineId: string, type: string, redemptionCode: string | null, offerStatus: { offerId: string, activated: boolean, used: boolean } | null }> } | null };

export type GetLoyaltyLiftTheLidTimelineEventSummaryQueryVariables = Exact<{
  eventId?: string | null | undefined;
}>;


/**
 * Counts come as a list, not a map, so a caller finds an event's count by its eventId and must
 * handle none being found.
 */
export type GetLoyaltyLiftTheLidTimelineEventSummaryQuery = { getLoyaltyLiftTheLidTimelineEventSummary: { events: Array<{ eventId: string, count: number }> } | null };

export type GetLoyaltyLiftTheLidTimelineEventSharedRollTokensQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The outer count belongs to the whole reply, the inner one to a single token.
 */
export type GetLoyaltyLiftTheLidTimelineEventSharedRollTokensQuery = { getLoyaltyLiftTheLidTimelineEventSharedRollTokens: { count: number, tokens: Array<{ token: string, count: number }> } | null };

export type GetLoyaltyLiftTheLidPrizesStatsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Two nulls are possible, the whole object and awarded alone; neither is the same as 0 awarded.
 */
export type GetLoyaltyLiftTheLidPrizesStatsQuery = { getLoyaltyLiftTheLidPrizesStats: { awarded: number | null } | null };

export type ShareLoyaltyLiftTheLidTimelineEventRollsMutationVariables = Exact<{
  /**
   * Sent as a GraphQL Int: 3 is valid, while 1.5 passes TypeScript but fails validation.
   */
  quantity: number;
}>;


/**
 * The token may be null even when the object is there, and must be narrowed before it fits the
 * string that accepting needs.
 */
export type ShareLoyaltyLiftTheLidTimelineEventRollsMutation = { shareLoyaltyLiftTheLidTimelineEventRolls: { token: string | null } | null };

export type AcceptLoyaltyLiftTheLidTimelineEventSharedRollsMutationVariables = Exact<{
  sharedRollsToken: string;
}>;


export type AcceptLoyaltyLiftTheLidTimelineEventSharedRollsMutation = { acceptLoyaltyLiftTheLidTimelineEventSharedRolls: { count: number | null } | null };

export type RevealLoyaltyLiftTheLidTimelineEventRollMutationVariables = Exact<{
  referenceId: string;
  /**
   * Optional, so referenceId alone makes a valid call.
   */
  developmentPrize?: string | null | undefined;
}>;


/**
 * Both code and type may be null beside a set id.
 */
export type RevealLoyaltyLiftTheLidTimelineEventRollMutation = { revealLoyaltyLiftTheLidTimelineEventRoll: { id: string, code: string | null, type: string | null } | null };

export type ClaimLoyaltyLiftTheLidPrizeMutationVariables = Exact<{
  email: string;
  /**
   * Whole cents in a GraphQL Int: 25.50 goes as 2550. The type doesn't tie it to
   * isKelmDallowbyGiftCard, so a gift card without a value compiles.
   */
  giftCardValueCents?: number | null | undefined;
  isMajorPrize: boolean;
  isKelmDallowbyGiftCard: boolean;
  language: string;
  name: string;
  referenceId: string;
}>;


/**
 * Three outcomes: true, false and null; a plain truth test merges the last two.
 */
export type ClaimLoyaltyLiftTheLidPrizeMutation = { claimLoyaltyLiftTheLidPrize: boolean | null };


/**
 * Shares its gateway flag with the claim mutation, whereas the other operations here each have one
 * named after their field.
 */
export const GetLoyaltyLiftTheLidTimelineEventsDocument = lazyDocument<GetLoyaltyLiftTheLidTimelineEventsQuery, GetLoyaltyLiftTheLidTimelineEventsQueryVariables>("query GetLoyaltyLiftTheLidTimelineEvents($eventId:String$resumeAfter:String$sortAscending:Boolean)@authRequired@gateway(flag:\"enable-gateway-ltld\"){getLoyaltyLiftTheLidTimelineEvents(eventId:$eventId resumeAfter:$resumeAfter sortAscending:$sortAscending){count events{prizeId createdAt eventId referenceId timelineId type offerStatus{offerId activated used}redemptionCode}resumeAfter}}");
export const GetLoyaltyLiftTheLidTimelineEventSummaryDocument = lazyDocument<GetLoyaltyLiftTheLidTimelineEventSummaryQuery, GetLoyaltyLiftTheLidTimelineEventSummaryQueryVariables>("query GetLoyaltyLiftTheLidTimelineEventSummary($eventId:String)@authRequired@gateway(flag:\"enable-gateway-getLoyaltyLiftTheLidTimelineEventSummary\"){getLoyaltyLiftTheLidTimelineEventSummary(eventId:$eventId){events{eventId count}}}");
export const GetLoyaltyLiftTheLidTimelineEventSharedRollTokensDocument = lazyDocument<GetLoyaltyLiftTheLidTimelineEventSharedRollTokensQuery, GetLoyaltyLiftTheLidTimelineEventSharedRollTokensQueryVariables>("query GetLoyaltyLiftTheLidTimelineEventSharedRollTokens@authRequired@gateway(flag:\"enable-gateway-getLoyaltyLiftTheLidTimelineEventSharedRollTokens\"){getLoyaltyLiftTheLidTimelineEventSharedRollTokens{count tokens{token count}}}");
export const GetLoyaltyLiftTheLidPrizesStatsDocument = lazyDocument<GetLoyaltyLiftTheLidPrizesStatsQuery, GetLoyaltyLiftTheLidPrizesStatsQueryVariables>("query GetLoyaltyLiftTheLidPrizesStats@gateway(flag:\"enable-gateway-getLoyaltyLiftTheLidPrizesStats\"){getLoyaltyLiftTheLidPrizesStats{awarded}}");
export const ShareLoyaltyLiftTheLidTimelineEventRollsDocument = lazyDocument<ShareLoyaltyLiftTheLidTimelineEventRollsMutation, ShareLoyaltyLiftTheLidTimelineEventRollsMutationVariables>("mutation ShareLoyaltyLiftTheLidTimelineEventRolls($quantity:Int!)@authRequired@gateway(flag:\"enable-gateway-shareLoyaltyLiftTheLidTimelineEventRolls\"){shareLoyaltyLiftTheLidTimelineEventRolls(quantity:$quantity){token}}");
export const AcceptLoyaltyLiftTheLidTimelineEventSharedRollsDocument = lazyDocument<AcceptLoyaltyLiftTheLidTimelineEventSharedRollsMutation, AcceptLoyaltyLiftTheLidTimelineEventSharedRollsMutationVariables>("mutation AcceptLoyaltyLiftTheLidTimelineEventSharedRolls($sharedRollsToken:String!)@authRequired@gateway(flag:\"enable-gateway-acceptLoyaltyLiftTheLidTimelineEventSharedRolls\"){acceptLoyaltyLiftTheLidTimelineEventSharedRolls(sharedRollsToken:$sharedRollsToken){count}}");
export const RevealLoyaltyLiftTheLidTimelineEventRollDocument = lazyDocument<RevealLoyaltyLiftTheLidTimelineEventRollMutation, RevealLoyaltyLiftTheLidTimelineEventRollMutationVariables>("mutation RevealLoyaltyLiftTheLidTimelineEventRoll($referenceId:String!$developmentPrize:String)@authRequired@gateway(flag:\"enable-gateway-revealLoyaltyLiftTheLidTimelineEventRoll\"){revealLoyaltyLiftTheLidTimelineEventRoll(referenceId:$referenceId developmentPrize:$developmentPrize){id code type}}");
/**
 * Argument names equal the variable names, so renaming a variable means changing its declaration,
 * its use and the type.
 */
export const ClaimLoyaltyLiftTheLidPrizeDocument = lazyDocument<ClaimLoyaltyLiftTheLidPrizeMutation, ClaimLoyaltyLiftTheLidPrizeMutationVariables>("mutation ClaimLoyaltyLiftTheLidPrize($email:String!$giftCardValueCents:Int$isMajorPrize:Boolean!$isKelmDallowbyGiftCard:Boolean!$language:String!$name:String!$referenceId:String!)@authRequired@gateway(flag:\"enable-gateway-ltld\"){claimLoyaltyLiftTheLidPrize(email:$email giftCardValueCents:$giftCardValueCents isMajorPrize:$isMajorPrize isKelmDallowbyGiftCard:$isKelmDallowbyGiftCard language:$language name:$name referenceId:$referenceId)}");
