/*
 * Checks how long an errand lives: through the choice of a store, when that choice is abandoned,
 * and as time passes.
 */
import { passTime } from '#tests/passTime';
import { cache } from '../../container/cache';
import { createErrand, WAITING_TILE } from './errand';

const latte = { name: 'Latte' };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('keeps what waits for a store until the guest has chosen, and gives it out once', () => {
  const errand = createErrand();
  errand.waitFor('recentItem', latte);
  errand.returnTo('/cart');
  expect(errand.storeChosen()).toBe('/cart');
  errand.choiceLeft();
  // Asking for another kind gives null and leaves the waiting item for its own caller.
  expect([errand.take('pastOrder'), errand.take('recentItem'), errand.take('recentItem')]).toEqual([
    null,
    latte,
    null,
  ]);
});

test('drops everything when the guest leaves without a store, also on a later visit', () => {
  const errand = createErrand();
  // Leaves the mark of a chosen store from an earlier visit. `waitFor` must clear it, or
  // `choiceLeft` would keep the errand.
  errand.storeChosen();
  errand.waitFor('pastOrder', latte);
  errand.returnTo('/orders');
  cache.set(WAITING_TILE, '0');
  errand.choiceLeft();
  expect([errand.get(), cache.get(WAITING_TILE, 'string')]).toMatchObject([{ returnTo: '' }, undefined]);
  expect(errand.take('pastOrder')).toBeNull();
});

test('does nothing for a guest who has had their store for a while', async () => {
  const errand = createErrand();
  errand.waitFor('recentItem', latte);
  await passTime(11 * 60_000);
  // Choosing a store restarts the ten minutes, so only the second wait of eleven makes the item
  // too old.
  errand.storeChosen();
  await passTime(11 * 60_000);
  expect(errand.take('recentItem')).toBeNull();
});
