/*
 * Describes a single static page that holds one widget for exploring the menu by nutrition. Small
 * builders produce plain objects that nest: conditions go into filters, filters into groups, and
 * groups into the widget.
 */
import { type ContentDocument, refTo, text } from '../documents.ts';

/**
 * A pair rather than an array, so that spreading it into `text` is known to pass exactly two
 * strings.
 */
type Wording = [en: string, fr: string];

/**
 * Takes any number of conditions; each filter below passes one.
 */
const filter = (wording: Wording, ...conditions: object[]) => ({
  _type: 'filter',
  description: text(...wording),
  conditions,
});
const group = (wording: Wording, filters: object[]) => ({
  _type: 'filterGroup',
  description: text(...wording),
  filters,
});

/**
 * The identifiers are those of the whole item, not the ones per 100. The comparison is strict:
 * with `lessThan` 300, an item of exactly 300 calories stays out.
 */
const nutrient = (nutritionIdentifier: string, comparisonOperator: string, comparisonValue: number) => ({
  _type: 'conditionNutrition',
  nutritionIdentifier,
  comparisonOperator,
  comparisonValue,
});
/**
 * Demands level 0, so an item with mere traces of eggs, which has level 2, is left out too.
 */
const freeFrom = (allergenIdentifier: string) => ({
  _type: 'conditionAllergen',
  allergenIdentifier,
  comparisonOperator: 'equalTo',
  comparisonValue: 0,
});
/**
 * Takes a section's id, as the whitelist below does.
 */
const from = (section: string) => ({ _type: 'conditionParentCategory', parentCategory: refTo(section) });

/**
 * Allergen identifiers have to match the menu's spelling exactly, such as `peanut` in the singular
 * and `treeNuts` in camel case.
 */
const explorer = {
  _key: 'explorer',
  _type: 'nutritionExplorerWidget',
  menu: refTo('main-menu'),
  categoryWhitelist: [
    'breakfast',
    'sandwiches',
    'soups-and-bowls',
    'hot-drinks',
    'cold-drinks',
    'doughnuts',
    'bakery',
    'sides',
  ].map(refTo),
  viewMenuButtonText: text('See the menu', 'Voir le menu'),
  moreOptionsButtonText: text('More filters', 'Plus de filtres'),
  madLibFilterGroup: group(
    ['I feel like', 'Mon envie du moment'],
    [
      filter(['Breakfast', 'Déjeuner'], from('breakfast')),
      filter(['A hot drink', 'Boisson chaude'], from('hot-drinks')),
      filter(['A cold drink', 'Boisson froide'], from('cold-drinks')),
      filter(['A doughnut', 'Beigne'], from('doughnuts')),
      filter(['Plenty of protein', 'Plat protéiné'], nutrient('proteins', 'greaterThan', 15)),
    ],
  ),
  modalFilterGroups: [
    group(
      ['Nutrition', 'Valeur nutritive'],
      [
        filter(['Under 300 calories', 'Moins de 300 calories'], nutrient('calories', 'lessThan', 300)),
        filter(['Under 500 calories', 'Moins de 500 calories'], nutrient('calories', 'lessThan', 500)),
        filter(['Under 10 g of sugar', 'Moins de 10 g de sucres'], nutrient('sugar', 'lessThan', 10)),
      ],
    ),
    group(
      ['Allergens', 'Allergènes'],
      [
        filter(['No milk', 'Sans lait'], freeFrom('milk')),
        filter(['No eggs', 'Sans œufs'], freeFrom('eggs')),
        filter(['No wheat', 'Sans blé'], freeFrom('wheat')),
        filter(['No soy', 'Sans soya'], freeFrom('soy')),
        filter(['No peanuts', 'Sans arachides'], freeFrom('peanut')),
        filter(['No tree nuts', 'Sans noix'], freeFrom('treeNuts')),
      ],
    ),
  ],
};

/**
 * One object serves the plain path and both languages, so the address doesn't change with the
 * language.
 */
const slug = { _type: 'slug', current: 'nutrition-explorer' };

export const nutritionPage: ContentDocument = {
  _id: 'page-nutrition',
  _type: 'staticPage',
  title: 'Nutrition',
  localeTitle: text('Nutrition', 'Valeur nutritive'),
  path: slug,
  localePath: { en: slug, fr: slug },
  authRequired: false,
  widgets: [explorer],
};
