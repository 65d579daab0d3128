import type { Page } from '@playwright/test';
import { startWithStore } from '../../../tests/browser/support/chosenStore.ts';
import { addCoffeeToCart, readStoredCart } from '../../../tests/browser/support/coffee.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { button, type Errand, type Move } from '../errand.ts';

const CAMILLE = 'camille@example.com';
/** Name, cards, points, KelmCard and order numbers. */
const ROBINS_DATA = /.*(robin|4242|4444|1,598|\$25\.00|K-\d{3}).*/i;

/** Robin looks at what is hers and signs out. Camille signs in on the same phone, and looks at the same pages. */
export const changeGuests: Errand = {
  keyRequests: ['GetMe', 'UserAccounts', 'GetUserOrders', 'Loyalty', 'RevokeToken', 'RespondToAuthChallenge'],
  length: 16,
  async prepare({ page, backend, story }) {
    const { world } = backend;
    await startWithStore(page);
    await signIn(page, backend);
    await addCoffeeToCart(page);

    const toSee = { robin: pagesOf(page), camille: pagesOf(page) };
    let holder: 'robin' | 'nobody' | 'camille' = 'robin';
    let linesLeft: number | undefined;
    const hasSeenAll = () => holder !== 'nobody' && toSee[holder].size === 0;
    const isSignedOut = () => holder === 'nobody';
    const tour = (guest: keyof typeof toSee) =>
      [...toSee[guest]].map(
        (on): Move => ({
          on,
          when: () => holder === guest && toSee[guest].has(on),
          after: () => toSee[guest].delete(on),
        }),
      );
    const code = () => world.outbox.messages.find(({ to }) => to === CAMILLE)?.code ?? '';

    return {
      entry: '/',
      moves: [
        { on: button(page, 'Yes') },
        {
          on: page.getByTestId('OTP-code-input'),
          act: (field) => field.clear().then(() => field.fill(code())),
        },
        {
          on: page.getByTestId('sign-in-input').and(page.locator('[value=""]')),
          act: (field) => field.fill(CAMILLE),
        },
        { on: page.getByTestId('sign-in-button') },
        { on: page.getByTestId('tab-signIn') },
        { on: page.getByTestId('scan-tab'), when: isSignedOut },
        ...tour('robin'),
        ...tour('camille'),
        { on: button(page, 'Sign out'), when: () => holder === 'robin' && hasSeenAll() },
        { on: page.getByTestId('profile-button') },
        { on: page.getByTestId('home-tab').and(page.locator('[aria-selected="false"]')) },
        { on: page.getByTestId('back-button') },
      ],
      watch(text) {
        if (holder === 'robin' && /Join now|Join or sign in/.test(text)) holder = 'nobody';
        if (holder === 'nobody' && /Camille|Scan for points/.test(text)) holder = 'camille';
        const leak = holder !== 'robin' && ROBINS_DATA.exec(text)?.[0];
        if (leak) story.find('another guest’s data', leak);
      },
      showsSuccess: (text) => text.includes('Camille'),
      isBooked: () => code() !== '',
      async isOver() {
        if (!hasSeenAll()) return false;
        // The last page needs a moment to fill.
        await page.waitForTimeout(1500);
        linesLeft = (await readStoredCart(page)).length;
        const kept = ROBINS_DATA.exec(await page.evaluate(() => JSON.stringify(localStorage)))?.[1];
        if (kept?.toLowerCase() === 'robin')
          story.find('another guest’s data', 'Robin is in the phone’s storage');
        return true;
      },
      books: () => ({ 'lines in Camille’s cart': [linesLeft, 0] }),
    };
  },
};

function pagesOf(page: Page) {
  return new Set([
    page.getByTestId('scan-tab'),
    button(page, 'Payment methods'),
    button(page, 'Recent orders'),
  ]);
}
