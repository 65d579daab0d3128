/*
 * Checks how choices become cart lines and how lines become choices again, with real pricing over
 * the fixture menu. The first group builds lines, the second rebuilds past lines against a menu
 * that may have changed, and the third derives the starting choices for the product page. Small
 * helpers create the choices and lines, so that a test states only what matters to it.
 */
import {
  item,
  itemOption,
  latte,
  lunch,
  modifier,
  picker,
  prices,
  section,
  slotOption,
  VENDOR as vendor,
} from '#tests/menuFixtures';
import type { CartEntry } from '@/cart/model/cartEntry';
import * as builder from '@/cart/model/createCartEntry';
import { defaultLogger } from '@/core/logging/defaultLogger';
import type { ComboSlot, ComboSlotOption, ItemOption, MenuObject } from '../menuObject';
import { createPosPricing } from '../pricing/posPricing';
import { priceForCartEntry } from '../pricing/prices';
import { type TransformOptions, transformMenuObjectToCartItem } from './cartLines';
import { assignInclusionComboSlotSelections } from './comboSlots';
import { rebuildLine } from './rebuildLine';
import {
  convertModActionToSelection,
  getDefaultSelectionsForComboSlot,
  getSelectionsFromMenuData,
} from './startingSelections';

const pricing = createPosPricing({ prices, vendor });
/**
 * Fixes the pricing functions, so that a test passes only the product and the options.
 */
const toLines = (product: MenuObject, options: TransformOptions) =>
  transformMenuObjectToCartItem(
    product,
    pricing.priceForItemOptionModifier,
    pricing.pricingFunction,
    pricing.priceForComboSlotSelection,
    options,
  );

const [milk] = latte.options as [ItemOption];
const [drink] = lunch.options as [ComboSlot];
const [, premiumLatte] = drink.options as [ComboSlotOption, ComboSlotOption];
/**
 * Only 'whole' is marked as default, so choose('oat') counts as a change that must reach the line.
 * A choice made inside a combo needs the slot's id as well.
 */
const choose = (key: string, comboSlotId?: string, option = milk) =>
  convertModActionToSelection({
    itemId: 'latte',
    comboSlotId,
    option,
    modifier: modifier(key, { default: key === 'whole' }),
  });
/**
 * The slot id on the modifier ties the oat milk to the latte in the drink slot. Without it the
 * milk would not be found among that slot's modifiers.
 */
const oatLattes = (quantity: number) => ({
  modifierSelections: [choose('oat', 'drink')],
  comboSlotSelections: { drink: { data: drink, selections: [{ option: premiumLatte, quantity }] } },
});
/**
 * Reduces the modifier selections to their keys, which keeps the expectations short.
 */
const startFrom = (data: MenuObject, selectionsEntry?: CartEntry) => {
  const start = getSelectionsFromMenuData({ data, selectionsEntry });
  return { ...start, chosen: start.modifierSelections?.map(({ modifier }) => modifier._key) };
};

// A later test would otherwise still run with the builder that throws.
afterEach(() => jest.restoreAllMocks());

describe('on the way to the cart', () => {
  it('leaves out default modifiers, unless the till must be told', () => {
    // The same default milk, but with the flag that lets a default through the filter.
    const told = choose('whole', undefined, { ...milk, injectDefaultSelection: true });
    expect(toLines(latte, { modifierSelections: [choose('whole')] }).mainEntry?.children).toEqual([]);
    expect(toLines(latte, { modifierSelections: [told] }).modifiersInjected).toEqual([told]);
  });

  it('gives units beyond a slot’s maximum a line and an id of their own, and charges what the page showed', () => {
    const { modifierSelections, comboSlotSelections } = oatLattes(3);
    const { mainEntry, upsellEntries } = toLines(lunch, {
      ...oatLattes(3),
      quantity: 2,
      existingCartId: 'old',
    });
    // One latte fits into the slot and two are left over. The main line keeps the id of the edited
    // line, and its price is 900 for each of two lunches.
    expect(mainEntry).toMatchObject({ cartId: 'old', quantity: 2, price: 1800 });
    expect(upsellEntries).toMatchObject([{ _id: 'latte', quantity: 2, price: 800 }]);
    expect(upsellEntries[0]?.cartId).not.toBe('old');
    // The lunch comes to 1800 + (150 + 60) * 2 = 2220, with 150 for the premium latte and 60 for
    // oat milk. The separate lattes come to 800 + 60 * 2 = 920.
    expect([mainEntry ?? {}, ...upsellEntries].map(priceForCartEntry)).toEqual([2220, 920]);
    expect(pricing.pricingFunction(lunch, 2, modifierSelections, comboSlotSelections)).toBe(2220 + 920);
  });

  it('fills a slot with the earlier choices first', () => {
    // With room for 2, the first choice takes one place, the second gets one of its two units in,
    // and the third finds no room.
    const choices = [1, 2, 1].map((quantity) => ({ option: premiumLatte, quantity }));
    expect(assignInclusionComboSlotSelections(choices, 2).map(({ notIncluded }) => notIncluded)).toEqual([
      0, 1, 1,
    ]);
  });

  it('reports a line that can’t be built, and builds none for a section', () => {
    const error = jest.spyOn(defaultLogger, 'error').mockImplementation();
    jest.spyOn(builder, 'createCartEntry').mockImplementation(() => {
      throw new Error('broken');
    });
    const logEvent = jest.fn();
    expect(toLines(latte, { shouldLogEvents: true, mParticle: { logEvent } }).mainEntry).toBeUndefined();
    expect(toLines(section('drinks'), {}).mainEntry).toBeUndefined();
    // Two conversions but one error: the latte fails in the builder, while the section returns
    // before a line is tried.
    expect(error.mock.calls).toMatchObject([[{ message: 'Create cart entry failure' }]]);
    expect(logEvent.mock.lastCall[2]).toEqual({ Status: 'Failure' });
  });
});

