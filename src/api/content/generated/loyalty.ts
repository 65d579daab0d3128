import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type SingleLoyaltyContentQueryVariables = Exact<{ [key: string]: never; }>;


export type SingleLoyaltyContentQuery = { allLoyaltyContents: Array<{ _id: string }> };

export type BirthdayLegalTextQueryVariables = Exact<{
  loyaltyContentId: string | number;
}>;


export type BirthdayLegalTextQuery = { LoyaltyContent: { birthdayLegalText: { locale: string | null } | null } | null };


export const SingleLoyaltyContentDocument = lazyDocument<SingleLoyaltyContentQuery, SingleLoyaltyContentQueryVariables>("query singleLoyaltyContent{allLoyaltyContents(limit:1){_id}}");
export const BirthdayLegalTextDocument = lazyDocument<BirthdayLegalTextQuery, BirthdayLegalTextQueryVariables>("query birthdayLegalText($loyaltyContentId:ID!){LoyaltyContent(id:$loyaltyContentId){birthdayLegalText{locale:en}}}");