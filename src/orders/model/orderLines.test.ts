/*
 * Checks how order lines are turned into rows, counted and summed.
 */
import { countUnits, getRewardsDiscount, resolveEntryChild } from './orderLines';

test('names each product of a combo with what was chosen for it, and prices products only when told to', () => {
  const oat = { name: 'Oat', type: 'ItemOptionModifier', price: 60 };
  // Hot costs 0, so its row has no price even when all prices are shown.
  const milk = { name: 'Milk', type: 'ItemOption', children: [oat, { ...oat, name: 'Hot', price: 0 }] };
  const latte = { name: 'Latte', type: 'Item', price: 100, children: [milk] };
  // The slots and the option group only hold choices, so their own names give no rows, and the
  // empty Side slot leaves none at all.
  const combo = {
    name: 'Lunch',
    type: 'Combo',
    children: [
      { name: 'Wrap', type: 'Item' },
      { name: 'Drink', type: 'ComboSlot', children: [latte] },
      { name: 'Side', type: 'ComboSlot', children: [] },
    ],
  };
  const cents = (amount: number) => `${amount}¢`;
  expect(resolveEntryChild(combo, cents, true)).toEqual(['Wrap', 'Latte - 100¢', 'Oat - 60¢', 'Hot']);
  // Oat keeps its price because it's a modifier, while Latte loses the one it had.
  expect(resolveEntryChild(combo, cents, false)).toEqual(['Wrap', 'Latte', 'Oat - 60¢', 'Hot']);
});

test('counts what the kitchen makes, not the lines', () => {
  const lines = [
    { type: 'Item', quantity: 3 },
    { type: 'OfferDiscount', quantity: 1 },
  ];
  // Three units come from the first line. The discount and the donation add nothing, though each
  // has a quantity of 1.
  expect(countUnits([...lines, { type: 'Item', isDonation: true, quantity: 1 }])).toBe(3);
});

test('adds up only what rewards took off', () => {
  // The two rewards give 150 + 50 = 200, and the 300 under another name is left out.
  const discounts = [150, 50].map((value) => ({ name: 'REWARDS_DISCOUNTS', value }));
  discounts.push({ name: 'ALL_DISCOUNTS', value: 300 });
  expect(getRewardsDiscount({ discounts, enableDiscountsOnOrderReceipt: true })).toBe(200);
  // With the switch off the result is undefined and not 0, so a caller can tell "not shown" from
  // "nothing saved".
  expect(getRewardsDiscount({ discounts, enableDiscountsOnOrderReceipt: false })).toBeUndefined();
});
