import { cache } from '@/core/container/cache';
import { withTimeLimit } from '@/core/utils/general';
import { updateService } from '@/platform/updates/updateService';
import { reloadAsync } from './reloadAsync';

export const UpdateStatus = {
  CHECKING: 'checking',
  FETCHING: 'fetching',
  FINISHED: 'finished',
  HASERROR: 'haserror',
} as const;
export type UpdateStatus = (typeof UpdateStatus)[keyof typeof UpdateStatus];

/** The app doesn't wait for the check, and a later answer would restart it under the guest's fingers. */
const LONGEST_CHECK_MS = 10_000;
const LONGEST_DOWNLOAD_MS = 45_000;

interface Listener {
  onFetching: () => void;
  onFetched: () => void;
}

/** Restarts the app into a newer update, if there is one. It never fails: the diagnostics show what went wrong. */
export async function runUpdate({ onFetching, onFetched }: Listener) {
  try {
    console.info('[OTA]: checking for update');
    const { isAvailable, manifest } = await withTimeLimit(
      updateService.checkForUpdateAsync(),
      LONGEST_CHECK_MS,
      'The check took too long',
    );
    if (!isAvailable || manifest?.id === updateService.getRunningId()) return;

    console.info('[OTA]: fetching update');
    onFetching();
    const { isNew } = await withTimeLimit(
      updateService.fetchUpdateAsync(),
      LONGEST_DOWNLOAD_MS,
      'The download took too long',
    );
    if (!isNew) return;

    onFetched();
    console.info('[OTA]: applying update');
    await reloadAsync();
  } catch (error) {
    if (error instanceof Error) cache.set('otaError', String(error));
  }
}
