import { type PropsWithChildren, useState } from 'react';
import { editFavorite } from '@/core/navigation/menuRoutes';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { FavoritesContext, type FavoritesContextValue } from './favoritesContext';
import type { CartEntry } from './model/cartEntry';
import { type FavoriteOrder, withEntry, withoutEntry } from './model/favorites';
import { mapBackendToFrontend, remappedCartForBackEnd } from './model/order/serverForm';
import type { ServerCartEntry } from './model/order/serverOrder';

type Editing = Pick<FavoritesContextValue, 'tempFavorite' | 'isPendingSave'>;

const notEditing: Editing = { tempFavorite: null, isPendingSave: false };
const emptyFavorite: FavoriteOrder = { favoriteId: '', name: '', entries: [] };

/** Holds the copy of a favourite that is being edited, so that it outlives the trip to the product page. */
export function FavoritesProvider({ children }: PropsWithChildren) {
  const { navigate, linkTo } = useNavigation();
  const [editing, setEditing] = useState(notEditing);
  const [currentCartEntry, setCurrentCartEntry] = useState<CartEntry | null>(null);
  const [shouldRefetchFavorites, setShouldRefetchFavorites] = useState(false);

  const change = (edit: (favorite: FavoriteOrder) => FavoriteOrder) =>
    setEditing(({ tempFavorite }) => ({
      tempFavorite: edit(tempFavorite ?? emptyFavorite),
      isPendingSave: true,
    }));
  const upsertEntry = useStableCallback((entry: ServerCartEntry) =>
    change((favorite) => withEntry(favorite, entry)),
  );
  const cancelEditing = useStableCallback(() => setEditing(notEditing));
  useSignOutTask(() => {
    cancelEditing();
    setCurrentCartEntry(null);
  });

  const value: FavoritesContextValue = {
    ...editing,
    currentCartEntry,
    shouldRefetchFavorites,
    setShouldRefetchFavorites,
    upsertEntry,
    cancelEditing,
    setFavorite: useStableCallback((tempFavorite: FavoriteOrder | null) =>
      setEditing((now) => ({ ...now, tempFavorite })),
    ),
    setCurrentEditingFavorite: useStableCallback((favorite?: FavoriteOrder | null) =>
      setEditing((now) =>
        favorite && favorite.favoriteId !== now.tempFavorite?.favoriteId
          ? { tempFavorite: favorite, isPendingSave: false }
          : now,
      ),
    ),
    editName: useStableCallback((name: string) => change((favorite) => ({ ...favorite, name }))),
    removeEntry: useStableCallback((lineId: string) => change((favorite) => withoutEntry(favorite, lineId))),
    editEntry: useStableCallback((entry: ServerCartEntry) => {
      setCurrentCartEntry({ ...mapBackendToFrontend(entry), cartId: entry.lineId });
      linkTo(`${routes.menu}/${entry.type.toLowerCase()}-${entry.sanityId}?isEdit=true&isFavorite=true`);
    }),
    selectFavorite: useStableCallback(({ cartEntries }: { cartEntries?: CartEntry[] }) => {
      if (!cartEntries) return;
      for (const entry of remappedCartForBackEnd(cartEntries)) upsertEntry(entry);
      editFavorite({ navigate, favoriteId: editing.tempFavorite?.favoriteId ?? '' });
    }),
  };
  return <FavoritesContext value={value}>{children}</FavoritesContext>;
}
