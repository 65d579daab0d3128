import { createContext, useContext } from 'react';
import type { CartEntry } from '@/cart/model/cartEntry';
import type { ServiceMode } from '@/core/constants/ordering';
import noop, { asyncNoop } from '@/core/utils/noop';
import type { Restaurant } from '@/restaurants/model/restaurant';
import type { LegacyOffer } from '../model/incentives';
import type { EvaluatedOffer, EvaluationFeedbackEntry, LockedOffer } from '../model/offers/evaluatedOffer';

/** How the guest redeems the selected offer: in the app's order, or at the counter. */
export const RedemptionMethod = { mobile: 'mobile', restaurant: 'restaurant' } as const;
export type RedemptionMethod = keyof typeof RedemptionMethod;

export interface OfferToValidate {
  selectedOffer?: Pick<LegacyOffer, '_id'> | null;
  /** A priced order, or else the cart. */
  orxOrderId?: string | null;
  cart?: { cartEntries: CartEntry[]; serviceMode: ServiceMode; store: Restaurant };
}

export interface OffersContextValue {
  offers: EvaluatedOffer[];
  /** The challenges among them. */
  lockedOffers: LockedOffer[];
  promoCodeOffers: EvaluatedOffer[];
  cartPromoCodeOffers: EvaluatedOffer[];
  updatingOffers: boolean;
  /** Both read the offers again, and neither fails. */
  refetchOffersList: () => Promise<void>;
  refreshOffers: () => void;

  selectedOffer: EvaluatedOffer | null;
  /** Cents. */
  selectedOfferPrice: number;
  selectedOfferCartEntry: CartEntry | null;
  isSelectedOfferCartEntry: (entry: Pick<CartEntry, 'cartId'>) => boolean;
  /** By the offer's identity or its `_id`. One that the list doesn't hold yet is selected when it arrives. */
  selectOfferById: (id: string) => void;
  clearSelectedOffer: (options?: { popToast?: boolean; doLog?: boolean }) => void;

  redemptionMethod: RedemptionMethod | null;
  setRedemptionMethod: (method: RedemptionMethod | null) => void;
  onSelectMobileRedemption: () => void;
  onSelectRestaurantRedemption: () => void;
  onConfirmRedemption: (offer: EvaluatedOffer, keepSelectedOffer?: boolean) => Promise<void>;
  onCancelRedemption: (keepSelectedOffer?: boolean) => void;
  /** Never fails: `offerValidationErrors` gets the answer, and an unanswered check is repeated. */
  validateOfferRedeemable: (request: OfferToValidate) => Promise<void>;
  offerValidationErrors: EvaluationFeedbackEntry[];
}

export const OffersContext = createContext<OffersContextValue>({
  offers: [],
  lockedOffers: [],
  promoCodeOffers: [],
  cartPromoCodeOffers: [],
  updatingOffers: false,
  refetchOffersList: asyncNoop,
  refreshOffers: noop,
  selectedOffer: null,
  selectedOfferPrice: 0,
  selectedOfferCartEntry: null,
  isSelectedOfferCartEntry: () => false,
  selectOfferById: noop,
  clearSelectedOffer: noop,
  redemptionMethod: null,
  setRedemptionMethod: noop,
  onSelectMobileRedemption: noop,
  onSelectRestaurantRedemption: noop,
  onConfirmRedemption: asyncNoop,
  onCancelRedemption: noop,
  validateOfferRedeemable: asyncNoop,
  offerValidationErrors: [],
});

export const useOffersContext = () => useContext(OffersContext);
