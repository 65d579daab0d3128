import { countUnits, getRewardsDiscount, resolveEntryChild } from './orderLines';

test('describes a line by its leaves, and prices items only when told to', () => {
  const oat = { name: 'Oat', type: 'ItemOptionModifier', price: 60 };
  const milk = { name: 'Milk', type: 'ItemOption', children: [oat, { ...oat, name: 'Hot', price: 0 }] };
  const slot = {
    name: 'Drink',
    type: 'ComboSlot',
    children: [milk, { name: 'Wrap', type: 'Item', price: 100 }],
  };
  const cents = (amount: number) => `${amount}¢`;
  expect(resolveEntryChild(slot, cents, true)).toEqual(['Oat - 60¢', 'Hot', 'Wrap - 100¢']);
  expect(resolveEntryChild(slot, cents, false)).toEqual(['Oat - 60¢', 'Hot', 'Wrap']);
});

test('counts what the kitchen makes, not the lines', () => {
  const lines = [
    { type: 'Item', quantity: 3 },
    { type: 'OfferDiscount', quantity: 1 },
  ];
  expect(countUnits([...lines, { type: 'Item', isDonation: true, quantity: 1 }])).toBe(3);
});

test('adds up only what rewards took off', () => {
  const discounts = [150, 50].map((value) => ({ name: 'REWARDS_DISCOUNTS', value }));
  discounts.push({ name: 'ALL_DISCOUNTS', value: 300 });
  expect(getRewardsDiscount({ discounts, enableDiscountsOnOrderReceipt: true })).toBe(200);
  expect(getRewardsDiscount({ discounts, enableDiscountsOnOrderReceipt: false })).toBeUndefined();
});
