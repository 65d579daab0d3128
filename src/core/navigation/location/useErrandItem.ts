import { useSyncExternalStore } from 'react';
import { useStableCallback } from '../../utils/useStableCallback';
import type { Errand } from './errand';
import { useLocationContext } from './locationContext';

/** Something that a feature does for the guest once they have chosen a store. */
export function useErrandItem<Item>(kind: Errand['kind']) {
  const { errand } = useLocationContext();
  const held = useSyncExternalStore(errand.subscribe, errand.get);
  const take = useStableCallback(() => errand.take(kind) as Item | null);
  return {
    item: held.kind === kind ? (held.item as Item) : null,
    isStoreChosen: held.isStoreChosen,
    setItem: useStableCallback((item: Item | null) => void (item ? errand.waitFor(kind, item) : take())),
    take,
  };
}
