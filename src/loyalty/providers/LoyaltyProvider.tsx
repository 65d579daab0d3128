import type { PropsWithChildren } from 'react';

/** Will own the loyalty state. */
export function LoyaltyProvider({ children }: PropsWithChildren) {
  return children;
}
