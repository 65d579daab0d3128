/*
 * Checks what a till can sell, from single codes through slots, whole objects and cart lines to
 * the filters that narrow an object. The cases share one price table and a few small menu objects;
 * several take a code out of the table and look at what disappears with it.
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
  rungUpAs,
  section,
  servedAt,
  slot,
  slotOption,
  VENDOR,
  VENDOR as vendor,
} from '#tests/menuFixtures';
import type { CartEntry } from '@/cart/model/cartEntry';
import type { Combo, Item } from '../menuObject';
import { PluTypes, type VendorConfig } from '../pricing/vendorConfig';
import { type AvailabilityQuestion, getAvailabilityStatus } from './availabilityStatus';
import { applyFiltersForAvailability, filterForStaticMenu } from './filters';
import {
  comboSlotIsAvailable,
  getUnavailableCartEntries,
  itemOptionIsAvailable,
  vendorConfigIsAvailable,
} from './posAvailability';

// Jest puts an automatic mock in the logger's place, so whatever the checks report through it goes
// nowhere.
jest.mock('@/core/logging/catalogues/availabilityLogger');

const breakfast = [{ key: 'Breakfast' }];
/**
 * Not sold at breakfast, so with breakfast active it fails on time alone, whatever its price.
 */
const noon = item('club', servedAt('main menu'));
/**
 * Builds a new table each time, so the shared prices stay complete for the other tests.
 */
const without = (...plus: string[]) =>
  Object.fromEntries(Object.entries(prices).filter(([plu]) => !plus.includes(plu)));

// A price of 0 or null still counts as sold, while a text does not. A list of codes needs all of
// them, so "free" with "gone" fails, yet a missing list passes. A kind of code that isn't known is
// not sold.
it.each<[VendorConfig, boolean]>([
  [{ pluType: PluTypes.CONSTANT, constantPlu: 'free' }, true],
  [{ pluType: PluTypes.CONSTANT, constantPlu: 'null' }, true],
  [{ pluType: PluTypes.CONSTANT, constantPlu: 'text' }, false],
  [{ pluType: PluTypes.MULTI_CONSTANT }, true],
  [{ pluType: PluTypes.MULTI_CONSTANT, multiConstantPlus: [{ plu: 'free' }, { plu: 'gone' }] }, false],
  [{ pluType: PluTypes.PARENT_CHILD, parentChildPlu: { plu: 'free' } }, false],
  [{ pluType: PluTypes.QUANTITY, quantityBasedPlu: [{ quantity: 1, plu: 'free' }] }, true],
  [{ pluType: 'new kind', constantPlu: 'free' }, false],
])('whether the till sells what has the codes %j: %s', (config, isSold) => {
  expect(vendorConfigIsAvailable(config, { free: 0, null: null, text: 'ask' })).toBe(isSold);
});

it('a combo’s slot needs enough options that are sold', () => {
  // Without tea one option is left, which is below the minimum of 2.
  const two = slot('two', [slotOption(item('tea')), slotOption(latte)], { minAmount: 2 });
  expect([prices, without('tea')].map((each) => comboSlotIsAvailable(two, vendor, each))).toEqual([
    true,
    false,
  ]);
});

// The rows also pin the order of the checks: missing data wins over being an extra, and an extra
// wins over the wrong time of day. One choice that is sold now is enough for a picker. The picker
// without choices gets no active day parts, because otherwise the time check would reject it
// before the check for choices.
it.each<[Partial<AvailabilityQuestion>, string]>([
  [{ data: null, isExtra: true }, 'OUT_OF_MENU'],
  [{ data: noon, isExtra: true }, 'CART_EXTRA'],
  [{ data: noon }, 'OUT_OF_DAYPART'],
  [{ data: noon, activeDayParts: [] }, 'AVAILABLE'],
  [{ data: combo('lunch', { mainItem: noon }) }, 'OUT_OF_DAYPART'],
  [{ data: picker(['size'], { small: noon, large: latte }) }, 'AVAILABLE'],
  [{ data: item('tea', { menuObjectSettings: { limitPerOrder: 2 } }) }, 'OUT_OF_DAYPART'],
  [{ data: { ...item('tea'), _type: 'offer', option: noon } as never }, 'OUT_OF_DAYPART'],
  [{ data: item('tea', servedAt('Dawn Stack')), activeDayParts: [{ key: 'Dawn Stack' }] }, 'OUT_OF_DAYPART'],
  [{ activeDayParts: [{ key: 'Dawn Stack' }] }, 'AVAILABLE'],
  [{ prices: null }, 'STORE_NOT_SELECTED'],
  [{ prices: null, enableMenuDayPartViaConnector: true, getAvailableItems: () => true }, 'AVAILABLE'],
  [{ enableMenuDayPartViaConnector: true, getAvailableItems: () => false }, 'OUT_OF_DAYPART'],
  [{ vendor: 'qdi' }, 'UNAVAILABLE'],
  [{ data: lunch, prices: without('club') }, 'UNAVAILABLE'],
  [{ data: picker([], {}), activeDayParts: [] }, 'UNAVAILABLE'],
])('tells a guest why something can’t be ordered (%#)', (question, status) => {
  // The row is spread last, so it can replace any default, even with null.
  expect(getAvailabilityStatus({ data: latte, activeDayParts: breakfast, prices, vendor, ...question })).toBe(
    status,
  );
});

