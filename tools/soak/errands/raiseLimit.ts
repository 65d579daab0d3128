/*
 * Raises the limit of a secured card by way of a deposit from a linked bank account. The bank
 * account is put in place before the app opens, since the transfer needs a source. The ledger's
 * movements then tell whether a deposit was booked, and how often, whatever the screen claims.
 */
import { linkedAccountsOf } from '../../../backend/financial/bank-link/bankLinkFlow.ts';
import { bankOf } from '../../../backend/financial/frame/bank.ts';
import { OUTSIDE } from '../../../backend/financial/frame/ledger.ts';
import { MONEY_GUESTS, SEEDED_PASSWORD } from '../../../backend/financial/members/seededGuests.ts';
import { seededUser } from '../../../backend/financial/members/seedMembers.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { ENTER_PASSWORD, type Errand, TRY_AGAIN } from '../errand.ts';
import { button } from '../screen.ts';
import { orInFrench, says } from '../words.ts';

/** Sasha adds $250 to the deposit of her secured card, which raises its limit. */
export const raiseLimit: Errand = {
  keyRequests: ['secured-funding', 'secured-funding', 'secured-funding', '/accounts'],
  length: 6,
  async prepare({ page, backend }) {
    const { world } = backend;
    await signIn(page, backend, MONEY_GUESTS.sasha);
    linkedAccountsOf(world, seededUser(world, 'sasha')).push({
      externalAccountId: 'sashas-bank',
      institutionName: 'Tamarack Bank',
      nickname: 'Chequing ···· 4417',
    });
    // Reads the ledger anew at each call, so the same function serves during the journey and at
    // its end. Movements of another kind on the same account are left out.
    const deposits = () =>
      bankOf(world)
        .ledger.movementsOf(OUTSIDE.held)
        .filter(({ kind }) => kind === 'securityDeposit')
        .map(({ cents }) => cents);
    return {
      entry: '/kelmsfinancial/credit-card/settings',
      moves: [
        TRY_AGAIN,
        ...ENTER_PASSWORD,
        { on: button(/^Transfer \$/) },
        {
          on: { selector: 'input:not([value="750"])', name: orInFrench('Credit limit') },
          // The selector leaves out a field whose value is already 750, so this move drops out
          // once it has worked.
          act: (field) => field.fill('750'),
        },
        { on: button('Review increase') },
        { on: button(/^We couldn’t load your bank accounts/) },
        { on: button(/^Increase your credit limit/) },
        { on: button('Settings') },
        { on: button(/^Kelms Credit Card/) },
      ],
      showsSuccess: says('Your increase is in progress'),
      failure: orInFrench(/couldn’t start the transfer/),
      isBooked: () => deposits().length > 0,
      // Compares the whole list and not a sum: a second transfer would give two entries of 25000
      // cents where one is expected.
      books: () => ({ deposits: [deposits(), [25_000]] }),
      secrets: [SEEDED_PASSWORD],
    };
  },
};
