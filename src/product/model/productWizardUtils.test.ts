/*
 * Follows a product through the wizard and back: menu data becomes page selections, selections
 * become a cart line, and the line is opened again for editing. Small helpers do the steps, and
 * the tests compare their results as short strings such as 'latte oat two'. Prices, calories and
 * order amounts are computed from the same selections, so the page and the cart can be held
 * against each other. The cases centre on what is easily lost on the way: emptied groups, repeated
 * units, and slots that the page doesn't show.
 */
import {
  combo,
  item,
  itemOption,
  latte,
  lunch,
  modifier,
  picker,
  prices,
  slot,
  slotOption,
  VENDOR,
} from '#tests/menuFixtures';
import type { CartEntry } from '@/cart/model/cartEntry';
import { createCartEntry } from '@/cart/model/createCartEntry';
import type { Combo, Item, Product } from '@/menu/model/menuObject';
import { createPosPricing } from '@/menu/model/pricing/posPricing';
import { priceForCartEntry } from '@/menu/model/pricing/prices';
import { transformMenuObjectToCartItem } from '@/menu/model/product/cartLines';
import { rebuildLine } from '@/menu/model/product/rebuildLine';
import { computeChosenCalories } from './facts/productCalories';
import { computeProductPrice } from './facts/productPrice';
import {
  toChosenModifier,
  transformSelectedOptionToSelections,
  withGroupSelections,
} from './modifiers/modifierGroups';
import { toPageState } from './pageState';
import { ProductWizardUtils } from './productWizardUtils';
import { toOrderSelections } from './selectionTransforms';
import { getModifiersActions, type UserSelections, withCustomization } from './userSelections';

/**
 * The cart lines and the page prices below share this one pricing, so a difference between them
 * can't come from the price source.
 */
const pricing = createPosPricing({ prices, vendor: VENDOR });
const { pricingFunction } = pricing;

/**
 * Without a line this gives the product's defaults; with one it gives the state for editing that
 * line.
 */
const open = (menuObject: Product, cartEntryOverrides?: CartEntry) =>
  ProductWizardUtils.SetDefaultSelections({ menuObject, cartEntryOverrides });

/**
 * Starts from the item's default modifiers and replaces only the group in which `modifierKey` is
 * found. An undefined key matches no modifier, so the item keeps its defaults.
 */
function choose(selections: UserSelections, slotKey: string, selectedItem: Item, modifierKey?: string) {
  let modifiers = ProductWizardUtils.ComputeDefaultModifiersSelections(selectedItem);
  for (const option of selectedItem.options ?? []) {
    const chosen = option.options?.find(({ _key }) => _key === modifierKey);
    if (chosen)
      modifiers = withGroupSelections(
        modifiers,
        selectedItem,
        option,
        transformSelectedOptionToSelections(chosen),
      );
  }
  return withCustomization(selections, { slotKey, selectedItem, modifiers });
}

/**
 * Selections are first turned into order selections, since the cart transformation takes those and
 * not the page's own map of slots.
 */
const toLine = (product: Item | Combo, selections: UserSelections) =>
  transformMenuObjectToCartItem(
    product,
    pricing.priceForItemOptionModifier,
    pricingFunction,
    pricing.priceForComboSlotSelection,
    toOrderSelections(selections, product),
  ).mainEntry as CartEntry;

/**
 * Gives one string per page slot, in slot order: the item's id and then its modifier keys. A slot
 * without an item, such as a locked one, reads '-'.
 */
const describeSlots = ({ comboSlot, modifiers }: UserSelections) =>
  [...(comboSlot ?? [])].map(([key, { selectedItem }]) =>
    [
      selectedItem?._id ?? '-',
      ...getModifiersActions(modifiers?.[key]).map(({ modifier }) => modifier._key),
    ].join(' '),
  );

/**
 * Walks the line depth first, so modifiers of items inside a combo are found as well as those of a
 * single item. The order of the ids follows the order of the children.
 */
const listModifiers = (line?: CartEntry): string[] | undefined =>
  line?.children.flatMap((child) =>
    child.type === 'ItemOptionModifier' ? child._id : (listModifiers(child) ?? []),
  );

const [tea, bun] = [item('tea'), item('bun')];

