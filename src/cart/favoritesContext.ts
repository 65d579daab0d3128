import { createContext, useContext } from 'react';
import type { CartEntry } from './model/cartEntry';
import type { FavoriteOrder } from './model/favorites';
import type { ServerCartEntry } from './model/order/serverOrder';

export interface FavoritesContextValue {
  /** A copy of the favourite that is being edited. */
  tempFavorite: FavoriteOrder | null;
  isPendingSave: boolean;
  /** The line of that favourite which is open on the product page. */
  currentCartEntry: CartEntry | null;
  shouldRefetchFavorites: boolean;
  setShouldRefetchFavorites: (shouldRefetch: boolean) => void;
  setFavorite: (favorite: FavoriteOrder | null) => void;
  setCurrentEditingFavorite: (favorite?: FavoriteOrder | null) => void;
  editName: (name: string) => void;
  editEntry: (entry: ServerCartEntry) => void;
  upsertEntry: (entry: ServerCartEntry) => void;
  removeEntry: (lineId: string) => void;
  /** Puts the lines from the product page into the favourite, and returns to its editor. */
  selectFavorite: (result: { cartEntries?: CartEntry[] }) => void;
  cancelEditing: () => void;
}

export const FavoritesContext = createContext<Partial<FavoritesContextValue>>({});

export const useFavoritesContext = () => useContext(FavoritesContext);
