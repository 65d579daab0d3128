import { ROUTES } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screenTable';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import { MenuContent, ProductDetail } from './screens/nextScreens';

export interface MenuContentParams {
  /** A menu object id, as are the other two. */
  id: string;
  /** A link to a section within a section names both. */
  sectionId?: string;
  subSectionId?: string;
}

declare module '@/core/navigation/destination' {
  interface ParamsByRoute {
    /** The path of the open tab. */
    [ROUTES.MENU.MAIN]: { tab?: string };
    [ROUTES.MENU.MENU_CONTENT]: MenuContentParams;
    [ROUTES.BROWSE_MENU]: Partial<MenuContentParams>;
  }
}

export const MainMenu = lazyScreen(() => import('./screens/main/MainMenu'), 'MainMenu');

export const menuScreens: ScreenTable = [
  { route: ROUTES.MENU.MAIN, screen: MainMenu, needsSignIn: false, link: true, linkQuery: ['tab'] },
  {
    route: ROUTES.MENU.MENU_CONTENT,
    screen: MenuContent,
    needsSignIn: false,
    link: `${ROUTES.MENU.ROOT}/:id`,
    linkQuery: ['sectionId', 'subSectionId'],
    onePer: 'id',
  },
  {
    route: ROUTES.PRODUCT_DETAIL,
    screen: ProductDetail,
    needsSignIn: false,
    hidesBottomBar: true,
    // A link to the product leaves a page alone that was opened for more than adding it, or where a slot is being changed.
    onePer: ['id', 'isEdit', 'isFavorite', 'isFromSurprise', 'rewardBenefitId', 'slotKeyToCustomize'],
  },
  {
    route: ROUTES.MENU.FAVORITES.EDIT,
    screen: lazyScreen(() => import('./screens/favorites/FavoriteEditor'), 'FavoriteEditor'),
    needsSignIn: false,
    link: true,
    linkQuery: ['favoriteId'],
    hidesBottomBar: true,
  },
  {
    route: ROUTES.BROWSE_MENU,
    screen: lazyScreen(() => import('./screens/BrowseMenu'), 'BrowseMenu'),
    needsSignIn: false,
    link: `${ROUTES.BROWSE_MENU}/:id?`,
    onePer: 'id',
  },
];
