/*
 * Pairs GraphQL operation texts with the TypeScript shapes of their variables and results. Each
 * exported document passes its text to lazyDocument, with the result and variables types as type
 * arguments, and the hooks module builds on those exports. The compiler can't compare the text
 * with the types, so a field added to one must be added to the other as well. Text fields are
 * selected through GraphQL aliases such as locale:en, which is why results carry a locale key
 * instead of a language code.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * The index signature of never leaves no key that could hold a value, so an empty object is what
 * type-checks here. That matches a query text that declares no variables.
 */
export type AllFeatureIdsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Holds one list per content type, with nothing but ids in it. Neither the lists nor their entries
 * are nullable, so a type without entries shows up as an empty array and callers can map over it
 * without a null check.
 */
export type AllFeatureIdsQuery = { allFeatureAccounts: Array<{ _id: string }>, allFeatureAccountDeletePages: Array<{ _id: string }>, allFeatureAccountForms: Array<{ _id: string }>, allFeatureAccountRequestInfoPages: Array<{ _id: string }>, allFeatureDisclaimers: Array<{ _id: string }>, allFeatureGeolocationMapMarkers: Array<{ _id: string }>, allFeatureGeolocationModals: Array<{ _id: string }>, allFeatureGifts: Array<{ _id: string }>, allLoyaltyUis: Array<{ _id: string }>, allLinkPhysicalCardUis: Array<{ _id: string }>, allClaimPointsUis: Array<{ _id: string }>, allFeatureLayouts: Array<{ _id: string }>, allFeatureMenus: Array<{ _id: string }>, allFeatureNavigations: Array<{ _id: string }>, allFeatureNutritions: Array<{ _id: string }>, allFeatureOffers: Array<{ _id: string }>, allSupportData: Array<{ _id: string }>, allFeatureStaticMenus: Array<{ _id: string }>, allRewardLists: Array<{ _id: string }>, allFeatureBeeperModals: Array<{ _id: string }>, allFeatureDonations: Array<{ _id: string }>, allFeatureFoodwares: Array<{ _id: string }> };

/**
 * Both graphics carry only the asset id, without the hotspot, crop or palette data that other
 * images in these results have. Each level can be null, so a reader needs optional chaining down
 * to asset, but once asset exists its _id is certain.
 */
export type LoadingGraphicsFragment = { cartInitialLoader: { desktopGraphic: { asset: { _id: string } | null } | null, mobileGraphic: { asset: { _id: string } | null } | null, title: { locale: string | null } | null, text: { locale: string | null } | null } | null };

export type FeatureLayoutQueryVariables = Exact<{
  /**
   * Required, matching ID! in the query text. GraphQL accepts a string or an integer as ID input,
   * hence the union, while the _id that comes back is typed as a string.
   */
  featureLayoutId: string | number;
}>;


/**
 * Null can occur at several depths: the entry, an image field, its locale value, then hotspot,
 * crop and asset separately. An image may therefore have an asset but no crop, and each hotspot or
 * crop number may itself be null. Code that computes with them must check the numbers too, not
 * just the object around them.
 */
export type FeatureLayoutQuery = { FeatureLayout: { _id: string, giftCardTextImage: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, giftCardImage: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, defaultHeroImage: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, appleWalletImage: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, googlePayImage: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, geolocationModalImage: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, loadingGraphics: { cartInitialLoader: { desktopGraphic: { asset: { _id: string } | null } | null, mobileGraphic: { asset: { _id: string } | null } | null, title: { locale: string | null } | null, text: { locale: string | null } | null } | null } | null } | null };

export type FeatureDisclaimersQueryVariables = Exact<{
  featureDisclaimersId: string | number;
}>;


/**
 * Two kinds of text sit side by side. Fields with locale are plain nullable strings, while
 * calorie, superUpsell and communicationPreferencesBlock expose localeRaw as unknown, because the
 * query reads enRaw for them. A caller has to narrow or cast localeRaw before use and can't render
 * it as a string.
 */
export type FeatureDisclaimersQuery = { FeatureDisclaimers: { _id: string, calorie: { localeRaw: unknown } | null, superUpsell: { localeRaw: unknown } | null, itemAvailability: { locale: string | null } | null, images: { locale: string | null } | null, communicationPreferencesBlock: { localeRaw: unknown } | null, deliveryDisclaimer: { locale: string | null } | null, deliveryLogo: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, offers: { locale: string | null } | null } | null };

export type FeatureBeeperQueryVariables = Exact<{
  featureBeeperId: string | number;
}>;


