/*
 * Checks that a scheme makes a link external, and that menu sections are told from items under
 * both menu paths.
 */
import { isExternalLink } from './externalLink';
import { isSectionRoute } from './menuRoutes';

it('tells links and menu sections apart', () => {
  expect(['https://x.example', 'tel:+15550100', '/offers', 'offers'].map(isExternalLink)).toEqual([
    true,
    true,
    false,
    false,
  ]);
  expect(['/menu/section-1', '/explore-menu/section-1', '/menu/item-1'].map(isSectionRoute)).toEqual([
    true,
    true,
    false,
  ]);
});
