/*
 * Hands a phone from Robin to Camille and searches what Camille gets to see for anything of
 * Robin's. `holder` goes from Robin to nobody to Camille, and it is `watch` that moves it on, by
 * what the screen says. The moves read it to decide whose tour of the pages is on and when to sign
 * out. Once Camille has seen every page and stayed on the last, `isOver` reads the cart and the
 * phone's storage, and `books` reports the cart.
 */
import { SEEDED_PASSWORD } from '../../../backend/financial/members/seededGuests.ts';
import { startWithStore } from '../../../tests/browser/support/chosenStore.ts';
import { readStoredCart } from '../../../tests/browser/support/coffee.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { startWithCoffee } from '../coffee.ts';
import { ENTER_PASSWORD, type Errand, type Move } from '../errand.ts';
import { button, byId } from '../screen.ts';
import { orInFrench, says } from '../words.ts';

const CAMILLE = 'camille@example.com';
/**
 * Name, cards, points, KelmCard, everyday account and order numbers. Camille's rewards number may contain the same
 * digits.
 */
const ROBINS_DATA = /.*(robin|(?<![-\d])(?:4242|4444)(?![-\d])|1[,\s]598|25[.,]00|2[,\s]400|K-\d{3}).*/i;

/**
 * These words mean that nobody is signed in, which ends Robin's part.
 */
const isInvited = says(/^(Join now|Join or sign in)$/m);
const isReceived = says(/Camille|^Scan for points$/m);

const PAGES = [
  byId('financial-widget'),
  byId('scan-tab'),
  button('Payment methods'),
  button('Recent orders'),
];

/** Robin hurries on, which leaves answers under way. Camille stays until a page has filled. */
const STAY_MS = 2000;

/** Robin looks at what is hers and signs out. Camille signs in on the same phone, and looks at the same pages. */
export const changeGuests: Errand = {
  keyRequests: ['GetMe', 'UserAccounts', 'GetUserOrders', 'Loyalty', 'RevokeToken', 'RespondToAuthChallenge'],
  length: 22,
  async prepare({ page, backend, story }) {
    const { world } = backend;
    await startWithStore(page);
    const { loyaltyCard } = await signIn(page, backend);
    // Groups the digits in fours from the end, so 1234567890123456 becomes 1234-5678-9012-3456.
    // `ROBINS_DATA` skips digits beside a hyphen, so this number needs a search of its own.
    const robinsNumber = loyaltyCard.cardId.replace(/\B(?=(\d{4})+$)/g, '-');
    await startWithCoffee(page);

    const toSee = { robin: new Set(PAGES), camille: new Set(PAGES) };
    let holder: 'robin' | 'nobody' | 'camille' = 'robin';
    // In milliseconds of this process's clock. It holds back Camille alone; for the others
    // `hasStayed` is true at once.
    let staysUntil = 0;
    const hasStayed = () => holder !== 'camille' || Date.now() > staysUntil;
    // Stays undefined until `isOver` has read the cart, so an errand that ends earlier doesn't
    // pass for one with an empty cart.
    let linesLeft: number | undefined;
    const hasSeenAll = () => holder !== 'nobody' && toSee[holder].size === 0;
    const isSignedOut = () => holder === 'nobody';
    // The moves are made once, from the full set, and `when` looks into the set again each time.
    // That is how a page already seen drops out.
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
    // Empty as long as no message has gone to Camille, which `isBooked` relies on.
    const code = () => world.outbox.messages.find(({ to }) => to === CAMILLE)?.code ?? '';

    return {
      entry: '/',
      moves: [
        { on: button('Yes') },
        // A double press may have opened the choice of language.
        { on: byId('confirm-language-selection') },
        { on: button('Get a new code') },
        { on: { ...byId('splash-failure', ' [role="button"]'), name: orInFrench('Try again') } },
        ...ENTER_PASSWORD.map((move) => ({
          ...move,
          // Allows 4 seconds instead of 2 after a password, before Camille moves on.
          after: () => {
            staysUntil = Date.now() + 2 * STAY_MS;
          },
        })),
        {
          on: byId('OTP-code-input'),
          // Emptying the field first makes it change even if the same code is entered again. The
          // code is looked up after that, at the last moment.
          act: (field) => field.fill('').then(() => field.fill(code())),
        },
        {
          on: byId('sign-in-input', '[value=""]'),
          act: (field) => field.fill(CAMILLE),
        },
        { on: byId('sign-in-button') },
        { on: byId('tab-signIn', '[aria-selected="false"]') },
        { on: byId('scan-tab'), when: isSignedOut },
        ...tour('robin'),
        ...tour('camille'),
        { on: button('Sign out'), when: () => holder === 'robin' && hasSeenAll() },
        { on: byId('fs-home', ' [data-testid="close-button"]'), when: hasStayed },
        { on: byId('profile-button'), when: hasStayed },
        { on: byId('home-tab', '[aria-selected="false"]'), when: hasStayed },
        { on: byId('back-button'), when: () => !isSignedOut() && hasStayed() },
      ],
      // The holder is updated before the search, so the very screen that invites to sign in is
      // already searched for Robin's data. Her own screens are exempt.
      watch(text) {
        if (holder === 'robin' && isInvited(text)) holder = 'nobody';
        if (holder === 'nobody' && isReceived(text)) holder = 'camille';
        // The pattern takes in the rest of the line on both sides, so the finding shows where the
        // data stood.
        const leak = holder !== 'robin' && (ROBINS_DATA.exec(text) ?? text.match(robinsNumber))?.[0];
        if (leak) story.find('another guest’s data', leak);
      },
      showsSuccess: (text) => text.includes('Camille'),
      isBooked: () => code() !== '',
      async isOver() {
        // Reading earlier could miss what a page still under way stores or shows.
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
