import type { PropsWithChildren } from 'react';

/** Will own the favourites. */
export function FavoritesProvider({ children }: PropsWithChildren) {
  return children;
}
