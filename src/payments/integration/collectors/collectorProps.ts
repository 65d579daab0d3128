import type { Ref } from 'react';
import type { OrderInformation } from '../model/commitPayload';

/** The checkout's attempt that a payment runs in. */
export interface PaymentAttempt {
  orderInformation: OrderInformation;
  enter: (phase: 'sheetOpen' | 'reloading') => void;
  /** False once the guest has left the page. */
  isStillWanted: () => boolean;
}

/** Pays and commits. It ends without an order when a wallet's sheet is closed, or a reload would cost another amount. */
export type Pay = (attempt: PaymentAttempt) => Promise<'amountChanged' | undefined>;

export interface PaymentCollectorHandle {
  /** The payment as the guest sees it now. Nothing when something is missing, which the guest is then shown. */
  preparePayment: () => Pay | undefined;
}

export interface PaymentCollectorProps {
  ref?: Ref<PaymentCollectorHandle>;
  /** Leaves only the totals; the default method pays. */
  hidePaymentMethod?: boolean;
  /** Nothing can be changed meanwhile. */
  isProcessingPlaceOrder?: boolean;
}
