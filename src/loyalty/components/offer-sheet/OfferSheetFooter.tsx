/*
 * Draws the foot of the offer sheet in one of two forms, chosen by a local status: a button that
 * activates the offer, or, once it is active, a pair of buttons that lead to the menu and to the
 * scan tab. The status starts from `isActivated` and then follows the answer of
 * `handleActivateOffer`. Both ways out run through `close`, which logs the event and hides the
 * sheet before the navigation starts.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useAppDependencies } from '@/core/container/appContext';
import { useNavigation as usePathNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { BusyButton } from '@/ui/controls/BusyButton';
import { Button, HStack, Icons, Text, VStack } from '@/vq-design-system/src';

export const OFFER_SHEET = { element_name: 'offer sheet', modal_type: 'bottom_sheet' };

interface OfferSheetFooterProps {
  isActivated: boolean;
  setSheetOpen: (isOpen: boolean) => void;
  handleActivateOffer: () => Promise<boolean>;
}

/** Activates the offer, then leads on to the two ways of using it. */
export function OfferSheetFooter({ isActivated, setSheetOpen, handleActivateOffer }: OfferSheetFooterProps) {
  const { formatMessage } = useIntl();
  const { logger } = useAppDependencies();
  const { routeName } = useNavigation();
  const { navigate } = usePathNavigation();
  // The prop counts only as the first value: a later change of `isActivated` doesn't reach this
  // state. A parent that shows another offer has to mount the footer anew, for instance under
  // another key.
  const [status, setStatus] = useState<'new' | 'failed' | 'activated'>(isActivated ? 'activated' : 'new');

  async function activate() {
    // Takes away the error text of an earlier try while the new one runs.
    setStatus('new');
    const isActive = await handleActivateOffer();
    setStatus(isActive ? 'activated' : 'failed');
    // The button shows its failure mark if the action rejects.
    if (!isActive) throw new Error('The offer was not activated');
  }

  function close() {
    logger.event('modal_closed', { ...OFFER_SHEET, path: routeName() }, ['analytics']);
    setSheetOpen(false);
  }

  function order() {
    // Closing comes first, so that the logged path is still the screen under the sheet and not the
    // one the guest goes to.
    close();
    navigate(ROUTES.MENU.ROOT);
  }

  function scan() {
    close();
    navigate(ROUTES.SCAN_TAB, { state: { screen: ROUTES.SCAN, pop: true } });
  }

  if (status !== 'activated') {
    return (
      <VStack space="2">
        {status === 'failed' && (
          <Text variant="bodyS" color="error" textAlign="center" accessibilityRole="alert">
            {formatMessage({ id: 'offerActivationFailed' })}
          </Text>
        )}
        <BusyButton variant="primary" onPress={activate}>
          {formatMessage({ id: 'activate' })}
        </BusyButton>
      </VStack>
    );
  }
  const half = { size: 'regular', flex: 1, px: '1' } as const;
  return (
    <HStack space="3" justifyContent="center">
      <Button {...half} variant="secondary" leftSection={<Icons.Mobile />} onPress={order}>
        {formatMessage({ id: 'mobileOrder' })}
      </Button>
      <Button {...half} variant="primary" leftSection={<Icons.QrCode />} onPress={scan}>
        {formatMessage({ id: 'scanNow' })}
      </Button>
    </HStack>
  );
}
