import type { Page } from '@playwright/test';
import { SEEDED_PASSWORD } from '../../../backend/financial/members/seededGuests.ts';
import { startWithStore } from '../../../tests/browser/support/chosenStore.ts';
import { readStoredCart } from '../../../tests/browser/support/coffee.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { startWithCoffee } from '../coffee.ts';
import { button, type Errand, enterPassword, type Move } from '../errand.ts';

const CAMILLE = 'camille@example.com';
/** Name, cards, points, KelmCard, everyday account and order numbers. */
const ROBINS_DATA = /.*(robin|4242|4444|1,598|\$25\.00|\$2,400|K-\d{3}).*/i;

/** Robin hurries on, which leaves answers under way. Camille stays until a page has filled. */
const STAY_MS = 2000;

/** Robin looks at what is hers and signs out. Camille signs in on the same phone, and looks at the same pages. */
export const changeGuests: Errand = {
  keyRequests: ['GetMe', 'UserAccounts', 'GetUserOrders', 'Loyalty', 'RevokeToken', 'RespondToAuthChallenge'],
  length: 22,
  async prepare({ page, backend, story }) {
    const { world } = backend;
    await startWithStore(page);
    await signIn(page, backend);
    await startWithCoffee(page);

    const toSee = { robin: pagesOf(page), camille: pagesOf(page) };
    let holder: 'robin' | 'nobody' | 'camille' = 'robin';
    let staysUntil = 0;
    const hasStayed = () => holder !== 'camille' || Date.now() > staysUntil;
    let linesLeft: number | undefined;
    const hasSeenAll = () => holder !== 'nobody' && toSee[holder].size === 0;
    const isSignedOut = () => holder === 'nobody';
    const tour = (guest: keyof typeof toSee) =>
      [...toSee[guest]].map(
        (on): Move => ({
          on,
          when: () => holder === guest && toSee[guest].has(on) && hasStayed(),
          after() {
            toSee[guest].delete(on);
            staysUntil = Date.now() + STAY_MS;
          },
        }),
      );
    const code = () => world.outbox.messages.find(({ to }) => to === CAMILLE)?.code ?? '';

    return {
      entry: '/',
      moves: [
        { on: button(page, 'Yes') },
        // A double press may have opened the choice of language.
        { on: page.getByTestId('confirm-language-selection') },
        { on: page.getByText('Get a new code', { exact: true }) },
        { on: page.getByTestId('splash-failure'), act: () => button(page, 'Try again').click() },
        ...enterPassword(page).map((move) => ({
          ...move,
          after: () => {
            staysUntil = Date.now() + 2 * STAY_MS;
          },
        })),
        {
          on: page.getByTestId('OTP-code-input'),
          act: (field) => field.clear().then(() => field.fill(code())),
        },
        {
          on: page.getByTestId('sign-in-input'),
          state: '[value=""]',
          act: (field) => field.fill(CAMILLE),
        },
        { on: page.getByTestId('sign-in-button') },
        { on: page.getByTestId('tab-signIn'), state: '[aria-selected="false"]' },
        { on: page.getByTestId('scan-tab'), when: isSignedOut },
        ...tour('robin'),
        ...tour('camille'),
        { on: button(page, 'Sign out'), when: () => holder === 'robin' && hasSeenAll() },
        { on: page.getByTestId('fs-home').getByTestId('close-button'), when: hasStayed },
        { on: page.getByTestId('profile-button'), when: hasStayed },
        { on: page.getByTestId('home-tab'), state: '[aria-selected="false"]', when: hasStayed },
        { on: page.getByTestId('back-button'), when: () => !isSignedOut() && hasStayed() },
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
        if (!hasSeenAll() || !hasStayed()) return false;
        linesLeft = (await readStoredCart(page)).length;
        const kept = ROBINS_DATA.exec(await page.evaluate(() => JSON.stringify(localStorage)))?.[1];
        if (kept?.toLowerCase() === 'robin')
          story.find('another guest’s data', 'Robin is in the phone’s storage');
        return true;
      },
      books: () => ({ 'lines in Camille’s cart': [linesLeft, 0] }),
      secrets: [SEEDED_PASSWORD],
    };
  },
};

function pagesOf(page: Page) {
  return new Set([
    page.getByTestId('financial-widget'),
    page.getByTestId('scan-tab'),
    button(page, 'Payment methods'),
    button(page, 'Recent orders'),
  ]);
}