// The main item is a dummy and napkins are hidden, so neither takes a key: two teas become slot_0
// and slot_1, and the locked sides become slot_2 without an item.
test('gives a slot to each unit that shows, and sends fixed and hidden slots at their usual amounts', () => {
  const feast = combo('feast', {
    mainItem: item('placeholder', { isDummyItem: true }),
    options: [
      slot('napkins', [slotOption(item('paper')), slotOption(item('cloth')), slotOption(item('silk'))], {
        uiPattern: 'hidden',
      }),
      slot('drinks', [slotOption(tea, { defaultAmount: 2 })], { maxAmount: 2 }),
      slot('sides', [slotOption(bun, { defaultAmount: 3 }), slotOption(tea, { defaultAmount: 0 })], {
        uiPattern: 'locked',
      }),
    ],
  });
  const selections = open(feast);
  expect([...(selections.comboSlot?.keys() ?? [])]).toEqual(['slot_0', 'slot_1', 'slot_2']);
  expect(describeSlots(selections)).toEqual(['tea', 'tea', '-']);

  // What the page leaves out must still be ordered. The locked sides go with their 3 buns and
  // without the tea, whose amount is 0, while the hidden napkins have no preset amounts and go as
  // one paper, the first option.
  const sent = Object.values(toOrderSelections(selections, feast).comboSlotSelections);
  expect(
    sent.map(({ selections }) => selections.map(({ option, quantity }) => `${quantity} ${option._key}`)),
  ).toEqual([['2 tea'], ['3 bun'], ['1 paper']]);
});

// Nothing was pressed, so the page isn't dirty, yet the line must carry the modifier. It takes the
// group's whole maximum: 6 of 'plain'.
test('starts a group without a default at its first modifier, which is then the guest’s own choice', () => {
  const box = item('box', {
    options: [
      itemOption('kinds', [modifier('plain'), modifier('iced')], {
        maxAmount: 6,
        allowMultipleSelections: true,
      }),
    ],
  });
  const selections = open(box);
  expect(toPageState(box, selections).isDirty).toBe(false);
  expect(toLine(box, selections).children[0].children).toMatchObject([{ _id: 'plain', quantity: 6 }]);
});

test.each([
  ['no default', {}, {}],
  ['a default that the till is told', { default: true }, { injectDefaultSelection: true }],
])(
  'keeps extras with %s off, once taken off, when the line is edited or ordered again',
  (_, first, group) => {
    const extras = itemOption('extras', [modifier('bacon', first), modifier('egg')], {
      maxAmount: 3,
      allowMultipleSelections: true,
      ...group,
    });
    const toast = item('toast', { options: [extras] });
    const meal = combo('meal', { mainItem: toast, options: [slot('more', [slotOption(toast)])] });
    // Taking a modifier off leaves it in the map with a quantity of 0. That entry is what tells an
    // emptied group from one that was never touched.
    const none = { bacon: { ...toChosenModifier(modifier('bacon')), quantity: 0 } };
    const modifiers = withGroupSelections({}, toast, extras, none);

    for (const product of [toast, meal]) {
      // The untouched product does send extras. Without this check the empty lists below would
      // also pass for a product that never sends any.
      expect(listModifiers(toLine(product, open(product)))).not.toEqual([]);
      let selections = open(product);
      // The toast alone has one slot, while the meal has two: its main item and the one in 'more'.
      // Each is emptied, so a default that returns in either place shows up in the list.
      for (const slotKey of selections.comboSlot?.keys() ?? [])
        selections = withCustomization(selections, { slotKey, selectedItem: toast, modifiers });
      const line = toLine(product, selections);
      const edited = open(product, line);
      // Opening the line again must not bring the default back, and neither must rebuilding the
      // line for a repeated order.
      expect(listModifiers(toLine(product, edited))).toEqual([]);
      expect(toPageState(product, edited).isDirty).toBe(true);
      expect(listModifiers(rebuildLine(line, product, pricing))).toEqual([]);
    }
  },
);

// A product can reach the cart without its page being opened. Both ways must give the same line,
// or equal products would differ in the cart.
test('makes the line that a product gets without its page: with the defaults that the till is told', () => {
  const house = modifier('house sauce', { default: true });
  const told = { injectDefaultSelection: true, allowMultipleSelections: true, maxAmount: 2 };
  const wrap = item('wrap', {
    options: [itemOption('sauces', [house, modifier('hot')], told), ...latte.options!],
  });
  // Leaves out `cartId` at every depth, because two lines with the same content may still differ
  // in it.
  const withoutIds = (line: CartEntry) =>
    JSON.parse(JSON.stringify(line, (key, value) => (key === 'cartId' ? undefined : value)));
  const added = createCartEntry({ item: wrap, price: pricingFunction(wrap) });
  // Only the default of the group with `injectDefaultSelection` is listed; the defaults of the
  // latte's groups don't appear in the line.
  expect(listModifiers(added)).toEqual(['house sauce']);
  // The first pass opens the plain defaults, the second edits the line that was just added.
  // Neither may change the content.
  for (const line of [undefined, added])
    expect(withoutIds(toLine(wrap, open(wrap, line)))).toEqual(withoutIds(added));
});

