/*
 * Watches the connection and drives the sheet from effects, while drawing nothing itself. A ref
 * remembers the last state that was handled, so that a loss opens the sheet and the return of the
 * connection opens it once more with the new content.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { useNetworkContext } from '@/api/network/networkContext';
import { useAppDependencies } from '@/core/container/appContext';
import { preloadQrCode } from '@/ui/codes/QrCode';
import { useAppSheet } from '@/ui/sheet/useAppSheet';
import { Button } from '@/vq-design-system/src';
import type { LoyaltyCard } from '../model/cardNumber';
import { OfflineNotice } from './OfflineNotice';

/** Opens the app's sheet when the connection is lost, and lets the guest close it once the connection is back. */
export function OfflineHandler() {
  const { formatMessage } = useIntl();
  const { cache } = useAppDependencies();
  const { connection } = useNetworkContext();
  const { openSheet, closeSheet } = useAppSheet();
  // Starts from the state at mount: a start online opens nothing, while a start offline still
  // opens the sheet, because the check below skips only when both are true.
  const handled = useRef(connection.connected);

  useEffect(() => void preloadQrCode(), []);

  // As an effect event it reads the current cache and sheet functions without making the effect
  // run again when they change.
  const show = useEffectEvent((connected: boolean) => {
    if (connected && handled.current) return;
    handled.current = connected;
    openSheet({
      bodyContent: (
        <OfflineNotice connected={connected} card={cache.get<LoyaltyCard>('loyaltyCard', 'object')} />
      ),
      footerContent: (
        <Button variant="primary" isDisabled={!connected} onPress={closeSheet}>
          {formatMessage({ id: 'dismiss' })}
        </Button>
      ),
      containerProps: {
        detents: ['80%'],
        defaultDetent: 0,
        closeOnOverlayClick: connected,
        disableDragIndicator: !connected,
      },
      resetContentsOnClose: false,
    });
  });
  useEffect(() => show(connection.connected), [connection.connected]);
  return null;
}
