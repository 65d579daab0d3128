import { defaultLogger } from '@/core/logging/defaultLogger';
import type { ContentImage } from '@/ui/picture/imageAsset';
import { type Item, isCombo, isItem, isPicker, isSection, type LocaleText } from '../menuObject';
import { sumModifierNutrition } from './nutrients';
import type { Allergens, Nutrition } from './nutritionRecords';

/** One card of the nutrition explorer. */
export interface ExplorerProduct {
  _id: string;
  name: string;
  image?: ContentImage | null;
  /** With the default modifiers. */
  nutrition: Nutrition;
  allergens?: Allergens | null;
  additionalItemInformation?: Item['additionalItemInformation'];
}

/** An entry at the top of the menu. */
export interface ExplorerCategory {
  _id: string;
  name?: LocaleText | null;
  image?: ContentImage | null;
  carouselImage?: ContentImage | null;
}

export type ExplorerSection = [category: ExplorerCategory, products: ExplorerProduct[]];

interface ExplorerSwitches {
  /** An item without allergen levels is left out. */
  enableNutritionExplorerAllergens?: boolean;
  displayNutritionWithModifiersFromSanity?: boolean;
}

function leaveOut(reason: string, { _id }: { _id: string }): [] {
  defaultLogger.warn({ message: `${reason} ${_id}` });
  return [];
}

const numbersOf = (record?: object | null) =>
  Object.values(record ?? {}).filter((value) => typeof value === 'number');

function getItemProduct(item: Item, switches: ExplorerSwitches): ExplorerProduct[] {
  const nutrition = sumModifierNutrition(item, switches.displayNutritionWithModifiersFromSanity);
  if (!item.nutrition || !numbersOf(nutrition).some(Boolean)) {
    return leaveOut('No nutrition info available for Item', item);
  }
  if (switches.enableNutritionExplorerAllergens && numbersOf(item.allergens).length === 0) {
    return leaveOut('No allergen info available for Item', item);
  }
  const { _id, name, image, allergens, additionalItemInformation } = item;
  return [{ _id, name: name?.locale ?? '', image, nutrition, allergens, additionalItemInformation }];
}

/** A picker stands for its default choice, and a combo for its main item. */
export function getProductsForMenuObject({
  data,
  ...switches
}: ExplorerSwitches & { data: object }): ExplorerProduct[] {
  const productsOf = (inner: object) => getProductsForMenuObject({ data: inner, ...switches });
  if (isSection(data)) return (data.options ?? []).flatMap(productsOf);
  if (isPicker(data)) {
    // This answer is raw: an item that isn't published is null, and so is an aspect.
    const usual = data.options?.find(({ option }) => option)?.option;
    return usual
      ? productsOf(usual)
      : leaveOut('Unable to resolve default picker selection for Picker', data);
  }
  if (isCombo(data)) {
    return data.mainItem ? productsOf(data.mainItem) : leaveOut('Did not have main item on Combo', data);
  }
  return isItem(data) ? getItemProduct(data, switches) : [];
}

interface ExplorerMenu extends ExplorerSwitches {
  menu?: { options?: readonly ExplorerCategory[] | null } | null;
  categoryWhitelist?: readonly { _id: string }[] | null;
}

/** An item may stand in a section both alone and as a combo's main item. */
const onceEach = (products: ExplorerProduct[]) => [
  ...new Map(products.map((product) => [product._id, product])).values(),
];

export function getParsedMenuData({ menu, categoryWhitelist, ...switches }: ExplorerMenu): ExplorerSection[] {
  const listed = new Set(categoryWhitelist?.map(({ _id }) => _id));
  return (menu?.options ?? [])
    .filter(({ _id }) => listed.size === 0 || listed.has(_id))
    .map((data) => [data, onceEach(getProductsForMenuObject({ data, ...switches }))]);
}
