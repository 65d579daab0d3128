import { setTimeout as pause } from 'node:timers/promises';
import { startWithStore } from '../../../tests/browser/support/chosenStore.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { startWithCoffee } from '../coffee.ts';
import type { Errand } from '../errand.ts';

const TAPS = 25;
const ENTRIES = ['/', '/menu', '/cart', '/account', '/scan', '/kelmsfinancial'];

/** The phone in a pocket: double taps at random places. Whatever they hit, the app goes on, and pays nothing twice. */
export const wander: Errand = {
  keyRequests: ['Get', 'User'],
  length: TAPS,
  async prepare({ page, backend, random }) {
    const { world } = backend;
    await startWithStore(page);
    await signIn(page, backend);
    await startWithCoffee(page);
    const earlier = new Set(world.orders);
    const { width, height } = page.viewportSize() ?? { width: 390, height: 844 };
    let taps = 0;
    async function tapTwice() {
      const [x, y] = [random.next() * width, random.next() * height];
      taps += 1;
      await page.mouse.click(x, y);
      await pause(random.next() * 300);
      await page.mouse.click(x, y);
      if (taps === TAPS) await page.goto('/');
    }
    return {
      entry: random.pick(ENTRIES),
      // Where a dialog is open, sights are looked for in that alone.
      moves: [{ on: { selector: 'body, [aria-modal="true"] > *' }, when: () => taps < TAPS, act: tapTwice }],
      showsSuccess: () => taps >= TAPS,
      isBooked: () => true,
      // The last start opens the page of an order that a tap has placed.
      isOver: async () =>
        (await page
          .getByTestId(/^(home-tab|order-confirmation)$/)
          .filter({ visible: true })
          .count()) > 0,
      books: () => ({
        'orders paid twice': [
          world.orders.filter((one) => one.committedAt && !earlier.has(one)).length > 1,
          false,
        ],
      }),
    };
  },
};
