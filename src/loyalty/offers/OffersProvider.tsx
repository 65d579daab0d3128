import type { PropsWithChildren } from 'react';

/** Will own the offers. */
export function OffersProvider({ children }: PropsWithChildren) {
  return children;
}
