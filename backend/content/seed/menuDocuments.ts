/*
 * Converts the seeded menu into content documents: items, pickers that offer an item by size or by
 * questions, combos with their slots, sections and menus. The documents don't nest but refer to
 * each other by id, so an id has to be the same wherever it is used. An item carries its own
 * option groups and modifiers, along with nutrition, allergen levels and ordering rules derived
 * from the seed row. All of it is computed once, when the module loads.
 */
import {
  combos,
  items,
  type MenuCombo,
  type MenuItem,
  type MenuModifier,
  type MenuOptionGroup,
  type MenuPicker,
  pickers,
} from '../../world/menuSeed.ts';
import { blocks, type ContentDocument, picture, refTo, text, textOf } from '../documents.ts';
import { doughnutFinder } from '../menu/combos.ts';
import { quickConfigs } from '../menu/options.ts';
import {
  ALLERGENS,
  type Allergen,
  type Facts,
  type FinderRow,
  SIZES,
  type Size,
  type SlotRow,
  type Text,
} from '../menu/rows.ts';
import { mainSections, sections } from '../menu/sections.ts';
import { ingredientPictures } from '../pictures/ingredients.ts';

/**
 * The four keys share one object, so changing it under one key would change it under all.
 */
const atEveryTill = (config: object) => ({
  productNumber: config,
  productNumberDelivery: config,
  connector: config,
  connectorDelivery: config,
});

/** A product has one code, whatever the till and the way of delivery. */
export const soldAs = (plu: string) =>
  atEveryTill({ _type: 'vendorConfig', pluType: 'constantPlu', constantPlu: plu });

/** For things that have no code of their own. */
const withoutCode = atEveryTill({ _type: 'vendorConfig', pluType: 'ignore' });

/**
 * Food calories are kilocalories: 250 of them make 1,046 kJ.
 */
const KJ_PER_KCAL = 4.184;

function toNutrition(facts: Facts) {
  // Read by position, so this order has to match `Facts`; two swapped numbers would still compile.
  const [calories, fat, saturatedFat, cholesterol, sodium, carbohydrates, fiber, sugar, proteins, weight] =
    facts;
  const tenth = (value: number) => Math.round(value * 10) / 10;
  // A weight of 0 gives 0 instead of a division by zero. With 12 g of fat in 80 g, 1200 / 80 gives
  // 15.
  const per100 = (value: number) => (weight ? tenth((value * 100) / weight) : 0);
  // Sodium comes in milligrams and salt leaves in grams: 600 mg becomes 1.5 g. The value per 100
  // starts from this rounded figure.
  const salt = tenth((sodium * 2.5) / 1000);
  const energyKJ = Math.round(calories * KJ_PER_KCAL);
  return {
    ...{ calories, fat, saturatedFat, transFat: 0, cholesterol, sodium, salt },
    ...{ carbohydrates, fiber, sugar, proteins, weight, energyKJ },
    caloriesPer100: per100(calories),
    energyKJPer100: per100(energyKJ),
    carbohydratesPer100: per100(carbohydrates),
    sugarPer100: per100(sugar),
    fatPer100: per100(fat),
    saturatedFatPer100: per100(saturatedFat),
    proteinsPer100: per100(proteins),
    saltPer100: per100(salt),
  };
}

/** Anything with wheat comes from the bakery, where it may pick up traces of these. */
const BAKERY_TRACES: readonly Allergen[] = ['eggs', 'soy', 'sesame', 'treeNuts'];

/**
 * Returns 3 for a listed allergen, 2 for a possible trace, and otherwise 1 for milk and 0 for the
 * rest. An item that lists wheat and eggs gets 3 for both, 2 for soy and 1 for milk.
 */
function allergenLevel(allergen: Allergen, contains: readonly Allergen[]): number {
  // Has to come first, or a bakery item that does contain eggs would be reported as having only
  // traces.
  if (contains.includes(allergen)) return 3;
  if (contains.includes('wheat') && BAKERY_TRACES.includes(allergen)) return 2;
  return allergen === 'milk' ? 1 : 0;
}

/**
 * A modifier's own picture name is used as it stands. Without one, the modifier's id is tried
 * among the ingredient pictures, and the group's id stands in if it isn't there.
 */
const pictureOf = (modifier: MenuModifier, group: MenuOptionGroup) =>
  picture(modifier.picture ?? `ingredient-${modifier.id in ingredientPictures ? modifier.id : group.id}`);

const toModifier = (modifier: MenuModifier, group: MenuOptionGroup) => ({
  _key: modifier.id,
  _type: 'itemOptionModifier',
  name: textOf(modifier),
  default: modifier.isDefault ?? false,
  nutrition: { calories: modifier.calories },
  vendorConfigs: soldAs(modifier.plu),
  modifierMultiplier: {
    multiplier: modifier.units,
    prefix: modifier.amount && textOf(modifier.amount),
    modifier: { image: pictureOf(modifier, group) },
  },
});

