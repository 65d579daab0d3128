/*
 * Checks the rules of the credit model together: day groups, earned points, merchant names,
 * statement dates, limits and payments. The functions are called directly with small literal
 * inputs, so a failing row points at one rule. The expected texts are English unless a call passes
 * a language.
 */
import { cad } from '../../api/table/banking/accounts';
import { getCopy } from '../../copy/copy';
import { setDateFnsLocale } from '../../format/dates';
import { purchase } from '../../testing/creditFixtures';
import { stepLimit, validateInput } from './creditLimit';
import { getDisabledMessage } from './payment';
import { getEarning } from './rewardRules';
import {
  formatStatementClosingDate,
  getTransactionDateMonthAndDay,
  groupAndOrderByYear,
} from './statementDates';
import { groupByDay, sortNewestFirst } from './transactionDays';
import { merchantLangConvert } from './transactionTexts';

it('groups transactions by the device’s day, newest first, and keeps each row’s record across pages', () => {
  // The hours are local and then written as UTC text, as in real records. Late and Early are an
  // hour apart around local midnight, so grouping by the UTC day would put them together in some
  // time zones.
  const at = (day: number, hour: number) => ({
    authorizedAt: new Date(2024, 2, day, hour, 10).toISOString(),
  });
  const sorted = sortNewestFirst([
    purchase('Late', at(4, 23)),
    purchase('Early', at(5, 0)),
    purchase('Noon', at(5, 12)),
  ]);
  const groups = groupByDay(sorted);
  expect(groups.map(({ title, data }) => [title, ...data.map(({ merchantName }) => merchantName)])).toEqual([
    ['2024-03-05T00:00:00', 'Noon', 'Early'],
    ['2024-03-04T00:00:00', 'Late'],
  ]);
  // Compares by identity. The second call gets a new array but the same transaction objects, so
  // the dated copies of the first call must come back.
  expect(groupByDay([...sorted, purchase('Older', at(1, 9))])[0].data[0]).toBe(groups[0].data[0]);
});

// Without a card type the unsecured thresholds apply, so 30 cents for GAS passes the 15 there but
// not the 45 of a secured card. A multiplier of 0 counts as 1.
it.each([
  [30, 'GAS', 'SECURED', 3, { kind: 'tooSmall', thresholdCents: 45 }],
  [30, 'GAS', undefined, 3, { kind: 'earns', points: 3, perCents: 100 }],
  [394, 'OTHER', 'SECURED', 0.25, { kind: 'tooSmall', thresholdCents: 395 }],
  [395, 'OTHER', 'SECURED', 0.25, { kind: 'earns', points: 1, perCents: 400 }],
  [194, 'OTHER', 'UNSECURED', 0.3, { kind: 'tooSmall', thresholdCents: 195 }],
  [195, 'OTHER', 'UNSECURED', 0.3, { kind: 'earns', points: 1, perCents: 300 }],
  [500, 'GAS', 'UNSECURED', 0, { kind: 'earns', points: 1, perCents: 100 }],
  [-500, 'GAS', 'UNSECURED', 3, undefined],
] as const)(
  '%i cents for %s on a %s card at %d points a dollar',
  (cents, rewardsMerchantCategory, card, loyaltyMultiplier, earning) => {
    expect(getEarning({ amount: cad(cents), rewardsMerchantCategory, loyaltyMultiplier }, card)).toEqual(
      earning,
    );
  },
);

it('translates only the bank’s own names', () => {
  // The match is case-sensitive, and 'constructor' shows that a name inherited by plain objects
  // isn't taken for a label.
  expect(['Loyalty Credit', 'LOYALTY CREDIT', 'constructor'].map(merchantLangConvert)).toEqual([
    'Statement credit',
    'LOYALTY CREDIT',
    'constructor',
  ]);
});

it('reads a closing date as it is written', () => {
  // 2024-01-01 is UTC midnight when parsed, which is still December 2023 on clocks west of UTC, so
  // reading it with local getters would fail there.
  const statements = ['2022-12-15', '2024-01-01', '2023-06-15', '2024-02-15'].map((closingDate) => ({
    closingDate,
  }));
  expect(groupAndOrderByYear(statements).map((group) => [group.year, group.statements.length])).toEqual([
    [2024, 2],
    [2023, 1],
    [2022, 1],
  ]);
  expect(formatStatementClosingDate('2024-01-01')).toBe('January 2024');
  expect(formatStatementClosingDate('2024-01-01', 'fr')).toBe('janvier 2024');
  expect(getTransactionDateMonthAndDay(new Date(2024, 0, 5), setDateFnsLocale('en'), 'en')).toBe('Jan 5');
  expect(getTransactionDateMonthAndDay(new Date(2024, 0, 5), setDateFnsLocale('fr'), 'fr')).toBe('5 janv');
});

// Zero is a multiple of 50 by arithmetic and still gets that message. A limit equal to the current
// one passes, and so does 10,000 itself.
it.each([
  [0, undefined, 'multipleOf50'],
  [75, undefined, 'multipleOf50'],
  [10_001, undefined, 'moreThan10k'],
  [500, 1000, 'lowerThanCurrentLimit'],
  [1000, 1000, undefined],
  [10_000, undefined, undefined],
  [undefined, 1000, undefined],
] as const)('a limit of %s over one of %s: %s', (amount, current, problem) => {
  expect(validateInput(amount, current)).toBe(
    problem ? getCopy().CreditLimitFunding.errorMessages[problem] : '',
  );
});

it('steps from a typed limit to the nearest allowed one', () => {
  // Going down from 550 gives 500, which the lowest limit of 550 lifts back up.
  expect([
    stepLimit(575, 1, 50),
    stepLimit(575, -1, 50),
    stepLimit(550, -1, 550),
    stepLimit(99_999, -1, 50),
  ]).toEqual([600, 550, 550, 10_000]);
});

// Equal amounts are allowed on both sides; one cent more than is owed, or one cent less in the
// account, blocks the payment.
it.each([
  [{ paymentCents: 500, owingCents: 500, availableCents: 500 }, undefined],
  [{ paymentCents: 501, owingCents: 500, availableCents: 900 }, 'More than your current balance'],
  [{ paymentCents: 500, owingCents: 500, availableCents: 499 }, 'Not enough funds in this account'],
  [{ paymentCents: 500, owingCents: 500 }, 'Select a payment method'],
])('a payment of %o', (payment, message) => {
  expect(getDisabledMessage(payment)).toBe(message);
});
