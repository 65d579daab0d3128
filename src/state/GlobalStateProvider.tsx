import { type PropsWithChildren, useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { addSignOutTask } from '@/core/storage/signOutTasks';
import { createStore, resetState } from './store';
import { syncWithStorage } from './syncWithStorage';

/** Stands where the storage mirror has been read. */
export function GlobalStateProvider({ children }: PropsWithChildren) {
  const [store] = useState(createStore);
  useEffect(() => {
    store.dispatch(syncWithStorage());
    return addSignOutTask(() => {
      store.dispatch(resetState());
    });
  }, [store]);
  return <Provider store={store}>{children}</Provider>;
}
