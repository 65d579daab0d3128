import { useEffect } from 'react';
import { useNetworkContext } from '@/api/network/networkContext';
import { logFailure } from '@/core/logging/logFailure';
import { whenFirstPageStands } from '@/core/utils/firstPage';
import { isInForeground, onForegroundChange } from '@/platform/device/foreground';
import type { Restaurant } from '../model/restaurant';
import { getAgeOfStore } from './savedStore';

const REFRESH_AFTER_MS = 5 * 60_000;
const logRefreshFailure = logFailure('The store could not be read anew', 'warn');

/**
 * Guests keep a store for months, in which its hours, services and tills change. Its record is read anew after the
 * start or as soon as the phone is online, and when the app returns after a while, then with the prices.
 * `reloadRecord` must keep its identity.
 */
export function useRefreshStore(
  { _id }: Restaurant,
  reloadRecord: () => Promise<void>,
  reloadPrices: () => void,
) {
  const { connected } = useNetworkContext().connection;

  useEffect(() => {
    if (!_id || !connected || getAgeOfStore() < REFRESH_AFTER_MS) return;
    void whenFirstPageStands().then(() => reloadRecord().catch(logRefreshFailure));
  }, [_id, connected, reloadRecord]);

  useEffect(() => {
    if (!_id) return;
    let leftAt = Date.now();
    return onForegroundChange(() => {
      if (isInForeground() && Date.now() - leftAt >= REFRESH_AFTER_MS) {
        void reloadRecord().catch(logRefreshFailure);
        reloadPrices();
      }
      leftAt = Date.now();
    });
  }, [_id, reloadRecord, reloadPrices]);
}
