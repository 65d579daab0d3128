/*
 * Declares the result shapes and GraphQL texts for loyalty claim, card-linking and scan-and-pay
 * content. A fragment type is paired with a lazyDocument constant holding its text, and the two
 * queries also carry a variables type, passed as the second type argument. The compiler does not
 * read the selection inside the string, so a type and its text have to change together. Localised
 * fields are fetched from en or enRaw but renamed by alias, which is why the types show locale or
 * localeRaw and never en.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * An image here can be missing at three levels: rewardsIcon, its locale and the asset may each be
 * null. Once asset is present its _id is a string, while metadata and the palette below it may
 * still be null. The text block has localeRaw of type unknown, so a caller has to narrow it before
 * reading, unlike the titles and URLs, which are string or null.
 */
export type ClaimPointsScreenContentFragment = { rewardsIcon: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, secondImage: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, screenTitle: { locale: string | null } | null, instructionsTextBlock: { localeRaw: unknown } | null, topButtonTitle: { locale: string | null } | null, topButtonUrl: { locale: string | null } | null, bottomButtonTitle: { locale: string | null } | null, bottomButtonUrl: { locale: string | null } | null };

export type ClaimPointsQrCodeContentFragment = { title: { locale: string | null } | null, body: { localeRaw: unknown } | null, link: { _key: string | null, _type: string | null, text: { locale: string | null } | null, link: { locale: string | null } | null } | null };

export type ClaimPointsFailedSubmissionContentFragment = { screenTitle: { locale: string | null } | null, failureTextBlock: { localeRaw: unknown } | null, buttonTitle: { locale: string | null } | null, buttonUrl: { locale: string | null } | null };

export type LinkPhysicalCardSectionFragment = { title: { locale: string | null } | null, subtitle: { locale: string | null } | null, image: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, imageDescription: { locale: string | null } | null, ctaButtonLabel: { locale: string | null } | null };

export type LinkCardActivationSuccessModalFragment = { title: { locale: string | null } | null, description: { locale: string | null } | null, image: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, imageDescription: { locale: string | null } | null, ctaButtonLabel: { locale: string | null } | null, closeButtonLabel: { locale: string | null } | null, downloadAppButtonLabel: { locale: string | null } | null, downloadAppUrl: { locale: string | null } | null };

export type LinkCardErrorModalFragment = { title: { locale: string | null } | null, subtitle: { locale: string | null } | null, ctaButtonLabel: { locale: string | null } | null, closeButtonLabel: { locale: string | null } | null };

export type LinkCardDefaultModalFragment = { title: { locale: string | null } | null, content: { locale: string | null } | null, ctaButtonLabel: { locale: string | null } | null, closeButtonLabel: { locale: string | null } | null };

/**
 * Exact copies the keys of its argument unchanged. The id accepts a string or a number because the
 * query declares it as ID!, and the exclamation mark makes it required.
 */
export type FeatureLoyaltyClaimPointsContentQueryVariables = Exact<{
  featureClaimPointsUIId: string | number;
}>;


/**
 * linkText.locale is unknown, not string, because the query aliases enRaw to locale here. The name
 * locale alone therefore does not tell whether a value is plain text.
 */
export type FeatureLoyaltyClaimPointsContentQuery = { ClaimPointsUI: { _id: string, claimOnHistory: { linkText: { locale: unknown } | null } | null } | null };

/**
 * Keeps the outer paymentMethodDeletionModalText key, since the fragment is declared on the parent
 * FeatureScanAndPay and not on the modal object itself.
 */
export type PaymentMethodDeletionModalTextFragment = { paymentMethodDeletionModalText: { paymentMethodDeletionModalTextHeader: { locale: string | null } | null, paymentMethodDeletionModalTextBody: { locale: unknown } | null } | null };

export type GetFeatureScanAndPayQueryVariables = Exact<{
  featureScanAndPayId: string | number;
}>;


/**
 * Fragment fields are written out inline, so a caller reads paymentMethodDeletionModalText
 * directly from FeatureScanAndPay. Of the localised values, the two headers are string or null,
 * while the three state texts and the modal body are unknown and need narrowing.
 */
export type GetFeatureScanAndPayQuery = { FeatureScanAndPay: { _id: string, header: { locale: string | null } | null, activeStateText: { locale: unknown } | null, inactiveStateText: { locale: unknown } | null, addNewPaymentMethodStateText: { locale: unknown } | null, paymentMethodDeletionModalText: { paymentMethodDeletionModalTextHeader: { locale: string | null } | null, paymentMethodDeletionModalTextBody: { locale: unknown } | null } | null } | null };

/**
 * The text carries the ImageFragment definition along with its own, because a GraphQL document
 * must define the fragments it spreads. Joining this text unchanged with another that also carries
 * ImageFragment would define that name twice, which GraphQL validation rejects.
 */
