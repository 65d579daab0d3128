/*
 * Supplies shared selections and shapes for images, colours and video files. Small fragments are
 * built into larger ones: ImagesFragment applies ImageFragment to both the app and kiosk variants,
 * and LocaleVideoFileFragment wraps VideoFileFragment in the en locale. Each text includes the
 * definitions it spreads, so it is complete by itself, while the types write nested fields out in
 * full and do not refer to one another.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * hotspot and crop are independent of the asset and of each other: either may be null, and a
 * non-null one may still hold null numbers, so arithmetic on them needs a check per value.
 */
export type ImageFragment = { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null };

/**
 * Reduces an image to its asset _id, leaving out hotspot, crop and metadata, so it cannot stand in
 * for ImageFragment.
 */
export type MenuImageFragment = { asset: { _id: string } | null };

export type RefFragment = { asset: { _id: string } | null };

export type ImagesFragment = { imageDescription: string | null, app: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null, kiosk: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null };

/**
 * app and kiosk may be null independently, and the description is one plain string beside them,
 * not a locale object.
 */
export type MenuImagesFragment = { imageDescription: string | null, app: { asset: { _id: string } | null } | null, kiosk: { asset: { _id: string } | null } | null };

/**
 * Describes the asset record itself, so _id sits at the top level and not under asset as in
 * ImageFragment.
 */
export type ImageAssetFragment = { _id: string, label: string | null, title: string | null, url: string | null, source: { id: string | null, url: string | null } | null, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null };

/**
 * The hsl, hsv and rgb groups are nullable, and so are the channels inside them, so a present rgb
 * does not guarantee usable numbers.
 */
export type ColorFragment = { alpha: number | null, hex: string | null, hsl: { h: number | null, s: number | null, l: number | null, a: number | null } | null, hsv: { h: number | null, s: number | null, v: number | null, a: number | null } | null, rgb: { r: number | null, g: number | null, b: number | null, a: number | null } | null };

export type VideoFileFragment = { asset: { assetId: string | null, path: string | null, url: string | null } | null };

export type LocaleVideoFileFragment = { locale: { asset: { assetId: string | null, path: string | null, url: string | null } | null } | null };

/**
 * The fragment is named ref in the text although the TypeScript names say RefFragment, so a query
 * has to spread it as ...ref.
 */
export const RefFragmentDoc = lazyDocument<RefFragment, unknown>("fragment ref on Image{asset{_id}}");
export const ImageFragmentDoc = lazyDocument<ImageFragment, unknown>("fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
export const ImagesFragmentDoc = lazyDocument<ImagesFragment, unknown>("fragment ImagesFragment on Images{app{...ImageFragment}kiosk{...ImageFragment}imageDescription}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
export const MenuImageFragmentDoc = lazyDocument<MenuImageFragment, unknown>("fragment MenuImageFragment on Image{asset{_id}}");
export const MenuImagesFragmentDoc = lazyDocument<MenuImagesFragment, unknown>("fragment MenuImagesFragment on Images{app{...MenuImageFragment}kiosk{...MenuImageFragment}imageDescription}fragment MenuImageFragment on Image{asset{_id}}");
export const ImageAssetFragmentDoc = lazyDocument<ImageAssetFragment, unknown>("fragment ImageAssetFragment on SanityImageAsset{_id label title url source{id url}metadata{lqip palette{dominant{background foreground}}}}");
export const ColorFragmentDoc = lazyDocument<ColorFragment, unknown>("fragment ColorFragment on Color{alpha hex hsl{h s l a}hsv{h s v a}rgb{r g b a}}");
export const VideoFileFragmentDoc = lazyDocument<VideoFileFragment, unknown>("fragment VideoFileFragment on File{asset{assetId path url}}");
/**
 * The alias turns en into locale, so a video URL is read as locale.asset.url, with null possible
 * at locale, asset and url.
 */
export const LocaleVideoFileFragmentDoc = lazyDocument<LocaleVideoFileFragment, unknown>("fragment LocaleVideoFileFragment on LocaleFile{locale:en{...VideoFileFragment}}fragment VideoFileFragment on File{asset{assetId path url}}");
