/*
 * Defines the GraphQL fragments of the content widgets, each as a document paired with the type of
 * what it selects. None of them is an operation, so a query has to spread them or a cache read has
 * to name them. Each text also carries the fragments it spreads and so is complete by itself. The
 * types write those nested fields out again, so a change to a shared fragment has to be repeated
 * in each text and type that includes it.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * `_key` can tell the entries of the link lists below apart, but it may be null, so a reader that
 * uses it as an identity needs a fallback. The link is localised like the text and can lead
 * elsewhere in another language.
 */
export type LinkWidgetFragment = { _key: string | null, _type: string | null, text: { locale: string | null } | null, link: { locale: string | null } | null };

/**
 * The language chooses the whole image, so asset, crop and hotspot may differ between languages.
 * Each of them can be null on its own: an asset may come without a crop. Sanity gives crop and
 * hotspot as fractions of the image, so a `left` of 0.1 cuts 100 pixels from a width of 1000.
 */
export type ImageWidgetFragment = { _type: string | null, image: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, imageDescription: { locale: string | null } | null };

/**
 * An absent address shows either as a null object or as `{ locale: null }`, so both levels need a
 * check before an icon is linked.
 */
export type SocialIconsWidgetFragment = { _type: string | null, instagramUrl: { locale: string | null } | null, facebookUrl: { locale: string | null } | null, youtubeUrl: { locale: string | null } | null, twitterUrl: { locale: string | null } | null, tiktokUrl: { locale: string | null } | null };

/**
 * Once checked for null, `socialIconsWidget` has exactly the shape of SocialIconsWidgetFragment,
 * so code for the bare icons can take it unchanged.
 */
export type SocialIconsWithHeaderWidgetFragment = { _type: string | null, header: { locale: string | null } | null, socialIconsWidget: { _type: string | null, instagramUrl: { locale: string | null } | null, facebookUrl: { locale: string | null } | null, youtubeUrl: { locale: string | null } | null, twitterUrl: { locale: string | null } | null, tiktokUrl: { locale: string | null } | null } | null };

export type TextWidgetFragment = { _type: string | null, text: { locale: string | null } | null };

/**
 * `linkWidgets` may be null as well as empty, and the two need separate handling. Its entries have
 * the shape of LinkWidgetFragment.
 */
export type VerticalLinkListWithHeaderWidgetFragment = { _type: string | null, header: { locale: string | null } | null, linkWidgets: Array<{ _key: string | null, _type: string | null, text: { locale: string | null } | null, link: { locale: string | null } | null }> | null };

/**
 * The list with a header fits this type as well, since TypeScript compares shapes. `_type` tells
 * the two apart at run time, but as it is typed as a plain string, testing it does not narrow a
 * union.
 */
export type VerticalLinkListWidgetFragment = { _type: string | null, linkWidgets: Array<{ _key: string | null, _type: string | null, text: { locale: string | null } | null, link: { locale: string | null } | null }> | null };

/**
 * Selects the icons alone; nothing about the wordmark itself comes with this data.
 */
export type WordmarkAndSocialIconsFragment = { _type: string | null, socialIconsWidget: { _type: string | null, instagramUrl: { locale: string | null } | null, facebookUrl: { locale: string | null } | null, youtubeUrl: { locale: string | null } | null, twitterUrl: { locale: string | null } | null, tiktokUrl: { locale: string | null } | null } | null };

/**
 * Has an `_id` but no `_type`, so code that picks a component by `_type` has to recognise this one
 * in another way. Its values are not localised.
 */
export type GoogleAdSlotFragment = { _id: string, adUnitId: string | null, adSlotSize: string | null };

/**
 * The image has the same shape as in ImageWidgetFragment but comes without a description. Title
 * and body are plain localised strings, not raw content.
 */
export type TabDetailContentFragment = { title: { locale: string | null } | null, body: { locale: string | null } | null, image: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null };

/**
 * The variables are typed as unknown because a fragment declares none. This text holds two
 * fragments, and Apollo needs a `fragmentName` to read or write the cache with such a document, as
 * it cannot choose between them.
 */
export const ImageWidgetFragmentDoc = lazyDocument<ImageWidgetFragment, unknown>("fragment ImageWidgetFragment on ImageWidget{_type image{locale:en{...ImageFragment}}imageDescription{locale:en}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
export const SocialIconsWidgetFragmentDoc = lazyDocument<SocialIconsWidgetFragment, unknown>("fragment SocialIconsWidgetFragment on SocialIconsWidget{_type instagramUrl{locale:en}facebookUrl{locale:en}youtubeUrl{locale:en}twitterUrl{locale:en}tiktokUrl{locale:en}}");
export const SocialIconsWithHeaderWidgetFragmentDoc = lazyDocument<SocialIconsWithHeaderWidgetFragment, unknown>("fragment SocialIconsWithHeaderWidgetFragment on SocialIconsWithHeaderWidget{_type header{locale:en}socialIconsWidget{...SocialIconsWidgetFragment}}fragment SocialIconsWidgetFragment on SocialIconsWidget{_type instagramUrl{locale:en}facebookUrl{locale:en}youtubeUrl{locale:en}twitterUrl{locale:en}tiktokUrl{locale:en}}");
export const TextWidgetFragmentDoc = lazyDocument<TextWidgetFragment, unknown>("fragment TextWidgetFragment on TextWidget{_type text{locale:en}}");
/**
 * The same definition is repeated in the two link-list texts below, so the three have to stay
 * alike.
 */
export const LinkWidgetFragmentDoc = lazyDocument<LinkWidgetFragment, unknown>("fragment LinkWidgetFragment on LinkWidget{_key _type text{locale:en}link{locale:en}}");
export const VerticalLinkListWithHeaderWidgetFragmentDoc = lazyDocument<VerticalLinkListWithHeaderWidgetFragment, unknown>("fragment VerticalLinkListWithHeaderWidgetFragment on VerticalLinkListWithHeaderWidget{_type header{locale:en}linkWidgets{...LinkWidgetFragment}}fragment LinkWidgetFragment on LinkWidget{_key _type text{locale:en}link{locale:en}}");
export const VerticalLinkListWidgetFragmentDoc = lazyDocument<VerticalLinkListWidgetFragment, unknown>("fragment VerticalLinkListWidgetFragment on VerticalLinkListWidget{_type linkWidgets{...LinkWidgetFragment}}fragment LinkWidgetFragment on LinkWidget{_key _type text{locale:en}link{locale:en}}");
export const WordmarkAndSocialIconsFragmentDoc = lazyDocument<WordmarkAndSocialIconsFragment, unknown>("fragment WordmarkAndSocialIconsFragment on WordmarkAndSocialIcons{_type socialIconsWidget{...SocialIconsWidgetFragment}}fragment SocialIconsWidgetFragment on SocialIconsWidget{_type instagramUrl{locale:en}facebookUrl{locale:en}youtubeUrl{locale:en}twitterUrl{locale:en}tiktokUrl{locale:en}}");
export const GoogleAdSlotFragmentDoc = lazyDocument<GoogleAdSlotFragment, unknown>("fragment GoogleAdSlotFragment on GoogleAdSlot{_id adUnitId adSlotSize}");
/**
 * Includes the same ImageFragment text as ImageWidgetFragmentDoc; an image field added to one is
 * not selected by the other.
 */
export const TabDetailContentFragmentDoc = lazyDocument<TabDetailContentFragment, unknown>("fragment TabDetailContentFragment on TabDetailContent{title{locale:en}body{locale:en}image{locale:en{...ImageFragment}}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
