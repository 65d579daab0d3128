/*
 * Checks the exact wording of warnings, toasts and expiry labels with tables that pair inputs with
 * the expected sentence.
 */
import { createToastMessage, createWarning, getExpirationMessage, type WarningFacts } from './transferTexts';

/**
 * At 15:00 UTC the calendar day is the same across Europe and the Americas, so the expected dates
 * don't depend on the time zone there.
 */
const dates = {
  sender: '@bob',
  updatedTimeStamp: '2026-03-03T15:00:00Z',
  expiredDateTimeStamp: '2026-04-02T15:00:00Z',
};

// Undefined means that no warning is shown. Ignored cash gives the sender none, because the
// ignoring stays secret.
test.each<[WarningFacts['type'], WarningFacts['requestType'], string | undefined]>([
  ['declined', 'REQUEST_SENT', '@bob declined the request on March 3, 2026'],
  ['declined', 'REQUEST_RECEIVED', 'You declined this request on March 3, 2026'],
  ['cancelled', 'REQUEST_RECEIVED', '@bob cancelled the request on March 3, 2026'],
  ['cancelled', 'CASH_SENT', 'You cancelled this transfer on March 3, 2026'],
  ['ignored', 'REQUEST_RECEIVED', 'You ignored this request on March 3, 2026'],
  ['ignored', 'CASH_SENT', undefined],
  ['expired', 'REQUEST_SENT', 'This request expired on April 2, 2026'],
  ['pending', 'REQUEST_SENT', 'This request is expiring on April 2, 2026'],
  ['complete', 'REQUEST_RECEIVED', undefined],
])('%s, %s: %s', (type, requestType, message) => {
  expect(createWarning({ ...dates, type, requestType })).toBe(message);
});

// 'cancel' speaks of a request by default and 'ignore' of cash, so the second and fourth rows
// cover the two exceptions in getActionTexts.
test.each([
  ['cancel', 'REQUEST_SENT', 'You cancelled your request to @bob'],
  ['cancel', 'CASH_SENT', 'You cancelled the cash sent to @bob'],
  ['ignore', 'CASH_RECEIVED', 'You ignored the cash sent from @bob'],
  ['ignore', 'REQUEST_RECEIVED_UN_DISCOVERABLE', 'You ignored the request from @bob'],
] as const)('"%s" on %s is confirmed with "%s"', (action, requestType, message) => {
  expect(createToastMessage(action, '$5.00', '@bob', requestType)).toBe(message);
});

// The extra hour keeps the number of whole days steady while the test runs: 49 hours still count
// as 2 days. Three days lie beyond the last text and give an empty string, and a negative
// difference is raised to 0.
test.each([
  [73, ''],
  [49, 'Expires in 2 days'],
  [25, 'Expires in 1 day'],
  [-30, 'Expires in 0 days'],
])('%d hours before it expires, a row says "%s"', (hours, message) => {
  const expiresAt = new Date(Date.now() + hours * 3_600_000).toISOString();
  expect(getExpirationMessage({ expiresAt })).toBe(message);
});
