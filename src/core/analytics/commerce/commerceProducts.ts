/*
 * Converts cart or order lines into the products that commerce events carry.
 * `createCommerceProduct` first collects the items below a line: if there are any, the line is a
 * parent and each item with a hierarchy becomes a sub-product through the same function again; if
 * not, it is a child and carries its own hierarchy. The recursion ends because it moves only to
 * lines further down.
 */
import type { AnalyticsProduct } from '@/platform/services/analyticsService';
import { CartEntryType } from '../../constants/ordering';
import { centsToDollars } from '../../money/money';
import { booleanToString, flattenCartEntryItems } from '../analyticsUtils';
import { MParticleAdapter } from '../mParticleAdapter';
import type { CommerceLine } from './commerceLine';

export const ProductItemType = { Parent: 'Parent', Child: 'Child' } as const;

const hierarchyLevels = ['L1', 'L2', 'L3', 'L4', 'L5'] as const;

/**
 * The presence of the key marks a server's line, not its value. A cart line that carries `lineId:
 * undefined` would therefore lose its `cartId` here.
 */
const getLineId = (line: CommerceLine) => ('lineId' in line ? line.lineId : line.cartId);
/** On lines that the server keeps, `_id` repeats the line's id. */
const getContentId = (line: CommerceLine) =>
  '_id' in line && line._id !== line.lineId ? line._id : line.sanityId;
/**
 * `price` covers all units: 500 cents for 2 units give 2.5 dollars. A missing price or 0 gives 0.
 */
const getUnitPrice = ({ price, quantity }: CommerceLine) => (price ? centsToDollars(price / quantity) : 0);

/** The items below a line, each once with its units added up. */
export function createSublevelItems(line: CommerceLine) {
  // The flattened list starts with the line itself, so skipping its own id keeps it out of its own
  // contents.
  const ownId = getContentId(line);
  const quantities = new Map<string, number>();
  for (const item of flattenCartEntryItems(line)) {
    const id = getContentId(item);
    if (item.type !== CartEntryType.item || !id || id === ownId) continue;
    // Quantities are added as they stand on the items and are not multiplied by the quantity of
    // the line above.
    quantities.set(id, (quantities.get(id) ?? 0) + item.quantity);
  }
  return [...quantities].map(([id, quantity]) => ({ id, quantity }));
}

/**
 * Covers all depths below the line, not just its direct children. `comboChild` is set afterwards
 * because `createCommerceProduct` marks what it builds as 'false', not knowing whether it was
 * called for a line inside another.
 */
export const createSublevelProducts = (line: CommerceLine): AnalyticsProduct[] =>
  flattenCartEntryItems(line)
    .filter((item) => item !== line && item.type === CartEntryType.item && item.productHierarchy)
    .flatMap((item) => createCommerceProduct(item) ?? [])
    .map((product) => ({
      ...product,
      Attributes: { ...product.Attributes, comboChild: booleanToString(true) },
    }));

/**
 * Fills missing levels with empty texts, so a child has all five keys.
 */
const getHierarchy = ({ productHierarchy }: CommerceLine) =>
  Object.fromEntries(hierarchyLevels.map((level) => [level, productHierarchy?.[level] ?? '']));

/** A line without a content id gives no product. */
export function createCommerceProduct(line: CommerceLine): AnalyticsProduct | undefined {
  const contentId = getContentId(line);
  const product = MParticleAdapter.createProduct(
    line.name ?? '',
    contentId,
    getUnitPrice(line),
    line.quantity,
  );
  // The adapter may return nothing or a product without a `Sku`; both end here, and callers drop
  // the line.
  if (!product?.Sku) return undefined;
  const items = createSublevelItems(line);
  const isParent = items.length > 0;
  return {
    ...product,
    Attributes: {
      cartId: getLineId(line) || product.Sku,
      sublevelItems: JSON.stringify(items),
      isDonation: booleanToString(line.isDonation ?? false),
      isExtra: booleanToString(line.isExtra ?? false),
      'Item Level': isParent ? ProductItemType.Parent : ProductItemType.Child,
      comboChild: booleanToString(false),
      ...(!isParent && getHierarchy(line)),
    },
    SubProducts: isParent ? createSublevelProducts(line) : [],
  };
}

/**
 * The result can be shorter than the input, so positions in the two lists need not match.
 */
export const createCommerceProducts = (lines: readonly CommerceLine[]) =>
  lines.flatMap((line) => createCommerceProduct(line) ?? []);
