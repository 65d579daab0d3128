/*
 * Shows one saved favourite as a group of its lines, with a button to order it and actions to edit
 * or remove it. The same entries feed the reorder hook, the analytics events and the visible
 * cards. Editing and removing are passed up by id, so the parent decides what follows.
 */
import { useIntl } from 'react-intl';
import type { ServerCartEntry } from '@/cart/model/order/serverOrder';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import ActionButton, { ActionButtonSizes } from '@/ui/buttons/ActionButton';
import { ListItemGroup } from '@/ui/product-list/ListItemGroup';
import { RecentOrderCard } from '../../components/past-lines/RecentOrderCard';
import { useLogAddClick } from '../../components/past-lines/useLogAddClick';
import { useReorderPress } from '../../components/past-lines/useReorderPress';
import { ItemActions } from './ItemActions';

interface FavoriteCardProps {
  id?: string | null;
  name?: string | null;
  entries: ServerCartEntry[];
  /**
   * Both callbacks get an empty string if the favourite came without an id.
   */
  onEditFavorite: (id: string) => void;
  onRemoveFavorite: (id: string) => void;
}

export function FavoriteCard({ id, name, entries, onEditFavorite, onRemoveFavorite }: FavoriteCardProps) {
  const { formatMessage } = useIntl();
  const { logORXEvent } = useMParticleContext();
  const logAddClick = useLogAddClick();
  // The favourite's lines are dressed as a past order's cart, so that the reorder hook for past
  // orders can add them too.
  const { reorder, isReordering, disabled } = useReorderPress({
    orxOrderId: '',
    cart: { cartEntries: entries, reorderCartEntries: entries, serviceMode: null },
  });

  const orderNow = () => {
    // Sends one event per line, extras included, although extras get no card below: three lines of
    // which one is an extra give three events and two cards.
    for (const line of entries) {
      logORXEvent({
        name: CustomEventNames.ADD_FAVORITE_TO_CART,
        type: EventTypes.UserContent,
        attributes: { 'Product Name': line.name ?? '', 'User Location': 'Favorites Tab' },
      });
    }
    // Unlike the events above, this is logged once per press and carries the first line alone.
    logAddClick('add_favourite_order', 'button', entries[0]);
    void reorder();
  };
  return (
    <ListItemGroup
      header={name ?? ''}
      headerAction={
        <ActionButton
          testID="reorder-button"
          size={ActionButtonSizes.SMALL}
          isDisabled={disabled}
          isLoading={isReordering}
          onPress={orderNow}
        >
          {formatMessage({ id: 'orderNow' })}
        </ActionButton>
      }
      items={entries
        .filter(({ isExtra }) => !isExtra)
        .map((line) => <RecentOrderCard key={line.lineId} cartEntry={line} isOnFavoriteSection />)}
      footer={
        <ItemActions onEdit={() => onEditFavorite(id ?? '')} onRemove={() => onRemoveFavorite(id ?? '')} />
      }
    />
  );
}
