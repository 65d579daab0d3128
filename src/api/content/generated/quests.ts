/*
 * Holds the GraphQL texts for quest cards and quest screens, together with the TypeScript shapes
 * of their variables and results. Each text goes through lazyDocument, whose two type arguments
 * tie it to a result type and a variables type. Nothing checks the text against those types, so a
 * field added to one has to be added to the other. The hooks in quests.hooks.ts take the three
 * operation documents from here.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * The locale members are aliases: the query asks for locale:en, so callers read name.locale
 * without knowing the language. moreInfo.localeRaw is formatted JSON typed unknown and must be
 * narrowed before it is rendered.
 */
export type SystemwideQuestCardFragment = { _id: string, loyaltyEngineId: string | null, name: { locale: string | null } | null, image: { locale: { asset: { _id: string } | null } | null } | null, imageDescription: { locale: string | null } | null, moreInfo: { localeRaw: unknown } | null };

/**
 * A text can be absent at two levels: the wrapper may be null, or its locale may be. Reading
 * notEnrolledButton?.locale covers both.
 */
export type LoyaltyQuestsUiCardFragment = { notEnrolledButton: { locale: string | null } | null, enrolledButton: { locale: string | null } | null, completedButton: { locale: string | null } | null, completedDescription: { locale: string | null } | null, completedAndRedeemedBonusPointsDescription: { locale: string | null } | null, completedAndRedeemedDescription: { locale: string | null } | null };

export type LoyaltyQuestsUiDetailFragment = { genericStepImage: { locale: { asset: { _id: string } | null } | null } | null, genericStepText: { locale: string | null } | null, bonusPointsIncentiveDescription: { locale: string | null } | null };

/**
 * An offer's name is formatted content, hence localeRaw and not a string. Its image splits into
 * app and kiosk variants, each nullable by itself, under one shared description.
 */
export type QuestIncentiveOfferFragment = { name: { localeRaw: unknown } | null, localizedImage: { locale: { imageDescription: string | null, app: { asset: { _id: string } | null } | null, kiosk: { asset: { _id: string } | null } | null } | null } | null };

/**
 * The name is selected as en without an alias, so it is read as name.en, while the image beside it
 * does use the locale alias.
 */
export type QuestIncentiveRewardFragment = { name: { en: string | null } | null, image: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null };

export type GetCmsQuestsCardByIdsQueryVariables = Exact<{
  /**
   * A lone string is allowed because GraphQL coerces a single value to a list of one: 'a' is sent
   * with the same meaning as ['a'].
   */
  ids: Array<string> | string;
}>;


/**
 * The list is typed non-null, unlike the single-document results below, so a caller tests its
 * length and not for null.
 */
export type GetCmsQuestsCardByIdsQuery = { allSystemwideQuests: Array<{ _id: string, loyaltyEngineId: string | null, name: { locale: string | null } | null, image: { locale: { asset: { _id: string } | null } | null } | null, imageDescription: { locale: string | null } | null, moreInfo: { localeRaw: unknown } | null }> };

export type GetLoyaltyQuestUiCardQueryVariables = Exact<{
  /**
   * GraphQL's ID accepts a string or an integer, which is why both types are allowed.
   */
  featureLoyaltyQuestsUIId: string | number;
}>;


/**
 * LoyaltyQuestsUI is null when the id matches no document, so this check comes before those on the
 * single texts.
 */
export type GetLoyaltyQuestUiCardQuery = { LoyaltyQuestsUI: { notEnrolledButton: { locale: string | null } | null, enrolledButton: { locale: string | null } | null, completedButton: { locale: string | null } | null, completedDescription: { locale: string | null } | null, completedAndRedeemedBonusPointsDescription: { locale: string | null } | null, completedAndRedeemedDescription: { locale: string | null } | null } | null };

export type GetLoyaltyQuestUiDetailQueryVariables = Exact<{
  featureLoyaltyQuestsUIId: string | number;
}>;


export type GetLoyaltyQuestUiDetailQuery = { LoyaltyQuestsUI: { genericStepImage: { locale: { asset: { _id: string } | null } | null } | null, genericStepText: { locale: string | null } | null, bonusPointsIncentiveDescription: { locale: string | null } | null } | null };

/**
 * The text carries the nested LocaleStringFragment and MenuImageFragment too, because a GraphQL
 * document must define each fragment that it spreads.
 */
