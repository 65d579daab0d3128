/*
 * Pins the edge of the hour: 10:59:01 is 60 whole minutes before noon and keeps the id, 10:59:00
 * is 61 and clears it.
 */
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { preloadedOrder } from './savedOrder';

it.each([
  ['2026-03-01T10:59:01Z', 'order'],
  ['2026-03-01T10:59:00Z', ''],
  ['no date', 'order'],
  ['', ''],
])('keeps a curbside order for an hour: placed at "%s"', (curbsidePickupOrderTimePlaced, expected) => {
  WebLocalStorage.setItem(StorageKeys.ORDER, {
    curbsidePickupOrderId: 'order',
    curbsidePickupOrderTimePlaced,
  });
  expect(preloadedOrder(new Date('2026-03-01T12:00:00Z')).curbsidePickupOrderId).toBe(expected);
});
