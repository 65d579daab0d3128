/*
 * Checks the helpers that turn order data into text for the guest: line descriptions, the rewards
 * total, the loyalty message, button labels and availability. The cases share one simple
 * formatter, which makes the chosen message id and its values visible in the expected strings.
 */
import type { FormatMessage } from '@/core/locale/messageId';
import { getAvailabilityStatusMessage } from './availabilityMessage';
import { createOrderLabel } from './orderLabels';
import { getRewardsDiscount, resolveEntryChild } from './orderLines';
import { getRewardsAndPointsMessage } from './rewardsMessage';

/**
 * Leaves out the real translations, so these tests don't depend on their wording. Values are
 * joined by spaces, and an empty one at the end is trimmed away.
 */
const formatMessage: FormatMessage = ({ id }, values) =>
  [id, ...Object.values(values ?? {})].join(' ').trim();

// Starts from a slot and not from a whole combo. The line passed in never names itself, since only
// its children become rows.
test('describes a line by its leaves, and prices items only when told to', () => {
  const oat = { name: 'Oat', type: 'ItemOptionModifier', price: 60 };
  const milk = { name: 'Milk', type: 'ItemOption', children: [oat, { ...oat, name: 'Hot', price: 0 }] };
  // The option group and a product stand side by side here, so the rows must follow the order of
  // the children.
  const slot = {
    name: 'Drink',
    type: 'ComboSlot',
    children: [milk, { name: 'Wrap', type: 'Item', price: 100 }],
  };
  const cents = (amount: number) => `${amount}¢`;
  // Milk is a group and gives no row. Hot has a price of 0, and so shows none.
  expect(resolveEntryChild(slot, cents, true)).toEqual(['Oat - 60¢', 'Hot', 'Wrap - 100¢']);
  // Only the product's price goes away. What a modifier costs is named in both modes.
  expect(resolveEntryChild(slot, cents, false)).toEqual(['Oat - 60¢', 'Hot', 'Wrap']);
});

test('adds up only what rewards took off', () => {
  // Two entries with the same name make sure that they're summed, and that the first one isn't
  // simply returned.
  const discounts = [150, 50].map((value) => ({ name: 'REWARDS_DISCOUNTS', value }));
  discounts.push({ name: 'ALL_DISCOUNTS', value: 300 });
  expect(getRewardsDiscount({ discounts, enableDiscountsOnOrderReceipt: true })).toBe(200);
  // The discounts are the same as above, so the undefined comes from the switch alone.
  expect(getRewardsDiscount({ discounts, enableDiscountsOnOrderReceipt: false })).toBeUndefined();
});

// Points and bonus points are announced as one sum, 40 + 10 = 50, on a line of its own after the
// rewards. A null counts as 0, which leaves 10 in the second case, and no rewards means no line
// for them. With loyalty off the text is empty, although a reward was used.
test.each([
  [{ rewardsUsed: 1, pointsEarned: 40, bonusPointsEarned: 10 }, true, 'redeemedRewards 1\npointsEarned 50'],
  [{ rewardsUsed: 0, pointsEarned: null, bonusPointsEarned: 10 }, true, 'pointsEarned 10'],
  [{ rewardsUsed: 1 }, false, ''],
])('announces %j', (loyaltyTransaction, loyaltyEnabled, text) => {
  expect(getRewardsAndPointsMessage({ loyaltyTransaction, loyaltyEnabled, formatMessage })).toBe(text);
});

const cartEntries = [{ name: 'Latte' }, { name: 'Bagel' }];

// The view case has both a ticket number and lines, and the number wins. The last case has no
// order, so there is nothing to name and no label.
test.each([
  [
    { buttonType: 'add', name: 'Latte', modifiers: ['Oat', 'Hot'] },
    'addItemToCartWithModifiers Latte Oat Hot',
  ],
  [
    { buttonType: 'view', order: { cart: { ticketNumber: '42', cartEntries } } },
    'viewDetailsWithOrderNumber 42',
  ],
  [{ buttonType: 'reorder', order: { cart: { cartEntries } } }, 'reorderWithOrderDescription Latte Bagel'],
  [{ buttonType: 'reorder' }, undefined],
] as const)('labels %j', (request, label) => {
  // No third argument is passed, so generation is off and the label shows the ticket number.
  expect(createOrderLabel(request, formatMessage)).toBe(label);
});

// The first three cases have the connector's hours on, the rest have them off. OUT_OF_DAYPART
// without day parts ends in the same message either way, but through different branches.
test.each([
  ['AVAILABLE', [], true, 'available'],
  ['OUT_OF_DAYPART', [], true, 'notAvailableAtStore'],
  ['UNAVAILABLE', [], true, 'itemNotAvailable'],
  ['OUT_OF_DAYPART', ['breakfast', 'main menu'], false, 'outOfDayparts breakfast, daytime'],
  ['OUT_OF_DAYPART', [], false, 'notAvailableAtStore'],
  ['CART_EXTRA', [], false, 'addFromCheckout'],
] as const)(
  'words %s in %j, hours from the tills: %s',
  (availabilityStatus, dayParts, viaConnector, text) => {
    // The tuple's last flag goes in under the name that the function reads.
    const availability = { availabilityStatus, dayParts, enableMenuDayPartViaConnector: viaConnector };
    expect(getAvailabilityStatusMessage({ ...availability, formatMessage })).toBe(text);
  },
);
