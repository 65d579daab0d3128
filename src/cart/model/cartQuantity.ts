/*
 * Works out how many more units of a menu object the cart can take: its limit less the units
 * already there.
 */
import type { CartEntry } from './cartEntry';

export const MIN_CART_QUANTITY = 1;
export const MAX_CART_QUANTITY = 9;

/** A menu object, or a cart line that was built from one. */
type Orderable = { _id: string } & Pick<CartEntry, 'menuObjectSettings'>;

export const getMenuObjectLimitPerOrder = (menuObject?: object | null) =>
  (menuObject as Partial<Orderable> | null | undefined)?.menuObjectSettings?.limitPerOrder ?? undefined;

export function getMenuObjectCartQuantity({
  menuObject,
  quantityToAdd = 1,
  cartEntries = [],
  cartIdEditing,
}: {
  menuObject?: Orderable | null;
  quantityToAdd?: number;
  cartEntries?: readonly CartEntry[];
  cartIdEditing?: string | null;
}) {
  if (!menuObject) {
    return {
      availableCartQuantity: MAX_CART_QUANTITY,
      maxCartQuantity: MAX_CART_QUANTITY,
      maxCartQuantityMet: false,
    };
  }
  // Leaves out the line being edited, since its new quantity comes in as `quantityToAdd` and its
  // old units would count as well.
  const inCart = cartEntries
    .filter(({ _id, cartId }) => _id === menuObject._id && cartId !== cartIdEditing)
    .reduce((sum, { quantity }) => sum + quantity, 0);
  // A limit of 0 falls back to 9, just as a missing one does.
  const maxCartQuantity = getMenuObjectLimitPerOrder(menuObject) || MAX_CART_QUANTITY;
  // Falls below zero if the cart already holds more than the limit.
  const availableCartQuantity = maxCartQuantity - inCart;
  return {
    availableCartQuantity,
    maxCartQuantity,
    maxCartQuantityMet: quantityToAdd > availableCartQuantity,
  };
}
