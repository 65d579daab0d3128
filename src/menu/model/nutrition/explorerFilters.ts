/*
 * Decides which products of the nutrition explorer stay visible under the chosen filters. Editors'
 * records are first turned into filters and groups with ids and plain lists, and `filterData` then
 * tests each product against them together with its category. Everything is joined by "and": a
 * product needs all filters, and a filter needs all its conditions. A condition that can't be
 * evaluated fails the product.
 */
import type { LocaleText } from '../menuObject';
import type { ExplorerProduct, ExplorerSection } from './explorerMenu';

/**
 * These must equal the `_type` of the stored conditions, since `holds` rejects a type it doesn't
 * know.
 */
export const ConditionType = {
  Allergen: 'conditionAllergen',
  Nutrition: 'conditionNutrition',
  ParentCategory: 'conditionParentCategory',
  ItemOneOf: 'conditionItemOneOf',
} as const;

export const ComparisonOperator = {
  LessThan: 'lessThan',
  GreaterThan: 'greaterThan',
  EqualTo: 'equalTo',
} as const;

/**
 * The identifier of a condition is used directly as a key of the product's nutrition, so a value
 * that isn't a key there never matches.
 */
export const NutritionIdentifier = {
  Calories: 'calories',
  Fat: 'fat',
  SaturatedFat: 'saturatedFat',
  TransFat: 'transFat',
  Cholesterol: 'cholesterol',
  Sodium: 'sodium',
  Carbohydrates: 'carbohydrates',
  Fiber: 'fiber',
  Sugar: 'sugar',
  Proteins: 'proteins',
  Salt: 'salt',
  Weight: 'weight',
} as const;

export const AllergenIdentifier = {
  Milk: 'milk',
  Soy: 'soy',
  Peanut: 'peanut',
  Gluten: 'gluten',
  Eggs: 'eggs',
  TreeNuts: 'treeNuts',
  Fish: 'fish',
  Wheat: 'wheat',
} as const;

/** Its `_type` says which of the other members count. */
export interface Condition {
  _type?: string | null;
  nutritionIdentifier?: string | null;
  allergenIdentifier?: string | null;
  comparisonOperator?: string | null;
  /**
   * 0 is a real value to compare with, while null or undefined makes the condition fail.
   */
  comparisonValue?: number | null;
  parentCategory?: { _id: string } | null;
  items?: readonly { _id: string }[] | null;
}

interface Described {
  _type?: string | null;
  description?: LocaleText | null;
}
type FilterRecord = Described & { conditions?: readonly Condition[] | null };
type FilterGroupRecord = Described & { filters?: readonly FilterRecord[] | null };

/** The editors' records have no id, so one is made from type and text. */
const identify = ({ _type, description }: Described) => ({
  _id: `${_type}-${description?.locale ?? ''}`,
  description: description?.locale ?? '',
});

/**
 * Missing conditions become an empty list, and a filter with an empty list lets every product
 * through.
 */
export const getFilter = (record: FilterRecord) => ({
  ...identify(record),
  conditions: record.conditions ?? [],
});
/**
 * The filters inside are prepared as well, so they can be handed to `filterData` as they are.
 */
export const getFilterGroup = (record: FilterGroupRecord) => ({
  ...identify(record),
  filters: (record.filters ?? []).map(getFilter),
});

export type Filter = ReturnType<typeof getFilter>;
export type FilterGroup = ReturnType<typeof getFilterGroup>;

function compare(record: object | null | undefined, key: string | null | undefined, condition: Condition) {
  const value = (record as Record<string, unknown> | null | undefined)?.[key ?? ''];
  const { comparisonOperator, comparisonValue } = condition;
  // An unknown value fails even "less than", so missing data is never read as 0. The loose check
  // on the other side catches null and undefined but lets 0 through.
  if (typeof value !== 'number' || comparisonValue == null) return false;
  if (comparisonOperator === ComparisonOperator.LessThan) return value < comparisonValue;
  if (comparisonOperator === ComparisonOperator.GreaterThan) return value > comparisonValue;
  // An operator that isn't one of the three ends here as false.
  return comparisonOperator === ComparisonOperator.EqualTo && value === comparisonValue;
}

/** The content system calls this allergen "peanut" in filters and "peanuts" in items. */
const toAllergenKey = (identifier?: string | null) =>
  identifier === AllergenIdentifier.Peanut ? 'peanuts' : identifier;

function holds(condition: Condition, product: ExplorerProduct, category: { _id: string }) {
  switch (condition._type) {
    case ConditionType.ParentCategory:
      // The category is the entry at the top of the menu, not the nearest section: a cookie in
      // "sweet" inside "food" belongs to "food".
      return condition.parentCategory?._id === category._id;
    case ConditionType.Nutrition:
      // These numbers include the default modifiers: a coffee of 240 with 50 of cream is compared
      // as 290.
      return compare(product.nutrition, condition.nutritionIdentifier, condition);
    case ConditionType.Allergen:
      return compare(product.allergens, toAllergenKey(condition.allergenIdentifier), condition);
    case ConditionType.ItemOneOf:
      // The product has the id of the item it was resolved to, so listing a picker or a combo by
      // its own id matches nothing.
      return condition.items?.some(({ _id }) => _id === product._id) ?? false;
    default:
      return false;
  }
}

export const evaluateFilter = (filter: Filter, product: ExplorerProduct, category: { _id: string }) =>
  filter.conditions.every((condition) => holds(condition, product, category));

/** Categories without matching products are kept, with an empty list. */
export const filterData = (sections: readonly ExplorerSection[], filters: readonly Filter[]) =>
  sections.map(
    ([category, products]): ExplorerSection => [
      category,
      products.filter((product) => filters.every((filter) => evaluateFilter(filter, product, category))),
    ],
  );
