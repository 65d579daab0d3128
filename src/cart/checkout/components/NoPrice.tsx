import { useIntl } from 'react-intl';
import { DeliveryStatus, OrderStatus } from '@/core/constants/ordering';
import type { MessageId } from '@/core/locale/messageId';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { Box, Text } from '@/universal-components';
import { useCartContext } from '../../cartContext';
import { useOrderContext } from '../../orderContext';

/** Why the order that was to be priced has no total. */
function useReason(): MessageId {
  const { serverOrder, priceMutationError: failure } = useCartContext();
  // After any other failure the order is an earlier one.
  const isRefused = failure instanceof Error && failure.message === OrderStatus.PRICE_ERROR;
  const deliveryStatus = isRefused ? serverOrder.delivery?.status : undefined;
  if (deliveryStatus === DeliveryStatus.QUOTE_UNAVAILABLE) return 'yourLocationCannotAcceptDelivery';
  return deliveryStatus === DeliveryStatus.QUOTE_ERROR ? 'error.deliveryQuote' : 'pricedAndAvailableError';
}

/**
 * Stands in for the total when the store has given none, or when the cart is empty: one that has lain untouched for
 * hours is emptied under an open page too. The guest isn't led away, since a dialog may be telling of their order.
 */
export function NoPrice() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { tryPricing } = useCartContext();
  const { isCartEmpty } = useOrderContext();
  const reason = useReason();
  return (
    <Box gap="3">
      <Text textAlign="center">{formatMessage({ id: isCartEmpty ? 'cartIsEmpty' : reason })}</Text>
      <ActionButton
        fullWidth
        variant={ActionButtonVariants.OUTLINE}
        onPress={() => (isCartEmpty ? navigate(routes.cartMain) : void tryPricing())}
      >
        {formatMessage({ id: isCartEmpty ? 'backToCart' : 'tryAgain' })}
      </ActionButton>
    </Box>
  );
}
