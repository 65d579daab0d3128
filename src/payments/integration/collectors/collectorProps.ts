import type { Ref } from 'react';
import type { OrderInformation } from '../model/commitPayload';

/** The checkout's attempt that a payment runs in. */
export interface PaymentAttempt {
  orderInformation: OrderInformation;
  enter: (phase: 'sheetOpen' | 'reloading') => void;
  /** False once the guest has left the page. */
  isStillWanted: () => boolean;
}

/**
 * Pays and commits the order. It returns without an order if the guest closes a wallet's sheet, or if a reload would
 * cost another amount than shown.
 */
export type Pay = (attempt: PaymentAttempt) => Promise<'balanceChanged' | undefined>;

export interface PaymentCollectorHandle {
  /**
   * Returns the function that pays in the way shown on the screen. Undefined if something is missing, which is then
   * marked.
   */
  preparePayment: () => Pay | undefined;
}

export interface PaymentCollectorProps {
  ref?: Ref<PaymentCollectorHandle>;
  /** Leaves only the totals; the default method pays. */
  hidePaymentMethod?: boolean;
  /** Nothing can be changed meanwhile. */
  isProcessingPlaceOrder?: boolean;
}
