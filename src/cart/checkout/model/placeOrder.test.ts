import { testCardPaymentState } from '@/payments/model/cards/cardForm';
import {
  applePayCardDetails,
  googlePayCardDetails,
  type PaymentMethod,
} from '@/payments/model/paymentMethod';
import type { ServerOrder } from '../../model/order/serverOrder';
import { buildCommitOrderPayload, mapCardType, type WalletData } from './commitPayload';
import { type Checkout, placeOrder } from './placeOrder';
import { calculateReloadAmount } from './reloadAmount';

const kelmCard = { accountIdentifier: 'kelm', prepaid: { currentBalance: 100 } };
const visa = {
  accountIdentifier: 'visa',
  fdAccountId: 'vault-visa',
  chaseProfileId: 'profile',
  credit: { cardType: 'VISA' },
};
const walletData = { PaymentMethodData: { paymentType: 'Visa' } } as WalletData;
const pricedAt = (totalCents: number, orxOrderId = 'order') =>
  ({ orxOrderId, cart: { totalCents } }) as ServerOrder;
const bare = { order: {}, orxOrderId: 'order', storeEmail: 'store@example.com' };

function checkoutWith(method: PaymentMethod | undefined, changes: Partial<Checkout> = {}) {
  return {
    ...bare,
    serverOrder: pricedAt(400),
    total: 400,
    reloadAmount: method?.prepaid ? 500 : 0,
    checkoutPaymentMethod: method,
    checkoutPaymentMethodId: method?.accountIdentifier ?? '',
    selectedReloadPaymentMethod: visa,
    isDirectPayAllowed: true,
    countryCode: 'CA',
    isStillWanted: () => true,
    isRestaurantAvailable: async () => true,
    mayPayFor: async () => true,
    readKelmCardBalance: async () => 100,
    tokenizeCard: async () => ({ fdNonce: 'nonce', fdAccessToken: 'token' }),
    keepForPickup: jest.fn(),
    ...changes,
    openWalletSheet: jest.fn(changes.openWalletSheet ?? (async () => walletData)),
    reloadPrepaidCard: jest.fn(changes.reloadPrepaidCard ?? (async () => 600)),
    commitOrder: jest.fn(),
  };
}

it.each([
  [1234, 0, 500, 1500],
  [2601, 100, 500, 3000],
  [1100, 100, 500, 1000],
  [1000, 1000, 500, 0],
  [300, 100, 2500, 2500],
  [300, 0, 2500, 500],
  // The card can hold $100.
  [8091, 7500, 5000, 2500],
  [9990, 0, 500, 10_000],
  [10_001, 7500, 500, 0],
])(
  'reloads for a total of %i, a balance of %i and a usual %i: %i',
  (totalCents, currentPrepaidBalance, defaultReloadAmt, amount) => {
    expect(calculateReloadAmount({ totalCents, currentPrepaidBalance, defaultReloadAmt })).toBe(amount);
  },
);

it.each<[string, PaymentMethod, object]>([
  ['a saved card', visa, { creditType: 'VISA', fdAccountId: 'visa', chaseProfileId: 'profile' }],
  ['the KelmCard', kelmCard, { fdAccountId: 'kelm' }],
  [
    'Apple Pay',
    applePayCardDetails,
    { creditType: 'APPLE_PAY', fdAccountId: 'APPLE_PAY', applePayDetails: walletData },
  ],
  [
    'Google Pay',
    googlePayCardDetails,
    { creditType: 'GOOGLE_PAY', fdAccountId: 'GOOGLE_PAY', googlePayDetails: walletData },
  ],
])('commits the order that was priced last with %s', async (_, method, fields) => {
  const checkout = checkoutWith(method, { priceAgain: async () => pricedAt(400, 'again') });
  await placeOrder(checkout, jest.fn());
  expect(checkout.commitOrder.mock.calls).toEqual([[{ ...bare, orxOrderId: 'again', ...fields }]]);
});

