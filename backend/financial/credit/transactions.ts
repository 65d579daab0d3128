/*
 * Turns ledger movements into the transactions a card holder sees, lists them, and accepts
 * payments toward the debt. Listing joins the movements with the declined purchases, which are
 * kept in a book of their own, and sorts both by time. Signs are reversed on the way out: a
 * purchase lowers the ledger balance but shows as a positive amount. The seed and the statement
 * credits use the same helpers, so their entries have the same shape.
 */
import { cad } from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import {
  type CreditTransaction,
  creditTransactionsTable,
} from '../../../src/vq-fs-app/api/table/banking/creditTransactions.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import type { World } from '../../world/world.ts';
import { ownAccount } from '../accounts/accounts.ts';
import { type Bank, bankOf, defineBook, type User } from '../frame/bank.ts';
import { found } from '../frame/fields.ts';
import { serve } from '../frame/flow.ts';
import { changeTo, type Movement } from '../frame/ledger.ts';

const PAGE_SIZE = 20;

/** Declined transactions by account. They moved no money, so they aren't in the ledger. */
export const declinedOf = defineBook(() => new Map<string, CreditTransaction[]>());

/** A movement's `details` hold what the card's holder sees of it beyond the ledger's own fields. */
export const toTransaction = (accountId: string, movement: Movement): CreditTransaction => ({
  transactionId: movement.id,
  authorizedAt: movement.at.toISOString(),
  status: movement.isPending ? 'PENDING' : 'COMPLETED',
  amount: cad(-changeTo(accountId, movement)),
  merchantName: movement.description,
  rewardsMerchantCategory: 'NO_REWARD',
  ...movement.details,
});

/**
 * The name here replaces the movement's description, because details are spread last in
 * toTransaction.
 */
export const PAYMENT_DETAILS = { merchantName: 'Payment Received', bankingCategory: 'MONEY_TRANSFER' };

/** Newest first. */
function transactionsOf(world: World, accountId: string) {
  const booked = bankOf(world)
    .ledger.movementsOf(accountId)
    .map((movement) => toTransaction(accountId, movement));
  // ISO timestamps in UTC sort by time when compared as text, so no dates need parsing.
  return [...booked, ...(declinedOf(world).get(accountId) ?? [])].sort((a, b) =>
    b.authorizedAt.localeCompare(a.authorizedAt),
  );
}

/**
 * Used where money moves. Reading transactions needs only ownership, so the history of an account
 * that isn't open can still be listed.
 */
export function ownOpenAccount(bank: Bank, user: User, accountId: unknown, type: string) {
  const account = ownAccount(bank, user, accountId, type);
  if (account.status !== 'OPEN') throw new BadRequest('The account is not open.', 409);
  return account;
}

export const transactionEndpoints = serve(creditTransactionsTable, {
  getCreditTransactions({ world, bank, user, params, query }) {
    const { id } = ownAccount(bank, user, params.accountId, 'credit');
    // Pending transactions are left out unless requested, so the default list holds completed,
    // refunded and declined ones.
    const wantsPending = query.transactionStatus === 'PENDING';
    const all = transactionsOf(world, id).filter(({ status }) => (status === 'PENDING') === wantsPending);
    // Pending ones come all at once, without pages, along with their count and total.
    if (wantsPending) {
      return { transactions: all, pendingCount: all.length, pendingTotal: cad(bank.ledger.pendingIn(id)) };
    }
    // An unmatched key gives -1 + 1 = 0, which is also the start of the first page; the next line
    // tells the two apart. A key at index 19 starts at 20 and returns up to index 39. The key of
    // the last transaction gives an empty page, which marks the end.
    const start = all.findIndex(({ transactionId }) => transactionId === query.lastProcessedKey) + 1;
    if (query.lastProcessedKey && start === 0) throw new BadRequest('There is no such transaction.', 404);
    return { transactions: all.slice(start, start + PAGE_SIZE) };
  },

  getCreditTransaction({ world, bank, user, params }) {
    const { id } = ownAccount(bank, user, params.accountId, 'credit');
    return found(
      transactionsOf(world, id).find(({ transactionId }) => transactionId === params.transactionId),
      'transaction',
    );
  },

  postDepositToCredit({ bank, user, params, body }) {
    const to = ownOpenAccount(bank, user, params.accountId, 'credit').id;
    const from = ownOpenAccount(bank, user, body.fromAccountId, 'deposit').id;
    const cents = body.amount?.valueCents;
    // Paying exactly what is owed is allowed; one cent more is refused, so a payment can't leave
    // the card in credit.
    if (cents > -bank.ledger.balanceOf(to)) throw new BadRequest('That is more than is owed.', 422);
    const description = 'Credit card payment';
    return toTransaction(
      to,
      bank.ledger.move({ from, to, cents, kind: 'payment', description, details: PAYMENT_DETAILS }),
    );
  },
});
