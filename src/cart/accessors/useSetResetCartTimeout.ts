/*
 * Remembers in local storage when the cart last changed and empties it once the flag's hours have
 * passed. One effect stamps each change of content, and another sets a timer from the stored
 * stamp, so a new stamp moves the deadline. An emptied cart clears the stamp.
 */
import { formatISO } from 'date-fns/formatISO';
import { parseISO } from 'date-fns/parseISO';
import { useEffect, useEffectEvent, useRef } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import type { StorageKey } from '@/core/storage/storageKeys';
import { useLocalStorageState } from '@/core/storage/useLocalStorageState';
import { now } from '@/core/time/clock';
import { DIFFERENCE_TIME_UNITS, getDifferenceToNow } from '@/core/time/difference';
import { onForegroundChange } from '@/platform/device/foreground';

const HOUR_MS = 3_600_000;
/** The longest delay of `setTimeout`: a larger number makes it fire at once. */
const LONGEST_TIMER_MS = 2 ** 31 - 1;

export const formatCartLastUpdateDatetime = (date: Date) => formatISO(date);
export const parseCartLastUpdateDatetime = (text: string) => parseISO(text);

/** Timers sleep while the app is in the background, so its return looks at the clock too. */
function runAt(deadline: Date, run: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const check = () => {
    clearTimeout(timer);
    // The clock is read again on each check. For 30 days, 2,592,000,000 ms, the first timer stops
    // at 2,147,483,647 ms, and the check then sets another for the remaining 444,516,353 ms or so.
    const remaining = getDifferenceToNow(DIFFERENCE_TIME_UNITS.MILLISECONDS, deadline);
    if (remaining <= 0) run();
    else timer = setTimeout(check, Math.min(remaining, LONGEST_TIMER_MS));
  };
  const stopWatching = onForegroundChange(check);
  check();
  return () => {
    clearTimeout(timer);
    stopWatching();
  };
}

/** Empties a cart that has lain untouched for the flag's hours, also across restarts. */
export function useSetResetCartTimeout({
  storageKey,
  cart,
  resetCartCallback,
}: {
  storageKey: StorageKey;
  cart?: readonly unknown[] | null;
  resetCartCallback: () => void;
}) {
  // Without valid hours a cart never expires.
  const expiryMs = Number(useFlag(LaunchDarklyFlag.RESET_CART_TIMEOUT_HRS)) * HOUR_MS || 0;
  const [lastUpdate, setLastUpdate, clearLastUpdate] = useLocalStorageState({
    key: storageKey,
    defaultReturnValue: '',
  });
  const resetCart = useEffectEvent(resetCartCallback);
  // Compared as text, so a new array with the same lines doesn't count as a change.
  const content = cart?.length ? JSON.stringify(cart) : '';

  const resetCartOfUnknownAge = useEffectEvent(() => {
    if (lastUpdate || !expiryMs || !content) return;
    resetCartCallback();
    defaultLogger.info({ message: 'User cart was cleared because no timestamp was available' });
  });
  // Runs on mount alone; later, a cart without a stamp may simply be one whose stamp is about to
  // be written.
  useEffect(() => resetCartOfUnknownAge(), []);

  // Starts with the content found at mount, so restarting the app doesn't renew the stamp of an
  // untouched cart.
  const knownContent = useRef(content);
  useEffect(() => {
    if (!content) clearLastUpdate();
    else if (content !== knownContent.current) setLastUpdate(formatCartLastUpdateDatetime(now()));
    knownContent.current = content;
  }, [content, setLastUpdate, clearLastUpdate]);

  const hasLines = content !== '';
  useEffect(() => {
    // Stamped at 10:00 with 2 hours, the cart expires at 12:00. An unreadable stamp gives NaN, and
    // no timer is set.
    const deadline = parseCartLastUpdateDatetime(String(lastUpdate)).getTime() + expiryMs;
    if (hasLines && expiryMs && !Number.isNaN(deadline)) return runAt(new Date(deadline), () => resetCart());
  }, [hasLines, lastUpdate, expiryMs]);
}
