/*
 * Answers the app's calls about payments between people: it looks people up, lists transfers, and
 * starts, answers and ends them. A new transfer is first read and checked by readTransfer, then
 * stored by startTransfer, and only then announced. An answer goes through openTransfer, which
 * checks the transfer, the caller's part in it and that it is still open, before settle or end
 * changes anything. The stored transfers and the ledger are the shared state, and recordFor turns
 * a transfer into what the caller may see.
 */
import { randomUUID } from 'node:crypto';
import { type NewRequest, NO_LONGER_OPEN, p2pTable } from '../../../src/vq-fs-app/api/table/banking/p2p.ts';
import { NotificationMessageSource } from '../../../src/vq-fs-app/api/table/customer/notification.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import { formatDollars } from '../../world/numbers.ts';
import type { World } from '../../world/world.ts';
import { ownAccount } from '../accounts/accounts.ts';
import type { User } from '../frame/bank.ts';
import { found, requireOneOf } from '../frame/fields.ts';
import { type Flow, serve, type Visit } from '../frame/flow.ts';
import { notify } from '../members/notifications.ts';
import { activityPage, after, ownTransfers, PAGE_SIZE } from './activity.ts';
import { acquaintancesOf, canBePaid, findAddressee, lookUp, profilesById } from './people.ts';
import { seedTransfers } from './seedTransfers.ts';
import {
  addresseeOf,
  end,
  everydayAccountIdOf,
  isOpenFor,
  isPayer,
  type NewTransfer,
  recordFor,
  type StoredTransfer,
  settle,
  startTransfer,
} from './transfers.ts';

const MOST_CENTS = 300_000;
const MOST_CHARACTERS = 150;
const MOST_RECENT_PEOPLE = 20;

/**
 * The least that the helpers below need, so visits of different endpoints can be passed to them.
 */
type TransferVisit = Pick<Visit, 'world' | 'user'> & { params: { transactionId: string } };

/**
 * Checks a request body and stores nothing, so postRequest can read a whole split before it starts
 * any part of it.
 */
function readTransfer(
  world: World,
  initiator: User,
  kind: NewTransfer['kind'],
  body: NewRequest,
): NewTransfer {
  const cents = body?.amount?.valueCents;
  // A missing body or amount gives undefined, which isInteger turns down before body.amount is
  // read for its currency.
  if (!Number.isInteger(cents) || cents < 1 || cents > MOST_CENTS || body.amount.currencyCode !== 'CAD') {
    throw new BadRequest('The amount must be between $0.01 and $3,000.00.');
  }
  const memo = body.memo ?? '';
  if (typeof memo !== 'string' || memo.length > MOST_CHARACTERS) throw new BadRequest('"memo" is too long.');
  // Called only for its refusal: someone without an open everyday account can neither send nor
  // ask.
  everydayAccountIdOf(world, initiator);
  return { kind, initiator, addressee: findAddressee(world, initiator, body.recipient), cents, memo };
}

/** Tells the addressee: a member on their phone, anyone else by e-mail or text. */
function announce(world: World, transfer: StoredTransfer) {
  const { kind, initiator, addressee, cents } = transfer;
  const amount = formatDollars(cents);
  const message = `${initiator.name} ${kind === 'Send' ? 'sent you' : 'asks you for'} ${amount}.`;
  // Looked up again, because a member who hides is stored as the typed number or address. They get
  // a notification, and nothing in the answer tells the initiator so.
  const member = addresseeOf(world, transfer);
  if (member && canBePaid(world, member)) {
    const { SEND, REQUEST } = NotificationMessageSource;
    notify(member, { source: kind === 'Send' ? SEND : REQUEST, message });
  } else if (typeof addressee === 'string') {
    // The 10 days repeat byInvitation in transfers.ts, so the two must change together.
    const text = `${message} Join Kelm Pay within 10 days to answer.`;
    if (addressee.includes('@')) world.outbox.send({ kind: 'email', to: addressee, subject: message, text });
    else world.outbox.send({ kind: 'text', to: `+1${addressee}`, text });
  }
}

/** Other people's transfers are refused like those that don't exist. */
const ownTransfer = ({ world, user, params }: TransferVisit) =>
  found(
    ownTransfers(world, user).find(({ id }) => id === params.transactionId),
    'transfer',
  );

/**
 * The checks go from existence to type, to role, to state. An outsider therefore learns nothing
 * about the transfer, and a party who may not act gets 422 even when it is already over.
 */
function openTransfer(visit: TransferVisit, actor: 'initiator' | 'addressee', kind: unknown) {
  const transfer = ownTransfer(visit);
  requireOneOf(kind, 'type', [transfer.kind]);
  // Both sides are yes or no: it throws when the initiator tries an addressee's action, or the
  // other way round.
  if ((transfer.initiator === visit.user) !== (actor === 'initiator')) {
    throw new BadRequest(`Only the ${actor} of a transfer can do that.`, 422);
  }
  if (!isOpenFor(transfer, visit.user))
    throw new BadRequest('This transfer is no longer open.', NO_LONGER_OPEN);
  return transfer;
}

