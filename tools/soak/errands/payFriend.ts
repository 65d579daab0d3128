/*
 * Accepts a friend's pending request for money and follows it into both members' accounts. The
 * balances noted before the first move are the base for everything later: the screen is searched
 * for the payer's lowered balance, and the books work out what has left one side and reached the
 * other.
 */
import { SEEDED_PASSWORD } from '../../../backend/financial/members/seededGuests.ts';
import { centsOf } from '../../../tests/browser/support/money.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { ENTER_PASSWORD, type Errand, TRY_AGAIN } from '../errand.ts';
import { button } from '../screen.ts';
import { amount, orInFrench, says } from '../words.ts';

const CENTS = 4500;

const hasPaid = says(/^You’ve sent \$/m);
/** The other request of the list, without Priya's. */
const isOnlyOtherLeft = (text: string) => text.includes('Gift for Mei') && !text.includes('@priya');

/** Robin pays the $45 that Priya has asked her for. */
export const payFriend: Errand = {
  keyRequests: ['/accept', '/accept', '/accept', 'InitiateAuth'],
  length: 6,
  async prepare({ page, backend }) {
    await signIn(page, backend);
    // Read once, before any payment. Reading them later would hide the very difference that the
    // books need.
    const [robin, priya] = ['robin', 'priya'].map((name) => centsOf(backend, name));
    return {
      entry: '/kelmsfinancial',
      moves: [
        TRY_AGAIN,
        ...ENTER_PASSWORD,
        { on: button(/^Send \$/) },
        { on: button('Send') },
        { on: button(/Pending Requests/) },
        { on: button(/Everyday Account/) },
      ],
      // Three signs will do: the thanks, the request gone from the list, or a balance that is 4500
      // cents lower.
      showsSuccess: (text) => hasPaid(text) || isOnlyOtherLeft(text) || amount(robin - CENTS).test(text),
      failure: orInFrench(/unable to process/),
      isBooked: () => centsOf(backend, 'robin') < robin,
      // Each side has its own entry, so money that leaves Robin without reaching Priya shows up as
      // 4500 sent and 0 received.
      books: () => ({
        'cents sent': [robin - centsOf(backend, 'robin'), CENTS],
        'cents received': [centsOf(backend, 'priya') - priya, CENTS],
      }),
      secrets: [SEEDED_PASSWORD],
    };
  },
};
