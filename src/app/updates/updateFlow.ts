import { cache } from '@/core/container/cache';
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

function inTime<Result>(step: string, work: Promise<Result>, limitMs: number) {
  return new Promise<Result>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(`The ${step} took too long`)), limitMs);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

interface Listener {
  onFetching: () => void;
  onFetched: () => void;
}

/** Restarts the app into a newer update, if there is one. It never fails: the diagnostics show what went wrong. */
export async function runUpdate({ onFetching, onFetched }: Listener) {
  try {
    console.info('[OTA]: checking for update');
    const { isAvailable, manifest } = await inTime(
      'check',
      updateService.checkForUpdateAsync(),
      LONGEST_CHECK_MS,
    );
    if (!isAvailable || manifest?.id === updateService.getRunningId()) return;

    console.info('[OTA]: fetching update');
    onFetching();
    const { isNew } = await inTime('download', updateService.fetchUpdateAsync(), LONGEST_DOWNLOAD_MS);
    if (!isNew) return;

    onFetched();
    console.info('[OTA]: applying update');
    await reloadAsync();
  } catch (error) {
    if (error instanceof Error) cache.set('otaError', String(error));
  }
}
