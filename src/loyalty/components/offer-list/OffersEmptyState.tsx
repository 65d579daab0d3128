/*
 * Tells the guest that there are no offers, either as a full page with an illustration or as a
 * bordered notice.
 */
import { useIntl } from 'react-intl';
import { DonutWithBiteSvg } from '@/store-locator/components/store-list/illustrations';
import { Box, HStack, Icons, Text, VStack } from '@/vq-design-system/src';

/**
 * The notice is the default, which `OfferList` relies on by rendering this component without
 * props. A screen with nothing else to show asks for the full page.
 */
export function OffersEmptyState({ fullPage = false }: { fullPage?: boolean }) {
  const { formatMessage } = useIntl();
  if (fullPage) {
    return (
      <VStack testID="vq-empty-offers" space="4" p="4" alignItems="center">
        <DonutWithBiteSvg testID="empty-offers-icon" height={100} />
        <Text testID="empty-offers-heading" variant="headingMd" textAlign="center" accessibilityRole="header">
          {formatMessage({ id: 'pleaseTryAgainLater' })}
        </Text>
        <Text testID="empty-offers-body-text" textAlign="center">
          {formatMessage({ id: 'offersEmptyStateText' })}
        </Text>
      </VStack>
    );
  }
  // The flexible box around the two texts takes the width left by the icon, so long translations
  // wrap beside it.
  return (
    <HStack
      mx="4"
      p="4"
      space="3"
      alignItems="center"
      borderWidth={1}
      borderColor="secondary"
      borderRadius="8px"
    >
      <Icons.Info color="primary" />
      <Box flex={1}>
        <Text variant="labelS">{formatMessage({ id: 'offersAreCurrentlyNotAvailable' })}</Text>
        <Text variant="bodyS">{formatMessage({ id: 'pleaseCheckBackNextWeek' })}</Text>
      </Box>
    </HStack>
  );
}
