import { LaunchDarklyFlag } from '../../../src/core/flags/launchDarklyFlag.ts';
import { startWithStore } from '../../../tests/browser/support/chosenStore.ts';
import { readStoredCart } from '../../../tests/browser/support/coffee.ts';
import { typeCard } from '../../../tests/browser/support/payments.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { startWithCoffee } from '../coffee.ts';
import { type Errand, type Move, TRY_AGAIN } from '../errand.ts';
import { button, byId } from '../screen.ts';

const COFFEE_CENTS = 247;
const CARD_NUMBER = '5105105105105100';

/** A coffee for pickup, paid with a saved card, a typed one, or a KelmCard that must be reloaded first. */
export const order: Errand = {
  keyRequests: ['CommitOrder', 'CommitOrder', 'CommitOrder', 'Reload', 'PriceOrder', 'GetOrder'],
  length: 4,
  async prepare({ page, backend, random, story }) {
    const { world } = backend;
    const method = random.pick(['saved card', 'typed card', 'short KelmCard', 'short KelmCard'] as const);
    const isNewerLayer = method !== 'typed card' && random.next() < 0.4;
    story.tell(`pays with a ${method}, in the ${isNewerLayer ? 'newer' : 'main'} payment layer`);
    world.flags.switch(LaunchDarklyFlag.ENABLE_NEW_PAYMENTS_FRONTEND, isNewerLayer);
    await startWithStore(page);
    const { details, wallet } = await signIn(page, backend);
    const [kelmCard] = wallet.kelmCards;
    kelmCard.balance = 100;
    if (method === 'short KelmCard') details.defaultAccountIdentifier = kelmCard.id;
    await startWithCoffee(page);

    const earlier = new Set(world.orders);
    const paid = () => world.orders.filter((one) => one.committedAt && !earlier.has(one));
    const typeNewCard: Move[] = [
      { on: button('Pay with a new card') },
      {
        on: byId('billingZip', '[value=""]'),
        async act() {
          await typeCard(page, { number: CARD_NUMBER });
          await page.getByRole('checkbox').setChecked(false);
        },
      },
    ];
    let shownNumber: string | undefined;
    let shownReload: string | undefined;

    return {
      entry: '/menu',
      moves: [
        TRY_AGAIN,
        { on: byId('store-confirmation-modal', ' [data-testid="place-order"]') },
        ...(method === 'typed card' ? typeNewCard : []),
        { on: byId('place-order') },
        { on: byId('cart-continue') },
        { on: byId('menu-review-order-button') },
      ],
      watch(text) {
        shownReload ??= /Reload \$(\d+)\.00/.exec(text)?.[1];
        shownNumber ??= /K-\d+/.exec(text)?.[0];
      },
      showsSuccess: (text) => /K-\d+/.test(text),
      failure: /couldn’t place your order|nothing has been charged|haven’t been charged/i,
      isBooked: () => paid().length > 0,
      // The guest leaves only when the ordered items have gone from the cart.
      isOver: () =>
        readStoredCart(page).then(
          (lines) => lines.length === 0,
          () => false,
        ),
      books: () => ({
        orders: [
          paid().map(({ orderNumberFormatted, cart }) => [orderNumberFormatted, cart.totalCents]),
          [[shownNumber, COFFEE_CENTS]],
        ],
        KelmCard: [
          kelmCard.balance,
          method === 'short KelmCard' ? 100 + Number(shownReload) * 100 - COFFEE_CENTS : 100,
        ],
      }),
      secrets: [CARD_NUMBER],
    };
  },
};
