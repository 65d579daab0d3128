import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { Box, Column, HStack, Icons, Text } from '@/vq-design-system/src';
import { ScanQRContent } from '../components/ScanQRContent';
import { ShortCodeCard } from '../components/ShortCodeCard';
import { useInRestaurantRedemptionContext } from '../inRestaurantRedemptionContext';
import type { LoyaltyCard } from '../model/cardNumber';
import { ConnectionPicture } from './ConnectionPicture';

/** Below this height, at the usual text size, the codes are smaller, so that the notice under them is in sight. */
const LOW_SCREEN = 700;

interface OfflineNoticeProps {
  connected: boolean;
  card?: LoyaltyCard;
}

/** Says whether the phone is online, and shows the card with which points can be collected without a connection. */
export function OfflineNotice({ connected, card }: OfflineNoticeProps) {
  const { formatMessage } = useIntl();
  // Repeats the code here, because this sheet covers the screen on which the counter is looking at it.
  const { shortCode } = useInRestaurantRedemptionContext();
  const { height, fontScale } = useWindowDimensions();
  const isLow = height < LOW_SCREEN * fontScale;
  const StatusIcon = connected ? Icons.CircleCheck : Icons.Error;
  const status = (
    <HStack
      alignItems="center"
      width="full"
      p="4"
      rounded={12}
      bg={connected ? 'interface.justGreen.8' : 'interface.warmYellow.8'}
      accessibilityLiveRegion="polite"
    >
      <StatusIcon color="secondary" variant="regular" mr="2" />
      <Text variant="bodyS" color="secondary_1" flex={1}>
        {formatMessage({ id: connected ? 'onlineStatus' : 'offlineStatus' })}
      </Text>
    </HStack>
  );
  return (
    <Column space="4" flexGrow={1} justifyContent="center" py="4" tabIndex={0}>
      {shortCode && (
        <ShortCodeCard
          code={shortCode}
          isOffline={!connected}
          notice={status}
          size={isLow ? 100 : undefined}
        />
      )}
      {card && (
        <Box bg="alwaysWhite" rounded={12} pt="4">
          <ScanQRContent
            loading={false}
            loadingTier={false}
            activeCard={card}
            offline
            {...(!shortCode && { notice: status, size: isLow ? 150 : undefined })}
          />
        </Box>
      )}
      {!card && !isLow && (
        <Box alignItems="center" mb="2">
          <ConnectionPicture connected={connected} />
        </Box>
      )}
      {!card && !shortCode && status}
    </Column>
  );
}
