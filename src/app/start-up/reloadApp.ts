import { reloadAppAsync } from 'expo';
import { cache } from '@/core/container/cache';
import WebLocalStorage from '@/core/storage/webLocalStorage';

const MARK = 'reloadedAfterError';
const MARK_LIVES_MS = 5 * 60 * 1000;

/**
 * Starts the app anew after an error that took it down. When that happens again soon after, something kept on
 * the phone may be to blame, so that the next start goes without it.
 */
export async function reloadApp() {
  if (cache.get(MARK, 'boolean')) WebLocalStorage.clearAll();
  else cache.set(MARK, true, MARK_LIVES_MS);
  await reloadAppAsync('The error page was left');
}