export const SystemwideQuestCardFragmentDoc = lazyDocument<SystemwideQuestCardFragment, unknown>("fragment SystemwideQuestCardFragment on SystemwideQuest{_id loyaltyEngineId name{...LocaleStringFragment}image{locale:en{...MenuImageFragment}}imageDescription{locale:en}moreInfo{localeRaw:enRaw}}fragment LocaleStringFragment on LocaleString{locale:en}fragment MenuImageFragment on Image{asset{_id}}");
export const LoyaltyQuestsUiCardFragmentDoc = lazyDocument<LoyaltyQuestsUiCardFragment, unknown>("fragment LoyaltyQuestsUICardFragment on LoyaltyQuestsUI{notEnrolledButton{locale:en}enrolledButton{locale:en}completedButton{locale:en}completedDescription{locale:en}completedAndRedeemedBonusPointsDescription{locale:en}completedAndRedeemedDescription{locale:en}}");
export const LoyaltyQuestsUiDetailFragmentDoc = lazyDocument<LoyaltyQuestsUiDetailFragment, unknown>("fragment LoyaltyQuestsUIDetailFragment on LoyaltyQuestsUI{genericStepImage{locale:en{...MenuImageFragment}}genericStepText{locale:en}bonusPointsIncentiveDescription{locale:en}}fragment MenuImageFragment on Image{asset{_id}}");
/**
 * Two similar fragment names do different work: MenuImagesFragment picks the app and kiosk pair,
 * and spreads MenuImageFragment for the asset id of each.
 */
export const QuestIncentiveOfferFragmentDoc = lazyDocument<QuestIncentiveOfferFragment, unknown>("fragment QuestIncentiveOfferFragment on ConfigOffer{name{localeRaw:enRaw}localizedImage{locale:en{...MenuImagesFragment}}}fragment MenuImageFragment on Image{asset{_id}}fragment MenuImagesFragment on Images{app{...MenuImageFragment}kiosk{...MenuImageFragment}imageDescription}");
export const QuestIncentiveRewardFragmentDoc = lazyDocument<QuestIncentiveRewardFragment, unknown>("fragment QuestIncentiveRewardFragment on ConfigReward{name{en}image{locale:en{...ImageFragment}}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
/**
 * The ids variable is a required list of strings that feeds _id_in, matching IncentiveFilter,
 * whose lists hold String and not ID.
 */
export const GetCmsQuestsCardByIdsDocument = lazyDocument<GetCmsQuestsCardByIdsQuery, GetCmsQuestsCardByIdsQueryVariables>("query getCmsQuestsCardByIds($ids:[String!]!){allSystemwideQuests(where:{_id_in:$ids}){...SystemwideQuestCardFragment}}fragment LocaleStringFragment on LocaleString{locale:en}fragment MenuImageFragment on Image{asset{_id}}fragment SystemwideQuestCardFragment on SystemwideQuest{_id loyaltyEngineId name{...LocaleStringFragment}image{locale:en{...MenuImageFragment}}imageDescription{locale:en}moreInfo{localeRaw:enRaw}}");
/**
 * TypeScript names here say Ui while the GraphQL names say UI. The text must keep the schema's
 * casing, or the server would not know the type.
 */
export const GetLoyaltyQuestUiCardDocument = lazyDocument<GetLoyaltyQuestUiCardQuery, GetLoyaltyQuestUiCardQueryVariables>("query getLoyaltyQuestUICard($featureLoyaltyQuestsUIId:ID!){LoyaltyQuestsUI(id:$featureLoyaltyQuestsUIId){...LoyaltyQuestsUICardFragment}}fragment LoyaltyQuestsUICardFragment on LoyaltyQuestsUI{notEnrolledButton{locale:en}enrolledButton{locale:en}completedButton{locale:en}completedDescription{locale:en}completedAndRedeemedBonusPointsDescription{locale:en}completedAndRedeemedDescription{locale:en}}");
export const GetLoyaltyQuestUiDetailDocument = lazyDocument<GetLoyaltyQuestUiDetailQuery, GetLoyaltyQuestUiDetailQueryVariables>("query getLoyaltyQuestUIDetail($featureLoyaltyQuestsUIId:ID!){LoyaltyQuestsUI(id:$featureLoyaltyQuestsUIId){...LoyaltyQuestsUIDetailFragment}}fragment MenuImageFragment on Image{asset{_id}}fragment LoyaltyQuestsUIDetailFragment on LoyaltyQuestsUI{genericStepImage{locale:en{...MenuImageFragment}}genericStepText{locale:en}bonusPointsIncentiveDescription{locale:en}}");
