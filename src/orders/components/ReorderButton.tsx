/*
 * Offers to order a placed order again, and names the orders page as the place to return to if a
 * store must be chosen first.
 */
import { useIntl } from 'react-intl';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { useOrderContext } from '@/cart/orderContext';
import { routes } from '@/core/navigation/routes';
import ActionButton from '@/ui/buttons/ActionButton';
import { useReorder } from '../accessors/useReorder';

export function ReorderButton({ order }: { order: ServerOrder }) {
  const { formatMessage } = useIntl();
  // This state belongs to the order context and not to this order, so all mounted reorder buttons
  // show it together.
  const { reordering } = useOrderContext().reorder;
  const { handleReorderClick, disabled } = useReorder(order);
  return (
    <ActionButton
      disabled={disabled}
      fullWidth
      isLoading={reordering}
      onPress={() => handleReorderClick(routes.orders)}
    >
      {formatMessage({ id: 'reorder' })}
    </ActionButton>
  );
}
