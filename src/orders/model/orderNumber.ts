export interface NumberedOrder {
  orderNumberFormatted?: string | null;
  cart?: { ticketNumber?: string | null; posVendor?: string | null } | null;
}

/** The ticket numbers of these tills aren't shown in the store, so guests can't use them. */
const VENDORS_WITHOUT_TICKETS: readonly unknown[] = ['NCR', 'QDI'];

export function getOrderNumber(order: NumberedOrder | null | undefined, isGenerationOn?: boolean) {
  const ticket = VENDORS_WITHOUT_TICKETS.includes(order?.cart?.posVendor) ? null : order?.cart?.ticketNumber;
  return (isGenerationOn && order?.orderNumberFormatted) || ticket || null;
}
