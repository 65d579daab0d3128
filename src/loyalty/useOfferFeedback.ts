import { useEffect } from 'react';
import { findMember } from '@/api/enums/enumTable';
import { LoyaltyServiceMode } from '@/api/gateway/enums';
import { sumOfLines } from '@/cart/model/pricing/totals';
import { useOrderContext } from '@/cart/orderContext';
import noop from '@/core/utils/noop';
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

  useEffect(() => {
    if (appliedOffers.length === 0) dispatch(actions.loyalty.resetOfferFeedbackMap());
    if (appliedOffers.length === 0 || !loyaltyId) return;
    let isLatest = true;
    evaluateLoyaltyOffers({
      appliedOffers,
      cartEntries: cartEntries.reduce(parseEntry(appliedRewards), []),
      loyaltyId,
      paymentMethod,
      serviceMode,
      storeId,
      subtotalAmount: Math.round(sumOfLines(cartEntries.filter(({ isDonation }) => !isDonation))),
      options: { incompleteEvaluation: !paymentMethod },
    }).then(
      (feedback) => isLatest && feedback && dispatch(actions.loyalty.setOffersFeedbackMap(feedback)),
      // After a failure, which is logged already, the last feedback stays.
      noop,
    );
    return () => {
      isLatest = false;
    };
  }, [
    appliedOffers,
    appliedRewards,
    cartEntries,
    loyaltyId,
    paymentMethod,
    serviceMode,
    storeId,
    evaluateLoyaltyOffers,
    dispatch,
  ]);
}
