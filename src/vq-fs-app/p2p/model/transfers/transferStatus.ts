/*
 * Turns the raw status fields of a transfer into what the signed-in guest is shown: a simplified
 * state, a key for the title and a label. getDisplayedStatus merges the two backend statuses into
 * one string, then maps that string and the guest's side of the transfer to a state and a copy
 * key. getTitleStatus and getStatusLabel start from that result and adjust it for the title and
 * for lists. No state is kept here: results follow from the arguments, the lookup tables and, for
 * texts, the current copy.
 */
import { defaultLogger } from '@/core/logging/defaultLogger';
import { getCopy } from '../../../copy/copy';
import {
  isCash,
  isOwn,
  type RequestState,
  type RequestType,
  type TransactionStatus,
  type TransferKind,
} from './transferKinds';

/** What the status rules read of a transfer. */
interface StatusFields {
  type: string;
  status: string;
  /**
   * Undefined marks a transfer as sent cash, while null still counts as a request. In both cases
   * getBackendStatus falls back to `status`.
   */
  requestStatus?: string | null;
  senderId?: string;
  receiverId?: string;
  undiscoverable?: boolean;
}

/** What they read of the user context. */
interface SignedIn {
  user?: { fsProfileUser?: { kelmpayId?: string } };
}

interface MappedStatus {
  requestStatusType: TransactionStatus;
  requestStatus: RequestState;
}

/**
 * The request's own status wins over the payment's, except that an accepted request whose payment
 * has settled counts as settled. So 'accepted' with 'settled' gives 'settled', while 'accepted'
 * with 'pending' stays 'accepted', which getState still treats as open.
 */
export function getBackendStatus({ status, requestStatus }: StatusFields) {
  if (requestStatus === 'accepted' && status === 'settled') return 'settled';
  return requestStatus ?? status;
}

export function getTransactionType({ requestStatus, senderId, receiverId }: StatusFields) {
  const transactionType: TransferKind = requestStatus === undefined ? 'Send' : 'Request';
  return { transactionType, senderId, receiverId };
}

/** A request is sent by whoever will be paid. */
function typeFor(kind: TransferKind, isReceiver: boolean): RequestType {
  if (kind === 'Request') return isReceiver ? 'REQUEST_SENT' : 'REQUEST_RECEIVED';
  return isReceiver ? 'CASH_RECEIVED' : 'CASH_SENT';
}

export function getRequestType(transfer: StatusFields, kelmpayId: string | undefined): RequestType {
  // The guest's side is decided by the receiver alone: whoever isn't the receiver is treated as
  // the sender.
  const type = typeFor(getTransactionType(transfer).transactionType, transfer.receiverId === kelmpayId);
  // typeFor never returns the undiscoverable variant, so it exists only for callers of this
  // function. mapTransactionStatus works with the plain REQUEST_RECEIVED, which has the same entry
  // in openAndPaid.
  return type === 'REQUEST_RECEIVED' && transfer.undiscoverable ? 'REQUEST_RECEIVED_UN_DISCOVERABLE' : type;
}

function getState(status: string, { type }: Pick<StatusFields, 'type'>): RequestState {
  switch (status) {
    case 'pending':
    case 'opened':
    case 'accepted':
      return 'pending';
    case 'settled':
      return 'complete';
    case 'authorized':
      // An authorized payment is still open for type 'p2p' but already counts as complete for
      // other types.
      return type === 'p2p' ? 'pending' : 'complete';
    case 'cancelled':
    case 'declined':
    case 'expired':
    case 'ignored':
      // These four pass through unchanged, so their names must stay the same in RequestState and
      // as keys of `ended`.
      return status;
    default:
      // An unknown status is logged instead of thrown, so the transfer can still be displayed, as
      // not completed.
      defaultLogger.error(
        `requestStatus props is ${status} for the request,currently showing not completed as a fallback`,
      );
      return 'notCompleted';
  }
}

const requested = { pending: 'RequestReceived', complete: 'PaymentSent' } as const;
/**
 * Only requests change their wording once they are paid; cash reads the same in both states.
 */
const openAndPaid: Record<RequestType, Record<'pending' | 'complete', TransactionStatus>> = {
  REQUEST_SENT: { pending: 'RequestSent', complete: 'PaymentReceived' },
  REQUEST_RECEIVED: requested,
  REQUEST_RECEIVED_UN_DISCOVERABLE: requested,
  CASH_SENT: { pending: 'CashSent', complete: 'CashSent' },
  CASH_RECEIVED: { pending: 'CashReceived', complete: 'CashReceived' },
};
const ended = {
  cancelled: 'RequestCancelled',
  declined: 'RequestDeclined',
  expired: 'RequestExpired',
  ignored: 'RequestIgnored',
  notCompleted: 'NotCompleted',
} as const;

export function mapTransactionStatus(
  status: string,
  kind: TransferKind,
  transfer: Pick<StatusFields, 'type'>,
  receiverId: string | undefined,
  { user }: SignedIn,
): MappedStatus {
  const type = typeFor(kind, receiverId === user?.fsProfileUser?.kelmpayId);
  const requestStatus = getState(status, transfer);
  // The two tables share no keys and together cover each state getState can return. For a settled
  // request that the guest has to pay, the type is REQUEST_RECEIVED and the state 'complete',
  // which gives 'PaymentSent'.
  return { requestStatusType: { ...ended, ...openAndPaid[type] }[requestStatus], requestStatus };
}

/** The status of a transfer as the signed-in guest sees it. */
export function getDisplayedStatus(transfer: StatusFields, userContext: SignedIn) {
  const { transactionType, receiverId } = getTransactionType(transfer);
  return mapTransactionStatus(getBackendStatus(transfer), transactionType, transfer, receiverId, userContext);
}

/** The title of a transfer that ended without a payment stays as it was. */
export function getTitleStatus(transfer: StatusFields, userContext: SignedIn) {
  const { requestStatus } = getDisplayedStatus(transfer, userContext);
  const type = getRequestType(transfer, userContext.user?.fsProfileUser?.kelmpayId);
  // Everything but 'complete' uses the pending wording, so a declined request that the guest sent
  // keeps the title key 'RequestSent'.
  return openAndPaid[type][requestStatus === 'complete' ? 'complete' : 'pending'];
}

export const getScreenTitle = (transfer: StatusFields, userContext: SignedIn) =>
  getCopy().p2pTransfers.transactionScreenData[getTitleStatus(transfer, userContext)];

/** The line under the other party's name in a list. Sent cash is never called a request. */
export function getStatusLabel(transfer: StatusFields, userContext: SignedIn) {
  const { requestStatusType, requestStatus } = getDisplayedStatus(transfer, userContext);
  const type = getRequestType(transfer, userContext.user?.fsProfileUser?.kelmpayId);
  const { transactionScreenData, cashStatus } = getCopy().p2pTransfers;
  // cashStatus is spread last so that its labels replace the general ones for cash.
  const labels = isCash(type) ? { ...transactionScreenData, ...cashStatus } : transactionScreenData;
  // Ignoring is secret: the other side still sees an open transfer.
  return labels[requestStatus === 'ignored' && isOwn(type) ? openAndPaid[type].pending : requestStatusType];
}
