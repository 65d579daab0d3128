/*
 * Holds three support queries as text, each with the types of its variables and its answer.
 * lazyDocument is given both types along with the text, and the hooks infer theirs from the
 * resulting document. The compiler does not read the text, so a field added to or dropped from a
 * query has to change in its type, too. Localised values come back under `locale` or `localeRaw`,
 * so the types name no language.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * The query text declares `$id` as `ID!`, so null is refused and the variable cannot be left out.
 * GraphQL takes a string or an integer for an ID.
 */
export type GetSupportSubcategoryQueryVariables = Exact<{
  id: string | number;
}>;


/**
 * Apart from `_id`, each field can be null, the subcategory itself included, and a localised text
 * can be null at two levels: `name` or `name.locale`. Entries of the FAQ list are typed as never
 * null, which relies on gaps being taken out before the data reaches a reader. `localeRaw` is
 * unknown and has to be narrowed before use.
 */
export type GetSupportSubcategoryQuery = { SupportSubcategory: { _id: string, _type: string | null, _createdAt: string | null, _key: string | null, _rev: string | null, _updatedAt: string | null, knowledgeForceIssueId: string | null, directTicketProcessingPercentage: number | null, supportSubcategoryForwardToOrders: boolean | null, supportSubcategoryServiceModeSelector: boolean | null, supportSubcategorySubmitToVendor: boolean | null, name: { locale: string | null } | null, supportSubcategoryFaqs: Array<{ supportFaqMParticleEvent: string | null, supportFaqTitle: { locale: string | null } | null, supportFaqContent: { localeRaw: unknown } | null }> | null, supportSubcategoryFaq: { supportFaqMParticleEvent: string | null, supportFaqTitle: { locale: string | null } | null, supportFaqContent: { localeRaw: unknown } | null } | null } | null };

export type GetSupportCategoryGroupQueryVariables = Exact<{
  id: string | number;
}>;


/**
 * A subcategory nested here has fewer fields than one fetched by its id: no
 * `directTicketProcessingPercentage`, `supportSubcategorySubmitToVendor` or single
 * `supportSubcategoryFaq`. Code written for the fuller type cannot take it.
 */
export type GetSupportCategoryGroupQuery = { SupportCategoryGroup: { _id: string, showRestaurantSelector: boolean | null, name: { locale: string | null } | null, supportSubcategories: Array<{ _id: string, knowledgeForceIssueId: string | null, supportSubcategoryForwardToOrders: boolean | null, supportSubcategoryServiceModeSelector: boolean | null, name: { locale: string | null } | null, supportSubcategoryFaqs: Array<{ supportFaqMParticleEvent: string | null, supportFaqTitle: { locale: string | null } | null, supportFaqContent: { localeRaw: unknown } | null }> | null }> | null } | null };

/**
 * The key has to match `$supportDataId` in the query text; the root field still receives the value
 * as its `id` argument.
 */
export type GetSupportDataQueryVariables = Exact<{
  supportDataId: string | number;
}>;


/**
 * The three single references bring no more than an `_id`. Names and FAQs have to be looked up by
 * that id among `supportCategoryGroups` and their subcategories, and the lookup has to allow for a
 * null reference.
 */
export type GetSupportDataQuery = { SupportData: { _id: string, supportCategoryGroups: Array<{ _id: string, showRestaurantSelector: boolean | null, name: { locale: string | null } | null, supportSubcategories: Array<{ _id: string, knowledgeForceIssueId: string | null, supportSubcategoryForwardToOrders: boolean | null, supportSubcategoryServiceModeSelector: boolean | null, name: { locale: string | null } | null, supportSubcategoryFaqs: Array<{ supportFaqMParticleEvent: string | null, supportFaqTitle: { locale: string | null } | null, supportFaqContent: { localeRaw: unknown } | null }> | null }> | null }> | null, orderingIssuesCategoryGroup: { _id: string } | null, deliveryMissingItemsSubcategory: { _id: string } | null, deliveryNeverArriveSubcategory: { _id: string } | null, supportDataFaqs: Array<{ supportFaqMParticleEvent: string | null, supportFaqTitle: { locale: string | null } | null, supportFaqContent: { localeRaw: unknown } | null }> | null } | null };


/**
 * `locale:en` is an alias: the field `en` comes back as `locale`, and `enRaw` as `localeRaw`.
 * Another language therefore changes the text but not the shape of the answer.
 */
export const GetSupportSubcategoryDocument = lazyDocument<GetSupportSubcategoryQuery, GetSupportSubcategoryQueryVariables>("query GetSupportSubcategory($id:ID!){SupportSubcategory(id:$id){_id _type _createdAt _key _rev _updatedAt name{locale:en}knowledgeForceIssueId supportSubcategoryFaqs{supportFaqTitle{locale:en}supportFaqContent{localeRaw:enRaw}supportFaqMParticleEvent}directTicketProcessingPercentage supportSubcategoryFaq{supportFaqTitle{locale:en}supportFaqContent{localeRaw:enRaw}supportFaqMParticleEvent}supportSubcategoryForwardToOrders supportSubcategoryServiceModeSelector supportSubcategorySubmitToVendor}}");
export const GetSupportCategoryGroupDocument = lazyDocument<GetSupportCategoryGroupQuery, GetSupportCategoryGroupQueryVariables>("query GetSupportCategoryGroup($id:ID!){SupportCategoryGroup(id:$id){_id name{locale:en}showRestaurantSelector supportSubcategories{_id name{locale:en}knowledgeForceIssueId supportSubcategoryForwardToOrders supportSubcategoryServiceModeSelector supportSubcategoryFaqs{supportFaqTitle{locale:en}supportFaqContent{localeRaw:enRaw}supportFaqMParticleEvent}}}}");
export const GetSupportDataDocument = lazyDocument<GetSupportDataQuery, GetSupportDataQueryVariables>("query GetSupportData($supportDataId:ID!){SupportData(id:$supportDataId){_id supportCategoryGroups{_id name{locale:en}showRestaurantSelector supportSubcategories{_id name{locale:en}knowledgeForceIssueId supportSubcategoryForwardToOrders supportSubcategoryServiceModeSelector supportSubcategoryFaqs{supportFaqTitle{locale:en}supportFaqContent{localeRaw:enRaw}supportFaqMParticleEvent}}}orderingIssuesCategoryGroup{_id}deliveryMissingItemsSubcategory{_id}deliveryNeverArriveSubcategory{_id}supportDataFaqs{supportFaqTitle{locale:en}supportFaqContent{localeRaw:enRaw}supportFaqMParticleEvent}}}");
