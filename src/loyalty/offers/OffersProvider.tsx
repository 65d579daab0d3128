/*
 * Combines the offer hooks into the single value that `OffersContext` hands down. The order of the
 * calls follows the data: the list supplies the offers and the function that reads them again, the
 * selection works on these, and the redemption needs the selection's `clearSelectedOffer`. Locked
 * and promo offers are derived from the same evaluation as the list.
 */
import type { PropsWithChildren } from 'react';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { useAuthContext } from '@/identity/authContext';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { UIPattern } from '../model/offers/evaluatedOffer';
import { shouldSkipOffersQuery } from './offerConstants';
import { OffersContext } from './offersContext';
import { useLockedOffers } from './useLockedOffers';
import { useOfferRedemption } from './useOfferRedemption';
import { useOffersList } from './useOffersList';
import { usePromoCodeOffers } from './usePromoCodeOffers';
import { useSelectedOffer } from './useSelectedOffer';

/** Owns the guest's offers and the one being redeemed. Stands inside the store's provider, outside the menu's. */
export function OffersProvider({ children }: PropsWithChildren) {
  const { isAuthenticated, user } = useAuthContext();
  const { serviceMode } = useServiceModeContext();
  // For a signed-in guest `skip` is false whatever the constant says. The constant decides only
  // for signed-out guests.
  const list = useOffersList({
    serviceMode,
    isAuthenticated,
    skip: shouldSkipOffersQuery && !isAuthenticated,
  });
  const { offers, offersFeedback, queryRedeemableOffers, redeemUnauthenticatedOffer } = list;
  const selection = useSelectedOffer(offers, queryRedeemableOffers);
  const redemption = useOfferRedemption({
    clearSelectedOffer: selection.clearSelectedOffer,
    mParticle: useMParticleContext(),
    queryRedeemableOffers,
    redeemUnauthenticatedOffer,
    user,
  });

  const evaluation = { sortedOffers: offers, offersFeedback };
  const { lockedOffers } = useLockedOffers(evaluation);
  // The two calls differ only in the pattern, which separates the promo offers from those for the
  // cart.
  const { promoCodeOffers } = usePromoCodeOffers({
    ...evaluation,
    launchDarklyFlag: LaunchDarklyFlag.ENABLE_OFFERS,
    uiPattern: UIPattern.PROMO,
  });
  const { promoCodeOffers: cartPromoCodeOffers } = usePromoCodeOffers({
    ...evaluation,
    launchDarklyFlag: LaunchDarklyFlag.ENABLE_OFFERS,
    uiPattern: UIPattern.CART_PROMO,
  });

  // The named fields follow the spreads and would win over equal names in them. `refreshOffers` is
  // the same function that selection and redemption use.
  const value = {
    ...selection,
    ...redemption,
    offers,
    lockedOffers,
    promoCodeOffers,
    cartPromoCodeOffers,
    updatingOffers: list.updatingOffers,
    refetchOffersList: list.refetch,
    refreshOffers: queryRedeemableOffers,
  };
  return <OffersContext value={value}>{children}</OffersContext>;
}
