import { CartEntryType } from '@/core/constants/ordering';
import type { AppliedOffer } from '@/loyalty/model/appliedIncentives';
import { type ItemOptionModifier, MenuObjectTypes } from '@/menu/model/menuObject';
import type { PosPricing } from '@/menu/model/pricing/posPricing';
import type { CartEntry } from '../cartEntry';
import { isOfferType } from '../cartLines';

type LinePrices = Omit<PosPricing, 'priceForComboSlotSelection'>;

const toModifier = ({ _id, vendorConfigs, quantity }: CartEntry): ItemOptionModifier => ({
  _key: _id,
  _type: MenuObjectTypes.ITEM_OPTION_MODIFIER,
  vendorConfigs,
  quantity,
});

/** Updates every price except those of lines without one and of lines that an offer has swapped in. */
export function repriceLines(
  entries: readonly CartEntry[],
  prices: LinePrices,
  isInSwap: (entry: CartEntry) => boolean,
) {
  const repriceOption = (item: CartEntry, itemOption: CartEntry): CartEntry => ({
    ...itemOption,
    children: (itemOption.children ?? []).map((modifier) => ({
      ...modifier,
      price: prices.priceForItemOptionModifier({ item, itemOption: {}, modifier: toModifier(modifier) }),
    })),
  });

  function findOwnPrice(line: CartEntry, parent?: CartEntry, combo?: CartEntry) {
    if (line.type === CartEntryType.item && parent?.type === CartEntryType.comboSlot) {
      // Without a combo around it the slot belongs to an offer, whose price covers the item.
      if (!combo) return line.price;
      return prices.priceForItemInComboSlotSelection({ combo, comboSlot: parent, selectedItem: line });
    }
    const isProduct = line.type === CartEntryType.item || line.type === CartEntryType.combo;
    return isProduct ? prices.pricingFunction(line, line.quantity) : line.price;
  }

  function reprice(line: CartEntry, parent?: CartEntry, combo?: CartEntry): CartEntry {
    const innerCombo = line.type === CartEntryType.combo ? line : combo;
    const children = (line.children ?? []).map((child) =>
      line.type === CartEntryType.item ? repriceOption(line, child) : reprice(child, line, innerCombo),
    );
    const keepsPrice = line.price === undefined || isInSwap(line);
    return { ...line, children, ...(!keepsPrice && { price: findOwnPrice(line, parent, combo) }) };
  }

  return entries.map((line) => reprice(line));
}

export const isInSwaps = ({ cartId }: CartEntry, appliedOffers: readonly AppliedOffer[]) =>
  appliedOffers.some((offer) => offer.swap && (offer.swap.cartId === cartId || offer.cartId === cartId));

export const hasOfferPrice = ({ cartId, type }: CartEntry, appliedOffers: readonly AppliedOffer[]) =>
  isOfferType(type) || appliedOffers.some((offer) => offer.cartId === cartId);

/**
 * Updates the cart to the prices of another store or service mode. Lines whose price stays the same keep their
 * identity. A modifier that was free stays free, and what the store has no price for keeps the old one.
 */
export function followMenuPrices(
  entries: readonly CartEntry[],
  prices: LinePrices,
  appliedOffers: readonly AppliedOffer[],
) {
  const keepFreeParts = (old: CartEntry, repriced: CartEntry): CartEntry => {
    const children = old.children.map((child, place) => keepFreeParts(child, repriced.children[place]));
    const price = old.price && (repriced.price || old.price);
    const isSame = price === old.price && children.every((child, place) => child === old.children[place]);
    return isSame ? old : { ...old, children, ...(price ? { price } : {}) };
  };
  const repriced = repriceLines(entries, prices, (line) => isInSwaps(line, appliedOffers));
  return entries.map((line, place) =>
    hasOfferPrice(line, appliedOffers) ? line : keepFreeParts(line, repriced[place]),
  );
}
