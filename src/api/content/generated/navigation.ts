/*
 * Declares the shapes and GraphQL texts for navigation links, nested page sections, the mobile
 * header button and the footer query. Link data includes feature-flag strings, but nothing here
 * evaluates them; that is left to the code that reads the result. The footer query reuses the
 * section selection, with its fields written out again in both type and text, so a change to
 * NavigationSectionFragment has to be repeated there. Localised values come from en and appear
 * under locale.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Carries a main navLink and a nullable alternate with its own enabled value, flag string and
 * navLink. Both links have the same shape, so one can replace the other without conversion.
 */
export type NavigationLinkFragment = { _key: string | null, hideLinkBasedOnLdFlag: { launchDarklyFlag: string | null } | null, navLink: { _key: string | null, _type: string | null, text: { locale: string | null } | null, link: { locale: string | null } | null } | null, launchDarklyAlternateNavigationLink: { enabled: boolean | null, launchDarklyFlagDependency: { launchDarklyFlag: string | null } | null, navLink: { _key: string | null, _type: string | null, text: { locale: string | null } | null, link: { locale: string | null } | null } | null } | null };

/**
 * The list itself may be null, but its entries are typed as non-null; the fields inside an entry
 * still need their own checks.
 */
export type NavigationLinksFragment = { navigationLinks: Array<{ _key: string | null, hideLinkBasedOnLdFlag: { launchDarklyFlag: string | null } | null, navLink: { _key: string | null, _type: string | null, text: { locale: string | null } | null, link: { locale: string | null } | null } | null, launchDarklyAlternateNavigationLink: { enabled: boolean | null, launchDarklyFlagDependency: { launchDarklyFlag: string | null } | null, navLink: { _key: string | null, _type: string | null, text: { locale: string | null } | null, link: { locale: string | null } | null } | null } | null }> | null };

/**
 * A page entry is either a section or a static page, and no type name is selected to tell them
 * apart, so callers look at the keys: pages marks a section, path a static page. Test for the key
 * and not its value, since both may be null. Nesting stops at two levels: a section inside a
 * nested section matches no selection and arrives as an empty object, shown as Record<PropertyKey,
 * never>. Three sections inside one another thus yield name and pages, name and pages, then {}.
 */
export type NavigationSectionFragment = { name: { locale: string | null } | null, pages: Array<
    | { name: { locale: string | null } | null, pages: Array<
        | { title: string | null, localeTitle: { locale: string | null } | null, path: { current: string | null } | null, localePath: { locale: { current: string | null } | null } | null, redirectUrl: { locale: string | null } | null }
        | Record<PropertyKey, never>
      > | null }
    | { title: string | null, localeTitle: { locale: string | null } | null, path: { current: string | null } | null, localePath: { locale: { current: string | null } | null } | null, redirectUrl: { locale: string | null } | null }
  > | null };

/**
 * icon and iconActive are separate images that may be null independently, and link is just a
 * localised string, without the _key, _type and text found in navLink.
 */
export type NavigationButtonFragment = { navigationMobileHeaderButton: { _key: string | null, icon: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, iconActive: { locale: { hotspot: { x: number | null, y: number | null, height: number | null, width: number | null } | null, crop: { top: number | null, bottom: number | null, left: number | null, right: number | null } | null, asset: { _id: string, metadata: { lqip: string | null, palette: { dominant: { background: string | null, foreground: string | null } | null } | null } | null } | null } | null } | null, link: { locale: string | null } | null } | null };

export type FeatureFooterQueryVariables = Exact<{
  featureFooterId: string | number;
}>;


/**
 * Null is possible at FeatureFooter, at sections and at pages on either depth, so a caller has to
 * guard each list before iterating.
 */
export type FeatureFooterQuery = { FeatureFooter: { _id: string, sections: Array<{ name: { locale: string | null } | null, pages: Array<
        | { name: { locale: string | null } | null, pages: Array<
            | { title: string | null, localeTitle: { locale: string | null } | null, path: { current: string | null } | null, localePath: { locale: { current: string | null } | null } | null, redirectUrl: { locale: string | null } | null }
            | Record<PropertyKey, never>
          > | null }
        | { title: string | null, localeTitle: { locale: string | null } | null, path: { current: string | null } | null, localePath: { locale: { current: string | null } | null } | null, redirectUrl: { locale: string | null } | null }
      > | null }> | null, socialIcons: { _type: string | null, instagramUrl: { locale: string | null } | null, facebookUrl: { locale: string | null } | null, youtubeUrl: { locale: string | null } | null, twitterUrl: { locale: string | null } | null, tiktokUrl: { locale: string | null } | null } | null } | null };

