/*
 * Checks what the guest reads about a transfer, given its parties, its own status and that of a
 * request behind it. The same records are seen from both sides by swapping sender and receiver
 * around the signed-in guest, and cover the displayed status, the kind of row, the screen title
 * and the list label.
 */
import { defaultLogger } from '@/core/logging/defaultLogger';
import { getDisplayedStatus, getRequestType, getScreenTitle, getStatusLabel } from './transferStatus';

const signedIn = { user: { fsProfileUser: { kelmpayId: 'me' } } };
/**
 * Sender and receiver follow the money, not the request. When a request is open, the receiver is
 * the one who asked, so `toMe` then reads as a request sent.
 */
const toMe = { type: 'p2p', senderId: 'bob', receiverId: 'me' };
const fromMe = { type: 'p2p', senderId: 'me', receiverId: 'bob' };

// An undefined request status means cash, but null still counts as a request: settled with null,
// it reads as a payment received. "authorized" is still pending between people and already
// complete for a purchase.
test.each([
  [toMe, 'pending', 'opened', 'RequestSent', 'pending'],
  [fromMe, 'pending', 'accepted', 'RequestReceived', 'pending'],
  [toMe, 'settled', 'accepted', 'PaymentReceived', 'complete'],
  [fromMe, 'settled', 'accepted', 'PaymentSent', 'complete'],
  [toMe, 'pending', undefined, 'CashReceived', 'pending'],
  [fromMe, 'settled', undefined, 'CashSent', 'complete'],
  [toMe, 'settled', null, 'PaymentReceived', 'complete'],
  [fromMe, 'authorized', undefined, 'CashSent', 'pending'],
  [{ ...fromMe, type: 'spend' }, 'authorized', undefined, 'CashSent', 'complete'],
  [fromMe, 'cancelled', undefined, 'RequestCancelled', 'cancelled'],
  [toMe, 'pending', 'declined', 'RequestDeclined', 'declined'],
  [toMe, 'pending', 'expired', 'RequestExpired', 'expired'],
  [toMe, 'ignored', undefined, 'RequestIgnored', 'ignored'],
])('%j, %s and %s is shown as %s, %s', (parties, status, requestStatus, shown, state) => {
  expect(getDisplayedStatus({ ...parties, status, requestStatus }, signedIn)).toEqual({
    requestStatusType: shown,
    requestStatus: state,
  });
});

// The raw state must reach the log, since the guest just reads "Not completed".
test('a state that the app does not know is never shown as a payment', () => {
  const logged = jest.spyOn(defaultLogger, 'error');
  const failed = { ...toMe, status: 'failed' };
  expect(getDisplayedStatus(failed, signedIn).requestStatus).toBe('notCompleted');
  expect(getStatusLabel(failed, signedIn)).toBe('Not completed');
  expect(logged).toHaveBeenCalledWith(expect.stringContaining('requestStatus props is failed'));
});

// `undiscoverable` changes the kind only for the guest who is asked to pay. The one who asked
// keeps REQUEST_SENT.
test.each([
  [toMe, {}, 'CASH_RECEIVED'],
  [fromMe, {}, 'CASH_SENT'],
  [toMe, { requestStatus: 'opened', undiscoverable: true }, 'REQUEST_SENT'],
  [fromMe, { requestStatus: 'opened' }, 'REQUEST_RECEIVED'],
  [fromMe, { requestStatus: 'opened', undiscoverable: true }, 'REQUEST_RECEIVED_UN_DISCOVERABLE'],
])('%j with %j is a row of the kind %s', (parties, fields, kind) => {
  expect(getRequestType({ ...parties, status: 'pending', ...fields }, 'me')).toBe(kind);
});

// The title keeps saying what the transfer was, while the label says how it ended. An ignored
// transfer is the exception: the one who ignored it reads "Cash ignored", but the other side still
// reads "Cash sent" or "Request sent", and so isn't told.
test.each([
  [fromMe, 'cancelled', undefined, 'Cash sent', 'Cash cancelled'],
  [toMe, 'expired', undefined, 'Cash received', 'Cash expired'],
  [fromMe, 'pending', 'declined', 'Request received', 'Request declined'],
  [toMe, 'pending', 'cancelled', 'Request sent', 'Request cancelled'],
  [toMe, 'ignored', undefined, 'Cash received', 'Cash ignored'],
  [fromMe, 'ignored', undefined, 'Cash sent', 'Cash sent'],
  [toMe, 'pending', 'ignored', 'Request sent', 'Request sent'],
  [toMe, 'settled', 'accepted', 'Payment received', 'Payment received'],
])('%j, %s and %s is titled "%s" and listed as "%s"', (parties, status, requestStatus, title, label) => {
  const transfer = { ...parties, status, requestStatus };
  expect([getScreenTitle(transfer, signedIn), getStatusLabel(transfer, signedIn)]).toEqual([title, label]);
});
