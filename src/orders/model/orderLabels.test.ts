/*
 * Checks the label of each kind of button, for orders with and without a ticket number.
 */
import type { FormatMessage } from '@/core/locale/messageId';
import { createOrderLabel } from './orderLabels';

/**
 * Shows the id followed by the values in the order they were passed, so a swapped value would fail
 * the test.
 */
const formatMessage: FormatMessage = ({ id }, values) =>
  [id, ...Object.values(values ?? {})].join(' ').trim();

/**
 * Used with and without a ticket number, to show that the names appear only when there is none.
 */
const cartEntries = [{ name: 'Latte' }, { name: 'Bagel' }];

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
  expect(createOrderLabel(request, formatMessage)).toBe(label);
});
