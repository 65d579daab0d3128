import { useOffersContext } from '@/loyalty/offers/offersContext';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import { usePaymentContext } from '@/payments/paymentContext';
import { isKelmCardPrize, isLoyaltyPointsPrize, isOfferPrize } from '../../model/prizes';

/** Gives the function that reloads what a prize changes: the points, the KelmCard or the offers. */
export function usePrizeRefresh() {
  const { refetchActiveCard } = useLoyaltyActiveCard();
  const { refreshPaymentMethods } = usePaymentContext({ loadMethods: false });
  const { refreshOffers } = useOffersContext();
  return (rewardKey: string | undefined) => {
    if (isLoyaltyPointsPrize(rewardKey)) refetchActiveCard();
    if (isKelmCardPrize(rewardKey)) refreshPaymentMethods();
    if (isOfferPrize(rewardKey)) refreshOffers();
  };
}
