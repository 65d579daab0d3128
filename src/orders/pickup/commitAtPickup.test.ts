/*
 * Checks what commit input each kind of kept payment turns into, when the kept details are
 * cleared, and which pickup time is shown. The helper runs handleCommitOrder on mocks and returns
 * them with the promise, so a test awaits `end` before it looks at the calls. The time tests pass
 * one fixed date as both the order time and today, which keeps them independent of the clock.
 */
import type { PaymentDetails } from '@/payments/model/paymentDetails';
import { handleCommitOrder, type PickupPayment } from './commitAtPickup';
import { getLatestPickupTime } from './hoursText';

const card = { bin: '411111', expiryMonth: '12', expiryYear: '45', last4: '1111' };
const vrState = { merchantAccount: 'shop', pspReference: 'psp', nameOnCard: 'Robin', cardNumber: '' };

/**
 * Because handleCommitOrder isn't async, its own checks throw straight out of this helper, while a
 * rejected commit travels through `end`. `others` is spread last, so a test can replace
 * clearPaymentDetails.
 */
function checkIn(paymentDetails: PaymentDetails, others: Partial<PickupPayment> = {}, commit = jest.fn()) {
  const payment = { paymentDetails, clearPaymentDetails: jest.fn(), ...others };
  const onError = jest.fn();
  return { ...payment, commit, onError, end: handleCommitOrder(commit, onError, payment, 'TAKEOUT', false) };
}

// A row holds a name, the kept details, the other settings and the part of the input that is
// special to it. toEqual ignores undefined properties, so rows can leave out fields such as an
// absent fullName.
it.each<[string, PaymentDetails, Partial<PickupPayment>, object]>([
  [
    'cash',
    { accountIdentifier: 'CASH' },
    { isAdyen: true },
    { creditType: 'CASH', payment: { cashPayment: true } },
  ],
  [
    'a stored Adyen card',
    { accountIdentifier: 'a', creditType: 'VISA' },
    { isAdyen: true },
    { payment: { adyenInput: { accountIdentifier: 'a' } } },
  ],
  [
    'a new Adyen card',
    { encryptedCN: 'n', encryptedEM: 'm', encryptedEY: 'y', saveCard: true },
    { isAdyen: true },
    {
      payment: {
        adyenInput: {
          savePaymentMethod: true,
          encryptedPayload: { encryptedCN: 'n', encryptedEM: 'm', encryptedEY: 'y', encryptedSC: '' },
        },
      },
    },
  ],
  [
    'a VR Payment card',
    { creditType: 'VISA', state: { ...vrState, card, paypal: true } },
    { isVrPayment: true },
    {
      creditType: 'VISA',
      payment: {
        fullName: 'Robin',
        ccMetadata: { ccBin: '411111', ccExpiryMonth: '12', ccExpiryYear: '45', ccLast4: '1111' },
        vrPaymentInput: { merchantAccount: 'shop', pspReference: 'psp' },
      },
    },
  ],
  [
    'PayPal',
    { creditType: 'VISA', state: { ...vrState, paypal: true } },
    { isVrPayment: true },
    {
      creditType: 'PAYPAL',
      payment: {
        fullName: 'Robin',
        vrPaymentInput: { merchantAccount: 'shop', pspReference: '', storePaymentMethod: false },
      },
    },
  ],
  [
    'a stored card, after its bank’s check',
    { accountIdentifier: 'a' },
    { threeDS: { saleId: 's', transactionId: 't' } },
    {
      fdAccountId: 'a',
      payment: { ccMetadata: {}, firstDataInput: { accountIdentifier: 'a' } },
      threeDSDetails: { saleId: 's', threeDSOptions: { transactionId: 't' } },
      skipCoolingPeriod: true,
    },
  ],
])('commits with %s, and clears the details', async (_, details, others, input) => {
  const { commit, clearPaymentDetails, end } = checkIn(details, others);
  await end;
  // The row is spread last, so `skipCoolingPeriod: true` of the card after its bank's check
  // replaces the false before it.
  expect(commit.mock.calls).toEqual([
    [{ order: { serviceMode: 'TAKEOUT' }, skipCoolingPeriod: false, ...input }],
  ]);
  expect(clearPaymentDetails).toHaveBeenCalledTimes(1);
});

it('refuses a VR Payment that has no state, or neither a card nor PayPal', () => {
  // The error is thrown synchronously, so the call is wrapped in a function rather than awaited.
  // toThrow accepts a part of the message, which is why this text is shorter than the real one.
  expect(() => checkIn({}, { isVrPayment: true })).toThrow('State missing from payment values');
  expect(() => checkIn({ state: vrState }, { isVrPayment: true })).toThrow(
    'VR payments missing card and paypal',
  );
});

it('keeps the details after a failed commit, and takes no failed clearing for one', async () => {
  // `end` still resolves here, since onError takes the rejection and the mock doesn't throw it
  // again.
  const refused = checkIn({ accountIdentifier: 'a' }, {}, jest.fn().mockRejectedValue('declined'));
  await refused.end;
  expect(refused.onError).toHaveBeenCalledWith('declined');
  expect(refused.clearPaymentDetails).not.toHaveBeenCalled();

  const paid = checkIn(
    { accountIdentifier: 'a' },
    { clearPaymentDetails: jest.fn().mockRejectedValue('full') },
  );
  await paid.end;
  expect(paid.onError).not.toHaveBeenCalled();
});

it.each([
  ['DRIVE_THRU', 7, '11:00 a.m.'],
  ['DRIVE_THRU', 5, '11:00 p.m.'],
  ['TAKEOUT', 12, '9:00 p.m.'],
] as const)('has a %s order of %i o’clock picked up before %s', (serviceMode, hour, time) => {
  // Months count from 0, so this is 5 January 2026, a Monday, which is why the hours use the mon
  // keys. Breakfast leaves out both its ends: an order at 7 gets 11:00, one at exactly 5 gets the
  // drive-through's 23:00, and one at 12 gets the dining room's 21:00.
  const monday = new Date(2026, 0, 5, hour);
  const hours = { driveThruHours: { monClose: '23:00:00' }, diningRoomHours: { monClose: '21:00:00' } };
  const dayParts = [{ key: 'Breakfast', startTime: '05:00', endTime: '11:00' }];
  expect(getLatestPickupTime({ dayParts, hours, orderedAt: monday, serviceMode }, monday)).toBe(time);
});

it('sets no latest time at a store that never closes', () => {
  const monday = new Date(2026, 0, 5, 12);
  // Equal opening and closing times stand for a store that doesn't close.
  const hours = { diningRoomHours: { monOpen: '00:00:00', monClose: '00:00:00' } };
  expect(
    getLatestPickupTime({ dayParts: [], hours, orderedAt: monday, serviceMode: 'TAKEOUT' }, monday),
  ).toBe('');
});
