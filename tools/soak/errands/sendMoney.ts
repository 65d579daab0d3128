/*
 * Sends a small sum to a friend by keypad, recipient list and confirmation. The balances of both
 * members are noted before the first move. The guest compares the screen with the sender's
 * balance, and the books compare both balances with the sum.
 */
import { SEEDED_PASSWORD } from '../../../backend/financial/members/seededGuests.ts';
import { centsOf } from '../../../tests/browser/support/money.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { ENTER_PASSWORD, type Errand, TRY_AGAIN } from '../errand.ts';
import { button } from '../screen.ts';
import { amount, orInFrench, says } from '../words.ts';

const CENTS = 700;

const hasSent = says(/^You sent \$/m);

/** $7 from Robin to Priya. A guest who finds the balance $7 lower takes the money for sent. */
export const sendMoney: Errand = {
  keyRequests: ['/p2p/transfers', '/p2p/transfers', '/p2p/transfers', 'InitiateAuth'],
  length: 9,
  async prepare({ page, backend }) {
    await signIn(page, backend);
    const [robin, priya] = ['robin', 'priya'].map((name) => centsOf(backend, name));
    return {
      entry: '/kelmsfinancial',
      moves: [
        { on: button('Deny') },
        TRY_AGAIN,
        ...ENTER_PASSWORD,
        { on: button(/^Send \$/) },
        {
          on: button(/^7$/),
          // Only while the amount still reads $0, or 0 $ in French. Another press of the key would
          // turn 7 into 77.
          when: (text) => /^(\$0|0\s\$)$/m.test(text),
          // A move with its own act bypasses the double presses of the plan, which would also type
          // 77.
          act: (key) => key.click({ timeout: 3000 }),
        },
        { on: button('Continue') },
        {
          on: { selector: '[role="radio"][aria-checked="false"]', name: /@priya/ },
          act: (row) => row.click({ timeout: 3000 }),
        },
        { on: button('Done') },
        { on: button(/Select an amount/) },
        { on: button('Confirm') },
        { on: button(/Select a recipient/) },
        { on: button(/KelmPay/), when: (text) => amount(robin).test(text) },
      ],
      // Looks for a balance that is 700 or 1400 cents lower. A guest can't tell that the money
      // went twice, but the books then show 1400 against 700.
      showsSuccess: (text) =>
        hasSent(text) || [1, 2].some((times) => amount(robin - times * CENTS).test(text)),
      failure: orInFrench(/unable to process/),
      isBooked: () => centsOf(backend, 'robin') < robin,
      books: () => ({
        'cents sent': [robin - centsOf(backend, 'robin'), CENTS],
        'cents received': [centsOf(backend, 'priya') - priya, CENTS],
      }),
      secrets: [SEEDED_PASSWORD],
    };
  },
};