it('asks a wallet that pays for a reload for the reload’s amount', async () => {
  const checkout = checkoutWith(kelmCard, { selectedReloadPaymentMethod: googlePayCardDetails });
  const enter = jest.fn();
  await placeOrder(checkout, enter);
  expect(enter.mock.calls.flat()).toEqual(['sheetOpen', 'reloading']);
  expect(checkout.openWalletSheet.mock.calls).toMatchObject([[{ transactionType: 'prepaid', total: 500 }]]);
  expect(checkout.reloadPrepaidCard.mock.calls).toEqual([
    [
      {
        countryCode: 'CA',
        fundValue: 500,
        prepaidBalance: 100,
        prepaidFdAccountId: 'kelm',
        googlePayDetails: walletData,
      },
    ],
  ]);
});

it('doesn’t reload a card that has been reloaded since the screen was drawn', async () => {
  const checkout = checkoutWith(kelmCard, { readKelmCardBalance: async () => 600 });
  await placeOrder(checkout, jest.fn());
  expect(checkout.reloadPrepaidCard).not.toHaveBeenCalled();
  expect(checkout.commitOrder).toHaveBeenCalledTimes(1);
});

it.each<[string, PaymentMethod, Partial<Checkout>, string | undefined]>([
  [
    'the store is out of reach',
    kelmCard,
    { isRestaurantAvailable: async () => undefined },
    'orderingUnavailable',
  ],
  ['the store takes no orders', kelmCard, { isRestaurantAvailable: async () => false }, 'noOrdering'],
  ['the new price fails', kelmCard, { priceAgain: async () => undefined }, 'pricingFailed'],
  ['the new price is another', kelmCard, { priceAgain: async () => pricedAt(401) }, 'amountChanged'],
  [
    'a larger reload is needed',
    kelmCard,
    { serverOrder: pricedAt(550), total: 550, readKelmCardBalance: async () => 0 },
    'balanceChanged',
  ],
  ['the guest has left', kelmCard, { isStillWanted: () => false }, undefined],
  ['the sheet is closed', applePayCardDetails, { openWalletSheet: async () => undefined }, undefined],
  ['the card has no profile', { ...visa, chaseProfileId: null }, {}, 'noMethod'],
  ['the chosen card is gone', visa, { checkoutPaymentMethod: undefined }, 'noMethod'],
])('moves no money when %s', async (_, method, changes, obstacle) => {
  const checkout = checkoutWith(method, changes);
  expect(await placeOrder(checkout, jest.fn())).toBe(obstacle);
  expect([...checkout.reloadPrepaidCard.mock.calls, ...checkout.commitOrder.mock.calls]).toEqual([]);
});

it('commits nothing after a failed reload, or without one', async () => {
  const failed = checkoutWith(kelmCard, { reloadPrepaidCard: async () => undefined });
  await placeOrder(failed, jest.fn());
  expect(failed.commitOrder).not.toHaveBeenCalled();
  const withoutPayer = checkoutWith(kelmCard, { selectedReloadPaymentMethod: undefined });
  await expect(placeOrder(withoutPayer, jest.fn())).rejects.toBe('Insufficient prepaid balance.');
});

it.each<[number, object, unknown]>([
  [400, { serverOrder: undefined }, 'Required parameters are not defined.'],
  [399, {}, 'Insufficient prepaid balance.'],
  [400, { isDirectPayAllowed: false }, 'No valid payment methods found.'],
  [400, { isReloadPaidByWallet: true }, bare],
  [400, {}, { ...bare, creditType: 'VISA', fdAccountId: 'vault-visa' }],
  [
    400,
    { checkoutPaymentMethod: undefined, typedCard: { paymentValues: testCardPaymentState() } },
    expect.objectContaining({ fdNonce: 'nonce', ccBin: '411111', ccLast4: '1111', ccExpiry: '12/25' }),
  ],
])('builds or refuses a payload, case %#', async (balance, changes, outcome) => {
  const sources = { ...checkoutWith(visa), isReloadPaidByWallet: false, ...changes };
  expect(await buildCommitOrderPayload(balance, sources).catch((refusal) => refusal)).toEqual(outcome);
});

it('names the card inside a wallet', () => {
  const googlePayDetails = { PaymentMethodData: { paymentType: 'AMEX' } };
  expect(mapCardType({ applePayDetails: walletData, creditType: 'APPLE_PAY' })).toBe('VISA');
  expect(mapCardType({ applePayDetails: walletData, googlePayDetails })).toBe('AMEX');
  expect(mapCardType({ applePayDetails: { PaymentMethodData: { paymentType: 'JCB' } } })).toBeUndefined();
});
