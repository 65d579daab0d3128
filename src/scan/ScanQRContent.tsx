import { Column, Text } from '@/vq-design-system/src';

export interface LoyaltyCard {
  barcode: string;
  cardId: string;
}

interface ScanQRContentProps {
  loading: boolean;
  loadingTier: boolean;
  activeCard?: LoyaltyCard;
  offline?: boolean;
  showQRCodeOnly?: boolean;
}

/** Will draw the card's code to scan; so far it gives the number, which can be typed in at the counter. */
export const ScanQRContent = ({ activeCard }: ScanQRContentProps) => (
  <Column alignItems="center" py="5">
    <Text variant="headingMd" selectable>
      {activeCard?.cardId}
    </Text>
  </Column>
);
