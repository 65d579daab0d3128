/*
 * Checks that polling goes on only while there is a delivery that hasn't ended.
 */
import { isPollingForDelivery } from './deliveryProgress';

test.each([
  ['a delivery on its way', { delivery: { status: 'DRIVER_AT_STORE' } }, true],
  ['one that has arrived', { delivery: { status: 'ORDER_DROPPED_OFF' } }, false],
  ['one that was cancelled', { delivery: { status: 'ORDER_CANCELLED' } }, false],
  ['one that no courier took', { delivery: { status: 'ORDER_TIMEOUT' } }, false],
  ['a pickup', { delivery: null }, false],
  ['no order', undefined, false],
] as const)('whether to keep asking after %s', (_, order, isPolling) => {
  // The second argument is false throughout, so the result depends on the order alone.
  expect(isPollingForDelivery(order, false)).toBe(isPolling);
});
