/*
 * Looks up the menu objects of cart entries in parallel and pairs each result with its entry. If
 * one lookup rejects, the whole call rejects.
 */
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import { maybeMapCartEntryToMenuObjectIdentifier } from '@/menu/model/identifiers';
import type { CartEntry } from '../model/cartEntry';

export function useCartEntriesMenuObjects() {
  const { asyncGetMenuObject } = useMenuOptionsContext();
  /** Lines that stand for no menu object, such as an offer's, are left out. */
  const getCartEntriesMenuObjects = useStableCallback((entries: readonly CartEntry[]) =>
    Promise.all(
      entries.flatMap((entry) => {
        // The mapping needs both `_id` and a name; an entry without an identifier yields an empty
        // array, which `flatMap` drops.
        const id = entry._id && entry.name && maybeMapCartEntryToMenuObjectIdentifier(entry);
        return id ? [asyncGetMenuObject(id).then(({ data }) => ({ data, entry }))] : [];
      }),
    ),
  );
  return { getCartEntriesMenuObjects };
}
