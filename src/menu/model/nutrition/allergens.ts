/*
 * Turns a record of allergen levels into lists of translated names, one group for each level.
 * `getAllergenGroups` runs the single-level helpers over three levels in a fixed order and drops
 * the groups that stay empty. The text id for a level is looked up separately with
 * `allergenIncludesToIntlId`.
 */
import { AllergenIncludes, type AllergenKey, type Allergens } from './nutritionRecords';

export interface AllergenGroup {
  allergenIncludes: AllergenIncludes;
  allergenNames: string[];
}

/** An allergen's key is the id of its name. */
type Translate = (id: AllergenKey) => string;

/**
 * Levels are compared strictly, so a null level or a `__typename` string beside the levels matches
 * nothing. A missing record gives an empty list.
 */
export const getAllergenNamesForInclude = (
  allergens: Allergens | null | undefined,
  level: AllergenIncludes,
  translate: Translate,
) =>
  Object.entries(allergens ?? {})
    .filter(([, each]) => each === level)
    .map(([key]) => translate(key as AllergenKey));

export const getAllergenGroupForInclude = (
  allergens: Allergens | null | undefined,
  level: AllergenIncludes,
  translate: Translate,
): AllergenGroup => ({
  allergenIncludes: level,
  allergenNames: getAllergenNamesForInclude(allergens, level, translate),
});

/** The most certain first; levels without allergens are left out. */
export const getAllergenGroups = (allergens: Allergens | null | undefined, translate: Translate) =>
  [AllergenIncludes.Contains, AllergenIncludes.MayContain, AllergenIncludes.CookedInSameEquipment]
    .map((level) => getAllergenGroupForInclude(allergens, level, translate))
    .filter(({ allergenNames }) => allergenNames.length > 0);

/** Each text takes the names as `allergens`. */
export function allergenIncludesToIntlId(level: number) {
  // Any other level gives undefined instead of an id, so a caller has to cope with having no text.
  switch (level) {
    case AllergenIncludes.Contains:
      return 'containsAllergens';
    case AllergenIncludes.MayContain:
      return 'mayContainAllergens';
    case AllergenIncludes.CookedInSameEquipment:
      return 'mayContainAllergensViaSharedEquipment';
    default:
      return undefined;
  }
}
