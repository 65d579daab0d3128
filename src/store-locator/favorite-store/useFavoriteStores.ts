/*
 * Derives the valid favourites from the signed-in user, again only when the user object changes;
 * without a user the list is empty.
 */
import { useMemo } from 'react';
import { useAuthContext } from '@/identity/authContext';
import { getValidFavorites } from '../model/favorites';

export function useFavoriteStores() {
  const { user } = useAuthContext();
  return { validFavStores: useMemo(() => getValidFavorites(user?.details?.favoriteStores), [user]) };
}
