/*
 * Checks that the paths found in the app and its seeded content open something. Documents and
 * marketing cards are fetched once from the miniature servers. Each case then gathers paths from
 * one source, and leadsSomewhere resolves them with the app's own route table, linking and page
 * search.
 */
import { startMiniatureServers } from '#tests/miniatureServers';
import { findPageRoute, type PageRoute, staticPageRouteList, toSlug } from '@/content/model/staticPages';
import { contentScreens } from '@/content/screenTable';
import en from '@/core/locale/messages/en/navigation.json';
import fr from '@/core/locale/messages/fr/navigation.json';
import { processRouteAndParams } from '@/core/navigation/routeAndParams';
import { ROUTES, routes } from '@/core/navigation/routes';
import { routesOf } from '@/core/navigation/screenTable';
import { isRecord } from '@/core/utils/general';
import { requestJson } from '@/platform/services/http';
import { screensByRoute } from '../navigation/screens';
import { linking } from './linking';

// The scheme comes from the build, which tests don't have.

type ContentDocument = PageRoute & { _type: string };

let documents: ContentDocument[];
let marketingCards: unknown;

beforeAll(async () => {
  const { content, services } = (await startMiniatureServers()).addresses;
  const answer = await requestJson<{ result: ContentDocument[] }>(`${content}/v1/data/query/kelm_ca?query=*`);
  documents = answer.result;
  marketingCards = await requestJson(`${services}/collect/marketing/content-cards`);
});

/**
 * Walks nested lists and records and keeps the strings that begin with a slash, whatever key they
 * stand under. Keys themselves aren't looked at, and other values give an empty list.
 */
function pathsIn(value: unknown): string[] {
  if (typeof value === 'string') return value.startsWith('/') ? [value] : [];
  return Array.isArray(value) || isRecord(value) ? Object.values(value).flatMap(pathsIn) : [];
}

const pageScreens: string[] = contentScreens.flatMap(routesOf);
const screens: string[] = [ROUTES.HOME, ...screensByRoute.keys()];

/**
 * A path below the menu that is no screen itself needs a document whose type and id make up its
 * last part. Any other path is settled by a screen of its own; if it has none, or only a content
 * screen, a seeded static page must match its slug.
 */
function leadsSomewhere(path: string) {
  const { pathname } = processRouteAndParams(path);
  if (pathname.startsWith(`${routes.menu}/`) && !screens.includes(pathname))
    return documents.some(({ _type, _id }) => pathname === `${routes.menu}/${_type}-${_id}`);

  const screen = screens.includes(pathname)
    ? pathname
    : linking.getStateFromPath(path, linking.config)?.routes.at(-1)?.name;
  if (screen && !pageScreens.includes(screen)) return true;
  const pages = documents.filter(({ _type }) => _type === 'staticPage');
  return findPageRoute(pages, toSlug(pathname)) !== undefined;
}

// No screen shows the link for claiming points.
const inTexts = [en, fr].flatMap(({ 'routes.claimPointsBase': _unused, ...texts }) => pathsIn(texts));
const withoutOwnPage: string[] = [ROUTES.STATIC, routes.notFound404];
// Navigators, and what stands in for another screen.
const namesOnly: string[] = [
  routes.drawer,
  routes.tabs,
  routes.menuEmpty,
  routes.offersList,
  ROUTES.SCAN,
  ROUTES.DISCOVER,
  ROUTES.CONFIRM_OTP,
  routes.modalStaticPage,
  routes.supportCategories,
];
// Callers outside know these paths. No screen has them yet.
const planned: string[] = [routes.deliveryStoreOpen, routes.rewardsOnboarding, routes.kelmsRewardsNew];
/**
 * Left out of the case for routes.ts alone. The known pages drop just withoutOwnPage, and a path
 * in the content is checked even if it is listed here.
 */
const withoutScreen = [...withoutOwnPage, ...namesOnly, ...planned];

// The rows hold functions because they are built while the file loads, before beforeAll has filled
// the documents and cards.
it.each([
  ['the seeded content', () => pathsIn([documents, marketingCards])],
  ['the texts', () => inTexts],
  ['routes.ts', () => pathsIn([routes, ROUTES]).filter((path) => !withoutScreen.includes(path))],
  [
    'the known pages',
    () => [...staticPageRouteList, ...pageScreens.filter((route) => !withoutOwnPage.includes(route))],
  ],
])('every path in %s leads to a screen or a seeded page', (_where, getPaths) => {
  // Without this, a source that yields no paths would pass, as filtering nothing also gives an
  // empty list.
  expect(getPaths().length).toBeGreaterThan(10);
  expect(getPaths().filter((path) => !leadsSomewhere(path))).toEqual([]);
});
