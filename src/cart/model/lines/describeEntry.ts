/*
 * Lists the contents of a cart line as short texts, with surcharges where they apply. It first
 * reads from the menu object which prices to withhold and which options have a display pattern,
 * then walks the line's children and labels items and, on request, modifiers. The menu object is
 * optional; without it, only the line's own data decides.
 */
import { CartEntryType, ComboSlotUiPattern } from '@/core/constants/ordering';
import { capitalize } from '@/core/utils/general';
import type { MenuObject } from '@/menu/model/menuObject';

export interface DescriptionOptions {
  includeModifiers?: boolean;
  includeQuantity?: boolean;
}

/** A line in the cart's form or in the servers'. */
export interface DescribedLine {
  _id?: string | null;
  sanityId?: string | null;
  cartId?: string;
  type?: string | null;
  name?: string | null;
  quantity?: number | null;
  price?: number | null;
  uiPattern?: string | null;
  children?: readonly DescribedLine[] | null;
}

interface OptionOfMenuObject {
  _id?: string | null;
  uiPattern?: string | null;
  allowMultipleSelections?: boolean | null;
  options?: readonly ({ _key?: string | null } | null)[] | null;
}

type WithOptions =
  { options?: readonly (OptionOfMenuObject | null)[] | null; mainItem?: WithOptions } | null | undefined;

/**
 * Collects the keys of modifiers whose option allows several selections, from the product and from
 * its main item. describeEntry shows these modifiers without a price.
 */
export function getMenuObjectPricesToIgnore(menuObject?: MenuObject | null) {
  const { options, mainItem } = (menuObject as WithOptions) ?? {};
  const modifiers = [...(options ?? []), ...(mainItem?.options ?? [])].flatMap((option) =>
    option?.allowMultipleSelections ? (option.options ?? []) : [],
  );
  return new Set(modifiers.flatMap((modifier) => modifier?._key ?? []));
}

/**
 * Gives patterns by option id, for lines that carry none themselves. Options without an id or a
 * pattern are left out, and those of the main item aren't read.
 */
export const getMenuObjectUiPatternMap = (menuObject?: MenuObject | null): Record<string, string> =>
  Object.fromEntries(
    ((menuObject as WithOptions)?.options ?? []).flatMap((option) =>
      option?._id && option.uiPattern ? [[option._id, option.uiPattern]] : [],
    ),
  );

/** How a modifier without a name reads after its prefix. */
const UNNAMED = ' null';

const toTitleCase = (name: string) =>
  name
    .split(' ')
    .map((word) => capitalize(word.toLowerCase()))
    .join(' ');

interface Description extends DescriptionOptions {
  menuObject?: MenuObject | null;
  showsItemSurcharges: boolean;
  /** French doesn't begin every word with a capital. */
  keepsCase?: boolean;
  formatCurrency: (cents: number) => string;
}

/** One text for each thing that the line holds, depth first. */
export function describeEntry(entry: DescribedLine, description: Description): string[] {
  const { menuObject, includeModifiers, includeQuantity, showsItemSurcharges, formatCurrency } = description;
  const pricesToIgnore = getMenuObjectPricesToIgnore(menuObject);
  const patterns = getMenuObjectUiPatternMap(menuObject);

  const isSkipped = ({ type, uiPattern, sanityId }: DescribedLine) => {
    // The line's own pattern wins over the menu's. Collapsed leaves out a line of any type, hidden
    // only a combo slot.
    const pattern = uiPattern ?? patterns[sanityId ?? ''];
    return (
      pattern === ComboSlotUiPattern.COLLAPSED ||
      (type === CartEntryType.comboSlot && pattern === ComboSlotUiPattern.HIDDEN)
    );
  };
  const label = ({ _id, type, name, quantity, price }: DescribedLine) => {
    const isModifier = type === CartEntryType.itemOptionModifier;
    // Slots and option groups give no text, but describeBelow still goes through their children.
    if (type !== CartEntryType.item && !(isModifier && includeModifiers)) return [];
    const words = name === UNNAMED ? '' : (name ?? '');
    const title = description.keepsCase ? words : toTitleCase(words);
    const text = includeQuantity ? `${quantity ?? ''} ${title}` : title;
    // The price is multiplied by the quantity of the whole line, which counts as one if absent: 60
    // in a line of 2 shows as 120.
    const surcharge = pricesToIgnore.has(_id ?? '') ? 0 : (price ?? 0) * (entry.quantity ?? 1);
    // Switching off item surcharges doesn't affect modifiers, which still show theirs.
    return [
      surcharge > 0 && (isModifier || showsItemSurcharges) ? `${text} + ${formatCurrency(surcharge)}` : text,
    ];
  };
  // Skipping a child drops everything beneath it. The entry that the walk starts from gets no
  // text, since only children are labelled.
  const describeBelow = ({ children }: DescribedLine): string[] =>
    (children ?? []).flatMap((child) => (isSkipped(child) ? [] : [...label(child), ...describeBelow(child)]));

  return describeBelow(entry);
}
