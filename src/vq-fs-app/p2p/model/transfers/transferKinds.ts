/** A record is a send or a request; a split exists only in the composer. */
export const P2PTransactionType = { Send: 'Send', Request: 'Request', Split: 'Split' } as const;
export type P2PTransactionType = keyof typeof P2PTransactionType;
export type TransferKind = Exclude<P2PTransactionType, 'Split'>;

/** What a transfer is to the signed-in guest, which decides the actions they are offered. It never changes. */
export const RequestType = {
  REQUEST_SENT: 'REQUEST_SENT',
  REQUEST_RECEIVED: 'REQUEST_RECEIVED',
  CASH_RECEIVED: 'CASH_RECEIVED',
  CASH_SENT: 'CASH_SENT',
  REQUEST_RECEIVED_UN_DISCOVERABLE: 'REQUEST_RECEIVED_UN_DISCOVERABLE',
} as const;
export type RequestType = keyof typeof RequestType;

/** Cash is sent without being asked for. */
export const isCash = (type: RequestType) => type === 'CASH_SENT' || type === 'CASH_RECEIVED';
/** Begun by the signed-in guest. */
export const isOwn = (type: RequestType) => type === 'CASH_SENT' || type === 'REQUEST_SENT';

/** How far a transfer has come. "pending" offers actions; "complete" means that money has moved. */
export type RequestState =
  'pending' | 'complete' | 'cancelled' | 'declined' | 'expired' | 'ignored' | 'notCompleted';

/** What the guest reads about a transfer. It follows from the two above. */
export const TransactionStatus = {
  RequestSent: 'RequestSent',
  RequestReceived: 'RequestReceived',
  CashSent: 'CashSent',
  PaymentSent: 'PaymentSent',
  PaymentReceived: 'PaymentReceived',
  RequestCancelled: 'RequestCancelled',
  RequestExpired: 'RequestExpired',
  RequestDeclined: 'RequestDeclined',
  CashReceived: 'CashReceived',
  RequestIgnored: 'RequestIgnored',
  /** The server names a state that the app doesn't know. */
  NotCompleted: 'NotCompleted',
} as const;
export type TransactionStatus = keyof typeof TransactionStatus;

export type RowAction = 'accept' | 'cancel' | 'confirm' | 'decline' | 'ignore';