// Both layouts give the page the same two slots, slot_0 and slot_1, so one table of cases serves
// for both.
describe.each([
  [
    'two slots',
    [
      slot('first', [slotOption(latte, { defaultAmount: 1 })]),
      slot('second', [slotOption(latte, { defaultAmount: 1 })]),
    ],
  ],
  ['one slot', [slot('both', [slotOption(latte, { defaultAmount: 2, maxAmount: 2 })], { maxAmount: 2 })]],
])('two lattes in %s', (_, options) => {
  const pair = combo('lunch', { options });

  // Oat adds 60 and three adds 90, so the first row comes to 150. An undefined choice keeps 'whole
  // two' at no extra, and two oat lattes add 120.
  test.each([
    ['oat', 'three', ['latte oat two', 'latte whole three'], 150],
    [undefined, 'oat', ['latte whole two', 'latte oat two'], 60],
    ['oat', 'oat', ['latte oat two', 'latte oat two'], 120],
  ])('keep %s and %s apart, in the cart and when edited', (first, second, expected, extra) => {
    const selections = choose(choose(open(pair), 'slot_0', latte, first), 'slot_1', latte, second);
    const line = toLine(pair, selections);

    expect(priceForCartEntry(line)).toBe(prices.lunch + extra);
    // The page computes its price from the selections and the cart from the line, and both must
    // reach the same sum.
    expect(computeProductPrice({ product: pair, quantity: 1, selections, pricingFunction })).toBe(
      prices.lunch + extra,
    );
    // Each unit must come back with its own modifiers and in its own slot, also when both units
    // are the same.
    expect(describeSlots(open(pair, line))).toEqual(expected);
  });
});

test('opens an edited picker at the line’s size and choices, marked as changed', () => {
  const drinks = picker(['size'], { small: tea, large: latte });
  // Begins with only the picker's size, without opening the picker, so the latte in slot_0 is set
  // by hand.
  const chosen = choose({ pickerAspects: { size: 'large' } }, 'slot_0', latte, 'oat');
  const state = toPageState(drinks, open(drinks, toLine(latte, chosen)));

  expect(describeSlots(state.userSelections)).toEqual(['latte oat two']);
  expect(state).toMatchObject({ isDirty: true, manualModifications: { modifiers: true, comboSlot: false } });

  // Back at the defaults the page is no longer dirty, but the modifications passed in from the
  // earlier state are kept.
  const reset = toPageState(drinks, open(drinks), state.manualModifications);
  expect(reset).toMatchObject({ isDirty: false, manualModifications: { modifiers: true } });
});

test('counts the calories of what is chosen, in the place of the defaults', () => {
  expect(computeChosenCalories(lunch, open(lunch))).toBe(490);
  // The latte with oat takes the place of what slot_1 held, and the total rises by 140 to 630.
  expect(computeChosenCalories(lunch, choose(open(lunch), 'slot_1', latte, 'oat'))).toBe(490 + 140);
});

// The offer's codes come first: the tea's give 200 although `offerPrice` is 1. The bun's codes
// have no price, so 150 applies, and an empty offer counts as 0.
test.each([
  ['its own codes', { vendorConfigs: tea.vendorConfigs, offerPrice: 1 }, 200],
  ['its price where the till has none', { vendorConfigs: bun.vendorConfigs, offerPrice: 150 }, 150],
  ['nothing without either', {}, 0],
])('prices an offer by %s, with the extras on top', (_, offer, price) => {
  const selections = choose(open(latte), 'slot_0', latte, 'oat');
  // The oat is charged on top of the offer's price, so the totals are 260, 210 and 60.
  expect(
    computeProductPrice({ product: latte, quantity: 1, selections, pricingFunction, isOffer: true, offer }),
  ).toBe(price + 60);
});

test.each([
  ['the part that is fixed by its least amount', { minAmount: 1 }, { uiPattern: 'locked' as const }, 1],
  ['as many as a slot demands, though fewer are preset', { defaultAmount: 1 }, { minAmount: 2 }, 2],
])('orders a combo with %s', (_, option, more, quantity) => {
  const side = slotOption(item('side'), option);
  // `more` is spread last, so the first row's 'locked' replaces 'show', while the second row stays
  // visible and demands 2 units.
  const meal = combo('meal', { options: [slot('sides', [side], { uiPattern: 'show', ...more })] });
  const { comboSlotSelections } = toOrderSelections(open(meal), meal);
  expect(comboSlotSelections.sides.selections).toEqual([{ option: side, quantity }]);
});
