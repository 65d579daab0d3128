/*
 * Draws in advance whether the store will spoil an order, and returns two hooks: one for the
 * press, one for after the payment. A journey gets at most one trouble, because a cancellation is
 * drawn only if nothing is due at the press. Each hook uses up its trouble before causing it, so
 * calling it again does nothing more.
 */
import { planSteps } from '../../backend/api/orders/progress.ts';
import type { Order } from '../../backend/world/orders.ts';
import type { World } from '../../backend/world/world.ts';
import { USUAL_STORE } from '../../tests/browser/support/chosenStore.ts';
import type { Random } from '../levels/random.ts';
import type { Story } from './story.ts';

const OUTAGE_MS = 8000;

/** What goes wrong when the guest presses "Place order". */
const TROUBLES: [name: string, begin: (world: World) => unknown][] = [
  [
    'store offline',
    ({ offlineStores, clock }) => {
      offlineStores.add(USUAL_STORE);
      clock.after(OUTAGE_MS, () => offlineStores.delete(USUAL_STORE));
    },
  ],
  [
    'card declined',
    ({ disturbances }) =>
      disturbances.failNext({ operation: 'CommitOrder', code: 'PAYMENTS_DECLINED_ERROR', status: 400 }),
  ],
  ['order refused', ({ books }) => books.orders.failures.push({ status: 'VALIDATION_ERROR' })],
];

/** Draws the store's trouble with an order, if any. It happens once. */
export function drawTrouble(world: World, random: Random, story: Story) {
  // Three in ten journeys get a trouble at the press. Of the other 70%, 15% get a cancellation,
  // which is 10.5% overall.
  let trouble = random.next() < 0.3 ? random.pick(TROUBLES) : undefined;
  let getsCancelled = !trouble && random.next() < 0.15;
  return {
    strikeAtPress() {
      if (!trouble) return;
      const [name, begin] = trouble;
      trouble = undefined;
      story.mark(name);
      begin(world);
    },
    strikeAfterPayment(order?: Order) {
      // A missing order, or one in another status, leaves the cancellation pending for a later
      // call.
      if (!getsCancelled || order?.status !== 'INSERT_REQUESTED') return;
      getsCancelled = false;
      story.mark('order cancelled');
      // The servers give back what has been paid.
      planSteps(world, order, [{ after: 0, status: 'INSERT_ERROR' }]);
    },
  };
}