/**
 * The root key is FeatureBeeperModal, although the query and its variable are named without
 * "Modal". No _id is selected, so the entry can't be identified from the result alone; the caller
 * has to keep the id it passed in.
 */
export type FeatureBeeperQuery = { FeatureBeeperModal: { beeperModalTitle: { locale: string | null } | null, beeperModalImage: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, beeperModalBody: { locale: string | null } | null, beeperButtonText: { locale: string | null } | null } | null };

export type FeatureGeolocationMapMarkersQueryVariables = Exact<{
  featureGeolocationMapMarkersId: string | number;
}>;


/**
 * The selection is narrow: the entry id and one localised image. driverIcon, its locale value and
 * the asset are each nullable, so an icon lookup needs a fallback at all three levels.
 */
export type FeatureGeolocationMapMarkersQuery = { FeatureGeolocationMapMarkers: { _id: string, driverIcon: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null } | null };

export type FeatureGeolocationModalQueryVariables = Exact<{
  featureGeolocationModalId: string | number;
}>;


/**
 * Contains just two nullable texts and no _id. A null root means no entry came back, which differs
 * from an entry whose header or body is null.
 */
export type FeatureGeolocationModalQuery = { FeatureGeolocationModal: { header: { locale: string | null } | null, body: { locale: string | null } | null } | null };

export type FeatureGiftQueryVariables = Exact<{
  featureGiftId: string | number;
}>;


/**
 * The gifts list may be null, but its entries may not. Inside an entry giftId and points are
 * nullable, so neither can serve as a key or a number without a check. Treating null points as 0
 * would make an unpriced gift look free.
 */
export type FeatureGiftQuery = { FeatureGift: { _id: string, gifts: Array<{ giftId: string | null, points: number | null, name: { locale: string | null } | null, image: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null }> | null, legalCopy: { locale: string | null } | null } | null };

export type SingleAppDataQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Stays an array even though the query limits it to one entry, so the id is at allAppData[0] and
 * is undefined at run time when the list is empty.
 */
export type SingleAppDataQuery = { allAppData: Array<{ _id: string }> };

/**
 * Only _id is guaranteed. formatter, path and fieldId can each be null independently, so code that
 * looks entries up by fieldId or path has to skip those where the value is missing.
 */
export type PlaceholderFieldFragment = { _id: string, formatter: string | null, path: string | null, fieldId: string | null };

export type PlaceholderFieldsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Repeats the fields of PlaceholderFieldFragment inline instead of referring to that type. The two
 * stay assignable to each other only while both list the same fields.
 */
export type PlaceholderFieldsQuery = { allPlaceholderFields: Array<{ _id: string, formatter: string | null, path: string | null, fieldId: string | null }> };

/**
 * The text also includes the ref fragment, since a GraphQL document must define every fragment it
 * spreads. The variables type is unknown because a fragment declares no variables of its own.
 */
export const LoadingGraphicsFragmentDoc = lazyDocument<LoadingGraphicsFragment, unknown>("fragment LoadingGraphicsFragment on LoadingGraphics{cartInitialLoader{desktopGraphic{...ref}mobileGraphic{...ref}title{locale:en}text{locale:en}}}fragment ref on Image{asset{_id}}");
export const PlaceholderFieldFragmentDoc = lazyDocument<PlaceholderFieldFragment, unknown>("fragment PlaceholderFieldFragment on PlaceholderField{_id formatter path fieldId}");
/**
 * Fetches ids for many content types in one request. No limit argument is passed, unlike in the
 * singleAppData query. A new content type needs a selection here and a matching list in
 * AllFeatureIdsQuery.
 */
export const AllFeatureIdsDocument = lazyDocument<AllFeatureIdsQuery, AllFeatureIdsQueryVariables>("query AllFeatureIds{allFeatureAccounts{_id}allFeatureAccountDeletePages{_id}allFeatureAccountForms{_id}allFeatureAccountRequestInfoPages{_id}allFeatureDisclaimers{_id}allFeatureGeolocationMapMarkers{_id}allFeatureGeolocationModals{_id}allFeatureGifts{_id}allLoyaltyUis{_id}allLinkPhysicalCardUis{_id}allClaimPointsUis{_id}allFeatureLayouts{_id}allFeatureMenus{_id}allFeatureNavigations{_id}allFeatureNutritions{_id}allFeatureOffers{_id}allSupportData{_id}allFeatureStaticMenus{_id}allRewardLists{_id}allFeatureBeeperModals{_id}allFeatureDonations{_id}allFeatureFoodwares{_id}}");
/**
 * Six image fields spread the same ImageFragment, which is defined once at the end of the text. In
 * locale:en the part before the colon is the response key and the part after it is the schema
 * field. Reading another language would therefore change only the right-hand side, and the result
 * type would keep its shape.
 */
