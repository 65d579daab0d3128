import { CartEntryType } from '@/core/constants/ordering';
import type { CartEntry } from './cartEntry';

/** The line and everything in it, each line before its children. */
export const flattenEntry = (entry: CartEntry): CartEntry[] => [
  entry,
  ...(entry.children ?? []).flatMap(flattenEntry),
];

export const existsInEntries = ({ _id }: { _id: string }, entries: readonly CartEntry[]) =>
  entries.flatMap(flattenEntry).some((line) => line._id === _id);

/** Puts the line in the place of the one with its `cartId`, else at the end. */
export function replaceEntryArrayItem(entries: readonly CartEntry[], entry: CartEntry) {
  const place = entries.findIndex(({ cartId }) => String(cartId) === String(entry.cartId));
  return place < 0 ? [...entries, entry] : entries.map((line, index) => (index === place ? entry : line));
}

/** Replaces the first line with that content id, however deep it lies. */
export function replaceEntry(entries: readonly CartEntry[], id: string, replacement: CartEntry): CartEntry[] {
  const place = entries.findIndex((line) => existsInEntries({ _id: id }, [line]));
  return entries.map((line, index) => {
    if (index !== place) return line;
    return line._id === id
      ? replacement
      : { ...line, children: replaceEntry(line.children, id, replacement) };
  });
}

export function findEntriesByCmsId(entries: readonly CartEntry[], id: string) {
  for (const rootEntry of entries) {
    const childEntry = flattenEntry(rootEntry).find(({ _id }) => _id === id);
    if (childEntry) return { rootEntry, childEntry };
  }
  return { rootEntry: null, childEntry: null };
}

/** Calls `report` for each line whose content id is among `ids`, except for lines of offers in `knownEntries`. */
export function validateCartEntries(
  entries: readonly CartEntry[],
  knownEntries: readonly Pick<CartEntry, 'cartId'>[],
  ids: ReadonlySet<string>,
  report: (entry: CartEntry) => void,
) {
  const isKnownOffer = ({ type, cartId }: CartEntry) =>
    (type === CartEntryType.offerCombo || type === CartEntryType.offerItem) &&
    knownEntries.some((known) => known.cartId === cartId);
  for (const entry of entries) if (ids.has(entry._id) && !isKnownOffer(entry)) report(entry);
}

/** Each `cartId` once, where it first occurs. */
export const unionByCartId = (...lists: (readonly CartEntry[])[]) =>
  lists
    .flat()
    .filter((entry, index, all) => all.findIndex(({ cartId }) => cartId === entry.cartId) === index);

/** A donation, a discount or an extra, such as cutlery, can only go with something else. */
const isProduct = ({ isDonation, isExtra, type }: CartEntry) =>
  !isDonation && !isExtra && type !== CartEntryType.offerDiscount;

export const countProducts = (entries: readonly CartEntry[]) => entries.filter(isProduct).length;

/** Whether the lines make an order. */
export const hasOrderableLine = (entries: readonly CartEntry[]) => entries.some(isProduct);

export const isOfferType = (type: string) => /^offer/i.test(type);

export const mapEntryTypeToOfferType = (type: CartEntryType) =>
  type === CartEntryType.combo || type === CartEntryType.offerCombo
    ? CartEntryType.offerCombo
    : CartEntryType.offerItem;

/** The line with the type that the menu's functions know: an offer's combo or item counts as an ordinary one. */
export function withoutOfferType(entry: CartEntry): CartEntry {
  if (entry.type === CartEntryType.offerCombo) return { ...entry, type: CartEntryType.combo };
  if (entry.type === CartEntryType.offerItem) return { ...entry, type: CartEntryType.item };
  return entry;
}
