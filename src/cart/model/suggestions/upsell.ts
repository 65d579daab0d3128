/*
 * Turns cart lines into the nested products that a recommendation engine is given, and picks the
 * source of the suggestions from the guest's settings.
 */
import type { ProductDetailInput } from '@/api/main/generated/schema';
import { CartEntryType, ComboSlotUiPattern } from '@/core/constants/ordering';
import type { CartEntry } from '../cartEntry';

/** The lines as a recommendation engine is told of them: products, without slots and modifiers. */
export const getUpsellProduct = (
  entries: readonly (CartEntry | null | undefined)[],
  factor = 1,
): ProductDetailInput[] =>
  entries.flatMap((entry) => {
    if (!entry || entry.uiPattern === ComboSlotUiPattern.HIDDEN) return [];
    const product = { id: entry._id, quantity: entry.quantity * factor };
    if (entry.type === CartEntryType.item) return product;
    if (!entry.children?.length) return [];
    // The factor isn't handed down, so children count per one unit of their parent; a slot passes
    // its items up in its own place.
    const sublevelItems = getUpsellProduct(entry.children);
    return entry.type === CartEntryType.comboSlot ? sublevelItems : { ...product, sublevelItems };
  });

/**
 * The default of `isMenuForced`: while it is true, a call with settings alone gives 'menu'.
 */
export const FORCE_MENU_FEATURE_UPSELL_STRATEGY = true;

export interface UpsellSettings {
  isAuthenticated: boolean;
  storeNumber: string;
  isSignUpAfterCart?: boolean;
  engine?: string;
  isChefDeprecated?: boolean;
}

/** Where the suggestions come from; nothing when there are to be none. */
export function chooseUpsellSource(
  settings: UpsellSettings,
  isMenuForced = FORCE_MENU_FEATURE_UPSELL_STRATEGY,
) {
  const { isAuthenticated, isChefDeprecated } = settings;
  const engine = settings.engine?.toLowerCase();
  // This holds only while chef is in use: with `isChefDeprecated`, a signed-out guest who signs up
  // after the cart goes on to the next check and gets nothing.
  const isUnknownToChef = !isChefDeprecated && !isAuthenticated && settings.isSignUpAfterCart;
  if (isMenuForced || engine === 'sanity' || isUnknownToChef) return 'menu';
  if (!isAuthenticated || engine !== 'ember_cast' || !settings.storeNumber) return undefined;
  return isChefDeprecated ? 'embercast' : 'chef';
}
