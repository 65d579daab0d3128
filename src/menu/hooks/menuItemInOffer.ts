/*
 * Finds the offer a guest has selected and keeps products that exist only as an offer's benefit
 * from guests without that offer. The handler reports whether the product is such a benefit, and
 * sends the guest to the list of offers if the selected one doesn't include it.
 */
import { useRef } from 'react';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { type Incentive, isLegacyOffer, isLoyaltyOffer } from '@/loyalty/model/incentives';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { loyaltySelectors } from '@/state/loyalty/loyaltySelectors';
import { useAppSelector } from '@/state/store';
import { isCombo, isPicker, type MenuObject } from '../model/menuObject';

/**
 * If true, a product that exists only for an offer would redirect guests without that offer to the list of offers.
 */
export const SHOULD_CHECK_ITEM_IN_OFFER: boolean = false;

export function useSelectedOffer() {
  const ofLoyalty = useAppSelector(loyaltySelectors.selectSelectedOffer);
  const { selectedOffer } = useOffersContext();
  // A selection in the loyalty state takes precedence over the one in the offers context.
  return ofLoyalty ?? selectedOffer ?? undefined;
}

function isBenefitOf(offer: Incentive | undefined, { _id }: MenuObject) {
  if (isLegacyOffer(offer) && !isLoyaltyOffer({ __typename: offer.__typename }))
    return offer.option?._id === _id;
  const benefits = isLoyaltyOffer(offer) ? offer.incentives : null;
  // Swap mappings are passed over, so they never count as the product itself. Without an offer
  // there are no benefits and the answer is false.
  return Boolean(benefits?.some((benefit) => benefit.__typename !== 'SwapMapping' && benefit._id === _id));
}

export function useHandleMenuItemInOffer(setIsOffer: (isOffer: boolean) => void) {
  const { navigate } = useNavigation();
  const selectedOffer = useSelectedOffer();
  const lastId = useRef('');
  return useStableCallback((menuObject: MenuObject) => {
    // Skips an entry handled just before, so repeated calls don't navigate again. After A, B, A
    // all three are handled, because only the last id is kept.
    if (menuObject._id && menuObject._id === lastId.current) return;
    lastId.current = menuObject._id;
    const isOfferBenefit =
      (isCombo(menuObject) || isPicker(menuObject)) && menuObject.isOfferBenefit === true;
    setIsOffer(isOfferBenefit);
    if (isOfferBenefit && !isBenefitOf(selectedOffer, menuObject)) navigate(routes.offers);
  });
}