it('finds the cart lines that another store can’t ring up', () => {
  // The type and children come after the codes, so nothing in the codes can replace them.
  const line = (type: string, codes: object, ...children: object[]) =>
    ({ ...codes, type, children }) as CartEntry;
  // Puts the modifier on the fifth level, so the test passes only if the search goes all the way
  // down.
  const latteWith = (codes: object) =>
    line(
      'Combo',
      lunch,
      line('ComboSlot', {}, line('Item', latte, line('ItemOption', {}, line('ItemOptionModifier', codes)))),
    );
  const sold = [latteWith(item('oat')), latteWith(rungUpAs({ pluType: PluTypes.IGNORE }))];
  // The offer line must be reported although it carries the same codes as the latte that passes
  // inside the combo.
  const unsold = [latteWith(item('soy')), line('OfferItem', latte)];
  expect(
    getUnavailableCartEntries([...sold, ...unsold], { pos: { vendor: 'NCR' } }, prices, 'TAKEOUT'),
  ).toEqual(unsold);
});

describe('narrowing an object', () => {
  const terms = { activeDayParts: breakfast, dayParts: breakfast, prices, vendor };

  it('drops the entries, sizes and modifiers that can’t be had', () => {
    // The club goes because of the time and tea because of its missing code, which leaves the
    // picker with its large size only. Arrays in toMatchObject must have equal length, so a
    // leftover entry would fail.
    const filter = applyFiltersForAvailability({ ...terms, prices: without('latte-oat', 'tea') });
    const sizes = picker(['size'], { small: item('tea'), large: latte });
    expect(filter(section('all', { options: [noon, item('tea'), sizes] }))).toMatchObject({
      options: [{ options: [{ option: { _id: 'latte' } }] }],
    });
    expect((filter(latte) as Item).options?.[0]?.options).toMatchObject([{ _key: 'whole' }]);
  });

  it('asks for a premium choice’s own code only with composite codes on', () => {
    const choices = (enableCompositeComboSlotPlus: boolean) => {
      const filter = applyFiltersForAvailability({
        ...terms,
        prices: without('lunch-latte'),
        enableCompositeComboSlotPlus,
      });
      return (filter(lunch) as Combo).options?.[0]?.options?.length;
    };
    // With the switch off the missing code goes unnoticed and both choices stay; with it on, one
    // is dropped.
    expect([false, true].map(choices)).toEqual([2, 1]);
  });

  it('flattens the static menu to what is marked for it', () => {
    const marked = { showInStaticMenu: true };
    // The inner section has options, so these take its place and its own mark doesn't matter. The
    // empty one stands for itself and stays because it is marked.
    const options = [section('inner', { options: [item('a', marked), item('b')] }), section('empty', marked)];
    expect(filterForStaticMenu(section('outer', { options }))).toMatchObject({
      options: [{ _id: 'a' }, { _id: 'empty' }],
    });
  });
});

test('a group of modifiers is available while the till has one of them', () => {
  // The till knows oat under tea but not soy, so a group passes only through oat, and a group
  // without modifiers fails.
  const has = (...keys: string[]) =>
    itemOptionIsAvailable(
      item('tea'),
      itemOption(
        'milk',
        keys.map((key) => modifier(key)),
      ),
      VENDOR,
      { tea: 200, 'tea-oat': 60 },
    );
  expect([has('soy', 'oat'), has('soy'), has()]).toEqual([true, false, false]);
});
