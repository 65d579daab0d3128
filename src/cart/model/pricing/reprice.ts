import { CartEntryType } from '@/core/constants/ordering';
import { type ItemOptionModifier, MenuObjectTypes } from '@/menu/model/menuObject';
import type { PosPricing } from '@/menu/model/pricing/posPricing';
import type { CartEntry } from '../cartEntry';

type LinePrices = Omit<PosPricing, 'priceForComboSlotSelection'>;

const toModifier = ({ _id, vendorConfigs, quantity }: CartEntry): ItemOptionModifier => ({
  _key: _id,
  _type: MenuObjectTypes.ITEM_OPTION_MODIFIER,
  vendorConfigs,
  quantity,
});

/** A line without a price stays without one, and a line in a swap keeps its own. Modifiers always get theirs. */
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
      // An offer's combo is priced by its offer, and so is what it holds.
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
