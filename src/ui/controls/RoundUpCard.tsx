/*
 * Shows a translated heading, text and button, and the button opens the charity's screen. It takes
 * no props and keeps no state, so it can be placed anywhere that has the translations and the
 * navigation at hand.
 */
import { useIntl } from 'react-intl';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { Button, Card, Text, VStack } from '@/vq-design-system/src';

/** Tells guests that they can round up what they pay, for the chain's charity. */
export function RoundUpCard() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  return (
    <Card p="4.5">
      <VStack space="4" alignItems="flex-start">
        <Text variant="headingS">{formatMessage({ id: 'roundUpHeader' })}</Text>
        <Text variant="bodyMd">{formatMessage({ id: 'roundUpBody' })}</Text>
        <Button variant="primary" size="small" onPress={() => navigate(ROUTES.KELMS_FOR_GOOD)}>
          {formatMessage({ id: 'roundUpButton' })}
        </Button>
      </VStack>
    </Card>
  );
}
