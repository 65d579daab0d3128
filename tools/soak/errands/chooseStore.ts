/*
 * Presses two stores in turn and checks that the second one wins, whatever order the answers
 * arrive in. The first press opens the way for the second through `hasPressedFirst`, and
 * `hasPressedSecond` is what the screen's success and the booking wait for. The errand ends when
 * the phone itself has saved the second store, which `isOver` reads and `books` compares.
 */
import { shareLocation, storeCard } from '../../../tests/browser/support/locator.ts';
import { readSaved } from '../../../tests/browser/support/phone.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { type Errand, type Move, TRY_AGAIN } from '../errand.ts';
import { byId } from '../screen.ts';
import { orInFrench, says } from '../words.ts';

/** Open around the clock, because a closed store can't be chosen. */
const STORES = [
  { number: '101001', street: '602 King Street West' },
  { number: '101003', street: '65 Front Street West' },
];

/** The guest presses one store and, before or after its answer, another. They order from the second. */
export const chooseStore: Errand = {
  keyRequests: ['GetRestaurant', 'GetRestaurant', 'GetRestaurant', 'Restaurants'],
  length: 4,
  async prepare({ page, backend, random }) {
    await signIn(page, backend);
    await shareLocation(page);
    const first = random.pick(STORES);
    // Leaving out the first guarantees two different stores, without which the errand would prove
    // nothing.
    const second = random.pick(STORES.filter((store) => store !== first));
    let hasPressedFirst = false;
    let hasPressedSecond = false;
    let saved: string | undefined;
    // Runs as one `act`, since opening the details and ordering belong to the same store.
    async function orderFrom(street: string) {
      const details = storeCard(page, street).getByRole('button', { name: street });
      // A click on details that are already open would close them and hide the button.
      if ((await details.getAttribute('aria-expanded')) !== 'true') await details.click();
      // The wait is short, because the card may vanish when an answer to the other store arrives.
      await page.getByRole('button', { name: orInFrench('Order') }).click({ timeout: 2000 });
    }
    // `after` follows a completed `act`, so an attempt that throws doesn't count as pressed.
    const press = (street: string, when: () => boolean, after: () => void): Move => ({
      on: { selector: '[data-testid="store-card"]', name: new RegExp(street) },
      when,
      after,
      act: () => orderFrom(street),
    });
    return {
      entry: '/store-locator',
      moves: [
        TRY_AGAIN,
        {
          on: { selector: '[role="tab"]' },
          when: says('We couldn’t search for restaurants'),
          act: () => page.goto('/store-locator'),
        },
        { on: byId('pickupmode-dine-in'), when: () => hasPressedSecond },
        { on: byId('pickupmode-dine-in'), act: () => page.goto('/store-locator') },
        press(
          first.street,
          () => !hasPressedFirst,
          () => {
            hasPressedFirst = true;
          },
        ),
        press(
          second.street,
          () => hasPressedFirst,
          () => {
            hasPressedSecond = true;
          },
        ),
      ],
      // The list of stores names both streets. Demanding that the first is absent keeps it from
      // passing for success.
      showsSuccess: (text) =>
        hasPressedSecond && text.includes(second.street) && !text.includes(first.street),
      // Only the press is looked at here; whether the choice lasted is for `isOver` and `books`.
      isBooked: () => hasPressedSecond,
      async isOver() {
        // While the page loads, its storage may be unreadable. That counts as not saved yet, and
        // the question is put again.
        saved = (await readSaved(page, 'STORE').catch(() => undefined))?.store?.number;
        return saved === second.number;
      },
      books: () => ({ store: [saved, second.number] }),
    };
  },
};
