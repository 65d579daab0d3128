/*
 * Checks the conversions between cents and texts, and the lookup of fees and donations by name.
 */
import { DONATIONS, getFeesByGroup, getRoundUpDonations, getStandardizedName } from './fees';
import { centsToDollarString, centsToDollarsAndCentsArray, dollarsToCents, formatCurrency } from './money';

it('turns cents into texts and back without losing one', () => {
  expect(formatCurrency(1234)).toBe('$12.34');
  // French puts a no-break space before the dollar sign, which `\s` matches and a typed space
  // would not.
  expect(formatCurrency({ amount: 1234, language: 'fr-CA' })).toMatch(/^12,34\s\$$/);
  expect([centsToDollarString(5), centsToDollarString(1250, 0)]).toEqual(['0.05', '13']);
  expect(centsToDollarsAndCentsArray(1905)).toEqual(['19', '05']);
  // In binary, 1.005 * 100 is slightly below 100.5 and would round to 100; cutting it to 15 digits
  // first gives 101.
  expect([19.99, 1.005, 0.29, 1136.1].map(dollarsToCents)).toEqual([1999, 101, 29, 113610]);
});

it('groups fees by name and finds the round-up donation', () => {
  const fees = [
    { name: 'Single_Use_Cup_Fee', totalCents: 5 },
    { name: 'single_use_cup_fee', totalCents: 10 },
  ];
  expect(getFeesByGroup(fees)).toEqual({ single_use_cup_fee: 15 });
  expect(getFeesByGroup(null)).toEqual({});
  expect(getStandardizedName({ name: 'single_use_cup_fee' })).toBe('singleUseCup');
  const donation = { name: DONATIONS.ROUND_UP, totalCents: 3 };
  // Donation names must match in case, unlike fee names, so "round up" is passed over.
  expect(getRoundUpDonations({ cart: { donations: [{ name: 'round up', totalCents: 1 }, donation] } })).toBe(
    donation,
  );
  expect(getRoundUpDonations({})).toBeUndefined();
});
