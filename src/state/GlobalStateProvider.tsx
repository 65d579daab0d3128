import { type PropsWithChildren, useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { addSignOutTask } from '@/core/storage/signOutTasks';
import {
  removeAppliedOffersInStorage,
  removeAppliedRewardsInStorage,
  removeSelectedOfferInStorage,
} from './loyalty/loyaltyStorage';
import { createStore, resetState } from './store';
import { syncWithStorage } from './syncWithStorage';

// Reads the storage when the store is created. In an effect it would be too late: effects of children would write
// their empty lists first.
function createSyncedStore() {
  const store = createStore();
  store.dispatch(syncWithStorage());
  return store;
}

/** Stands where the storage mirror has been read. */
export function GlobalStateProvider({ children }: PropsWithChildren) {
  const [store] = useState(createSyncedStore);
  useEffect(
    () =>
      addSignOutTask(() => {
        removeAppliedOffersInStorage();
        removeSelectedOfferInStorage();
        removeAppliedRewardsInStorage();
        store.dispatch(resetState());
      }),
    [store],
  );
  return <Provider store={store}>{children}</Provider>;
}
