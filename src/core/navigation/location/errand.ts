import { cache } from '../../container/cache';
import { now } from '../../time/clock';
import { createObservable } from '../../utils/observable';

/** The key in the app's cache of the home screen's tile that waits for a store. It outlives a restart. */
export const WAITING_TILE = 'showToast';
export const WAITS_FOR_MS = 10 * 60_000;

/** What a guest is choosing a store for: a page to return to, and at most one thing to do once they have chosen. */
export interface Errand {
  /** Empty for the menu. */
  returnTo: string;
  kind?: 'menuItem' | 'menuItemChoices' | 'pastOrder' | 'recentItem';
  item?: unknown;
  isStoreChosen: boolean;
  since: number;
}

const nothing: Errand = { returnTo: '', isStoreChosen: false, since: 0 };

export function createErrand() {
  const { get, set, subscribe } = createObservable(nothing);
  const update = (changes: Partial<Errand>) => set({ ...get(), since: now().getTime(), ...changes });
  const drop = () => {
    set(nothing);
    cache.delete(WAITING_TILE);
  };
  return {
    get,
    subscribe,
    drop,
    returnTo: (path: string) => update({ returnTo: path, isStoreChosen: false }),
    waitFor: (kind: Errand['kind'], item: unknown) => update({ kind, item, isStoreChosen: false }),
    /** The guest has a store. What waits is now due, and the page to return to is given out, once. */
    storeChosen() {
      const { returnTo } = get();
      update({ returnTo: '', isStoreChosen: true });
      return returnTo;
    },
    /** Whoever leaves the choice without a store has given up what it was for. */
    choiceLeft() {
      if (!get().isStoreChosen) drop();
    },
    /** Gives out what waits, once, and only while the guest can still remember it. */
    take(kind: Errand['kind']) {
      const errand = get();
      if (errand.kind !== kind) return null;
      set({ ...errand, kind: undefined, item: undefined });
      return now().getTime() - errand.since < WAITS_FOR_MS ? errand.item : null;
    },
  };
}

export type ErrandDesk = ReturnType<typeof createErrand>;
