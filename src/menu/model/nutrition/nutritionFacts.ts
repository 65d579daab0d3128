import type { Item } from '../menuObject';
import type { AllergenGroup } from './allergens';
import type { Nutrition } from './nutritionRecords';

/** One panel of the nutrition sheet. */
export interface NutritionFactsEntry {
  itemName?: string | null;
  itemImage?: Item['image'];
  facts: Nutrition;
  allergenGroups?: AllergenGroup[];
  additionalItemInformation?: Item['additionalItemInformation'];
  /** A menu object id, for analytics. */
  itemId?: string;
}

const PLACEHOLDER_NAMES = ['combo item', 'mix n match'];

/** Some combos have a main item that only holds the place. */
export const hasPanel = ({ itemName }: NutritionFactsEntry) =>
  !PLACEHOLDER_NAMES.includes(itemName?.toLowerCase() ?? '');

export const toLoggedItemPath = (itemId = '') =>
  `/menu/${itemId.replace(/^item-item_/, 'item-').replace(/^picker-picker_/, 'picker-')}`;

const US_ROWS = [
  'weight',
  'calories',
  'fat',
  'saturatedFat',
  'transFat',
  'cholesterol',
  'sodium',
  'carbohydrates',
  'fiber',
  'sugar',
  'proteins',
] as const;
const EU_ROWS = [
  'weight',
  'calories',
  'carbohydrates',
  'sugar',
  'fat',
  'saturatedFat',
  'proteins',
  'salt',
] as const;

const rowsByLayout = {
  us: US_ROWS.map((key) => ({ key, label: `us-${key}` as const })),
  eu: EU_ROWS.map((key) => ({ key, label: `eu-${key}` as const })),
};

export type NutrientRow = (typeof rowsByLayout)['us' | 'eu'][number] & { value: number };

/** The app's own tables. Only the European layout has values per 100 g, and only for a known weight. */
export function getNutrientRows(
  facts: Nutrition,
  layout: 'us' | 'eu',
  hidden: Partial<Record<string, boolean>>,
) {
  const rows = rowsByLayout[layout]
    .filter(({ key }) => !hidden[key])
    .map((row): NutrientRow => ({ ...row, value: facts[row.key] ?? 0 }));
  const withoutWeight = rows.filter(({ key }) => key !== 'weight');
  const { weight } = facts;
  return {
    perServing: weight === 0 ? withoutWeight : rows,
    perHundred:
      layout === 'eu' && weight
        ? withoutWeight.map((row) => ({ ...row, value: row.value / (weight / 100) }))
        : undefined,
  };
}
