/*
 * Reads the guest's favourite orders and changes them, with Apollo's cache as the shared copy.
 * Creating and deleting edit the cached list directly, so readers see the result without another
 * request. When a change fails, the actions raise a flag in the favourites context, and a mounted
 * `useFavoriteOrders` answers it by fetching the list again.
 */
import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { type FavoriteFragment, GetUserFavoritesDocument } from '@/api/main/generated/favorites';
import {
  useCreateFavoriteMutation,
  useDeleteFavoriteMutation,
  useGetUserFavoritesQuery,
  useUpdateFavoriteMutation,
} from '@/api/main/generated/favorites.hooks';
import { announceToast } from '@/core/events/toastChannel';
import type { MessageId } from '@/core/locale/messageId';
import { defaultLogger } from '@/core/logging/defaultLogger';
import noop from '@/core/utils/noop';
import { useAuthContext } from '@/identity/authContext';
import { useFavoritesContext } from '../favoritesContext';
import { type FavoriteOrder, findFavoriteOf, toFavoriteInput } from '../model/favorites';
import type { ServerCartEntry } from '../model/order/serverOrder';

/**
 * One shared array, so that `favorites` keeps its identity between renders while there is no data.
 */
const none: readonly FavoriteOrder[] = [];

/** The signed-in guest's favourites, the newest first. */
export function useFavoriteOrders(fetchPolicy: 'cache-first' | 'cache-and-network' = 'cache-first') {
  const client = useApolloClient();
  const { isAuthenticated } = useAuthContext();
  const { shouldRefetchFavorites, setShouldRefetchFavorites } = useFavoritesContext();
  const { data, loading, error, refetch } = useGetUserFavoritesQuery({ skip: !isAuthenticated, fetchPolicy });
  useEffect(() => {
    // A request raised while the guest is signed out isn't lost: the flag stays up, and the effect
    // runs again once `isAuthenticated` changes.
    if (!shouldRefetchFavorites || !isAuthenticated) return;
    // Lowered before the fetch starts, so that a failed fetch doesn't leave the flag up and isn't
    // repeated by this effect.
    setShouldRefetchFavorites?.(false);
    client.refetchQueries({ include: [GetUserFavoritesDocument] }).catch(noop);
  }, [shouldRefetchFavorites, setShouldRefetchFavorites, isAuthenticated, client]);

  const favorites: readonly FavoriteOrder[] = data?.userFavorites ?? none;
  // Data already at hand outranks both states: during a background fetch, or after one that
  // failed, the guest keeps seeing the old list.
  return {
    favorites,
    isLoading: loading && !data,
    hasFailed: Boolean(error) && !data,
    /** A failure shows in `hasFailed`. */
    reload: () => void refetch().catch(noop),
  };
}

/**
 * `overwrite` makes the new list replace the cached one instead of being merged with it. If the
 * list isn't in the cache, the callback returns null and nothing is written.
 */
const changeList = (cache: ApolloCache, change: (list: FavoriteFragment[]) => FavoriteFragment[]) =>
  cache.updateQuery(
    { query: GetUserFavoritesDocument, overwrite: true },
    (list) => list && { userFavorites: change(list.userFavorites) },
  );

/** Each action tells the guest how it went, and answers whether it has worked. */
export function useFavoriteActions() {
  const client = useApolloClient();
  const { setShouldRefetchFavorites } = useFavoritesContext();
  const [createFavorite] = useCreateFavoriteMutation();
  const [updateFavorite] = useUpdateFavoriteMutation();
  const [deleteFavorite] = useDeleteFavoriteMutation();

  // Both outcomes are handled here, so the promise resolves to true or false and callers need no
  // catch for a failed request.
  const report = (request: Promise<unknown>, success: MessageId) =>
    request.then(
      () => {
        announceToast({ variant: 'success', messageId: success });
        return true;
      },
      (error: unknown) => {
        defaultLogger.error({ error, message: 'A favourite could not be changed' });
        announceToast({ variant: 'error', messageId: 'itemFavoritedError' });
        // The server may have saved the change although the request failed.
        setShouldRefetchFavorites?.(true);
        return false;
      },
    );

  /** A list that couldn't be read before is read now, so that nothing is saved twice. */
  async function createOnce(name: string, lines: readonly ServerCartEntry[]) {
    const { data } = await client.query({ query: GetUserFavoritesDocument });
    // An existing favourite with these lines counts as success: the function resolves without a
    // mutation, and `report` still shows the success message.
    if (data && findFavoriteOf(lines, data.userFavorites)) return;
    await createFavorite({
      variables: { input: toFavoriteInput(name, lines) },
      // The saved favourite goes to the front, which keeps the newest first.
      update: (cache, { data: saved }) =>
        saved && changeList(cache, (list) => [saved.createFavorite, ...list]),
    });
  }

  return {
    create: (name: string, lines: readonly ServerCartEntry[], success: MessageId) =>
      report(createOnce(name, lines), success),
    update: ({ favoriteId, name, entries }: FavoriteOrder) =>
      report(
        updateFavorite({ variables: { favoriteId, input: toFavoriteInput(name, entries) } }),
        'favoriteChangesSaved',
      ),
    remove: (favoriteId: string, success: MessageId) =>
      report(
        deleteFavorite({
          variables: { favoriteId },
          // The cached list is filtered by id in the mutation's `update`, so the entry disappears
          // without a refetch.
          update: (cache) =>
            changeList(cache, (list) => list.filter((each) => each.favoriteId !== favoriteId)),
        }),
        success,
      ),
  };
}
