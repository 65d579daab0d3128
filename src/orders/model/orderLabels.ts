/*
 * Builds the label for a button that adds an item, or that views or repeats an order. An order is
 * named by its number if its cart has a ticket number, and otherwise by what is in it.
 */
import type { FormatMessage } from '@/core/locale/messageId';
import { getOrderNumber, type NumberedOrder } from './orderNumber';

export interface LabelRequest {
  buttonType: 'add' | 'view' | 'reorder';
  name?: string | null;
  modifiers?: readonly string[];
  order?: (NumberedOrder & { cart?: { cartEntries?: readonly { name: string }[] | null } | null }) | null;
}

const byNumber = { view: 'viewDetailsWithOrderNumber', reorder: 'reorderWithOrderNumber' } as const;
const byItems = { view: 'viewOrderWithDescription', reorder: 'reorderWithOrderDescription' } as const;

export function createOrderLabel(
  { buttonType, name, modifiers, order }: LabelRequest,
  formatMessage: FormatMessage,
  isGenerationOn?: boolean,
) {
  if (buttonType === 'add') {
    // An empty list of modifiers counts as none, so the label doesn't announce choices that aren't
    // there.
    const id = modifiers?.length ? 'addItemToCartWithModifiers' : 'addItemToCart';
    return formatMessage({ id }, { name: name ?? '', modifiers: modifiers?.join(' ') ?? '' });
  }
  // Only 'view' and 'reorder' get this far, and without an order they have no label.
  if (!order) return undefined;
  if (order.cart?.ticketNumber) {
    // The ticket number led here, but `getOrderNumber` chooses what is shown: with generation on,
    // the formatted number comes first.
    const ticketNumber = getOrderNumber(order, isGenerationOn) ?? '';
    return formatMessage({ id: byNumber[buttonType] }, { ticketNumber });
  }
  // Lines named Latte and Bagel give "Latte Bagel".
  const orderDesc = order.cart?.cartEntries?.map((line) => line.name).join(' ') ?? '';
  return formatMessage({ id: byItems[buttonType] }, { orderDesc });
}
