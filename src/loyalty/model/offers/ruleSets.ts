import { ORXPlatform } from '@/core/config/environment';
import { now } from '@/core/time/clock';
import { isNil } from '@/core/utils/general';
import {
  CartPropertyOperator,
  type CartPropertyTest,
  type OfferRule,
  type RuleSet,
  RuleType,
} from './offerRules';

// A rule applies when it stands at the top or below "and" nodes only. Below an "or" node it may or may not be the
// branch that is satisfied, so nothing here counts it.

type RuleTest = (rule: OfferRule) => boolean;

export const satisfiesPredicate =
  (predicate: RuleTest): RuleTest =>
  (rule) =>
    predicate(rule);

export const isRuleOfType = (type: RuleType) => satisfiesPredicate((rule) => rule.ruleSetType === type);

const isAnd = isRuleOfType(RuleType.And);

export const ruleOfTypeWillApply =
  (type: RuleType) =>
  (ruleSet: RuleSet): boolean =>
    (ruleSet ?? []).some(
      (rule) => isRuleOfType(type)(rule) || (isAnd(rule) && ruleOfTypeWillApply(type)(rule.ruleSet)),
    );

export const findAllRulesOfTypeThatApply = (type: RuleType, ruleSet: RuleSet): OfferRule[] =>
  (ruleSet ?? []).flatMap((rule) => {
    if (isAnd(rule)) return findAllRulesOfTypeThatApply(type, rule.ruleSet);
    return isRuleOfType(type)(rule) ? [rule] : [];
  });

/** Enters the first "and" node that it meets and searches nowhere else, even if a later rule would match. */
export function findFirstRuleOfTypeThatApplies(type: RuleType, ruleSet: RuleSet): OfferRule | undefined {
  const first = ruleSet?.find((rule) => isAnd(rule) || isRuleOfType(type)(rule));
  return first && isAnd(first) ? findFirstRuleOfTypeThatApplies(type, first.ruleSet) : first;
}

export const allowsUnauthenticatedRedemption = ruleOfTypeWillApply(RuleType.AllowRedemptionWithoutLogin);
export const requiresAssignmentWillApply = ruleOfTypeWillApply(RuleType.RequiresAssignment);

function compare(cartValue: unknown, { operator, value }: CartPropertyTest): boolean {
  const isEqual = cartValue === value || Object.is(cartValue, value);
  // The operators also work on texts, which they compare by character codes.
  const [left, right] = [cartValue as number, value as number];
  switch (operator) {
    case CartPropertyOperator.equalTo:
      return isEqual;
    case CartPropertyOperator.not:
      return !isEqual;
    case CartPropertyOperator.greaterThan:
      return left > right;
    case CartPropertyOperator.greaterThanOrEqual:
      return left >= right;
    case CartPropertyOperator.lessThan:
      return left < right;
    case CartPropertyOperator.lessThanOrEqual:
      return left <= right;
    case CartPropertyOperator.nil:
      return isNil(cartValue);
    case CartPropertyOperator.null:
      return cartValue === null;
    case CartPropertyOperator.undefined:
      return cartValue === undefined;
    default:
      return true;
  }
}

export const valueSatisfiesCartPropertyRule = (test: CartPropertyTest) => (cartValue: unknown) =>
  compare(cartValue, test) !== Boolean(test.negated);

export const keepSatisfying = <Value>(values: readonly Value[], tests: readonly CartPropertyTest[]) =>
  values.filter((value) => tests.every((test) => valueSatisfiesCartPropertyRule(test)(value)));

export const PLATFORMS = [ORXPlatform.APP, ORXPlatform.KIOSK, ORXPlatform.WEB] as const;

export const getRequiredPlatforms = (ruleSet: RuleSet) =>
  keepSatisfying(
    PLATFORMS,
    findAllRulesOfTypeThatApply(RuleType.CartProperty, ruleSet).filter(({ key }) => key === 'platform'),
  );

export function evaluateRestaurantGroupRestriction(ruleSet: RuleSet, storeNumber?: string | null) {
  const restrictions = findAllRulesOfTypeThatApply(RuleType.RestaurantGroupRestrictions, ruleSet);
  if (restrictions.length === 0) return true;
  if (!storeNumber) return false;
  return restrictions
    .flatMap(({ restaurantGroupRestrictionList }) => restaurantGroupRestrictionList ?? [])
    .some(({ restaurants }) => restaurants?.some(({ number }) => number === storeNumber));
}

/** In local time; weeks begin on Sunday. */
function startOfInterval(interval: string | null | undefined, now: Date): Date | undefined {
  const [year, month, day] = [now.getFullYear(), now.getMonth(), now.getDate()];
  switch (interval) {
    case 'day':
      return new Date(year, month, day);
    case 'week':
      return new Date(year, month, day - now.getDay());
    case 'month':
      return new Date(year, month, 1);
    case 'year':
      return new Date(year, 0, 1);
    default:
      return undefined;
  }
}

/** An offer without a limit can be redeemed once. With an unknown interval, or none, all redemptions count. */
export function isRedeemableWithLimit(ruleSet: RuleSet, times: readonly string[] = [], today = now()) {
  const [limit] = findAllRulesOfTypeThatApply(RuleType.Limit, ruleSet);
  if (!limit) return times.length === 0;
  if (isNil(limit.maximumRedemptions)) return true;
  const start = startOfInterval(limit.interval, today);
  const counted = start ? times.filter((time) => new Date(time) > start) : times;
  return counted.length < limit.maximumRedemptions;
}

/** Offer documents name a rule's kind `_type`, and the engine reads `ruleSetType`. */
export const withRuleSetTypes = (ruleSet: readonly OfferRule[]): OfferRule[] =>
  ruleSet.map((rule) => ({
    ...rule,
    ruleSetType: rule.ruleSetType ?? rule._type,
    ...(rule.ruleSet && { ruleSet: withRuleSetTypes(rule.ruleSet) }),
  }));
