/*
 * Runs raw feedback entries through mapping, indexing and filtering together, and checks which of
 * them come out as challenges and with what contents.
 */
import { defaultLogger } from '@/core/logging/defaultLogger';
import { blockContentToPlainText, createTextBlock } from '../blockContent';
import { type CouponUserOffersFeedbackEntry, UIPattern } from './evaluatedOffer';
import { filterSortedLockedOffer } from './lockedOffers';
import { reduceOffersFeedback } from './offerHelpers';
import { mapOfferDataToNewOffer } from './offerMapping';

type Eligibility = CouponUserOffersFeedbackEntry['redemptionEligibility'];

const step = (condition: boolean, sanityId?: string) => ({
  ruleSetType: 'order-history',
  condition,
  sanityId,
});

/**
 * The same entry feeds both inputs, so the offer and its feedback share the id "token", by which
 * the filter joins them.
 */
function toChallenges(uiPattern: UIPattern, redemptionEligibility: Eligibility) {
  const offerFeedback = {
    couponId: 'tour',
    tokenId: 'token',
    offerVariables: [{ key: 'points', type: 'int', value: '150.7' }],
    offerDetails: JSON.stringify({
      _id: 'tour',
      uiPattern,
      name: { fr: createTextBlock([{ text: 'Gagnez {{points}} points' }]) },
      ruleSet: [{ _type: 'order-history', to: '2024-03-05' }],
    }),
    redemptionEligibility,
  };
  return filterSortedLockedOffer({
    sortedOffers: [mapOfferDataToNewOffer({ offerFeedback, language: 'fr' })],
    offersFeedback: reduceOffersFeedback([offerFeedback]),
  });
}

it('counts a challenge’s steps, fills its name, and ends it with its last day', () => {
  // Only order-history verdicts count as steps: the null and the limit are skipped, which leaves
  // one of two completed.
  const evaluationFeedback = [step(true, 'coffee'), null, { ruleSetType: 'limit' }, step(false, 'bagels')];
  const [challenge] = toChallenges(UIPattern.LIST, { evaluationFeedback });
  // The rule ends on a bare day, so the challenge lasts until the last millisecond of 5 March in
  // local time.
  expect(challenge).toMatchObject({
    type: 'crossSell',
    stepsCompleted: 1,
    stepsTotal: 2,
    allGoalsCompleted: false,
    expiresOnDatetime: new Date(2024, 2, 5, 23, 59, 59, 999),
    ruleSet: [{ ruleSetType: 'order-history' }],
  });
  // The variable has the type int, so 150.7 is filled in as 150.
  expect(blockContentToPlainText(challenge.name?.localeRaw)).toBe('Gagnez 150 points');
});

// A list whose steps name no category is a frequency challenge. A standard pattern or a violated
// redemption limit yields nothing, while validation errors yield an error record.
it.each<[string, UIPattern, Eligibility, string[]]>([
  ['a list without categories', UIPattern.LIST, { evaluationFeedback: [step(true)] }, ['frequency']],
  ['a plain offer', UIPattern.STANDARD, { evaluationFeedback: [step(true)] }, []],
  [
    'one that is used up',
    UIPattern.STEPPER,
    { evaluationFeedback: [step(true), { code: 'REDEMPTION_LIMIT_VIOLATION', condition: false }] },
    [],
  ],
  ['an invalid one', UIPattern.STEPPER, { isValid: false, validationErrors: [{ code: 'BAD' }] }, ['error']],
])('knows what to make of %s', (_name, uiPattern, eligibility, types) => {
  // Keeps the invalid case, which logs an error, from writing to the test output.
  jest.spyOn(defaultLogger, 'error').mockImplementation();
  expect(toChallenges(uiPattern, eligibility).map(({ type }) => type)).toEqual(types);
});
