/**
 * Holds the vocabulary of nutrition data: a zero-filled record of nutrients, from which both the
 * key type and the runtime key list are derived, and the names and levels of allergens. A nutrient
 * added to the record thus reaches the type and the list together.
 */
export const emptyNutritionFacts = {
  calories: 0,
  energyKJ: 0,
  fat: 0,
  saturatedFat: 0,
  transFat: 0,
  cholesterol: 0,
  sodium: 0,
  salt: 0,
  carbohydrates: 0,
  fiber: 0,
  sugar: 0,
  proteins: 0,
  weight: 0,
  caloriesPer100: 0,
  energyKJPer100: 0,
  carbohydratesPer100: 0,
  sugarPer100: 0,
  fatPer100: 0,
  saturatedFatPer100: 0,
  proteinsPer100: 0,
  saltPer100: 0,
};

export type NutrientKey = keyof typeof emptyNutritionFacts;
/**
 * `Object.keys` is typed as `string[]`, hence the cast.
 */
export const nutrientKeys = Object.keys(emptyNutritionFacts) as NutrientKey[];

/** Calories are kilocalories; `units` names the other units. */
export type Nutrition = Partial<Record<NutrientKey, number | null>>;

/** Readable both ways: name to level and level to name. */
export const AllergenIncludes = {
  FreeFrom: 0,
  CookedInSameEquipment: 1,
  MayContain: 2,
  Contains: 3,
  0: 'FreeFrom',
  1: 'CookedInSameEquipment',
  2: 'MayContain',
  3: 'Contains',
} as const;
/**
 * Shares its name with the object above, so one import gives both. It admits the numbers, not the
 * names.
 */
export type AllergenIncludes = 0 | 1 | 2 | 3;

export type AllergenKey =
  | 'milk'
  | 'eggs'
  | 'fish'
  | 'peanuts'
  | 'shellfish'
  | 'treeNuts'
  | 'soy'
  | 'wheat'
  | 'mustard'
  | 'sesame'
  | 'celery'
  | 'lupin'
  | 'gluten'
  | 'sulphurDioxide';

/** Each allergen's `AllergenIncludes` level. */
export type Allergens = Partial<Record<AllergenKey, number | null>>;
