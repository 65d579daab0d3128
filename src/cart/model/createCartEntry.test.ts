/*
 * Checks the lines that `createCartEntry` builds from a small menu: one tea with one option, alone
 * or inside a combo. Some tests carry the line further, into its price, its list of selections,
 * its trip to the server and back, or the count against an order limit.
 */
import type { Combo, ComboSlot, Item, ItemOption, ItemOptionModifier } from '@/menu/model/menuObject';
import { priceForCartEntry } from '@/menu/model/pricing/prices';
import type { ModifierSelection } from '@/menu/model/selections';
import { getMenuObjectCartQuantity } from './cartQuantity';
import { createCartEntry } from './createCartEntry';
import { getSelectionsListFromEntry } from './lines/selectionsList';
import { frontendToBackendCartEntryMap, mapBackendToFrontend } from './order/serverForm';

const named = (locale: string) => ({ name: { locale } });
const modifier = (_key: string, fields = {}): ItemOptionModifier => ({
  _key,
  _type: 'itemOptionModifier',
  ...named(_key),
  ...fields,
});
/**
 * Sugar is the default, so a test that expects honey shows that a choice was used, and one that
 * expects sugar can show that the default was filled in.
 */
const [sugar, honey] = [modifier('sugar', { default: true }), modifier('honey')];
const sweet: ItemOption = { _key: 'sweet', _type: 'itemOption', options: [sugar, honey] };
const tea: Item = {
  _id: 'tea',
  _type: 'item',
  ...named('Tea'),
  options: [sweet],
  image: { asset: { _id: 'cup' } },
};
const teaOption = { _key: 'tea', option: tea };
const slot = (_id: string, fields = {}): ComboSlot => ({
  _id,
  _type: 'comboSlot',
  options: [teaOption],
  ...fields,
});

/**
 * Makes a selection for the tea's option; `fields` can move it to another item, slot or choice.
 */
const choose = (chosen: ItemOptionModifier, fields: Partial<ModifierSelection> = {}, quantity = 1) => ({
  _key: 'sweet',
  _type: 'itemOption' as const,
  itemId: 'tea',
  fifoPositions: [],
  modifier: { ...chosen, quantity },
  ...fields,
});
const listed = (line: Parameters<typeof getSelectionsListFromEntry>[0]) =>
  getSelectionsListFromEntry(line).map(({ element }) => element);

// The line's 600 already covers 3 units, while the honey's price is for one unit: 2 × 25 = 50. The
// total is 600 + 3 × 50 = 750. The sugar belongs to another item and must not appear.
it('prices a line for all its units, and what is chosen in it for each', () => {
  const line = createCartEntry({
    item: tea,
    cartId: 'edited',
    quantity: 3,
    price: 600,
    modifierSelections: [choose(honey, {}, 2), choose(sugar, { itemId: 'another item' })],
    curriedModifierPricingFunction:
      () =>
      (_option, { quantity = 1 }) =>
        25 * quantity,
  });
  expect(line).toMatchObject({
    cartId: 'edited',
    children: [{ type: 'ItemOption', _id: 'sweet', children: [{ _id: 'honey', quantity: 2, price: 50 }] }],
  });
  expect(priceForCartEntry(line)).toBe(750);
});

// Both prices are falsy, so the key is missing altogether; the quantity of 0 becomes 1.
it.each([0, Number.NaN])('leaves out a price of %d', (price) => {
  const line = createCartEntry({ item: tea, price, quantity: 0 });
  expect(line).not.toHaveProperty('price');
  expect(line.quantity).toBe(1);
});

// With a minimum of 2, one honey leaves 1 to fill, so one sugar is added; two honeys leave nothing
// to fill.
it.each([
  [0, ['sugar 2']],
  [1, ['honey 1', 'sugar 1']],
  [2, ['honey 2']],
])('makes up an option’s minimum with its default when %i are chosen', (quantity, expected) => {
  // With nothing chosen the list is empty but not missing, so the sugar comes from the minimum and
  // not from the item's usual defaults.
  const { children } = createCartEntry({
    item: { ...tea, options: [{ ...sweet, minAmount: 2, injectDefaultSelection: true }] },
    modifierSelections: quantity ? [choose(honey, {}, quantity)] : [],
  });
  // Honey and the added sugar stand in two option lines, so the first child of each is enough.
  expect(children.map(({ children: [line] }) => `${line._id} ${line.quantity}`)).toEqual(expected);
});

