import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { useEffectOnceOnCondition } from '@/core/utils/useEffectOnceOnCondition';
import { useVqRewardsManagementContext } from '@/loyalty/rewards/rewardsManagementContext';
import { QrCode } from '@/ui/codes/QrCode';
import { Box, Skeleton } from '@/universal-components';
import { createOfflineBarcode } from '../model/barcodes';
import { generateCardIdLabel, type LoyaltyCard } from '../model/cardNumber';
import { useScanAndPayContext } from '../scanAndPayContext';
import { QRText } from './QRText';
import {
  CardNumber,
  ContentBlock,
  HeaderContainer,
  Heading,
  QRCodeContainer,
  QRCodeWrapper,
  SubHeading,
} from './scanLayout';

export const BARCODE_OPTIONS = { color: { dark: '#000000FF', light: '#FFFFFFFF' }, width: 250 } as const;

const SIDE = BARCODE_OPTIONS.width;
const Placeholder = Skeleton.withConfig({ borderRadius: 8, maxWidth: 'full' });

interface ScanQRContentProps {
  loading: boolean;
  loadingTier: boolean;
  activeCard?: LoyaltyCard;
  /** If true, shows the card's own code without waiting for a server. It collects points but can't pay. */
  offline?: boolean;
  showQRCodeOnly?: boolean;
  /** Stands right under the code, before the texts. */
  notice?: ReactNode;
  /** The code's side. */
  size?: number;
}

/** The guest's code for the counter's scanner. */
export function ScanQRContent({
  loading,
  loadingTier,
  activeCard,
  offline = false,
  showQRCodeOnly = false,
  notice,
  size = SIDE,
}: ScanQRContentProps) {
  const { formatMessage } = useIntl();
  const scanAndPay = useScanAndPayContext();
  const { updatingRewardTier } = useVqRewardsManagementContext();
  const isBusy = [
    loading,
    loadingTier,
    updatingRewardTier,
    scanAndPay.updatingStatus,
    scanAndPay.updatingSelectedPaymentMethod,
    !offline && scanAndPay.isCodeUnknown,
  ].some(Boolean);
  useEffectOnceOnCondition(
    () => emitEvent(AppEventName.QR_CODE_LOADED),
    () => !isBusy,
  );

  const pays = !offline && scanAndPay.scanAndPayEnabledForUser;
  const code = offline ? createOfflineBarcode(activeCard?.barcode) : scanAndPay.scanAndPayBarcode;
  const area = (
    <>
      {isBusy && <Placeholder width={SIDE} height={SIDE} mb="$5" testID="qr-code-skeleton" />}
      {!isBusy && !code && <Box height={SIDE} mb="$5" />}
      {!isBusy && code ? (
        <>
          <QRCodeWrapper>
            <QRCodeContainer>
              <QrCode
                value={code}
                size={size}
                color={BARCODE_OPTIONS.color}
                accessibilityLabel={formatMessage({ id: 'loyaltyCodePicture' })}
                testID="loyalty-qr-code"
              />
            </QRCodeContainer>
          </QRCodeWrapper>
          <QRText barcode={scanAndPay.scanAndPayBarcode} />
        </>
      ) : null}
    </>
  );
  if (showQRCodeOnly) return <ContentBlock pt="32px">{area}</ContentBlock>;

  const header = (
    <HeaderContainer>
      {isBusy ? (
        <>
          <Placeholder width={350} height={30} />
          <Placeholder width={SIDE} height={18} mt="2" />
        </>
      ) : (
        <>
          <Heading>{formatMessage({ id: pays ? 'scanToEarnRewardsAndPay' : 'scanForKelmsRewards' })}</Heading>
          <SubHeading>
            {formatMessage({
              id: pays ? 'scanToEarnPointsPayAndUseRewards' : 'putThisCodeUnderTheScanner',
            })}
          </SubHeading>
        </>
      )}
    </HeaderContainer>
  );
  return (
    <ContentBlock>
      {!notice && header}
      {area}
      {notice}
      {notice && header}
      <SubHeading>{formatMessage({ id: 'yourKelmsRewardsNumber' })}</SubHeading>
      {activeCard && (
        <CardNumber mb="$4" selectable>
          {generateCardIdLabel(activeCard.cardId)}
        </CardNumber>
      )}
    </ContentBlock>
  );
}
