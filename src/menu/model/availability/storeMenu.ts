import { isOfferDocument, isPicker, isSection } from '../menuObject';
import { isDayPartOutOfTimeInterval, placeWindow } from './dayPartWindows';

export interface Amounts {
  default?: number | null;
  min?: number | null;
  max?: number | null;
}

/** How one store sells a menu object, or a modifier. */
export interface StoreMenuEntry {
  /** The object's `_id`, or the modifier's `_key`. */
  id: string;
  isAvailable: boolean;
  /** Cents. */
  price?: (Amounts & { overrides?: { key: string; price: number }[] | null }) | null;
  calories?: Amounts | null;
  /** "HH:mm". Missing if the entry is sold all day, or if the tills don't report hours. */
  hours?: { start: string; end: string } | null;
}

export type StoreMenu = ReadonlyMap<string, StoreMenuEntry>;

export const indexStoreMenu = (entries: readonly StoreMenuEntry[]): StoreMenu =>
  new Map(entries.map((entry) => [entry.id, entry]));

/** Anything with the id of a menu object. */
export type Listed = { _id?: string | null } | null | undefined;

/** Returns the available entries if `returnArray` is set, otherwise whether there are any. */
export interface GetAvailableItems {
  (question: { menuData: Listed; date?: Date; returnArray: true }): StoreMenuEntry[];
  (question: { menuData: Listed; date?: Date; returnArray?: false }): boolean;
}

function isSoldAt({ isAvailable, hours }: StoreMenuEntry, moment: Date) {
  if (!isAvailable || !hours) return isAvailable;
  const interval = placeWindow(hours.start, hours.end, moment);
  return !isDayPartOutOfTimeInterval({ currentUserTime: moment, interval });
}

function getParts(object: Listed): readonly Listed[] {
  if (isPicker(object)) return (object.options ?? []).map(({ option }) => option);
  if (isOfferDocument(object)) return [object.option];
  return isSection(object) ? (object.options ?? []) : [];
}

/** The object's entry, followed by those of its choices. Empty if the object isn't sold at that moment. */
export function findAvailableEntries(storeMenu: StoreMenu, object: Listed, moment: Date): StoreMenuEntry[] {
  const own = storeMenu.get(object?._id ?? '');
  if (own && !isSoldAt(own, moment)) return [];
  const ofParts = getParts(object).flatMap((part) => findAvailableEntries(storeMenu, part, moment));
  return own ? [own, ...ofParts] : ofParts;
}

/** When something is next added to the menu or removed from it. At midnight at the latest. */
export function getNextMenuChange(storeMenu: StoreMenu | undefined, moment: Date): Date {
  const midnight = new Date(moment.getFullYear(), moment.getMonth(), moment.getDate() + 1);
  const windows = new Map(
    [...(storeMenu?.values() ?? [])].map(({ hours }) => [JSON.stringify(hours), hours]),
  );
  return [...windows.values()]
    .flatMap((hours) => (hours ? Object.values(placeWindow(hours.start, hours.end, moment)) : []))
    .reduce((next, time) => (time >= moment && time < next ? time : next), midnight);
}
