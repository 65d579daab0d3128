/*
 * Runs a small menu through `getParsedMenuData` and then through the filters, and compares the
 * product ids left in each category. The menu mixes complete products with incomplete ones, so the
 * first test can check both the lists and the logged warnings. The filter cases reuse the same
 * menu without the allergen switch, which keeps the soup in the list.
 */
import { defaultLogger } from '@/core/logging/defaultLogger';
import { type Condition, filterData, getFilter } from './explorerFilters';
import { getParsedMenuData } from './explorerMenu';

/**
 * Levels of 0 are numbers and so count as known allergen information. Entries in `more` replace
 * these records whole: the cookie has no milk level at all.
 */
const item = (_id: string, calories: number | null, more = {}) => ({
  _id,
  _type: 'item',
  nutrition: { __typename: 'Nutrition', calories },
  allergens: { __typename: 'OpAllergen', milk: 0, peanuts: 0 },
  ...more,
});
const section = (_id: string, ...options: object[]) => ({ _id, _type: 'section', options });
/**
 * One default modifier of 50, which lifts the small coffee from 240 to 290.
 */
const withCream = { options: [{ options: [{ default: true, nutrition: { calories: 50 } }] }] };

/**
 * The null option and the null aspect are part of the test: the coffee has to skip the first and
 * take "small" as its default. The soup's only allergen level is null, so it counts as having no
 * allergen information.
 */
const menu = {
  options: [
    section(
      'drinks',
      {
        _id: 'coffee',
        _type: 'picker',
        options: [
          { option: null },
          { option: item('small', 240, withCream), pickerItemMappings: [{ pickerAspect: null }] },
          { option: item('large', 400) },
        ],
      },
      { _id: 'empty', _type: 'picker', options: [] },
      item('water', 0),
    ),
    section(
      'food',
      section('sweet', item('cookie', 300, { allergens: { peanuts: 3 } })),
      { _id: 'meal', _type: 'combo', mainItem: item('wrap', 500) },
      { _id: 'box', _type: 'combo' },
      item('soup', 100, { allergens: { __typename: 'OpAllergen', milk: null } }),
    ),
  ],
};

const idsOf = (sections: ReturnType<typeof getParsedMenuData>) =>
  sections.map(([{ _id }, products]) => `${_id}: ${products.map((product) => product._id).join(' ')}`);

/**
 * The spy serves the whole file and no test here clears it. The first test compares all the calls
 * made so far, so parsing the menu before it could add messages.
 */
const warn = jest.spyOn(defaultLogger, 'warn').mockImplementation(() => {});

test('lists each category’s products, and names what it leaves out', () => {
  expect(idsOf(getParsedMenuData({ menu, enableNutritionExplorerAllergens: true }))).toEqual([
    'drinks: small',
    'food: cookie wrap',
  ]);
  // The messages come in menu order, since sections are walked depth first.
  expect(warn.mock.calls.flat()).toEqual(
    [
      'Unable to resolve default picker selection for Picker empty',
      'No nutrition info available for Item water',
      'Did not have main item on Combo box',
      'No allergen info available for Item soup',
    ].map((message) => ({ message })),
  );
  // An id that isn't on the menu is simply not found. The soup is back because the allergen switch
  // is off.
  const categoryWhitelist = [{ _id: 'gone' }, { _id: 'food' }];
  expect(idsOf(getParsedMenuData({ menu, categoryWhitelist }))).toEqual(['food: cookie wrap soup']);
});

const calories = (comparisonOperator: string, comparisonValue: number | null) => ({
  _type: 'conditionNutrition',
  nutritionIdentifier: 'calories',
  comparisonOperator,
  comparisonValue,
});
const inFood = { _type: 'conditionParentCategory', parentCategory: { _id: 'food' } };
/**
 * Filters say "peanut" and items "peanuts", so this passes only if the name is mapped.
 */
const noPeanuts = {
  _type: 'conditionAllergen',
  allergenIdentifier: 'peanut',
  comparisonOperator: 'equalTo',
  comparisonValue: 0,
};

// The last two columns are the ids expected under drinks and food. Comparisons are strict at the
// limit: the cookie with 300 isn't under 300, and the soup with 100 isn't over 100. The soup has
// no peanut level and fails `noPeanuts`, as unknown isn't taken for 0.
test.each<[string, Condition[], string, string]>([
  ['under 300 calories', [calories('lessThan', 300)], 'small', 'soup'],
  ['290 calories, with the default modifier', [calories('equalTo', 290)], 'small', ''],
  ['a category and over 100 calories', [inFood, calories('greaterThan', 100)], '', 'cookie wrap'],
  ['no peanuts, which an unknown level fails', [noPeanuts], 'small', 'wrap'],
  ['a list of items', [{ _type: 'conditionItemOneOf', items: [{ _id: 'wrap' }] }], '', 'wrap'],
  ['a comparison without a value', [calories('lessThan', null)], '', ''],
  ['an unknown operator', [calories('about', 290)], '', ''],
  ['an unknown kind', [{ _type: 'conditionColour' }], '', ''],
])('filters by %s', (_name, conditions, drinks, food) => {
  // Each condition gets a filter of its own, so the case with two conditions checks that all
  // filters must hold, not all conditions within one.
  const filters = conditions.map((condition) => getFilter({ conditions: [condition] }));
  expect(idsOf(filterData(getParsedMenuData({ menu }), filters))).toEqual([
    `drinks: ${drinks}`,
    `food: ${food}`,
  ]);
});
