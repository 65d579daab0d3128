import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { Box, Text } from '@/universal-components';
import { useCartContext } from '../../cartContext';
import { useOrderContext } from '../../orderContext';

/**
 * Stands in for the total when the store has given none, or when the cart is empty: one that has lain untouched for
 * hours is emptied under an open page too. The guest isn't led away, since a dialog may be telling of their order.
 */
export function NoPrice() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { tryPricing } = useCartContext();
  const { isCartEmpty } = useOrderContext();
  return (
    <Box gap="3">
      <Text textAlign="center">
        {formatMessage({ id: isCartEmpty ? 'cartIsEmpty' : 'pricedAndAvailableError' })}
      </Text>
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
