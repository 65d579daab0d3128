/*
 * Keeps the transfers between people and moves their money. startTransfer stores a transfer and,
 * for cash, pays it out or puts it in the held account; settle, end or the expiry timer later
 * closes whatever is still open. Each movement carries the transfer's id, which links the ledger
 * to the book. The addressee may be a member or just typed text, and this decides whether cash is
 * held, how long the transfer is open and what recordFor shows.
 */
import { randomUUID } from 'node:crypto';
import { cad } from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import type { Transfer } from '../../../src/vq-fs-app/api/table/banking/p2p.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import { DAY_MS } from '../../world/time/durations.ts';
import type { World } from '../../world/world.ts';
import { openAccountOf } from '../accounts/accounts.ts';
import { bankOf, defineBook, type User } from '../frame/bank.ts';
import { OUTSIDE } from '../frame/ledger.ts';
import { verifiedPhoneOf } from '../members/users.ts';

/**
 * Days from creation; an invitation by number or address gets the shorter time.
 */
const DAYS_OPEN = { toMember: 30, byInvitation: 10 };

type Ending = 'cancelled' | 'declined' | 'expired';

/** A member whom the initiator may see, or the ten digits or e-mail address that they typed. */
export type Addressee = User | string;

export interface StoredTransfer {
  id: string;
  kind: 'Send' | 'Request';
  initiator: User;
  /** Becomes the member once an invitation is taken up. */
  addressee: Addressee;
  /**
   * Above zero in both kinds; recordFor adds the sign for each viewer.
   */
  cents: number;
  memo: string;
  /**
   * Leaves open once and never returns to it.
   */
  state: 'open' | 'settled' | Ending;
  createdAt: Date;
  /**
   * The time of creation, then of settling or ending. Ignoring doesn't touch it, since the
   * initiator would see that.
   */
  updatedAt: Date;
  expiresAt: Date;
  /** Only the addressee knows: for the initiator the transfer stays open. */
  ignoredAt?: Date;
  thanked: boolean;
  splitBillId?: string;
}

/** Oldest first. */
export const transfersOf = defineBook((): StoredTransfer[] => []);

/**
 * Expects the handle in lower case, and a phone number as ten digits: 5145550142 is compared with
 * +15145550142.
 */
export const holderOf = (world: World, handle: string) =>
  bankOf(world).users.find(
    (user) => user.email.toLowerCase() === handle || verifiedPhoneOf(world, user) === `+1${handle}`,
  );

/** Looked up anew each time, so that whoever joins later finds their invitations. */
export const addresseeOf = (world: World, { addressee }: StoredTransfer) =>
  typeof addressee === 'string' ? holderOf(world, addressee) : addressee;

export const isPartyTo = (world: World, transfer: StoredTransfer, user: User) =>
  transfer.initiator === user || addresseeOf(world, transfer) === user;

/**
 * True for the sender of cash and for whoever is asked in a request. It takes for granted that the
 * user is one of the two parties.
 */
export const isPayer = ({ kind, initiator }: StoredTransfer, user: User) =>
  (kind === 'Send') === (initiator === user);

export const isOpenFor = (transfer: StoredTransfer, user: User) =>
  transfer.state === 'open' && (transfer.initiator === user || !transfer.ignoredAt);

/**
 * Used for its id and also for its refusal when there is no open account.
 */
export function everydayAccountIdOf(world: World, user: User) {
  const account = openAccountOf(bankOf(world), user, 'deposit');
  if (!account) throw new BadRequest('Payments between people need an open everyday account.', 422);
  return account.id;
}

function move(world: World, transfer: StoredTransfer, from: string, to: string, at: Date) {
  // end finds held cash by this id, and the activity list groups movements by it.
  const details = { transferId: transfer.id };
  bankOf(world).ledger.move({
    from,
    to,
    cents: transfer.cents,
    at,
    kind: 'p2p',
    description: 'Kelm Pay',
    details,
  });
}

/** Cash that waits for its addressee has left the sender, and is held. */
const holdsMoney = ({ kind, addressee }: StoredTransfer) => kind === 'Send' && typeof addressee === 'string';

/**
 * Expects an open transfer and checks nothing itself. Cash held for an invitation is paid out of
 * the held account, anything else straight from the payer's.
 */
export function settle(world: World, transfer: StoredTransfer, addressee: User, at = world.clock.now()) {
  const [payer, payee] =
    transfer.kind === 'Send' ? [transfer.initiator, addressee] : [addressee, transfer.initiator];
  // Has to be worked out before the member replaces the typed text below, or held cash would be
  // taken from the sender a second time.
  const from = holdsMoney(transfer) ? OUTSIDE.held : everydayAccountIdOf(world, payer);
  move(world, transfer, from, everydayAccountIdOf(world, payee), at);
  // Comes after the move, so if that throws, the transfer stays open.
  Object.assign(transfer, { addressee, state: 'settled', updatedAt: at });
}

