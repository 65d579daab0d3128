/*
 * Tells whether a store is among the guest's favourites and lets a component toggle it. A toggle
 * fetches the latest saved list, waits its turn in a queue, sends the whole new list and then
 * passes the store numbers to analytics. A signed-out guest is asked to sign up instead.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { announceToast } from '@/core/events/toastChannel';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useAuthContext, useAuthGetter } from '@/identity/authContext';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';
import { getValidFavorites, type ValidFavorite, withFavorite } from '../model/favorites';
import { createFavoritesQueue } from './favoritesQueue';
import { useFavoriteStores } from './useFavoriteStores';

/**
 * Created once for the module, so toggles from different components wait for one another. With a
 * queue per hook call, two updates could start from the same list and the second would overwrite
 * the first.
 */
const inTurn = createFavoritesQueue();

export function useFavoriteStore({ storeId, storeNumber }: ValidFavorite) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { updateUserAttributes } = useMParticleContext();
  const getAuth = useAuthGetter();
  const { isAuthenticated, user } = useAuthContext();
  const { validFavStores } = useFavoriteStores();
  const [favStoreLoading, setFavStoreLoading] = useState(false);
  const [ErrorFavoriteStoreDialog, askToSignUp] = useDialogModal({
    showCancel: true,
    onConfirm: () => navigate(routes.signUp),
    modalAppearanceEventMessage: 'Error: Sign In to Set Favorite Stores',
  });
  const isFavorite = validFavStores.some((favorite) => favorite.storeId === storeId);
  // An update replaces the whole list, so it must wait until the saved one is known.
  const isListUnknown = isAuthenticated && !user;

  const toggleFavorite = async () => {
    const { updateUserFavStores, getLatestUser } = getAuth();
    if (isListUnknown) return;
    if (!isAuthenticated) {
      return askToSignUp({
        title: formatMessage({ id: 'errorDialogFavoriteStoreTitle' }),
        message: formatMessage({ id: 'errorDialogFavoriteStoreMessage' }),
      });
    }
    setFavStoreLoading(true);
    // The queue uses this list only if no earlier update has left a newer one. Without a user it
    // resolves to undefined, so nothing is sent and the error toast below appears.
    const saved = getLatestUser().then((latest) =>
      latest ? getValidFavorites(latest.details.favoriteStores) : undefined,
    );
    const isKnown = await inTurn(saved, async (latest) => {
      // The wanted state is the opposite of what was shown at the press, even if the list has
      // changed while waiting.
      const favorites = withFavorite(latest, { storeId, storeNumber }, !isFavorite);
      // A failure has to throw: the queue then keeps the earlier list, and the analytics update
      // below is skipped.
      await updateUserFavStores(favorites, { shouldThrowException: true });
      updateUserAttributes({
        favoriteStores: JSON.stringify(favorites.map((favorite) => favorite.storeNumber)),
      });
      return favorites;
    });
    if (!isKnown) announceToast({ variant: 'error', messageId: 'updateInfoError' });
    setFavStoreLoading(false);
  };

  return {
    toggleFavorite,
    isFavorite,
    ErrorFavoriteStoreDialog,
    favStoreLoading: favStoreLoading || isListUnknown,
  };
}
