import { PROD_DEFAULT_LANGUAGE } from '../locale/localeTables';
import { localizedPages } from './routes';

type Page = keyof typeof localizedPages;
type Paths = Partial<Record<string, string>>;

const pagePaths = (language: 'en' | 'fr' | 'de') =>
  Object.fromEntries(
    Object.entries(localizedPages).map(([page, paths]) => [page, paths[language]]),
  ) as Record<Page, string>;

/** The web paths of each language, by page. */
export const localeRoutes = { en: pagePaths('en'), fr: pagePaths('fr'), de: pagePaths('de') };

const pathsIn = (language?: string): Paths | undefined =>
  language && Object.hasOwn(localeRoutes, language)
    ? localeRoutes[language as keyof typeof localeRoutes]
    : undefined;

export const getAllLocalizedVersionsOfRoute = (page: string): string[] =>
  Object.keys(localeRoutes).flatMap((language) => pathsIn(language)?.[page] ?? []);

/** Reads the path in the region's main language and gives the same page's path in another, or null. */
export function getInCodeLocalizedRouteForPath(path: string, language: string, region: string) {
  const reference = pathsIn(PROD_DEFAULT_LANGUAGE[region]);
  const page = reference && Object.keys(reference).find((key) => reference[key] === path);
  return page ? (pathsIn(language)?.[page] ?? path) : null;
}

/** A page of the content system, with its path and the one in each language. */
export interface StaticPageRoute {
  path?: { current?: string | null } | null;
  localePath?: Partial<Record<string, { current?: string | null } | null>> | null;
}

/** The path of a page of the content system in another language, or null. */
export function getStaticPagesLocalizedRouteForPath(
  path: string,
  pages: readonly StaticPageRoute[] | null | undefined,
  language: string,
) {
  const page = Array.isArray(pages) ? pages.findLast((candidate) => candidate.path?.current === path) : null;
  return page ? `/${page.localePath?.[language]?.current ?? path}` : null;
}
