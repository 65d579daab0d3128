/*
 * Shows the cart's unavailable entries while the screen has the focus, and decides what follows
 * when the guest dismisses them: they stay if the rest can be ordered, otherwise the cart opens.
 */
import { useIsFocused } from '@react-navigation/native';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useCartContext } from '../../cartContext';
import { OrderItemUnavailable } from '../../components/errors/OrderItemUnavailable';
import { hasOrderableLine } from '../../model/cartLines';
import { useOrderContext } from '../../orderContext';
import { useOrderPlacement } from '../placementContext';

/** Tells of lines that are no longer sold since the guest left the cart, such as breakfast after its hours. */
export function UnavailableLines() {
  const { navigate } = useNavigation();
  const { unavailableCartEntries: items } = useCartContext();
  const { cartPreviewEntries } = useOrderContext();
  const { isPlacing } = useOrderPlacement();
  const isFocused = useIsFocused();
  // A screen can stay mounted beneath another one, so being rendered isn't enough to show this.
  if (!isFocused || isPlacing || items.length === 0) return null;

  const openCart = () => navigate(routes.cartMain);
  // An entry is kept only if no unavailable item has its `cartId`: of entries 1, 2 and 3 with 2
  // unavailable, 1 and 3 remain.
  const others = cartPreviewEntries.filter(({ cartId }) => items.every((item) => item.cartId !== cartId));
  return (
    <OrderItemUnavailable
      isInCart
      items={items}
      onDismiss={() => hasOrderableLine(others) || openCart()}
      onSecondaryCTAClick={openCart}
    />
  );
}
