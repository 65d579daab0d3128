/*
 * Checks how a page's path is found in another language, for the paths in the code and for those
 * of the content system.
 */
import {
  getAllLocalizedVersionsOfRoute,
  getInCodeLocalizedRouteForPath,
  getStaticPagesLocalizedRouteForPath,
} from './localeRoutes';

// Italian has no table, so the path comes back as it was. The French path gives null because paths
// are read in the region's main language.
it.each([
  ['/signin', 'fr', '/connectez-vous'],
  ['/scan', 'de', '/scan/kelm-rewards'],
  ['/scan', 'it', '/scan'],
  ['/connectez-vous', 'en', null],
  ['/offers', 'fr', null],
])('gives the form of %s in %s', (path, language, localised) => {
  expect(getInCodeLocalizedRouteForPath(path, language, 'CA')).toBe(localised);
});

it('localises the pages of the content system, where the last match decides', () => {
  const pages = [
    { path: { current: 'about' }, localePath: { fr: { current: 'ancien' } } },
    { path: { current: 'about' }, localePath: { fr: { current: 'a-propos' } } },
  ];
  expect(getStaticPagesLocalizedRouteForPath('about', pages, 'fr')).toBe('/a-propos');
  expect(getStaticPagesLocalizedRouteForPath('about', pages, 'de')).toBe('/about');
  // Content paths are compared without a leading slash, so this one finds no page.
  expect(getStaticPagesLocalizedRouteForPath('/about', pages, 'fr')).toBeNull();
  expect(getStaticPagesLocalizedRouteForPath('about', undefined, 'fr')).toBeNull();
  expect(getAllLocalizedVersionsOfRoute('account')).toEqual(['/account', '/compte', '/account']);
  expect(getAllLocalizedVersionsOfRoute('nowhere')).toEqual([]);
});
