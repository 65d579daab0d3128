import { DIFFERENCE_TIME_UNITS, getDifferenceToNow } from '@/core/time/difference';
import { getCopy, getLanguage, interpolate } from '../../../copy/copy';
import { formatDate } from '../../../format/dates';
import {
  isCash,
  isOwn,
  type RequestState,
  type RequestType,
  type RowAction,
  type TransactionStatus,
} from './transferKinds';

/** Cash that is withdrawn is no request, and a request that is ignored is no cash. */
export function getActionTexts(action: RowAction, requestType?: RequestType) {
  const copy = getCopy().p2pActions;
  if (action === 'cancel' && requestType === 'CASH_SENT') return copy.cancelCash;
  if (action === 'ignore' && requestType === 'REQUEST_RECEIVED_UN_DISCOVERABLE') return copy.ignoreRequest;
  return copy[action];
}

export const createToastMessage = (
  action: RowAction,
  amount: string,
  name: string,
  requestType?: RequestType,
) => interpolate(getActionTexts(action, requestType).toast, { amount, name });

/** The sentence at the top of a transfer's details, by the status in the screen's title. */
export function createHeadline(title: TransactionStatus, name: string, amount: string) {
  const { headlines } = getCopy().p2pTransfers;
  const byTitle: Partial<Record<TransactionStatus, string>> = {
    RequestSent: headlines.requestSent,
    RequestReceived: headlines.requestReceived,
    PaymentSent: headlines.sent,
    CashSent: headlines.sent,
  };
  return interpolate(byTitle[title] ?? headlines.received, { name, amount });
}

export interface WarningFacts {
  type: RequestState;
  requestType: RequestType;
  /** The other party's name. */
  sender: string;
  updatedTimeStamp: string;
  expiredDateTimeStamp?: string;
}

/** How a transfer ended or when it will, by its kind and by who acted. */
export function createWarning(facts: WarningFacts) {
  const { type, requestType, sender, updatedTimeStamp: updated, expiredDateTimeStamp: expiry } = facts;
  const copy = getCopy().p2pTransfers.warnings[isCash(requestType) ? 'transfer' : 'request'];
  const isByGuest = isOwn(requestType);
  const dated = (text: string, date: string) =>
    interpolate(text, { name: sender, date: formatDate(date, getLanguage()) });
  switch (type) {
    case 'declined':
      return dated(isByGuest ? copy.declinedByThem : copy.declinedByYou, updated);
    case 'cancelled':
      return dated(isByGuest ? copy.cancelledByYou : copy.cancelledByThem, updated);
    case 'ignored':
      // Whoever ignores a transfer is promised that the other side won't be told.
      return expiry && !isByGuest ? dated(copy.ignoredByYou, updated) : undefined;
    case 'expired':
      return expiry ? dated(copy.expired, expiry) : undefined;
    case 'pending':
      return expiry ? dated(copy.expiring, expiry) : undefined;
    case 'notCompleted':
      return copy.notCompleted;
    case 'complete':
      return undefined;
  }
}

/** The first line of a row in the list of pending transfers. */
export function createTitle(requestType: RequestType, name: string, splitBillId?: string) {
  const copy = getCopy().p2pPending;
  const received = splitBillId ? copy.splitReceived : copy.requestReceived;
  const titles: Record<RequestType, string> = {
    REQUEST_SENT: splitBillId ? copy.splitSent : copy.requestSent,
    REQUEST_RECEIVED: received,
    REQUEST_RECEIVED_UN_DISCOVERABLE: received,
    CASH_RECEIVED: copy.cashReceived,
    CASH_SENT: copy.cashSent,
  };
  return interpolate(titles[requestType], { name });
}

/** Empty while more than two days are left. */
export function getExpirationMessage({ expiresAt }: { expiresAt?: string }) {
  if (!expiresAt) return '';
  const { expiresWithinADay, expiresInOneDay, expiresInTwoDays } = getCopy().p2pPending;
  const days = getDifferenceToNow(DIFFERENCE_TIME_UNITS.DAYS, new Date(expiresAt));
  return [expiresWithinADay, expiresInOneDay, expiresInTwoDays][Math.max(days, 0)] ?? '';
}
