import { CartEntryType } from '@/core/constants/ordering';
import type { AppliedOffer } from '@/loyalty/model/appliedIncentives';
import { type ItemOptionModifier, MenuObjectTypes } from '@/menu/model/menuObject';
import type { PosPricing } from '@/menu/model/pricing/posPricing';
import type { CartEntry } from '../cartEntry';
import { isOfferType } from '../cartLines';

type LinePrices = Omit<PosPricing, 'priceForComboSlotSelection' | 'isPriced'>;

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
  prices: LinePrices & Pick<PosPricing, 'isPriced'>,
  appliedOffers: readonly AppliedOffer[],
) {
  const follow = (old: CartEntry, repriced: CartEntry, parentItem?: CartEntry): CartEntry => {
    const nearestItem = old.type === CartEntryType.item ? old : parentItem;
    const children = old.children.map((child, index) => follow(child, repriced.children[index], nearestItem));
    const isKnown = repriced.price || prices.isPriced(old, parentItem);
    const price = old.price && isKnown ? repriced.price : old.price;
    const isSame = price === old.price && children.every((child, index) => child === old.children[index]);
    return isSame ? old : { ...old, children, price };
  };
  const repriced = repriceLines(entries, prices, (line) => isInSwaps(line, appliedOffers));
  return entries.map((line, index) => (isOfferType(line.type) ? line : follow(line, repriced[index])));
}
