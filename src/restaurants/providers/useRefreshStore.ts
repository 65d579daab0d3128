import { useEffect } from 'react';
import { logFailure } from '@/core/logging/logFailure';
import { whenFirstPageStands } from '@/core/utils/firstPage';
import { isInForeground, onForegroundChange } from '@/platform/device/foreground';
import type { Restaurant } from '../model/restaurant';
import { getAgeOfStore } from './savedStore';

const REFRESH_AFTER_MS = 5 * 60_000;

/**
 * Guests keep a store for months, in which its hours, services and tills change. Its record is read anew after the
 * start, and when the app returns after a while, then with the prices. `reloadRecord` must keep its identity.
 */
export function useRefreshStore(
  { _id }: Restaurant,
  reloadRecord: () => Promise<void>,
  reloadPrices: () => void,
) {
  useEffect(() => {
    if (!_id) return;
    const reload = () => void reloadRecord().catch(logFailure('The store could not be read anew', 'warn'));
    if (getAgeOfStore() >= REFRESH_AFTER_MS) void whenFirstPageStands().then(reload);

    let leftAt = Date.now();
    return onForegroundChange(() => {
      if (isInForeground() && Date.now() - leftAt >= REFRESH_AFTER_MS) {
        reload();
        reloadPrices();
      }
      leftAt = Date.now();
    });
  }, [_id, reloadRecord, reloadPrices]);
}
