/*
 * Holds the account feature's content queries, each as a variables type, an answer type and a
 * document that ties the two together. The hooks beside it take their types from these documents.
 * The answer types mirror the query texts field by field, so text and type must change together;
 * TypeScript can't notice when they differ.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * GraphQL's `ID` takes a string or a number as input, hence both types here.
 */
export type FeatureAccountQueryVariables = Exact<{
  featureAccountId: string | number;
}>;


/**
 * Each setting has one of four shapes. `_type` is a plain string, so TypeScript can't narrow by
 * it, but a check such as `'emailKey' in setting` does. `key` alone isn't enough: two shapes have
 * it, and only `enumStrings` tells them apart.
 */
export type FeatureAccountQuery = { FeatureAccount: { _id: string, emailAndPushOptInSettings: Array<
      | { _key: string | null, _type: string | null, name: { locale: string | null } | null, description: { locale: string | null } | null, view: { locale: string | null } | null }
      | { _key: string | null, _type: string | null, key: string | null, name: { locale: string | null } | null, description: { locale: string | null } | null }
      | { _key: string | null, _type: string | null, emailKey: string | null, pushKey: string | null, name: { locale: string | null } | null, description: { locale: string | null } | null }
      | { _key: string | null, _type: string | null, key: string | null, enumStrings: Array<string> | null, name: { locale: string | null } | null, description: { locale: string | null } | null }
    > | null } | null };

export type FeatureAccountFormQueryVariables = Exact<{
  featureAccountFormId: string | number;
}>;


/**
 * The fields of `ImageFragment` are written out in place, under `campaignImage.locale`.
 * `campaignText` is `unknown` because its `Raw` member has no closer type, so a caller must check
 * or cast it. `campaingBackgroundColor` is spelt as in the query, and readers have to use that
 * spelling.
 */
export type FeatureAccountFormQuery = { FeatureAccountForm: { _id: string, activeCampaigns: Array<{ campaignId: string | null, shouldDisplayExtraFields: boolean | null, campaingBackgroundColor: { hex: string | null } | null, campaignImage: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, campaignImageAltText: { locale: string | null } | null, campaignText: { localeRaw: unknown } | null }> | null } | null };

export type FeatureAccountDeletePageQueryVariables = Exact<{
  featureAccountDeletePageId: string | number;
}>;


/**
 * `content.locale` is `unknown`, unlike the other `locale` members, because the query fills it
 * from `enRaw`. The query asks for no `_id`, so by Apollo's default keys the page gets no cache
 * entry of its own and stays within its query field.
 */
export type FeatureAccountDeletePageQuery = { FeatureAccountDeletePage: { headerText: { locale: string | null } | null, content: { locale: unknown } | null, confirmButtonText: { locale: string | null } | null, cancelButtonText: { locale: string | null } | null, errorText: { locale: string | null } | null } | null };

export type FeatureAccountRequestInfoPageQueryVariables = Exact<{
  featureAccountRequestInfoPageId: string | number;
}>;


/**
 * As on the delete page, `content.locale` holds a raw value, but there is no text for a cancel
 * button.
 */
export type FeatureAccountRequestInfoPageQuery = { FeatureAccountRequestInfoPage: { headerText: { locale: string | null } | null, content: { locale: unknown } | null, confirmButtonText: { locale: string | null } | null, errorText: { locale: string | null } | null } | null };


/**
 * `en` is only the written form: for French, `localizeDocument` turns `name{locale:en}` into
 * `name{locale:fr}`, and the answer still has `locale`. `_key` and `_type` are repeated in each
 * inline fragment, so a setting of a type not listed would come back without them.
 */
export const FeatureAccountDocument = lazyDocument<FeatureAccountQuery, FeatureAccountQueryVariables>("query FeatureAccount($featureAccountId:ID!){FeatureAccount(id:$featureAccountId){_id emailAndPushOptInSettings{...on OptInSettingBoolean{_key _type key name{locale:en}description{locale:en}}...on OptInSettingEmailAndPush{_key _type emailKey pushKey name{locale:en}description{locale:en}}...on OptInSettingEnum{_key _type key enumStrings name{locale:en}description{locale:en}}...on OptInPrivacyPreferences{_key _type name{locale:en}description{locale:en}view{locale:en}}}}}");
/**
 * The text carries `ImageFragment` itself, so it can be sent alone. For French,
 * `locale:en{...ImageFragment}` keeps its inner selection and becomes
 * `locale:fr{...ImageFragment}`, and `localeRaw:enRaw` becomes `localeRaw:frRaw`.
 */
export const FeatureAccountFormDocument = lazyDocument<FeatureAccountFormQuery, FeatureAccountFormQueryVariables>("query FeatureAccountForm($featureAccountFormId:ID!){FeatureAccountForm(id:$featureAccountFormId){_id activeCampaigns{campaignId campaingBackgroundColor{hex}shouldDisplayExtraFields campaignImage{locale:en{...ImageFragment}}campaignImageAltText{locale:en}campaignText{localeRaw:enRaw}}}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
/**
 * The alias `locale` stands over a raw member here. The rewrite handles alias and member
 * separately, so `locale:enRaw` becomes `locale:frRaw`. The operation's name starts with a small
 * letter, unlike the constant's, which matters when searching requests by name.
 */
export const FeatureAccountDeletePageDocument = lazyDocument<FeatureAccountDeletePageQuery, FeatureAccountDeletePageQueryVariables>("query featureAccountDeletePage($featureAccountDeletePageId:ID!){FeatureAccountDeletePage(id:$featureAccountDeletePageId){headerText{locale:en}content{locale:enRaw}confirmButtonText{locale:en}cancelButtonText{locale:en}errorText{locale:en}}}");
export const FeatureAccountRequestInfoPageDocument = lazyDocument<FeatureAccountRequestInfoPageQuery, FeatureAccountRequestInfoPageQueryVariables>("query featureAccountRequestInfoPage($featureAccountRequestInfoPageId:ID!){FeatureAccountRequestInfoPage(id:$featureAccountRequestInfoPageId){headerText{locale:en}content{locale:enRaw}confirmButtonText{locale:en}errorText{locale:en}}}");
