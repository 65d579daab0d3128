import type { CartEntries, CartEntryInput } from '../../../src/api/main/generated/schema.ts';
import {
  combos,
  getStoreMenu,
  includedSteps,
  type MenuCombo,
  priceAt,
  type SaleTerms,
} from '../../world/menuSeed.ts';

export interface PricedLine {
  entry: CartEntries;
  /** In cents, with everything in it. */
  total: number;
}

export interface PricedLines {
  lines: PricedLine[];
  unavailable: CartEntries[];
}

const combosById = new Map(combos.map((combo) => [combo.id, combo]));

/** An entry's price depends on what it stands in. */
interface Place {
  parent?: CartEntryInput;
  combo?: MenuCombo;
}

type PriceOf = (entry: CartEntryInput, place: Place) => number | undefined;

/** Prices as the store sells now; none for what it doesn't sell. */
function priceList(terms: SaleTerms): PriceOf {
  const menu = new Map(getStoreMenu(terms).map((entry) => [entry.id, entry]));
  const sold = (id: string) => {
    const entry = menu.get(id);
    return entry?.isAvailable ? (entry.price?.default ?? 0) : undefined;
  };
  return (entry, { parent, combo }) => {
    if (entry.type === 'ItemOption' || entry.type === 'OfferDiscount') return 0;
    if (entry.type === 'ComboSlot')
      return combo?.slots.some(({ id }) => id === entry.sanityId) ? 0 : undefined;
    const price = sold(entry.sanityId);
    if (entry.type === 'ItemOptionModifier') return price && includedSteps.has(entry.sanityId) ? 0 : price;
    if (price === undefined || !combo) return price;
    if (parent?.type !== 'ComboSlot') return entry.sanityId === combo.mainItem ? 0 : undefined;
    const slot = combo.slots.find(({ id }) => id === parent.sanityId);
    return slot?.items.includes(entry.sanityId)
      ? priceAt(slot.extra?.[entry.sanityId] ?? 0, terms)
      : undefined;
  };
}

/** One unit of an item that stands in the place of another. */
export interface Swap {
  lineId: string;
  from: string;
  to: string;
}

/** The item put in costs what the one taken out would, also in a combo that doesn't list it. */
const withSwap =
  (priceOf: PriceOf, { lineId, from, to }: Swap): PriceOf =>
  (entry, place) => {
    const isSwapped = entry.lineId === lineId && entry.sanityId === to && entry.quantity === 1;
    const isSold = isSwapped && priceOf(entry, {}) !== undefined;
    return priceOf(isSold ? { ...entry, sanityId: from } : entry, place);
  };

function toEntry(input: CartEntryInput, price: number, children: CartEntries[]): CartEntries {
  const redeemable = input.type === 'Item' && price > 0 && !input.isDonation;
  return { ...input, name: input.name ?? '', price, redeemable, children };
}

/** The kitchen makes what the order lists, so a combo's fixed parts must be among it. */
const hasFixedParts = ({ slots }: MenuCombo, parts: readonly CartEntryInput[]) =>
  slots.every(
    ({ id, fixedAs }) =>
      !fixedAs || parts.some(({ sanityId, children }) => sanityId === id && (children ?? []).length > 0),
  );

/** Nothing when the store doesn't sell the entry or something in it. */
function priceEntry(input: CartEntryInput, priceOf: PriceOf, place: Place): CartEntries | undefined {
  const price = priceOf(input, place);
  if (price === undefined) return undefined;
  const combo = place.combo ?? combosById.get(input.sanityId);
  if (combo && !place.combo && !hasFixedParts(combo, input.children ?? [])) return undefined;
  const children: CartEntries[] = [];
  for (const child of input.children ?? []) {
    const priced = priceEntry(child, priceOf, { parent: input, combo });
    if (!priced) return undefined;
    children.push(priced);
  }
  return toEntry(input, place.parent ? price : price * input.quantity, children);
}

const sumOfParts = ({ children }: CartEntries): number =>
  children.reduce((sum, child) => sum + (child.price ?? 0) + sumOfParts(child), 0);

const asGiven = (input: CartEntryInput): CartEntries =>
  toEntry(input, 0, (input.children ?? []).map(asGiven));

/** A line's own price covers all its units; what is chosen in it counts for each unit. */
export function priceLines(entries: readonly CartEntryInput[], terms: SaleTerms, swap?: Swap): PricedLines {
  const priceOf = swap ? withSwap(priceList(terms), swap) : priceList(terms);
  const result: PricedLines = { lines: [], unavailable: [] };
  for (const input of entries) {
    const entry = priceEntry(input, priceOf, {});
    if (entry) result.lines.push({ entry, total: (entry.price ?? 0) + entry.quantity * sumOfParts(entry) });
    else result.unavailable.push(asGiven(input));
  }
  return result;
}
