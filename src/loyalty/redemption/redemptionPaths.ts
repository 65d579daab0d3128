import { OfferType } from '@/api/main/enums';
import { isAppliedOfferSwap, isDiscountLoyaltyOffer } from '@/cart/model/pricing/discountOffers';
import { useOrderContext } from '@/cart/orderContext';
import { announceToast } from '@/core/events/toastChannel';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { outsidePath } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { appendObjectToQueryString } from '@/core/navigation/queryString';
import { routes } from '@/core/navigation/routes';
import { useRoute } from '@/core/navigation/useRoute';
import { useStaticMenuExperiment } from '@/menu/hooks/menuSwitches';
import { useStaticMenuContext } from '@/menu/staticMenuContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { useInRestaurantRedemptionContext } from '@/scan/inRestaurantRedemptionContext';
import { canStackReward } from '@/scan/model/inRestaurantCart';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/store';
import { type AppliedOffer, DISCOUNT_OFFER_CART_ID } from '../model/appliedIncentives';
import { getMenuItemDescriptorForIncentive, makeUrlForIncentive } from '../model/incentivePaths';
import {
  type Incentive,
  isLoyaltyOffer,
  isReward,
  isSurpriseOffer,
  type LegacyOffer,
  type LoyaltyOffer,
} from '../model/incentives';
import { parseIncentiveData } from '../model/parseIncentiveData';
import { findEngineReward } from '../model/rewards/rewardsList';
import { useLoyaltyRewardsList } from '../useLoyaltyRewardsList';

/**
 * "refused" means that the list for the counter is full, "unavailable" that the incentive has no product on the menu.
 * After "nothing" the guest may still add the product on its page.
 */
export type Outcome = 'added' | 'refused' | 'unavailable' | 'nothing';

/** The applied offers that this one takes the place of. */
const findRivals = (offer: LoyaltyOffer, appliedOffers: readonly AppliedOffer[]) =>
  offer.isStackable ? [] : appliedOffers.filter((old) => !old.isStackable && !isAppliedOfferSwap(old));

/** Gives the cart's lines that came with the offers which this one would replace, and which leave with them. */
export function useFindReplacedLines() {
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const { cartEntries } = useOrderContext();
  return (offer: LoyaltyOffer) => {
    const cartIds = findRivals(offer, appliedOffers).map(({ cartId }) => cartId);
    return cartEntries.filter(({ cartId }) => cartIds.includes(cartId));
  };
}

/** Tells a guest who has just used an offer that this one has to wait. */
export function useCooldownToast() {
  const isInCooldown = useAppSelector(selectors.loyalty.selectLoyaltyOffersInCooldown);
  return (incentive: Incentive) => {
    if (isInCooldown && !isReward(incentive))
      announceToast({ variant: 'warning', messageId: 'offerCooldown' });
  };
}

/** Puts an incentive into the mobile order: a discount at once, anything else by way of its item's page. */
export function useMobileRedemption() {
  const dispatch = useAppDispatch();
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const { removeFromCart } = useOrderContext();
  const { engineRewardsMap } = useLoyaltyRewardsList();
  const { noStoreSelected } = useStoreContext();
  const hasStaticMenu = useStaticMenuExperiment();
  const { setSelectedStaticMenuItem } = useStaticMenuContext();
  const { navigate, linkTo } = useNavigation();
  const { pathname } = useRoute();
  const showCooldown = useCooldownToast();

  function select(offer: LoyaltyOffer) {
    for (const { id, cartId } of findRivals(offer, appliedOffers)) {
      // Discounts have no cart line, and all of them share this id.
      if (cartId && cartId !== DISCOUNT_OFFER_CART_ID) removeFromCart({ cartId });
      dispatch(actions.loyalty.removeAppliedOffer({ id }));
    }
    dispatch(actions.loyalty.setSelectedOffer(offer));
  }

  function applyDiscount(offer: LoyaltyOffer): Outcome {
    select(offer);
    dispatch(
      actions.loyalty.applyOffer({
        id: offer.loyaltyEngineId,
        type: OfferType.GLOBAL,
        isStackable: offer.isStackable,
        isSurprise: isSurpriseOffer(offer),
        cmsId: offer._id,
        cartId: DISCOUNT_OFFER_CART_ID,
      }),
    );
    announceToast({ variant: 'success', messageId: 'offerAddedToCart' });
    navigate(routes.menu, { popCurrent: true });
    return 'added';
  }

  function openItem(incentive: Incentive): Outcome {
    const benefitId = findEngineReward(engineRewardsMap, incentive)?.rewardBenefitId;
    const descriptor = getMenuItemDescriptorForIncentive(incentive, benefitId);
    const path = makeUrlForIncentive(incentive, descriptor);
    if (!descriptor || !path) {
      defaultLogger.warn(`Attempting to make a url for reward that is missing data: reward ${incentive._id}`);
      return 'unavailable';
    }
    if (isLoyaltyOffer(incentive)) select(incentive);
    if (noStoreSelected && !hasStaticMenu) {
      setSelectedStaticMenuItem({
        itemId: `${descriptor._type}-${descriptor._id}`,
        itemName: parseIncentiveData(incentive).name,
        search: path.replace(/^[^?]*/, ''),
      });
    }
    const query = { isFromSurprise: pathname.startsWith(routes.cart) };
    linkTo(outsidePath(appendObjectToQueryString(path, query)), { popCurrent: true });
    showCooldown(incentive);
    return 'nothing';
  }

  return (incentive: Incentive) =>
    isLoyaltyOffer(incentive) && isDiscountLoyaltyOffer(incentive)
      ? applyDiscount(incentive)
      : openItem(incentive);
}

/** Puts an incentive on the list that the guest shows at the counter. Only the list's code needs a restaurant. */
export function useInRestaurantRedemption() {
  const { inRestaurantRedemptionCart = [], addInRestaurantRedemptionEntry } =
    useInRestaurantRedemptionContext();
  const { engineRewardsMap } = useLoyaltyRewardsList();
  const { navigate } = useNavigation();
  const { pathname } = useRoute();
  const showCooldown = useCooldownToast();

  return (incentive: Incentive, { isListEmptied = false } = {}): Outcome => {
    if (!isListEmptied && !canStackReward(inRestaurantRedemptionCart)) return 'refused';
    const details = isReward(incentive)
      ? { reward: incentive, engineReward: findEngineReward(engineRewardsMap, incentive) }
      : { offer: incentive as LegacyOffer };
    if (!addInRestaurantRedemptionEntry?.(details)) return 'nothing';
    if (pathname !== routes.redeem) navigate(routes.redeem, { popCurrent: true });
    showCooldown(incentive);
    return 'added';
  };
}
