/**
 * Sorts a product into one status from a few facts about the store, the day part and the cart, and
 * picks the submit button's label. Names and values must stay equal, since the type is made from
 * the names.
 */
export const ItemStatus = {
  ORDERING_DISABLED: 'ORDERING_DISABLED',
  DAYPART_UNAVAILABLE: 'DAYPART_UNAVAILABLE',
  CHECK_STORE_AVAILABILITY: 'CHECK_STORE_AVAILABILITY',
  AVAILABLE_IN_STORE: 'AVAILABLE_IN_STORE',
  MAX_CART_QUANTITY_MET: 'MAX_CART_QUANTITY_MET',
} as const;
export type ItemStatus = keyof typeof ItemStatus;

interface ItemFacts {
  showStaticMenu: boolean;
  enableOrdering: boolean;
  isItemAvailableForDaypart: boolean;
  maxCartQuantityMet: boolean;
}

/** Whether a product can be ordered at all, and the first reason when it can't. */
export function useMenuItemStatus(facts: ItemFacts): ItemStatus {
  // The order sets which reason wins: with ordering off and the wrong day part, the status is
  // ORDERING_DISABLED.
  if (!facts.enableOrdering) return ItemStatus.ORDERING_DISABLED;
  if (!facts.isItemAvailableForDaypart) return ItemStatus.DAYPART_UNAVAILABLE;
  // Comes before the cart limit, so a static menu hides that the limit is met.
  if (facts.showStaticMenu) return ItemStatus.CHECK_STORE_AVAILABILITY;
  return facts.maxCartQuantityMet ? ItemStatus.MAX_CART_QUANTITY_MET : ItemStatus.AVAILABLE_IN_STORE;
}

export function getSubmitLabelId(isEditingLine: boolean, isEditingFavorite: boolean) {
  // Wins when both flags are true, as in useAddToOrder, where a favorite is handled before the
  // cart.
  if (isEditingFavorite) return 'updateFavorite';
  return isEditingLine ? 'updateCart' : 'addToCart';
}
