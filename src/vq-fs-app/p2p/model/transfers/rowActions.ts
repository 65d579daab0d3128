/*
 * Links the kind of a row to the buttons it offers, and a pressed button to its API call. The
 * promise goes back to the caller, who handles a failure.
 */
import {
  putAcceptRequest,
  putCancelTransaction,
  putDeclineRequest,
  putIgnoreRequest,
} from '../../../api/banking/p2p';
import type { RequestType, RowAction } from './transferKinds';

/**
 * Rows that the guest began can just be cancelled, so they have no primary button.
 */
export const rowButtons: Record<RequestType, { secondary: RowAction; primary?: RowAction }> = {
  REQUEST_SENT: { secondary: 'cancel' },
  CASH_SENT: { secondary: 'cancel' },
  REQUEST_RECEIVED: { secondary: 'decline', primary: 'confirm' },
  CASH_RECEIVED: { secondary: 'ignore', primary: 'accept' },
  REQUEST_RECEIVED_UN_DISCOVERABLE: { secondary: 'ignore', primary: 'confirm' },
};

export function handleAction(
  action: RowAction,
  transactionId: string,
  requestType: RequestType,
  requestId?: string,
) {
  // The type is 'Send' for the given kind of cash and 'Request' otherwise: cancelling CASH_SENT
  // sends 'Send', cancelling REQUEST_SENT sends 'Request'.
  const sendWhen = (cash: RequestType) => (requestType === cash ? 'Send' : 'Request');
  switch (action) {
    case 'accept':
      return putAcceptRequest(transactionId, sendWhen('CASH_RECEIVED'), requestId);
    case 'cancel':
      return putCancelTransaction(transactionId, sendWhen('CASH_SENT'), requestId);
    case 'confirm':
      return putAcceptRequest(transactionId, sendWhen('CASH_SENT'), requestId);
    case 'decline':
      return putDeclineRequest(transactionId, requestId);
    case 'ignore':
      return putIgnoreRequest(transactionId, sendWhen('CASH_RECEIVED'), requestId);
  }
}
