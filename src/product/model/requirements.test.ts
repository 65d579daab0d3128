/*
 * Checks which unmet limits are reported for items and combos, in what order, and which reason
 * wins when a product can't be ordered. The fixtures are shared: a club with two groups and fries
 * with one, both demanding a sauce.
 */
import { combo, item, itemOption, modifier, slot, slotOption } from '#tests/menuFixtures';
import type { Item } from '@/menu/model/menuObject';
import { convertModActionToSelection } from '@/menu/model/product/startingSelections';
import { type ItemStatus, useMenuItemStatus } from './itemStatus';
import { getRequirementsErrors } from './requirements';

const sauce = itemOption('sauce', [modifier('mayo')], { minAmount: 1 });
/**
 * It demands 1 as well, but steppers aren't checked, so 'salt' never turns up in the expected
 * errors.
 */
const salt = itemOption('salt', [modifier('some')], { minAmount: 1, componentStyle: 'stepper' });
const [club, fries] = [item('club', { options: [sauce, salt] }), item('fries', { options: [sauce] })];

/**
 * Without a slot id the choice belongs to a main item; with one it counts inside that slot.
 */
const mayoOn = ({ _id }: Item, comboSlotId?: string, quantity = 1) =>
  convertModActionToSelection({
    itemId: _id,
    comboSlotId,
    option: sauce,
    modifier: modifier('mayo', { quantity }),
  });

// The last column holds the quantity of each expected error. The mayo on the fries doesn't count
// for the club, so that row still reports 0.
test.each([
  ['nothing chosen', [], [0]],
  ['another item’s choice', [mayoOn(fries)], [0]],
  ['too much', [mayoOn(club, undefined, 2)], [2]],
  ['enough', [mayoOn(club)], []],
])('an item with %s', (_, selections, quantities) => {
  expect(getRequirementsErrors(club, selections)).toMatchObject(
    quantities.map((quantity) => ({ name: 'sauce', quantity })),
  );
});

test('a combo lists its main item, then its slots, then what is in them', () => {
  const chosen = slotOption(fries);
  const sides = slot('sides', [chosen, slotOption(item('dip'), { minAmount: 1 })], {
    name: { locale: 'Sides' },
    minAmount: 2,
    respectMaximum: true,
  });
  const meal = combo('meal', { mainItem: club, options: [sides] });
  // The second key matches no slot of the combo and must be passed over without its value being
  // read.
  const inSlots = {
    sides: { data: sides, selections: [{ option: chosen, quantity: 1 }] },
    updatedComboSlot: {} as never,
  };

  // The sauce for the fries has no slot id, so it helps neither the club nor the fries in the
  // slot. The dip's own minimum is reported under the name of its slot.
  expect(getRequirementsErrors(meal, [mayoOn(fries)], inSlots)).toMatchObject([
    { name: 'sauce', quantity: 0 },
    { name: 'Sides', quantity: 1, minAmount: 2, respectMaximum: true },
    { name: 'sauce', quantity: 0 },
    { name: 'Sides', quantity: 0, minAmount: 1, respectMaximum: false },
  ]);
  // With both sauces in place, the two errors about amounts in 'Sides' remain.
  expect(getRequirementsErrors(meal, [mayoOn(club), mayoOn(fries, 'sides')], inSlots)).toHaveLength(2);
});

// All rows but the last also set a later reason, which must not show.
test.each<[object, ItemStatus]>([
  [{ enableOrdering: false, isItemAvailableForDaypart: false }, 'ORDERING_DISABLED'],
  [{ isItemAvailableForDaypart: false, showStaticMenu: true }, 'DAYPART_UNAVAILABLE'],
  [{ showStaticMenu: true, maxCartQuantityMet: true }, 'CHECK_STORE_AVAILABILITY'],
  [{ maxCartQuantityMet: true }, 'MAX_CART_QUANTITY_MET'],
])('the first reason wins: %o', (facts, status) => {
  const fine = {
    enableOrdering: true,
    isItemAvailableForDaypart: true,
    showStaticMenu: false,
    maxCartQuantityMet: false,
  };
  expect(useMenuItemStatus({ ...fine, ...facts })).toBe(status);
});
