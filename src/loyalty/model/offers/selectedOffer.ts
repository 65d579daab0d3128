import type { CartEntry } from '@/cart/model/cartEntry';
import { createCartEntry } from '@/cart/model/createCartEntry';
import { isDiscountCBAOffer } from '@/cart/model/pricing/discountOffers';
import type { MenuObject } from '@/menu/model/menuObject';
import { createPosPricing } from '@/menu/model/pricing/posPricing';
import type { PricedOffer } from '@/menu/model/pricing/prices';
import type { Prices, Vendor } from '@/menu/model/pricing/vendorConfig';
import type { EvaluatedOffer } from './evaluatedOffer';
import { makeUrlForOffer } from './offerHelpers';

/** Unlike other menu objects, an offer's has its texts in every language, also those of its modifiers. */
const translate = (option: object, language: string): MenuObject =>
  JSON.parse(JSON.stringify(option), (_key, value) =>
    typeof value?.[language] === 'string' ? { locale: value[language] } : value,
  );

/**
 * The cart line of an offer: for a discount the offer itself, otherwise its item or combo. Null if the guest has to
 * choose that first.
 */
export function createOfferCartEntry(offer: EvaluatedOffer, language: string): CartEntry | null {
  if (isDiscountCBAOffer(offer)) return createCartEntry({ item: { ...offer, _type: 'offer' } });
  const { option, offerPrice } = offer;
  if (option?._type !== 'item' && option?._type !== 'combo') return null;
  const item = translate(option, language);
  return createCartEntry({ item, price: offerPrice ?? 0, pathname: makeUrlForOffer(offer) ?? '' });
}

/** In cents: the store's market price, else the store's price for the offer, else the offer's own. */
export function priceOffer(offer: EvaluatedOffer, prices: Prices, vendor: Vendor): number {
  const { marketPrice, vendorConfigs, offerPrice } = offer as PricedOffer;
  const { pricingFunction } = createPosPricing({ prices, vendor });
  const priceOf = (codes: PricedOffer['vendorConfigs']) => pricingFunction({ vendorConfigs: codes ?? {} });
  return priceOf(marketPrice?.vendorConfigs) || priceOf(vendorConfigs) || offerPrice || 0;
}
