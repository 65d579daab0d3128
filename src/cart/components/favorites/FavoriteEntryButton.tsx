/*
 * Draws the heart button of one cart line and switches the line's favourite on or off. The line is
 * converted to the server's form and looked up among the saved favourites, and the result sets the
 * label, the icon and the action. Guests who aren't signed in are sent to sign in instead.
 */
import { useIntl } from 'react-intl';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import { outsidePath } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { useAuthContext } from '@/identity/authContext';
import { useLogElementClick } from '@/ui/analytics/useLogElementClick';
import { Pressable } from '@/universal-components';
import { useFavoriteActions, useFavoriteOrders } from '../../accessors/useFavoriteOrders';
import type { CartEntry } from '../../model/cartEntry';
import { findFavoriteOf } from '../../model/favorites';
import { frontendToBackendCartEntryMap } from '../../model/order/serverForm';
import { FavoriteIcon } from './FavoriteIcon';

/** Keeps one line as a favourite under the product's name, or removes that favourite again. */
export default function FavoriteEntryButton({ cartEntry }: { cartEntry: CartEntry }) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { isAuthenticated, setOriginLocation } = useAuthContext();
  // While the list is loading the button is disabled, since a saved line would still look unsaved
  // and a press would try to create it.
  const { favorites, isLoading } = useFavoriteOrders();
  const { create, remove } = useFavoriteActions();
  const logClick = useLogElementClick();
  const name = cartEntry.name ?? '';
  // The same converted lines serve the lookup and the creation, so what is saved has the form that
  // is later searched for.
  const lines = [frontendToBackendCartEntryMap(cartEntry)];
  const favorite = findFavoriteOf(lines, favorites);

  const [toggle, isBusy] = useBusyAction(() =>
    favorite ? remove(favorite.favoriteId, 'itemFavoritedRemove') : create(name, lines, 'itemFavorited'),
  );
  const press = () => {
    if (isAuthenticated) {
      void toggle();
    } else {
      // The path has to be read before navigating, or the sign-in page itself would be stored as
      // the origin.
      setOriginLocation(outsidePath(getCurrentPathname()));
      navigate(routes.signIn);
    }
    // Logged for signed-out guests as well. The name tells what the press was meant to do, judged
    // by the state before it.
    logClick({ element_name: favorite ? 'unfavourite_item' : 'favourite_item', element: 'icon' });
  };
  return (
    <Pressable
      testID="favorite-entry-button"
      role="button"
      accessibilityLabel={formatMessage({ id: favorite ? 'unfavoriteName' : 'favoriteName' }, { name })}
      aria-busy={isBusy}
      isDisabled={isLoading}
      onPress={press}
      width={44}
      height={44}
      alignItems="center"
      justifyContent="center"
    >
      <FavoriteIcon isFavorite={Boolean(favorite)} disabled={isLoading} loading={isBusy} />
    </Pressable>
  );
}
