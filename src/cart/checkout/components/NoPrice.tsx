import { useIntl } from 'react-intl';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { Box, Text } from '@/universal-components';
import { useCartContext } from '../../cartContext';

/** Stands in for the total when the store has given none. */
export function NoPrice() {
  const { formatMessage } = useIntl();
  const { tryPricing } = useCartContext();
  return (
    <Box gap="3">
      <Text textAlign="center">{formatMessage({ id: 'pricedAndAvailableError' })}</Text>
      <ActionButton fullWidth variant={ActionButtonVariants.OUTLINE} onPress={() => tryPricing()}>
        {formatMessage({ id: 'tryAgain' })}
      </ActionButton>
    </Box>
  );
}
