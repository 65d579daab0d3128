import { type Combo, type Item, isItem, isPicker, type MenuObject, type Picker } from '../menuObject';
import { getDefaultPickerOption } from '../pickers';
import { type CalorieRange, getCaloriesRange, getItemCalories } from './calories';

export const Joule = { UNIT: 'kJ', CONVERSION: 4.184 } as const;

/** Prints kilocalories, as such or converted; "none" leaves the unit out. */
export type EnergyFormatter = (kilocalories: number | null | undefined, unit?: 'none') => string;

interface RangeToPrint {
  min: number | null | undefined;
  max?: number | null;
  /** The number of choices that are still open. For two, both values are shown: "200/450". */
  length?: number;
  formatFn: EnergyFormatter;
}

export function formatCalorieRange({ min, max = null, length = 1, formatFn }: RangeToPrint): string {
  if (min == null || min === Number.POSITIVE_INFINITY) return '';
  const low = formatFn(min);
  const high = max ? formatFn(max) : low;
  return high === low ? low : `${formatFn(min, 'none')}${length === 2 ? '/' : ' - '}${high}`;
}

export const getFormattedCalorieRange = (object: MenuObject | null | undefined, formatFn: EnergyFormatter) =>
  formatCalorieRange({ ...getCaloriesRange(object), formatFn });

export function getFormattedCalorieDefault(object: MenuObject | null | undefined, formatFn: EnergyFormatter) {
  if (isItem(object)) return formatFn(getItemCalories(object));
  if (!isPicker(object)) return getFormattedCalorieRange(object, formatFn);
  const usual = getDefaultPickerOption(object);
  return usual ? formatFn(getItemCalories(usual)) : '';
}

// Groups of three digits follow a comma or a hard space; any other comma is a decimal sign.
const PRINTED_NUMBER = /(\d+(?:[,\u00a0\u202f]\d{3}(?!\d))*)(?:[.,](\d+))?/g;

/** For calories that are only known as text. Where the numbers are known, use `formatCalorieRange` instead. */
export function formatCaloriesToJoulesFromString(text: string, formatJoules: EnergyFormatter): string {
  const values = [...text.matchAll(PRINTED_NUMBER)].map(([, whole = '', decimals = '0']) =>
    formatJoules(Number(`${whole.replace(/\D/g, '')}.${decimals}`), 'none'),
  );
  return values.length > 0 ? `${values.join(' - ')} ${Joule.UNIT}` : '';
}

/**
 * A tree with one level for each aspect of a picker. The keys are the aspects' values, and the leaves are calories.
 */
export interface PickerCalorieMap {
  [identifier: string]: PickerCalorieMap | number;
}

const getLeafCalories = (option: Item | Combo, withModifiers: boolean) =>
  (withModifiers && isItem(option) ? option.nutritionWithModifiers?.calories : null) ??
  getItemCalories(option);

export function buildCalorieMapForPickerPossibilities(
  picker: Picker,
  withModifiers = false,
): PickerCalorieMap {
  const map: PickerCalorieMap = {};
  for (const { option, pickerItemMappings } of picker.options ?? []) {
    const path = (picker.pickerAspects ?? []).flatMap(
      ({ _id }) =>
        pickerItemMappings?.find(({ pickerAspect }) => pickerAspect._id === _id)
          ?.pickerAspectValueIdentifier ?? [],
    );
    const last = path.pop();
    if (last === undefined) continue;
    let level = map;
    for (const identifier of path) {
      const next = level[identifier];
      level[identifier] = typeof next === 'object' ? next : {};
      level = level[identifier];
    }
    level[last] ??= getLeafCalories(option, withModifiers);
  }
  return map;
}

const leavesOf = (node: PickerCalorieMap | number): number[] =>
  typeof node === 'number' ? [node] : Object.values(node).flatMap(leavesOf);

export const reducePickerCalorieMapToRanges = (
  subMap: PickerCalorieMap | null | undefined,
): Record<string, CalorieRange> =>
  Object.fromEntries(
    Object.entries(subMap ?? {}).map(([identifier, node]) => {
      const leaves = leavesOf(node);
      return [identifier, { min: Math.min(...leaves), max: Math.max(...leaves) }];
    }),
  );

export const formattedCalorieMapForPickerAspectCalorieMap = (
  ranges: Record<string, CalorieRange>,
  formatFn: EnergyFormatter,
): Record<string, string> =>
  Object.fromEntries(
    Object.entries(ranges).map(([identifier, range]) => [
      identifier,
      formatCalorieRange({ ...range, formatFn }),
    ]),
  );
