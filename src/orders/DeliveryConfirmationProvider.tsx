import type { PropsWithChildren } from 'react';

/** Will own the confirmation of a delivery. */
export function DeliveryConfirmationProvider({ children }: PropsWithChildren) {
  return children;
}
