/*
 * Builds the activity list of one account, page by page. historyOf joins the person's transfers
 * with the ledger's other movements, and keeps beside each record the cents by which it changed
 * the account. The rows up to the caller's key are dropped, and activityPage cuts the page and
 * turns the changes into running balances.
 */
import { cad } from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import type { Transfer } from '../../../src/vq-fs-app/api/table/banking/p2p.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import type { World } from '../../world/world.ts';
import { bankOf, type User } from '../frame/bank.ts';
import { changeTo, type Movement } from '../frame/ledger.ts';
import { isOpenFor, isPartyTo, recordFor, transfersOf } from './transfers.ts';

export const PAGE_SIZE = 20;

/** Newest first. */
export const ownTransfers = (world: World, user: User) =>
  transfersOf(world)
    .filter((transfer) => isPartyTo(world, transfer, user))
    .reverse();

/**
 * The key's own row is left out: of rows a, b and c, the key b leaves only c.
 */
export function after<Row>(rows: Row[], idOf: (row: Row) => string, lastProcessedKey: string | undefined) {
  if (lastProcessedKey === undefined) return rows;
  const index = rows.findIndex((row) => idOf(row) === lastProcessedKey);
  if (index < 0) throw new BadRequest('"lastProcessedKey" names no row.');
  return rows.slice(index + 1);
}

function movementRecord(movement: Movement, change: number, { kelmpayId }: User): Transfer {
  const isFunding = movement.kind === 'fund';
  return {
    transactionId: movement.id,
    type: isFunding ? 'fund' : 'spend',
    ...(isFunding && { senderId: kelmpayId, receiverId: kelmpayId }),
    description: movement.description,
    amount: cad(change),
    status: movement.isPending ? 'authorized' : 'settled',
    createdAt: movement.at.toISOString(),
    updatedAt: movement.at.toISOString(),
  };
}

/**
 * Each row with what it did to the available balance, newest first. A transfer is one row however often its money
 * moved: cash that came back changed nothing.
 */
function historyOf(world: World, user: User, accountId: string) {
  // Money on its way out already counts, while money still on its way in doesn't.
  const movements = bankOf(world)
    .ledger.movementsOf(accountId)
    .filter(({ isPending, from }) => !isPending || from === accountId);
  const transfers = ownTransfers(world, user).flatMap((transfer) => {
    const own = movements.filter(({ details }) => details.transferId === transfer.id);
    const change = own.reduce((sum, movement) => sum + changeTo(accountId, movement), 0);
    // An open transfer that moved nothing here is left to the pending list. Once it is over for
    // this user it gets a row, even with a change of 0.
    return change === 0 && isOpenFor(transfer, user) ? [] : { record: recordFor(transfer, user), change };
  });
  // The rows of the transfers already cover the p2p movements, which would otherwise count twice.
  const others = movements
    .filter(({ kind }) => kind !== 'p2p')
    .map((movement) => {
      const change = changeTo(accountId, movement);
      return { record: movementRecord(movement, change, user), change };
    });
  // ISO times in UTC sort as text in the order of their dates.
  return [...transfers, ...others].sort((a, b) => b.record.updatedAt.localeCompare(a.record.updatedAt));
}

/** Running balances are counted backward from the one that the app names for the page's first row. */
export function activityPage(
  world: World,
  user: User,
  accountId: string,
  query: Record<string, string | undefined>,
) {
  let balance = Number(query.finalBalance);
  if (!Number.isSafeInteger(balance)) throw new BadRequest('"finalBalance" must be a whole number of cents.');
  return after(
    historyOf(world, user, accountId),
    ({ record }) => record.transactionId,
    query.lastProcessedKey,
  )
    .slice(0, PAGE_SIZE)
    .map(({ record, change }): Transfer => {
      // Each row shows the balance after it: if the first has 10000 and a change of -1250, the
      // next, older row has 11250.
      const runningBalance = balance;
      balance -= change;
      return { ...record, runningBalance };
    });
}
