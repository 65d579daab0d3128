/*
 * Defines the GraphQL operations for loyalty content, each as a variables type, a result type and
 * a document made by lazyDocument. The type arguments on each document tie the three together for
 * callers, but the query text is a plain string that the compiler doesn't check against them. Most
 * operations fetch one entry by id, while two list the loyalty contents, which is one way to
 * obtain the id that birthdayLegalText needs. Several queries read different parts of the same
 * LoyaltyUI entry, so that each caller asks only for the part it shows.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * No key can hold a value of type never, so the only variables object that fits is an empty one,
 * in line with a query that takes no arguments.
 */
export type SingleLoyaltyContentQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Typed as an array although at most one entry is requested. Read allLoyaltyContents[0]._id only
 * after checking that the array isn't empty.
 */
export type SingleLoyaltyContentQuery = { allLoyaltyContents: Array<{ _id: string }> };

export type BirthdayLegalTextQueryVariables = Exact<{
  /**
   * Can be filled with the _id from SingleLoyaltyContentQuery, which comes from the same
   * LoyaltyContent type. That makes two requests in sequence: first the id, then the text.
   */
  loyaltyContentId: string | number;
}>;


/**
 * Three separate nulls are possible: no entry, no birthdayLegalText on the entry, or no value for
 * the selected language. Optional chaining through to locale covers all of them.
 */
export type BirthdayLegalTextQuery = { LoyaltyContent: { birthdayLegalText: { locale: string | null } | null } | null };

export type GetAllLoyaltyContentQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Returns full entries in a list, so a caller that expects a single one still has to pick it.
 * detailsHeroImage has app and kiosk variants that are nullable independently, which means one can
 * be present without the other. rewardsUnavailableBlockText and detailsTerms are unknown, as they
 * come from enRaw. In detailsSteps even _key may be null, so it needs a fallback before it is used
 * as a list key.
 */
