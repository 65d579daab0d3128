/*
 * Recognises the menu's section, recent and favourites pages by path, and opens the favourite
 * editor with the favourite's id as a route parameter.
 */
import type { Navigate } from './path-based/useNavigation';
import { ROUTES, routes } from './routes';

/**
 * `/menu/section-1` matches and `/menu/item-1` doesn't, because the prefix includes `/section-`.
 */
export const isSectionRoute = (pathname: string) =>
  [routes.menu, routes.browseMenu].some((menu) => pathname.startsWith(`${menu}/section-`));

export const isRecentItemsRoute = (pathname: string) => pathname === routes.menuRecent;

export const isFavoritesRoute = (pathname: string) => pathname === routes.favorites;

interface FavoriteToEdit {
  navigate: Navigate;
  favoriteId: string;
}

export const editFavorite = ({ navigate, favoriteId }: FavoriteToEdit) =>
  navigate(ROUTES.MENU.FAVORITES.EDIT, { state: { favoriteId } });
