import { now } from '@/core/time/clock';
import { format } from '@/core/time/dateTexts';
import type { EvaluatedOffer } from './evaluatedOffer';
import { UIPattern } from './evaluatedOffer';
import { type RuleSet, RuleType } from './offerRules';
import { findAllRulesOfTypeThatApply, isRedeemableWithLimit } from './ruleSets';

/** The time of a redemption, as the offer queries send it and as it is stored. */
export const redeemedOnTime = (time = now()) => format(time, "yyyy-MM-dd'T'HH:mm:ss.SSSXXX");

export const isValidDate = (date: Date) => !Number.isNaN(date.getTime());

const isDayOnly = (text: string) => /^\d{4}-\d{2}-\d{2}$/.test(text);

// `new Date` would take a day without a time for midnight in UTC, which is the evening before in Toronto.
const parseStart = (text: string) => new Date(isDayOnly(text) ? `${text}T00:00:00.000` : text);

/** An offer that ends on a day lasts through that day, by the guest's clock. */
export const parseEnd = (text: string) => new Date(isDayOnly(text) ? `${text}T23:59:59.999` : text);

const endOfDay = (date: Date) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate(), 23, 59, 59, 999);

function todayAt(time: string, today: Date) {
  const [hours, minutes] = time.split(':').map(Number);
  return new Date(today.getFullYear(), today.getMonth(), today.getDate(), hours, minutes);
}

/** The latest end that a rule names. */
export function getExpirationDateFromRuleset(ruleSet: RuleSet, today = now()): Date | null {
  const ends = [
    ...findAllRulesOfTypeThatApply(RuleType.BetweenDates, ruleSet).map(({ endDate }) =>
      parseEnd(endDate ?? ''),
    ),
    ...findAllRulesOfTypeThatApply(RuleType.BetweenTimes, ruleSet).map(({ endTime }) =>
      todayAt(endTime ?? '', today),
    ),
  ].filter(isValidDate);
  return ends.length > 0 ? new Date(Math.max(...ends.map(Number))) : null;
}

/** Read from the last rule with dates. Rules inside a top-level "and" or "or" count too, deeper ones don't. */
export function getOfferStartAndEndDate({ ruleSet, expiresOnDatetime }: Partial<EvaluatedOffer>) {
  const dates = (ruleSet ?? [])
    .flatMap((rule) =>
      rule.ruleSetType === RuleType.And || rule.ruleSetType === RuleType.Or ? (rule.ruleSet ?? []) : [rule],
    )
    .findLast(({ ruleSetType }) => ruleSetType === RuleType.BetweenDates);
  return {
    startDate: dates?.startDate ?? '',
    endDate: expiresOnDatetime?.toString() ?? dates?.endDate ?? '',
  };
}

/** A date that can't be read doesn't hide the offer. */
export function shouldDisplayOffer(
  offer: Partial<EvaluatedOffer>,
  redemptionTimes: readonly string[] = [],
  time = now(),
) {
  const { startDate, endDate } = getOfferStartAndEndDate(offer);
  const isOver = time > endOfDay(parseEnd(endDate));
  const isAhead = time < parseStart(startDate);
  return (
    (!offer.uiPattern || offer.uiPattern === UIPattern.STANDARD) &&
    isRedeemableWithLimit(offer.ruleSet, redemptionTimes, time) &&
    Boolean(offer.option) &&
    !isOver &&
    !isAhead
  );
}
