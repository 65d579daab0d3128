/*
 * Turns a product and the guest's slot choices into a flat list of nutrition entries, each with
 * its facts and translated allergen groups. A plain item gives a list of one, labelled by the
 * caller. A combo gives its main item first, if it has one, and then what fills its visible slots.
 */
import { useIntl } from 'react-intl';
import { ComboSlotUiPattern } from '@/core/constants/ordering';
import { type Combo, type Item, isCombo } from '@/menu/model/menuObject';
import { getAllergenGroups } from '@/menu/model/nutrition/allergens';
import { sumModifierNutrition } from '@/menu/model/nutrition/nutrients';
import type { NutritionFactsEntry } from '@/menu/model/nutrition/nutritionFacts';
import { emptyNutritionFacts, type Nutrition } from '@/menu/model/nutrition/nutritionRecords';
import type { ComboSlotSelections } from '@/menu/model/selections';

interface NutritionFactsInput extends Pick<NutritionFactsEntry, 'itemName' | 'itemImage' | 'itemId'> {
  pickerSelection: Item | Combo;
  comboSlotSelections?: ComboSlotSelections;
  displayNutritionWithModifiersFromSanity?: boolean;
}

/** An entry for the item, or for each part of the combo that the guest sees. */
export function useNutritionFacts({
  pickerSelection: product,
  comboSlotSelections = {},
  itemName,
  itemImage,
  displayNutritionWithModifiersFromSanity: useContentTotals,
  itemId,
}: NutritionFactsInput): NutritionFactsEntry[] {
  const { formatMessage } = useIntl();
  const toEntry = (item: Item, facts: Nutrition) => ({
    itemName: item.name?.locale,
    itemImage: item.image,
    facts,
    allergenGroups: getAllergenGroups(item.allergens, (id) => formatMessage({ id })),
  });

  if (!isCombo(product)) {
    // The caller's name and image replace the product's own here, while a combo's entries keep
    // those of their items. `itemId` is added only when given, so otherwise the key is absent.
    const { additionalItemInformation } = product;
    const entry = toEntry(product, sumModifierNutrition(product, useContentTotals));
    return [{ ...entry, itemName, itemImage, additionalItemInformation, ...(itemId && { itemId }) }];
  }
  const { mainItem } = product;
  // Amounts aren't read: one selection with a quantity of 2 gives one entry, with the facts of a
  // single unit. An item without nutrition gets the empty record.
  const inSlots = Object.values(comboSlotSelections)
    .filter(({ data }) => data.uiPattern !== ComboSlotUiPattern.HIDDEN)
    .flatMap(({ selections }) => selections)
    .map(({ option: { option: item } }) => toEntry(item, item.nutrition ?? emptyNutritionFacts));
  return mainItem
    ? [toEntry(mainItem, sumModifierNutrition(mainItem, useContentTotals)), ...inSlots]
    : inSlots;
}
