/*
 * Plays a guest who repeats yesterday's order once or twice, and compares what the screens told
 * them with what the servers stored. The preparation leaves a single earlier order behind and
 * moves the clock a day on. The closures of the returned script then share two pieces of state:
 * the order numbers read so far and whether the cart holds a coffee. Watching the screen updates
 * both, and the moves, the success check and the books read them.
 */
import { startWithStore } from '../../../tests/browser/support/chosenStore.ts';
import { placeOnServer } from '../../../tests/browser/support/placedOrder.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { isCartEmpty } from '../coffee.ts';
import { type Errand, TRY_AGAIN } from '../errand.ts';
import { button, byId } from '../screen.ts';
import { orInFrench, says } from '../words.ts';

const isBeingSent = says('Sending your order to the restaurant…');
const isAmongOrders = says('Reorder');
const isWithoutCoffee = says('Your cart is empty');
/** The recent orders show the number of coffees only on the cart's button. */
const showsCoffee = (text: string) => says('Remove')(text) || (isAmongOrders(text) && /^1$/m.test(text));

/** The coffee of the day before, from the recent orders. Once or twice in a row. */
export const orderAgain: Errand = {
  keyRequests: ['CommitOrder', 'CommitOrder', 'CommitOrder', 'PriceOrder', 'GetUserOrders'],
  length: 8,
  async prepare({ page, backend, random, story }) {
    const { world } = backend;
    const times = random.pick([1, 2]);
    if (times === 2) story.mark('two orders in a row');
    await startWithStore(page);
    await signIn(page, backend);
    // Emptied first, so that the order placed next is the oldest entry, which the count of new
    // orders cuts off.
    world.orders.length = 0;
    const { orderNumberFormatted: earlier, cart } = placeOnServer(backend, {
      items: ['house-coffee-medium'],
    });
    world.clock.advance(24 * 60 * 60_000);
    // Counts on the newest order coming first: the last committed entry is then the one of the day
    // before. With two new orders, three are committed and two remain.
    const placed = () => world.orders.filter((one) => one.committedAt).slice(0, -1);
    /** The numbers of the orders that the guest has been told of. */
    const told = new Set<string>();
    // Kept between screens, because not every screen shows what is in the cart.
    let hasCoffee = false;

    return {
      entry: '/menu',
      moves: [
        // The recent orders can be refreshed at any time.
        { ...TRY_AGAIN, when: (text) => !isAmongOrders(text) },
        { on: byId('store-confirmation-modal', ' [data-testid="place-order"]') },
        { on: byId('place-order') },
        { on: byId('cart-continue') },
        { on: byId('menu-review-order-button') },
        { on: byId('reorder-button'), when: () => !hasCoffee },
        // A second press would add a second coffee.
        { on: byId('reorder-button'), act: () => page.goto('/menu') },
        { on: button('Recent orders') },
        { on: byId('profile-button') },
        { on: byId('close-button'), when: (text) => !isBeingSent(text) },
        { on: byId('home-tab', '[aria-selected="false"]') },
        { on: byId('back-button'), when: isWithoutCoffee },
      ],
      // Runs before showsSuccess is asked about the same text, so a number read here counts at
      // once.
      watch(text) {
        if (isBeingSent(text)) return;
        hasCoffee ||= showsCoffee(text);
        // Comes after the line above, so that an empty cart has the last word.
        if (isWithoutCoffee(text)) hasCoffee = false;
        for (const [number] of text.matchAll(/K-\d+/g)) {
          if (number === earlier || told.has(number)) continue;
          told.add(number);
          // A new number means that the coffee in the cart has been ordered, which frees the
          // reorder button for a second round.
          hasCoffee = false;
        }
      },
      showsSuccess: () => told.size >= times,
      failure: orInFrench(/couldn’t place your order|nothing has been charged/i),
      isBooked: () => placed().length >= times,
      isOver: () => isCartEmpty(page),
      books: () => ({
        orders: [
          placed().map((one) => [one.orderNumberFormatted, one.cart.totalCents]),
          [...told].toReversed().map((number) => [number, cart.totalCents]),
        ],
      }),
    };
  },
};
