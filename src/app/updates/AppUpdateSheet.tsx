/*
 * Shows a sheet that asks for an update and leads to the store page, or reloads the app where no
 * store page is configured. The variation decides nearly everything: a required update takes away
 * the ways to dismiss the sheet and may show the loyalty card instead of the picture, while an
 * optional one offers a button for later. Pressing the update button logs the click first and then
 * leaves the app or reloads it.
 */
import { useIntl } from 'react-intl';
import { isIOS } from '@/core/config/environment';
import { getServiceAddress } from '@/core/config/settings';
import { useAppDependencies } from '@/core/container/appContext';
import { announceToast } from '@/core/events/toastChannel';
import { openExternalLink } from '@/core/navigation/externalLink';
import { useInsets } from '@/kit/device/useInsets';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import { ScanQRContent } from '@/scan/components/ScanQRContent';
import type { LoyaltyCard } from '@/scan/model/cardNumber';
import { Box, Button, Sheet, Text, VStack } from '@/vq-design-system/src';
import { BenefitPicture } from '../onboarding/BenefitPicture';
import { VersionUpdateVariations } from './appVersions';
import { reloadAsync } from './reloadAsync';

/** A build outside the stores gets its updates over the air, when it starts. */
function getUpdate() {
  // An empty or missing address means there is no store to go to, and the reload takes its place.
  // If the reload fails, the sheet stays and a toast says so.
  const storePage = getServiceAddress(isIOS() ? 'iosStorePage' : 'androidStorePage');
  if (storePage) openExternalLink(storePage);
  else reloadAsync().catch(() => announceToast({ variant: 'error', messageId: 'errorTryAgain' }));
}

/**
 * The sheet keeps no open state of its own: the owner has to remove it when `onDecline` is called.
 */
interface AppUpdateSheetProps {
  variation: VersionUpdateVariations;
  onDecline: () => void;
}

/** Asks the guest to update the app. A required update can't be put off. */
export function AppUpdateSheet({ variation, onDecline }: AppUpdateSheetProps) {
  const { formatMessage } = useIntl();
  const { cache, logger } = useAppDependencies();
  // Added to the sheet's lower padding, so that the last button stays clear of the system's bar:
  // an inset of 34 gives 50px.
  const { bottom } = useInsets();
  const isRequired = variation === VersionUpdateVariations.REQUIRED;
  // Called for optional updates too, as a hook must be. Its card is then ignored, because `card`
  // becomes false; for a required update the cached card steps in when there is no active one.
  const { activeCard } = useLoyaltyActiveCard();
  // A guest who stands at the counter still collects points.
  const card = isRequired && (activeCard ?? cache.get<LoyaltyCard>('loyaltyCard', 'object'));
  // The event carries the variation in its name, so that required and optional prompts can be told
  // apart. It is logged before the update starts, since a reload ends the running code.
  const update = () => {
    logger.event('element_clicked', { element: 'button', element_name: `app_update_${variation}` }, [
      'analytics',
    ]);
    getUpdate();
  };
  return (
    <Sheet
      defaultDetent={0}
      disableDragIndicator={isRequired}
      closeOnOverlayClick={!isRequired}
      onClose={onDecline}
    >
      <Sheet.Body>
        <VStack space="3" pt="4" pb={`${bottom + 16}px`}>
          {card ? (
            <Box bg="alwaysWhite" rounded={12}>
              <ScanQRContent loading={false} loadingTier={false} activeCard={card} offline showQRCodeOnly />
            </Box>
          ) : (
            <BenefitPicture name="mobileOrders" size={160} />
          )}
          <Text variant="headingMd" textAlign="center" accessibilityRole="header">
            {formatMessage({ id: isRequired ? 'appUpdateRequiredHeading' : 'appUpdateOptionalHeading' })}
          </Text>
          <Text variant="bodyMd" color="secondary_1" textAlign="center" mb="2">
            {formatMessage({ id: isRequired ? 'appUpdateRequiredBody' : 'appUpdateOptionalBody' })}
            {card && ` ${formatMessage({ id: 'appUpdateScanMeanwhile' })}`}
          </Text>
          <Button variant="primary" onPress={update}>
            {formatMessage({ id: 'appUpdateNow' })}
          </Button>
          {!isRequired && (
            <Button variant="tertiary" onPress={onDecline}>
              {formatMessage({ id: 'maybeLater' })}
            </Button>
          )}
        </VStack>
      </Sheet.Body>
    </Sheet>
  );
}
