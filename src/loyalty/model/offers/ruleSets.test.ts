/*
 * Checks which rules of a nested rule set count and what follows from them: who may redeem an
 * offer, where, on which platform, how often and until when. The helpers build small trees of
 * "and" and "or" nodes, with kinds given directly as `ruleSetType`. Dates are passed in, so the
 * results don't depend on the day of the run.
 */
import { getExpirationDateFromRuleset } from './offerDates';
import type { OfferRule } from './offerRules';
import { RuleType } from './offerRules';
import {
  allowsUnauthenticatedRedemption,
  evaluateRestaurantGroupRestriction,
  findFirstRuleOfTypeThatApplies,
  getRequiredPlatforms,
  isRedeemableWithLimit,
  valueSatisfiesCartPropertyRule,
  withRuleSetTypes,
} from './ruleSets';

const rule = (ruleSetType: string, members: OfferRule = {}): OfferRule => ({ ruleSetType, ...members });
const and = (...ruleSet: OfferRule[]) => rule('and', { ruleSet });
const or = (...ruleSet: OfferRule[]) => rule('or', { ruleSet });

it('counts a rule below "and", at any depth, but not below "or"', () => {
  const open = rule('allow-redemption-without-login');
  // One "or" on the way down is enough to rule out what lies below it, even inside an "and". A
  // null rule set allows nothing.
  expect(
    [[open], [and(and(open))], [or(open)], [and(or(open))], null].map(allowsUnauthenticatedRedemption),
  ).toEqual([true, true, false, false, false]);
});

it('reads the kinds of a document’s rules', () => {
  // Both levels carry only `_type`, so this fails if the conversion stops at the top level.
  const rules = withRuleSetTypes([{ _type: 'and', ruleSet: [{ _type: 'allow-redemption-without-login' }] }]);
  expect(allowsUnauthenticatedRedemption(rules)).toBe(true);
});

// `negated` flips the verdict: "app" equals "app", so the result is false. A missing value is nil
// but not null, and an unknown operator lets the value pass.
it.each([
  [{ operator: '>=', value: 500 }, 500, true],
  [{ operator: '>', value: 500 }, 500, false],
  [{ operator: '=', value: 'app', negated: true }, 'app', false],
  [{ operator: 'not', value: 'app' }, 'web', true],
  [{ operator: 'is-nil' }, undefined, true],
  [{ operator: 'is-null' }, undefined, false],
  [{ operator: 'unknown' }, 1, true],
])('judges %j against %j as %j', (test, value, verdict) => {
  expect(valueSatisfiesCartPropertyRule(test)(value)).toBe(verdict);
});

it('keeps the platforms that every rule allows', () => {
  const not = (value: string) => rule('cart-property', { key: 'platform', operator: 'not', value });
  // One rule stands at the top and one inside an "and"; both count, so of app, kiosk and web only
  // app is left.
  expect(getRequiredPlatforms([not('kiosk'), and(not('web'))])).toEqual(['app']);
});

it('holds a restricted offer to its restaurants', () => {
  const rules = [
    rule('restaurant-group-restrictions', {
      restaurantGroupRestrictionList: [{ restaurants: [{ number: '1' }] }],
    }),
  ];
  // Once a restriction applies, an unknown store is refused like a wrong one.
  expect(['1', '2', null].map((store) => evaluateRestaurantGroupRestriction(rules, store))).toEqual([
    true,
    false,
    false,
  ]);
  expect(evaluateRestaurantGroupRestriction([], null)).toBe(true);
});

describe('the limit', () => {
  // Months count from 0, so this is 6 March 2024, and its week began on Sunday the 3rd.
  const wednesday = new Date(2024, 2, 6, 12);
  // Built from local time, like the start of the week that they are compared with, so the time
  // zone doesn't matter.
  const on = (...days: number[]) => days.map((day) => new Date(2024, 2, day, 9).toISOString());

  it('is one without a rule', () => {
    expect([on(), on(1)].map((times) => isRedeemableWithLimit([], times, wednesday))).toEqual([true, false]);
  });

  it('is found after an "and" group', () => {
    // The limit must be found although an "and" without one comes before it, which
    // findFirstRuleOfTypeThatApplies wouldn't manage. Two redemptions are below 3, three are not.
    const rules = [and(rule('first-order-only')), rule('limit', { maximumRedemptions: 3 })];
    expect([on(1, 2), on(1, 2, 3)].map((times) => isRedeemableWithLimit(rules, times, wednesday))).toEqual([
      true,
      false,
    ]);
  });

  it('counts a week from Sunday', () => {
    const rules = [rule('limit', { maximumRedemptions: 1, interval: 'week' })];
    // Saturday the 2nd lies before the week and isn't counted; Sunday the 3rd is, and uses up the
    // limit of 1.
    expect([on(2), on(3)].map((times) => isRedeemableWithLimit(rules, times, wednesday))).toEqual([
      true,
      false,
    ]);
  });
});

it('finds a first rule inside the first "and", and looks no further', () => {
  const hours = rule(RuleType.BetweenTimes);
  // The "or" is passed over, but an "and" is entered even when empty, so the hours after it are
  // never reached.
  const found = [[or(), hours], [and(hours)], [and(), hours]].map((rules) =>
    findFirstRuleOfTypeThatApplies(RuleType.BetweenTimes, rules),
  );
  expect(found).toEqual([hours, hours, undefined]);
});

it('lets an offer for certain hours expire today, at the latest of their ends', () => {
  const rules = ['11:00', '14:30'].map((endTime) => rule(RuleType.BetweenTimes, { endTime }));
  // At 9:00 both ends are still ahead, and 14:30 is the later one.
  expect(getExpirationDateFromRuleset(rules, new Date(2026, 2, 4, 9))).toEqual(new Date(2026, 2, 4, 14, 30));
});
