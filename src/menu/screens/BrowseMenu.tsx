/*
 * Picks a page from the optional id in the route: the main menu without one, the section page for
 * a section's id, and the product page for the other types.
 */
import { ROUTES } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { parseMenuObjectId } from '../model/identifiers';
import { MenuObjectTypes } from '../model/menuObject';
import { MainMenu } from './main/MainMenu';
import { ProductDetail } from './product/ProductDetail';
import { MenuContent } from './sections/MenuContent';

/** The menu's pages under the path that is only for looking. */
export function BrowseMenu() {
  const { id } = useScreenParams(ROUTES.BROWSE_MENU);
  // Must come before the parsing, which needs an id to work on.
  if (!id) return <MainMenu />;
  return parseMenuObjectId(id).type === MenuObjectTypes.SECTION ? <MenuContent /> : <ProductDetail />;
}
