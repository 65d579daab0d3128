/*
 * Checks what is sent to the servers when an order is priced and committed, along with the loyalty
 * barcode. The comparisons with toEqual pass over keys that are undefined, so fields without a
 * value needn't be listed.
 */
import { cartLine } from '#tests/cartFixtures';
import { buildLoyaltyBarcode } from './loyaltyBarcode';
import {
  buildCommitDeliveryInput,
  buildCommitOrderInput,
  buildPriceDeliveryInput,
  buildPriceOrderInput,
} from './orderInputs';

// 500 / 3 is 166.67 and becomes 167, and 250.5 becomes 251. The amount asked for is the one given,
// not the sum of the lines.
it('asks for whole cents, also where a unit price is a division', () => {
  const input = buildPriceOrderInput({
    cartEntries: [cartLine('tea', { price: 500 / 3 })],
    serviceMode: 'EAT_IN',
    store: { number: '7' },
    requestedAmountCents: 250.5,
  });
  expect(input).toMatchObject({
    requestedAmountCents: 251,
    cartEntries: [{ price: 167 }],
    brand: 'VQ',
    posVendor: null,
    redeemReward: true,
    storeAddress: { addressLine1: '', zip: '' },
  });
});

// The order's own phone number is empty, so the guest's is used: with +1 for pricing, as it has
// ten digits, and unchanged for the commit. Without a first address line there is nothing to
// price.
it('sends a drop-off for deliveries only, with the country code when pricing', () => {
  const user = { details: { phoneNumber: '4165550123' } };
  const deliveryAddress = { addressLine1: '25 Portland', shouldSave: true };
  const order = { serviceMode: 'DELIVERY', deliveryAddress, orderPhoneNumber: '' } as const;
  const dropoff = { addressLine1: '25 Portland', phoneNumber: '4165550123' };
  expect(buildPriceDeliveryInput(order, user)?.dropoff).toEqual({ ...dropoff, phoneNumber: '+14165550123' });
  expect(buildCommitDeliveryInput({ ...order, tipAmount: 300 }, user)).toEqual({
    dropoff,
    tipCents: 300,
    pushNotification: true,
    shouldSave: true,
  });
  expect(buildPriceDeliveryInput({ ...order, deliveryAddress: {} }, user)).toBeNull();
  expect(buildCommitDeliveryInput({ ...order, serviceMode: 'TAKEOUT' }, user)).toBeNull();
});

/**
 * The fields of a newly entered card. A stored account replaces them all, as the first case shows.
 */
const newCard = { fdAccessToken: 'token', fdNonce: 'nonce', ccBin: '411111', ccLast4: '1111' };
const expiry = { ccExpiryMonth: '05', ccExpiryYear: '30' };

// The expiry must appear both at the top and within the card metadata, and the store's email goes
// along for catering only.
it.each([
  [{ ...newCard, fdAccountId: 'stored' }, { fdAccountId: 'stored' }],
  [
    { ...newCard, ccExpiry: '05/30', payment: { ccMetadata: {} } },
    { ...newCard, ...expiry, payment: { ccMetadata: expiry } },
  ],
  [{ storeEmail: 'store@example.com' }, {}],
  [
    { storeEmail: 'store@example.com', order: { serviceMode: 'CATERING_PICKUP' as const } },
    { storeEmail: 'store@example.com' },
  ],
])('commits %j', (payload, input) => {
  expect(buildCommitOrderInput({ orxOrderId: '1', order: { serviceMode: 'TAKEOUT' }, ...payload })).toEqual({
    orxOrderId: '1',
    ...input,
  });
});

// JCB has no id of its own: with a prepaid card beside it the method becomes KC, even at a balance
// of 0, and alone it adds no payment part.
it.each([
  ['TAKEOUT', { credit: { cardType: 'mc' } }, '12345|MA|DT:TO|PT:MC'],
  ['CURBSIDE', undefined, '12345|MA'],
  ['DELIVERY', { credit: { cardType: 'JCB' }, prepaid: { currentBalance: 0 } }, '12345|MA|DT:WL|PT:KC'],
  ['EAT_IN', { fdAccountId: 'APPLE_PAY', credit: { cardType: 'VISA' } }, '12345|MA|DT:DI|PT:AP'],
  ['DRIVE_THRU', { credit: { cardType: 'JCB' } }, '12345|MA|DT:DT'],
] as const)('marks the loyalty barcode for %s and %j', (serviceMode, method, text) => {
  expect(buildLoyaltyBarcode('12345', serviceMode, method)).toBe(text);
  expect(buildLoyaltyBarcode('', serviceMode, method)).toBe('');
});
