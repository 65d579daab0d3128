/*
 * Checks which payments are refused and with which code. Each row sends an order's payment input
 * through readTender and findRefusal against one shared sale, and the loop at the end makes a test
 * of it. No processor is asked, so typed cards are judged by the digits in the input.
 */
import { it } from 'node:test';
import { expect } from 'expect';
import type { CommitOrderInput } from '../../../src/api/main/generated/schema.ts';
import type { StoredCard } from '../../world/wallets.ts';
import { findRefusal, readTender, type Sale } from './tender.ts';

/**
 * The id follows from the digits, so a row can name card-0002 without looking it up. By default a
 * card lasts to the end of June 2030.
 */
const card = (last4: string, expiryYear = '30'): StoredCard => ({
  id: `card-${last4}`,
  brand: 'VISA',
  last4,
  expiryMonth: '06',
  expiryYear,
});

/**
 * Months count from zero in Date, so now is 1 July 2026, the first moment at which the card of
 * 06/26 has expired. The total equals the KelmCard's balance, which puts 1001 just beyond it.
 */
const sale: Sale = {
  wallet: {
    cards: [card('4242'), card('0002'), card('9999', '26')],
    kelmCards: [{ id: 'kelm', number: '6006', pin: '1', balance: 1000, currency: 'CAD' }],
  },
  totalCents: 1000,
  serviceMode: 'TAKEOUT',
  takesKelmCards: true,
  now: new Date(2026, 6, 1),
};

const pay = (input: Omit<CommitOrderInput, 'orxOrderId'>, more: Partial<Sale> = {}) =>
  findRefusal(readTender({ orxOrderId: '', ...input }), { ...sale, ...more });

/**
 * The refusals are worked out while this table is built, before a test runs.
 */
const payments: [tender: string, refusal: string | undefined, expected: string | undefined][] = [
  ['a saved card', pay({ fdAccountId: 'card-4242' }), undefined],
  [
    'a saved card, by its processor',
    pay({ payment: { orbitalInput: { accountIdentifier: 'card-0002' } } }),
    'PAYMENTS_DECLINED_ERROR',
  ],
  ['a card that ended yesterday', pay({ fdAccountId: 'card-9999' }), 'PAYMENTS_DETAILS_ERROR'],
  ['somebody else’s card', pay({ fdAccountId: 'card-1111' }), 'PAYMENTS_DETAILS_ERROR'],
  ['nothing', pay({}), 'PAYMENTS_DETAILS_ERROR'],
  ['a card typed once', pay({ fdNonce: 'n', ccLast4: '4242' }), undefined],
  [
    'a bad card typed once',
    pay({ payment: { firstDataInput: { fdNonce: 'n' }, ccMetadata: { ccLast4: '0010' } } }),
    'PAYMENTS_AVS_ERROR',
  ],
  ['a phone wallet', pay({ fdAccountId: 'GOOGLE_PAY', googlePayDetails: {} }), undefined],
  ['a KelmCard with just enough on it', pay({ fdAccountId: 'kelm' }), undefined],
  [
    'a KelmCard with too little on it',
    pay({ fdAccountId: 'kelm' }, { totalCents: 1001 }),
    'PAYMENTS_DECLINED_ERROR',
  ],
  [
    'a KelmCard where none is taken',
    pay({ fdAccountId: 'kelm' }, { takesKelmCards: false }),
    'PREPAID_METHOD_NOT_SUPPORTED_BY_STORE',
  ],
  ['cash at the counter', pay({ payment: { cashPayment: true } }), undefined],
  [
    'cash for a courier',
    pay({ payment: { cashPayment: true } }, { serviceMode: 'DELIVERY' }),
    'PAYMENT_NOT_SUPPORTED',
  ],
];
for (const [tender, refusal, expected] of payments) {
  it(`answers ${tender}`, () => expect(refusal).toBe(expected));
}
