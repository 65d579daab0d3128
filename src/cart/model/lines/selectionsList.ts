/*
 * Lists the innermost entries of a cart line as the guest's selections; an entry with children is
 * represented by them.
 */
import { CartEntryType, ComboSlotUiPattern } from '@/core/constants/ordering';
import type { CartEntry } from '../cartEntry';

export interface EntrySelection {
  id: string;
  element: string;
}

const isLeftOut = ({ type, uiPattern }: CartEntry) =>
  uiPattern === ComboSlotUiPattern.COLLAPSED ||
  (type === CartEntryType.comboSlot && uiPattern === ComboSlotUiPattern.HIDDEN);

function listLeaves(entry: CartEntry): EntrySelection[] {
  // Leaving out an entry also drops everything beneath it, so this comes before the check for
  // children.
  if (isLeftOut(entry)) return [];
  if (!entry.children?.length) return [{ id: entry.cartId, element: entry.name ?? '' }];
  return entry.children.flatMap(listLeaves);
}

/** What the guest chose inside a line, as it is listed under it. */
export const getSelectionsListFromEntry = (entry?: CartEntry | null) =>
  entry?.children?.length ? listLeaves(entry) : [];
