import type { MessageId } from '@/core/locale/messageId';

export function showPlaceOrderText({
  reloadAndPlaceOrder,
  confirmation = false,
  secureOrderText = false,
}: {
  /** The reload amount. */
  reloadAndPlaceOrder?: number;
  confirmation?: boolean;
  secureOrderText?: boolean;
}): MessageId {
  if (reloadAndPlaceOrder) return confirmation ? 'reloadAndPlaceOrder' : 'reloadAndContinue';
  if (!confirmation) return 'continue';
  return secureOrderText ? 'placeSecureOrder' : 'placeOrder';
}
