import {
  isCombo,
  isItem,
  type MenuPromotion,
  type Picker,
  type PickerAspect,
  type PickerOption,
} from '@/menu/model/menuObject';
import type { PickerCalorieMap } from '@/menu/model/nutrition/calorieTexts';
import { pickerAspectOptHasResolution } from '@/menu/model/pickers';
import type { PickerSelections } from '@/menu/model/selections';

export const getChosenIdentifiers = (aspects: readonly PickerAspect[], chosen: PickerSelections) =>
  aspects.map(({ _id }) => chosen[_id] ?? '');

/** The values of the aspect at that place which still lead to an option, given the aspects before it. */
export function getShownValues(picker: Picker, chosen: PickerSelections, index: number) {
  const aspects = picker.pickerAspects ?? [];
  const aspect = aspects[index];
  const before = Object.fromEntries(aspects.slice(0, index).map(({ _id }) => [_id, chosen[_id] ?? '']));
  return (aspect?.pickerAspectOptions ?? []).filter(({ identifier }) =>
    pickerAspectOptHasResolution({ ...before, [aspect._id]: identifier }, picker.options),
  );
}

/** Sets one aspect, and brings each later one into line with all that come before it. */
export function changeAspect(picker: Picker, chosen: PickerSelections, place: number, identifier: string) {
  const next = { ...chosen };
  for (const [index, { _id }] of (picker.pickerAspects ?? []).entries()) {
    if (index === place) next[_id] = identifier;
    if (index <= place) continue;
    const valid = getShownValues(picker, next, index).map((value) => value.identifier);
    if (valid.length === 0) delete next[_id];
    else if (!valid.includes(next[_id])) next[_id] = valid[0];
  }
  return next;
}

/** The part of the calorie map beneath these values of the first aspects. */
export const walkCalorieMap = (map: PickerCalorieMap | undefined, identifiers: readonly string[]) =>
  identifiers.reduce<PickerCalorieMap | undefined>((node, identifier) => {
    const next = node?.[identifier];
    return typeof next === 'object' ? next : undefined;
  }, map);

export const getPromotionKey = (aspectId: string, identifier: string) => `${aspectId}-${identifier}`;

/** Each option's promotion, under the value of its last aspect. */
export function createPickerPromotionMap(options?: readonly PickerOption[] | null) {
  const promotions: Record<string, MenuPromotion> = {};
  for (const { option, pickerItemMappings } of options ?? []) {
    const last = pickerItemMappings?.at(-1);
    if (!last || !(isItem(option) || isCombo(option)) || !option.promotion) continue;
    promotions[getPromotionKey(last.pickerAspect._id, last.pickerAspectValueIdentifier)] = option.promotion;
  }
  return promotions;
}
