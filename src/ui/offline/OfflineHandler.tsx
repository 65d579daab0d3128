/*
 * Watches the connection and draws nothing itself. Each change of `connected` runs `show`, which
 * compares it with the last state handled and opens the sheet with matching content.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { useNetworkContext } from '@/api/networkContext';
import { useAppDependencies } from '@/core/container/appContext';
import type { LoyaltyCard } from '@/scan/ScanQRContent';
import { useAppSheet } from '@/ui/sheet/useAppSheet';
import { Button } from '@/vq-design-system/src';
import { OfflineNotice } from './OfflineNotice';

/** Opens the app's sheet when the connection is lost, and lets the guest close it once the connection is back. */
export function OfflineHandler() {
  const { formatMessage } = useIntl();
  const { cache } = useAppDependencies();
  const { connected } = useNetworkContext().connection;
  const { openSheet, closeSheet } = useAppSheet();
  const handled = useRef(connected);

  const show = useEffectEvent(() => {
    // Only online after online is skipped. Losing the connection opens the sheet with its button
    // disabled; regaining it opens the sheet again with the button enabled, since `handled` is
    // still false then. An app that starts offline gets the sheet from the first effect.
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the connection counts
  useEffect(() => show(), [connected]);
  return null;
}
