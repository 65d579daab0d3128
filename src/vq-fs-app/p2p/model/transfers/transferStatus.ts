import { defaultLogger } from '@/core/logging/defaultLogger';
import { getCopy } from '../../../copy/copy';
import {
  P2PTransactionType,
  type RequestState,
  RequestType,
  TransactionStatus,
  type TransferKind,
} from './transferKinds';

/** What the status rules read of a transfer. */
interface StatusFields {
  type: string;
  status: string;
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

export function getBackendStatus({ status, requestStatus }: StatusFields) {
  if (requestStatus === 'accepted' && status === 'settled') return 'settled';
  return requestStatus ?? status;
}

const isRequest = ({ requestStatus }: StatusFields) => requestStatus !== undefined;

export const getTransactionType = (transfer: StatusFields) => ({
  transactionType: isRequest(transfer) ? P2PTransactionType.Request : P2PTransactionType.Send,
  senderId: transfer.senderId,
  receiverId: transfer.receiverId,
});

const cashStatus = (isReceiver: boolean) =>
  isReceiver ? TransactionStatus.CashReceived : TransactionStatus.CashSent;

function openStatus(kind: TransferKind, isReceiver: boolean): MappedStatus {
  const request = isReceiver ? TransactionStatus.RequestSent : TransactionStatus.RequestReceived;
  return {
    requestStatusType: kind === 'Request' ? request : cashStatus(isReceiver),
    requestStatus: 'pending',
  };
}

function completeStatus(kind: TransferKind, isReceiver: boolean): MappedStatus {
  const payment = isReceiver ? TransactionStatus.PaymentReceived : TransactionStatus.PaymentSent;
  return {
    requestStatusType: kind === 'Request' ? payment : cashStatus(isReceiver),
    requestStatus: 'complete',
  };
}

export function mapTransactionStatus(
  status: string,
  kind: TransferKind,
  transfer: Pick<StatusFields, 'type'>,
  receiverId: string | undefined,
  { user }: SignedIn,
): MappedStatus {
  const isReceiver = receiverId === user?.fsProfileUser?.kelmpayId;
  switch (status) {
    case 'pending':
    case 'opened':
    case 'accepted':
      return openStatus(kind, isReceiver);
    case 'settled':
      return completeStatus(kind, isReceiver);
    case 'authorized':
      return (transfer.type === 'p2p' ? openStatus : completeStatus)(kind, isReceiver);
    case 'cancelled':
      return { requestStatusType: TransactionStatus.RequestCancelled, requestStatus: status };
    case 'declined':
      return { requestStatusType: TransactionStatus.RequestDeclined, requestStatus: status };
    case 'expired':
      return { requestStatusType: TransactionStatus.RequestExpired, requestStatus: status };
    case 'ignored':
      return { requestStatusType: TransactionStatus.RequestIgnored, requestStatus: status };
    default:
      defaultLogger.error(
        `requestStatus props is ${status} for the request,currently showing not completed as a fallback`,
      );
      return { requestStatusType: TransactionStatus.NotCompleted, requestStatus: 'notCompleted' };
  }
}

export function getRequestType(transfer: StatusFields, kelmpayId: string | undefined): RequestType {
  if (transfer.receiverId === kelmpayId) {
    return isRequest(transfer) ? RequestType.REQUEST_SENT : RequestType.CASH_RECEIVED;
  }
  if (!isRequest(transfer)) return RequestType.CASH_SENT;
  return transfer.undiscoverable
    ? RequestType.REQUEST_RECEIVED_UN_DISCOVERABLE
    : RequestType.REQUEST_RECEIVED;
}

/** The status of a transfer as the signed-in guest sees it. */
export function getDisplayedStatus(transfer: StatusFields, userContext: SignedIn) {
  const { transactionType, receiverId } = getTransactionType(transfer);
  return mapTransactionStatus(getBackendStatus(transfer), transactionType, transfer, receiverId, userContext);
}

const OPENING_STATUS = {
  REQUEST_SENT: TransactionStatus.RequestSent,
  REQUEST_RECEIVED: TransactionStatus.RequestReceived,
  REQUEST_RECEIVED_UN_DISCOVERABLE: TransactionStatus.RequestReceived,
  CASH_SENT: TransactionStatus.CashSent,
  CASH_RECEIVED: TransactionStatus.CashReceived,
} as const;

const openingStatusOf = (transfer: StatusFields, { user }: SignedIn) =>
  OPENING_STATUS[getRequestType(transfer, user?.fsProfileUser?.kelmpayId)];

/** The title of a transfer that ended without a payment stays as it was. */
export function getTitleStatus(transfer: StatusFields, userContext: SignedIn) {
  const { requestStatusType, requestStatus } = getDisplayedStatus(transfer, userContext);
  return requestStatus === 'complete' ? requestStatusType : openingStatusOf(transfer, userContext);
}

export const getScreenTitle = (transfer: StatusFields, userContext: SignedIn) =>
  getCopy().p2pTransfers.transactionScreenData[getTitleStatus(transfer, userContext)];

/** The line under the other party's name in a list. Sent cash is never called a request. */
export function getStatusLabel(transfer: StatusFields, userContext: SignedIn) {
  const { requestStatusType, requestStatus } = getDisplayedStatus(transfer, userContext);
  const opening = openingStatusOf(transfer, userContext);
  // Ignoring is secret: the other side still sees an open transfer.
  const wasIgnoredByOther =
    requestStatus === 'ignored' && (opening === 'CashSent' || opening === 'RequestSent');
  const { transactionScreenData, cashStatus: cashLabels } = getCopy().p2pTransfers;
  const labels = isRequest(transfer) ? transactionScreenData : { ...transactionScreenData, ...cashLabels };
  return labels[wasIgnoredByOther ? opening : requestStatusType];
}
