import { useEffect, useState } from 'react';
import { defaultLogger } from '@/core/logging/defaultLogger';
import WebLocalStorage from '@/core/storage/webLocalStorage';
import { loadAhead } from './loadAhead';

export type StorageSyncState = 'SYNCING' | 'SYNCED' | 'HASERROR';

/** Follows the one reading of the device storage into memory, and what is loaded beside it. */
export function useWLStorageSync(): StorageSyncState {
  const [state, setState] = useState<StorageSyncState>('SYNCING');
  useEffect(() => {
    Promise.all([WebLocalStorage.sync(), loadAhead()]).then(
      () => setState('SYNCED'),
      (error) => {
        defaultLogger.error({ error, message: 'The device storage could not be read' });
        setState('HASERROR');
      },
    );
  }, []);
  return state;
}