export const FeatureLayoutDocument = lazyDocument<FeatureLayoutQuery, FeatureLayoutQueryVariables>("query FeatureLayout($featureLayoutId:ID!){FeatureLayout(id:$featureLayoutId){_id giftCardTextImage{locale:en{...ImageFragment}}giftCardImage{locale:en{...ImageFragment}}defaultHeroImage{locale:en{...ImageFragment}}appleWalletImage{locale:en{...ImageFragment}}googlePayImage{locale:en{...ImageFragment}}geolocationModalImage{locale:en{...ImageFragment}}loadingGraphics{...LoadingGraphicsFragment}}}fragment ref on Image{asset{_id}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}fragment LoadingGraphicsFragment on LoadingGraphics{cartInitialLoader{desktopGraphic{...ref}mobileGraphic{...ref}title{locale:en}text{locale:en}}}");
/**
 * Uses both alias forms: locale:en for plain text and localeRaw:enRaw for the fields typed as
 * unknown. The alias has to agree with the key in FeatureDisclaimersQuery, or the data arrives
 * under a name the type doesn't have.
 */
export const FeatureDisclaimersDocument = lazyDocument<FeatureDisclaimersQuery, FeatureDisclaimersQueryVariables>("query FeatureDisclaimers($featureDisclaimersId:ID!){FeatureDisclaimers(id:$featureDisclaimersId){_id calorie{localeRaw:enRaw}superUpsell{localeRaw:enRaw}itemAvailability{locale:en}images{locale:en}communicationPreferencesBlock{localeRaw:enRaw}deliveryDisclaimer{locale:en}deliveryLogo{locale:en{...ImageFragment}}offers{locale:en}}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
/**
 * The operation name inside the text starts with a lower-case letter, unlike the exported
 * constant. Anything that matches on operation name, such as a log filter or a request mock, has
 * to use featureBeeper.
 */
export const FeatureBeeperDocument = lazyDocument<FeatureBeeperQuery, FeatureBeeperQueryVariables>("query featureBeeper($featureBeeperId:ID!){FeatureBeeperModal(id:$featureBeeperId){beeperModalTitle{locale:en}beeperModalImage{locale:en{...ImageFragment}}beeperModalBody{locale:en}beeperButtonText{locale:en}}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
export const FeatureGeolocationMapMarkersDocument = lazyDocument<FeatureGeolocationMapMarkersQuery, FeatureGeolocationMapMarkersQueryVariables>("query featureGeolocationMapMarkers($featureGeolocationMapMarkersId:ID!){FeatureGeolocationMapMarkers(id:$featureGeolocationMapMarkersId){_id driverIcon{locale:en{...ImageFragment}}}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
export const FeatureGeolocationModalDocument = lazyDocument<FeatureGeolocationModalQuery, FeatureGeolocationModalQueryVariables>("query featureGeolocationModal($featureGeolocationModalId:ID!){FeatureGeolocationModal(id:$featureGeolocationModalId){header{locale:en}body{locale:en}}}");
/**
 * ImageFragment is applied to the image of each gift, so crop, hotspot and palette data repeat per
 * list entry. legalCopy sits beside the list and belongs to the whole entry, not to a single gift.
 */
export const FeatureGiftDocument = lazyDocument<FeatureGiftQuery, FeatureGiftQueryVariables>("query FeatureGift($featureGiftId:ID!){FeatureGift(id:$featureGiftId){_id gifts{giftId points name{locale:en}image{locale:en{...ImageFragment}}}legalCopy{locale:en}}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
/**
 * limit:1 caps the list at one entry. No sort or filter is given, so the text itself doesn't say
 * which entry is returned when several exist.
 */
export const SingleAppDataDocument = lazyDocument<SingleAppDataQuery, SingleAppDataQueryVariables>("query singleAppData{allAppData(limit:1){_id}}");
/**
 * Requests the list without a limit argument and takes its fields from PlaceholderFieldFragment,
 * whose definition is copied into this text. A field change must be made here and in
 * PlaceholderFieldFragmentDoc, because the two strings are independent.
 */
export const PlaceholderFieldsDocument = lazyDocument<PlaceholderFieldsQuery, PlaceholderFieldsQueryVariables>("query PlaceholderFields{allPlaceholderFields{...PlaceholderFieldFragment}}fragment PlaceholderFieldFragment on PlaceholderField{_id formatter path fieldId}");