/**
 * A group with a maximum of 1 allows a single choice; from 2 upwards several can be selected.
 */
const toOption = (group: MenuOptionGroup) => ({
  _key: group.id,
  _type: 'itemOption',
  name: textOf(group),
  displayGroup: group.title && { name: textOf(group.title) },
  componentStyle: group.style,
  minAmount: group.min,
  maxAmount: group.max,
  allowMultipleSelections: group.max > 1,
  injectDefaultSelection: group.injectsDefault ?? false,
  upsellModifier: false,
  displayModifierMultiplierName: false,
  options: group.modifiers.map((modifier) => toModifier(modifier, group)),
});

/**
 * Keeps a preset only if the item has every option group the preset chooses from; one that sets
 * two groups is dropped for an item with just one of them. Only the groups are checked, not
 * whether the chosen modifier exists in them.
 */
const quickConfigsFor = ({ optionGroups }: MenuItem) =>
  quickConfigs
    .filter(({ choices }) =>
      Object.keys(choices).every((groupId) => optionGroups.some((group) => group.id === groupId)),
    )
    .map(({ choices, ...name }) => ({
      name: textOf(name),
      rules: Object.entries(choices).map(([groupId, modifierId]) => ({
        itemOptions: [{ value: groupId }],
        modifier: { value: modifierId },
      })),
    }));

/** The kitchen can't make more at short notice. */
const SHARING_LIMIT = 4;

/**
 * The first section that lists the id wins, and an id in no section gives undefined.
 */
const sectionOf = (id: string) => sections.find((section) => section.entries.includes(id));

/**
 * The `id` here names the picture, not the document; callers set `_id` themselves.
 */
const shownAs = (id: string, name: Text, description: Text) => ({
  name: textOf(name),
  description: blocks(description.en, description.fr),
  image: picture(id),
  imageDescription: textOf(name),
  showInStaticMenu: true,
});

function toItem(item: MenuItem): ContentDocument {
  // An item that belongs to a picker is looked up under the picker's id, both for its section and
  // for its default picture.
  const entry = item.picker?.id ?? item.id;
  // Calories are hidden only if every fact is zero too, so a drink with no calories but some
  // sodium still shows them. Free items and those for sharing can't be had as rewards.
  return {
    _id: item.id,
    _type: 'item',
    ...shownAs(item.picture ?? entry, item.name, item.description),
    vendorConfigs: soldAs(item.plu),
    operationalItem: { daypart: item.dayParts },
    options: item.optionGroups.map(toOption),
    quickConfigs: quickConfigsFor(item),
    nutrition: toNutrition(item.facts),
    nutritionWithModifiers: toNutrition(item.facts),
    allergens: Object.fromEntries(ALLERGENS.map((each) => [each, allergenLevel(each, item.contains)])),
    additionalItemInformation: item.ingredients && { ingredients: textOf(item.ingredients) },
    menuObjectSettings: item.forSharing && { limitPerOrder: SHARING_LIMIT },
    productHierarchy: { L1: 'Menu', L2: sectionOf(entry)?.en ?? 'Extras', L3: item.name.en },
    hideCalories: item.calories === 0 && item.facts.every((fact) => fact === 0),
    hideNutritionLegalDisclaimer: false,
    rewardEligible: item.price > 0 && !item.forSharing,
    isDummyItem: false,
    labelAsPerPerson: false,
  };
}

const SIZE_TEXTS: Record<Size, Text> = {
  small: { en: 'Small', fr: 'Petit' },
  medium: { en: 'Medium', fr: 'Moyen' },
  large: { en: 'Large', fr: 'Grand' },
};

/**
 * The identifiers are what `toPicker` maps each item's size to, so both have to use the values of
 * `SIZES`.
 */
const sizeAspect: ContentDocument = {
  _id: 'size',
  _type: 'pickerAspect',
  name: text('Size', 'Format'),
  uiPattern: 'radio',
  pickerAspectOptions: SIZES.map((size) => ({
    _key: size,
    identifier: size,
    name: textOf(SIZE_TEXTS[size]),
    showInStaticMenu: true,
  })),
};

/**
 * The presets come from the first size alone; a picker without items gets an empty list.
 */
const toPicker = ({ id, name, description, items: sizes }: MenuPicker): ContentDocument => ({
  _id: id,
  _type: 'picker',
  ...shownAs(id, name, description),
  quickConfigs: sizes.slice(0, 1).flatMap(quickConfigsFor),
  pickerAspects: [refTo('size')],
  options: sizes.map((item) => ({
    _key: item.id,
    _type: 'pickerOption',
    option: refTo(item.id),
    pickerItemMappings: [{ pickerAspect: refTo('size'), pickerAspectValueIdentifier: item.picker?.size }],
  })),
});