describe('from a past order', () => {
  // The milk option keeps its key but offers only whole milk, so an ordered oat milk has no match.
  const withoutOat = { ...latte, options: [itemOption('milk', [modifier('whole', { default: true })])] };
  const lunchWith = (more: Partial<ComboSlot>) => ({ ...lunch, options: [{ ...drink, ...more }] });
  const lineOf = (product: MenuObject, options: TransformOptions) =>
    toLines(product, options).mainEntry as CartEntry;

  it('puts a combo together again at today’s prices', () => {
    // The stored price is set to 1 to prove that it isn't taken over. The expected sum is the
    // lunch, the premium latte and the oat milk.
    const line = { ...lineOf(lunch, oatLattes(1)), price: 1 };
    expect(priceForCartEntry(rebuildLine(line, lunch, pricing) ?? {})).toBe(900 + 150 + 60);
  });

  it('gives no line that would differ from what was ordered', () => {
    const oatLatte = lineOf(latte, { modifierSelections: [choose('oat')] });
    expect(rebuildLine(oatLatte, withoutOat, pricing)).toBeUndefined();

    // Here the vanished milk belongs to the latte inside the slot, and that alone prevents the
    // rebuild.
    const oatInSlot = lineOf(lunch, oatLattes(1));
    expect(rebuildLine(oatInSlot, lunchWith({ options: [slotOption(withoutOat)] }), pricing)).toBeUndefined();

    // This line was built while the slot took two drinks. The lunch of today has room for one.
    const twoDrinks = lineOf(lunchWith({ maxAmount: 2 }), oatLattes(2));
    expect(rebuildLine(twoDrinks, lunch, pricing)).toBeUndefined();
  });
});

describe('on the way to the product page', () => {
  it('starts from the defaults', () => {
    expect(startFrom(lunch)).toMatchObject({
      quantity: 1,
      chosen: ['mayo'],
      comboSlotSelections: { drink: { selections: [{ option: { _key: 'tea' }, quantity: 1 }] } },
    });
  });

  it('brings back what was chosen in a combo’s line', () => {
    const { mainEntry } = toLines(lunch, { ...oatLattes(1), quantity: 30 });
    // The quantity of 30 comes back as 9. 'mayo' and 'two' were never passed to the line; they are
    // filled in from the menu's defaults.
    expect(startFrom(lunch, mainEntry)).toMatchObject({
      quantity: 9,
      chosen: ['mayo', 'oat', 'two'],
      comboSlotSelections: { drink: { selections: [{ option: premiumLatte }] } },
    });
  });

  it('brings back a picker’s size, and the default for a modifier that has left the menu', () => {
    const { mainEntry } = toLines(latte, {
      modifierSelections: [choose('oat')],
      pickerSelections: { size: 'large' },
    });
    // The line was built from the latte itself with the size noted beside it, and 'large' leads to
    // the latte again.
    expect(startFrom(picker(['size'], { small: item('tea'), large: latte }), mainEntry)).toMatchObject({
      pickerSelections: { size: 'large' },
      pickerSelection: latte,
      chosen: ['oat', 'two'],
    });
    const options = [
      itemOption('milk', [modifier('whole', { default: true })]),
      itemOption('syrup', [modifier('maple')]),
    ];
    // Oat is gone, so the default milk takes its place. The syrup option has no default and
    // nothing was ordered from it, so it stays empty.
    expect(startFrom({ ...latte, options }, mainEntry).chosen).toEqual(['whole']);
    // With another _id the line belongs to a different product, and the start is the plain
    // defaults.
    expect(startFrom({ ...latte, _id: 'mocha' }, mainEntry).chosen).toEqual(['whole', 'two']);
  });

  // Each row holds a slot's options and the units expected in the preset choices. Two options that
  // both state 0 still give one choice of one unit, while a single such option gives none. In the
  // last row 2 comes from a minimum and 3 from a default amount, and the option with 0 drops out.
  it.each<[Partial<ComboSlotOption>[], number[]]>([
    [[{}, {}], []],
    [[{ defaultAmount: 0 }], []],
    [[{ defaultAmount: 0 }, { defaultAmount: 0 }], [1]],
    [
      [{ minAmount: 2 }, { defaultAmount: 0 }, { defaultAmount: 3 }],
      [2, 3],
    ],
  ])('presets the slot options %j with %j units', (options, units) => {
    const choices = getDefaultSelectionsForComboSlot(options.map((more) => slotOption(latte, more)));
    expect(choices.map(({ quantity }) => quantity)).toEqual(units);
  });
});
