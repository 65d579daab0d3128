/*
 * Shows a highlighted box that asks the guest to have cash ready, worded for the way in which the
 * order is handed over.
 */
import { useIntl } from 'react-intl';
import { ServiceMode } from '@/core/constants/ordering';
import Styles from '@/ui/legacy-styles/styles';
import { Box, HStack, Icon, Text } from '@/universal-components';

/**
 * Only DELIVERY gets the delivery wording; every other service mode falls back to the pickup text.
 */
export function CashPaymentReminder({ serviceMode }: { serviceMode: ServiceMode }) {
  const { formatMessage } = useIntl();
  return (
    <HStack
      alignItems="center"
      bg={Styles.color.cardBackground}
      p="4"
      rounded={16}
      space="3"
      testID="cash-payment-message"
      width="full"
    >
      <Icon color={Styles.color.primary} size={24} variant="error" />
      <Box flex={1}>
        <Text bold variant="copyOne">
          {formatMessage({ id: 'pleaseHaveYourCashReady' })}
        </Text>
        <Text variant="copyTwo">
          {formatMessage({
            id: serviceMode === ServiceMode.DELIVERY ? 'uponOrderDelivery' : 'uponOrderPickup',
          })}
        </Text>
      </Box>
    </HStack>
  );
}
