import { isRecord } from '@/core/utils/general';
import {
  type Item,
  isCombo,
  isItem,
  isPicker,
  isSection,
  type MenuObject,
  MenuObjectTypes,
} from './menuObject';
import { modifiersForItem } from './product/modifiers';

/** Merges records and lists at every depth. Where both have a value, the second one wins. */
export function mergeDeeply(first: unknown, second: unknown): unknown {
  if (Array.isArray(first) && Array.isArray(second)) {
    const length = Math.max(first.length, second.length);
    return Array.from({ length }, (_, index) => mergeDeeply(first[index], second[index]));
  }
  if (!isRecord(first) || !isRecord(second)) return second === undefined ? first : second;
  const keys = Object.keys({ ...first, ...second });
  return Object.fromEntries(keys.map((key) => [key, mergeDeeply(first[key], second[key])]));
}

function withType<Record extends object>(record: Record, _type: MenuObjectTypes): Record {
  const { type: _, ...rest } = record as Record & { type?: unknown };
  return { ...rest, _type } as Record;
}

/**
 * Copies the object with every item in it changed, at any depth. What isn't published is null: choices without an item
 * are dropped, and a picker's option stands for no value of an aspect that is missing.
 */
function mapItems<Kind extends MenuObject>(object: Kind, change: (item: Item) => Item): Kind {
  const mapChoices = <Choice extends { option: MenuObject }>(choices: Choice[] | null | undefined) =>
    choices
      ?.filter(({ option }) => option)
      .map((each) => ({ ...each, option: mapItems(each.option, change) }));

  if (isItem(object)) return change(object) as Kind;
  if (isSection(object)) return { ...object, options: object.options?.map((each) => mapItems(each, change)) };
  if (isPicker(object)) {
    const options = mapChoices(object.options)?.map((each) => ({
      ...withType(each, MenuObjectTypes.PICKER_OPTION),
      pickerItemMappings: each.pickerItemMappings?.filter(({ pickerAspect }) => pickerAspect),
    }));
    return { ...object, options };
  }
  if (!isCombo(object)) return object;
  const options = object.options?.map((slot) => ({ ...slot, options: mapChoices(slot.options) }));
  return { ...object, mainItem: object.mainItem ? change(object.mainItem) : null, options };
}

/** Sets the `_type` of nested records, since the content system's can't be relied on. */
export const fixTypes = <Kind extends MenuObject>(object: Kind): Kind =>
  mapItems(object, (item) => ({
    ...item,
    options: item.options?.map((option) => ({
      ...withType(option, MenuObjectTypes.ITEM_OPTION),
      options: option.options?.map((each) => withType(each, MenuObjectTypes.ITEM_OPTION_MODIFIER)),
    })),
  }));

const isMenuObject = (object: object | null | undefined): object is MenuObject =>
  [isItem, isCombo, isPicker, isSection].some((isKind) => isKind(object));

/** Gives every item its modifiers in the form that product pages and the cart use. */
export function remapItemOptions(objects: readonly object[]): (MenuObject | null)[];
export function remapItemOptions(object: object | null | undefined): MenuObject | null;
export function remapItemOptions(data: object | null | undefined) {
  if (Array.isArray(data)) return data.map((each: object) => remapItemOptions(each));
  return isMenuObject(data) ? mapItems(data, modifiersForItem) : null;
}

/** A document of the content system as the menu's rules take it; nothing when it is no menu object. */
export const toMenuObject = (document: object | null | undefined) =>
  isMenuObject(document) ? remapItemOptions(fixTypes(document)) : null;
