/*
 * Computes the price of a product or an offer, with the guest's choices on top if they are given.
 * The pricing function is asked once without the choices and once with them, and the difference is
 * added.
 */
import type { Combo, Item } from '@/menu/model/menuObject';
import {
  getOfferVendorConfigForPricing,
  type PricedOffer,
  type PricingFunction,
} from '@/menu/model/pricing/prices';
import { toOrderSelections } from '../selectionTransforms';
import type { UserSelections } from '../userSelections';

interface ProductPriceInput {
  product: Item | Combo;
  quantity: number;
  pricingFunction: PricingFunction;
  /** With them, the price includes the guest's modifiers and premium choices. */
  selections?: UserSelections;
  isOffer?: boolean;
  offer?: PricedOffer | null;
}

/**
 * A missing or zero vendor price falls back to the offer's own price, and then to 0.
 */
function getOfferPrice({ offer, pricingFunction, quantity }: ProductPriceInput) {
  const vendorConfigs = getOfferVendorConfigForPricing(offer);
  return (vendorConfigs && pricingFunction({ vendorConfigs }, quantity)) || offer?.offerPrice || 0;
}

/** In cents, before any reward. */
export function computeProductPrice(input: ProductPriceInput) {
  const { product, quantity, pricingFunction, selections, isOffer } = input;
  const base = pricingFunction(product, quantity);
  const price = isOffer ? getOfferPrice(input) : base;
  if (!selections) return price;
  const { modifierSelections, comboSlotSelections } = toOrderSelections(selections, product);
  // Adding the difference charges extras on top of an offer: with an offer at 500, a base of 800
  // and 950 with choices, the result is 650. Without an offer, base cancels out.
  return price + pricingFunction(product, quantity, modifierSelections, comboSlotSelections) - base;
}
