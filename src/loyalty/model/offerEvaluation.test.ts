/*
 * Checks how the engine's verdicts on offers become feedback and sentences, how the subtotal
 * before offers is computed, and what counts as a swap. The messages are formatted with the real
 * English texts, so a changed wording or placeholder can break these patterns.
 */
import { createIntl } from 'react-intl';
import { cartLine } from '#tests/cartFixtures';
import { LoyaltyBenefitType, PromotionType } from '@/api/gateway/enums';
import { CartEntryType } from '@/core/constants/ordering';
import english from '@/core/locale/messages/en';
import {
  getEvaluationResultMessage,
  getServerOrderSubtotalBeforeOfferDiscounts,
  isSwap,
  toOfferFeedback,
} from './offerEvaluation';
import { reduceFeedbackToErrorMessages } from './offers/ruleMessages';

const formatters = createIntl({ locale: 'en-US', messages: english });

it('reports an applied offer that the engine leaves out, and none that applies', () => {
  const errors = [{ code: 'invalid-stacking' }];
  const answer = [
    { id: 'fine', errors: [] },
    { id: 'refused', errors },
  ];
  // "fine" has an empty error list and so gets no entry, while "gone" is applied but absent from
  // the answer and gets a made-up one.
  expect(toOfferFeedback(answer, ['fine', 'refused', 'gone'])).toEqual({
    refused: errors,
    gone: [expect.objectContaining({ code: 'offer-not-available' })],
  });
});

// The spend is short by 1000 - 219 = 781 cents, which is $7.81. The cool-down has 100 - 10 = 90
// seconds left, rounded up to 2 minutes. A mode without a name is left out, and a code without its
// values falls back to the general message. `\s` also matches a no-break space before "PM".
it.each([
  [{ code: 'below-minimum-spend', currentValue: 219, targetValue: 1000 }, /^Add \$7\.81 more/],
  [{ code: 'within-cool-down-period', currentValue: 10, targetValue: 100 }, /in 2 minutes/],
  [{ code: 'invalid-service-mode', targetValue: ['DELIVERY', 'UNKNOWN'] }, /for: Delivery\.$/],
  [
    { code: 'invalid-time-span', targetValue: { startTime: '14:00:00', endTime: '16:30:00' } },
    /from 2:00\sPM to 4:30\sPM/,
  ],
  [{ code: 'below-minimum-spend' }, /isn’t available for this order/],
])('puts %j into words', (evaluationResult, words) => {
  const incentiveType = PromotionType.OFFER;
  expect(getEvaluationResultMessage({ evaluationResult, formatters, incentiveType })).toMatch(words);
});

it('gives one message for each code among the unsatisfied rules', () => {
  const verdicts = [
    { code: 'A', ruleSetType: 'limit', condition: false, redeemableInSeconds: 3600 },
    { code: 'A', ruleSetType: 'purchase', condition: false },
    { code: 'B', ruleSetType: 'cart-property', condition: true },
    { code: 'C', ruleSetType: 'or', condition: false },
  ];
  // The two verdicts with code A share one message, the satisfied B gives none, and C contributes
  // an empty string.
  expect(reduceFeedbackToErrorMessages(verdicts, formatters.formatMessage)).toEqual([
    expect.stringMatching(/already used this offer\. You can redeem it again \w/),
    '',
  ]);
});

test.each([
  [CartEntryType.offerDiscount, 600],
  [CartEntryType.item, 500],
])('with a line of the kind %s, the subtotal before offers is %d', (type, cents) => {
  // Only the first discount may be added back: 500 + 100 = 600. The rewards discount stays out in
  // both cases, and without an offer line the subtotal remains 500.
  const discounts = [
    { name: 'COMBO_AND_OFFER_DISCOUNTS', value: 100 },
    { name: 'REWARDS_DISCOUNTS', value: 50 },
  ];
  const cart = { subTotalCents: 500, cartEntries: [cartLine('line', { type })], discounts };
  expect(getServerOrderSubtotalBeforeOfferDiscounts({ cart } as never)).toBe(cents);
});

it('takes a benefit for a swap only if it says what is swapped', () => {
  const benefits = [
    { type: LoyaltyBenefitType.SWAP, value: { from: 'small', to: 'large' } },
    { type: LoyaltyBenefitType.SWAP, value: null },
    { type: 'DISCOUNT', value: { from: 'small', to: 'large' } },
  ];
  expect(benefits.map((benefit) => isSwap(benefit as never))).toEqual([true, false, false]);
});
