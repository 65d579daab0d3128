import type { PropsWithChildren } from 'react';

/** Will own the payment methods and the payment processor. */
export function PaymentProvider({ children }: PropsWithChildren) {
  return children;
}
