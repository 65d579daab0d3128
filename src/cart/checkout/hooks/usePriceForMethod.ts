import { useEffect, useEffectEvent, useRef } from 'react';
import { usePaymentContext } from '@/payments/paymentContext';
import { selectors, useAppSelector } from '@/state/store';

/** An offer may hold for some ways to pay only, so a cart with one is priced again for another way. */
export function usePriceForMethod(onPriceOrder: () => unknown) {
  const cardType = usePaymentContext().checkoutPaymentMethod?.credit?.cardType;
  const hasOffer = useAppSelector(selectors.loyalty.selectAppliedOffers).length > 0;
  const pricedFor = useRef(cardType);
  const priceAgain = useEffectEvent(() => hasOffer && onPriceOrder());
  useEffect(() => {
    if (cardType !== pricedFor.current) priceAgain();
    pricedFor.current = cardType;
  }, [cardType]);
}