export const ClaimPointsScreenContentFragmentDoc = lazyDocument<ClaimPointsScreenContentFragment, unknown>("fragment ClaimPointsScreenContentFragment on ClaimPointsScreenContent{rewardsIcon{locale:en{...ImageFragment}}secondImage{locale:en{...ImageFragment}}screenTitle{locale:en}instructionsTextBlock{localeRaw:enRaw}topButtonTitle{locale:en}topButtonUrl{locale:en}bottomButtonTitle{locale:en}bottomButtonUrl{locale:en}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
/**
 * Link fields are requested under a condition on LinkWidget, so they are filled when the linked
 * object has that type.
 */
export const ClaimPointsQrCodeContentFragmentDoc = lazyDocument<ClaimPointsQrCodeContentFragment, unknown>("fragment ClaimPointsQrCodeContentFragment on ClaimQrCode{title{locale:en}body{localeRaw:enRaw}link{...on LinkWidget{...LinkWidgetFragment}}}fragment LinkWidgetFragment on LinkWidget{_key _type text{locale:en}link{locale:en}}");
export const ClaimPointsFailedSubmissionContentFragmentDoc = lazyDocument<ClaimPointsFailedSubmissionContentFragment, unknown>("fragment ClaimPointsFailedSubmissionContentFragment on ClaimPointsFailedSubmissionContent{screenTitle{locale:en}failureTextBlock{localeRaw:enRaw}buttonTitle{locale:en}buttonUrl{locale:en}}");
export const LinkPhysicalCardSectionFragmentDoc = lazyDocument<LinkPhysicalCardSectionFragment, unknown>("fragment LinkPhysicalCardSectionFragment on LinkCardSection{title{locale:en}subtitle{locale:en}image{locale:en{...ImageFragment}}imageDescription{locale:en}ctaButtonLabel{locale:en}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
export const LinkCardActivationSuccessModalFragmentDoc = lazyDocument<LinkCardActivationSuccessModalFragment, unknown>("fragment LinkCardActivationSuccessModalFragment on LinkCardActivationSuccessModal{title{locale:en}description{locale:en}image{locale:en{...ImageFragment}}imageDescription{locale:en}ctaButtonLabel{locale:en}closeButtonLabel{locale:en}downloadAppButtonLabel{locale:en}downloadAppUrl{locale:en}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
export const LinkCardErrorModalFragmentDoc = lazyDocument<LinkCardErrorModalFragment, unknown>("fragment LinkCardErrorModalFragment on LinkCardErrorModal{title{locale:en}subtitle{locale:en}ctaButtonLabel{locale:en}closeButtonLabel{locale:en}}");
export const LinkCardDefaultModalFragmentDoc = lazyDocument<LinkCardDefaultModalFragment, unknown>("fragment LinkCardDefaultModalFragment on LinkCardDefaultModal{title{locale:en}content{locale:en}ctaButtonLabel{locale:en}closeButtonLabel{locale:en}}");
/**
 * The body aliases enRaw to locale, whereas the claim screen fragment aliases it to localeRaw;
 * renaming an alias changes the key callers read. For example, an en header of "Remove card"
 * arrives as paymentMethodDeletionModalTextHeader.locale equal to "Remove card".
 */
export const PaymentMethodDeletionModalTextFragmentDoc = lazyDocument<PaymentMethodDeletionModalTextFragment, unknown>("fragment PaymentMethodDeletionModalTextFragment on FeatureScanAndPay{paymentMethodDeletionModalText{paymentMethodDeletionModalTextHeader{locale:en}paymentMethodDeletionModalTextBody{locale:enRaw}}}");
/**
 * The caller's featureClaimPointsUIId becomes the id argument: passing "abc" asks for
 * ClaimPointsUI with id "abc". The variable name in the text must match the key in the variables
 * type.
 */
export const FeatureLoyaltyClaimPointsContentDocument = lazyDocument<FeatureLoyaltyClaimPointsContentQuery, FeatureLoyaltyClaimPointsContentQueryVariables>("query FeatureLoyaltyClaimPointsContent($featureClaimPointsUIId:ID!){ClaimPointsUI(id:$featureClaimPointsUIId){_id claimOnHistory{linkText{locale:enRaw}}}}");
/**
 * Spreads the modal fragment directly under FeatureScanAndPay, the type it is declared on. Its
 * definition is repeated after the query, so an edit to the fragment has to be made here as well
 * as in its own constant.
 */
export const GetFeatureScanAndPayDocument = lazyDocument<GetFeatureScanAndPayQuery, GetFeatureScanAndPayQueryVariables>("query GetFeatureScanAndPay($featureScanAndPayId:ID!){FeatureScanAndPay(id:$featureScanAndPayId){_id header{locale:en}activeStateText{locale:enRaw}inactiveStateText{locale:enRaw}addNewPaymentMethodStateText{locale:enRaw}...PaymentMethodDeletionModalTextFragment}}fragment PaymentMethodDeletionModalTextFragment on FeatureScanAndPay{paymentMethodDeletionModalText{paymentMethodDeletionModalTextHeader{locale:en}paymentMethodDeletionModalTextBody{locale:enRaw}}}");
