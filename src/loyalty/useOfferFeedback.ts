/*
 * Gathers everything an evaluation depends on into one question object, asks the engine whenever
 * that object changes, and writes the answer to the store. The object's identity is what ties the
 * steps together: it tells a late answer from a current one and marks which question failed. Once
 * no offers are applied, the feedback map is reset.
 */
import { useEffect, useMemo, useState } from 'react';
import { findMember } from '@/api/enums/enumTable';
import { LoyaltyServiceMode } from '@/api/gateway/enums';
import { useRetries } from '@/api/network/useRetries';
import { sumOfLines } from '@/cart/model/pricing/totals';
import { useOrderContext } from '@/cart/orderContext';
import noop from '@/core/utils/noop';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { getPaymentTypeForOffers } from '@/payments/model/paymentMethod';
import { usePaymentContext } from '@/payments/paymentContext';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/store';
import { parseEntry } from './model/engineForms';
import { useLoyaltyOffersEvaluation } from './useLoyaltyOffersEvaluation';
import { useLoyaltyUser } from './useLoyaltyUser';

/**
 * For the cart: evaluates the applied offers whenever the order changes, and keeps the store's feedback map at the
 * answer to the latest question.
 */
export function useOfferFeedback() {
  const dispatch = useAppDispatch();
  const { evaluateLoyaltyOffers } = useLoyaltyOffersEvaluation();
  const loyaltyId = useLoyaltyUser().loyaltyUser?.id;
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const appliedRewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const { cartEntries } = useOrderContext();
  const serviceMode = findMember(LoyaltyServiceMode, useServiceModeContext().serviceMode);
  const storeId = useStoreContext().store.number;
  const { methodForOffers } = usePaymentContext({ loadMethods: false });
  const paymentMethod = getPaymentTypeForOffers(methodForOffers);

  // Null without applied offers or a loyalty id, and then nothing is asked. Memoised because a new
  // object means a new question: building it on each render would ask each time. Donations don't
  // count towards the subtotal, which is rounded to a whole number, so a sum of 999.6 is sent as
  // 1000.
  const question = useMemo(
    () =>
      appliedOffers.length > 0 && loyaltyId
        ? {
            appliedOffers,
            cartEntries: cartEntries.reduce(parseEntry(appliedRewards), []),
            loyaltyId,
            paymentMethod,
            serviceMode,
            storeId,
            subtotalAmount: Math.round(sumOfLines(cartEntries.filter(({ isDonation }) => !isDonation))),
            options: { incompleteEvaluation: !paymentMethod },
          }
        : null,
    [appliedOffers, appliedRewards, cartEntries, loyaltyId, paymentMethod, serviceMode, storeId],
  );
  // Holds the failed question rather than a boolean, so a failure stops counting as soon as the
  // order changes, and retries apply only to the question that is still current.
  const [failedQuestion, setFailedQuestion] = useState<object>();
  // Gives the question of the latest render, also to a call of ask that began under an earlier
  // one.
  const getQuestion = useStableCallback(() => question);

  const ask = useStableCallback(async () => {
    if (!question) return;
    // A failure is logged already.
    const feedback = await evaluateLoyaltyOffers(question).catch(noop);
    // The order changed during the request, so this answer is dropped. The same check keeps a late
    // answer from refilling the map after the last offer was removed.
    if (getQuestion() !== question) return;
    // Undefined comes from the caught failure and leads to a retry. Null is a valid answer without
    // offers: it isn't retried, and the map stays as it is.
    setFailedQuestion(feedback === undefined ? question : undefined);
    if (feedback) dispatch(actions.loyalty.setOffersFeedbackMap(feedback));
  });
  useEffect(() => {
    if (question) void ask();
  }, [question, ask]);
  // Until then the last feedback stays.
  useRetries(question !== null && failedQuestion === question, ask);

  const hasOffers = appliedOffers.length > 0;
  // Depends on whether there are offers, not on which, so swapping one for another keeps the old
  // feedback until the new answer arrives.
  useEffect(() => {
    if (!hasOffers) dispatch(actions.loyalty.resetOfferFeedbackMap());
  }, [hasOffers, dispatch]);
}
