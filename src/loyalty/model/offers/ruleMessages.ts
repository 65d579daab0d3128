/*
 * Turns the rule engine's feedback into texts that tell a guest why an offer can't be redeemed.
 * Unsatisfied entries are reduced to one for each code, and the kind of rule picks the message.
 * Where the entry says how many seconds remain, the message also gets the weekday or the time
 * left.
 */
import type { FormatMessage, MessageId } from '@/core/locale/messageId';
import { now } from '@/core/time/clock';
import { format, formatRelative } from '@/core/time/dateTexts';
import type { EvaluationFeedbackEntry } from './evaluatedOffer';
import { RuleType } from './offerRules';

const messageIds: Partial<Record<string, MessageId>> = {
  [RuleType.BetweenDates]: 'ruleSetsCannotRedeemNow',
  [RuleType.BetweenTimes]: 'ruleSetsCannotRedeemNow',
  [RuleType.CoolDown]: 'ruleSetsCannotRedeemNow',
  [RuleType.CartProperty]: 'ruleSetsCartPropertyViolation',
  [RuleType.DayOfWeekBand]: 'ruleSetsDayOfWeekBandViolation',
  [RuleType.FirstOrderOnly]: 'ruleSetsFirstOrderOnlyViolation',
  [RuleType.Limit]: 'ruleSetsCannotRedeemAgain',
  [RuleType.Purchase]: 'ruleSetsPurchaseViolation',
  [RuleType.RequiresAssignment]: 'ruleSetsRequiresAssignmentViolation',
};

/**
 * At 12:00:00, 90 seconds give 12:01:30.
 */
export const getLocalRedeemableTime = (seconds: number, from = now()) =>
  new Date(from.getTime() + seconds * 1000);

function sayWhenRedeemable(
  { redeemableInSeconds, ruleSetType }: EvaluationFeedbackEntry,
  formatMessage: FormatMessage,
  language: string,
) {
  // Zero is a number and passes; only a missing time leaves this part of the message empty.
  if (typeof redeemableInSeconds !== 'number') return '';
  const time = getLocalRedeemableTime(redeemableInSeconds);
  if (ruleSetType === RuleType.DayOfWeekBand) {
    return formatMessage({ id: 'offerRedeemableOn' }, { redeemableOn: format(time, 'EEEE', language) });
  }
  // These two kinds follow on an earlier redemption, so their text says "again".
  const isAgain = ruleSetType === RuleType.Limit || ruleSetType === RuleType.CoolDown;
  const redeemableIn = formatRelative(time, now(), language);
  return formatMessage({ id: isAgain ? 'offerRedeemableAgainIn' : 'offerRedeemableIn' }, { redeemableIn });
}

/** One message for each code among the rules that aren't satisfied; the empty text for a kind that has none. */
export function reduceFeedbackToErrorMessages(
  feedback: readonly EvaluationFeedbackEntry[],
  formatMessage: FormatMessage,
  language = 'en',
): string[] {
  const unsatisfied = feedback.filter(({ condition }) => !condition);
  // The first entry of a code stays, so its kind and its seconds shape the message; later ones are
  // dropped even if their time differs.
  return unsatisfied
    .filter(({ code }, index) => unsatisfied.findIndex((first) => first.code === code) === index)
    .map((entry) => {
      const id = messageIds[entry.ruleSetType ?? ''];
      // The time may be the empty text, and trimming removes a space left at either end of the
      // message.
      return id
        ? formatMessage(
            { id },
            { redeemableInString: sayWhenRedeemable(entry, formatMessage, language) },
          ).trim()
        : '';
    });
}
