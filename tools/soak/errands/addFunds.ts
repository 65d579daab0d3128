/*
 * Moves $19.99 from a linked bank and checks the everyday account to the cent. `prepare` signs in,
 * puts the bank account into the backend and notes the balance before any move is made. Screen,
 * booking and books are all measured against that one balance, so it has to be taken before the
 * transfer.
 */
import { linkedAccountsOf } from '../../../backend/financial/bank-link/bankLinkFlow.ts';
import { SEEDED_PASSWORD } from '../../../backend/financial/members/seededGuests.ts';
import { seededUser } from '../../../backend/financial/members/seedMembers.ts';
import { centsOf } from '../../../tests/browser/support/money.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { ENTER_PASSWORD, type Errand, TRY_AGAIN } from '../errand.ts';
import { button, byId } from '../screen.ts';
import { amount, orInFrench, says } from '../words.ts';

/**
 * The moves type this amount as `19.99`, so the two have to be changed together.
 */
const CENTS = 1999;

const saysAdded = says(/ (was added|is on its way) to your account\./);

/** $19.99 from a linked bank to the everyday account. A guest who finds so much more there takes it for added. */
export const addFunds: Errand = {
  keyRequests: ['/eft', '/eft', '/eft', 'InitiateAuth'],
  length: 7,
  async prepare({ page, backend }) {
    await signIn(page, backend);
    // The account goes straight into the backend's own list, which spares the guest the steps of
    // linking a bank.
    linkedAccountsOf(backend.world, seededUser(backend.world, 'robin')).push({
      externalAccountId: 'robins-bank',
      institutionName: 'Tamarack Bank',
      nickname: 'Chequing ···· 4417',
    });
    const held = centsOf(backend, 'robin');
    return {
      entry: '/kelmsfinancial',
      moves: [
        TRY_AGAIN,
        ...ENTER_PASSWORD,
        { on: button(/^Transfer \$/), when: (text) => amount(CENTS).test(text) },
        { on: byId('amount-input', '[value=""]'), act: (field) => field.fill('19.99') },
        { on: button(/^EFT/) },
        { on: byId('Add Funds Icon') },
        // Without its flags, the app offers direct deposit only. It reads them again when it starts.
        { on: button(/^(Share|Partager)$/), act: () => page.goto('/kelmsfinancial') },
      ],
      // With $100.00 held before, both $119.99 and $139.98 count. The guest is content even if the
      // money was added twice; it is `books` that then finds 3998 cents instead of 1999.
      showsSuccess: (text) =>
        saysAdded(text) || [1, 2].some((times) => amount(held + times * CENTS).test(text)),
      failure: orInFrench(/declined this deposit/),
      // Any increase counts as booked, also a wrong one, whose amount `books` tells.
      isBooked: () => centsOf(backend, 'robin') > held,
      books: () => ({ 'cents added': [centsOf(backend, 'robin') - held, CENTS] }),
      secrets: [SEEDED_PASSWORD],
    };
  },
};
