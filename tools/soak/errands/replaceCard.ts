/*
 * Reports a card as stolen and orders its replacement, choosing a PIN on the way. The PIN form
 * sits in a frame of its own and needs a move that reaches inside. Whether a card was ordered is
 * read from the bank's list of cards, where a new one waits for activation.
 */
import { bankOf } from '../../../backend/financial/frame/bank.ts';
import { SEEDED_PASSWORD } from '../../../backend/financial/members/seededGuests.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { ENTER_PASSWORD, type Errand, TRY_AGAIN } from '../errand.ts';
import { button } from '../screen.ts';
import { orInFrench, says } from '../words.ts';

const PIN = '4826';

/** Robin's credit card was stolen, and she orders another. */
export const replaceCard: Errand = {
  keyRequests: ['/reissue', '/reissue', '/reissue', '/cards', 'InitiateAuth'],
  length: 7,
  async prepare({ page, backend }) {
    await signIn(page, backend);
    // Filters the list again at each call, so a card that is ordered during the journey is seen.
    const mailed = () =>
      bankOf(backend.world).cards.filter(
        ({ accountId, status }) => accountId === 'robin-credit' && status === 'PENDING_ACTIVATION',
      );
    return {
      entry: '/kelmsfinancial/credit-card/settings',
      moves: [
        TRY_AGAIN,
        ...ENTER_PASSWORD,
        { on: button('Deactivate and replace card') },
        {
          on: { selector: 'iframe' },
          // Works on the frame's own document, whose fields a search of the page itself wouldn't
          // reach. Every input gets the same PIN, so a repeated entry matches the first. If the
          // frame has no document, nothing is filled or pressed.
          async act(frame) {
            const form = await frame.contentFrame();
            for (const field of await (form?.$$('input') ?? [])) await field.fill(PIN);
            await form?.click('button', { timeout: 3000 });
          },
        },
        { on: button('Next') },
        { on: { selector: '[role="radio"][aria-checked="false"]', name: orInFrench('It was stolen') } },
        { on: button(/^Replace your card/) },
        { on: button('Settings') },
        { on: button(/^Kelms Credit Card/) },
      ],
      showsSuccess: says(/(new card is|card is already) on its way/),
      failure: orInFrench(/couldn’t replace your card/),
      isBooked: () => mailed().length > 0,
      // A request that was carried out twice would leave two cards waiting where one is expected.
      books: () => ({ 'cards in the mail': [mailed().length, 1] }),
      secrets: [SEEDED_PASSWORD],
    };
  },
};
