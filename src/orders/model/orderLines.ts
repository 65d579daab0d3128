import { CartEntryType } from '@/core/constants/ordering';
import { DiscountTypes } from '@/menu/model/menuObject';

export interface OrderLine {
  name: string;
  type: string;
  quantity?: number | null;
  price?: number | null;
  children?: readonly OrderLine[] | null;
}

/** A discount on the whole order is a line without a price of its own. The totals say what it saves. */
export const isDiscountLine = ({ type }: { type?: string | null }) => type === CartEntryType.offerDiscount;

interface GivenLine {
  type?: string | null;
  isDonation?: boolean | null;
}

/** What the kitchen makes: neither discounts nor donations. */
export const getProducts = <Line extends GivenLine>(lines: readonly Line[]) =>
  lines.filter((line) => !isDiscountLine(line) && !line.isDonation);

export const countUnits = (lines: readonly (GivenLine & { quantity: number })[]) =>
  getProducts(lines).reduce((sum, { quantity }) => sum + quantity, 0);

/** In cents. */
export const sumDonations = (lines: readonly (GivenLine & { price?: number | null })[]) =>
  lines.reduce((sum, { isDonation, price }) => sum + ((isDonation && price) || 0), 0);

/** These only hold what was chosen in them. */
const GROUPS: readonly string[] = [CartEntryType.comboSlot, CartEntryType.itemOption];

/**
 * One row for each product in the line, followed by what was chosen for it. Without `showsAllPrices` only modifiers name
 * their price.
 */
export function resolveEntryChild(
  line: OrderLine,
  formatCurrency: (cents: number) => string,
  showsAllPrices: boolean,
): string[] {
  return (line.children ?? []).flatMap((child) => {
    const chosen = resolveEntryChild(child, formatCurrency, showsAllPrices);
    if (GROUPS.includes(child.type)) return chosen;
    const showsPrice = showsAllPrices || child.type === CartEntryType.itemOptionModifier;
    const name = child.price && showsPrice ? `${child.name} - ${formatCurrency(child.price)}` : child.name;
    return [name, ...chosen];
  });
}

export function getRewardsDiscount({
  discounts,
  enableDiscountsOnOrderReceipt,
}: {
  discounts?: readonly { name: string; value: number }[] | null;
  enableDiscountsOnOrderReceipt: boolean;
}) {
  if (!enableDiscountsOnOrderReceipt) return undefined;
  return (discounts ?? [])
    .filter(({ name }) => name === DiscountTypes.REWARDS_DISCOUNTS)
    .reduce((sum, { value }) => sum + value, 0);
}
