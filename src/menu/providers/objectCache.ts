import { toMenuObjectId } from '../model/identifiers';
import { isSection, type MenuObject } from '../model/menuObject';

export interface CachedObject {
  /** Before filtering by availability, which depends on the time and the store. */
  raw: MenuObject | null;
  error?: Error;
}

/** Loaded menu objects by their menu object id, for one locale and store. */
export function createObjectCache(scope: string) {
  let objects: ReadonlyMap<string, CachedObject> = new Map();
  const running = new Map<string, Promise<CachedObject>>();
  const listeners = new Set<() => void>();

  function change(apply: (copy: Map<string, CachedObject>) => void) {
    const copy = new Map(objects);
    apply(copy);
    objects = copy;
    for (const listener of listeners) listener();
  }

  function settle(menuObjectId: string, loaded: CachedObject) {
    running.delete(menuObjectId);
    change((copy) => {
      copy.set(menuObjectId, loaded);
      // A section contains its products completely, but its inner sections only by name.
      for (const raw of (isSection(loaded.raw) && loaded.raw.options) || []) {
        if (!isSection(raw) && !copy.get(toMenuObjectId(raw))?.raw) copy.set(toMenuObjectId(raw), { raw });
      }
    });
    return loaded;
  }

  return {
    scope,
    read: () => objects,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Loads the object unless it is there or on its way. A failure comes as the answer's `error`. */
    request(menuObjectId: string, load: () => Promise<MenuObject | null>): Promise<CachedObject> {
      const held = objects.get(menuObjectId);
      if (held && !held.error) return Promise.resolve(held);
      const loading =
        running.get(menuObjectId) ??
        load().then(
          (raw) => settle(menuObjectId, { raw }),
          (error: Error) => settle(menuObjectId, { raw: null, error }),
        );
      running.set(menuObjectId, loading);
      return loading;
    },
    forgetFailure(menuObjectId: string) {
      if (objects.get(menuObjectId)?.error) change((copy) => copy.delete(menuObjectId));
    },
  };
}
