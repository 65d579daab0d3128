import type { CartEntryInput, FavoriteInput } from '@/api/main/generated/schema';
import { getCartEntryRef } from '@/menu/model/identifiers';
import type { ServerCartEntry } from './order/serverOrder';

/** Lines that a guest keeps under a name. */
export interface FavoriteOrder {
  favoriteId: string;
  name: string;
  entries: ServerCartEntry[];
  /** Identifies a favourite of a single line. Null if it has several. */
  ref?: string | null;
}

type Lines = readonly ServerCartEntry[];

const getFavoriteRef = ([only, ...others]: Lines) =>
  only && others.length === 0 ? getCartEntryRef(only) : null;

const withEntries = (favorite: FavoriteOrder, entries: ServerCartEntry[]): FavoriteOrder => ({
  ...favorite,
  entries,
  ref: getFavoriteRef(entries),
});

export const withoutEntry = (favorite: FavoriteOrder, lineId: string) =>
  withEntries(
    favorite,
    favorite.entries.filter((entry) => entry.lineId !== lineId),
  );

/** A changed line moves to the end. */
export const withEntry = (favorite: FavoriteOrder, entry: ServerCartEntry) =>
  withEntries(favorite, [...withoutEntry(favorite, entry.lineId).entries, entry]);

/** A single product is the same favourite however many of it are ordered. */
const describe = (lines: Lines) =>
  lines
    .map((line) => getCartEntryRef(lines.length === 1 ? { ...line, quantity: 1 } : line))
    .sort()
    .join();

/** The favourite that holds just these lines, in whatever order. */
export function findFavoriteOf(lines: Lines, favorites: readonly FavoriteOrder[]) {
  const wanted = describe(lines);
  return favorites.find(({ entries }) => describe(entries) === wanted);
}

/** The server returns more members than it accepts. Prices are left out because they depend on the store. */
const toLineInput = (line: ServerCartEntry): CartEntryInput => ({
  lineId: line.lineId,
  sanityId: line.sanityId,
  type: line.type,
  name: line.name,
  quantity: line.quantity,
  image: line.image,
  url: line.url,
  pickerSelections: line.pickerSelections,
  vendorConfigs: line.vendorConfigs,
  offerVendorConfigs: line.offerVendorConfigs,
  productHierarchy: line.productHierarchy,
  isDonation: line.isDonation,
  isExtra: line.isExtra,
  children: line.children?.map(toLineInput),
});

export const toFavoriteInput = (name: string, lines: Lines): FavoriteInput => ({
  name,
  ref: getFavoriteRef(lines),
  entries: lines.map(toLineInput),
});