/** Ends it without a payment. Held cash goes back to the account that it came from. */
export function end(world: World, transfer: StoredTransfer, state: Ending, at = world.clock.now()) {
  // A request never held anything, so only its state changes. Callers make sure that the transfer
  // is open: after a payout this would still find the first movement and return the cash again.
  const held = bankOf(world)
    .ledger.movementsOf(OUTSIDE.held)
    .find(({ details }) => details.transferId === transfer.id);
  if (held) move(world, transfer, OUTSIDE.held, held.from, at);
  Object.assign(transfer, { state, updatedAt: at });
}

export type NewTransfer = Pick<StoredTransfer, 'kind' | 'initiator' | 'addressee' | 'cents' | 'memo'> &
  Partial<Pick<StoredTransfer, 'id' | 'createdAt' | 'splitBillId'>>;

/** Cash for a member arrives at once; everything else waits for an answer until it expires. */
export function startTransfer(world: World, fields: NewTransfer): StoredTransfer {
  const { kind, initiator, addressee, createdAt = world.clock.now() } = fields;
  // The days follow the form of the addressee, so a hidden member gets 10 like a stranger and the
  // date reveals nothing.
  const days = typeof addressee === 'string' ? DAYS_OPEN.byInvitation : DAYS_OPEN.toMember;
  const transfer: StoredTransfer = {
    id: randomUUID(),
    ...fields,
    state: 'open',
    createdAt,
    updatedAt: createdAt,
    expiresAt: new Date(createdAt.getTime() + days * DAY_MS),
    thanked: false,
  };
  // Requests move no money until they are accepted.
  if (kind === 'Send') {
    if (typeof addressee !== 'string') settle(world, transfer, addressee, createdAt);
    else move(world, transfer, everydayAccountIdOf(world, initiator), OUTSIDE.held, createdAt);
  }
  // Stored only after the money has moved, so a payment that fails leaves no transfer behind.
  transfersOf(world).push(transfer);
  if (transfer.state === 'open') {
    // Counted from now, not from creation: a seeded request that is 28.5 days old waits only 1.5
    // days more.
    world.clock.after(transfer.expiresAt.getTime() - world.clock.now().getTime(), () => {
      // The timer is not stopped by an answer, so the state is checked again when it fires.
      if (transfer.state === 'open') end(world, transfer, 'expired', transfer.expiresAt);
    });
  }
  return transfer;
}

/**
 * States that are missing from these tables are shown under their own names.
 */
const CASH_STATUS: Record<string, string> = { open: 'pending' };
const REQUEST_STATUS: Record<string, string> = { open: 'opened', settled: 'accepted' };

/** The transfer as one of its two parties sees it. */
export function recordFor(transfer: StoredTransfer, viewer: User): Transfer {
  const { id, kind, initiator, addressee, cents, memo, thanked, splitBillId } = transfer;
  const isInitiator = viewer === initiator;
  // Only the addressee's view uses it, which keeps the initiator's record unchanged.
  const ignoredAt = isInitiator ? undefined : transfer.ignoredAt;
  const state = ignoredAt ? 'ignored' : transfer.state;
  // Typed text is shown as typed, even if a member holds it, so the initiator can't learn whose it
  // is.
  const addresseeId = typeof addressee === 'string' ? addressee : addressee.kelmpayId;
  const otherId = isInitiator ? addresseeId : initiator.kelmpayId;
  // For a request of 999 cents, the addressee pays and sees -999 with themselves as sender; the
  // initiator sees 999 and is the receiver.
  const pays = isPayer(transfer, viewer);
  return {
    transactionId: id,
    type: 'p2p',
    senderId: pays ? viewer.kelmpayId : otherId,
    receiverId: pays ? otherId : viewer.kelmpayId,
    amount: cad(pays ? -cents : cents),
    status: CASH_STATUS[state] ?? state,
    ...(kind === 'Request' && {
      requestStatus: REQUEST_STATUS[state] ?? state,
      undiscoverable: !isInitiator && typeof addressee === 'string',
    }),
    memo,
    createdAt: transfer.createdAt.toISOString(),
    updatedAt: (ignoredAt ?? transfer.updatedAt).toISOString(),
    ...(state !== 'settled' && { expiresAt: transfer.expiresAt.toISOString() }),
    thanked,
    splitBillId,
  };
}
