import { PROD_SUPPORTED_LANGUAGES } from '@/core/locale/localeTables';
import type { StaticPageRoute } from '@/core/navigation/localeRoutes';

export type PageRoute = StaticPageRoute & { _id: string };

/** A record of the kind that `_type` names, with that kind's fields. */
export interface PageWidget {
  _key?: string | null;
  _type?: string | null;
  anchorName?: { locale?: string | null } | null;
  widgets?: readonly PageWidget[] | null;
}

export interface StaticPageRecord {
  _id: string;
  title?: string | null;
  authRequired?: boolean | null;
  widgets?: readonly PageWidget[] | null;
}

export const WidgetType = {
  WEB_VIEW: 'webView',
  REWARDS_CAROUSEL: 'rewardsCarouselWidget',
  HEADER: 'headerWidget',
  ANCHOR: 'anchorWidget',
  ANCHOR_LINKS: 'anchorLinksWidget',
  LOCALE_BLOCK_TEXT: 'localeBlockTextWidget',
  IMAGE: 'imageWidget',
  CALL_TO_ACTION: 'callToActionWidget',
  ACCORDION: 'accordionWidget',
  PREVIEW: 'previewWidget',
  NUTRITION_EXPLORER: 'nutritionExplorerWidget',
  VIDEO: 'videoWidget',
  YOUTUBE: 'youtubeWidget',
  WEB_VIEW_WIDGET: 'webViewWidget',
  MULTI_WIDGET: 'multiWidget',
} as const;

/** The pages that a link may open before the content system has listed its own. */
export const staticPageRouteList = [
  '/delivery-terms',
  '/offer-terms',
  '/terms-of-service',
  '/privacy-policy',
  '/politique-de-confidentialite',
  '/trademarks',
  '/kelms-rewards-faq',
  '/kelm-card',
  '/terms-of-use',
  '/conditions-dutilisation',
  '/kelmsrewards',
  '/terms-conditions-rewards',
  '/mobile-app-faq',
  '/contact-us',
];

/** The word game links to its terms by their web address, so these paths open a static page too. */
const wordGameTerms = ['/kelms-word-challenge', '/defi-de-mots-croises-de-kelm-dallowby'];

export const isLinkToStaticPage = (path: string) => [...staticPageRouteList, ...wordGameTerms].includes(path);

export const toSlug = (path: string) => path.replace(/^\//, '').replace(/\/$/, '');

const languages = new Set(Object.values(PROD_SUPPORTED_LANGUAGES).flat());

/** By its path in any language. Of several, the last counts. */
export const findPageRoute = (routes: readonly PageRoute[], slug: string) =>
  routes.findLast(
    ({ path, localePath }) =>
      path?.current === slug ||
      [...languages].some((language) => language && localePath?.[language]?.current === slug),
  );

/** Replaces each group by its widgets. */
export const flattenWidgets = (widgets?: readonly PageWidget[] | null): PageWidget[] =>
  (widgets ?? []).flatMap((widget) =>
    widget._type === WidgetType.MULTI_WIDGET ? flattenWidgets(widget.widgets) : widget,
  );

/** Can safely be applied to a name that is formatted already. */
export const formatLocaleAnchorName = (name: string) => name.trim().toLowerCase().replace(/\s+/g, '-');
