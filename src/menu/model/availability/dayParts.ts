/*
 * Decides whether a menu object may be sold in the active day parts, by comparing the keys listed
 * on it with theirs. The keys come from the object or, for a combo, from its main item, and an
 * object without keys is sold all day.
 */
import { getMenuObjectLimitPerOrder } from '@/cart/model/cartQuantity';
import { isCombo, isItem, isOfferDocument, isPicker, isSection, MenuObjectTypes } from '../menuObject';

export const DAY_PART_SELECTIONS = {
  DAYTIME_KEY: 'Main Menu',
  BREAKFAST_KEY: 'Breakfast',
  ALL_KEY: 'all',
  /** Another brand's breakfast, which some stores also serve. */
  DAWN_STACK: 'Dawn Stack',
} as const;

export const HAPPY_HOUR_SECTION_DAY_PARTS: readonly string[] = ['happy hour'];

interface Keyed {
  key: string;
}

type MaybeObject = object | null | undefined;

/** Products with a limit per order are sold during the happy hour only. */
export const isHappyHourMenuObject = (object: MaybeObject) => Boolean(getMenuObjectLimitPerOrder(object));

/**
 * A limit per order is looked at first, so it overrides the day parts that the object lists
 * itself.
 */
function listedDayParts(object: MaybeObject): readonly string[] | null | undefined {
  if (isHappyHourMenuObject(object)) return HAPPY_HOUR_SECTION_DAY_PARTS;
  if (isItem(object)) return object.operationalItem?.daypart;
  if (isCombo(object)) return listedDayParts(object.mainItem);
  return isSection(object) || isOfferDocument(object) ? object.daypart : [];
}

/** In lower case. None means all day. */
export const getMenuItemDayParts = (object: MaybeObject): string[] =>
  (listedDayParts(object) ?? []).map((key) => key.toLowerCase());

/**
 * The happy hour check precedes the picker's, so a picker with a limit is judged by itself and not
 * by its choices. An offer and its product must both qualify, whereas a discount adds no
 * condition.
 */
export function isAvailableForActiveDayParts(activeDayParts: readonly Keyed[], object: MaybeObject): boolean {
  if (!object) return false;
  const qualifies = (each: MaybeObject) => {
    const keys = getMenuItemDayParts(each);
    return keys.length === 0 || getNextMatchingDayPart(keys, activeDayParts) !== undefined;
  };
  if (isHappyHourMenuObject(object)) return qualifies(object);
  if (isOfferDocument(object) && object.option && object.option._type !== MenuObjectTypes.OFFER_DISCOUNT) {
    return qualifies(object) && qualifies(object.option);
  }
  // One choice sold now keeps the picker; an empty list of choices makes it unavailable.
  if (isPicker(object) && object.options) return object.options.some(({ option }) => qualifies(option));
  return qualifies(object);
}

/**
 * The order of the day parts decides which match is returned, not the order of the keys. Case is
 * ignored, so "main menu" finds "Main Menu".
 */
export function getNextMatchingDayPart<Part extends Keyed>(
  keys: readonly string[],
  dayParts: readonly Part[],
) {
  return dayParts.find(({ key }) => keys.some((each) => each.toLowerCase() === key.toLowerCase()));
}

/**
 * Unlike the search above, this one needs the exact case.
 */
export const findDayPart = <Part extends Keyed>(key: string, dayParts: readonly Part[]) =>
  dayParts.find((dayPart) => dayPart.key === key);

export const findDawnStackDayPart = <Part extends Keyed>(dayParts: readonly Part[]) =>
  findDayPart(DAY_PART_SELECTIONS.DAWN_STACK, dayParts);

export const isDawnStackObject = (object: MaybeObject) =>
  getMenuItemDayParts(object).includes(DAY_PART_SELECTIONS.DAWN_STACK.toLowerCase());

export const daypartDaytimeTransformer = <Text>(
  dayPart: Keyed & { label: Text; formattedDaytimeMessage: Text },
) => (dayPart.key === DAY_PART_SELECTIONS.BREAKFAST_KEY ? dayPart.label : dayPart.formattedDaytimeMessage);
