/*
 * Takes security deposits from a linked bank account and raises a secured card's limit once the
 * money has settled. A request passes through the checks of the bank link, the consent and the
 * amount before any money moves. The deposit is then held until a timer on the world's clock
 * settles it, changes the limit and sends an email. The book of increases links the two stages and
 * blocks a second deposit meanwhile.
 */
import { securedFundingTable } from '../../../src/vq-fs-app/api/table/banking/bankLink.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import type { World } from '../../world/world.ts';
import { startSecuredFunding } from '../application/underwriting.ts';
import { ownLinkedAccount } from '../bank-link/bankLinkFlow.ts';
import { type BankAccount, bankOf, defineBook, type User } from '../frame/bank.ts';
import { serve } from '../frame/flow.ts';
import { OUTSIDE } from '../frame/ledger.ts';
import { ownOpenAccount } from './transactions.ts';

const STEP_CENTS = 5000;
const HIGHEST_LIMIT_CENTS = 1_000_000;
/** Stands for the days that a transfer between banks takes. */
export const HOLD_MS = 2 * 60 * 1000;

/** Each customer's latest addition to their deposit. */
const increasesOf = defineBook(() => new Map<string, { status: 'HELD' | 'SETTLED' }>());

function startIncrease(world: World, user: User, account: BankAccount, creditLimitCents: number) {
  // The customer names the new limit, and only the difference is deposited: from 50,000 to 75,000
  // moves 25,000 cents.
  const cents = creditLimitCents - (account.creditLimitCents ?? 0);
  if (account.subAccountType !== 'SECURED') throw new BadRequest('Only a secured card takes a deposit.', 409);
  if (increasesOf(world).get(user.id)?.status === 'HELD')
    throw new BadRequest('A deposit is under way.', 409);
  // Money goes to the held account, not to the card, so the debt stays the same. It moves before
  // the increase is marked as held, so a move that throws doesn't block the next attempt.
  bankOf(world).ledger.move({
    from: OUTSIDE.banks,
    to: OUTSIDE.held,
    cents,
    kind: 'securityDeposit',
    description: 'Security deposit',
  });
  increasesOf(world).set(user.id, { status: 'HELD' });
  // The limit changes only here, when the hold ends; until then the old one applies.
  world.clock.after(HOLD_MS, () => {
    increasesOf(world).set(user.id, { status: 'SETTLED' });
    account.creditLimitCents = creditLimitCents;
    const text = `Your credit limit is now $${creditLimitCents / 100}.`;
    world.outbox.send({ kind: 'email', to: user.email, subject: 'Your new credit limit', text });
  });
}

export const securedFundingEndpoints = serve(securedFundingTable, {
  getSecuredFundingTransactions: ({ world, user }) => ({
    latestSecuredFundingAttempt: increasesOf(world).get(user.id),
  }),

  postSecurityDeposit({
    world,
    bank,
    user,
    body: { externalAccountId, creditLimitCents: cents, accountId },
  }) {
    // Called for its check alone; the result isn't needed.
    ownLinkedAccount(world, user, externalAccountId);
    if (!user.consents.PRE_AUTHORIZED_DEBIT_AGREEMENT)
      throw new BadRequest('The debit is not authorized.', 422);
    // The integer test comes first and also rejects values that aren't numbers. 75,000 passes,
    // while 72,500 fails as it isn't a whole step.
    if (!Number.isInteger(cents) || cents <= 0 || cents > HIGHEST_LIMIT_CENTS || cents % STEP_CENTS !== 0) {
      throw new BadRequest('A limit is a multiple of $50, up to $10,000.');
    }
    // With an account the limit of an existing card rises; without one, funding starts for a card
    // yet to be opened.
    if (accountId) startIncrease(world, user, ownOpenAccount(bank, user, accountId, 'credit'), cents);
    else startSecuredFunding(world, user, cents);
  },
});
