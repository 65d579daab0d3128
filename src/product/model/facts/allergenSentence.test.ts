/*
 * Checks how allergen groups are merged across a meal's parts and how the result picks a message.
 */
import { getAllergenSentence, mergeAllergenGroups } from './allergenSentence';

test('a meal’s sentence names each allergen of every part once, at its highest level', () => {
  // Wheat at level 2 and Milk at level 1 are dropped because level 3 names them already. Fish
  // alone remains at level 1, which gives code 101.
  const groups = mergeAllergenGroups([
    { allergenIncludes: 1, allergenNames: ['Milk', 'Fish'] },
    { allergenIncludes: 3, allergenNames: ['Wheat'] },
    { allergenIncludes: 2, allergenNames: ['Wheat'] },
    { allergenIncludes: 3, allergenNames: ['Milk', 'Wheat'] },
  ]);
  expect(getAllergenSentence(groups)).toEqual({
    id: 'allergensDisclaimerContainsAndMayBeCookedOn',
    names: { allergens: 'Wheat, Milk', maybeCookedOnAllergens: 'Fish' },
  });
});

test('says nothing certain about a level that has no words', () => {
  expect(getAllergenSentence([{ allergenIncludes: 0, allergenNames: ['Soy'] }]).id).toBe(
    'allergensDisclaimerUnknown',
  );
});
