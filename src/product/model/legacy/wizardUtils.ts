import {
  type Combo,
  type ComboSlot,
  ComboUIPattern,
  type Item,
  isCombo,
  type LocaleText,
  type MenuObject,
  type PickerAspect,
} from '@/menu/model/menuObject';
import type { ComboSlotChoice, PickerSelections } from '@/menu/model/selections';

export const getTotalQuantity = (entries: readonly { quantity: number }[]) =>
  entries.reduce((total, { quantity }) => total + quantity, 0);

/** The entries with a new quantity of one item, which moves to the end as the youngest. */
export function getNewSelections(entries: readonly ComboSlotChoice[], item: Item, quantity: number) {
  const isOfItem = ({ option }: ComboSlotChoice) => option.option._id === item._id;
  const changed = entries.map((entry) => (isOfItem(entry) ? { ...entry, quantity } : entry));
  const last = changed.findLast(isOfItem);
  return last ? [...changed.filter((entry) => entry !== last), last] : changed;
}

/** The same, with one unit taken from the oldest entry when the slot runs over. */
export function getSelectionsBasedOnMaxAmount(
  entries: readonly ComboSlotChoice[],
  item: Item,
  maxAmount: number,
  quantity: number,
): ComboSlotChoice[] {
  const changed = getNewSelections(entries, item, quantity);
  const [oldest, ...others] = changed;
  if (!oldest) return [];
  const left = getTotalQuantity(changed) > maxAmount ? Math.max(0, oldest.quantity - 1) : oldest.quantity;
  return left === 0 ? others : [{ ...oldest, quantity: left }, ...others];
}

interface ChosenAspectsInput {
  pickerAspects?: readonly PickerAspect[] | null;
  pickerSelections: PickerSelections;
  step: number;
  uiPattern?: string | null;
}

export const getChosenPickerAspectOptions = ({
  pickerAspects,
  pickerSelections,
  step,
  uiPattern,
}: ChosenAspectsInput) =>
  pickerAspects
    ?.slice(0, uiPattern === ComboUIPattern.series ? step + 1 : undefined)
    .flatMap(
      ({ _id, pickerAspectOptions }) =>
        pickerAspectOptions?.find(({ identifier }) => identifier === pickerSelections[_id]) ?? [],
    );

/** `isOffset` is true if the first step is for the main item instead of the first slot. */
export const getComboSlotId = (comboSlots: readonly ComboSlot[], step: number, isOffset: boolean) =>
  step > 0 ? (comboSlots[isOffset ? step - 1 : step]?._id ?? null) : null;

export const getDescriptionText = (entries?: readonly { description?: LocaleText | null }[] | null) =>
  (entries ?? []).flatMap(({ description }) => description?.locale || []).join(' ');

export const getIsComboInSeries = (menuObject?: MenuObject | null) =>
  isCombo(menuObject) && menuObject.uiPattern === ComboUIPattern.series;

type OfferPrices = Partial<Record<'marketPrice' | 'offerPrice' | 'restaurantPosPrice', number | null>>;

export const getOfferPrice = ({ marketPrice, offerPrice, restaurantPosPrice }: OfferPrices) =>
  marketPrice || restaurantPosPrice || offerPrice || 0;

export const getShouldShowModifiers = (step: number) => step === 0;

export const getTitleText = (title: string) => title;

/** The slots that this step shows. If the main item has options, the first step shows only those. */
export function getSlotsOfStep(combo: Combo, step: number) {
  const slots = combo.options ?? [];
  if (!getIsComboInSeries(combo)) return slots;
  const isOffset = Boolean(combo.mainItem?.options?.length);
  if (step === 0) return isOffset ? [] : slots.slice(0, 1);
  return slots.filter(({ _id }) => _id === getComboSlotId(slots, step, isOffset));
}
