import type { MessageId } from '@/core/locale/messageId';
import type { AllergenGroup } from '@/menu/model/nutrition/allergens';
import { AllergenIncludes } from '@/menu/model/nutrition/nutritionRecords';

/** In the order of the code's characters. */
const levels = [
  [AllergenIncludes.CookedInSameEquipment, 'maybeCookedOnAllergens'],
  [AllergenIncludes.MayContain, 'maybeAllergens'],
  [AllergenIncludes.Contains, 'allergens'],
] as const;

const messageByCode: Record<string, MessageId> = {
  '000': 'allergensDisclaimerUnknown',
  '001': 'allergensDisclaimerContains',
  '010': 'allergensDisclaimerMayContain',
  '011': 'allergensDisclaimerContainsAndMayContain',
  '100': 'allergensDisclaimerMayBeCookedOn',
  '101': 'allergensDisclaimerContainsAndMayBeCookedOn',
  '110': 'allergensDisclaimerMayContainAndMayBeCookedOn',
  '111': 'allergensDisclaimerContainsAndMayContainAndMayBeCooked',
};

/** The message for the levels that are present, and the allergens' names by its placeholders. */
export function getAllergenSentence(groups: readonly AllergenGroup[]) {
  const names: Record<string, string> = {};
  let code = '';
  for (const [level, placeholder] of levels) {
    const group = groups.findLast(({ allergenIncludes }) => allergenIncludes === level);
    if (group) names[placeholder] = group.allergenNames.join(', ');
    code += group ? '1' : '0';
  }
  return { id: messageByCode[code], names };
}

/** The groups of all parts of a meal as one, each allergen at the highest level that any part has it. */
export function mergeAllergenGroups(groups: readonly AllergenGroup[]): AllergenGroup[] {
  const named = new Set<string>();
  return [...levels].reverse().flatMap(([allergenIncludes]) => {
    const atLevel = groups.filter((group) => group.allergenIncludes === allergenIncludes);
    const allergenNames = [...new Set(atLevel.flatMap((group) => group.allergenNames))].filter(
      (name) => !named.has(name),
    );
    for (const name of allergenNames) named.add(name);
    return allergenNames.length > 0 ? { allergenIncludes, allergenNames } : [];
  });
}
