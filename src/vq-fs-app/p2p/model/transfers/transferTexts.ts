import { DIFFERENCE_TIME_UNITS, getDifferenceToNow } from '@/core/time/difference';
import { formatDate } from '@/vq-fs-app/format/dates';
import type { RequestState, RequestType, RowAction } from './transferKinds';

export function createToastMessage(action: RowAction, amount: string, name: string) {
  switch (action) {
    case 'accept':
      return `You accepted ${amount} from ${name}`;
    case 'cancel':
      return `You cancelled your request to ${name}`;
    case 'confirm':
      return `You’ve sent ${amount} to ${name}.`;
    case 'decline':
      return `You’ve declined the request from ${name}.`;
    case 'ignore':
      return `You ignored the cash sent from ${name}`;
  }
}

/** The sentence at the top of a transfer's details, by the screen's title. */
export function createHeadline(title: string, name: string, amount: string) {
  switch (title) {
    case 'Request sent':
      return `You sent a request to ${name} for ${amount}`;
    case 'Request received':
      return `${name} sent you a request for ${amount}`;
    case 'Payment sent':
    case 'Cash sent':
      return `You sent ${name} ${amount}`;
    default:
      return `${name} sent you ${amount}`;
  }
}

export interface WarningFacts {
  type: RequestState;
  /** The screen's title. */
  transactionType: string;
  /** The other party's name. */
  sender: string;
  updatedTimeStamp: string;
  expiredDateTimeStamp?: string;
}

/** How a transfer ended or when it will, by its kind and by who acted. */
export function createWarning(facts: WarningFacts) {
  const { type, transactionType, sender, updatedTimeStamp, expiredDateTimeStamp } = facts;
  const thing = transactionType.startsWith('Cash') ? 'transfer' : 'request';
  const isOwn = transactionType.endsWith('sent');
  const updated = formatDate(updatedTimeStamp);
  const expiry = expiredDateTimeStamp && formatDate(expiredDateTimeStamp);
  const byYou = `You ${type} this ${thing} on ${updated}`;
  const byThem = `${sender} ${type} the ${thing} on ${updated}`;

  switch (type) {
    case 'declined':
      return isOwn ? byThem : byYou;
    case 'cancelled':
      return isOwn ? byYou : byThem;
    case 'ignored':
      // Whoever ignores a transfer is promised that the other side won't be told.
      return expiry && !isOwn ? byYou : undefined;
    case 'expired':
      return expiry ? `This ${thing} expired on ${expiry}` : undefined;
    case 'pending':
      return expiry ? `This ${thing} is expiring on ${expiry}` : undefined;
    case 'notCompleted':
      return `This ${thing} was not completed`;
    case 'complete':
      return undefined;
  }
}

/** The first line of a row in the list of pending transfers. */
export function createTitle(requestType: RequestType, name: string, splitBillId?: string) {
  const request = splitBillId ? 'a bill split request' : 'a request';
  switch (requestType) {
    case 'REQUEST_SENT':
      return `You sent ${request} to ${name}`;
    case 'REQUEST_RECEIVED':
    case 'REQUEST_RECEIVED_UN_DISCOVERABLE':
      return `You’ve received ${request} from ${name}`;
    case 'CASH_RECEIVED':
      return `${name} wants to send you cash`;
    case 'CASH_SENT':
      return `You sent cash to ${name}`;
  }
}

const WARNING_DAYS = 2;

export function getExpirationMessage({ expiresAt }: { expiresAt?: string }) {
  if (!expiresAt) return '';
  const days = getDifferenceToNow(DIFFERENCE_TIME_UNITS.DAYS, new Date(expiresAt));
  return days <= WARNING_DAYS ? `Expires in ${Math.max(days, 0)} days` : '';
}
