import type { DeliveryStatus, OrxOrderStatus } from '../../../src/api/main/generated/schema.ts';

/** How an order goes wrong: while it is priced (PRICE_ERROR, QUOTE_…) or after its commit. */
export interface OrderFailure {
  status?: OrxOrderStatus;
  deliveryStatus?: DeliveryStatus;
  /** Only once the order has been paid for. */
  isLate?: boolean;
}

/** Those that can be asked for, by name. */
export const ORDER_FAILURES: Readonly<Record<string, OrderFailure>> = {
  PRICE_ERROR: { status: 'PRICE_ERROR' },
  QUOTE_ERROR: { deliveryStatus: 'QUOTE_ERROR' },
  QUOTE_UNAVAILABLE: { deliveryStatus: 'QUOTE_UNAVAILABLE' },
  PAYMENT_ERROR: { status: 'PAYMENT_ERROR' },
  INSERT_ERROR: { status: 'INSERT_ERROR' },
  VALIDATION_ERROR: { status: 'VALIDATION_ERROR' },
  CATERING_DECLINED: { status: 'CATERING_DECLINED' },
  CATERING_ERROR: { status: 'CATERING_ERROR' },
  ORDER_CANCELLED: { deliveryStatus: 'ORDER_CANCELLED' },
  ORDER_ERROR: { deliveryStatus: 'ORDER_ERROR' },
  ORDER_TIMEOUT: { deliveryStatus: 'ORDER_TIMEOUT' },
};

export const orderBook = () => ({
  /** What tests and developers have asked for, one an order. */
  failures: [] as OrderFailure[],
});