/** The questions share their answers' identifiers, and not every pair of answers leads to an item. */
const toFinder = ({ id, en, fr, picture: shown, aspects, answers, items: found }: FinderRow) => [
  ...aspects.map((aspect) => ({
    _id: aspect.id,
    _type: 'pickerAspect',
    name: textOf(aspect),
    uiPattern: 'radio',
    pickerAspectOptions: answers.map((answer) => ({
      _key: answer.id,
      identifier: answer.id,
      name: textOf(answer),
      showInStaticMenu: true,
    })),
  })),
  {
    _id: id,
    _type: 'picker',
    ...shownAs(shown, { en: en[0], fr: fr[0] }, { en: en[1], fr: fr[1] }),
    pickerAspects: aspects.map((aspect) => refTo(aspect.id)),
    options: Object.entries(found).map(([itemId, given]) => ({
      _key: itemId,
      _type: 'pickerOption',
      option: refTo(itemId),
      pickerItemMappings: aspects.map((aspect, index) => ({
        pickerAspect: refTo(aspect.id),
        pickerAspectValueIdentifier: given[index],
      })),
    })),
  },
];

/**
 * In a fixed slot each option demands the full count, which fits the slot's own limit only with a
 * single choice. Otherwise the first choice is preselected: with a count of 2 and three choices,
 * the defaults are 2, 0 and 0, and the total must stay 2.
 */
const toSlot = ({
  id,
  en,
  fr,
  items: choices,
  extra = {},
  fixedAs,
  count = 1,
}: SlotRow): ContentDocument => ({
  _id: id,
  _type: 'comboSlot',
  name: text(en, fr),
  vendorConfigs: withoutCode,
  uiPattern: fixedAs ?? 'show',
  minAmount: count,
  maxAmount: count,
  respectMaximum: true,
  options: choices.map((choice, index) => ({
    _key: choice,
    option: refTo(choice),
    ...(fixedAs
      ? { minAmount: count, maxAmount: count }
      : { minAmount: 0, maxAmount: count, defaultAmount: index === 0 ? count : 0 }),
    isPremium: choice in extra,
  })),
});

const toCombo = (combo: MenuCombo): ContentDocument => ({
  _id: combo.id,
  _type: 'combo',
  ...shownAs(combo.picture ?? combo.id, combo.name, combo.description),
  vendorConfigs: soldAs(combo.plu),
  uiPattern: 'series',
  mainItem: refTo(combo.mainItem),
  options: combo.slots.map((slot) => refTo(slot.id)),
});

/** Couriers can't carry what is made for a crowd. */
const isForSharing = (entries: readonly string[]) =>
  entries.every((id) => items.some((item) => item.id === id && item.forSharing));

/**
 * Built at load, so `isForSharing` has to be declared above. Delivery is closed only if every
 * entry is an item for sharing; a picker or combo among the entries keeps it open.
 */
const sectionDocuments = sections.map(
  ({ id, en, fr, about, entries, cover, dayParts = [], isInline }): ContentDocument => ({
    _id: id,
    _type: 'section',
    name: text(en, fr),
    description: blocks(about.en, about.fr),
    image: picture(cover),
    imageDescription: text(en, fr),
    daypart: dayParts,
    options: entries.map(refTo),
    uiPattern: isInline ? 'inlineTile' : 'standard',
    showInStaticMenu: true,
    hiddenFromMainMenu: false,
    channelExclusions: { kiosk: false, pickup: false, delivery: isForSharing(entries) },
  }),
);

const menu = (id: string, name: Text, entries: readonly string[]): ContentDocument => ({
  _id: id,
  _type: 'menu',
  name: textOf(name),
  options: entries.map(refTo),
});

/**
 * Slots are written out once per combo without removing duplicates, so each slot needs an id of
 * its own. `toFinder` returns its questions together with the picker, hence the plain spread.
 */
export const menuDocuments: readonly ContentDocument[] = [
  menu(
    'main-menu',
    { en: 'Menu', fr: 'Menu' },
    mainSections.map((section) => section.id),
  ),
  menu('catering-menu', { en: 'Catering', fr: 'Traiteur' }, ['sharing', 'bakery', 'coffee-carafe']),
  ...sectionDocuments,
  sizeAspect,
  ...pickers.map(toPicker),
  ...toFinder(doughnutFinder),
  ...combos.map(toCombo),
  ...combos.flatMap((combo) => combo.slots.map(toSlot)),
  ...items.map(toItem),
];
