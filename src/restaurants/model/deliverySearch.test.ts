/*
 * Checks the search for a store that can deliver, at a fixed time and with a mocked quote service.
 * Each candidate's name doubles as the status its quote returns, so a list of candidates spells
 * out the whole scenario. The number of quotes asked is part of each result and shows which stores
 * were passed over.
 */
import type { DeliveryStatus } from '@/api/main/generated/schema';
import { type DeliveryCandidate, findDeliveringStore } from './deliverySearch';

/**
 * This is a Thursday in local time, which is why the candidates have hours for Thursday and
 * Friday.
 */
const noon = new Date('2031-05-15T12:00:00');
const rules = {
  isOrderingEnabled: true,
  allowsAlphaBeta: false,
  allowsDeliveryOutsideHours: false,
  validMobileOrderingEnvs: ['live'],
};

/** Its name is the quote that it gets. */
const candidate = (name: DeliveryStatus, differences?: DeliveryCandidate): DeliveryCandidate => ({
  name,
  isAvailable: true,
  hasDelivery: true,
  hasMobileOrdering: true,
  mobileOrderingStatus: 'live',
  deliveryHours: { thrOpen: '08:00:00', thrClose: '20:00:00', friOpen: '08:00:00', friClose: '20:00:00' },
  ...differences,
});

async function walk(...candidates: DeliveryCandidate[]) {
  const askQuote = jest.fn(async ({ name }: DeliveryCandidate) => ({
    status: name as DeliveryStatus,
    error: '',
    deliverySurchargeFeeCents: 150,
  }));
  return {
    ...(await findDeliveringStore(candidates, askQuote, rules, noon)),
    quotes: askQuote.mock.calls.length,
  };
}

it('takes the first store whose quote succeeds, and asks no further', async () => {
  // The third store would succeed too, so a count of 2 proves that the search stopped at the
  // second, and the number tells the two apart.
  const second = candidate('QUOTE_SUCCESSFUL', { number: '2' });
  const result = await walk(candidate('QUOTE_UNAVAILABLE'), second, candidate('QUOTE_SUCCESSFUL'));
  expect(result).toMatchObject({
    storeStatus: 'deliveryStoreOpen',
    store: second,
    quotes: 2,
    deliveryQuoteSurchargeFeeCents: 150,
  });
  expect(result.nextEarliestOpen).toBeUndefined();
});

it('counts refused and closed stores as closed, and knows which opens first', async () => {
  const evening = { deliveryHours: { thrOpen: '17:00:00', thrClose: '22:00:00' } };
  // The evening store is closed at noon and isn't asked, which leaves one quote. Its opening at
  // 17:00 today comes before the refused store's next one, on Friday at 08:00.
  expect(await walk(candidate('QUOTE_ERROR'), candidate('QUOTE_SUCCESSFUL', evening))).toMatchObject({
    storeStatus: 'deliveryStoresClosed',
    store: null,
    deliveryQuote: 'QUOTE_ERROR',
    quotes: 1,
    nextEarliestOpen: new Date('2031-05-15T17:00:00'),
  });
});

it('finds no delivery among stores that are offline or lack usable hours, and names the latter', async () => {
  // An opening time that can't be read puts the store on the invalid list, and no quote is asked
  // for it even though its quote would succeed.
  const faulty = candidate('QUOTE_SUCCESSFUL', {
    deliveryHours: { thrOpen: 'noonish', thrClose: '20:00:00' },
  });
  expect(await walk(candidate('QUOTE_SUCCESSFUL', { isAvailable: false }), faulty)).toMatchObject({
    storeStatus: 'noDeliveryStores',
    storesWithInvalidHOO: [faulty],
    deliveryQuote: null,
    quotes: 0,
  });
});
