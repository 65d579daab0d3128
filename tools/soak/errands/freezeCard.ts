/*
 * Switches on the freeze of Robin's credit card and asks the bank whether it holds. One function,
 * `isFrozen`, answers for success, booking and books alike, and looks at the bank anew each time.
 */
import { bankOf } from '../../../backend/financial/frame/bank.ts';
import { SEEDED_PASSWORD } from '../../../backend/financial/members/seededGuests.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { ENTER_PASSWORD, type Errand, TRY_AGAIN } from '../errand.ts';
import { button } from '../screen.ts';
import { orInFrench, says } from '../words.ts';

const isShownFrozen = says('All spending is paused.');

/** Robin freezes her credit card. The screen shows that at once, but must not go on showing it if it isn't so. */
export const freezeCard: Errand = {
  keyRequests: ['/controls', '/controls', '/controls', '/cards'],
  length: 4,
  async prepare({ page, backend }) {
    await signIn(page, backend);
    // The account's id picks out the credit card, so freezing another card wouldn't count.
    const isFrozen = () =>
      bankOf(backend.world).cards.some((card) => card.accountId === 'robin-credit' && card.isFrozen);
    return {
      entry: '/kelmsfinancial/credit-card/settings',
      moves: [
        TRY_AGAIN,
        ...ENTER_PASSWORD,
        { on: { selector: '[role="switch"][aria-checked="false"]' } },
        { on: button('Settings') },
        { on: button(/^Kelms Credit Card/) },
      ],
      // The switch shows the freeze before the server has answered, so the text alone proves
      // nothing. The guest goes on until the bank agrees.
      showsSuccess: (text) => isShownFrozen(text) && isFrozen(),
      failure: orInFrench(/couldn’t freeze your card/),
      isBooked: isFrozen,
      books: () => ({ frozen: [isFrozen(), true] }),
      secrets: [SEEDED_PASSWORD],
    };
  },
};
