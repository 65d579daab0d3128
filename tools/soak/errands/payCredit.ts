/*
 * Pays part of a credit card's debt from an everyday account. Both balances are noted after
 * signing in and before the first move, and the success check and the books measure against them.
 * The guest judges by the text on the screen alone, while isBooked and the books read the ledger.
 */
import { bankOf } from '../../../backend/financial/frame/bank.ts';
import { SEEDED_PASSWORD } from '../../../backend/financial/members/seededGuests.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { ENTER_PASSWORD, type Errand, TRY_AGAIN } from '../errand.ts';
import { button } from '../screen.ts';
import { amount, orInFrench, says } from '../words.ts';

const CENTS = 1999;

const hasPaid = says(/^Payment received\. You’re all set!/m);

/** $19.99 from Robin's everyday account to the credit card. A guest who finds so much less owed takes it for paid. */
export const payCredit: Errand = {
  keyRequests: ['/payments', '/payments', '/payments', 'InitiateAuth'],
  length: 7,
  async prepare({ page, backend }) {
    await signIn(page, backend);
    const { ledger } = bankOf(backend.world);
    // The card's balance is negative while money is owed, so the sign is turned: a balance of
    // -50000 means 50000 cents owed.
    const [owed, held] = [-ledger.balanceOf('robin-credit'), ledger.balanceOf('robin-everyday')];
    return {
      entry: '/kelmsfinancial/credit-card/home',
      moves: [
        ...ENTER_PASSWORD,
        { on: button(/^Pay \$/) },
        { on: button(/^Review Payment of \$/), when: (text) => amount(CENTS).test(text) },
        {
          on: { selector: 'input[value=""]', name: orInFrench('Amount in dollars') },
          // The selector matches only an empty field, so a filled one isn't typed into again. The
          // review button waits until this amount can be read.
          act: (field) => field.fill('19.99'),
        },
        { on: { selector: '[role="radio"]', name: orInFrench('Custom amount') } },
        // Behind the sheet there may be one, too.
        TRY_AGAIN,
        { on: button('Make a payment') },
        { on: button(/^Kelms Credit Card/) },
      ],
      // A debt lowered by two payments also satisfies the guest. The books then show 3998 cents
      // against 1999.
      showsSuccess: (text) =>
        hasPaid(text) || [1, 2].some((times) => amount(owed - times * CENTS).test(text)),
      failure: orInFrench(/your payment was not received/),
      isBooked: () => ledger.balanceOf('robin-everyday') < held,
      books: () => ({
        'cents paid': [held - ledger.balanceOf('robin-everyday'), CENTS],
        'cents less owed': [owed + ledger.balanceOf('robin-credit'), CENTS],
      }),
      secrets: [SEEDED_PASSWORD],
    };
  },
};