export const NavigationLinkFragmentDoc = lazyDocument<NavigationLinkFragment, unknown>("fragment NavigationLinkFragment on NavigationDesktopLink{_key hideLinkBasedOnLdFlag{launchDarklyFlag}navLink{...on LinkWidget{...LinkWidgetFragment}}launchDarklyAlternateNavigationLink{enabled launchDarklyFlagDependency{launchDarklyFlag}navLink{...on LinkWidget{...LinkWidgetFragment}}}}fragment LinkWidgetFragment on LinkWidget{_key _type text{locale:en}link{locale:en}}");
/**
 * LinkWidgetFragment is included although the links fragment does not spread it directly:
 * NavigationLinkFragment does, and GraphQL needs indirect spreads defined too. The order of the
 * definitions does not matter.
 */
export const NavigationLinksFragmentDoc = lazyDocument<NavigationLinksFragment, unknown>("fragment NavigationLinksFragment on NavigationDesktop{navigationLinks{...NavigationLinkFragment}}fragment LinkWidgetFragment on LinkWidget{_key _type text{locale:en}link{locale:en}}fragment NavigationLinkFragment on NavigationDesktopLink{_key hideLinkBasedOnLdFlag{launchDarklyFlag}navLink{...on LinkWidget{...LinkWidgetFragment}}launchDarklyAlternateNavigationLink{enabled launchDarklyFlagDependency{launchDarklyFlag}navLink{...on LinkWidget{...LinkWidgetFragment}}}}");
/**
 * The inner section repeats its fields instead of spreading this fragment again, because GraphQL
 * forbids a fragment that spreads itself. Another level would need a further block on
 * NavigationSection inside the inner pages, and a matching change to the type.
 */
export const NavigationSectionFragmentDoc = lazyDocument<NavigationSectionFragment, unknown>("fragment NavigationSectionFragment on NavigationSection{name{locale:en}pages{...on StaticPage{title localeTitle{locale:en}path{current}localePath{locale:en{current}}redirectUrl{locale:en}}...on NavigationSection{name{locale:en}pages{...on StaticPage{title localeTitle{locale:en}path{current}localePath{locale:en{current}}redirectUrl{locale:en}}}}}}");
export const NavigationButtonFragmentDoc = lazyDocument<NavigationButtonFragment, unknown>("fragment NavigationButtonFragment on FeatureNavigation{navigationMobileHeaderButton{_key icon{locale:en{...ImageFragment}}iconActive{locale:en{...ImageFragment}}link{locale:en}}}fragment ImageFragment on Image{hotspot{x y height width}crop{top bottom left right}asset{metadata{lqip palette{dominant{background foreground}}}_id}}");
/**
 * featureFooterId becomes the id argument of FeatureFooter. SocialIconsWidgetFragment is defined
 * inside this text, so its five URL fields are changed here together with socialIcons in the
 * result type.
 */
export const FeatureFooterDocument = lazyDocument<FeatureFooterQuery, FeatureFooterQueryVariables>("query FeatureFooter($featureFooterId:ID!){FeatureFooter(id:$featureFooterId){_id sections{...NavigationSectionFragment}socialIcons{...SocialIconsWidgetFragment}}}fragment NavigationSectionFragment on NavigationSection{name{locale:en}pages{...on StaticPage{title localeTitle{locale:en}path{current}localePath{locale:en{current}}redirectUrl{locale:en}}...on NavigationSection{name{locale:en}pages{...on StaticPage{title localeTitle{locale:en}path{current}localePath{locale:en{current}}redirectUrl{locale:en}}}}}}fragment SocialIconsWidgetFragment on SocialIconsWidget{_type instagramUrl{locale:en}facebookUrl{locale:en}youtubeUrl{locale:en}twitterUrl{locale:en}tiktokUrl{locale:en}}");
