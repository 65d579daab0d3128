/*
 * Decides whether the store can honour an incentive, and words the reason when it can't. Offers
 * and rewards are checked against the vendor's codes and the store's prices, while a single menu
 * item is checked asynchronously through the menu context. Where vendor or price data is absent,
 * the synchronous checks answer "available", so an incentive isn't refused for want of data. The
 * second hook reuses the offer check for the offers already applied to the cart.
 */
import { useIntl } from 'react-intl';
import { type Incentive, isLoyaltyOffer, type LoyaltyOffer } from '@/loyalty/model/incentives';
import { useDayPartContext } from '@/menu/dayPartContext';
import { useMenuContext } from '@/menu/menuContext';
import { itemIsAvailable } from '@/menu/model/availability/posAvailability';
import { ItemAvailabilityStatus } from '@/menu/model/menuObject';
import { PosVendors } from '@/menu/model/pricing/vendorConfig';
import { useStoreContext } from '@/restaurants/storeContext';
import { usePosVendor } from '@/restaurants/usePosVendor';
import { selectors, useAppSelector } from '@/state/store';
import { checkIncentiveAvailableForDayPart, makeIncentiveUnavailableMessage } from '../model/incentiveUtils';
import { getCmsOffersMapByLoyaltyId, isDiscountOffer } from '../model/pricing/discountOffers';

/** Tills that need no product code to take a discount. */
const vendorsWithoutDiscountCodes: readonly string[] = [
  PosVendors.NCR,
  PosVendors.NCR_DELIVERY,
  PosVendors.QDI,
  PosVendors.QDI_DELIVERY,
];

/**
 * Both conditions are needed: a discount offer at an NCR till skips the check, but another kind of
 * offer there, or a discount at an unlisted vendor, is looked up.
 */
const shouldSkipAvailabilityCheck = (vendor: string, offer: LoyaltyOffer) =>
  vendorsWithoutDiscountCodes.includes(vendor) && isDiscountOffer(offer);

/** Whether the selected store can honour offers and rewards now. */
export function useLoyaltyIncentivesAvailability(
  incentive?: Incentive | null,
  pointCost?: number | null,
  locked?: boolean | null,
) {
  const { formatMessage, formatTime } = useIntl();
  const { store, prices, isStoreOpenAndAvailable } = useStoreContext();
  const { vendor } = usePosVendor();
  const { checkItemAvailability, showDawnStack: dawnStackEnabled } = useMenuContext();
  const { dayParts, activeDayParts } = useDayPartContext();
  const stagedCartPoints = useAppSelector(selectors.loyalty.selectStagedCartPoints);

  // True as soon as the incentive has no `vendorConfigs`, or the vendor or the prices are unknown;
  // otherwise the store's prices decide.
  const isAtTill = ({ name: _, ...coded }: Incentive) =>
    !coded.vendorConfigs || !vendor || !prices || itemIsAvailable(coded, vendor, prices);
  const checkLoyaltyOfferAvailability = (offer: LoyaltyOffer) =>
    !vendor || shouldSkipAvailabilityCheck(vendor, offer) || isAtTill(offer);

  /** Rejects when the menu has no such item. */
  const checkIncentiveAvailability = async (itemId?: string | null) => {
    // A closed store or an absent id gives false without asking the menu.
    if (!isStoreOpenAndAvailable || !itemId) return false;
    const { availabilityStatus } = await checkItemAvailability({
      vendor,
      restaurantPosDataId: store.restaurantPosData?._id ?? '',
      storeNumber: store.number ?? '',
      itemId,
    });
    return availabilityStatus === ItemAvailabilityStatus.AVAILABLE;
  };

  // The arguments of the hook serve this message alone. Callers that need just the check functions
  // can leave them out, as `useCartHasUnavailableOffers` does, and the message is then undefined.
  const incentiveUnavailableMessage = incentive
    ? makeIncentiveUnavailableMessage({
        isIncentiveAvailable: isLoyaltyOffer(incentive)
          ? checkLoyaltyOfferAvailability(incentive)
          : isAtTill(incentive),
        isAvailableForDayPart: checkIncentiveAvailableForDayPart({
          incentive,
          activeDayParts,
          dawnStackEnabled,
        }),
        dayParts,
        formatMessage,
        formatTime,
        locked,
        pointCost,
        incentive,
        stagedCartPoints,
        dawnStackEnabled,
      })
    : undefined;

  return { checkIncentiveAvailability, checkLoyaltyOfferAvailability, incentiveUnavailableMessage };
}

/** Whether a line carries an offer that the store can't honour. */
export function useCartHasUnavailableOffers() {
  const { checkLoyaltyOfferAvailability } = useLoyaltyIncentivesAvailability();
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const offers = getCmsOffersMapByLoyaltyId(useAppSelector(selectors.loyalty.selectCmsOffers));
  return appliedOffers.some(({ id, cartId }) => {
    // The lookup may find nothing, although its inferred type may not say so. Such an offer
    // doesn't count as unavailable, nor does one without a `cartId`, which isn't tied to a line.
    const offer: LoyaltyOffer | undefined = offers[id ?? ''];
    return cartId && offer && !checkLoyaltyOfferAvailability(offer);
  });
}
