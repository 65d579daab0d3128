import { useOffersContext } from '@/loyalty/offers/offersContext';
import type { PricedOffer } from '@/menu/model/pricing/prices';
import { selectors, useAppSelector } from '@/state/store';

/** The offer whose price holds while the menu shows an offer's product. */
export function useSelectedOffer(): PricedOffer | null {
  const loyaltyOffer = useAppSelector(selectors.loyalty.selectSelectedOffer);
  const { selectedOffer } = useOffersContext();
  return loyaltyOffer ?? selectedOffer;
}
