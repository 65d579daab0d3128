/*
 * Shows the codes with which a guest collects an order, one as a QR code and one as large digits
 * or letters to read out. Each comes from the order's fulfilment details and draws nothing, not
 * even its label, when its code is absent.
 */
import { useIntl } from 'react-intl';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { QrCode } from '@/ui/codes/QrCode';
import { Box, VStack } from '@/universal-components';
import { StyledText } from './SubheadingText';

type CodeProps = Pick<ServerOrder, 'fulfillmentDetails'>;

/** Scanned at the counter. */
export function PickupQrCode({ fulfillmentDetails }: CodeProps) {
  const { formatMessage } = useIntl();
  // Covers missing details as well as a null or empty code, so QrCode gets a non-empty value.
  if (!fulfillmentDetails?.pickupQrCode) return null;
  return (
    <Box alignItems="center" minHeight={124}>
      <QrCode
        accessibilityLabel={formatMessage({ id: 'pickupQrCodeLabel' })}
        testID="qr-code"
        value={fulfillmentDetails.pickupQrCode}
      />
    </Box>
  );
}

/** Told at the car. */
export function PickupPin({ fulfillmentDetails }: CodeProps) {
  const { formatMessage } = useIntl();
  if (!fulfillmentDetails?.pickupPin) return null;
  return (
    <VStack>
      <StyledText>{formatMessage({ id: 'pickupCode' })}</StyledText>
      <StyledText bold fontSize={40} letterSpacing={6} lineHeight={48} testID="pickup-pin">
        {fulfillmentDetails.pickupPin}
      </StyledText>
    </VStack>
  );
}
