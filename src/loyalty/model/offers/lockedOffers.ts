/*
 * Picks the challenges out of the guest's offers and works out their progress. Each feedback entry
 * is joined to its offer by token or coupon id, then becomes a challenge, an error record or
 * nothing. Steps come from the entry's order-history verdicts, texts from the offer, and the end
 * date from the entry's variables or its raw document.
 */
import { defaultLogger } from '@/core/logging/defaultLogger';
import { now } from '@/core/time/clock';
import { parseSanityObject } from '../blockContent';
import {
  type CouponUserOffersFeedbackEntry,
  type EvaluatedOffer,
  type LockedOffer,
  LockedOfferType,
  type OffersFeedback,
  UIPattern,
} from './evaluatedOffer';
import { parseEnd } from './offerDates';
import { findOfferByUniqId } from './offerHelpers';
import { LOCALE_BLOCK_KEYS, parseOfferDetails } from './offerMapping';
import { RuleType } from './offerRules';
import { type CurrencyFormatter, getEndDateVariable, variablesAsTexts } from './offerVariables';

/**
 * About 16 minutes and 40 seconds, counted from the moment of the call for a challenge without an
 * order-history rule.
 */
const WITHOUT_END_MS = 1_000_000;

/**
 * The offer is spread first so that the fixed values below replace its own. It may be undefined,
 * which adds no fields.
 */
const errorRecord = (entry: CouponUserOffersFeedbackEntry, offer?: EvaluatedOffer): LockedOffer => ({
  ...offer,
  hasError: true,
  offerState: entry.offerState ?? null,
  type: LockedOfferType.ERROR,
  stepsCompleted: 0,
  stepsTotal: 0,
  steps: [],
  completedChallengeHeader: null,
  completedChallengeDescription: null,
  allGoalsCompleted: false,
  expiresOnDatetime: null,
  uiPattern: UIPattern.ERROR,
});

function getChallengeEnd({ offerDetails, offerVariables }: CouponUserOffersFeedbackEntry) {
  // Reads the raw document, where rules carry `_type`. Only the first top-level match counts.
  const history = parseOfferDetails(offerDetails).ruleSet?.find(
    ({ _type }) => _type === RuleType.OrderHistory,
  );
  const ruleEnd = history ? parseEnd(history.to ?? '') : new Date(now().getTime() + WITHOUT_END_MS);
  // An end date among the offer's variables takes precedence over the rule's.
  return getEndDateVariable(offerVariables) ?? ruleEnd;
}

function toLockedOffer(
  entry: CouponUserOffersFeedbackEntry,
  offer: EvaluatedOffer | undefined,
  currencyFormatter?: CurrencyFormatter,
): LockedOffer | undefined {
  const { isValid, isRedeemable, validationErrors, evaluationFeedback } = entry.redemptionEligibility ?? {};
  // Comes before the pattern check, so an invalid entry gives an error record even if its offer is
  // missing or isn't a challenge. A missing `isValid` doesn't count as invalid.
  if (isValid === false && validationErrors?.length) {
    defaultLogger.error({
      error: validationErrors,
      message: `Failed to retrieve formation offer ${entry.couponId}`,
    });
    return errorRecord(entry, offer);
  }
  if (!evaluationFeedback?.length) return undefined;
  if (offer?.uiPattern !== UIPattern.LIST && offer?.uiPattern !== UIPattern.STEPPER) return undefined;
  const verdicts = evaluationFeedback.filter((verdict) => verdict !== null);
  // A used-up challenge is hidden. Only an explicit false counts, not a missing condition.
  if (verdicts.some(({ code, condition }) => code === 'REDEMPTION_LIMIT_VIOLATION' && condition === false)) {
    return undefined;
  }

  const steps = verdicts
    .filter(({ ruleSetType }) => ruleSetType === RuleType.OrderHistory)
    .map(({ sanityId, condition }) => ({ sanityId: sanityId || undefined, isComplete: condition ?? false }));
  // One step with a category is enough, but a stepper stays a frequency challenge even then.
  const isCrossSell = offer.uiPattern === UIPattern.LIST && steps.some(({ sanityId }) => sanityId);
  const filled = parseSanityObject({
    doc: offer,
    localeBlockKeys: LOCALE_BLOCK_KEYS,
    variables: variablesAsTexts({ variables: entry.offerVariables, currencyFormatter }),
  });
  // Later fields win: the panel's texts move to the top level, and the computed end replaces the
  // offer's. `allGoalsCompleted` follows the back end's verdict, not the count of steps.
  return {
    ...filled,
    ...filled.lockedOffersPanel,
    hasError: false,
    offerState: entry.offerState ?? null,
    type: isCrossSell ? LockedOfferType.CROSS_SELL : LockedOfferType.FREQUENCY,
    stepsCompleted: steps.filter(({ isComplete }) => isComplete).length,
    stepsTotal: steps.length,
    steps,
    allGoalsCompleted: Boolean(isRedeemable) && !validationErrors?.length,
    expiresOnDatetime: getChallengeEnd(entry),
  };
}

interface Challenges {
  sortedOffers?: readonly EvaluatedOffer[];
  offersFeedback?: OffersFeedback;
  currencyFormatter?: CurrencyFormatter;
}

/** The challenges among the offers, in the order of the feedback. */
export const filterSortedLockedOffer = ({
  sortedOffers = [],
  offersFeedback = {},
  currencyFormatter,
}: Challenges) =>
  Object.values(offersFeedback).flatMap((entry) => {
    const offer = findOfferByUniqId(entry.tokenId || entry.couponId, sortedOffers);
    // `flatMap` drops the empty array, so entries that aren't challenges leave no gap.
    return toLockedOffer(entry, offer, currencyFormatter) ?? [];
  });
