/*
 * Describes an order as the server returns it, with its cart and its delivery charges; these are
 * types only, so nothing is checked at run time.
 */
import type { DeliveryStatus, OrderStatus, ServiceMode } from '@/core/constants/ordering';

/** A line of an order as the server keeps it. */
export interface ServerCartEntry {
  lineId: string;
  redeemable?: boolean | null;
  /**
   * Other fields come through as unknown, so a reader has to narrow them before use.
   */
  [field: string]: unknown;
}

/**
 * Each name becomes an optional, nullable amount on the order's delivery.
 */
type DeliveryFee =
  | 'quotedFeeCents'
  | 'feeCents'
  | 'feeDiscountCents'
  | 'geographicalFeeCents'
  | 'serviceFeeCents'
  | 'smallCartFeeCents'
  | 'baseDeliveryFeeCents'
  | 'deliverySurchargeFeeCents'
  | 'tipCents';

export interface ServerOrder {
  orxOrderId: string;
  status: OrderStatus;
  cart: {
    serviceMode?: ServiceMode | null;
    subTotalCents?: number | null;
    taxCents?: number | null;
    discounts?: { name?: string | null; value?: number | null }[] | null;
    cartEntries?: ServerCartEntry[] | null;
    unavailableCartEntries?: { lineId: string }[] | null;
    reorderCartEntries?: ServerCartEntry[] | null;
  };
  /** Only on orders that are delivered. */
  delivery?: ({ status?: DeliveryStatus | null } & Partial<Record<DeliveryFee, number | null>>) | null;
}
