/*
 * Lists the signed-in guest's favourites as cards and asks before one is removed. Loading,
 * sign-in, failure and an empty list are settled in that order before the list is drawn. A card
 * reports the id to remove, which is kept in state and opens the dialog; editing navigates to the
 * editor.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { FlatList } from 'react-native';
import { useFavoriteActions, useFavoriteOrders } from '@/cart/accessors/useFavoriteOrders';
import type { FavoriteOrder } from '@/cart/model/favorites';
import { editFavorite } from '@/core/navigation/menuRoutes';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { useAuthContext } from '@/identity/authContext';
import ConfirmDialog from '@/ui/dialogs/ConfirmDialog';
import { OrdersLoading } from '../../components/placeholders';
import { OrderGap } from '../../components/tiles/tileParts';
import { FavoriteCard } from './FavoriteCard';
import { FavoritesFailed, LoggedOutEmptyState, NoFavoritesEmptyState } from './favoriteStates';

/**
 * Defined outside the component, so the list gets the same function at each render.
 */
const keyOf = ({ favoriteId }: FavoriteOrder) => favoriteId;

function RemoveFavoriteDialog({ favorite, onClose }: { favorite: FavoriteOrder; onClose: () => void }) {
  const { formatMessage } = useIntl();
  const { remove } = useFavoriteActions();
  return (
    <ConfirmDialog
      showDialog
      heading={formatMessage({ id: 'removeFavorite' })}
      body={formatMessage({ id: 'removeFavoriteOrderConfirm' }, { name: favorite.name })}
      confirmLabel={formatMessage({ id: 'remove' })}
      onConfirm={() => {
        // Not awaited: the dialog closes at once, and a removal that fails does not bring it back.
        void remove(favorite.favoriteId, 'removeFavoriteOrderSucess');
        onClose();
      }}
      onCancel={onClose}
      onDismiss={onClose}
      modalAppearanceEventMessage="Confirmation: Remove favorite order"
    />
  );
}

export function FavoritesCardList() {
  const { navigate } = useNavigation();
  const { isAuthenticated, loading: isRestoringSession } = useAuthContext();
  // This policy shows what the cache holds and asks the network as well, so changes made elsewhere
  // come in.
  const { favorites, isLoading, hasFailed, reload } = useFavoriteOrders('cache-and-network');
  const [idToRemove, setIdToRemove] = useState<string | null>(null);

  // A session that is still being restored counts as loading, so a signed-in guest does not see
  // the logged-out notice first.
  if (isLoading || (isRestoringSession && !isAuthenticated)) return <OrdersLoading hasFooter />;
  if (!isAuthenticated) return <LoggedOutEmptyState />;
  if (hasFailed) return <FavoritesFailed onRetry={reload} />;
  // Only after the failure check, since a failed load may leave the list empty too.
  if (favorites.length === 0) return <NoFavoritesEmptyState />;

  // Looked up by id in the current list, so the dialog names the favourite as it is now. If the id
  // is null or its favourite has left the list, nothing is found and no dialog shows.
  const toRemove = favorites.find(({ favoriteId }) => favoriteId === idToRemove);
  return (
    <>
      <FlatList
        data={favorites}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <FavoriteCard
            id={item.favoriteId}
            name={item.name}
            entries={item.entries}
            onEditFavorite={(favoriteId) => editFavorite({ navigate, favoriteId })}
            onRemoveFavorite={setIdToRemove}
          />
        )}
        ItemSeparatorComponent={OrderGap}
        showsVerticalScrollIndicator={false}
      />
      {toRemove && <RemoveFavoriteDialog favorite={toRemove} onClose={() => setIdToRemove(null)} />}
    </>
  );
}
