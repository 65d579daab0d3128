/*
 * Checks the choice of the sheet's first screen and the rules for cards, with a fixed date in
 * place of the clock.
 */
import { fundingTable } from '../../api/table/banking/funding';
import { fakeApi } from '../../testing/fakeApi';
import { findFaultyFields, preselectCard } from './debitCards';
import { fetchPaymentMethod, validateUserPaymentMethod } from './fetchPaymentMethod';

const used = { isUsedBefore: true };
const unused = { isUsedBefore: false };
const list = (...fundingMethod: string[]) => ({
  screen: 'AddFund',
  payload: { fundingMethod, showAddCard: false },
});

afterEach(() => jest.restoreAllMocks());

// Only bank transfer has a place in the default order, so a used debit card drops out and can
// leave the list empty. The null entry makes reading `isUsedBefore` throw, which ends in null.
it.each([
  [{ debit: used, eft: unused }, list('eft')],
  [{ debit: used }, list()],
  [{ eft: null }, null],
])('begins the sheet for %j', async (methods, firstScreen) => {
  fakeApi()(fundingTable.getPaymentMethods, () => methods as never);
  expect(await fetchPaymentMethod()).toEqual(firstScreen);
});

it('would skip the list for a guest who has used the debit card, if that were offered', () => {
  const order = { debit: 1, eft: 0 };
  expect(validateUserPaymentMethod({ debit: used, eft: unused }, order).showMethodList).toBe(false);
  // Debit comes first in the answer but has place 1, so it is listed after bank transfer.
  expect(validateUserPaymentMethod({ debit: unused, eft: used }, order)).toEqual({
    methodTypes: [
      { key: 'eft', ...used },
      { key: 'debit', ...unused },
    ],
    showMethodList: true,
  });
});

/**
 * The last hour of the month: a card for 03/26 is still good, as it expires on 1 April at
 * midnight.
 */
const lastOfMarch = new Date(2026, 2, 31, 23);

it.each([
  [undefined, 'march'],
  ['april', 'april'],
  ['february', 'march'],
  ['unknown', 'march'],
])('preselects no expired card when asked for %s', (wanted, selected) => {
  const cards = ['february', 'march', 'april'].map((id, index) => ({
    id,
    brand: '',
    last4: '',
    expiryMonth: index + 2,
    expiryYear: 26,
  }));
  expect(preselectCard(cards, wanted, lastOfMarch)).toBe(selected);
});

// Each change spoils a card that is otherwise good. Ending in 6, the number has the check sum 50;
// ending in 7 it has 51, which 10 doesn't divide.
it.each([
  [{}, []],
  [{ number: '4000 0566 5566 5557' }, ['number']],
  [{ expiry: '02/26' }, ['expiry']],
  [{ expiry: '13/30', cvc: '12' }, ['expiry', 'cvc']],
])('finds the faults of a card with %j', (change, faults) => {
  const fields = { number: '4000 0566 5566 5556', expiry: '03/26', cvc: '123', ...change };
  const found = Object.entries(findFaultyFields(fields, lastOfMarch));
  expect(found.flatMap(([name, isFaulty]) => (isFaulty ? name : []))).toEqual(faults);
});
