/*
 * Prices the product on the page, in cents, and formats the price for display. `totalPrice` gives
 * the plain sum, which the cart code stores on an offer's line; the formatted text also takes off
 * what a reward or a surprise gives. The two benefits are worked out separately from the loyalty
 * state and then added.
 */
import {
  getCartEntryBenefit,
  getIndividualItemPrice,
  getItemLoyaltyRewardDiscount,
} from '@/cart/model/pricing/totals';
import { useOrderContext } from '@/cart/orderContext';
import { givesProduct, isSurpriseOffer } from '@/loyalty/model/incentives';
import { useGetAvailableRewards } from '@/loyalty/useGetAvailableRewards';
import { useSelectedOffer } from '@/menu/hooks/menuItemInOffer';
import { useMenuContext } from '@/menu/menuContext';
import { useMenuUIContext } from '@/menu/menuUIContext';
import { selectors, useAppSelector } from '@/state/store';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { computeProductPrice } from '../model/facts/productPrice';
import type { UserSelections } from '../model/userSelections';
import { useProductWizardContext } from '../productWizardContext';
import { useProductWizardFlow } from './useProductWizardFlow';

/** What a reward takes off the price, in cents. */
function useRewardBenefit() {
  const { rewardBenefitId } = useProductWizardFlow();
  const { activeCartEntries } = useMenuUIContext();
  const { getAvailableRewardFromCartEntry } = useGetAvailableRewards();
  const { cartIdEditing } = useOrderContext();
  const appliedLoyaltyRewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);

  const cartEntry = getCartEntryBenefit(activeCartEntries, getAvailableRewardFromCartEntry, rewardBenefitId);
  // No entry that a reward could cover, so nothing comes off.
  if (!cartEntry) return 0;
  // A page opened for a reward takes off the entry's individual item price. Without a reward in
  // the route, a discount counts only while a cart line is being edited.
  if (rewardBenefitId) return getIndividualItemPrice({ cartEntry });
  return cartIdEditing ? getItemLoyaltyRewardDiscount({ cartEntry, appliedLoyaltyRewards }) : 0;
}

/** What a surprise takes off, in cents: one unit of the product that it gives. */
function useSurpriseBenefit() {
  const { menuObject, selectedProduct } = useProductWizardContext();
  const { pricingFunction } = useMenuContext();
  const offer = useAppSelector(selectors.loyalty.selectSelectedOffer);
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  // Once the surprise is among the applied offers it no longer counts here, so it isn't shown as a
  // saving for a second unit.
  if (!offer || !isSurpriseOffer(offer) || appliedOffers.some(({ cmsId }) => cmsId === offer._id)) return 0;
  // Either id may match, as the gift can name the menu object or the product chosen within it. The
  // price is that of the bare product, without modifiers and whatever the quantity.
  return givesProduct(offer, [selectedProduct._id, menuObject._id]) ? pricingFunction(selectedProduct) : 0;
}

interface PriceOptions {
  shouldIncludeModifications?: boolean;
  shouldIncludeQuantity?: boolean;
  /** In the place of the page's own, to price what isn't saved yet. */
  selections?: UserSelections;
}

/**
 * Modifiers and quantity are left out unless asked for: the default is one unmodified unit.
 * `selections` has an effect only together with `shouldIncludeModifications`.
 */
export function useProductPrice({
  shouldIncludeModifications = false,
  shouldIncludeQuantity = false,
  selections,
}: PriceOptions = {}) {
  const { productQuantity, selectedProduct, userSelections } = useProductWizardContext();
  const { isOffer, pricingFunction } = useMenuContext();
  const { formatCurrencyForLocale } = useUIContext();
  const offer = useSelectedOffer();
  const benefit = useRewardBenefit() + useSurpriseBenefit();

  /** In cents, before any reward or surprise. */
  const totalPrice = () =>
    computeProductPrice({
      product: selectedProduct,
      quantity: shouldIncludeQuantity ? productQuantity : 1,
      selections: shouldIncludeModifications ? (selections ?? userSelections) : undefined,
      pricingFunction,
      isOffer,
      offer,
    });
  // The benefit can be more than the price, so the text stops at zero: 500 cents less 650 shows as
  // 0. Rounding gives whole cents, as 499.6 becomes 500. `totalPrice` itself is neither rounded
  // nor reduced here.
  return {
    totalPrice,
    formattedProductPrice: formatCurrencyForLocale(Math.max(0, Math.round(totalPrice() - benefit))),
  };
}