describe('a combo', () => {
  const [drinks, hidden] = [slot('drinks'), slot('hidden', { uiPattern: 'hidden' })];
  const combo: Combo = { _id: 'combo', _type: 'combo', mainItem: tea, options: [drinks, hidden] };
  // Both drinks are the same tea, so only `choiceKey` tells them apart.
  const unit = (choiceKey?: string) => ({ option: teaOption, quantity: 1, choiceKey });
  const line = createCartEntry({
    item: combo,
    price: 900,
    comboSlotSelections: {
      drinks: { data: drinks, selections: [unit('first'), unit('second')] },
      hidden: { data: hidden, selections: [unit()] },
    },
    modifierSelections: [choose(sugar), choose(honey, { comboSlotId: 'drinks', choiceKey: 'second' })],
    // Each of the two drinks adds 40 to the combo's 900, which makes the 980 expected below.
    pricePremiumComboSlot: ({ _id }) => (_id === 'drinks' ? 40 : 0),
  });

  it('gives each modifier to its own item, and lists none of a hidden slot', () => {
    // The hidden slot still has a line of its own; it is only left out of the list of selections.
    expect(line.children.map(({ type }) => type)).toEqual(['Item', 'ComboSlot', 'ComboSlot']);
    expect(listed(line)).toEqual(['sugar', 'Tea', 'honey']);
    expect(priceForCartEntry(line)).toBe(980);
  });

  it('goes to the server and comes back with its choices, but without prices or ids', () => {
    // `isUpsell` is set here so that the next check can show that it is dropped.
    const sent = frontendToBackendCartEntryMap({ ...line, isUpsell: true });
    expect(sent).toMatchObject({ lineId: line.cartId, sanityId: 'combo', pickerSelections: '{}' });
    // Searching the JSON text finds these keys at every depth, not just on the outer line.
    expect(JSON.stringify(sent)).not.toMatch(/"(cartId|uiPattern|isUpsell)"/);

    const back = mapBackendToFrontend(sent);
    expect(back).toMatchObject({ _id: 'combo', price: 0, reorder: true, isExtra: false, image: {} });
    expect(back.cartId).not.toBe(line.cartId);
    expect(back.children[0]).toMatchObject({ image: tea.image, children: [{ price: 0 }] });
    // This drink was sent with a premium of 40, which must not come back.
    expect(back.children[1].children[0]).not.toHaveProperty('price');
  });
});

// The first object has no type at all; the second has one that no line can be built for.
it.each([
  [{ _id: 'x' }, '_type or type is missing on item'],
  [{ _id: 'x', _type: 'picker' }, 'somehow deriving a type from a non-defined type'],
])('refuses %j', (item, message) => {
  expect(() => createCartEntry({ item })).toThrow(message);
});

it('counts an object’s lines against its limit, but for the one being edited', () => {
  const menuObject = { ...tea, menuObjectSettings: { limitPerOrder: 4 } };
  const cartEntries = ['a', 'b'].map((cartId) => createCartEntry({ item: menuObject, cartId, quantity: 2 }));
  // Two lines of 2 use up the limit of 4, so even the default of one more is too many.
  expect(getMenuObjectCartQuantity({ menuObject, cartEntries }).maxCartQuantityMet).toBe(true);
  // Without line `a` only 2 units count, which leaves exactly the 2 that are asked for.
  expect(
    getMenuObjectCartQuantity({ menuObject, cartEntries, cartIdEditing: 'a', quantityToAdd: 2 }),
  ).toEqual({
    availableCartQuantity: 2,
    maxCartQuantity: 4,
    maxCartQuantityMet: false,
  });
});
