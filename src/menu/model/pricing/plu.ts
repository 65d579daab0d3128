/*
 * Works out the codes under which products are looked up in a price list. A product's vendor
 * config says which kind of code it has; codes of a modifier or of a slot's item are joined
 * beneath that of their parent with a dash. A missing part makes the joined code null, so callers
 * can pass on whatever they found without checking it first. Combinations that can't be expressed
 * this way also give null, some of them with a warning in the log.
 */
import { CartEntryType } from '@/core/constants/ordering';
import { defaultLogger } from '@/core/logging/defaultLogger';
import {
  getConstantPlu,
  getVendorConfig,
  type PluPack,
  PluTypes,
  type Prices,
  type Sellable,
  type SizeBasedPlu,
  type Vendor,
  type VendorConfig,
} from './vendorConfig';

/** The price list has the price of one code beneath another under "parent-child". */
export const joinPlus = (parent: string | null | undefined, child: string | null | undefined) =>
  parent && child ? `${parent}-${child}` : null;

/**
 * Combo code '900' and size 'L' give '900-L'; if either is missing, the result is null.
 */
export const concatenateSizePlu = (sizeBasedPlu: SizeBasedPlu | null | undefined) =>
  joinPlus(sizeBasedPlu?.comboPlu, sizeBasedPlu?.comboSize);

/** Without a pack of that very size, the largest that fits. */
export function getQuantityBasedPlu(packs: readonly PluPack[] | null | undefined, quantity = 1) {
  return largestFirst(packs, quantity)[0]?.plu ?? null;
}

/**
 * Works on copies, so sorting leaves the caller's packs in their order. A pack without a quantity
 * counts as 0 and is dropped; bestPlusForQuantity relies on that, as a pack of 0 would keep its
 * inner loop running forever.
 */
const largestFirst = (packs: readonly PluPack[] | null | undefined, wanted: number) =>
  (packs ?? [])
    .map((pack) => ({ ...pack, quantity: pack.quantity ?? 0 }))
    .filter(({ quantity }) => quantity >= 1 && quantity <= wanted)
    .sort((first, second) => second.quantity - first.quantity);

/** Fills the quantity with the largest packs that have a price. If there are no small ones, some units may remain. */
export function bestPlusForQuantity(
  packs: readonly PluPack[] | null | undefined,
  prices: Prices,
  wanted: number,
): PluPack[] {
  const chosen: PluPack[] = [];
  let missing = wanted;
  for (const pack of largestFirst(packs, wanted)) {
    // Asks whether the list has the code, not what it costs, so a pack with a price of 0 can still
    // be chosen.
    if (!pack.plu || !prices || !Object.hasOwn(prices, pack.plu)) continue;
    // Takes the same pack as often as it fits before going on to a smaller one: 7 from packs of 6
    // and 1 gives one of each.
    for (; missing >= pack.quantity; missing -= pack.quantity) chosen.push(pack);
  }
  return chosen;
}

/** The content system's price map writes "plu_" before each code. */
export const transformPlus = <Price>(record: Record<string, Price>): Record<string, Price> =>
  Object.fromEntries(Object.entries(record).map(([key, price]) => [key.replace('plu_', ''), price]));

interface ModifierUnderItem {
  item: Sellable | null | undefined;
  modifier: Sellable | null | undefined;
  vendor: Vendor;
}

/**
 * Joins the modifier's code beneath its item's: item '100' and modifier '55' give '100-55'. The
 * item must have a constant code, otherwise the result is null without a warning.
 */
export function computeCompositeModifierPlu({ item, modifier, vendor }: ModifierUnderItem): string | null {
  const itemConfig = getVendorConfig(item, vendor);
  if (itemConfig?.pluType !== PluTypes.CONSTANT) return null;
  const config = getVendorConfig(modifier, vendor);
  switch (config?.pluType) {
    case PluTypes.SIZE_BASED:
      defaultLogger.warn({ message: 'Unable to compute modifier PLU with PluType SizeBasedPlu', modifier });
      return null;
    case PluTypes.PARENT_CHILD:
      defaultLogger.warn({ message: 'Unable to compute modifier PLU with PluType ParentChildPlu', modifier });
      return null;
    case PluTypes.MULTI_CONSTANT:
      // The first of the codes represents the modifier; the rest are ignored here.
      return joinPlus(itemConfig.constantPlu, config.multiConstantPlus?.[0]?.plu);
    case PluTypes.CONSTANT:
      return joinPlus(itemConfig.constantPlu, config.constantPlu);
    // Other types, and a modifier without a config, have no joined code and cause no warning.
    default:
      return null;
  }
}

export const computePluForItemOptionModifier = computeCompositeModifierPlu;

/** The product code of a combo's main item. The combo may come from the menu or from the cart. */
export function getMainItemPlu(combo: Sellable, vendor: Vendor) {
  // A cart line is recognised by having both the combo type and a cart id. Its main item is then
  // the first child of the item type.
  const isLine = combo.type === CartEntryType.combo && combo.cartId;
  const mainLine = isLine ? combo.children?.find((child) => child.type === CartEntryType.item) : undefined;
  return (
    getConstantPlu(getVendorConfig(combo.mainItem, vendor)) ??
    getConstantPlu(getVendorConfig(mainLine, vendor))
  );
}

const NO_SLOT_PLU = 'Unable to compute composite PLU for comboSlot';

/**
 * The left part of a slot code. A size-based combo has its main item's code in front, if there is
 * one: '12' and '900-L' give '12-900-L', and without a main item it stays '900-L'.
 */
function getComboPart(parent: Sellable, config: VendorConfig, vendor: Vendor) {
  if (config.pluType === PluTypes.CONSTANT) return config.constantPlu;
  if (config.pluType === PluTypes.SIZE_BASED) {
    const sizePlu = concatenateSizePlu(config.sizeBasedPlu);
    return joinPlus(getMainItemPlu(parent, vendor), sizePlu) ?? sizePlu;
  }
  defaultLogger.warn({ message: `${NO_SLOT_PLU}, parent combo was pluType '${config.pluType}.`, parent });
  return null;
}

/**
 * The right part of a slot code, which must be constant. A constant type without a code is logged
 * too; the empty value it returns then makes joinPlus give null.
 */
function getSlotItemPart(child: Sellable, config: VendorConfig) {
  if (config.pluType !== PluTypes.CONSTANT) {
    const reason = `child was pluType '${config.pluType} but we only support constant plus for comboSlot items.`;
    defaultLogger.warn({ message: `${NO_SLOT_PLU}, ${reason}`, child });
    return null;
  }
  if (!config.constantPlu) {
    const name = typeof child.name === 'string' ? child.name : child.name?.locale;
    defaultLogger.warn({ message: `${NO_SLOT_PLU}, constantPlu doesn't exist for ${name}`, child });
  }
  return config.constantPlu;
}

interface ItemInCombo {
  parent: Sellable;
  child: Sellable;
  vendor: Vendor;
}

/**
 * Reads the parent first, so a combo of an unsupported type is logged even if the child turns out
 * to have no config.
 */
export function computeCompositeComboSlotPlu({ parent, child, vendor }: ItemInCombo): string | null {
  const parentConfig = getVendorConfig(parent, vendor);
  if (!parentConfig) return null;
  const comboPart = getComboPart(parent, parentConfig, vendor);
  const childConfig = getVendorConfig(child, vendor);
  return childConfig ? joinPlus(comboPart, getSlotItemPart(child, childConfig)) : null;
}