const endpoints = serve(p2pTable, {
  // The limit comes last, so people who can't be paid now don't use up any of the 20 places.
  getRecentTransactors: ({ world, user }) => ({
    kelmpayIds: acquaintancesOf(world, user)
      .filter((other) => canBePaid(world, other))
      .flatMap(({ kelmpayId }) => kelmpayId ?? [])
      .slice(0, MOST_RECENT_PEOPLE),
  }),

  getUsersProfileById: ({ world, user, query }) => profilesById(world, user, query.ids?.split(',') ?? []),

  postProfiles: ({ world, user, body }) => lookUp(world, user, body),

  // ownAccount ties the account id to the caller before any history is read; the tests expect 404
  // for another's account.
  getActivities: ({ world, bank, user, params, query }) =>
    activityPage(world, user, ownAccount(bank, user, params.accountId, 'deposit').id, query),

  // The account is only checked: the list itself depends on the user. Without paginated=true the
  // limit is undefined, and slice returns all rows.
  getPendingTransactions({ world, bank, user, params, query }) {
    ownAccount(bank, user, params.accountId, 'deposit');
    // The row that the key names may have been answered since.
    return after(ownTransfers(world, user), ({ id }) => id, query.lastProcessedKey)
      .filter((transfer) => isOpenFor(transfer, user))
      .slice(0, query.paginated === 'true' ? PAGE_SIZE : undefined)
      .map((transfer) => recordFor(transfer, user));
  },

  // Must use the same filter as the list above, or the count and the rows disagree.
  getPendingTransactionCount({ world, bank, user, params }) {
    ownAccount(bank, user, params.accountId, 'deposit');
    return { count: ownTransfers(world, user).filter((transfer) => isOpenFor(transfer, user)).length };
  },

  getTransactionDetail: (visit) => recordFor(ownTransfer(visit), visit.user),

  // startTransfer runs before announce, so a payment that is refused is announced to nobody.
  postTransaction({ world, user, body: { recipients, ...body } }) {
    if (!Array.isArray(recipients) || recipients.length !== 1)
      throw new BadRequest('Cash goes to one recipient.');
    announce(
      world,
      startTransfer(world, readTransfer(world, user, 'Send', { ...body, recipient: recipients[0] })),
    );
  },

  postRequest({ world, user, body }) {
    // Any list counts as a split, even with one entry; a single request gets no split id.
    const splitBillId = Array.isArray(body) ? randomUUID() : undefined;
    // Every entry is read before the first is started. With a valid and an unknown recipient, the
    // throw here leaves neither request behind.
    const requests = [body].flat().map((request) => readTransfer(world, user, 'Request', request));
    if (requests.length === 0) throw new BadRequest('A split asks at least one person.');
    for (const request of requests) announce(world, startTransfer(world, { ...request, splitBillId }));
  },

  // The caller is passed as the addressee, which is how an invitation by number or address gets
  // its member.
  putAcceptRequest: (visit) =>
    settle(visit.world, openTransfer(visit, 'addressee', visit.body.type), visit.user),

  putCancelTransaction: (visit) =>
    end(visit.world, openTransfer(visit, 'initiator', visit.body.type), 'cancelled'),

  // The type is fixed, so only requests can be declined; unwanted cash can be ignored.
  putDeclineRequest: (visit) => end(visit.world, openTransfer(visit, 'addressee', 'Request'), 'declined'),

  putIgnoreRequest(visit) {
    // The state stays open: the initiator can still cancel, and the transfer still expires.
    openTransfer(visit, 'addressee', visit.body.type).ignoredAt = visit.world.clock.now();
  },

  postThankYou(visit) {
    const transfer = ownTransfer(visit);
    if (transfer.state !== 'settled' || isPayer(transfer, visit.user)) {
      throw new BadRequest('Only whoever was paid can say thanks.', 422);
    }
    // Saying thanks again succeeds without a second notification.
    if (transfer.thanked) return;
    transfer.thanked = true;
    // In a settled request the payer is the addressee, whom settle has stored as a member.
    const payer = transfer.kind === 'Send' ? transfer.initiator : addresseeOf(visit.world, transfer);
    // The id travels with the text as JSON, unlike the plain sentence that announce sends.
    const message = JSON.stringify({ transactionId: transfer.id, text: `${visit.user.name} says thanks!` });
    if (payer) notify(payer, { source: NotificationMessageSource.THANKS, message });
  },
});

export const p2pFlow: Flow = { endpoints, seed: seedTransfers };
