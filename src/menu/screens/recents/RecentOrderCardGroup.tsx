/*
 * Draws one past order as a group, with its date as the header, its number and store address
 * below, and a card for each line. The same lines feed the cards, the favorite button and the
 * click log, so they all describe the same order. The header's button orders everything again and
 * takes its busy and disabled states from the reorder hook.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useCreateOrderAriaLabel } from '@/orders/accessors/useCreateOrderAriaLabel';
import { useOrderNumber } from '@/orders/status/useOrderNumber';
import ActionButton, { ActionButtonSizes } from '@/ui/buttons/ActionButton';
import { ListItemGroup } from '@/ui/product-list/ListItemGroup';
import { RecentOrderCard } from '../../components/past-lines/RecentOrderCard';
import { useLogAddClick } from '../../components/past-lines/useLogAddClick';
import { useReorderPress } from '../../components/past-lines/useReorderPress';
import { FavoriteOrderButton } from '../favorites/FavoriteOrderButton';
import type { KeptOrder } from './useRecentOrders';

export function RecentOrderCardGroup({ order }: { order: KeptOrder }) {
  const { formatMessage, formatDate } = useIntl();
  const hasFavorites = useFlag(LaunchDarklyFlag.ENABLE_FAVORITES);
  const { reorder, isReordering, disabled } = useReorderPress(order);
  const createLabel = useCreateOrderAriaLabel();
  const number = useOrderNumber(order);
  const logAddClick = useLogAddClick();
  const { reorderCartEntries: lines, storeAddress } = order.cart;

  // Either detail may be missing. The empty ones are filtered out before the join, so an order
  // with only an address shows that address without a stray separator, and one with neither gives
  // an empty string.
  const details = [
    number && formatMessage({ id: 'recentOrderNumber' }, { number }),
    storeAddress?.addressLine1,
  ];
  return (
    <ListItemGroup
      testID="recent-order"
      header={formatDate(order.createdAt, { weekday: 'short', month: 'long', day: 'numeric' })}
      subHeader={details.filter(Boolean).join(' · ')}
      headerAction={
        <ActionButton
          testID="reorder-button"
          size={ActionButtonSizes.SMALL}
          accessibilityLabel={createLabel({ buttonType: 'reorder', order })}
          isDisabled={disabled}
          isLoading={isReordering}
          onPress={() => {
            // The reorder isn't awaited, so the click is logged at once, whatever the outcome.
            void reorder();
            // One click gives one log call, and the first line stands for the whole order in it.
            logAddClick('add_recent_order', 'button', lines[0]);
          }}
        >
          {formatMessage({ id: 'orderAllAgain' })}
        </ActionButton>
      }
      items={lines.map((line) => <RecentOrderCard key={line.lineId} cartEntry={line} />)}
      footer={hasFavorites && <FavoriteOrderButton lines={lines} />}
    />
  );
}