export type GetAllLoyaltyContentQuery = { allLoyaltyContents: Array<{ _id: string, detailsTabName: { locale: string | null } | null, rewardSetupTabName: { locale: string | null } | null, historyTabName: { locale: string | null } | null, historyPageText: { locale: string | null } | null, historyPageSubtext: { locale: string | null } | null, pointsUpdateText: { locale: string | null } | null, rewardsUnavailableBlockText: { localeRaw: unknown } | null, detailsHeroImage: { locale: { imageDescription: string | null, app: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null, kiosk: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null } | null, detailsStepsHeading: { locale: string | null } | null, detailsSteps: Array<{ _key: string | null, title: { locale: string | null } | null, body: { locale: string | null } | null }> | null, detailsTerms: { localeRaw: unknown } | null }> };

/**
 * Has the same fields as the object inside KelmsRewardsPointsSectionQuery, so a non-null section
 * from that query can be passed to code written against this fragment type.
 */
export type KelmsRewardsPointsSectionFragment = { _id: string, welcomeText: { locale: string | null } | null };

export type KelmsRewardsPointsSectionQueryVariables = Exact<{
  kelmsRewardsPointsSectionId: string | number;
}>;


export type KelmsRewardsPointsSectionQuery = { KelmsRewardsPointsSection: { _id: string, welcomeText: { locale: string | null } | null } | null };

export type RewardsSectionQueryVariables = Exact<{
  rewardsSectionId: string | number;
}>;


/**
 * Selects nothing but the id, so the result can only tell whether the entry came back and under
 * which _id.
 */
export type RewardsSectionQuery = { RewardsSection: { _id: string } | null };

export type FeatureLoyaltyShortCodeConfirmationModalQueryVariables = Exact<{
  /**
   * The same variable name appears in all six LoyaltyUI queries here, so a single LoyaltyUI id
   * serves each of them.
   */
  featureLoyaltyUIId: string | number;
}>;


/**
 * The modal content can be null while the entry exists, so check shortCodeConfirmationModalContent
 * before opening anything. Within actionButton the text and the path are nullable separately: a
 * button may have a label but nowhere to go. The image has app and kiosk variants plus a shared
 * description that is outside both.
 */
export type FeatureLoyaltyShortCodeConfirmationModalQuery = { LoyaltyUI: { _id: string, shortCodeConfirmationModalContent: { header: { locale: string | null } | null, body: { locale: string | null } | null, image: { locale: { imageDescription: string | null, app: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null, kiosk: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null } | null, actionButton: { buttonText: { locale: string | null } | null, buttonPath: { locale: string | null } | null } | null, dismissButtonText: { locale: string | null } | null } | null } | null };

export type FeatureLoyaltyOverrideShortCodeModalContentQueryVariables = Exact<{
  featureLoyaltyUIId: string | number;
}>;


/**
 * Both button labels are nullable, so a dialog built from this needs default labels, or the user
 * could face two blank buttons.
 */
export type FeatureLoyaltyOverrideShortCodeModalContentQuery = { LoyaltyUI: { _id: string, overrideShortCodeModalContent: { header: { locale: string | null } | null, body: { locale: string | null } | null, confirmButton: { locale: string | null } | null, discardButton: { locale: string | null } | null } | null } | null };

export type FeatureLoyaltySurpriseModalQueryVariables = Exact<{
  featureLoyaltyUIId: string | number;
}>;


/**
 * backgroundImage is a single image, without the app and kiosk split that other modal images in
 * these types have, so hotspot and asset sit directly under locale. termsText is the one raw
 * field; the remaining texts are nullable strings.
 */
export type FeatureLoyaltySurpriseModalQuery = { LoyaltyUI: { _id: string, surpriseAndDelightModalContent: { backgroundImage: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, title: { locale: string | null } | null, prompt: { locale: string | null } | null, description: { locale: string | null } | null, buttonText: { locale: string | null } | null, noThanksText: { locale: string | null } | null, termsText: { localeRaw: unknown } | null } | null } | null };

export type FeatureLoyaltyUiNoRewardQueryVariables = Exact<{
  featureLoyaltyUIId: string | number;
}>;


/**
 * Two raw conventions meet in this type. description and terms are unknown under the key locale,
 * because the query aliases enRaw to locale there, whereas the tile descriptions use localeRaw.
 * Seeing locale is thus no proof of a string here. The marketing tiles are nested two levels down,
 * and both marketingTileList and its tiles array can be null, although the entries of the array
 * can't.
 */
export type FeatureLoyaltyUiNoRewardQuery = { LoyaltyUI: { _id: string, noRewardPoints: { image: { locale: { imageDescription: string | null, app: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null, kiosk: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null } | null, headerText: { locale: string | null } | null, title: { locale: string | null } | null, subtitle: { locale: string | null } | null, description: { locale: unknown } | null, terms: { locale: unknown } | null, buttonAction: { actionText: { locale: string | null } | null, actionUrl: { locale: string | null } | null } | null, marketingTileList: { tiles: Array<{ _id: string, marketingBasicTileDescription: { localeRaw: unknown } | null, marketingBasicTileImage: { locale: { imageDescription: string | null, app: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null, kiosk: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null } | null, marketingBasicTileTitle: { locale: string | null } | null, link: { locale: string | null } | null, linkLabel: { locale: string | null } | null }> | null } | null } | null } | null };

export type FeatureLoyaltyBackgroundQueryVariables = Exact<{
  featureLoyaltyUIId: string | number;
}>;


/**
 * The image isn't localised: asset sits directly under image with no locale level between them.
 * Only the asset id is available, so there is no crop, hotspot or palette to work with.
 */
export type FeatureLoyaltyBackgroundQuery = { LoyaltyUI: { _id: string, imageBackground: { image: { asset: { _id: string } | null } | null } | null } | null };

export type FeatureLoyaltyUiQueryVariables = Exact<{
  featureLoyaltyUIId: string | number;
}>;


/**
 * The three images are nullable independently. A missing rewardsLogoInverted doesn't imply a
 * missing rewardsLogo, so a caller can fall back from one to the other.
 */
export type FeatureLoyaltyUiQuery = { LoyaltyUI: { _id: string, rewardsLogo: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, rewardsLogoInverted: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, rewardsLearnMoreIcon: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null } | null };

export type FeatureEarningCalculationQueryVariables = Exact<{
  id: string | number;
}>;


/**
 * offerRedemptionCooldownPeriod is a bare number and nothing here states its unit, so confirm the
 * unit in the content schema before doing date arithmetic. Null means no value came back, which
 * isn't the same as a cooldown of 0.
 */
export type FeatureEarningCalculationQuery = { EarningCalculation: { _id: string, offerRedemptionCooldownPeriod: number | null } | null };

export type LoyaltyOffersUiLoggedInQueryVariables = Exact<{
  id: string | number;
}>;


/**
 * Covers only the logged-in half of a LoyaltyOffersUI entry, a message and an image. The
 * logged-out half has a different shape and its own query, so the two results aren't
 * interchangeable.
 */
export type LoyaltyOffersUiLoggedInQuery = { LoyaltyOffersUI: { _id: string, endOfOffersLoggedIn: { endOfOffersMessage: { locale: string | null } | null, endOfOffersImage: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null } | null } | null };

export type LoyaltyOffersUiLoggedOutQueryVariables = Exact<{
  id: string | number;
}>;


/**
 * Shares the LoyaltyOffersUI root with the logged-in query but holds texts and a link in place of
 * an image. ctaButtonText and link can be null independently, so check both before rendering the
 * button.
 */
export type LoyaltyOffersUiLoggedOutQuery = { LoyaltyOffersUI: { _id: string, endOfOffersLoggedOut: { title: { locale: string | null } | null, body: { locale: string | null } | null, ctaButtonText: { locale: string | null } | null, link: { locale: string | null } | null } | null } | null };

/**
 * A fragment for composing into other operations. The query below contains its own copy of this
 * text, so editing the fragment here doesn't alter what that query requests.
 */
export const KelmsRewardsPointsSectionFragmentDoc = lazyDocument<KelmsRewardsPointsSectionFragment, unknown>("fragment KelmsRewardsPointsSectionFragment on KelmsRewardsPointsSection{_id welcomeText{locale:en}}");
/**
 * limit:1 keeps the reply to one id. With no sort or filter in the text, which entry that is
 * depends on the server if there are several.
 */
export const SingleLoyaltyContentDocument = lazyDocument<SingleLoyaltyContentQuery, SingleLoyaltyContentQueryVariables>("query singleLoyaltyContent{allLoyaltyContents(limit:1){_id}}");
export const BirthdayLegalTextDocument = lazyDocument<BirthdayLegalTextQuery, BirthdayLegalTextQueryVariables>("query birthdayLegalText($loyaltyContentId:ID!){LoyaltyContent(id:$loyaltyContentId){birthdayLegalText{locale:en}}}");
/**
 * Runs without a limit argument and selects whole entries, so it is far heavier than
 * singleLoyaltyContent; prefer that one when only the id is needed. ImagesFragment spreads
 * ImageFragment for both app and kiosk, so both definitions have to be in the text. Dropping
 * either would make the document invalid GraphQL.
 */
export const GetAllLoyaltyContentDocument = lazyDocument<GetAllLoyaltyContentQuery, GetAllLoyaltyContentQueryVariables>("query GetAllLoyaltyContent{allLoyaltyContents{_id detailsTabName{locale:en}rewardSetupTabName{locale:en}historyTabName{locale:en}historyPageText{locale:en}historyPageSubtext{locale:en}pointsUpdateText{locale:en}rewardsUnavailableBlockText{localeRaw:enRaw}detailsHeroImage{locale:en{...ImagesFragment}}detailsStepsHeading{locale:en}detailsSteps{_key title{locale:en}body{locale:en}}detailsTerms{localeRaw:enRaw}}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}fragment ImagesFragment on Images{app{...ImageFragment}kiosk{...ImageFragment}imageDescription}");
export const KelmsRewardsPointsSectionDocument = lazyDocument<KelmsRewardsPointsSectionQuery, KelmsRewardsPointsSectionQueryVariables>("query kelmsRewardsPointsSection($kelmsRewardsPointsSectionId:ID!){KelmsRewardsPointsSection(id:$kelmsRewardsPointsSectionId){...KelmsRewardsPointsSectionFragment}}fragment KelmsRewardsPointsSectionFragment on KelmsRewardsPointsSection{_id welcomeText{locale:en}}");
export const RewardsSectionDocument = lazyDocument<RewardsSectionQuery, RewardsSectionQueryVariables>("query RewardsSection($rewardsSectionId:ID!){RewardsSection(id:$rewardsSectionId){_id}}");
/**
 * The image goes through ImagesFragment, which requests the app and kiosk variants together. A
 * caller on one platform therefore receives the metadata of both and picks its own.
 */
export const FeatureLoyaltyShortCodeConfirmationModalDocument = lazyDocument<FeatureLoyaltyShortCodeConfirmationModalQuery, FeatureLoyaltyShortCodeConfirmationModalQueryVariables>("query FeatureLoyaltyShortCodeConfirmationModal($featureLoyaltyUIId:ID!){LoyaltyUI(id:$featureLoyaltyUIId){_id shortCodeConfirmationModalContent{header{locale:en}body{locale:en}image{locale:en{...ImagesFragment}}actionButton{buttonText{locale:en}buttonPath{locale:en}}dismissButtonText{locale:en}}}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}fragment ImagesFragment on Images{app{...ImageFragment}kiosk{...ImageFragment}imageDescription}");
/**
 * Gets locale:en from LocaleStringFragment instead of repeating the alias on each field. Changing
 * the fragment changes all four texts at once, and the result keeps the same locale key as the
 * other queries.
 */
export const FeatureLoyaltyOverrideShortCodeModalContentDocument = lazyDocument<FeatureLoyaltyOverrideShortCodeModalContentQuery, FeatureLoyaltyOverrideShortCodeModalContentQueryVariables>("query featureLoyaltyOverrideShortCodeModalContent($featureLoyaltyUIId:ID!){LoyaltyUI(id:$featureLoyaltyUIId){_id overrideShortCodeModalContent{header{...LocaleStringFragment}body{...LocaleStringFragment}confirmButton{...LocaleStringFragment}discardButton{...LocaleStringFragment}}}}fragment LocaleStringFragment on LocaleString{locale:en}");
/**
 * Spreads ImageFragment directly under locale:en, which is why the result has no app or kiosk
 * level. termsText uses enRaw under the localeRaw alias, matching the unknown type in the result.
 */
export const FeatureLoyaltySurpriseModalDocument = lazyDocument<FeatureLoyaltySurpriseModalQuery, FeatureLoyaltySurpriseModalQueryVariables>("query FeatureLoyaltySurpriseModal($featureLoyaltyUIId:ID!){LoyaltyUI(id:$featureLoyaltyUIId){_id surpriseAndDelightModalContent{backgroundImage{locale:en{...ImageFragment}}title{locale:en}prompt{locale:en}description{locale:en}buttonText{locale:en}noThanksText{locale:en}termsText{localeRaw:enRaw}}}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
/**
 * Fragments are nested three deep: tiles use MarketingTileBasicFragment, that uses ImagesFragment,
 * and that uses ImageFragment. All three definitions must stay in the text. The aliases differ on
 * purpose of the result type: description and terms map enRaw to locale, the tile description maps
 * it to localeRaw. Unifying them means changing FeatureLoyaltyUiNoRewardQuery and its readers in
 * the same step.
 */
export const FeatureLoyaltyUiNoRewardDocument = lazyDocument<FeatureLoyaltyUiNoRewardQuery, FeatureLoyaltyUiNoRewardQueryVariables>("query FeatureLoyaltyUiNoReward($featureLoyaltyUIId:ID!){LoyaltyUI(id:$featureLoyaltyUIId){_id noRewardPoints{image{locale:en{...ImagesFragment}}headerText{locale:en}title{locale:en}subtitle{locale:en}description{locale:enRaw}terms{locale:enRaw}buttonAction{actionText{locale:en}actionUrl{locale:en}}marketingTileList{tiles{...MarketingTileBasicFragment}}}}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}fragment ImagesFragment on Images{app{...ImageFragment}kiosk{...ImageFragment}imageDescription}fragment MarketingTileBasicFragment on MarketingTileBasic{_id marketingBasicTileDescription{localeRaw:enRaw}marketingBasicTileImage{locale:en{...ImagesFragment}}marketingBasicTileTitle{locale:en}link{locale:en}linkLabel{locale:en}}");
/**
 * The ref fragment limits the image to its asset id, which keeps the reply small compared with the
 * ImageFragment used for the logos.
 */
export const FeatureLoyaltyBackgroundDocument = lazyDocument<FeatureLoyaltyBackgroundQuery, FeatureLoyaltyBackgroundQueryVariables>("query featureLoyaltyBackground($featureLoyaltyUIId:ID!){LoyaltyUI(id:$featureLoyaltyUIId){_id imageBackground{image{...ref}}}}fragment ref on Image{asset{_id}}");
/**
 * The operation name in the text is featureLoyaltyUI, with a capital "UI", while the exported
 * names are spelled "Ui". Use the spelling in the text when matching requests by operation name.
 */
export const FeatureLoyaltyUiDocument = lazyDocument<FeatureLoyaltyUiQuery, FeatureLoyaltyUiQueryVariables>("query featureLoyaltyUI($featureLoyaltyUIId:ID!){LoyaltyUI(id:$featureLoyaltyUIId){_id rewardsLogo{locale:en{...ImageFragment}}rewardsLogoInverted{locale:en{...ImageFragment}}rewardsLearnMoreIcon{locale:en{...ImageFragment}}}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
/**
 * The variable is called plain id here and in the two LoyaltyOffersUI queries, so passing
 * featureLoyaltyUIId by habit leaves the required $id unset and the query fails validation.
 */
export const FeatureEarningCalculationDocument = lazyDocument<FeatureEarningCalculationQuery, FeatureEarningCalculationQueryVariables>("query featureEarningCalculation($id:ID!){EarningCalculation(id:$id){_id offerRedemptionCooldownPeriod}}");
export const LoyaltyOffersUiLoggedInDocument = lazyDocument<LoyaltyOffersUiLoggedInQuery, LoyaltyOffersUiLoggedInQueryVariables>("query loyaltyOffersUILoggedIn($id:ID!){LoyaltyOffersUI(id:$id){_id endOfOffersLoggedIn{endOfOffersMessage{locale:en}endOfOffersImage{locale:en{...ImageFragment}}}}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
/**
 * Addresses the same root field as the logged-in query, with the same id variable, but selects
 * endOfOffersLoggedOut. A caller that switches on login state can keep the id and change only the
 * document.
 */
export const LoyaltyOffersUiLoggedOutDocument = lazyDocument<LoyaltyOffersUiLoggedOutQuery, LoyaltyOffersUiLoggedOutQueryVariables>("query loyaltyOffersUILoggedOut($id:ID!){LoyaltyOffersUI(id:$id){_id endOfOffersLoggedOut{title{locale:en}body{locale:en}ctaButtonText{locale:en}link{locale:en}}}}");
