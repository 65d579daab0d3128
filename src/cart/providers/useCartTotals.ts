/*
 * Works out the cart's totals from the given lines, the selected offer, the applied rewards and
 * the applied discount offer. The results share one memo, so they rest on the same inputs and keep
 * their identity until one of these changes.
 */
import { useMemo } from 'react';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { useIsLoyaltyEnabled } from '@/loyalty/useIsLoyaltyEnabled';
import { selectors, useAppSelector } from '@/state/store';
import type { CartEntry } from '../model/cartEntry';
import { getAppliedLoyaltyOfferDiscount } from '../model/pricing/discountOffers';
import { computeCartTotal, computeTotalWithoutOffers } from '../model/pricing/totals';

/** The cart's totals as the phone works them out, before taxes and fees. */
export function useCartTotals(cartEntries: CartEntry[]) {
  const { selectedOffer, selectedOfferCartEntry, selectedOfferPrice } = useOffersContext();
  const loyaltyEnabled = useIsLoyaltyEnabled();
  const appliedLoyaltyRewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const discountOffer = useAppSelector(selectors.loyalty.selectDiscountAppliedCmsOffer);

  return useMemo(() => {
    const rewards = { loyaltyEnabled, appliedLoyaltyRewards };
    // Without a discount offer its empty value is passed on, and no discount is looked up.
    const appliedLoyaltyOfferDiscount = discountOffer && getAppliedLoyaltyOfferDiscount([discountOffer]);
    const totalOf = (entries: CartEntry[]) =>
      computeCartTotal({ selectedOffer, selectedOfferCartEntry, selectedOfferPrice }, entries, {
        ...rewards,
        appliedLoyaltyOfferDiscount,
      });
    const cartTotal = totalOf(cartEntries);

    return {
      // Given lines are totalled anew with the same offer and rewards; without them the total from
      // above is reused.
      calculateCartTotal: (entries?: CartEntry[]) => (entries ? totalOf(entries) : cartTotal),
      // The total isn't clamped here, and exactly 0 doesn't count as negative.
      calculateCartTotalWithDiscount: () => ({ cartTotal, isCartTotalNegative: cartTotal < 0 }),
      calculateCartTotalWithoutOffers: () => computeTotalWithoutOffers(cartEntries, rewards),
      isCartTotalGreaterThanDiscountOfferValue: cartTotal >= 0,
    };
  }, [
    cartEntries,
    selectedOffer,
    selectedOfferCartEntry,
    selectedOfferPrice,
    loyaltyEnabled,
    appliedLoyaltyRewards,
    discountOffer,
  ]);
}
